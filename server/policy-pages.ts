type Page = { title: string; paragraphs: string[] };

/** Short and true for this server, which stands in for the app's own service. */
const PAGES = {
  privacy: {
    nl: {
      title: "Privacybeleid",
      paragraphs: [
        "Veltari bewaart wat u invult: uw account, uw profiel, uw kinderen en uw berichten. Dat is nodig om u en uw gezin op elk toestel te begeleiden.",
        "Een partner ziet pas iets nadat u beiden de koppeling hebt bevestigd. Wij verkopen niets en tonen geen advertenties.",
        "Bij uw account staat alleen de naam van uw woonplaats. Waar u precies bent, staat er niet bij, tenzij u dat in de instellingen met het team deelt.",
        "U kunt uw account en uw gegevens altijd in de app verwijderen.",
      ],
    },
    en: {
      title: "Privacy policy",
      paragraphs: [
        "Veltari keeps what you enter: your account, your profile, your children and your messages. It needs them to accompany you and your family on every phone.",
        "A partner sees nothing before you have both confirmed the link. We sell nothing and show no advertisements.",
        "Your account holds only the name of your city. Where exactly you are isn't kept there, unless you share it with the team in the settings.",
        "You can delete your account and your data in the app at any time.",
      ],
    },
  },
  terms: {
    nl: {
      title: "Gebruiksvoorwaarden",
      paragraphs: [
        "Veltari is er voor ouders en hun gezin. Gebruik alleen uw eigen account en vul alleen gegevens in die u mag delen.",
        "Adviezen in de app dienen ter lering. Ze vervangen geen arts, hulpverlener of geleerde.",
        "Gebedstijden zijn berekend. Volg bij twijfel de moskee in uw omgeving.",
      ],
    },
    en: {
      title: "Terms of use",
      paragraphs: [
        "Veltari is for parents and their families. Use your own account only, and enter only what you may share.",
        "Advice in the app is for learning. It takes the place of no doctor, counsellor or scholar.",
        "Prayer times are calculated. When in doubt, follow the mosque near you.",
      ],
    },
  },
  "account-deletion": {
    nl: {
      title: "Account en gegevens verwijderen",
      paragraphs: [
        "Open in de app Instellingen en tik onderaan op Account verwijderen.",
        "Uw toegang stopt direct. Uw gegevens worden binnen 30 dagen definitief verwijderd, behalve wat wij wettelijk moeten bewaren.",
        "Wat uw partner zelf heeft ingevuld, blijft van uw partner.",
      ],
    },
    en: {
      title: "Account and data deletion",
      paragraphs: [
        "Open Settings in the app and tap Delete account at the bottom.",
        "Your access ends at once. Your data is permanently deleted within 30 days, except records that we must retain by law.",
        "What your partner has entered stays your partner's.",
      ],
    },
  },
} satisfies Record<string, Record<"nl" | "en", Page>>;

type PageName = keyof typeof PAGES;

export const POLICY_PAGES = Object.keys(PAGES) as PageName[];

export function policyPage(name: PageName, language: "nl" | "en"): string {
  const { title, paragraphs } = PAGES[name][language];
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} – Veltari</title>
<style>body { max-width: 34rem; margin: auto; padding: 1.5rem; font: 1.1rem/1.6 sans-serif; color-scheme: light dark }</style>
<h1>${title}</h1>
${paragraphs.map((text) => `<p>${text}</p>`).join("\n")}
</html>
`;
}

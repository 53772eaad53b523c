/*
 * Draws the settings section that tells what the app is, what its content builds on and where its
 * policies can be read. The texts stand in fixed lists of Dutch, English and Arabic, and are put
 * in the user's language while drawing. A policy opens as a web page, whose address is put
 * together from the server's base address, the policy's path and a language. A medical disclaimer
 * closes the section.
 */
import { View } from "react-native";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { getApiBaseUrl } from "@/lib/server/address";
import { openWebPage } from "@/lib/sharing/open-web-page";

/** What the programme builds on, described rather than named. */
const SOURCES: Texts[] = [
  [
    "Een werkboek met opvoeddoelen, van vóór de geboorte tot en met het twaalfde jaar",
    "A workbook of upbringing goals, from before birth to the twelfth year",
    "كتاب تطبيقي لأهداف التربية، من قبل الولادة إلى السنة الثانية عشرة",
  ],
  [
    "Een praktische methode om kinderen eerbied voor Allaah bij te brengen",
    "A practical method of instilling reverence for Allaah in children",
    "منهج عملي لغرس تعظيم الله في نفوس الأبناء",
  ],
  [
    "Een praktische methode om fouten in vijf stappen te verbeteren",
    "A practical method of correcting errors in five steps",
    "منهج عملي لتصحيح الأخطاء في خمس خطوات",
  ],
  ["Een cursus islamitische gezinskunde", "A course in Islamic family studies", "دورة في علوم الأسرة المسلمة"],
  ["Een encyclopedie van de opvoeding van kinderen", "An encyclopaedia of child upbringing", "موسوعة في تربية الأبناء"],
];

/**
 * The path is the last part of the page's web address as well as the React key, so it must match
 * what the server offers and occur once. Titles keep the order Dutch, English, Arabic, because
 * they are spread into tx as its three arguments.
 */
const POLICIES: { path: string; title: Texts }[] = [
  { path: "privacy", title: ["Privacybeleid", "Privacy policy", "سياسة الخصوصيّة"] },
  { path: "terms", title: ["Gebruiksvoorwaarden", "Terms of use", "شروط الاستخدام"] },
  {
    path: "account-deletion",
    title: ["Account en gegevens verwijderen", "Account and data deletion", "حذف الحساب والبيانات"],
  },
];

/**
 * Takes no props: the texts follow the language hook, and the server's address is asked for at the
 * moment of pressing, not while drawing.
 */
export function AboutCard() {
  const { t, tx, language } = useTexts();
  // There is no Arabic page.
  const pageLanguage = language === "nl" ? "nl" : "en";

  // The sources use their English text as key, which stays the same when the language changes and
  // must therefore be unique. For the links, a user who reads Arabic and presses the privacy
  // policy gets the path "/privacy?lang=en" behind the base address, while a Dutch user gets
  // "lang=nl".
  return (
    <ExpandableSection startsOpen glyph="info" title={tx("App Info", "App Info", "معلومات التطبيق")}>
      <Text size="heading">{t("settings.about_title")}</Text>
      <Text>{t("settings.about_desc")}</Text>
      <View style={{ gap: 6 }}>
        {SOURCES.map((source) => (
          <Text key={source[1]} size="small">
            • {tx(...source)}
          </Text>
        ))}
      </View>
      <View>
        {POLICIES.map(({ path, title }) => (
          <Tappable
            key={path}
            role="link"
            onPress={() => openWebPage(`${getApiBaseUrl()}/${path}?lang=${pageLanguage}`)}
          >
            <Text tone="primary" style={{ textDecorationLine: "underline" }}>
              {tx(...title)}
            </Text>
          </Tappable>
        ))}
      </View>
      <Hint>
        {tx(
          "Veltari is geen medisch hulpmiddel: het stelt geen diagnose en behandelt, geneest of voorkomt geen aandoeningen. De inhoud is bedoeld om van te leren en vervangt geen professioneel advies.",
          "Veltari is not a medical device: it does not diagnose, treat, cure or prevent any medical condition. Its content is educational and no substitute for professional advice.",
          "فيلتاري ليس جهازًا طبيًا، ولا يشخّص أي حالة مرضية ولا يعالجها ولا يشفيها ولا يقي منها. محتواه تعليمي ولا يغني عن استشارة المختصين.",
        )}
      </Hint>
    </ExpandableSection>
  );
}

import { ExpandableSection } from "@/components/ui/expandable-section";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { HAID_RULINGS } from "@/data/haid-rulings";
import { useTexts } from "@/lib/i18n/use-texts";

/** The rulings behind what the tracker says, to read up. */
export function RulingsReference() {
  const { tx, language } = useTexts();
  return (
    <>
      <SectionTitle
        title={tx("Regels van menstruatie en reinheid", "Rulings of menses and purity", "أحكام الحيض والطهر")}
      />
      {HAID_RULINGS.map(({ title, body }) => (
        <ExpandableSection key={title.en} title={title[language]}>
          <Text>{plainText(body[language])}</Text>
        </ExpandableSection>
      ))}
    </>
  );
}

/** The text without its marks for bold, headings and the closing line. */
const plainText = (body: string) =>
  body
    .replaceAll("**", "")
    .replace(/#{1,6}[ \t]*/g, "")
    .replace(/\n---\s*$/, "")
    .trim();

import { View } from "react-native";
import { ArabicText } from "@/components/ui/arabic-text";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { HAID_RULINGS } from "@/data/haid-rulings";
import { LEFT_TO_RIGHT_MARK } from "@/lib/i18n/bidi";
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
          <View style={{ gap: 4 }}>
            {plainText(body[language])
              .split("\n")
              .map((line, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a text's lines don't move
                <Line key={place} text={line} />
              ))}
          </View>
        </ExpandableSection>
      ))}
    </>
  );
}

/** A verse or hadith with its source. */
const QUOTE = /\s*((?:«[^»]*»|﴿[^﴾]*﴾) \[[^\]]*\])/;

/** What is quoted stands below the words that lead to it. */
function Line({ text }: { text: string }) {
  const { isRTL } = useTexts();
  if (!text) return <View style={{ height: 8 }} />;
  const [words, ...quotes] = text.split(QUOTE).filter(Boolean);
  return (
    <>
      {/* A line that begins with an Arabic letter would run from right to left. */}
      <Text>{isRTL ? words : LEFT_TO_RIGHT_MARK + words}</Text>
      {quotes.map((quote) => (
        <ArabicText key={quote}>{quote}</ArabicText>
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

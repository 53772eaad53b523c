/*
 * Shows specimens of the text components on one screen. The same translated word is repeated,
 * first for a list of sizes and then for a list of tones, with the size or tone written behind it.
 * After these come a section title, a code, an Arabic verse and two list rows, one Dutch and one
 * Arabic, each wrapped according to its own text rather than the chosen language.
 */
import { ArabicText } from "@/components/ui/arabic-text";
import { CodeText } from "@/components/ui/code-text";
import { DirectionOf } from "@/components/ui/direction-of";
import { ListRow } from "@/components/ui/list-row";
import { SectionTitle } from "@/components/ui/section-title";
import { Text, type TextSize, type TextTone } from "@/components/ui/text";
import { NIGHT_VERSE } from "@/data/night-prayer";
import { useTexts } from "@/lib/i18n/use-texts";

const CODE = "K0001-20180722";
/**
 * These values double as React keys, so neither list may hold a value twice.
 */
const sizes: TextSize[] = ["display", "title", "heading", "body", "small"];
const tones: TextTone[] = ["muted", "primary", "success", "warning", "error"];

export function TextSample() {
  const { tx } = useTexts();
  const words = tx("Gezin", "Family", "الأسرة");
  return (
    <>
      {sizes.map((size) => (
        <Text key={size} size={size}>{`${words} · ${size}`}</Text>
      ))}
      {tones.map((tone) => (
        <Text key={tone} strong tone={tone}>{`${words} · ${tone}`}</Text>
      ))}
      <SectionTitle
        title={tx("Een deel", "A section", "قسم")}
        hint={tx("Met een regel uitleg", "With a line that explains", "مع سطر يشرحه")}
      />
      <CodeText>{CODE}</CodeText>
      <ArabicText>{NIGHT_VERSE.ar}</ArabicText>
      {["In zijn eigen richting", "في اتجاهه الخاص"].map((text) => (
        <DirectionOf key={text} text={text}>
          <ListRow glyph="lightbulb" title={text} />
        </DirectionOf>
      ))}
    </>
  );
}

/*
 * Draws the lines of a formatted AI text by their type. All texts are joined into one sample for
 * DirectionOf, so the direction is settled once for the whole and not line by line. Each Line asks
 * for the direction inside that wrapper.
 */
import { StyleSheet, View } from "react-native";
import { DirectionOf } from "@/components/ui/direction-of";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useDirection } from "@/components/ui/use-direction";
import type { TextLine } from "@/lib/ai/formatted-text";
import { RIGHT_TO_LEFT_MARK } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";

/** An AI text whose marks have become headings, bullets and numbers, in the direction of its own letters. */
export function FormattedLines({ lines }: { lines: TextLine[] }) {
  return (
    <DirectionOf text={lines.map(({ text }) => text).join(" ")}>
      <View style={styles.lines}>
        {lines.map((line, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a text's lines don't move
          <Line key={place} {...line} />
        ))}
      </View>
    </DirectionOf>
  );
}

/**
 * The bullet sign fills in only where a line brings no number of its own.
 */
function Line({ type, text, number = "•", opens }: TextLine) {
  const { dig } = useTexts();
  const { isRTL } = useDirection();
  if (type === "gap") return <View style={styles.gap} />;
  if (type === "bullet" || type === "numbered") {
    // Digits and full stops have no strong direction, so in a right-to-left text the mark in front
    // keeps something like "1." in the right order. Aligning to the start holds the sign at the
    // first line when the words wrap.
    return (
      <Row gap={8} align="flex-start">
        <Text strong tone="primary" align="end" style={styles.mark}>
          {isRTL ? RIGHT_TO_LEFT_MARK + dig(number) : dig(number)}
        </Text>
        <Text style={styles.words}>{text}</Text>
      </Row>
    );
  }
  // Whatever is not a gap, bullet or number ends here, and only a heading gets weight and colour.
  const isTitle = type === "heading";
  return (
    <Text strong={isTitle} tone={isTitle ? "primary" : "text"} style={opens && styles.opens}>
      {text}
    </Text>
  );
}

/**
 * Neighbouring lines stand 4 apart. A gap line makes that 4 + 4 + 4 = 12, and a line that opens a
 * part gets 4 + 8 = 12 as well.
 */
const styles = StyleSheet.create({
  lines: { gap: 4 },
  gap: { height: 4 },
  opens: { marginTop: 8 },
  mark: { minWidth: 20 },
  words: { flex: 1 },
});

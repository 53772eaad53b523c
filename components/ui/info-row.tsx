import { StyleSheet, View } from "react-native";
import { useTexts } from "@/lib/i18n/use-texts";
import { Glyph, type GlyphName } from "./glyph";
import { Row } from "./row";
import { Hint, Text, type TextTone } from "./text";

type Props = {
  label: string;
  /** A number is written in the user's figures; what isn't known shows as a dash. */
  value?: string | number | null;
  glyph?: GlyphName;
  /** Of the value, where it says how something stands. */
  tone?: TextTone;
};

/** A fact and its name, such as "City: Utrecht"; a long one goes on below its name. */
export function InfoRow({ label, value, glyph, tone }: Props) {
  const { dig } = useTexts();
  const shown = typeof value === "number" ? dig(value) : value?.trim() || "—";

  return (
    <Row align="flex-start" accessible accessibilityLabel={`${label}: ${shown}`} style={styles.row}>
      {glyph && <Glyph name={glyph} size={20} tone="muted" style={styles.icon} />}
      <View style={styles.words}>
        <Hint style={styles.label}>{label}</Hint>
        <Text strong tone={tone} style={styles.value}>
          {shown}
        </Text>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6 },
  // In line with the first line of words.
  icon: { marginTop: 2 },
  words: { flex: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 12, rowGap: 2 },
  label: { flexGrow: 1, flexShrink: 1 },
  // A browser would let a long address run on, out of the screen.
  value: { flexShrink: 1, maxWidth: "100%" },
});

import { useContext } from "react";
import { StyleSheet } from "react-native";
import type { Tint } from "./card";
import { Glyph, type GlyphName } from "./glyph";
import { Row } from "./row";
import { largestScale, Room, Text, type TextTone, useTone } from "./text";

type Props = {
  /** Where it isn't known, nothing is shown. */
  title?: string;
  /** What the state means, or a colour of its own. */
  tone?: Tint | "muted";
  glyph?: GlyphName;
};

/** How something stands, in a word or two: "Accepted", "Waiting", "3 new". */
export function StatusBadge({ title, tone = "muted", glyph }: Props) {
  // A colour of its own may be unreadable as letters in one of the schemes.
  const wordTone: TextTone = tone.startsWith("#") ? "text" : (tone as TextTone);
  const wordColor = useTone(wordTone);
  const color = wordTone === "text" ? tone : wordColor;
  const room = useContext(Room) - BESIDE_WORDS;
  if (!title) return null;
  return (
    <Row style={styles.place}>
      <Row gap={4} style={[styles.badge, { backgroundColor: `${color}14`, borderColor: `${color}40` }]}>
        {glyph && <Glyph name={glyph} size={16} color={color} />}
        <Text
          size="small"
          strong
          tone={wordTone}
          maxFontSizeMultiplier={largestScale(title, room, "small")}
          style={{ flexShrink: 1 }}
        >
          {title}
        </Text>
      </Row>
    </Row>
  );
}

/** Its own edges. */
const BESIDE_WORDS = 22;

const styles = StyleSheet.create({
  // As wide as its word, also where its neighbours fill the line.
  place: { maxWidth: "100%" },
  badge: { flexShrink: 1, minHeight: 28, paddingHorizontal: 10, paddingVertical: 3, borderRadius: 14, borderWidth: 1 },
});

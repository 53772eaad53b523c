/*
 * Draws one dhikr as a card that counts when it is pressed. The number of taps comes in from the
 * list and each press goes back out through onCount, so the card holds no count of its own; it
 * remembers only that it has been pressed. From the taps and the item's count follow the badge,
 * the success tone and the hint of what is left. Texts that come back empty for the user's
 * language get no line.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { DirectionOf } from "@/components/ui/direction-of";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import type { AdhkarItem } from "@/data/adhkar/types";
import { RULING_COLORS, rulingLabel } from "@/data/rulings";
import { inLanguage } from "@/lib/adhkar/in-language";
import { useTexts } from "@/lib/i18n/use-texts";
import { inkOf } from "@/lib/theme/ink";
import { QuotedText } from "./quoted-text";

type Props = {
  item: AdhkarItem;
  /** Its place in the list, from 1. */
  place: number;
  /**
   * May reach or pass the item's count; both are read as complete.
   */
  taps: number;
  /** The category's. */
  color: string;
  /**
   * Called for each press, also once the item is complete: the card itself doesn't hold back taps
   * beyond the count.
   */
  onCount: (item: AdhkarItem) => void;
};

/** A dhikr that counts how often its card is tapped, until it is complete. */
export function AdhkarCard({ item, place, taps, color, onCount }: Props) {
  const { language } = useTexts();
  // With a count of 3, taps of 2 are unfinished, while 3 and 4 are both done. A test for equality
  // would show a 4 as unfinished again.
  const isDone = taps >= item.count;
  // Set by the first press and not reset while the card stays mounted. Only from then on does the
  // badge get the props that have it spoken.
  const [isCounting, setCounting] = useState(false);
  const { translation, reward, howTo } = inLanguage(item, language);

  function handleCount() {
    setCounting(true);
    onCount(item);
  }

  return (
    <Card tone={isDone ? "success" : undefined} countsEach onPress={handleCount}>
      <Row style={{ justifyContent: "space-between" }}>
        <CountBadge taps={taps} count={item.count} color={color} isCounting={isCounting} />
        <Row gap={8} style={{ flexShrink: 1 }}>
          {item.ruling && <StatusBadge title={rulingLabel(item.ruling, language)} tone={rulingTint(item.ruling)} />}
          <Hint>{place}</Hint>
        </Row>
      </Row>
      <QuotedText text={item.text} tone={isDone ? "muted" : "text"} />
      {language !== "ar" && item.translit && <Text style={styles.sound}>{item.translit}</Text>}
      {translation && <Text>{translation}</Text>}
      {reward && <Remark glyph="star" text={reward} />}
      {howTo && <Remark glyph="info-outline" text={howTo} />}
      {item.source && <Hint style={styles.source}>{item.source}</Hint>}
      <TapHint left={item.count - taps} count={item.count} />
    </Card>
  );
}

/**
 * The cast only satisfies the type of the badge's tone; nothing checks at run time that a colour
 * begins with "#".
 */
const rulingTint = (ruling: keyof typeof RULING_COLORS) => RULING_COLORS[ruling] as `#${string}`;

type BadgeProps = { taps: number; count: number; color: string; isCounting: boolean };

/** Says each tap aloud; when the list opens, all its badges together would. */
function CountBadge({ taps, count, color, isCounting }: BadgeProps) {
  const { t, tx } = useTexts();
  const isDone = taps >= count;
  // A screen reader gets "3 of 10" where the eye gets "3/10", and the word for complete where the
  // eye gets the check.
  return (
    <View
      accessibilityLabel={
        isDone
          ? t("child_challenges.complete")
          : tx(`${taps} van ${count}`, `${taps} of ${count}`, `${taps} من ${count}`)
      }
      // Android would put what it holds beside it, and say both.
      collapsable={false}
      {...(isCounting && saidAloud)}
      style={[styles.badge, { backgroundColor: isDone ? DONE : inkOf(color, "light") }]}
    >
      {isDone ? (
        <Glyph name="check" size={18} tone="onPrimary" />
      ) : (
        <Text size="small" strong tone="onPrimary">{`${taps}/${count}`}</Text>
      )}
    </View>
  );
}

/**
 * The glyph also decides its own tone: a star is drawn as a warning, every other glyph muted.
 */
function Remark({ glyph, text }: { glyph: GlyphName; text: string }) {
  return (
    <DirectionOf text={text}>
      <Row gap={8} align="flex-start">
        <Glyph name={glyph} size={18} tone={glyph === "star" ? "warning" : "muted"} />
        <Hint style={{ flex: 1 }}>{text}</Hint>
      </Row>
    </DirectionOf>
  );
}

function TapHint({ left, count }: { left: number; count: number }) {
  const { tx } = useTexts();
  // An item said once needs no hint. With a count of 10, nine taps leave "Tap 1 more time", the
  // tenth leaves 0 and the hint goes; taps beyond the count make it negative, which hides it too.
  if (count === 1 || left <= 0) return null;
  return (
    <Text size="small" tone="primary" strong align="center">
      {tx(
        `Tik nog ${left} keer`,
        `Tap ${left} more ${left === 1 ? "time" : "times"}`,
        `اضغط ${left} ${left === 1 ? "مرة" : "مرات"}`,
      )}
    </Text>
  );
}

/**
 * Read only when a badge is drawn, after the whole module has run, so it can stand below its use.
 */
const DONE = "#22C55E";

const styles = StyleSheet.create({
  badge: {
    minWidth: 44,
    minHeight: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
  },
  sound: { fontStyle: "italic" },
  source: { textAlign: "right", writingDirection: "rtl" },
});

/*
 * Shows a titled list of adhkar with a line of progress above it. The counts and the function that
 * raises them come from the caller as one object: the cards get their taps from it and report
 * presses to it, and the progress is worked out from the same counts, so the two agree.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { COLUMN } from "@/components/ui/column";
import { Glyph, type GlyphName } from "@/components/ui/glyph";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenList } from "@/components/ui/screen-list";
import { Text } from "@/components/ui/text";
import type { AdhkarItem } from "@/data/adhkar/types";
import { isComplete } from "@/lib/adhkar/progress";
import type { useAdhkarCounts } from "@/lib/adhkar/use-counts";
import { useTexts } from "@/lib/i18n/use-texts";
import { inkOf } from "@/lib/theme/ink";
import { useColorScheme } from "@/lib/theme/theme-provider";
import { AdhkarCard } from "./adhkar-card";

type Props = {
  title: string;
  glyph: GlyphName;
  /**
   * Needs six digits after the "#", because the progress adds two more for the opacity.
   */
  color: `#${string}`;
  items: readonly AdhkarItem[];
  /**
   * What the hook returns, handed over whole, so that the screen that calls the hook decides how
   * the counts are kept.
   */
  counting: ReturnType<typeof useAdhkarCounts>;
  /** Between the header and the progress. */
  tabs?: ReactNode;
};

/** Adhkar to read and count, and how many are complete. */
export function AdhkarList({ title, glyph, color, items, counting: { counts, count }, tabs }: Props) {
  // An item without an entry in the counts has not been tapped yet, so its card gets 0. The
  // fraction counts complete items, not taps: nine of ten taps on one item add nothing to it.
  return (
    <>
      <ScreenHeader title={title} glyph={glyph} tint={color} lines={2} />
      {tabs}
      <Progress done={items.filter((item) => isComplete(item, counts)).length} total={items.length} color={color} />
      <ScreenList
        // Another category begins at its top.
        key={title}
        items={items}
        keyExtractor={(item) => item.id}
        renderItem={(item, index) => (
          <AdhkarCard item={item} place={index + 1} taps={counts[item.id] ?? 0} color={color} onCount={count} />
        )}
      />
    </>
  );
}

type ProgressProps = { done: number; total: number; color: string };

function Progress({ done, total, color }: ProgressProps) {
  const { tx } = useTexts();
  // A category's colour may be too dark to be seen on a dark ground.
  const isDark = useColorScheme() === "dark";
  // "#1B4332" becomes "#1B433215": hexadecimal 15 is 21 of 255, a tint of about 8%. An empty list
  // gives the bar 0 instead of 0 / 0, which is NaN, and doesn't get the praise for having
  // completed everything.
  return (
    <View style={{ backgroundColor: `${color}15` }}>
      <View style={styles.progress}>
        <Row>
          <Text
            strong
            style={[styles.fraction, !isDark && { color: inkOf(color, "light") }]}
          >{`${done} / ${total}`}</Text>
          <View style={{ flex: 1 }}>
            <ProgressBar value={total ? done / total : 0} color={isDark ? undefined : color} />
          </View>
        </Row>
        {total > 0 && done === total && (
          <Row gap={8}>
            <Glyph name="check-circle" size={20} tone="success" />
            <Text size="small" strong tone="success" style={{ flex: 1 }} {...saidAloud}>
              {tx(
                "Goed gedaan! U heeft alle adhkaar voltooid",
                "Well done! You completed all the adhkaar",
                "أحسنت! أتممت جميع الأذكار",
              )}
            </Text>
          </Row>
        )}
      </View>
    </View>
  );
}

/**
 * The fraction stays left to right, so that "1 / 5" isn't turned round in Arabic.
 */
const styles = StyleSheet.create({
  progress: { ...COLUMN, paddingHorizontal: 20, paddingVertical: 10, gap: 6 },
  fraction: { writingDirection: "ltr" },
});

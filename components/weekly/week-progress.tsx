/*
 * Lets the parent step through the weeks of the year and shows how far the goals of the shown week
 * have come. The week number lives in `shown`: the arrows ask it for the week before or after, and
 * a tap on the middle goes back to the current one. Counts are worked out anew on each render from
 * the week and its ticks.
 */
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import type { ShownWeek } from "@/lib/weekly/use-shown-week";

/** The way through the weeks, and how many goals of the one shown are done. */
export function WeekProgress({ shown }: { shown: ShownWeek }) {
  const { t, tx, isRTL } = useTexts();
  const { fraction, percent } = useFigures();
  const { number, total, week } = shown;
  // No week counts as nothing done. The total below is the week's own `goals_count`, not the
  // length of this list.
  const done = week?.goals.filter(shown.isDone).length ?? 0;
  const all = week?.goals_count ?? 0;
  // One of three goals gives 33. A week without goals stays at 0, which avoids dividing by zero
  // and keeps it from showing as complete.
  const part = all === 0 ? 0 : Math.round((done / all) * 100);
  const isComplete = part === 100;
  // Until the programme is there, nobody knows its goals.
  const isKnown = !shown.loading && !shown.failed;

  // The arrows swap glyphs when reading runs from right to left, but their order and what they do
  // stay the same. They are disabled at week 1 and at the last week, so neither asks for a week
  // outside the year. While the goals are unknown, dashes stand in for the 0 that was worked out.
  return (
    <Card tone={isComplete ? "success" : undefined}>
      <Row gap={4}>
        <IconButton
          label={tx("Vorige week", "Previous week", "الأسبوع السابق")}
          glyph={isRTL ? "chevron-right" : "chevron-left"}
          countsEach
          disabled={number <= 1}
          onPress={() => shown.goToWeek(number - 1)}
        />
        <Tappable onPress={shown.goToCurrentWeek} style={styles.week}>
          <Text size="heading" align="center">
            {`${t("weekly.week_of")} ${fraction(number, total)}`}
          </Text>
          {shown.isOtherWeek && (
            <Text size="small" tone="primary" align="center">
              {tx("← Terug naar huidige week", "← Back to current week", "→ العودة للأسبوع الحالي")}
            </Text>
          )}
        </Tappable>
        <IconButton
          label={tx("Volgende week", "Next week", "الأسبوع التالي")}
          glyph={isRTL ? "chevron-left" : "chevron-right"}
          countsEach
          disabled={number >= total}
          onPress={() => shown.goToWeek(number + 1)}
        />
      </Row>
      <View style={styles.progress}>
        <Row style={styles.title}>
          <Text strong style={{ flexShrink: 1 }}>
            {`${isComplete ? "✅" : "📊"} ${tx("Weekvoortgang", "Weekly Progress", "تقدم الأسبوع")}`}
          </Text>
          <Text strong>{isKnown ? percent(part) : "–"}</Text>
        </Row>
        <ProgressBar value={part / 100} accessibilityLabel={tx("Weekvoortgang", "Weekly Progress", "تقدم الأسبوع")} />
        <Hint>{`${isKnown ? fraction(done, all) : "–"} ${tx("doelen behaald", "goals achieved", "أهداف مُنجزة")}`}</Hint>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  week: { flex: 1 },
  progress: { gap: 6 },
  title: { justifyContent: "space-between" },
});

/*
 * Shows a child's goals for the week as a count and a coloured bar, with a dash while the count
 * isn't known.
 */
import { View } from "react-native";
import { ProgressBar } from "@/components/ui/progress-bar";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { type GoalCount, percentDone } from "@/lib/weekly/week-goals";

/**
 * The limits belong to the higher band: 70 is green, 69 and 30 are amber, 29 is red.
 */
const colorOf = (percent: number) => (percent >= 70 ? "#22C55E" : percent >= 30 ? "#F59E0B" : "#EF4444");

/** How many goals of a child's week are done, once that is known. */
export function WeekGoalsBar({ goals }: { goals?: GoalCount }) {
  const { tx, isRTL } = useTexts();
  const label = tx("Weekvoortgang", "Weekly progress", "تقدم الأسبوع");
  const count = goals ? `${goals.done}/${goals.all}` : "–";
  // An unknown count leaves the bar empty, and only the dash tells it from a week with nothing
  // done.
  const percent = goals ? percentDone(goals) : 0;
  return (
    <View style={{ gap: 4 }}>
      <Row gap={8} wrap style={{ justifyContent: "space-between" }}>
        <Text size="small">{label}</Text>
        <Text size="small" strong>
          {isRTL ? leftToRight(count) : count}
        </Text>
      </Row>
      <ProgressBar value={percent / 100} color={colorOf(percent)} accessibilityLabel={label} />
    </View>
  );
}

/*
 * Shows one week as a row of radio buttons, with the details of the chosen day below. The
 * planner's selectedDate drives it all: it settles which week is listed and which cell is checked,
 * and DayDetail gets the same planner. A press only calls planner.select; the row and the details
 * follow when the planner changes.
 */
import { StyleSheet } from "react-native";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { partsOf, weekDatesFor } from "@/lib/planner/calendar-grid";
import { gregorianLabel } from "@/lib/planner/calendar-labels";
import type { Planner } from "@/lib/planner/use-planner";
import { useColors } from "@/lib/theme/theme-provider";
import { DayDetail } from "./day-detail";
import { DayMarks, useMarkWords } from "./day-marks";
import { useShortWeekdays } from "./use-short-weekdays";

/** The seven days of a week, and all of the one that is chosen. */
export function WeekView({ planner }: { planner: Planner }) {
  const { language, numeralSystem, dig } = useI18n();
  const colors = useColors();
  // Names are matched to dates by index, so their order must be that of weekDatesFor, with Monday
  // first. What remains in largest is the limit on font scaling, the same for all seven names so
  // that they stay equal in size.
  const { weekdays, ...largest } = useShortWeekdays();
  const markWords = useMarkWords(planner);

  return (
    <>
      <Row gap={2} role="radiogroup">
        {weekDatesFor(planner.selectedDate).map((day, index) => {
          // Being chosen wins over being today: the colour for today appears only while another
          // day is chosen, as it would otherwise have to stand out against the primary background.
          const isChosen = day === planner.selectedDate;
          const isToday = day === planner.effectiveToday;
          // The cell shows just a short weekday, a number and marks, so the label spells out the
          // full date and then the words for the marks, joined by commas.
          return (
            <Tappable
              key={day}
              role="radio"
              aria-checked={isChosen}
              accessibilityLabel={[gregorianLabel(day, "day", language, numeralSystem), ...markWords(day)].join(", ")}
              onPress={() => planner.select(day)}
              style={[styles.cell, isChosen && { backgroundColor: colors.primary }]}
            >
              <Text
                size="small"
                align="center"
                tone={isChosen ? "onPrimary" : "muted"}
                style={styles.weekday}
                {...largest}
              >
                {weekdays[index]}
              </Text>
              <Text size="heading" align="center" tone={isChosen ? "onPrimary" : isToday ? "warning" : "text"}>
                {dig(partsOf(day).date)}
              </Text>
              <DayMarks day={day} planner={planner} />
            </Tappable>
          );
        })}
      </Row>
      <DayDetail planner={planner} />
    </>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, minWidth: 0, gap: 3, paddingVertical: 8, borderRadius: 14 },
  weekday: { fontSize: 13 },
});

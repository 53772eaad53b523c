/*
 * Draws the months of one year as cards, each with a small calendar inside. The year is taken from
 * planner.selectedDate, so selecting a date in another year changes the whole view. A tap on a
 * card selects the first day of that month and switches the planner to its month view; the day
 * cells have no press handler of their own.
 */
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { MONTHS } from "@/lib/calendar/date-lines";
import { useTexts } from "@/lib/i18n/use-texts";
import { buildMonthGrid, dayOf, monthsOfYear, partsOf } from "@/lib/planner/calendar-grid";
import type { Planner } from "@/lib/planner/use-planner";
import { useMeanings } from "./colors";
import { DayMarks } from "./day-marks";

/** Twelve small months; a tap opens one. */
export function YearView({ planner }: { planner: Planner }) {
  const { language } = useTexts();
  const { year } = partsOf(planner.selectedDate);

  // Months count from zero, so open(0) in the year 2030 selects 1 January 2030. The day that was
  // selected before is given up, even if it lies in the month being opened.
  function open(month0: number) {
    planner.select(dayOf(year, month0, 1));
    planner.show("month");
  }

  return (
    <Row wrap gap={8} align="stretch">
      {monthsOfYear(year).map(({ month0 }) => (
        <Card
          key={month0}
          accessibilityLabel={MONTHS[language][month0]}
          onPress={() => open(month0)}
          style={styles.month}
        >
          <Text size="small" strong align="center">
            {MONTHS[language][month0]}
          </Text>
          <SmallMonth year={year} month0={month0} planner={planner} />
        </Card>
      ))}
    </Row>
  );
}

/**
 * Days of the neighbouring months that fill up the first and last weeks become empty cells, which
 * keep the others in their columns: with two such days in front, the 1st stands in the third
 * column. The grid is hidden from screen readers, since the card around it already has the month
 * as its label.
 */
function SmallMonth({ year, month0, planner }: { year: number; month0: number; planner: Planner }) {
  const { dig } = useTexts();
  // The suffix 4D is an alpha of 77 out of 255, about 30%, so gold has to be a six-digit hex
  // colour for the background of today to work.
  const { gold } = useMeanings();
  return (
    <View aria-hidden>
      {buildMonthGrid(year, month0).map((week) => (
        <Row key={week[0]} gap={0}>
          {week.map((day) =>
            partsOf(day).month0 === month0 ? (
              <View key={day} style={[styles.cell, day === planner.effectiveToday && { backgroundColor: `${gold}4D` }]}>
                <Text align="center" style={styles.number} allowFontScaling={false}>
                  {dig(partsOf(day).date)}
                </Text>
                <DayMarks small day={day} planner={planner} />
              </View>
            ) : (
              <View key={day} style={styles.cell} />
            ),
          )}
        </Row>
      ))}
    </View>
  );
}

/**
 * The fixed height of 22 fits only because the number doesn't scale with the user's font size: 1
 * of padding and a line of 14 leave 7 for the marks.
 */
const styles = StyleSheet.create({
  month: { flexBasis: "45%", flexGrow: 1, padding: 8, gap: 6, justifyContent: "flex-start" },
  cell: { flex: 1, height: 22, paddingTop: 1, borderRadius: 6 },
  number: { fontSize: 11, lineHeight: 14 },
});

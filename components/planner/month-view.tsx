/*
 * Draws the month of planner.selectedDate as weeks of tappable cells under a row of weekday names.
 * The month isn't kept here but worked out from the selected date at each render, so selecting a
 * day elsewhere moves the grid along. buildMonthGrid gives the weeks as arrays of day strings,
 * which serve as keys, as input for the date helpers and as what a tap passes to planner.select.
 */
import { StyleSheet, View } from "react-native";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { noonOf } from "@/lib/calendar/dates";
import { getIslamicDate } from "@/lib/calendar/hijri";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { buildMonthGrid, partsOf } from "@/lib/planner/calendar-grid";
import { gregorianLabel } from "@/lib/planner/calendar-labels";
import type { Planner } from "@/lib/planner/use-planner";
import { useMeanings } from "./colors";
import { DayMarks, useMarkWords } from "./day-marks";
import { useShortWeekdays } from "./use-short-weekdays";

/** A month of Hijri days, each above its Gregorian date. A tap opens the day. */
export function MonthView({ planner }: { planner: Planner }) {
  // What remains beside the names is spread onto each Text, so that they share one limit on letter
  // size and stay alike.
  const { weekdays, ...largest } = useShortWeekdays();
  const { year, month0 } = partsOf(planner.selectedDate);

  return (
    <View style={{ gap: 4 }}>
      <Row gap={0}>
        {weekdays.map((weekday) => (
          <Text key={weekday} size="small" tone="muted" align="center" style={styles.column} {...largest}>
            {weekday}
          </Text>
        ))}
      </Row>
      {buildMonthGrid(year, month0).map((week) => (
        <Row key={week[0]} gap={0} align="stretch">
          {week.map((day) => (
            <DayCell key={day} day={day} isOfMonth={partsOf(day).month0 === month0} planner={planner} />
          ))}
        </Row>
      ))}
    </View>
  );
}

/**
 * Days of the neighbouring months that fill up the first and last week are faded, yet can be
 * tapped like the others.
 */
function DayCell({ day, isOfMonth, planner }: { day: string; isOfMonth: boolean; planner: Planner }) {
  const { t, language, numeralSystem, dig } = useI18n();
  const { gold } = useMeanings();
  const markWords = useMarkWords(planner);
  // The planner's today isn't simply the clock's date: the tests open it at 18:40 on 5 March,
  // after Maghrib at 18:26, and find 6 March.
  const isToday = day === planner.effectiveToday;
  const date = gregorianLabel(day, "day", language, numeralSystem);

  // Both calls are needed: selecting alone would leave the month on show.
  function open() {
    planner.select(day);
    planner.show("day");
  }

  // The label carries in words what colour and dots show, as the dots have no text of their own.
  // Adding 33 to gold makes it about 20% opaque (0x33 is 51 of 255), which works only while gold
  // is a six-digit hex colour.
  return (
    <Tappable
      accessibilityLabel={[date, ...(isToday ? [t("home.today")] : []), ...markWords(day)].join(", ")}
      onPress={open}
      style={[styles.column, styles.cell, isToday && { backgroundColor: `${gold}33`, borderColor: gold }]}
    >
      <View style={[styles.numbers, !isOfMonth && styles.faded]}>
        <Text size="heading" align="center" tone={isToday ? "primary" : "text"} strong={isToday}>
          {dig(getIslamicDate(noonOf(day)).day)}
        </Text>
        <Hint align="center" style={styles.civil}>
          {dig(partsOf(day).date)}
        </Hint>
      </View>
      <DayMarks day={day} planner={planner} />
    </Tappable>
  );
}

/**
 * The transparent border takes up its room beforehand, so the golden one of today doesn't shift
 * the cell's content.
 */
const styles = StyleSheet.create({
  column: { flex: 1, minWidth: 0 },
  cell: { gap: 3, paddingVertical: 6, borderRadius: 12, borderWidth: 1, borderColor: "transparent" },
  numbers: { gap: 0 },
  faded: { opacity: 0.35 },
  civil: { fontSize: 12, lineHeight: 16 },
});

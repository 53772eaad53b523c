/*
 * Draws one month as a grid of tappable days, coloured by the status that the tracker gives each
 * date. The month, the selected day and the noted days all come from the parent, and the arrows
 * and cells only report what was tapped. Each cell is told whether its day is assumed or fertile,
 * and the legend appears below as soon as one assumed day is in the grid.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import { Card } from "@/components/ui/card";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { isAssumedBleedDay } from "@/lib/haid/classify";
import type { HaidDay } from "@/lib/haid/cycle-data";
import type { HaidText } from "@/lib/haid/texts";
import { monthAfter, monthBefore, monthGrid, type Tracker } from "@/lib/haid/tracker";
import { useTexts } from "@/lib/i18n/use-texts";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { HAID_STATUS_COLORS } from "./status-colors";

type Props = {
  /** The first day of the month on show. */
  month: string;
  selected: string;
  today: string;
  days: readonly HaidDay[];
  tracker: Tracker;
  texts: HaidText;
  onMonth: (month: string) => void;
  onSelect: (date: string) => void;
};

/** A month in the colours of its days; a tap on a day opens it. */
export function MonthCard({ month, selected, today, days, tracker, texts, onMonth, onSelect }: Props) {
  const { tx, isRTL } = useTexts();
  // In a right-to-left language the arrows swap, so that "previous" points to the right there.
  const [back, on] = isRTL
    ? (["chevron-right", "chevron-left"] as const)
    : (["chevron-left", "chevron-right"] as const);
  // Without a forecast fertile is undefined and no cell gets a dot. Dates written as
  // year-month-day sort as text, so plain comparisons work. Days up to and including today are
  // skipped: with today on 5 March and a window of 4 to 9 March, the dots stand on the 6th to the
  // 9th.
  const { fertile } = tracker.outlook.isForecast ? tracker.outlook.prediction : {};
  const dates = monthGrid(month);
  // Used for the cells and for the legend alike, so the legend can't show without a dashed day in
  // the grid.
  const isAssumed = (date: string) => isAssumedBleedDay(tracker.dayOf(date).status, date, days);

  return (
    <Card>
      <Row>
        <IconButton
          glyph={back}
          label={tx("Vorige maand", "Previous month", "الشهر السابق")}
          countsEach
          onPress={() => onMonth(monthBefore(month))}
        />
        <Text size="heading" align="center" style={{ flex: 1 }}>
          {month.slice(0, 7)}
        </Text>
        <IconButton
          glyph={on}
          label={tx("Volgende maand", "Next month", "الشهر التالي")}
          countsEach
          onPress={() => onMonth(monthAfter(month))}
        />
      </Row>
      <Row wrap gap={0}>
        {dates.map((date) => (
          <DayCell
            key={date}
            date={date}
            status={tracker.dayOf(date).status}
            texts={texts}
            isSelected={date === selected}
            isToday={date === today}
            isAssumed={isAssumed(date)}
            isFertile={fertile !== undefined && date > today && date >= fertile[0] && date <= fertile[1]}
            onPress={() => onSelect(date)}
          />
        ))}
      </Row>
      {dates.some(isAssumed) && <Legend texts={texts} />}
    </Card>
  );
}

type CellProps = {
  date: string;
  status: keyof typeof HAID_STATUS_COLORS;
  texts: HaidText;
  isSelected: boolean;
  isToday: boolean;
  isAssumed: boolean;
  isFertile: boolean;
  onPress: () => void;
};

function DayCell({ date, status, texts, isSelected, isToday, isAssumed, isFertile, onPress }: CellProps) {
  const { primary } = useReadableColors();
  // Selection decides the width and an assumed day decides the dashes, so both stay visible
  // together: a selected assumed day has a dashed line of 2, today a solid line of 1, and a plain
  // day none.
  const outline: ViewStyle = {
    borderWidth: isSelected ? 2 : isToday || isAssumed ? 1 : 0,
    borderStyle: isAssumed ? "dashed" : "solid",
    borderColor: primary,
  };
  // The label for a screen reader, since colour, dashes and dot can't be heard. Parts that don't
  // hold are false and are filtered out before joining.
  const facts = [
    date,
    texts.status[status],
    isAssumed && texts.log.assumedLegend,
    isFertile && texts.overview.phase.fertile,
  ];
  // The 33 behind the status colour is its opacity in hexadecimal, 51 of 255 or 20%, which works
  // only with six-digit hex colours. A tuhr day gets no fill. Number drops the leading zero, so
  // "2026-03-05" shows 5.
  return (
    <Tappable
      accessibilityLabel={facts.filter(Boolean).join(", ")}
      aria-selected={isSelected}
      aria-pressed={isSelected}
      onPress={onPress}
      style={styles.cell}
    >
      <View
        style={[
          styles.circle,
          status !== "tuhr" && { backgroundColor: `${HAID_STATUS_COLORS[status]}33` },
          outline,
          isAssumed && { opacity: 0.7 },
        ]}
      >
        <Text strong={isToday}>{Number(date.slice(8))}</Text>
        {isFertile && <View style={styles.fertile} />}
      </View>
    </Tappable>
  );
}

/**
 * The dashed sample is in the haid colour, whereas the outline of a cell uses the primary colour
 * of the theme.
 */
function Legend({ texts: { log } }: { texts: HaidText }) {
  const ring: ViewStyle = { borderWidth: 1, borderStyle: "dashed", borderColor: HAID_STATUS_COLORS.haid };
  return (
    <Row wrap gap={16}>
      <Row gap={6}>
        <View style={[styles.dot, { backgroundColor: HAID_STATUS_COLORS.haid }]} />
        <Text size="small">{log.loggedLegend}</Text>
      </Row>
      <Row gap={6}>
        <View style={[styles.dot, ring]} />
        <Text size="small">{log.assumedLegend}</Text>
      </Row>
    </Row>
  );
}

/**
 * Seven cells of a seventh each fill a row exactly. The grid therefore has a gap of 0, and the
 * space between circles comes from the padding inside the cell.
 */
const styles = StyleSheet.create({
  cell: { width: `${100 / 7}%`, minWidth: 0, minHeight: 0, aspectRatio: 1, padding: 2 },
  circle: { flex: 1, alignItems: "center", justifyContent: "center", borderRadius: 999 },
  fertile: { position: "absolute", bottom: 4, width: 5, height: 5, borderRadius: 2.5, backgroundColor: "#16A34A" },
  dot: { width: 12, height: 12, borderRadius: 6 },
});

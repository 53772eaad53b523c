import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { isoDate, twoDigits } from "@/lib/calendar/dates";
import { RIGHT_TO_LEFT_MARK } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";
import { arrowKeys, passedByTab } from "@/platform/control-keys";
import { SheetFrame } from "./bottom-sheet";
import { Button } from "./button";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { Hint, Text } from "./text";

type Props = {
  /** Which day it asks for, for screen readers. */
  title?: string;
  value: string;
  onChange: (value: string) => void;
  onClose: () => void;
  minDate?: Date;
  maxDate?: Date;
};

/** Chooses day, month and year from three columns. Only the years keep to the bounds. */
export function CustomDatePickerModal({ title, value, onChange, onClose, minDate, maxDate }: Props) {
  const { t, tx, dig, isRTL } = useTexts();
  const [start] = useState(() => dateOf(value));
  const [day, setDay] = useState(start.getDate());
  const [month, setMonth] = useState(start.getMonth() + 1);
  const [year, setYear] = useState(start.getFullYear());

  const newest = (maxDate ?? new Date()).getFullYear();
  const oldest = minDate?.getFullYear() ?? 1950;
  const lastDay = daysIn(year, month);
  const confirm = () => onChange(isoDate(new Date(year, month - 1, Math.min(day, lastDay))));

  return (
    <SheetFrame title={title} visible>
      <Row style={{ justifyContent: "space-between" }}>
        <HeaderButton sign="✕" tone="error" label={tx("Sluiten", "Close", "إغلاق")} onPress={onClose} />
        <Text size="title" role="none">
          📅
        </Text>
        <HeaderButton sign="✓" tone="primary" label={t("child_login.confirm")} onPress={confirm} />
      </Row>
      <Row align="stretch" gap={8} style={{ flexShrink: 1 }}>
        <Column title="Day" entries={range(1, lastDay)} selected={day} onSelect={setDay} />
        <Column title="Month" entries={range(1, 12)} selected={month} onSelect={setMonth} />
        <Column title="Year" entries={range(oldest, newest).reverse()} selected={year} onSelect={setYear} />
      </Row>
      <Text size="heading" align="center">
        {isRTL && RIGHT_TO_LEFT_MARK}
        {dig(`${twoDigits(day)} / ${twoDigits(month)} / ${year}`)}
      </Text>
      <Button title="OK" onPress={confirm} />
    </SheetFrame>
  );
}

/** Local midnight of a "YYYY-MM-DD" day; now when there is none. */
export function dateOf(value: string): Date {
  const [year, month, day] = value.split("-").map(Number);
  const date = new Date(year, month - 1, day);
  return Number.isNaN(date.getTime()) ? new Date() : date;
}

const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();
export const range = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, at) => from + at);

type HeaderButtonProps = { sign: string; tone: "error" | "primary"; label: string; onPress: () => void };

function HeaderButton({ sign, tone, label, onPress }: HeaderButtonProps) {
  return (
    <Tappable onPress={onPress} accessibilityLabel={label}>
      <Text size="title" role="none" tone={tone} align="center">
        {sign}
      </Text>
    </Tappable>
  );
}

type ColumnProps = {
  title: string;
  entries: number[];
  selected: number;
  onSelect: (entry: number) => void;
  /** How an entry reads, where that isn't the number itself. */
  name?: (entry: number) => string;
};

const ENTRY_HEIGHT = 48;

/** Numbers to choose from, opened at the present one. */
export function Column({ title, entries, selected, onSelect, name = String }: ColumnProps) {
  const { dig } = useTexts();
  const colors = useColors();
  const list = useRef<ScrollView>(null);
  const [start] = useState(() => (entries.indexOf(selected) - 1) * ENTRY_HEIGHT);
  const reached = entries.includes(selected) ? selected : entries[0];

  return (
    <View style={styles.column}>
      <Hint strong align="center">
        {title}
      </Hint>
      <ScrollView
        ref={list}
        role="radiogroup"
        accessibilityLabel={title}
        onLayout={() => list.current?.scrollTo({ y: start, animated: false })}
        {...arrowKeys}
        showsVerticalScrollIndicator={false}
        style={[styles.entries, { backgroundColor: colors.surface, borderColor: colors.border }]}
      >
        {entries.map((entry) => (
          <Tappable
            key={entry}
            role="radio"
            aria-checked={entry === selected}
            {...(entry !== reached && passedByTab)}
            onPress={() => onSelect(entry)}
            style={[styles.entry, entry === selected && { backgroundColor: colors.primary }]}
          >
            <Text
              strong={entry === selected}
              tone={entry === selected ? "onPrimary" : "text"}
              align="center"
              maxFontSizeMultiplier={1.5}
            >
              {dig(name(entry))}
            </Text>
          </Tappable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 6 },
  entries: { height: ENTRY_HEIGHT * 4, flexShrink: 1, borderWidth: 1, borderRadius: 16 },
  entry: { height: ENTRY_HEIGHT, borderRadius: 14 },
});

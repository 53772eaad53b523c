/*
 * Draws a week of day summaries as small charts with a row of totals beneath. WeekCard turns the
 * summaries into columns once and passes the same columns to the charts, so their days line up.
 * Columns supplies the caption, the layout and the day names, while ScreenTime, Tasks and Adhkar
 * each pass a draw function for what stands above a name. Totals works from the summaries
 * themselves. Screen time, both chart and total, appears only when CHILD_MONITORING_ENABLED is
 * set.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { CHILD_MONITORING_ENABLED } from "@/constants/build";
import { useNow } from "@/lib/calendar/use-now";
import { adhkarOf, type DaySummary, minutesOf, type WeekColumn, weekColumns } from "@/lib/child-monitor/week";
import { useFigures } from "@/lib/i18n/figures";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";

/**
 * Indexed by a column's weekday with Sunday at 0, so weekday 3 gives Wednesday. The order of the
 * days must not change, nor that of the languages, which are spread into tx.
 */
const WEEKDAYS: Texts[] = [
  ["Zo", "Sun", "أحد"],
  ["Ma", "Mon", "إثن"],
  ["Di", "Tue", "ثلا"],
  ["Wo", "Wed", "أرب"],
  ["Do", "Thu", "خمي"],
  ["Vr", "Fri", "جمع"],
  ["Za", "Sat", "سبت"],
];

/** From here on a day's bar warns. */
const MANY_MINUTES = 120;

/**
 * Starting from 0 makes the sum of an empty list 0, where reduce without a start value would
 * throw.
 */
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** The last seven days, a column each. */
export function WeekCard({ summaries }: { summaries: DaySummary[] }) {
  const { tx } = useTexts();
  // A day without a summary still has a column, so the drawing code below has to cope with a
  // missing summary.
  const columns = weekColumns(useNow(), summaries);
  return (
    <Card>
      <Text size="heading">{tx("Weekstatistieken", "Weekly Statistics", "إحصائيات الأسبوع")}</Text>
      {CHILD_MONITORING_ENABLED && <ScreenTime columns={columns} />}
      <Tasks columns={columns} />
      <Adhkar columns={columns} />
      <Totals summaries={summaries} />
    </Card>
  );
}

type ColumnsProps = { caption: string; columns: WeekColumn[]; draw: (column: WeekColumn) => ReactNode };

/**
 * Columns are aligned at their bottom edge, which keeps the day names on one line however tall the
 * drawings are. The letters may grow only a little, as the columns share the width of the card.
 */
function Columns({ caption, columns, draw }: ColumnsProps) {
  const { tx } = useTexts();
  return (
    <View style={{ gap: 4 }}>
      <Text size="small" strong>
        {caption}
      </Text>
      <Row gap={4} align="flex-end">
        {columns.map((column) => (
          <View key={column.dayKey} style={styles.column}>
            {draw(column)}
            <Text
              size="small"
              strong={column.isToday}
              tone={column.isToday ? "primary" : "muted"}
              align="center"
              maxFontSizeMultiplier={1.2}
            >
              {tx(...WEEKDAYS[column.weekday])}
            </Text>
          </View>
        ))}
      </Row>
    </View>
  );
}

/**
 * Takes a string, so callers must already have converted the digits with dig or fraction.
 */
const Count = ({ children }: { children: string }) => (
  <Hint align="center" maxFontSizeMultiplier={1.1} style={styles.count}>
    {children}
  </Hint>
);

function ScreenTime({ columns }: { columns: WeekColumn[] }) {
  const { tx, dig } = useTexts();
  const { error } = useColors();
  const { accent } = useReadableColors();
  // Bars are relative to the busiest day, but never to less than 30 minutes. That avoids dividing
  // by zero in an empty week and keeps short use looking short: if 15 minutes is the most, its bar
  // is 15 / 30 * 70 = 35 high.
  const scale = Math.max(30, ...columns.map(({ summary }) => minutesOf(summary)));
  return (
    <Columns
      caption={tx("Schermtijd (minuten)", "Screen Time (minutes)", "وقت الشاشة (بالدقائق)")}
      columns={columns}
      draw={({ summary, isToday }) => {
        // A day with 0 minutes gets no number, just a stub 4 high that keeps its place visible.
        // The bar reaches 70 at most in an area of 100, which leaves room for the number above it.
        const minutes = minutesOf(summary);
        // Today is tested first, so its bar keeps the accent colour even at 130 minutes; an
        // earlier day with 130 turns to the error colour. The appended 60 is a hexadecimal alpha
        // of about 38%, which requires accent to be a six-digit hex colour.
        const color = isToday ? accent : minutes > MANY_MINUTES ? error : `${accent}60`;
        return (
          <View style={[styles.area, { height: 100 }]}>
            {minutes > 0 && <Count>{dig(minutes)}</Count>}
            <View style={[styles.bar, { height: Math.max((minutes / scale) * 70, 4), backgroundColor: color }]} />
          </View>
        );
      }}
    />
  );
}

function Tasks({ columns }: { columns: WeekColumn[] }) {
  const { tx } = useTexts();
  const { fraction } = useFigures();
  const { border, success } = useColors();
  // The bar's height stands for the tasks set that day, not those done. The floor of 3 keeps a
  // single task from filling the full height and the divisor from being 0.
  const scale = Math.max(3, ...columns.map(({ summary }) => summary?.customTasksTotal ?? 0));
  return (
    <Columns
      caption={tx("Voltooide taken", "Tasks Completed", "المهام المنجزة")}
      columns={columns}
      draw={({ summary }) => {
        // The empty object covers a day without a summary, and the defaults cover a summary that
        // lacks these fields.
        const { customTasksCompleted: done = 0, customTasksTotal: all = 0 } = summary ?? {};
        // The share of the bar to fill from the bottom. With 4 tasks on the busiest day, a day
        // with 1 of 2 done has a bar 25 high, half of it filled. Days without tasks skip the
        // division, which would give NaN, and the limit of 1 keeps the fill within the bar.
        const filled = all > 0 ? Math.min(1, done / all) : 0;
        return (
          <View style={[styles.area, { height: 80 }]}>
            {done > 0 && <Count>{fraction(done, all)}</Count>}
            <View style={[styles.bar, { height: Math.max((all / scale) * 50, 4), backgroundColor: border }]}>
              <View style={{ height: `${filled * 100}%`, backgroundColor: success }} />
            </View>
          </View>
        );
      }}
    />
  );
}

type AdhkarState = { sign: string; tint: "success" | "warning" | "border"; label: Texts };

/**
 * Keyed by what adhkarOf can return, so a new result there fails to compile until it has an entry
 * here. The legend follows this order and uses tint as its key, so the tints must differ from one
 * another.
 */
const ADHKAR: Record<ReturnType<typeof adhkarOf>, AdhkarState> = {
  both: { sign: "✅", tint: "success", label: ["Volledig", "Volledig", "كاملة"] },
  one: { sign: "🌤", tint: "warning", label: ["Gedeeltelijk", "Gedeeltelijk", "جزئية"] },
  none: { sign: "⬜", tint: "border", label: ["Niet gedaan", "Niet gedaan", "لم تُكمل"] },
};

function Adhkar({ columns }: { columns: WeekColumn[] }) {
  const { tx } = useTexts();
  const colors = useColors();
  const { primary } = useReadableColors();
  return (
    <View style={{ gap: 8 }}>
      <Columns
        caption={tx("Dagelijkse adhkaar", "Daily Adhkaar", "الأذكار اليومية")}
        columns={columns}
        draw={({ summary, isToday }) => {
          // The tint is a key into the theme colours: with alpha 40, about 25%, behind the sign
          // here, and solid in the legend's dot. The label is what a screen reader says for the
          // circle, and the sign does not scale because the circle has a fixed size.
          const { sign, tint, label } = ADHKAR[adhkarOf(summary)];
          return (
            <View
              accessible
              accessibilityLabel={tx(...label)}
              style={[
                styles.circle,
                { backgroundColor: `${colors[tint]}40` },
                isToday && { borderWidth: 2, borderColor: primary },
              ]}
            >
              <Text size="small" align="center" allowFontScaling={false}>
                {sign}
              </Text>
            </View>
          );
        }}
      />
      <Row wrap gap={12}>
        {Object.values(ADHKAR).map(({ tint, label }) => (
          <Row key={tint} gap={4}>
            <View style={[styles.dot, { backgroundColor: colors[tint] }]} />
            <Hint>{tx(...label)}</Hint>
          </Row>
        ))}
      </Row>
    </View>
  );
}

function Totals({ summaries }: { summaries: DaySummary[] }) {
  const { tx, dig } = useTexts();
  const { fraction } = useFigures();
  const { border } = useColors();
  // The tone doubles as the React key below, so no two totals may share one. Adhkaar days count
  // only when both were done and are set against a fixed 7, so days without a summary count as
  // missed: three full days give 3 of 7 even if only four summaries exist.
  const totals = [
    {
      value: dig(sum(summaries.map(minutesOf))),
      label: tx("min totaal", "min totaal", "دقيقة إجمالي"),
      tone: "primary",
      isShown: CHILD_MONITORING_ENABLED,
    },
    {
      value: dig(sum(summaries.map(({ customTasksCompleted = 0 }) => customTasksCompleted))),
      label: tx("taken gedaan", "taken gedaan", "مهمة منجزة"),
      tone: "success",
      isShown: true,
    },
    {
      value: fraction(summaries.filter((summary) => adhkarOf(summary) === "both").length, 7),
      label: tx("adhkaar dagen", "adhkaar dagen", "أيام أذكار"),
      tone: "warning",
      isShown: true,
    },
  ] as const;
  return (
    <Row style={[styles.totals, { borderTopColor: border }]}>
      {totals
        .filter(({ isShown }) => isShown)
        .map(({ value, label, tone }) => (
          <View key={tone} style={{ flex: 1 }}>
            <Text size="heading" role="none" tone={tone} align="center">
              {value}
            </Text>
            <Hint align="center">{label}</Hint>
          </View>
        ))}
    </Row>
  );
}

/**
 * In a bar, flex-end makes the fill rise from the bottom, and the hidden overflow clips it to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: "center", gap: 4 },
  area: { alignItems: "center", justifyContent: "flex-end", gap: 2 },
  bar: { width: 20, borderRadius: 4, overflow: "hidden", justifyContent: "flex-end" },
  count: { fontSize: 11, lineHeight: 14 },
  circle: { width: 28, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
  dot: { width: 10, height: 10, borderRadius: 5 },
  totals: { borderTopWidth: 1, paddingTop: 12 },
});

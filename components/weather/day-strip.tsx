import { useRef } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Glyph } from "@/components/ui/glyph";
import { Tappable } from "@/components/ui/tappable";
import { Text } from "@/components/ui/text";
import { useDirection } from "@/components/ui/use-direction";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { cardDates } from "@/lib/weather/card-dates";
import { TODAY, type WeatherDay } from "@/lib/weather/forecast";
import { weatherLabel } from "@/lib/weather/kinds";
import { useDegrees } from "./use-degrees";

type Props = { days: WeatherDay[]; selected: number; onSelect: (index: number) => void };

/** Today and the days ahead, then the past week back from yesterday. */
export function DayStrip({ days, selected, onSelect }: Props) {
  const { row, isRTL } = useDirection();
  const strip = useRef<ScrollView>(null);
  const indexes = days.map((_, index) => index);
  const order = [...indexes.slice(TODAY), ...indexes.slice(0, TODAY).reverse()];

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      // In Arabic the first day stands at the right end.
      onContentSizeChange={() => isRTL && strip.current?.scrollToEnd({ animated: false })}
      style={styles.strip}
      contentContainerStyle={[styles.cards, { flexDirection: row }]}
    >
      {order.map((index) => (
        <DayCard
          key={days[index].date}
          day={days[index]}
          isToday={index === TODAY}
          selected={index === selected}
          onPress={() => onSelect(index)}
        />
      ))}
    </ScrollView>
  );
}

type CardProps = { day: WeatherDay; isToday: boolean; selected: boolean; onPress: () => void };

function DayCard({ day, isToday, selected, onPress }: CardProps) {
  const { tx, dig, language } = useTexts();
  const colors = useColors();
  const { primary } = useReadableColors();
  const { range } = useDegrees();
  const { weekday, hijri, gregorian } = cardDates(day.date, language, dig);
  const { label, icon } = weatherLabel(day.code, language);
  const look = selected
    ? { backgroundColor: `${colors.success}1A`, borderColor: primary }
    : { backgroundColor: colors.surface, borderColor: colors.border };

  return (
    <Tappable onPress={onPress} aria-pressed={selected} style={[styles.card, look]}>
      <Text strong align="center" tone={isToday ? "primary" : "text"}>
        {isToday ? tx("Vandaag", "Today", "اليوم") : weekday}
      </Text>
      <Text size="small" align="center">
        {hijri}
      </Text>
      <Text size="small" tone="muted" align="center" style={styles.gregorian}>
        {gregorian}
      </Text>
      <Glyph name={icon} size={28} color={selected ? primary : colors.muted} label={label} />
      <Text size="small" strong align="center">
        {range(day.max, day.min)}
      </Text>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  // Runs on to the edges of the screen, where more days wait.
  strip: { marginHorizontal: -20, flexGrow: 0 },
  cards: { gap: 10, paddingHorizontal: 20 },
  card: { width: 116, alignItems: "center", gap: 4, padding: 12, borderRadius: 18, borderWidth: 1.5 },
  gregorian: { fontSize: 12, lineHeight: 16 },
});

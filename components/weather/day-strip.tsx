import { StyleSheet } from "react-native";
import { Card } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Strip } from "@/components/ui/strip";
import { Hint, Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { cardDates } from "@/lib/weather/card-dates";
import { TODAY, type WeatherDay } from "@/lib/weather/forecast";
import { weatherLabel } from "@/lib/weather/kinds";
import { useDegrees } from "./use-degrees";

type Props = { days: WeatherDay[]; selected: number; onSelect: (index: number) => void };

/** Today and the days ahead, then the past week back from yesterday. */
export function DayStrip({ days, selected, onSelect }: Props) {
  const indexes = days.map((_, index) => index);
  const order = [...indexes.slice(TODAY), ...indexes.slice(0, TODAY).reverse()];

  return (
    <Strip gap={10} chosen={order.indexOf(selected)}>
      {order.map((index) => (
        <DayCard
          key={days[index].date}
          day={days[index]}
          isToday={index === TODAY}
          selected={index === selected}
          onPress={() => onSelect(index)}
        />
      ))}
    </Strip>
  );
}

type CardProps = { day: WeatherDay; isToday: boolean; selected: boolean; onPress: () => void };

function DayCard({ day, isToday, selected, onPress }: CardProps) {
  const { t, dig, language } = useTexts();
  const colors = useColors();
  const { primary } = useReadableColors();
  const { range } = useDegrees();
  const { weekday, hijri, gregorian } = cardDates(day.date, language, dig);
  const { label, icon } = weatherLabel(day.code, language);

  return (
    <Card onPress={onPress} chosen={selected} style={styles.card}>
      <Text strong align="center" tone={isToday ? "primary" : "text"}>
        {isToday ? t("home.today") : weekday}
      </Text>
      <Text size="small" align="center">
        {hijri}
      </Text>
      <Hint align="center" style={styles.gregorian}>
        {gregorian}
      </Hint>
      <Glyph name={icon} size={28} color={selected ? primary : colors.muted} label={label} />
      <Text size="small" strong align="center">
        {range(day.max, day.min)}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  // Wide enough for its date on one line, however large the letters.
  card: { minWidth: 116, alignItems: "center", gap: 4, padding: 12 },
  gregorian: { fontSize: 12, lineHeight: 16 },
});

/*
 * Shows two pills that can be pressed: the date with the place, which leads to `/roznama`, and the
 * present weather, which leads to the forecast. Each gathers its own data from hooks, so either
 * can be placed without the other. They share their styles and take their surface from
 * `useSurface`.
 */
import { router } from "expo-router";
import { StyleSheet } from "react-native";
import { useSurface } from "@/components/ui/card";
import { Glyph } from "@/components/ui/glyph";
import { Chevron } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useDegrees } from "@/components/weather/use-degrees";
import { useAppState } from "@/lib/app-state/app-provider";
import { homeDateLines } from "@/lib/calendar/date-lines";
import { useNow } from "@/lib/calendar/use-now";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { placeNames } from "@/lib/location/places";
import { usePrayerDay, usePrayerSettings } from "@/lib/prayer/use-prayer-day";
import { weatherLabel } from "@/lib/weather/kinds";
import { usePresentWeather } from "@/lib/weather/use-present-weather";

/** Which day it is, and where. After maghrib the Islamic date is already the next one. */
export function DatePill() {
  const { language, numeralSystem } = useI18n();
  const { locationSettings } = useAppState().state;
  const surface = useSurface({});
  const { hijri, place } = usePrayerDay();
  // The Islamic date comes from the prayer day and the civil one from the clock, because the two
  // don't change at the same moment.
  const { islamic, civil } = homeDateLines(useNow(), hijri, language, numeralSystem);
  // With `||` an empty city, too, falls back to the one in the settings. If no name comes out of
  // it, the dot after the date and the place are both left out.
  const [city] = placeNames({ city: place?.city || locationSettings.city }, language);

  return (
    <Tappable role="link" onPress={() => router.navigate("/roznama")} style={styles.centre}>
      <Row gap={6} wrap style={[styles.pill, surface]}>
        <Row gap={6} style={styles.day}>
          <Glyph name="event" size={16} tone="primary" />
          <Text strong style={styles.line}>
            {city ? `${islamic} •` : islamic}
          </Text>
        </Row>
        {city && (
          <Row gap={2}>
            <Text style={styles.line}>{city}</Text>
            <Glyph name="place" size={14} tone="primary" />
          </Row>
        )}
      </Row>
      <Hint align="center">{civil}</Hint>
    </Tappable>
  );
}

/** The weather now, with the way to the forecast. */
export function WeatherPill() {
  const { language } = useTexts();
  const { degrees, range } = useDegrees();
  const surface = useSurface({});
  const weather = usePresentWeather(usePrayerSettings().place);
  // Without weather, as before the first answer or while offline, the pill is left out and takes
  // no room.
  if (!weather) return null;

  const { label, icon } = weatherLabel(weather.code, language);
  return (
    <Tappable role="link" onPress={() => router.navigate("/weather")} style={styles.centre}>
      <Row gap={8} wrap style={[styles.pill, surface]}>
        <Glyph name={icon} size={20} tone="primary" />
        <Text strong>{degrees(weather.temp)}</Text>
        <Text>{label}</Text>
        <Hint>{range(weather.todayMax, weather.todayMin)}</Hint>
        <Chevron />
      </Row>
    </Tappable>
  );
}

/**
 * In the pills `surface` comes after `pill` in the style list, so it wins wherever both set the
 * same property. The border's width is set here, but no colour is.
 */
const styles = StyleSheet.create({
  centre: { alignItems: "center", gap: 4 },
  // Day and place fit on one line of most phones.
  line: { flexShrink: 1, fontSize: 13, lineHeight: 20 },
  day: { maxWidth: "100%" },
  pill: { justifyContent: "center", paddingVertical: 8, paddingHorizontal: 12, borderRadius: 22, borderWidth: 1 },
});

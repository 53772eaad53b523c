/*
 * Draws a strip with the place, the date in two calendars and the clock. `useNow` supplies the
 * moment, and `dateLines` turns it into texts in the user's language and numerals. The place comes
 * separately from the app state, through `PlaceLine`.
 */
import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";
import { COLUMN } from "@/components/ui/column";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import { dateLines } from "@/lib/calendar/date-lines";
import { useNow } from "@/lib/calendar/use-now";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { placeNames } from "@/lib/location/places";
import { useColors } from "@/lib/theme/theme-provider";

/** Where and when the user is, at the top of a tab. The dates open the planner. */
export function DateTimeHeader() {
  const { language, numeralSystem } = useI18n();
  const colors = useColors();
  const router = useRouter();
  // All three texts are made from one and the same moment, so around midnight the clock can't show
  // a new day beside yesterday's date.
  const { hijri, gregorian, clock } = dateLines(useNow(), language, numeralSystem);

  return (
    <View style={[styles.strip, { borderBottomColor: colors.border }]}>
      <View style={styles.lines}>
        <PlaceLine />
        <Row style={{ justifyContent: "space-between" }}>
          <Tappable role="link" onPress={() => router.navigate("/roznama")} style={{ flexShrink: 1 }}>
            <Text size="small" strong>
              {hijri}
            </Text>
            <Hint>{gregorian}</Hint>
          </Tappable>
          <Text size="title" role="none" style={styles.clock}>
            {clock}
          </Text>
        </Row>
      </View>
    </View>
  );
}

/**
 * Without a city the line is left out altogether, so no pin stands there alone. Long names are cut
 * off after one line.
 */
function PlaceLine() {
  const { language } = useTexts();
  const { locationSettings } = useAppState().state;
  if (!locationSettings.city) return null;
  return <Hint numberOfLines={1}>📍 {placeNames(locationSettings, language).join("، ")}</Hint>;
}

/**
 * The dates may shrink but the clock may not, so a long date wraps and the time stays whole.
 * Digits of equal width keep the clock from shifting as they change.
 */
const styles = StyleSheet.create({
  strip: { paddingTop: 8, paddingBottom: 4, borderBottomWidth: StyleSheet.hairlineWidth },
  lines: { ...COLUMN, paddingHorizontal: 20 },
  clock: { flexShrink: 0, fontWeight: "600", fontVariant: ["tabular-nums"] },
});

/*
 * Draws a row for each key in PRAYER_KEYS, in that order. The parent decides which prayer is next;
 * the list compares keys and never looks at the clock. PrayerRow turns that one flag into surface,
 * colour, weight and what a screen reader is told.
 */
import { StyleSheet, View } from "react-native";
import { useSurface } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import { translate } from "@/lib/i18n/translate";
import { useTexts } from "@/lib/i18n/use-texts";
import { PRAYER_KEYS, type PrayerKey, type PrayerTimes } from "@/lib/prayer/times";
import { PRAYER_SIGNS, prayerName } from "./prayer-names";

/** Today's six times, with the next one standing out. */
export function PrayerList({ times, next }: { times: PrayerTimes; next: PrayerKey }) {
  return (
    <View role="list" style={{ gap: 6 }}>
      {PRAYER_KEYS.map((prayer) => (
        <PrayerRow key={prayer} prayer={prayer} time={times[prayer]} isNext={prayer === next} />
      ))}
    </View>
  );
}

function PrayerRow({ prayer, time, isNext }: { prayer: PrayerKey; time: string; isNext: boolean }) {
  const { t, dig, isRTL } = useTexts();
  // Stands after styles.row in the style list, so it wins where both set the same property.
  const look = useSurface({ chosen: isNext });
  const tone = isNext ? "primary" : "text";

  // The row is read out as one element, and aria-current tells a listener what the colour tells
  // the eye. The Arabic name underneath is left out in a right-to-left language, where the main
  // name is Arabic already.
  return (
    <Row accessible role="listitem" aria-current={isNext ? "time" : undefined} style={[styles.row, look]}>
      <Text aria-hidden style={styles.sign}>
        {PRAYER_SIGNS[prayer]}
      </Text>
      <Words style={{ flex: 1 }}>
        <Text size="heading" tone={tone} style={isNext && styles.bold}>
          {t(prayerName(prayer))}
        </Text>
        {!isRTL && <Hint style={styles.arabic}>{translate("ar", prayerName(prayer))}</Hint>}
      </Words>
      <Text tone={tone} style={[styles.time, isNext && styles.bold]}>
        {dig(time)}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 54, paddingVertical: 4, paddingHorizontal: 16, borderRadius: 16, borderWidth: 1.5 },
  sign: { fontSize: 22, lineHeight: 30 },
  arabic: { fontSize: 13, lineHeight: 18 },
  time: { fontSize: 22, lineHeight: 30, fontWeight: "500", fontVariant: ["tabular-nums"] },
  bold: { fontWeight: "700" },
});

/*
 * Lays out four tiles under one heading: two spans that run between prayer times and two single
 * moments of the night. The parent hands over times that are already worked out, so ExtraTimes
 * merely picks and formats them. TimeCard gets dictionary keys for its words and looks them up
 * itself, while the time reaches it as finished text.
 */
import { StyleSheet } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import type { DictionaryKey } from "@/lib/i18n/dictionary";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import type { nightOf } from "@/lib/prayer/day-parts";
import type { PrayerTimes } from "@/lib/prayer/times";

/** The times of the adhkar and of the parts of the night. */
export function ExtraTimes({ times, night }: { times: PrayerTimes; night: ReturnType<typeof nightOf> }) {
  const { t, dig } = useTexts();
  const { range } = useFigures();
  // The spans borrow their ends from the prayers: the morning runs from fajr to sunrise, the
  // evening from asr to maghrib.
  const { fajr, sunrise, asr, maghrib } = times;
  return (
    <>
      <SectionTitle title={t("prayer.additional_times")} />
      <Row wrap align="stretch">
        <TimeCard
          sign="🌅"
          title="prayer.morning_adhkaar_time"
          hint="prayer.from_fajr_to_sunrise"
          time={range(fajr, sunrise, " - ")}
        />
        <TimeCard
          sign="🌆"
          title="prayer.evening_adhkaar_time"
          hint="prayer.from_asr_to_maghrib"
          time={range(asr, maghrib, " - ")}
        />
        <TimeCard sign="🌙" title="prayer.half_night" hint="prayer.between_maghrib_fajr" time={dig(night.middle)} />
        <TimeCard sign="🤲" title="prayer.last_third_night" hint="prayer.last_third_desc" time={dig(night.lastThird)} />
      </Row>
    </>
  );
}

type Props = { sign: string; title: DictionaryKey; hint: DictionaryKey; time: string };

function TimeCard({ sign, title, hint, time }: Props) {
  const { t } = useTexts();
  // The hint takes up the spare height, so in a row of stretched tiles the times line up at the
  // bottom even where one hint is longer.
  return (
    <Card style={[styles.card, useTileStyle(TILE_WIDTH)]}>
      <Text aria-hidden style={styles.sign}>
        {sign}
      </Text>
      <Text strong>{t(title)}</Text>
      <Hint style={{ flexGrow: 1 }}>{t(hint)}</Hint>
      <Text size="heading" tone="primary" style={styles.time}>
        {time}
      </Text>
    </Card>
  );
}

const TILE_WIDTH = 132;

/**
 * Digits of equal width keep the times from looking uneven beside each other.
 */
const styles = StyleSheet.create({
  card: { gap: 4, padding: 14 },
  sign: { fontSize: 22, lineHeight: 30 },
  time: { fontWeight: "700", fontVariant: ["tabular-nums"] },
});

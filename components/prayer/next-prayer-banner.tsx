import { StyleSheet, View } from "react-native";
import { Text } from "@/components/ui/text";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { formatWait } from "@/lib/prayer/day-parts";
import type { PrayerKey } from "@/lib/prayer/times";
import { useColors } from "@/lib/theme/theme-provider";
import { prayerName } from "./prayer-names";

/** The first thing that someone who opens the tab wants to know; `wait` is in minutes. */
export function NextPrayerBanner({ prayer, wait }: { prayer: PrayerKey; wait: number }) {
  const { t, language } = useI18n();
  const colors = useColors();
  return (
    <View style={[styles.banner, { backgroundColor: colors.primary }]}>
      <Text size="title" role="status" tone="onPrimary" align="center">
        {t(prayerName(prayer))} {t("prayer.next_in")} {formatWait(wait, language)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { paddingVertical: 18, paddingHorizontal: 16, borderRadius: 20 },
});

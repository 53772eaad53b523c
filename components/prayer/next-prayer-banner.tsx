/*
 * Shows one sentence in a coloured strip: the prayer's name, a linking phrase and the wait.
 * Nothing counts down here, so the wait moves on when the parent passes a new number.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/ui/text";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { formatWait } from "@/lib/prayer/day-parts";
import type { PrayerKey } from "@/lib/prayer/times";
import { useColors } from "@/lib/theme/theme-provider";
import { prayerName } from "./prayer-names";

/** The first thing that someone who opens the tab wants to know; `wait` is in minutes. */
export function NextPrayerBanner({ prayer, wait }: { prayer: PrayerKey; wait: number }) {
  const { t, language, isRTL } = useTexts();
  const colors = useColors();
  // Digits and letters mixed could change places inside a right-to-left sentence, hence the
  // leftToRight below.
  const left = formatWait(wait, language);
  return (
    <View style={[styles.banner, { backgroundColor: colors.primary }]}>
      <Text size="title" tone="onPrimary" align="center">
        {t(prayerName(prayer))} {t("prayer.next_in")} {isRTL ? leftToRight(left) : left}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { paddingVertical: 14, paddingHorizontal: 16, borderRadius: 20 },
});

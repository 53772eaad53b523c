/*
 * Shows a coloured card with a "now" badge for the morning or the evening. The caller decides the
 * time; it picks an entry of looks, and the theme then picks one of that entry's two colours for
 * the card, the title and the badge.
 */
import { StyleSheet, View } from "react-native";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColorScheme } from "@/lib/theme/theme-provider";

/**
 * The outer keys must equal the values of time and the colour keys those of the scheme, as both
 * are used directly as an index.
 */
const looks = {
  morning: { sign: "🌅", label: "prayer.morning_adhkaar", color: { light: "#92400E", dark: "#FCD34D" } },
  evening: { sign: "🌆", label: "prayer.evening_adhkaar", color: { light: "#5B21B6", dark: "#C4B5FD" } },
} as const;

/** Tells that it is time for the adhkar of the morning or the evening; outside those times it isn't there. */
export function AdhkarBanner({ time }: { time: "morning" | "evening" | null }) {
  const { t } = useTexts();
  const scheme = useColorScheme();
  // Stands below the hooks, so that they run in the same order whether or not there is a time.
  if (!time) return null;

  const { sign, label, color } = looks[time];
  // The badge is filled with the colour of the title, so its words need the opposite: almost black
  // on the pale colours of the dark theme, white on the deep ones of the light theme.
  return (
    <Card tone={color[scheme]} style={styles.banner}>
      <Row>
        <Text strong style={{ flex: 1, color: color[scheme] }}>
          {sign} {t(label)}
        </Text>
        <View style={[styles.badge, { backgroundColor: color[scheme] }]}>
          <Text size="small" style={[styles.now, { color: scheme === "dark" ? "#0F1A14" : "#FFFFFF" }]}>
            {t("prayer.now")}
          </Text>
        </View>
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  banner: { paddingVertical: 10 },
  badge: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 12 },
  now: { fontSize: 12, fontWeight: "700" },
});

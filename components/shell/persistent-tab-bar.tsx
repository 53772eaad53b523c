import * as Haptics from "expo-haptics";
import { router, usePathname } from "expo-router";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { inReadingOrder, showsPersistentBar, TABS } from "@/lib/navigation/tabs";
import { useGateOpen } from "@/lib/navigation/use-gate";
import { useColors } from "@/lib/theme/theme-provider";

/** Keeps the tabs one tap away on the screens outside the tab group. */
export function PersistentTabBar() {
  const path = usePathname();
  const gateOpen = useGateOpen();
  const insets = useSafeAreaInsets();
  const colors = useColors();
  const { t, isRTL } = useI18n();

  if (!gateOpen || !showsPersistentBar(path)) return null;
  const bottom = Math.max(insets.bottom, 8);

  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        {
          height: 56 + bottom,
          paddingBottom: bottom,
          backgroundColor: colors.background,
          borderTopColor: colors.border,
        },
      ]}
    >
      {inReadingOrder(TABS, isRTL).map((tab) => (
        <Pressable
          key={tab.screen}
          role="tab"
          accessibilityLabel={t(tab.label)}
          style={({ pressed }) => [styles.entry, pressed && { opacity: 0.5 }]}
          onPress={() => {
            Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(() => {});
            router.navigate(tab.route);
          }}
        >
          <IconSymbol name={tab.icon} size={24} color={colors.muted} />
          <Text numberOfLines={1} style={[styles.label, { color: colors.muted }]}>
            {t(tab.label)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", borderTopWidth: StyleSheet.hairlineWidth },
  // Wide words get more room than short ones, or else they would be cut off.
  entry: { flexGrow: 1, flexShrink: 1, alignItems: "center", justifyContent: "center", gap: 2, paddingHorizontal: 2 },
  label: { fontSize: 9.5, fontWeight: "500" },
});

import { Pressable, StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { openTab } from "@/lib/navigation/open-tab";
import type { Tab } from "@/lib/navigation/tabs";
import { giveHaptic } from "@/platform/haptics";

type Props = { tab: Tab; color: string; selected: boolean; unread: number };

/** A button of the tab bar that can be felt. */
export function HapticTab({ tab, color, selected, unread }: Props) {
  const { t, dig, isRTL } = useI18n();
  const { width } = useWindowDimensions();
  const label = t(tab.label);
  // Seven Dutch words just fit side by side; the Arabic ones are shorter, and their letters need the height.
  const fontSize = Math.min(width / 40, 11) + (isRTL ? 1.5 : 0);

  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      accessibilityLabel={unread > 0 ? `${label}, ${dig(unread)}` : label}
      style={({ pressed }) => [styles.tab, pressed && { opacity: 0.5 }]}
      onPress={() => {
        giveHaptic("light");
        openTab(tab.route);
      }}
    >
      <View>
        <IconSymbol name={tab.icon} size={24} color={color} />
        {unread > 0 && (
          <View style={styles.badge}>
            <Text maxFontSizeMultiplier={1} style={styles.count}>
              {dig(unread > 99 ? "99+" : unread)}
            </Text>
          </View>
        )}
      </View>
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.15}
        style={[styles.label, { fontSize, color, writingDirection: isRTL ? "rtl" : "ltr" }]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Wide words get more room than short ones, or else they would be cut off; a finger needs its room in any case.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 44,
    alignItems: "center",
    justifyContent: "center",
    gap: 1,
    paddingHorizontal: 1,
  },
  label: { fontWeight: "500" },
  badge: {
    position: "absolute",
    top: -4,
    right: -10,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#DC2626",
  },
  count: { fontSize: 11, lineHeight: 14, fontWeight: "700", color: "#FFFFFF" },
});

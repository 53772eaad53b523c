import { Pressable, StyleSheet, Text, View } from "react-native";
import { IconSymbol } from "@/components/ui/icon-symbol";
import { useTexts } from "@/lib/i18n/use-texts";
import { openTab } from "@/lib/navigation/open-tab";
import type { Tab } from "@/lib/navigation/tabs";
import { pressKeys } from "@/platform/control-keys";
import { giveHaptic } from "@/platform/haptics";
import { useOwnTaps } from "@/platform/own-taps";

type Props = { tab: Tab; color: string; selected: boolean; unread: number; letterSize: number };

/** Beside a label, in sizes of its letters. Two are as wide as two blanks, or the labels would read as one line. */
export const TAB_EDGE = 0.25;
/** A finger needs its room below a short word, too. */
export const NARROWEST_TAB = 40;

/** A button of the tab bar that can be felt. */
export function HapticTab({ tab, color, selected, unread, letterSize }: Props) {
  const { t, tx, dig, isRTL } = useTexts();
  const label = t(tab.label);
  const arrived = `${tx("nieuwe berichten", "new messages", "رسائل جديدة")}: ${dig(unread)}`;
  const open = useOwnTaps(() => {
    giveHaptic("light");
    openTab(tab.route);
  });

  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      accessibilityLabel={unread > 0 ? `${label}, ${arrived}` : label}
      style={({ pressed }) => [styles.tab, { paddingHorizontal: TAB_EDGE * letterSize }, pressed && { opacity: 0.5 }]}
      onPress={open}
      {...pressKeys}
    >
      <View>
        <IconSymbol name={tab.icon} color={color} />
        {unread > 0 && (
          <View style={styles.badge}>
            <Text allowFontScaling={false} style={styles.count}>
              {dig(unread > 99 ? "99+" : unread)}
            </Text>
          </View>
        )}
      </View>
      <Text
        numberOfLines={1}
        allowFontScaling={false}
        style={[styles.label, { fontSize: letterSize, color, writingDirection: isRTL ? "rtl" : "ltr" }]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Wide words get more room than short ones, or else they would be cut off.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: NARROWEST_TAB,
    alignItems: "center",
    justifyContent: "center",
    gap: 1,
  },
  label: { fontWeight: "500" },
  // It grows away from the icon.
  badge: {
    position: "absolute",
    top: -5,
    left: 15,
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

import { StyleSheet, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Row } from "@/components/ui/row";
import { TABS } from "@/lib/navigation/tabs";
import { HapticTab } from "./haptic-tab";

type Props = {
  /** Without the space that the phone keeps free at its lower edge. */
  height: number;
  color: string;
  current?: { screen: string; color: string };
  unread?: number;
  style: ViewStyle;
};

/** The tabs side by side, home first in the reading direction. */
export function TabBar({ height, color, current, unread = 0, style }: Props) {
  const bottom = Math.max(useSafeAreaInsets().bottom, 8);
  return (
    <Row
      role="tablist"
      gap={0}
      align="stretch"
      style={[styles.bar, style, { height: height + bottom, paddingBottom: bottom }]}
    >
      {TABS.map((tab) => {
        const selected = tab.screen === current?.screen;
        return (
          <HapticTab
            key={tab.screen}
            tab={tab}
            selected={selected}
            color={selected ? current.color : color}
            unread={tab.screen === "messages" ? unread : 0}
          />
        );
      })}
    </Row>
  );
}

const styles = StyleSheet.create({ bar: { borderTopWidth: StyleSheet.hairlineWidth } });

import { StyleSheet, useWindowDimensions, type ViewStyle } from "react-native";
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

/** A phone on its side needs its height for the page. */
const LOW_WINDOW = 480;

/** The tabs side by side, home first in the reading direction. */
export function TabBar({ height, color, current, unread = 0, style }: Props) {
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  const bottom = Math.max(useSafeAreaInsets().bottom, isLow ? 0 : 8);
  return (
    <Row
      role="tablist"
      gap={0}
      align="stretch"
      style={[styles.bar, style, { height: (isLow ? 42 : height) + bottom, paddingBottom: bottom }]}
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

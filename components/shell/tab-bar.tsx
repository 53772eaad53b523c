import { StyleSheet, useWindowDimensions, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Row } from "@/components/ui/row";
import { textWidth } from "@/lib/i18n/text-width";
import { useTexts } from "@/lib/i18n/use-texts";
import { TABS } from "@/lib/navigation/tabs";
import { HapticTab, NARROWEST_TAB, TAB_EDGE } from "./haptic-tab";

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
  // A phone on its side has bars beside the tabs, too.
  const { left, right, ...insets } = useSafeAreaInsets();
  const letterSize = useLetterSize(left + right);
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  const bottom = Math.max(insets.bottom, isLow ? 0 : 8);
  const room = {
    height: (isLow ? 42 : height) + bottom,
    paddingBottom: bottom,
    paddingLeft: left,
    paddingRight: right,
  };
  return (
    <Row role="tablist" testID="tab-bar" gap={0} align="stretch" style={[styles.bar, style, room]}>
      {TABS.map((tab) => {
        const selected = tab.screen === current?.screen;
        return (
          <HapticTab
            key={tab.screen}
            tab={tab}
            selected={selected}
            color={selected ? current.color : color}
            letterSize={letterSize}
            unread={tab.screen === "messages" ? unread : 0}
          />
        );
      })}
    </Row>
  );
}

const SMALLEST_LETTERS = 8;

/** The largest letters with which all labels stand side by side, up to those of a usual label. */
function useLetterSize(taken: number): number {
  const { t, isRTL } = useTexts();
  const { width, fontScale } = useWindowDimensions();
  const labels = TABS.map(({ label }) => textWidth(t(label)) + 2 * TAB_EDGE);
  const needs = (size: number) => labels.reduce((sum, label) => sum + Math.max(NARROWEST_TAB, label * size), 0);

  let size = (isRTL ? 13.5 : 12) * Math.min(fontScale, 1.2);
  while (size > SMALLEST_LETTERS && needs(size) > width - taken) size -= 0.1;
  return size;
}

const styles = StyleSheet.create({ bar: { borderTopWidth: StyleSheet.hairlineWidth } });

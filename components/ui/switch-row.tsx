/*
 * Shows a labelled setting with a drawn switch at its end. A press anywhere on the row passes the
 * opposite of `value` to the caller, and the thumb glides once the new value comes back.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import { swing } from "@/constants/motion";
import { ON_PRIMARY } from "@/lib/theme/colors";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { type CSSStyle, MovingView } from "@/platform/moving-view";
import { RowLabel, type RowLabelProps } from "./list-row";
import { Row } from "./row";
import { Tappable } from "./tappable";
import { useDirection } from "./use-direction";

type Props = RowLabelProps & { value: boolean; onChange: (value: boolean) => void; disabled?: boolean };

/** A setting that is on or off. The whole row is the switch, so that it is easy to hit. */
export function SwitchRow({ value, onChange, disabled = false, ...label }: Props) {
  return (
    <Tappable
      role="switch"
      accessibilityLabel={label.title}
      accessibilityHint={label.hint}
      aria-checked={value}
      disabled={disabled}
      onPress={() => onChange(!value)}
    >
      <Row style={styles.row}>
        <RowLabel {...label} />
        <SwitchMark on={value} />
      </Row>
    </Tappable>
  );
}

/**
 * What the track leaves free: 52 wide, less 3 of padding on both sides and the thumb's 26, is 20.
 * It has to change along with those sizes.
 */
const TRAVEL = 20;

function SwitchMark({ on }: { on: boolean }) {
  const colors = useColors();
  const { accent } = useReadableColors();
  const { isRTL } = useDirection();
  // A translation isn't mirrored with the layout, so where the thumb rests at the right it needs a
  // negative distance to cross the track.
  const across = isRTL ? -TRAVEL : TRAVEL;
  return (
    <View style={[styles.track, { backgroundColor: on ? accent : `${colors.muted}73` }]}>
      <MovingView style={[styles.thumb, glide, { transform: [{ translateX: on ? across : 0 }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingVertical: 8 },
  track: { width: 52, height: 32, padding: 3, borderRadius: 16 },
  thumb: {
    width: 26,
    height: 26,
    borderRadius: 13,
    backgroundColor: ON_PRIMARY,
    boxShadow: "0 1px 3px #00000040",
  },
});

/**
 * Only the transform is animated; the track takes its new colour at once.
 */
const glide: CSSStyle<ViewStyle> = {
  transitionProperty: "transform",
  transitionDuration: 180,
  transitionTimingFunction: swing,
};

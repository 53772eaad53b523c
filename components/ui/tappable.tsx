import { Platform, Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { pressKeys } from "@/platform/control-keys";
import { useOwnTaps } from "@/platform/own-taps";

export type TappableProps = Omit<PressableProps, "style" | "className" | "children"> & {
  children?: React.ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Every one of quick taps counts, such as on a stepper. Elsewhere the second tap of a finger does nothing. */
  countsEach?: boolean;
};

/** A pressable control that yields a little under the finger and is never smaller than a fingertip. */
export function Tappable({ style, disabled, onPress, countsEach, ...control }: TappableProps) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={useOwnTaps(onPress, countsEach)}
      style={({ pressed }) => [styles.target, disabled && styles.disabled, style, pressed && styles.pressed]}
      {...(Platform.OS === "web" && countsEach && { dataSet: { countsEach } })}
      {...pressKeys}
      {...control}
    />
  );
}

const styles = StyleSheet.create({
  target: { minHeight: 48, minWidth: 48, justifyContent: "center" },
  pressed: { opacity: 0.75, transform: [{ scale: 0.985 }] },
  disabled: { opacity: 0.6 },
});

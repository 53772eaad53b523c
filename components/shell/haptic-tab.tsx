import * as Haptics from "expo-haptics";
import type { ComponentProps } from "react";
import { Pressable } from "react-native";

/** A button of the tab bar that can be felt. */
export function HapticTab({ onPressIn, ...button }: ComponentProps<typeof Pressable>) {
  return (
    <Pressable
      {...button}
      onPressIn={(event) => {
        Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(() => {});
        onPressIn?.(event);
      }}
    />
  );
}

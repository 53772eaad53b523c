/*
 * Draws a track with a filled part inside it and tells screen readers the same rounded percentage
 * that sets the width.
 */
import { View } from "react-native";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";

type Props = { value: number; color?: string; height?: number; accessibilityLabel?: string };

/** How far along something is, from 0 to 1, filled in the reading direction. */
export function ProgressBar({ value, color, height = 8, accessibilityLabel }: Props) {
  const colors = useColors();
  const { accent } = useReadableColors();
  // Clamped before it is rounded, so 1.3 gives 100, -0.2 gives 0 and 0.456 gives 46.
  const percent = Math.round(Math.min(1, Math.max(0, value)) * 100);
  // Half the height makes the ends fully round at whatever height is asked for.
  const radius = height / 2;

  return (
    <View
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{ min: 0, max: 100, now: percent }}
      aria-valuenow={percent}
      style={{ flexDirection: "row", height, borderRadius: radius, overflow: "hidden", backgroundColor: colors.border }}
    >
      <View style={{ width: `${percent}%`, borderRadius: radius, backgroundColor: color ?? accent }} />
    </View>
  );
}

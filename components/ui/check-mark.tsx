/*
 * Draws the mark of a checkbox or radio button purely from its props. It takes no taps and is
 * hidden from screen readers, so the control around it must carry the role and the checked state,
 * as `CheckRow` does.
 */
import { StyleSheet, View } from "react-native";
import { ON_PRIMARY } from "@/lib/theme/colors";
import { useColors, useReadableColors } from "@/lib/theme/theme-provider";
import { Text } from "./text";

/** Round for one of several, square for each by itself. The control around it says its state. */
export function CheckMark({ shape = "checkbox", checked }: { shape?: "radio" | "checkbox"; checked: boolean }) {
  const colors = useColors();
  const { accent } = useReadableColors();
  const look = checked
    ? { backgroundColor: colors.primary, borderColor: accent }
    : { backgroundColor: colors.background, borderColor: colors.muted };
  // A radius of 12 is half the width of 24, which makes a circle; 7 only rounds the corners. The
  // tick ignores the phone's letter size because its box doesn't grow along.
  return (
    <View aria-hidden style={[styles.mark, { borderRadius: shape === "radio" ? 12 : 7 }, look]}>
      {checked && shape === "checkbox" && (
        <Text tone="onPrimary" style={styles.tick} allowFontScaling={false}>
          ✓
        </Text>
      )}
      {checked && shape === "radio" && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { width: 24, height: 24, borderWidth: 1.5, alignItems: "center", justifyContent: "center" },
  tick: { fontSize: 15, lineHeight: 20, fontWeight: "700" },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: ON_PRIMARY },
});

/*
 * Shows a colour as a small disc inside a ring that marks the chosen one. It holds no choice
 * itself: the parent sets `isChosen` and answers the press.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useReadableColors } from "@/lib/theme/theme-provider";
import { Tappable } from "./tappable";

type Props = {
  /** For screen readers. */
  name: string;
  color: string;
  isChosen: boolean;
  onPress: () => void;
  children?: ReactNode;
};

/** One of several colours to choose. */
export function Swatch({ name, color, isChosen, onPress, children }: Props) {
  const { primary, muted } = useReadableColors();
  return (
    <Tappable
      role="radio"
      aria-checked={isChosen}
      accessibilityLabel={name}
      onPress={onPress}
      style={[styles.ring, { borderColor: isChosen ? primary : "transparent" }]}
    >
      <View style={[styles.swatch, { backgroundColor: color, borderColor: `${muted}66` }]}>{children}</View>
    </Tappable>
  );
}

/**
 * The zero minimums lift the 48 that Tappable asks for; the ring comes to 34 + 2 × 3 + 2 × 2 = 44.
 * Its border is there even when transparent, so choosing moves nothing.
 */
const styles = StyleSheet.create({
  ring: { minWidth: 0, minHeight: 0, padding: 3, borderWidth: 2, borderRadius: 22 },
  swatch: { width: 34, height: 34, borderRadius: 17, borderWidth: 1, alignItems: "center", justifyContent: "center" },
});

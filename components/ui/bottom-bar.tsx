import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useColors } from "@/lib/theme/theme-provider";
import { COLUMN } from "./column";
import { Row } from "./row";

/** The main actions of a screen side by side, in reach below what scrolls. */
export function BottomBar({ children }: { children: ReactNode }) {
  const colors = useColors();
  return <Row style={[styles.bar, { borderColor: colors.border }]}>{children}</Row>;
}

const styles = StyleSheet.create({
  bar: {
    ...COLUMN,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});

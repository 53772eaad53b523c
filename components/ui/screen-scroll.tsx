import type { Ref } from "react";
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps, StyleSheet } from "react-native";

type Props = Omit<ScrollViewProps, "className"> & {
  gap?: number;
  /** Short content stands in the middle of the screen. */
  centered?: boolean;
  ref?: Ref<ScrollView>;
};

/** The scrolling body of a screen. The field that has the focus stays above the keyboard. */
export function ScreenScroll({ gap = 16, centered = false, contentContainerStyle, style, ...scroll }: Props) {
  return (
    <KeyboardAvoidingView style={styles.fill} behavior={Platform.OS === "web" ? undefined : "padding"}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { gap }, centered && styles.centered, contentContainerStyle]}
        style={[styles.fill, style]}
        {...scroll}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: {
    width: "100%",
    maxWidth: 560,
    alignSelf: "center",
    paddingHorizontal: 20,
    paddingTop: 12,
    paddingBottom: 32,
  },
  centered: { flexGrow: 1, justifyContent: "center" },
});

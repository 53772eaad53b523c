import { Children, isValidElement, type Ref } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native";
import { AboveKeyboard } from "./above-keyboard";
import { COLUMN } from "./column";
import { ErrorFrame } from "./error-frame";
import { usePullToRefresh } from "./use-pull-to-refresh";

type Props = Omit<ScrollViewProps, "className"> & {
  gap?: number;
  /** Short content stands in the middle of the screen. */
  centered?: boolean;
  /** Reads the screen's data anew when the user pulls it down. */
  onRefresh?: () => Promise<unknown>;
  ref?: Ref<ScrollView>;
};

/** The scrolling body of a screen. The field that has the focus stays above the keyboard, and a part that fails is alone. */
export function ScreenScroll({ gap = 16, centered = false, onRefresh, style, children, ...scroll }: Props) {
  const { contentContainerStyle, ...rest } = scroll;
  const refreshControl = usePullToRefresh(onRefresh);
  return (
    <AboveKeyboard>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[pageStyles.content, { gap }, centered && pageStyles.centered, contentContainerStyle]}
        refreshControl={refreshControl}
        style={[pageStyles.fill, style]}
        {...rest}
      >
        {Children.map(children, (part) => (isValidElement(part) ? <ErrorFrame>{part}</ErrorFrame> : part))}
      </ScrollView>
    </AboveKeyboard>
  );
}

/** The width and edges of what scrolls on a screen. */
export const pageStyles = StyleSheet.create({
  fill: { flex: 1 },
  content: {
    ...COLUMN,
    paddingHorizontal: 20,
    paddingTop: 12,
    paddingBottom: 32,
  },
  centered: { flexGrow: 1, justifyContent: "center" },
});

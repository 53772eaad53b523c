import { Children, type ReactNode, useEffect, useRef } from "react";
import { type LayoutRectangle, ScrollView, StyleSheet, View, type ViewProps } from "react-native";
import { useDirection } from "./use-direction";

type Props = Pick<ViewProps, "role" | "aria-label"> & {
  /** Which child has to be in sight; the first one unless told. */
  chosen?: number;
  gap?: number;
  children: ReactNode;
};

/** What doesn't fit side by side and scrolls sideways, from the right in Arabic, on to the edges of the screen. */
export function Strip({ chosen = 0, gap = 8, children, ...view }: Props) {
  const { direction } = useDirection();
  const scroll = useRef<ScrollView>(null);
  const width = useRef(0);
  const places = useRef<LayoutRectangle[]>([]);
  const shown = Math.max(0, chosen);

  function reveal(animated: boolean) {
    const place = places.current[shown];
    if (!place || !width.current) return;
    scroll.current?.scrollTo({ x: Math.max(0, place.x - (width.current - place.width) / 2), animated });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice may be out of sight
  useEffect(() => reveal(true), [shown]);

  return (
    <ScrollView
      ref={scroll}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
        reveal(false);
      }}
      // What scrolls sideways is measured from the left in every language.
      style={[styles.strip, { direction: "ltr" }]}
      contentContainerStyle={[styles.content, { direction, gap }]}
      {...view}
    >
      {Children.map(Children.toArray(children), (child, index) => (
        <View
          style={styles.item}
          onLayout={({ nativeEvent }) => {
            places.current[index] = nativeEvent.layout;
            if (index === shown) reveal(false);
          }}
        >
          {child}
        </View>
      ))}
    </ScrollView>
  );
}

const EDGE = 20;

const styles = StyleSheet.create({
  // As high as the highest.
  item: { flexDirection: "row" },
  strip: { marginHorizontal: -EDGE, flexGrow: 0 },
  content: { flexGrow: 1, paddingHorizontal: EDGE },
});

import { type ReactNode, type RefObject, useRef } from "react";
import { type ScrollView, View } from "react-native";

/** So much of what stands above stays in sight. */
const ABOVE = 20;

/** Scrolls to what it holds when that appears. It lies directly in the scrolled content. */
export function InSight({ scroll, children }: { scroll: RefObject<ScrollView | null>; children: ReactNode }) {
  const isShown = useRef(false);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        if (isShown.current) return;
        isShown.current = true;
        scroll.current?.scrollTo({ y: Math.max(0, layout.y - ABOVE), animated: true });
      }}
    >
      {children}
    </View>
  );
}

import { createContext, type RefObject, use, useRef } from "react";
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";

/** So much of what stands above stays in sight. */
const ABOVE = 12;

export type ScrolledPage = { ref: RefObject<ScrollView | null>; offset: RefObject<number> };

/** The page whose cards close one another; for the cards themselves. */
export const CardsPage = createContext<ScrolledPage | null>(null);

/** A scrolled page that knows how far it has been scrolled. */
export function useScrolledPage() {
  const ref = useRef<ScrollView>(null);
  const offset = useRef(0);
  return {
    page: { ref, offset } satisfies ScrolledPage,
    /** For the `ScreenScroll`. */
    scroll: {
      ref,
      scrollEventThrottle: 32,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
    },
  };
}

/**
 * Keeps the head of a card in sight that has just opened: a long one above it, which closed at the same time, pulls it
 * up and away. The card lies directly in the scrolled content.
 */
export function useOpenedInSight(open: boolean, onToggle: () => void) {
  const page = use(CardsPage);
  const isOpening = useRef(false);
  return {
    toggle: () => {
      isOpening.current = !open;
      onToggle();
    },
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (!isOpening.current) return;
      isOpening.current = false;
      if (page && layout.y < page.offset.current) page.ref.current?.scrollTo({ y: layout.y - ABOVE, animated: false });
    },
  };
}

import { router, useLocalSearchParams } from "expo-router";
import { useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, ScrollView } from "react-native";

/** For so long the card is followed when what loads above it moves it down. */
const SETTLE_MS = 2000;

export type PrayerSection = Pick<ReturnType<typeof usePrayerSection>, "isOpen" | "setOpen">;

/** Opens the card of the prayer settings and brings it to the top, each time that another screen asks for it. */
export function usePrayerSection() {
  const { section } = useLocalSearchParams<{ section?: string }>();
  const isWanted = section === "prayer";
  const scroll = useRef<ScrollView>(null);
  const [top, setTop] = useState(0);
  const [isOpen, setOpen] = useState(isWanted);
  const followUntil = useRef(0);

  useEffect(() => {
    if (isWanted) {
      setOpen(true);
      followUntil.current = Date.now() + SETTLE_MS;
    }
    // Until the page has been laid out there is nowhere to go.
    if (!top || Date.now() > followUntil.current) return;
    scroll.current?.scrollTo({ y: top, animated: true });
    if (isWanted) router.setParams({ section: undefined });
  }, [isWanted, top]);

  return {
    scroll,
    isOpen,
    setOpen,
    /** For what holds all that stands above the card: a browser tells when it grows, but not when the card moves. */
    onLayoutAbove: ({ nativeEvent: { layout } }: LayoutChangeEvent) => setTop(layout.y + layout.height),
  };
}

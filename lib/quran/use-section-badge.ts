import { useEffect, useRef, useState } from "react";
import { cancelAnimation, useSharedValue, withTiming } from "react-native-reanimated";

const HOLD_MS = 500;
const FADE_MS = 400;

/** Tells which section of the Quran a swipe leads to, and fades when the pages have come to rest. */
export function useSectionBadge() {
  const [page, setPage] = useState<number | null>(null);
  const opacity = useSharedValue(0);
  // Read by handlers that run before the next drawing.
  const latest = useRef<number | null>(null);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const stopTimers = () => timers.current.splice(0).forEach(clearTimeout);
  useEffect(() => () => timers.current.splice(0).forEach(clearTimeout), []);

  const showPage = (next: number) => {
    latest.current = next;
    setPage(next);
  };

  return {
    page,
    opacity,
    /** A new drag: the badge stays as it is until the drag has a page to tell. */
    pause: () => {
      stopTimers();
      cancelAnimation(opacity);
      latest.current = null;
    },
    show: (next: number) => {
      if (next === latest.current) return;
      showPage(next);
      opacity.set(1);
    },
    /** The pages have come to rest at this one. */
    settle: (settled: number | null) => {
      if (settled !== null && latest.current !== null && settled !== latest.current) showPage(settled);
      stopTimers();
      timers.current = [
        setTimeout(() => opacity.set(withTiming(0, { duration: FADE_MS })), HOLD_MS),
        setTimeout(() => {
          latest.current = null;
          setPage(null);
        }, HOLD_MS + FADE_MS),
      ];
    },
  };
}

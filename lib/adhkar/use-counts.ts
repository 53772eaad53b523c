import { useIsFocused } from "expo-router";
import { type RefObject, useEffect, useRef, useState } from "react";
import type { AdhkarItem } from "@/data/adhkar/types";
import { isoToday } from "@/lib/calendar/dates";
import { type AdhkarCounts, countOnce, loadAdhkarProgress, saveAdhkarProgress } from "./progress";

type Options = {
  /** Goes on where the user was today; otherwise the counts last as long as the screen. */
  kept: boolean;
};

/** Counts adhkar by taps. The first tap after midnight begins a new day. */
export function useAdhkarCounts({ kept }: Options) {
  const [counts, setCounts] = useState<AdhkarCounts>({});
  const isReady = useRef(!kept);
  const lastDay = useRef(isoToday());
  const isFocused = useIsFocused();

  // Read again on every return: a reminder opens a second such screen on top, and what was counted there has to stay.
  useEffect(() => {
    if (!kept || !isFocused) return;
    let isOpen = true;
    loadAdhkarProgress().then((stored) => {
      if (!isOpen) return;
      const isNewDay = beginsDay(lastDay);
      isReady.current = true;
      setCounts((latest) => (isNewDay ? stored : { ...latest, ...stored }));
    });
    return () => {
      isOpen = false;
    };
  }, [kept, isFocused]);

  useEffect(() => {
    if (kept && isReady.current) saveAdhkarProgress(counts).catch(() => {});
  }, [kept, counts]);

  function count(item: AdhkarItem) {
    const isNewDay = beginsDay(lastDay);
    // Until today's counts are there, a tap would be lost or wipe them out.
    if (isReady.current) setCounts((latest) => countOnce(isNewDay ? {} : latest, item));
  }

  return { counts, count };
}

/** Whether a new day has come since the last time that this was asked. */
function beginsDay(lastDay: RefObject<string>): boolean {
  const before = lastDay.current;
  lastDay.current = isoToday();
  return before !== lastDay.current;
}

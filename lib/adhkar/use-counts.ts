import { useEffect, useRef, useState } from "react";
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

  useEffect(() => {
    if (!kept) return;
    let isOpen = true;
    loadAdhkarProgress().then((stored) => {
      if (!isOpen) return;
      isReady.current = true;
      setCounts(stored);
    });
    return () => {
      isOpen = false;
    };
  }, [kept]);

  useEffect(() => {
    if (kept && isReady.current) saveAdhkarProgress(counts).catch(() => {});
  }, [kept, counts]);

  function count(item: AdhkarItem) {
    const today = isoToday();
    const isNewDay = today !== lastDay.current;
    lastDay.current = today;
    // Until today's counts are there, a tap would be lost or wipe them out.
    if (isReady.current) setCounts((latest) => countOnce(isNewDay ? {} : latest, item));
  }

  return { counts, count };
}

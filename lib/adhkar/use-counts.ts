import { useIsFocused } from "expo-router";
import { useEffect, useRef, useState } from "react";
import type { AdhkarItem } from "@/data/adhkar/types";
import {
  type AdhkarCounts,
  type AdhkarProgress,
  countOnce,
  countsAt,
  loadAdhkarProgress,
  saveAdhkarProgress,
  timeOf,
} from "./progress";

type Options = {
  /** Goes on where the user was today; otherwise the counts last as long as the screen. */
  kept: boolean;
};

const changedNow = (change: (counts: AdhkarCounts) => AdhkarCounts) => (latest: AdhkarProgress) => {
  const now = timeOf(new Date());
  return { ...now, counts: change(countsAt(now, latest)) };
};

/** Counts adhkar by taps, anew with the first tap of each day; those before sleep with that of each night. */
export function useAdhkarCounts({ kept }: Options) {
  const [progress, setProgress] = useState<AdhkarProgress>({ day: "", night: "", counts: {} });
  const isReady = useRef(!kept);
  const isFocused = useIsFocused();

  // Read again on every return: a reminder opens a second such screen on top, and what was counted there has to stay.
  useEffect(() => {
    if (!kept || !isFocused) return;
    let isOpen = true;
    loadAdhkarProgress().then((stored) => {
      if (!isOpen) return;
      isReady.current = true;
      setProgress(changedNow((counts) => ({ ...counts, ...stored })));
    });
    return () => {
      isOpen = false;
    };
  }, [kept, isFocused]);

  useEffect(() => {
    if (kept && isReady.current) saveAdhkarProgress(progress).catch(() => {});
  }, [kept, progress]);

  function count(item: AdhkarItem) {
    // Until today's counts are there, a tap would be lost or wipe them out.
    if (isReady.current) setProgress(changedNow((counts) => countOnce(counts, item)));
  }

  return { counts: progress.counts, count };
}

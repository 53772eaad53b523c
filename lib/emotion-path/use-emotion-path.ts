/*
 * Joins the stored ticks to the screen: a toggle writes to the store, and the new ticks come back
 * through `useStored`.
 */
import { useState } from "react";
import { useStored } from "@/lib/store/use-stored";
import { updateItem } from "@/platform/store";
import { getCurrentWeek, PROGRESS_KEY, parseProgress, type Side, toggleTask } from "./progress";

/** What has been ticked. The current week is that of the moment at which the screen opened. */
export function useEmotionPath() {
  const progress = useStored(PROGRESS_KEY, parseProgress);
  const [current, setCurrent] = useState<number | null>(null);
  // Runs once, when the ticks have been read: after that `current` is a number, so finishing a
  // week doesn't move it.
  if (progress && current === null) setCurrent(getCurrentWeek(progress));

  return {
    progress: progress ?? {},
    current: current ?? 1,
    toggle(week: number, side: Side, index: number) {
      // Starts from the text handed in, as the `progress` of this drawing may be older.
      const change = (text: string | null) =>
        JSON.stringify(toggleTask(parseProgress(text), week, side, index, new Date()));
      updateItem(PROGRESS_KEY, change).catch((error) => console.error("[Emotion path] A tick was not kept:", error));
    },
  };
}

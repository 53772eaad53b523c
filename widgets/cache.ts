import type { PrayerTimes } from "@/lib/prayer/times";
import { WIDGET_GOAL_KEY, WIDGET_GOAL_PROGRESS_KEY } from "@/lib/session/private-keys";
import { writeRecord } from "@/lib/store/records";
import { removeItem, setItem } from "@/platform/store";

// Widgets draw what was stored last, and a screen never waits for them or fails with them.

export const cachePrayerTimesForWidget = (times: PrayerTimes): Promise<void> =>
  writeRecord("@cached_prayer_times", times).catch(() => {});

export async function cacheHijriForWidget(date: string, event?: string): Promise<void> {
  try {
    await setItem("@hijri_date_cache", date);
    await (event ? setItem("@hijri_event_cache", event) : removeItem("@hijri_event_cache"));
  } catch {
    // The widget keeps yesterday's date.
  }
}

/** The goal of the day, with whom it is for and its category. */
export const cacheGoalForWidget = (text: string, childName?: string, category?: string): Promise<void> =>
  writeRecord(WIDGET_GOAL_KEY, { text, childName, category: category || "تربية" }).catch(() => {});

export const cacheGoalProgressForWidget = ({ done, all }: { done: number; all: number }): Promise<void> =>
  writeRecord(WIDGET_GOAL_PROGRESS_KEY, { completed: done, total: all }).catch(() => {});

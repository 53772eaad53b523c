import type { PrayerTimes } from "@/lib/prayer/times";
import { writeRecord } from "@/lib/store/records";
import { removeItem, setItem } from "@/platform/store";
import { HIJRI_DATE_KEY, HIJRI_EVENT_KEY, PRAYER_TIMES_KEY } from "./keys";
import { refreshPrayerWidget } from "./refresh";

// Widgets draw what was stored last, and a screen never waits for them or fails with them.

export const cachePrayerTimesForWidget = (times: PrayerTimes): Promise<void> =>
  writeRecord(PRAYER_TIMES_KEY, times).then(refreshPrayerWidget, () => {});

export async function cacheHijriForWidget(date: string, event?: string): Promise<void> {
  try {
    await setItem(HIJRI_DATE_KEY, date);
    await (event ? setItem(HIJRI_EVENT_KEY, event) : removeItem(HIJRI_EVENT_KEY));
  } catch {
    // The widget keeps yesterday's date.
  }
}

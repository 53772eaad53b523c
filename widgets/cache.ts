import type { PrayerTimes } from "@/lib/prayer/times";
import { writeRecord } from "@/lib/store/records";
import { redrawWidget } from "@/platform/home-widgets";
import { removeItem, setItem } from "@/platform/store";
import {
  HIJRI_DATE_KEY,
  HIJRI_EVENT_KEY,
  NO_CATEGORY,
  PRAYER_TIMES_KEY,
  WIDGET_GOAL_KEY,
  WIDGET_GOAL_PROGRESS_KEY,
} from "./keys";
import { getWidgetLang } from "./language";
import { getWidgetGoalData } from "./readers";
import { refreshPrayerWidget } from "./refresh";
import { appearanceFor, widgetSettings } from "./settings";
import { buildGoalWidgetTree } from "./trees/goal";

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

/** The goal of the day, with whom it is for and its category. Its widget shows the goal alone until the next drawing. */
export async function cacheGoalForWidget(text: string, childName?: string, category?: string): Promise<void> {
  try {
    await writeRecord(WIDGET_GOAL_KEY, { text, childName, category: category || NO_CATEGORY });
    const settings = await widgetSettings.load();
    const lang = await getWidgetLang();
    const { progressText: _, ...goal } = await getWidgetGoalData();
    await redrawWidget("GoalWidget", ({ width, height }) =>
      buildGoalWidgetTree({
        ...goal,
        nextPrayerAr: "",
        nextPrayerTime: "",
        countdown: "",
        hijriDate: "",
        appearance: appearanceFor(settings, "goal"),
        content: settings.content,
        lang,
        width,
        height,
      }),
    );
  } catch {
    // The widget keeps the last goal.
  }
}

export const cacheGoalProgressForWidget = ({ done, all }: { done: number; all: number }): Promise<void> =>
  writeRecord(WIDGET_GOAL_PROGRESS_KEY, { completed: done, total: all }).catch(() => {});

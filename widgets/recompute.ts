import { formatHijriDate, getIslamicDate } from "@/lib/calendar/hijri";
import { NUMERALS_KEY } from "@/lib/i18n/choices";
import { loadCalcMethod } from "@/lib/prayer/methods";
import { prayersAt } from "@/lib/prayer/next-prayer";
import { loadPrayerLocation } from "@/lib/prayer/place";
import { correctPlaceZone } from "@/lib/prayer/place-zone";
import { writeRecord } from "@/lib/store/records";
import { weeklyGoalOfToday } from "@/lib/weekly/goal-of-today";
import { getItem, removeItem, setItem } from "@/platform/store";
import { HIJRI_DATE_KEY, NO_CATEGORY, PRAYER_TIMES_KEY, WIDGET_GOAL_KEY, WIDGET_GOAL_PROGRESS_KEY } from "./keys";
import { getWidgetLang } from "./language";

/** All that widgets show and that changes with the day. */
export async function recomputeToday(language: string | null) {
  await recomputeGoal();
  await recomputePrayers(language);
}

/** Today's goal and how far its week has come. Where nobody knows them, yesterday's don't stay. Never fails. */
export async function recomputeGoal() {
  try {
    const goal = await weeklyGoalOfToday(await getWidgetLang());
    if (!goal) {
      await removeItem(WIDGET_GOAL_KEY);
      await removeItem(WIDGET_GOAL_PROGRESS_KEY);
      return;
    }
    const { text, type, count } = goal;
    await writeRecord(WIDGET_GOAL_KEY, { text, category: type || NO_CATEGORY });
    await writeRecord(WIDGET_GOAL_PROGRESS_KEY, { completed: count.done, total: count.all });
  } catch (error) {
    console.warn("Widget goal cache error:", error);
  }
}

/** Today's prayers and Hijri date at the stored place; without one all stays as it was. */
async function recomputePrayers(language: string | null) {
  await correctPlaceZone();
  const place = await loadPrayerLocation();
  if (!place) return;
  const now = new Date();
  const times = prayersAt(now, place, await loadCalcMethod());
  await writeRecord(PRAYER_TIMES_KEY, times);
  const hijri = getIslamicDate(now, times.maghrib, place.tz);
  await setItem(HIJRI_DATE_KEY, formatHijriDate(hijri, language ?? "", await getItem(NUMERALS_KEY)));
}

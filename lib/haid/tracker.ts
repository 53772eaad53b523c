import { addDays, noonOf } from "@/lib/calendar/dates";
import { getIslamicDate } from "@/lib/calendar/hijri";
import { classify, type DayClassification, isHaidOrNifas } from "./classify";
import type { HaidDay, HaidSettings } from "./cycle-data";
import { cycleOutlook } from "./outlook";
import { isExcusedToday, ramadanQadaaDays, rulingsFor } from "./rulings";

const DAYS_BACK = 400;
const DAYS_AHEAD = 45;

/** A day as the tracker shows it: ahead of today, what bleeds now is expected to go on. */
export type TrackedDay = DayClassification & { isExpected?: boolean };

/** What the tracker's screen knows of each day, and of what is expected. */
export function readTracker(days: readonly HaidDay[], settings: HaidSettings, today: string) {
  // Up to the last day: each one ahead reads as it will when nothing more is noted.
  const classified = classify(days, settings, addDays(today, -DAYS_BACK), addDays(today, DAYS_AHEAD));
  const byDate = new Map(classified.map((day) => [day.date, day]));

  /** A day outside what is reckoned counts as pure. */
  function dayOf(date: string): TrackedDay {
    const day = byDate.get(date) ?? { date, status: "tuhr", ghuslDue: false, advisories: [] };
    return date > today && day.runDay ? { ...day, runDay: undefined, isExpected: true } : day;
  }

  return {
    outlook: cycleOutlook(days, settings, today),
    dayOf,
    isExcused: isExcusedToday(classified, today),
    toMakeUp: ramadanQadaaDays(
      classified.filter(({ date }) => date <= today),
      (date) => getIslamicDate(noonOf(date)),
    ),
  };
}

export type Tracker = ReturnType<typeof readTracker>;

/** The notes that concern this very day. That of the expiation waits until she asks for it. */
export function notesOn(day: DayClassification, dayBefore: DayClassification) {
  return rulingsFor(day).notes.filter((note) => {
    if (note === "kaffarah_info") return false;
    if (note === "qadaa_prayer_if_missed_at_onset") return day.runDay === 1;
    if (note === "prayer_of_this_time_due_after_ghusl") return day.ghuslDue && isHaidOrNifas(dayBefore.status);
    return true;
  });
}

export const monthOf = (date: string) => `${date.slice(0, 7)}-01`;
export const monthBefore = (firstDay: string) => monthOf(addDays(firstDay, -1));
export const monthAfter = (firstDay: string) => monthOf(addDays(firstDay, 32));

/** Every date of the month that begins on this day. */
export function monthGrid(firstDay: string): string[] {
  const dates: string[] = [];
  for (let date = firstDay; date < monthAfter(firstDay); date = addDays(date, 1)) dates.push(date);
  return dates;
}

import { DAY_MINUTES } from "@/constants/time";
import { minutesOfClock } from "@/lib/calendar/dates";
import { getCurrentMinutesInTimezone } from "@/lib/calendar/zones";
import type { Language } from "@/lib/i18n/tx";
import { after, clockChange, noonUTC } from "./next-prayer";
import { formatMinutes, type PrayerTimes } from "./times";

/** Minutes from one clock time to the next time that the clock shows the other. */
const minutesBetween = (from: number, to: number) => (to - from + DAY_MINUTES) % DAY_MINUTES;

/** Which adhkar it is time for: those of the morning from fajr to sunrise, those of the evening from asr to maghrib. */
export function adhkarWindow(times: PrayerTimes, nowMinutes: number): "morning" | "evening" | null {
  const isWithin = (start: string, end: string) => {
    const from = minutesOfClock(start);
    return minutesBetween(from, nowMinutes) < minutesBetween(from, minutesOfClock(end));
  };
  if (isWithin(times.fajr, times.sunrise)) return "morning";
  return isWithin(times.asr, times.maghrib) ? "evening" : null;
}

/**
 * The night runs from maghrib to fajr. Gives what the place's clocks show in its middle and when its last third begins:
 * of this night until fajr, and then of the next one.
 */
export function nightOf({ maghrib, fajr }: PrayerTimes, now: Date, timeZone?: string | null) {
  const start = minutesOfClock(maghrib);
  const length = minutesBetween(start, minutesOfClock(fajr));
  // The times go by the clocks of noon, which may have changed since or have yet to.
  const noon = noonUTC(now, timeZone);
  const nowMinutes = getCurrentMinutesInTimezone(now, timeZone) + clockChange(now, noon, timeZone);
  const sinceMaghrib = minutesBetween(start, nowMinutes);
  const wait = sinceMaghrib < length ? -sinceMaghrib : DAY_MINUTES - sinceMaghrib;
  const clockAfter = (minutes: number) =>
    formatMinutes(start + minutes + clockChange(noon, after(wait + minutes, now), timeZone));
  return { middle: clockAfter(length / 2), lastThird: clockAfter((2 * length) / 3) };
}

/** "45 min" or "2h 5m". */
export function formatWait(minutes: number, language: Language): string {
  const hours = Math.floor(minutes / 60);
  return hours > 0 ? `${hours}${language === "nl" ? "u" : "h"} ${minutes % 60}m` : `${minutes} min`;
}

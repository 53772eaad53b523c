import { HOUR_MS, MINUTE_MS } from "@/constants/time";
import { addDays, isoToday, noonOf } from "@/lib/calendar/dates";
import { getTimezoneOffsetHours } from "@/lib/calendar/zones";
import { loadExcuse } from "@/lib/prayer/excused-state";
import { loadCalcMethod } from "@/lib/prayer/methods";
import { minutesFromMidnight } from "@/lib/prayer/next-prayer";
import { PRAYER_LOCATION_KEY, parsePrayerLocation } from "@/lib/prayer/place";
import { calculatePrayerTimes, type PrayerKey, type PrayerTimes } from "@/lib/prayer/times";
import { getItem } from "@/platform/store";
import { type DatedScheduler, scheduleDays } from "./queue";

/**
 * The moment that lies so many minutes after the midnight which begins the day at the place. All of a day is counted in
 * the zone's time at noon, as its prayer times are: the night after it is no shorter when the clocks change meanwhile.
 */
export function createTriggerDate(day: string, minutes: number, zone: string): Date {
  const midnight = Date.parse(`${day}T00:00Z`) - getTimezoneOffsetHours(zone, new Date(`${day}T12:00Z`)) * HOUR_MS;
  return new Date(midnight + minutes * MINUTE_MS);
}

export type PrayerDay = {
  /** On the phone's calendar. */
  date: string;
  /** 0 is today. */
  index: number;
  /** The user is excused from prayer, also in the night that follows. */
  isExcused: boolean;
  times: PrayerTimes;
  /** Of each prayer, from the midnight that begins the day: an isha after the next midnight is above 1440. */
  minutes: Record<PrayerKey, number>;
  /** The moment of a time of that day, counted the same way. */
  at: (minutes: number) => Date;
};

/** The stored place; null for one without coordinates or zone, which gives no moments. For `useStored` too. */
export function parseUsablePlace(text: string | null) {
  const place = parsePrayerLocation(text);
  return place?.lat && place.lng && place.tz ? { ...place, tz: place.tz } : null;
}

export const loadUsablePlace = async () => parseUsablePlace(await getItem(PRAYER_LOCATION_KEY));

/**
 * The days that a scheduler plans for, at the place that the user prays by; none without a place. Yesterday comes
 * first: of its evening and night something may still be to come.
 */
export async function loadPrayerDays(kind: DatedScheduler): Promise<PrayerDay[]> {
  const place = await loadUsablePlace();
  if (!place) return [];
  const { lat, lng, tz } = place;
  const method = await loadCalcMethod();
  const today = isoToday();
  const { until = "" } = await loadExcuse(addDays(today, -1));
  return Array.from({ length: scheduleDays(kind) + 1 }, (_, at) => {
    const date = addDays(today, at - 1);
    const times = calculatePrayerTimes(noonOf(date), lat, lng, method, tz);
    const midnight = createTriggerDate(date, 0, tz).getTime();
    return {
      date,
      index: at - 1,
      isExcused: date <= until,
      times,
      minutes: minutesFromMidnight(times),
      at: (minutes) => new Date(midnight + minutes * MINUTE_MS),
    };
  });
}

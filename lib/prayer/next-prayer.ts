import { DAY_MINUTES, MINUTE_MS } from "@/constants/time";
import { addDays, minutesOfClock, noonOf } from "@/lib/calendar/dates";
import { getCurrentMinutesInTimezone, getTimezoneOffsetHours, isoDateInTimezone } from "@/lib/calendar/zones";
import type { CalcMethod } from "./methods";
import type { PrayerLocation } from "./place";
import { calculatePrayerTimes, formatMinutes, PRAYER_KEYS, type PrayerKey, type PrayerTimes } from "./times";

/**
 * Minutes of each prayer from the midnight that begins its day. In northern summers isha can come after the next
 * midnight: it is then above 1440. Further north so can maghrib, and fajr can come before the first one, below 0.
 */
export function minutesFromMidnight(times: PrayerTimes): Record<PrayerKey, number> {
  const clock = (key: PrayerKey) => minutesOfClock(times[key]);
  const after = (earlier: number, minutes: number) => (minutes < earlier ? minutes + DAY_MINUTES : minutes);
  const before = (later: number, minutes: number) => (minutes > later ? minutes - DAY_MINUTES : minutes);

  const dhuhr = clock("dhuhr");
  const sunrise = before(dhuhr, clock("sunrise"));
  const fajr = before(sunrise, clock("fajr"));
  const asr = after(dhuhr, clock("asr"));
  const maghrib = after(asr, clock("maghrib"));
  const isha = after(maghrib, clock("isha"));
  return { fajr, sunrise, dhuhr, asr, maghrib, isha };
}

/**
 * Today's prayers at a place. A maghrib or isha that falls after midnight is last night's until it has come, and until
 * the clock has passed tonight's, too: by the clock alone nobody could tell the two apart.
 */
export function prayersAt(now: Date, { lat, lng, tz }: PrayerLocation, method: CalcMethod): PrayerTimes {
  const today = isoDateInTimezone(now, tz);
  const timesOn = (day: string) => calculatePrayerTimes(noonOf(day), lat, lng, method, tz);
  const times = timesOn(today);
  const lastNight = timesOn(addDays(today, -1));
  const minutes = [times, lastNight].map(minutesFromMidnight);
  const nowMinutes = DAY_MINUTES + getCurrentMinutesInTimezone(now, tz);
  const timeOf = (key: "maghrib" | "isha") => (minutes.some((day) => day[key] > nowMinutes) ? lastNight : times)[key];
  return { ...times, maghrib: timeOf("maghrib"), isha: timeOf("isha") };
}

/** Minutes until the clock shows a time again, 1 to 1440: at its own minute a prayer has begun. */
export const minutesUntil = (time: string, nowMinutes: number) =>
  ((minutesOfClock(time) - nowMinutes - 1 + DAY_MINUTES) % DAY_MINUTES) + 1;

/** When isha and fajr both fall in the middle of a white night, isha is named: it closes the day. */
const FROM_NOON: readonly PrayerKey[] = [...PRAYER_KEYS.slice(2), ...PRAYER_KEYS.slice(0, 2)];

/** Whichever of the given prayers comes first from now on, also across midnight; fajr when none has a time. */
export function nextPrayerAt(times: Partial<PrayerTimes>, nowMinutes: number): PrayerKey {
  let next: PrayerKey = "fajr";
  let shortest = Number.POSITIVE_INFINITY;
  for (const key of FROM_NOON) {
    const time = times[key];
    const wait = time ? minutesUntil(time, nowMinutes) : shortest;
    if (wait < shortest) {
      next = key;
      shortest = wait;
    }
  }
  return next;
}

/** The prayer whose time came last, also across midnight: before fajr that is isha. Sunrise is none. */
export function lastPrayerAt(times: PrayerTimes, nowMinutes: number): Exclude<PrayerKey, "sunrise"> {
  const since = (key: PrayerKey) => (nowMinutes - minutesOfClock(times[key]) + DAY_MINUTES) % DAY_MINUTES;
  return (["isha", "maghrib", "asr", "dhuhr", "fajr"] as const).reduce((last, key) =>
    since(key) < since(last) ? key : last,
  );
}

export const after = (minutes: number, moment: Date) => new Date(moment.getTime() + minutes * MINUTE_MS);

/** By how many minutes the place's clocks are put forward from one moment to another. */
export const clockChange = (from: Date, to: Date, timeZone?: string | null): number =>
  60 * (getTimezoneOffsetHours(timeZone, to) - getTimezoneOffsetHours(timeZone, from));

/** By this moment of a day its clocks have changed if they do, and the times of its prayers go by them. */
export const noonUTC = (now: Date, timeZone?: string | null) => new Date(`${isoDateInTimezone(now, timeZone)}T12:00Z`);

/** Minutes that pass until the place's clocks show a time again. */
export function minutesLeftUntil(time: string, now: Date, timeZone?: string | null): number {
  const wait = minutesUntil(time, getCurrentMinutesInTimezone(now, timeZone));
  return wait - clockChange(now, after(wait, now), timeZone);
}

/**
 * Today's times until the last of them has come. After that they are tomorrow's, by what the place's clocks say then:
 * another hour, if they change tonight.
 */
export function timesToCome<T extends Partial<PrayerTimes>>(times: T, now: Date, timeZone?: string | null): T {
  const nowMinutes = getCurrentMinutesInTimezone(now, timeZone);
  const entries = Object.entries(times);
  if (entries.some(([, time]) => minutesOfClock(time) > nowMinutes)) return times;
  const noon = noonUTC(now, timeZone);
  const whenNext = (time: string) =>
    formatMinutes(minutesOfClock(time) + clockChange(noon, after(minutesUntil(time, nowMinutes), now), timeZone));
  return Object.fromEntries(entries.map(([key, time]) => [key, whenNext(time)])) as T;
}

/** Minutes to count down to the next prayer; none after isha, when that is the fajr of another day. */
export function countdownTo(next: PrayerKey, times: PrayerTimes, now: Date, timeZone?: string | null): number | null {
  const isTomorrow = next === "fajr" && minutesOfClock(times.fajr) <= getCurrentMinutesInTimezone(now, timeZone);
  return isTomorrow ? null : minutesLeftUntil(times[next], now, timeZone);
}

export const getNextPrayer = (times: PrayerTimes, now: Date, timeZone?: string | null): PrayerKey =>
  nextPrayerAt(times, getCurrentMinutesInTimezone(now, timeZone));

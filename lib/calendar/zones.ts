import { HOUR_MS } from "@/constants/time";
import { utcDate } from "@/lib/calendar/dates";

/** Hours east of UTC in winter, for a phone whose time-zone data lacks the zone. */
const STANDARD_OFFSETS: Readonly<Record<string, number>> = {
  "Europe/Amsterdam": 1,
  "Europe/Brussels": 1,
  "Europe/Paris": 1,
  "Europe/Berlin": 1,
  "Europe/London": 0,
  "Europe/Istanbul": 3,
  "Africa/Casablanca": 1,
  "Africa/Cairo": 2,
  "Africa/Algiers": 1,
  "Africa/Tunis": 1,
  "Africa/Mogadishu": 3,
  "Asia/Riyadh": 3,
  "Asia/Baghdad": 3,
  "Asia/Jakarta": 7,
  "Asia/Makassar": 8,
};

const EUROPEAN_SUMMER_TIME = ["Europe/Amsterdam", "Europe/Brussels", "Europe/Paris", "Europe/Berlin", "Europe/London"];

/** Building one is slow on a phone, so each zone's is kept. */
const formatters = new Map<string, Intl.DateTimeFormat>();

function formatterOf(timeZone: string) {
  const known = formatters.get(timeZone);
  if (known) return known;
  const formatter = new Intl.DateTimeFormat("en-US", {
    timeZone,
    hourCycle: "h23",
    year: "numeric",
    month: "numeric",
    day: "numeric",
    hour: "numeric",
    minute: "numeric",
    second: "numeric",
  });
  formatters.set(timeZone, formatter);
  return formatter;
}

/** How far the zone's clocks are ahead of UTC at an instant. Throws for a zone that the phone doesn't know. */
export function timezoneOffsetMs(instant: Date, timeZone: string): number {
  const parts = formatterOf(timeZone).formatToParts(instant);
  const read = (type: Intl.DateTimeFormatPartTypes) => {
    const value = Number(parts.find((part) => part.type === type)?.value);
    if (Number.isNaN(value)) throw new Error(`The clock time in "${timeZone}" has no ${type}`);
    return value;
  };
  // Some engines write midnight as hour 24 even so.
  const clock = Date.UTC(
    read("year"),
    read("month") - 1,
    read("day"),
    read("hour") % 24,
    read("minute"),
    read("second"),
  );
  return clock - Math.floor(instant.getTime() / 1000) * 1000;
}

/** European summer time by whole days of the phone's calendar: last Sunday of March to last Sunday of October. */
export function isEuropeanDST(instant: Date): boolean {
  const month = instant.getMonth();
  if (month !== 2 && month !== 9) return month > 2 && month < 9;
  const lastSunday = 31 - new Date(instant.getFullYear(), month, 31).getDay();
  return instant.getDate() >= lastSunday === (month === 2);
}

/** Hours that the zone's clocks are ahead of UTC at an instant; without a usable zone, those of the phone. */
export function getTimezoneOffsetHours(timeZone: string | null | undefined, instant: Date): number {
  const phoneOffset = (0 - instant.getTimezoneOffset()) / 60;
  if (!timeZone) return phoneOffset;
  try {
    const hours = timezoneOffsetMs(instant, timeZone) / HOUR_MS;
    if (hours >= -12 && hours <= 14) return hours;
  } catch {
    // The table below stands in for the phone's data.
  }
  if (!Object.hasOwn(STANDARD_OFFSETS, timeZone)) return phoneOffset;
  const summer = EUROPEAN_SUMMER_TIME.includes(timeZone) && isEuropeanDST(instant);
  return STANDARD_OFFSETS[timeZone] + (summer ? 1 : 0);
}

/** The zone's calendar and clock at an instant, to be read as if they were UTC. */
function clockIn(instant: Date, timeZone?: string | null): Date {
  const offsetMs = Math.round(getTimezoneOffsetHours(timeZone, instant) * HOUR_MS);
  return new Date(instant.getTime() + offsetMs);
}

/** Whole minutes after midnight, 0 to 1439, on the zone's clocks. */
export function getCurrentMinutesInTimezone(instant: Date, timeZone?: string | null): number {
  const clock = clockIn(instant, timeZone);
  return clock.getUTCHours() * 60 + clock.getUTCMinutes();
}

/** "YYYY-MM-DD" of the instant's day on the zone's calendar. */
export const isoDateInTimezone = (instant: Date, timeZone?: string | null) => utcDate(clockIn(instant, timeZone));

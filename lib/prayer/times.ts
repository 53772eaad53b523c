import { dayNumber, twoDigits } from "@/lib/calendar/dates";
import { getTimezoneOffsetHours } from "@/lib/calendar/zones";
import type { CalcMethod } from "./methods";

/** In the order of the day; sunrise takes part like a prayer. */
export const PRAYER_KEYS = ["fajr", "sunrise", "dhuhr", "asr", "maghrib", "isha"] as const;

export type PrayerKey = (typeof PRAYER_KEYS)[number];

/** Clock times "HH:MM" at the place. */
export type PrayerTimes = Record<PrayerKey, string>;

const DEGREE = Math.PI / 180;
const sin = (degrees: number) => Math.sin(degrees * DEGREE);
const cos = (degrees: number) => Math.cos(degrees * DEGREE);
const tan = (degrees: number) => Math.tan(degrees * DEGREE);

/** Day number of 1 January 2000, from which the sun's place is reckoned. */
const YEAR_2000 = 10_957;

/** Degrees that the sun's centre stands below the horizon when its upper edge touches it. */
const SUNSET_ANGLE = 0.833;

/** Declination in degrees and equation of time in hours, to about an arc minute. */
function sunOn(date: Date) {
  const days = dayNumber(date) - YEAR_2000;
  const anomaly = 357.529 + 0.98560028 * days;
  const meanLongitude = 280.459 + 0.98564736 * days;
  const longitude = meanLongitude + 1.915 * sin(anomaly) + 0.02 * sin(2 * anomaly);
  const obliquity = 23.439 - 0.00000036 * days;
  const rightAscension = Math.atan2(cos(obliquity) * sin(longitude), cos(longitude)) / DEGREE;
  const ahead = (meanLongitude - rightAscension) / 15;
  return {
    declination: Math.asin(sin(obliquity) * sin(longitude)) / DEGREE,
    equationOfTime: ahead - 24 * Math.round(ahead / 24),
  };
}

/** "HH:MM" of a number of minutes after midnight, which may lie before or past the day. */
export function formatMinutes(value: number): string {
  const minutes = Math.floor(value + 0.5);
  const clock = ((minutes % 1440) + 1440) % 1440;
  return [Math.floor(clock / 60), clock % 60].map(twoDigits).join(":");
}

export const formatTime = (hours: number) => formatMinutes(hours * 60);

/**
 * The times of the date's day on the phone's calendar, on the clocks of the place's zone.
 * Far north in summer, a dawn or dusk that never comes counts as the middle of the night.
 */
export function calculatePrayerTimes(
  date: Date,
  latitude: number,
  longitude: number,
  method: CalcMethod,
  timeZone?: string | null,
): PrayerTimes {
  const { declination, equationOfTime } = sunOn(date);
  // On the days when clocks change they have done so by noon UTC, wherever the place and the phone are.
  const noon = new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), 12));
  const dhuhr = 12 + getTimezoneOffsetHours(timeZone, noon) - longitude / 15 - equationOfTime;

  /** Hours between noon and the sun standing this many degrees below the horizon. */
  const hoursFromNoon = (angle: number) => {
    const cosine = (sin(-angle) - sin(latitude) * sin(declination)) / (cos(latitude) * cos(declination));
    return Math.acos(Math.min(1, Math.max(-1, cosine))) / DEGREE / 15;
  };

  const halfDay = hoursFromNoon(SUNSET_ANGLE);
  const asrAngle = -Math.atan(1 / (method.asrFactor + tan(Math.abs(latitude - declination)))) / DEGREE;
  const maghrib = dhuhr + halfDay;
  return {
    fajr: formatTime(dhuhr - hoursFromNoon(method.fajrAngle)),
    sunrise: formatTime(dhuhr - halfDay),
    dhuhr: formatTime(dhuhr),
    // In the polar night no shadow falls: asr is then held at sunset.
    asr: formatTime(dhuhr + Math.min(hoursFromNoon(asrAngle), halfDay)),
    maghrib: formatTime(maghrib),
    isha: formatTime(method.ishaMinutes ? maghrib + method.ishaMinutes / 60 : dhuhr + hoursFromNoon(method.ishaAngle)),
  };
}

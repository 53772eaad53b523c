import { DAY_MS } from "@/constants/time";

export const twoDigits = (value: number) => String(value).padStart(2, "0");

/** "YYYY-MM-DD" of the date's day on the phone's calendar. */
export const isoDate = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** "YYYY-MM-DD" of the moment's day in UTC, by which the server and its records count. */
export const utcDate = (time: Date) => time.toISOString().slice(0, 10);

/** Today on the phone's calendar. */
export const isoToday = () => isoDate(new Date());

/** Minutes after midnight of a clock time such as "13:45". */
export const minutesOfClock = (time: string) => {
  const [hours, minutes] = time.split(":").map(Number);
  return hours * 60 + minutes;
};

/** Days are counted through midnight UTC, where none is 23 or 25 hours long. */
const parseUTC = (isoDay: string) => {
  const [year, month, day] = isoDay.split("-").map(Number);
  return Date.UTC(year, month - 1, day);
};

/** The day that lies a whole number of days later, or earlier when negative. */
export const addDays = (isoDay: string, days: number) => utcDate(new Date(parseUTC(isoDay) + days * DAY_MS));

export const earlier = (one: string, other: string) => (one < other ? one : other);
export const later = (one: string, other: string) => (one > other ? one : other);

/** Whole days from the first day to the second, negative when the second is earlier. */
export const diffDays = (from: string, to: string) => Math.round((parseUTC(to) - parseUTC(from)) / DAY_MS);

/** Noon of a day on the phone's clocks. */
export function noonOf(isoDay: string): Date {
  const [year, month, day] = isoDay.split("-").map(Number);
  return new Date(year, month - 1, day, 12);
}

const DAY = /^\d{4}-\d\d-\d\d$/;

/** A moment as it was sent. A mere day would begin at midnight in UTC, which is the evening before in the west. */
export const momentOf = (time: Date | string | number) =>
  typeof time === "string" && DAY.test(time) ? noonOf(time) : new Date(time);

/** Number of the date's day on the phone's calendar, counted from 1 January 1970. */
export const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS;

/** Whole days since the last day of the year before: 1 January is the first. */
export const dayOfYear = (now: Date) =>
  Math.floor((now.getTime() - new Date(now.getFullYear(), 0, 0).getTime()) / DAY_MS);

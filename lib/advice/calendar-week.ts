import { DAY_MS, HOUR_MS } from "@/constants/time";

/** Weeks begin on Saturday; the first one begins with the year, whatever its length. */
export function calendarWeek(now: Date): number {
  const newYear = new Date(now.getFullYear(), 0, 1);
  const days = (now.getTime() - newYear.getTime()) / DAY_MS;
  return Math.ceil((days + newYear.getDay() + 1) / 7);
}

/** When an entry was written. One without a week counts for seven days. */
export type Written = { timestamp?: number; calendarWeek?: number };

const LONGEST_MS = 168 * HOUR_MS;

export function isThisWeeks({ timestamp, calendarWeek: week }: Written, now: Date): boolean {
  if (typeof week === "number") return week === calendarWeek(now);
  return typeof timestamp === "number" && now.getTime() - timestamp < LONGEST_MS;
}

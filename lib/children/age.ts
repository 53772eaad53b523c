import { DAY_MS } from "@/constants/time";
import { tx } from "@/lib/i18n/tx";

const WEEK_MS = 7 * DAY_MS;
const WEEKS_PER_YEAR = 52;
const WEEKS_PER_MONTH = 4.33;

export type AgeInWeeks = { years: number; months: number; weeks: number; totalWeeks: number };
export type CalendarAge = { years: number; months: number };

/**
 * The age that places a child in the weekly programme, whose years have exactly 52 weeks. Weeks turn at midnight
 * UTC, so parents in different time zones see the same week. Before birth the counts are negative.
 */
export function calculateAgeInWeeks(birthDate: string, at: Date = new Date()): AgeInWeeks {
  const totalWeeks = Math.floor((at.getTime() - new Date(birthDate).getTime()) / WEEK_MS);
  const years = Math.floor(totalWeeks / WEEKS_PER_YEAR);
  const weeksOfYear = totalWeeks - WEEKS_PER_YEAR * years;
  const months = Math.floor(weeksOfYear / WEEKS_PER_MONTH);
  return { years, months, weeks: Math.floor(weeksOfYear - WEEKS_PER_MONTH * months), totalWeeks };
}

const LAST_YEAR = 18;

/** The programme's name for a year of life: "Jaar -1" (before birth) to "Jaar 18". */
export const getYearKey = (years: number): string => `Jaar ${Math.min(LAST_YEAR, Math.max(-1, years))}`;

/** The same for the reader: "Year 5". */
export const yearKeyText = (yearKey: string, language: string): string =>
  yearKey.replace("Jaar", tx(language, "Jaar", "Year", "السنة"));

/** 1 to 52, for the counts of one `calculateAgeInWeeks`. */
export const getWeekInYear = (totalWeeks: number, years: number): number => totalWeeks - WEEKS_PER_YEAR * years + 1;

/** Where a child stands in the weekly programme; null while the birth date isn't known. */
export function programmePlace(birthDate: string | undefined, at: Date = new Date()) {
  if (!birthDate) return null;
  const { years, totalWeeks } = calculateAgeInWeeks(birthDate, at);
  return { years, yearKey: getYearKey(years), week: getWeekInYear(totalWeeks, years) };
}

/** Whether the weekly programme still has goals for a child. Its last year can be read again afterwards. */
export const isInProgramme = ({ birthDate }: { birthDate?: string }, at: Date = new Date()) =>
  (programmePlace(birthDate, at)?.years ?? 0) <= LAST_YEAR;

/** The age as people say it, on the phone's own calendar: a month counts from its day on. */
export function calendarAge(birthDate: string, at: Date = new Date()): CalendarAge {
  const [year, month, day] = birthDate.slice(0, 10).split("-").map(Number);
  const begunMonths = 12 * (at.getFullYear() - year) + (at.getMonth() + 1 - month);
  const months = Math.max(0, at.getDate() < day ? begunMonths - 1 : begunMonths);
  return { years: Math.floor(months / 12), months: months % 12 };
}

export type AgeGroup = "12-14" | "15-17" | "18+";

/** The programme of the child mode for an age; a child whose age isn't known gets the first. */
export function ageGroupOf(years: number): AgeGroup {
  if (years >= 18) return "18+";
  return years >= 15 ? "15-17" : "12-14";
}

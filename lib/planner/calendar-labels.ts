/*
 * Moves the planner from one stretch of time to the next and writes the heading for the stretch on
 * show, by the Gregorian or the Hijri calendar. Both labels turn the first and last day of the
 * stretch into date, month name and year, and nameSpan joins these without repeating what the two
 * ends share. Days go in and out as "YYYY-MM-DD".
 */
import { MONTHS } from "@/lib/calendar/date-lines";
import { addDays, noonOf } from "@/lib/calendar/dates";
import { formatHijriDate, getIslamicDate } from "@/lib/calendar/hijri";
import { orderedFigures } from "@/lib/i18n/figures";
import { formatDigits, type NumeralSystem } from "@/lib/i18n/numerals";
import type { Language } from "@/lib/i18n/tx";
import { dayOf, daysInMonth, partsOf, weekDatesFor } from "./calendar-grid";

/** How much of the calendar is in sight. */
export type Span = "day" | "week" | "month" | "year";

/** Where the arrows lead: a day, week, month or year on or back. */
export function shiftedDay(day: string, span: Span, direction: 1 | -1): string {
  const { year, month0, date } = partsOf(day);
  if (span === "day") return addDays(day, direction);
  if (span === "week") return addDays(day, 7 * direction);
  // Lands on the first, since the same date may not exist there: 31 January plus a month would
  // spill into March. A month0 of 12 or -1 leads into the neighbouring year.
  if (span === "month") return dayOf(year, month0 + direction, 1);
  // Keeps the date as far as the month allows: 29 February 2024 leads to 28 February 2025.
  return dayOf(year + direction, month0, Math.min(date, daysInMonth(year + direction, month0)));
}

/**
 * A day by either calendar, with its month already in the reader's language.
 */
type Named = { date: number; month: string; year: number };

/** A stretch of time in the words and figures of its reader. */
function nameSpan(span: Span, [first, last]: [Named, Named], language: Language, numeralSystem: NumeralSystem) {
  const dig = (value: number | string) => formatDigits(value, numeralSystem);
  const whole = ({ date, month, year }: Named) => `${dig(date)} ${month} ${dig(year)}`;
  if (span === "year") return dig(first.year);
  if (span === "month") return `${first.month} ${dig(first.year)}`;
  if (span === "day") return whole(first);

  // Only a week gets this far. It names what differs between its ends: "29 December 2025 - 4
  // January 2026", "30 March - 5 April 2026", "2 - 8 March 2026".
  if (first.year !== last.year) return `${whole(first)} - ${whole(last)}`;
  if (first.month !== last.month) return `${dig(first.date)} ${first.month} - ${whole(last)}`;
  const { range } = orderedFigures(dig, language === "ar");
  return `${range(first.date, last.date, " - ")} ${last.month} ${dig(last.year)}`;
}

/**
 * Only a week needs two ends. A month or year is named after the day itself, so a Hijri label
 * gives the month in which that day falls, even if the Gregorian month on show runs into the next.
 */
const endsOf = (day: string, span: Span): [string, string] => {
  const week = weekDatesFor(day);
  return span === "week" ? [week[0], week[6]] : [day, day];
};

export function gregorianLabel(day: string, span: Span, language: Language, numeralSystem: NumeralSystem): string {
  const name = (each: string): Named => {
    const { year, month0, date } = partsOf(each);
    return { date, month: MONTHS[language][month0], year };
  };
  const [first, last] = endsOf(day, span);
  return nameSpan(span, [name(first), name(last)], language, numeralSystem);
}

/** The same by the Hijri calendar; a single day stands without the era. */
export function hijriLabel(day: string, span: Span, language: Language, numeralSystem: NumeralSystem): string {
  // Noon keeps the moment well inside the day, away from clock changes around midnight.
  if (span === "day") return formatHijriDate(getIslamicDate(noonOf(day)), language, numeralSystem);
  const name = (each: string): Named => {
    const { day: date, monthName, monthNameAR, year } = getIslamicDate(noonOf(each));
    return { date, month: language === "ar" ? monthNameAR : monthName, year };
  };
  const [first, last] = endsOf(day, span);
  const era = language === "ar" ? "هـ" : "AH";
  // The era comes once, after the whole stretch, also when its ends lie in different years.
  return `${nameSpan(span, [name(first), name(last)], language, numeralSystem)} ${era}`;
}

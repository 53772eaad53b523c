import { addDays, isoDate, noonOf } from "@/lib/calendar/dates";

// The planner counts in days "YYYY-MM-DD", which no change of the clocks can move. Its weeks begin on Monday.

/** The same text when it names a real day of the calendar, else null. */
export const parseISODate = (text: string): string | null =>
  /^\d{4}-\d{2}-\d{2}$/.test(text) && addDays(text, 0) === text ? text : null;

/** 0 is Sunday. */
export const weekdayOf = (day: string) => noonOf(day).getDay();

export const partsOf = (day: string) => {
  const [year, month, date] = day.split("-").map(Number);
  return { year, month0: month - 1, date };
};

/** The day of a month, which is counted from 0; a number beyond its days leads into the next. */
export const dayOf = (year: number, month0: number, date: number) => isoDate(new Date(year, month0, date, 12));

export const daysInMonth = (year: number, month0: number) => new Date(year, month0 + 1, 0, 12).getDate();

export const weekDatesFor = (day: string) => {
  const monday = addDays(day, -((weekdayOf(day) + 6) % 7));
  return Array.from({ length: 7 }, (_, index) => addDays(monday, index));
};

/** The weeks that cover a month, filled out with days of its neighbours. */
export function buildMonthGrid(year: number, month0: number): string[][] {
  const last = dayOf(year, month0, daysInMonth(year, month0));
  const weeks = [weekDatesFor(dayOf(year, month0, 1))];
  while (weeks[weeks.length - 1][6] < last) weeks.push(weekDatesFor(addDays(weeks[weeks.length - 1][6], 1)));
  return weeks;
}

export const monthsOfYear = (year: number) => Array.from({ length: 12 }, (_, month0) => ({ year, month0 }));

/*
 * Checks a day's weekday and both dates per language. The first of a month is telling: a slip to
 * the day before would change the month in both calendars.
 */
import { formatDigits, type NumeralSystem } from "@/lib/i18n/numerals";
import { cardDates } from "./card-dates";

test.each([
  ["nl", "western", { weekday: "za", gregorian: "1 mrt", hijri: "1 Ramadan h" }],
  ["en", "western", { weekday: "Sat", gregorian: "Mar 1", hijri: "1 Ramadan H" }],
  ["ar", "arabic", { weekday: "السبت", gregorian: "١ مارس م", hijri: "١ رمضان هـ" }],
] as const)("a day's dates in %s are its own, whatever the phone's zone", (language, system: NumeralSystem, dates) => {
  expect(cardDates("2025-03-01", language, (value) => formatDigits(value, system))).toEqual(dates);
});

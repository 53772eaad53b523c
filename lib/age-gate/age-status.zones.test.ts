/*
 * Checks classifyBirthDate against a fixed now: the days around the eighteenth birthday, leap-day
 * births, births today and tomorrow, and dates that don't exist.
 */
import { classifyBirthDate } from "./age-status";

describe("age category of a birth date", () => {
  test.each([
    ["eighteen today", [22, 12, 2008], [22, 12, 2026], "adult"],
    ["eighteen tomorrow", [23, 12, 2008], [22, 12, 2026], "minor"],
    ["born on a leap day, the day before 1 March", [29, 2, 2008], [28, 2, 2026], "minor"],
    ["born on a leap day, on 1 March", [29, 2, 2008], [1, 3, 2026], "adult"],
    ["born today", [22, 12, 2026], [22, 12, 2026], "minor"],
    ["born tomorrow", [23, 12, 2026], [22, 12, 2026], null],
    ["31 April", [31, 4, 1990], [22, 12, 2026], null],
    ["29 February of a common year", [29, 2, 1990], [22, 12, 2026], null],
    ["month 13", [1, 13, 1990], [22, 12, 2026], null],
    ["day 0", [0, 5, 1990], [22, 12, 2026], null],
    ["a year of three digits", [1, 5, 199], [22, 12, 2026], null],
  ])("%s", (_why, [day, month, year], [today, thisMonth, thisYear], expected) => {
    // Five past midnight, local time, is just after the local midnight that a birth date stands
    // for, so someone born today isn't born in the future.
    const now = new Date(thisYear, thisMonth - 1, today, 0, 5);
    expect(classifyBirthDate({ day, month, year }, now)).toBe(expected);
  });
});

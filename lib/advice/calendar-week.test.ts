/*
 * Checks the week number around its Saturday border, and how long a written entry counts as this
 * week's.
 */
import { calendarWeek, isThisWeeks } from "./calendar-week";

// Moments without a zone are local time, as calendarWeek counts. For 2 January 2026, a Thursday
// year: (1.96 + 4 + 1) / 7 rounds up to 1.
test.each([
  ["the first week ends with its Friday", "2026-01-02T23:00", 1],
  ["and the second begins on Saturday", "2026-01-03T00:30", 2],
  ["a year that begins on a Saturday", "2022-01-01T12:00", 2],
  ["a Friday before the clocks change", "2026-03-27T12:00", 13],
])("%s", (_why, moment, week) => {
  expect(calendarWeek(new Date(moment))).toBe(week);
});

test("an entry without a week counts for seven days, one with a week for that week", () => {
  const now = new Date("2026-03-05T12:00");
  const daysAgo = (days: number) => now.getTime() - days * 86_400_000;
  expect(isThisWeeks({ timestamp: daysAgo(6) }, now)).toBe(true);
  expect(isThisWeeks({ timestamp: daysAgo(7) }, now)).toBe(false);
  // A stored week decides alone, however old the timestamp.
  expect(isThisWeeks({ timestamp: daysAgo(300), calendarWeek: calendarWeek(now) }, now)).toBe(true);
  expect(isThisWeeks({}, now)).toBe(false);
});

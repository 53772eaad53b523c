/*
 * Checks that days are counted by the calendar and not by hours, so that neither the zone nor a
 * clock change moves a date.
 */
import { addDays, diffDays, isoDate, momentOf } from "./dates";

// East of UTC the first moment is still 31 December there, and west of it the second is already 1
// January.
test.each([
  ["the phone's day counts, not the UTC day, early", new Date(2025, 0, 1, 0, 5), "2025-01-01"],
  ["the phone's day counts, not the UTC day, late", new Date(2025, 11, 31, 23, 55), "2025-12-31"],
])("%s", (_why, date, expected) => {
  expect(isoDate(date)).toBe(expected);
});

test.each([
  ["a leap day", "2024-02-28", 1, "2024-02-29"],
  ["back over the end of February", "2025-03-01", -1, "2025-02-28"],
  ["the day on which European clocks go forward", "2025-03-29", 2, "2025-03-31"],
  ["the day on which American clocks go back", "2025-11-01", 2, "2025-11-03"],
  ["the turn of the year", "2025-12-31", 1, "2026-01-01"],
])("counts whole days over %s", (_what, from, days, to) => {
  expect(addDays(from, days)).toBe(to);
  expect(diffDays(from, to)).toBe(days);
});

test("a birth date stays the same day in every zone", () => {
  expect(isoDate(momentOf("2014-02-03"))).toBe("2014-02-03");
});

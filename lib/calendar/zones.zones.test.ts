/*
 * Checks the offsets and clocks of zones, both with the phone's time-zone data and with the table
 * that stands in for it.
 */
import { COUNTRIES } from "@/data/places";
import { getCurrentMinutesInTimezone, getTimezoneOffsetHours, isEuropeanDST, timezoneOffsetMs } from "./zones";

const JANUARY = new Date("2025-01-15T12:00:00Z");
const JULY = new Date("2025-07-15T12:00:00Z");

afterEach(() => jest.restoreAllMocks());

// In the last case it is just midnight in Jakarta. The clock parts have no milliseconds, so the
// 900 must be dropped from the instant too, or the offset would fall short by them.
test.each([
  ["summer time counts", "Europe/Amsterdam", JULY, 2],
  ["Moroccan clocks go back for Ramadan", "Africa/Casablanca", new Date("2025-03-15T12:00:00Z"), 0],
  ["a zone may be half an hour off", "Asia/Kolkata", JANUARY, 5.5],
  ["midnight belongs to the day it begins", "Asia/Jakarta", new Date("2025-01-15T17:00:00.900Z"), 7],
])("%s", (_why, timeZone, instant, hours) => {
  expect(timezoneOffsetMs(instant, timeZone)).toBe(hours * 3_600_000);
  expect(getTimezoneOffsetHours(timeZone, instant)).toBe(hours);
});

test("an unknown zone stops who needs an exact instant, others get the phone's own clock", () => {
  expect(() => timezoneOffsetMs(JULY, "Europe/Nowhere")).toThrow("Europe/Nowhere");
  expect(getTimezoneOffsetHours("Europe/Nowhere", JULY)).toBe((0 - JULY.getTimezoneOffset()) / 60);
  expect(getCurrentMinutesInTimezone(JULY, "")).toBe(JULY.getHours() * 60);
});

test("places keep their time on a phone without time-zone data", () => {
  const zones = Object.values(COUNTRIES).flatMap(({ tz, cities }) => [tz, ...cities.flatMap((city) => city.tz ?? [])]);
  const hours = () => zones.map((zone) => [zone, getTimezoneOffsetHours(zone, JANUARY)]);
  // Has to be read before the data is taken away, as it is what the table is compared with.
  const known = hours();
  // Without parts each reading is NaN and throws, which leads to the table. Formatters that were
  // kept from earlier calls are reached too, since the method is replaced on their prototype.
  jest.spyOn(Intl.DateTimeFormat.prototype, "formatToParts").mockImplementation(() => []);
  expect(hours()).toEqual(known);
  expect(getTimezoneOffsetHours("Europe/London", JULY)).toBe(1);
});

// 31 March 2025 is a Monday, so the last Sunday is 31 - 1 = 30; 31 October is a Friday, which
// gives 31 - 5 = 26.
test.each([
  [new Date(2025, 2, 29, 23), false],
  [new Date(2025, 2, 30), true],
  [new Date(2025, 9, 25, 23), true],
  [new Date(2025, 9, 26), false],
])("European summer time on %s: %s", (date, expected) => {
  expect(isEuropeanDST(date)).toBe(expected);
});

test("the clock of a place far ahead has passed midnight", () => {
  // It is 01:30:59 there, and the seconds are dropped: 60 + 30 = 90.
  expect(getCurrentMinutesInTimezone(new Date("2025-07-15T18:30:59Z"), "Asia/Jakarta")).toBe(90);
});

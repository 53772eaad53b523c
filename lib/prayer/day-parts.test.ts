/*
 * Checks the clock arithmetic of day-parts: which adhkar are due, the middle and last third of a
 * night, and the text of a wait. The first tables work on fixed times, while the test of clock
 * changes takes its times from prayersAt.
 */
import { AMSTERDAM } from "@/tests/entries";
import { adhkarWindow, formatWait, nightOf } from "./day-parts";
import { CALC_METHODS } from "./methods";
import { prayersAt } from "./next-prayer";
import type { PrayerTimes } from "./times";

const MARCH: PrayerTimes = {
  fajr: "05:00",
  sunrise: "06:30",
  dhuhr: "12:30",
  asr: "15:45",
  maghrib: "18:00",
  isha: "19:30",
};

// The third column counts minutes from midnight: 300 is 05:00 and 945 is 15:45. In the last row
// the evening lasts 505 minutes, from 15:45 to 00:10, and at 00:05 only 500 have passed.
test.each([
  ["at the fajr minute the morning has begun", MARCH, 300, "morning"],
  ["at the sunrise minute it is over", MARCH, 390, null],
  ["at the asr minute the evening has begun", MARCH, 945, "evening"],
  ["at the maghrib minute it is over", MARCH, 1080, null],
  ["an evening that ends after midnight goes on until then", { ...MARCH, maghrib: "00:10" }, 5, "evening"],
])("time for adhkar: %s", (_why, times, now, expected) => {
  expect(adhkarWindow(times, now)).toBe(expected);
});

// From 18:01 to 05:00 is 659 minutes; half of that, 329.5, leads to 23:30 and a half, shown as
// 23:31.
test.each([
  ["a night over midnight", "18:00", "05:00", { middle: "23:30", lastThird: "01:20" }],
  ["half minutes, which go up", "18:01", "05:00", { middle: "23:31", lastThird: "01:20" }],
  ["a white night that begins after midnight", "00:04", "01:34", { middle: "00:49", lastThird: "01:04" }],
])("parts of %s", (_why, maghrib, fajr, expected) => {
  expect(nightOf({ ...MARCH, maghrib, fajr }, new Date("2026-03-10T12:00Z"), "Europe/Amsterdam")).toEqual(expected);
});

const CAIRO = { ...AMSTERDAM, lat: 30.0444, lng: 31.2357, tz: "Africa/Cairo" };

// Each row asks twice in one night. In the last one both moments read 23:30 in Cairo, an hour
// apart. In the third they fall on different dates, each with its own prayer times, hence the
// minute between them.
test.each([
  ["go forward during it", AMSTERDAM, "2026-03-28T22:00+01:00", "2026-03-29T00:30+01:00", "01:18 01:18"],
  ["are set back during it", AMSTERDAM, "2026-10-24T22:00+02:00", "2026-10-25T00:30+02:00", "02:28 02:28"],
  ["go forward at midnight", CAIRO, "2026-04-23T22:00+02:00", "2026-04-24T01:30+03:00", "01:46 01:45"],
  ["are set back at midnight", CAIRO, "2026-10-29T23:30+03:00", "2026-10-29T23:30+02:00", "00:54 00:54"],
])("the last third of a night is the same all through it when clocks %s", (_when, place, evening, night, expected) => {
  const shown = [evening, night].map((time) => {
    const now = new Date(time);
    return nightOf(prayersAt(now, place, CALC_METHODS[1]), now, place.tz).lastThird;
  });
  expect(shown.join(" ")).toBe(expected);
});

test.each([
  [45, "en", "45 min"],
  [60, "ar", "1h 0m"],
  [125, "nl", "2u 5m"],
] as const)("%i minutes to wait in %s", (minutes, language, expected) => {
  expect(formatWait(minutes, language)).toBe(expected);
});

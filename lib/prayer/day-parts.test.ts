import { adhkarWindow, formatWait, nightOf } from "./day-parts";
import type { PrayerTimes } from "./times";

const MARCH: PrayerTimes = {
  fajr: "05:00",
  sunrise: "06:30",
  dhuhr: "12:30",
  asr: "15:45",
  maghrib: "18:00",
  isha: "19:30",
};

test.each([
  ["at the fajr minute the morning has begun", MARCH, 300, "morning"],
  ["at the sunrise minute it is over", MARCH, 390, null],
  ["at the asr minute the evening has begun", MARCH, 945, "evening"],
  ["at the maghrib minute it is over", MARCH, 1080, null],
  ["an evening that ends after midnight goes on until then", { ...MARCH, maghrib: "00:10" }, 5, "evening"],
])("time for adhkar: %s", (_why, times, now, expected) => {
  expect(adhkarWindow(times, now)).toBe(expected);
});

test.each([
  ["a night over midnight", "18:00", "05:00", { middle: "23:30", lastThird: "01:20" }],
  ["half minutes, which go up", "18:01", "05:00", { middle: "23:31", lastThird: "01:20" }],
  ["a white night that begins after midnight", "00:04", "01:34", { middle: "00:49", lastThird: "01:04" }],
])("parts of %s", (_why, maghrib, fajr, expected) => {
  expect(nightOf({ ...MARCH, maghrib, fajr })).toEqual(expected);
});

test.each([
  [45, "en", "45 min"],
  [60, "ar", "1h 0m"],
  [125, "nl", "2u 5m"],
] as const)("%i minutes to wait in %s", (minutes, language, expected) => {
  expect(formatWait(minutes, language)).toBe(expected);
});

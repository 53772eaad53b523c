/*
 * Checks which prayer is next or last and how long it takes until then, above all where the clock
 * alone misleads: nights whose isha or maghrib falls after midnight, and nights in which the
 * clocks change. Most tables use fixed days, written as six times in a row; the summer nights are
 * calculated by prayersAt for Amsterdam.
 */
import { minutesOfClock } from "@/lib/calendar/dates";
import { AMSTERDAM } from "@/tests/entries";
import { findCalcMethod } from "./methods";
import {
  countdownTo,
  getNextPrayer,
  lastPrayerAt,
  minutesFromMidnight,
  minutesLeftUntil,
  minutesUntil,
  nextPrayerAt,
  prayersAt,
  timesToCome,
} from "./next-prayer";
import type { PrayerTimes } from "./times";

/**
 * The six times must stand in the order of the day, from fajr to isha.
 */
const times = (text: string): PrayerTimes => {
  const [fajr, sunrise, dhuhr, asr, maghrib, isha] = text.split(" ");
  return { fajr, sunrise, dhuhr, asr, maghrib, isha };
};

const MARCH = times("05:25 06:40 12:47 16:06 18:55 20:10");
const JUNE = times("03:06 05:18 13:42 18:07 22:06 00:18");
/**
 * Fajr and isha coincide here, so the order in which nextPrayerAt tries them decides: isha comes
 * first, and an equal wait doesn't replace it.
 */
const WHITE_NIGHT = times("01:42 05:18 13:42 18:07 22:06 01:42");
const ICELAND = times("01:30 02:55 13:30 18:23 00:04 01:30");
const MIDNIGHT_SUN = times("23:58 23:58 11:58 16:40 23:58 23:58");

// At 12:47 dhuhr itself is a full 1440 minutes away, which leaves asr, 199 minutes on.
test.each([
  ["before dawn", MARCH, "03:00", "fajr", 145],
  ["at the very minute the next one counts", MARCH, "12:47", "asr", 199],
  ["after the last one comes tomorrow's first", MARCH, "23:00", "fajr", 385],
  ["an isha after midnight belongs to the coming night", JUNE, "23:00", "isha", 78],
  ["midnight doesn't end that night", JUNE, "00:10", "isha", 8],
  ["after that isha comes fajr", JUNE, "00:18", "fajr", 168],
  ["isha closes the day before fajr begins one", WHITE_NIGHT, "23:00", "isha", 162],
  ["a sunset after midnight is still to come", ICELAND, "00:02", "maghrib", 2],
])("%s", (_why, day, clock, expected, minutesLeft) => {
  const now = minutesOfClock(clock);
  expect(nextPrayerAt(day, now)).toBe(expected);
  expect(minutesUntil(day[nextPrayerAt(day, now)], now)).toBe(minutesLeft);
});

// While either night's isha is ahead by the clock, prayersAt gives last night's. At 01:05 on 22
// May that one has just passed, so fajr comes next.
test.each([
  ["last night's isha is still to come", "2026-07-21T00:30", "isha 01:37"],
  ["once it has come, fajr is next", "2026-07-21T01:37", "fajr 01:47"],
  ["tonight's comes later by the clock, and isn't next for that", "2026-05-22T01:05", "fajr 01:37"],
  ["nor in the first night with an isha after midnight", "2026-05-10T00:01", "fajr 02:53"],
  ["in the last such night it isn't left out", "2026-08-05T00:02", "isha 00:04"],
])("after midnight in summer: %s", (_why, clock, expected) => {
  const now = new Date(`${clock}+02:00`);
  const day = prayersAt(now, AMSTERDAM, findCalcMethod("mwl")!);
  const next = getNextPrayer(day, now, AMSTERDAM.tz);
  expect(`${next} ${day[next]}`).toBe(expected);
});

// Cairo's clocks show 23:30 at both moments. Fajr, 05:45 by the clocks of noon, comes at 04:45 by
// the new ones, which is 02:45Z: 375 and 315 minutes away.
test("where clocks are set back at midnight, the hour that comes twice awaits the same fajr", () => {
  const shown = ["20:30Z", "21:30Z"].map((time) => {
    const now = new Date(`2026-10-29T${time}`);
    const { fajr } = timesToCome(times("05:45 07:09 12:39 15:47 18:09 19:29"), now, "Africa/Cairo");
    return [fajr, minutesLeftUntil(fajr, now, "Africa/Cairo")];
  });
  expect(shown).toEqual([
    ["04:45", 375],
    ["04:45", 315],
  ]);
});

test.each([
  ["sunrise is no prayer", MARCH, "07:00", "fajr"],
  ["at its own minute it counts", MARCH, "12:47", "dhuhr"],
  ["before fajr it is last night's isha", MARCH, "03:00", "isha"],
  ["before an isha after midnight it is still maghrib", JUNE, "00:10", "maghrib"],
])("the last prayer: %s", (_why, day, clock, expected) => {
  expect(lastPrayerAt(day, minutesOfClock(clock))).toBe(expected);
});

// 780 is 13:00.
test("a prayer without a time is passed over", () => {
  expect(nextPrayerAt({ fajr: "05:25", maghrib: "18:55" }, 780)).toBe("maghrib");
  expect(nextPrayerAt({}, 780)).toBe("fajr");
});

// In the last row the clock has 265 minutes to go from 01:00 to 05:25, but it skips an hour, which
// leaves 205.
test.each([
  ["after isha the day is done", MARCH, "2025-03-21T23:00+01:00", null],
  ["from midnight on it runs to fajr", MARCH, "2025-03-21T03:00+01:00", 145],
  ["in the evening it runs to an isha after midnight", JUNE, "2025-06-21T23:00+02:00", 78],
  ["after such an isha it runs to fajr", JUNE, "2025-06-21T00:20+02:00", 166],
  ["it is an hour shorter when the clocks go forward on the way", MARCH, "2025-03-30T01:00+01:00", 205],
])("countdown: %s", (_why, day, instant, expected) => {
  const now = new Date(instant);
  expect(countdownTo(getNextPrayer(day, now, "Europe/Amsterdam"), day, now, "Europe/Amsterdam")).toBe(expected);
});

test("the clock of the place decides, not that of the phone", () => {
  // It is 19:00 in Jakarta then, just past the maghrib of 18:55.
  expect(getNextPrayer(MARCH, new Date("2025-03-21T12:00:00Z"), "Asia/Jakarta")).toBe("isha");
});

// In the last row sunrise at 23:58 can't follow dhuhr at 11:58, so it moves back a day to -2, and
// fajr with it.
test.each([
  ["an ordinary day", MARCH, [325, 400, 767, 966, 1135, 1210]],
  ["isha after midnight", JUNE, [186, 318, 822, 1087, 1326, 1458]],
  ["maghrib after midnight too", ICELAND, [90, 175, 810, 1103, 1444, 1530]],
  ["a night that begins before midnight and has no length", MIDNIGHT_SUN, [-2, -2, 718, 1000, 1438, 1438]],
])("minutes from midnight on %s", (_what, day, expected) => {
  // Compares by position, so the order of the keys in the result counts too.
  expect(Object.values(minutesFromMidnight(day))).toEqual(expected);
});

/*
 * Follows activities of the weekly programme from their anchor to their place in the day.
 * programForDay is tested first, for offsets across midnight, unreadable times and weekdays, then
 * buildDailyTimeline, which merges its result with the prayers. The last test runs calculated
 * prayer times through the same line, for three cities and a whole year.
 */
import { noonOf } from "@/lib/calendar/dates";
import { CALC_METHODS } from "@/lib/prayer/methods";
import { calculatePrayerTimes, type PrayerTimes } from "@/lib/prayer/times";
import { dayOf } from "./calendar-grid";
import { buildDailyTimeline, type ProgramItem, programForDay } from "./programme";

const WINTER: PrayerTimes = {
  fajr: "05:10",
  sunrise: "07:00",
  dhuhr: "13:00",
  asr: "15:30",
  maghrib: "18:00",
  isha: "22:45",
};
const SUNDAY = 0;

/**
 * The id joins anchor and offset, such as "dhuhr0", so that an expected order can be written down
 * in ids alone.
 */
const item = (anchor: ProgramItem["anchor"], offsetMinutes: number, days: number[] = []): ProgramItem => ({
  id: `${anchor}${offsetMinutes}`,
  title: "Reading",
  anchor,
  offsetMinutes,
  days,
});

// Fajr at 05:10 is minute 310; 330 earlier is -20, which the clock shows as 23:40 on the day
// before. An isha at 00:18 counts as minute 1458, so 20 minutes before it is 1438, still 23:58 on
// the day itself.
test.each([
  [item("fajr", -30), WINTER, "4:40 on day 0"],
  [item("fajr", -330), WINTER, "23:40 on day -1"],
  [item("isha", 90), WINTER, "0:15 on day 1"],
  [item("fixed", 810), null, "13:30 on day 0"],
  // In Amsterdam's summer isha falls after midnight: it closes the day.
  [item("isha", -20), { ...WINTER, isha: "00:18" }, "23:58 on day 0"],
  [item("isha", 0), { ...WINTER, isha: "00:18" }, "0:18 on day 1"],
])("%j has its place", (planned, times, expected) => {
  const [{ hour, minute, dayOffset }] = programForDay([planned], SUNDAY, times);
  expect(`${hour}:${String(minute).padStart(2, "0")} on day ${dayOffset}`).toBe(expected);
});

// "9:30" lacks its leading zero and "24:00" goes past 23:59, so neither passes as a clock time.
test.each([
  ["no place to pray by", null],
  ["a time that doesn't read", { ...WINTER, asr: "9:30", fajr: "", maghrib: "24:00" }],
])("with %s, what hangs on it is left out", (_why, times) => {
  const items = [item("asr", 10), item("fajr", 10), item("maghrib", 10), item("fixed", 60)];
  expect(programForDay(items, SUNDAY, times).map(({ item: { anchor } }) => anchor)).toEqual(["fixed"]);
});

test("an activity comes on its weekdays, or every day when it names none", () => {
  const items = [item("fixed", 1, [5]), item("fixed", 2, [])];
  expect(programForDay(items, 5, null)).toHaveLength(2);
  // A fixed activity has its offset for minutes, so the 2 tells that the one without weekdays is
  // left.
  expect(programForDay(items, 4, null)).toEqual([expect.objectContaining({ minutes: 2 })]);
});

test("at the same minute the prayer comes before the activities, and those in the order of planning", () => {
  // 780 minutes is 13:00, the time of dhuhr, so three entries share that minute. Their order rests
  // on the stable sort and on the prayers being put in front of the activities before it.
  const items = [item("dhuhr", 0), item("fixed", 780), item("fajr", -330)];
  const line = buildDailyTimeline(WINTER, programForDay(items, SUNDAY, WINTER));
  expect(line.map((entry) => (entry.kind === "prayer" ? entry.prayer : entry.resolved.item.id))).toEqual([
    "fajr-330",
    "fajr",
    "dhuhr",
    "dhuhr0",
    "fixed780",
    "asr",
    "maghrib",
    "isha",
  ]);
  expect(buildDailyTimeline(null, [])).toEqual([]);
});

test.each([
  ["Amsterdam", 52.37, 4.9, "Europe/Amsterdam"],
  ["Tromsø", 69.65, 18.96, "Europe/Oslo"],
  ["Makkah", 21.42, 39.83, "Asia/Riyadh"],
])("in %s the day runs from fajr to isha in every month, by every method", (_city, lat, lng, tz) => {
  // The 21st lies at or next to both solstices, when the sun in Tromsø doesn't set or doesn't
  // rise.
  for (let month0 = 0; month0 < 12; month0++) {
    for (const method of CALC_METHODS) {
      const times = calculatePrayerTimes(noonOf(dayOf(2026, month0, 21)), lat, lng, method, tz);
      const prayers = buildDailyTimeline(times, []).map((entry) => entry.kind === "prayer" && entry.prayer);
      // A time that can't be read would be missing here, and an isha after midnight that wasn't
      // counted on past 1440 would come before fajr.
      expect(prayers).toEqual(["fajr", "dhuhr", "asr", "maghrib", "isha"]);
    }
  }
});

/*
 * Pins down which tips `tipsOfDay` picks, comparing their ids. The tests go through `idsOn`, whose
 * defaults are an ordinary Hijri date, no city, nobody excused and a family with its flags all
 * set. The Hijri date is given apart from the Gregorian day, so a test can pair a feast with any
 * weekday or season.
 */
import { tipsOfDay } from "./daily-tips";

const hijri = (month: number, day: number) => ({ month, day, year: 1447, monthName: "", monthNameAR: "" });
const WHOLE_FAMILY = { hasChildren: true, hasWeeklyGoals: true, isMarried: true };
/**
 * Noon without a zone is read as local time, so weekday and month are those of the written day
 * wherever the tests run.
 */
const idsOn = (day: string, date = hijri(5, 5), city = "", isExcused = false, family = WHOLE_FAMILY) =>
  tipsOfDay({ now: new Date(`${day}T12:00`), hijri: date, city, isExcused, family }).map(({ id }) => id);

test("an ordinary day has six tips, a Friday in winter on a white day fourteen", () => {
  expect(idsOn("2026-04-07")).toHaveLength(6);
  // Three Friday tips, the white day and three daily ones make seven; three for parenting, two for
  // the city and two for winter bring it to fourteen.
  expect(idsOn("2026-01-02", hijri(7, 14), "Amsterdam")).toHaveLength(14);
});

test.each([
  ["a white day in Ramadan, a Thursday in winter", "2026-01-08", hijri(9, 14)],
  ["the feast after Ramadan, a Thursday in winter", "2026-01-08", hijri(10, 1)],
  ["the feast of sacrifice, a Monday in winter", "2026-01-05", hijri(12, 10)],
  ["a white day that follows it, a Thursday in winter", "2026-01-08", hijri(12, 13)],
])("nothing asks to fast on %s", (_why, day, date) => {
  // The weekly fast, the white days and the short winter days have "fast" in their ids, so one
  // filter covers them.
  expect(idsOn(day, date).filter((id) => id.includes("fast"))).toEqual([]);
});

test("a woman who is excused keeps the tips that call neither to fasting nor to prayer", () => {
  const [all, hers] = [false, true].map((isExcused) => idsOn("2026-01-08", hijri(7, 14), "Amsterdam", isExcused));
  expect(all.filter((id) => !hers.includes(id))).toEqual([
    "sunnah_fasting",
    "white_days_fasting",
    "place_mosque",
    "season_short_fast",
    "season_long_night",
  ]);
});

// The expected ids fit a cycle of 14 tips. Twelve days after 1 January the third tip is
// `parent_praise` again; 31 December of a leap year lies 365 days on, and 365 = 26 × 14 + 1, so it
// starts one place further.
test.each([
  ["2026-01-01", ["parent_praise", "parent_play", "parent_duaa"]],
  ["2026-01-13", ["parent_spouse", "parent_listen", "parent_praise"]],
  ["2028-12-31", ["parent_play", "parent_duaa", "parent_teach"]],
])("on %s three parenting tips are due, and after the last comes the first", (day, expected) => {
  expect(idsOn(day).filter((id) => id.startsWith("parent"))).toEqual(expected);
});

test("nobody is told to thank a spouse or to hug a child that isn't there", () => {
  const alone = { hasChildren: false, hasWeeklyGoals: false, isMarried: false };
  const year = Array.from({ length: 14 }, (_, day) => `2026-01-${String(day + 1).padStart(2, "0")}`);
  const tips = year.flatMap((day) => idsOn(day, hijri(5, 5), "", false, alone).filter((id) => id.startsWith("parent")));
  expect([...new Set(tips)].sort()).toEqual(["parent_meal", "parent_patience", "parent_screen"]);
  // Three tips remain for this family, as many as a day shows, so a day with fewer would break the
  // count.
  expect(tips).toHaveLength(3 * 14);
});

test.each([
  ["2026-02-28", ["season_short_fast", "season_long_night"]],
  ["2026-03-01", []],
  ["2026-08-31", ["season_long_day"]],
  ["2026-12-01", ["season_short_fast", "season_long_night"]],
])("the season changes with the month: %s", (day, expected) => {
  expect(idsOn(day).filter((id) => id.startsWith("season"))).toEqual(expected);
});

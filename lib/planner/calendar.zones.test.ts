/*
 * Checks the planner's date handling against fixed dates: strict parsing, the Monday-based month
 * grid and the occasions of a Hijri day. The occasion tests name a Hijri day and weekday, and find
 * walks the real calendar to a date that has both. That date goes through getDayOccasions, and the
 * ids that come back are compared in order. This pins the order of the rules as well as their
 * conditions.
 */
import { getIslamicDate } from "@/lib/calendar/hijri";
import { buildMonthGrid, parseISODate, weekDatesFor } from "./calendar-grid";
import { getDayOccasions, isContentComplete } from "./day-occasions";

test.each([
  ["2024-02-29", true],
  ["2023-02-29", false],
  ["2024-13-01", false],
  ["2024-00-10", false],
  ["2024-04-31", false],
  ["0099-12-31", false],
  ["2024-1-05", false],
  [" 2024-01-05", false],
  ["2024-01-05\n", false],
  ["2024-01-05T00:00", false],
])("%j is a day: %s", (text, isDay) => {
  // A well-formed text isn't enough: 2024-04-31 has to give null, where a Date would roll over to
  // 1 May.
  expect(parseISODate(text)).toBe(isDay ? text : null);
});

test.each([
  [2021, 1, 4, "2021-02-01", "2021-02-28"],
  [2026, 1, 5, "2026-01-26", "2026-03-01"],
  [2026, 2, 6, "2026-02-23", "2026-04-05"],
  // The clocks change in both.
  [2026, 9, 5, "2026-09-28", "2026-11-01"],
  [2026, 10, 6, "2026-10-26", "2026-12-06"],
])("the grid of %d, month %d, has %d weeks without a gap", (year, month0, weeks, first, last) => {
  // The month counts from 0, so [2021, 1] is February 2021: 28 days from a Monday, which fill
  // exactly 4 weeks.
  const grid = buildMonthGrid(year, month0);
  const days = grid.flat();
  expect([grid.length, days[0], days.at(-1)]).toEqual([weeks, first, last]);
  // A day repeated at a clock change would leave the set smaller than weeks * 7.
  expect(new Set(days).size).toBe(weeks * 7);
});

test("a week begins on Monday", () => {
  // 9 March 2025 is a Sunday and belongs to the week that began six days earlier.
  expect(weekDatesFor("2025-03-09")).toEqual(weekDatesFor("2025-03-03"));
  expect(weekDatesFor("2025-03-10")[0]).toBe("2025-03-10");
});

/** The first day from 2024 on that is this one of the Hijri calendar; on a given weekday, when one is named. */
function find(day: number, month: number, weekday?: number): Date {
  // Half past eleven in the evening is after sunset, and the day must still be that of the phone's
  // calendar.
  const date = new Date(2024, 0, 1, 23, 30);
  for (;;) {
    const hijri = getIslamicDate(date);
    // Without a weekday the date is compared with itself and passes. The ?? matters, since SUNDAY
    // is 0.
    if (hijri.day === day && hijri.month === month && (weekday ?? date.getDay()) === date.getDay()) return date;
    date.setDate(date.getDate() + 1);
    // Ends the search when a combination doesn't occur, instead of looping forever.
    if (date.getFullYear() > 2090) throw new Error("There is no such day");
  }
}

/**
 * The numbers are those of Date.getDay(); the empty place skips Wednesday, 3.
 */
const [SUNDAY, MONDAY, TUESDAY, , THURSDAY, FRIDAY, SATURDAY] = [0, 1, 2, 3, 4, 5, 6];

test.each([
  [10, 1, FRIDAY, "jumuah ashura bidah-ashura", "sacred-months"],
  [12, 12, MONDAY, "tashreeq", "sacred-months"],
  [13, 12, SUNDAY, "tashreeq", "sacred-months"],
  [9, 12, THURSDAY, "thursday-fasting arafah", "sacred-months"],
  [1, 10, MONDAY, "eid-al-fitr", ""],
  [14, 8, THURSDAY, "thursday-fasting white-day", "shaban"],
  [15, 8, SATURDAY, "white-day bidah-mid-shaban", "shaban"],
  [27, 9, TUESDAY, "ramadan-last-ten laylat-al-qadr", "ramadan"],
  [28, 9, TUESDAY, "ramadan-last-ten", "ramadan"],
  [1, 1, TUESDAY, "muharram-first-ten bidah-hijri-new-year", "sacred-months"],
  [27, 7, TUESDAY, "bidah-isra-miraj", "sacred-months bidah-rajab"],
  [12, 3, TUESDAY, "bidah-mawlid", "bidah-mawlid-month"],
  [5, 2, TUESDAY, "", ""],
])("%d of month %d on weekday %d gives: %s; %s", (day, month, weekday, ofDay, ofMonth) => {
  const occasions = getDayOccasions(find(day, month, weekday));
  expect(occasions.day.map(({ id }) => id).join(" ")).toBe(ofDay);
  expect(occasions.month.map(({ id }) => id).join(" ")).toBe(ofMonth);
});

test("a woman who is excused isn't told to pray or fast, and still hears of the day", () => {
  // Thursday's fast falls away altogether, while 'Arafah stays without its advice to fast.
  const [arafah, ...others] = getDayOccasions(find(9, 12, THURSDAY), true).day;
  expect([arafah.id, arafah.fasting, others]).toEqual(["arafah", undefined, []]);
  expect(getDayOccasions(find(12, 12, MONDAY), true).day[0].fasting).toBe("prohibited");
  // Umm 'Atiyyah tells that she goes along to the feast.
  expect(getDayOccasions(find(10, 12, TUESDAY), true)).toEqual(getDayOccasions(find(10, 12, TUESDAY)));

  const [friday] = getDayOccasions(find(10, 1, FRIDAY), true).day;
  expect(friday.detail).toBeDefined();
  // Index 1 is the English text of each.
  const calls = [friday, arafah].flatMap(({ parentAction, preparation }) => [parentAction?.[1], preparation?.[1]]);
  expect(calls).toEqual([
    "Read Surah al-Kahf with the whole family",
    undefined,
    "Make much du'aa with the family",
    "Much du'aa",
  ]);
});

test("only what has something to tell is shown, with its collection in every proof", () => {
  const [friday, ashura, placeholder] = getDayOccasions(find(10, 1, FRIDAY)).day;
  expect([friday, ashura, placeholder].map(isContentComplete)).toEqual([true, true, false]);
  for (const { proofs } of [friday, ashura]) for (const text of proofs[0]) expect(text).toMatch(/^«.+» — .+$/);
  expect(placeholder).toEqual({
    id: "bidah-ashura",
    scope: "day",
    kind: "bidah",
    title: ["Innovaties rond Aashoera", "Innovations around Ashura", "بدع عاشوراء"],
    proofs: [],
  });
});

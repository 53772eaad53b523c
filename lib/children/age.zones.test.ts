/*
 * Holds the two ways of counting age to their own clocks: the spoken age follows the phone's
 * calendar, the programme's place follows UTC. Moments for the first are therefore built in local
 * time, and those for the second as distances from a birth at midnight UTC. That way the same
 * expectations hold whatever zone the tests run in.
 */
import { calculateAgeInWeeks, calendarAge, getWeekInYear, getYearKey } from "@/lib/children/age";

/**
 * A date with a time but no offset is read as local time, whereas a bare date would be midnight
 * UTC.
 */
const localMoment = (day: string, clock: string) => new Date(`${day}T${clock}`);

describe("calendar age turns at midnight of the phone's own day", () => {
  // For the leap-day child, February to February gives 12 months, less one because 28 comes before
  // 29: 11.
  test.each([
    ["the last evening before the first birthday", "2023-03-15", "2024-03-14", "23:59", { years: 0, months: 11 }],
    ["the first minute of the first birthday", "2023-03-15", "2024-03-15", "00:00", { years: 1, months: 0 }],
    ["a month over the turn of the year", "2023-12-20", "2024-01-20", "00:00", { years: 0, months: 1 }],
    ["no 31st in February", "2023-01-31", "2023-02-28", "12:00", { years: 0, months: 0 }],
    ["a leap-day child on 28 February", "2020-02-29", "2021-02-28", "12:00", { years: 0, months: 11 }],
    ["not born yet", "2024-06-01", "2024-01-20", "12:00", { years: 0, months: 0 }],
  ])("%s", (_when, birthDate, day, clock, age) => {
    expect(calendarAge(birthDate, localMoment(day, clock))).toEqual(age);
  });
});

describe("place in the weekly programme is the same in every time zone", () => {
  const BIRTH = "2023-03-15";
  const weeksLater = (weeks: number, ms = 0) => new Date(Date.parse(BIRTH) + weeks * 604_800_000 + ms);

  // At 60 weeks before birth the year is floor(-60 / 52) = -2, so the week is -60 + 104 + 1 = 45,
  // while the key stops at "Jaar -1".
  test.each([
    ["the moment of birth", weeksLater(0), "Jaar 0", 1],
    ["the last moment of the first week", weeksLater(1, -1), "Jaar 0", 1],
    ["the second week", weeksLater(1), "Jaar 0", 2],
    ["the last week of a programme year", weeksLater(51), "Jaar 0", 52],
    ["a programme year has 52 weeks, not 365 days", weeksLater(52), "Jaar 1", 1],
    ["the last week of pregnancy", weeksLater(0, -1), "Jaar -1", 52],
    ["long before birth", weeksLater(-60), "Jaar -1", 45],
    ["grown up", weeksLater(52 * 25), "Jaar 18", 1],
  ])("%s", (_when, at, yearKey, week) => {
    const { years, totalWeeks } = calculateAgeInWeeks(BIRTH, at);
    expect([getYearKey(years), getWeekInYear(totalWeeks, years)]).toEqual([yearKey, week]);
  });

  test("the rest of a year is split into months and weeks", () => {
    // 60 weeks leave 8 after one year; 8 / 4.33 gives 1 month, and the remaining 3.67 rounds down
    // to 3 weeks.
    expect(calculateAgeInWeeks(BIRTH, weeksLater(60))).toEqual({ years: 1, months: 1, weeks: 3, totalWeeks: 60 });
    expect(calculateAgeInWeeks(BIRTH, weeksLater(13))).toEqual({ years: 0, months: 3, weeks: 0, totalWeeks: 13 });
  });
});

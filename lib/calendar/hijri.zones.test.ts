/*
 * Checks the calculated Hijri calendar against known days, over a full cycle, around sunset and as
 * written text.
 */
import { formatHijriDate, getIslamicDate } from "./hijri";

/**
 * The cases below build their moments from the phone's clock, so maghrib has to be read in the
 * same zone.
 */
const PHONE_ZONE = Intl.DateTimeFormat().resolvedOptions().timeZone;

const hijri = (...given: Parameters<typeof getIslamicDate>) => {
  const { day, month, year } = getIslamicDate(...given);
  return [day, month, year];
};

// 1 March 2025 lies 236 days into 1446: 236 / 29.5 is 8, so it is day 1 of month 9. 16 June 2026
// lies 354 days into 1447, which would give month 13; the limit of 12 makes it the 30th of the
// last month.
test.each([
  [new Date(2024, 2, 10), [29, 8, 1445]],
  [new Date(2024, 2, 11), [1, 9, 1445]],
  [new Date(2025, 0, 1), [1, 7, 1446]],
  [new Date(2025, 1, 28, 23, 59), [29, 8, 1446]],
  [new Date(2025, 2, 1), [1, 9, 1446]],
  [new Date(2025, 5, 26), [29, 12, 1446]],
  [new Date(2025, 5, 27), [1, 1, 1447]],
  [new Date(2025, 11, 31), [11, 7, 1447]],
  [new Date(2026, 1, 18), [1, 9, 1447]],
  [new Date(2026, 5, 16), [30, 12, 1447]],
])("%s is the Hijri day, month and year %j", (date, expected) => {
  expect(hijri(date)).toEqual(expected);
});

// Thirty years have 19 × 354 + 11 × 355 = 10,631 days.
test("no day is skipped or given twice in a cycle of thirty years", () => {
  let [day, month, year] = hijri(new Date(2020, 0, 1));
  for (let later = 1; later <= 10_631; later++) {
    const next = hijri(new Date(2020, 0, 1 + later));
    // A month may end after 29 or 30 days, so two dates can follow; a skipped or repeated day
    // matches neither.
    const following = [[day + 1, month, year], month === 12 ? [1, 1, year + 1] : [1, month + 1, year]];
    expect(following).toContainEqual(next);
    [day, month, year] = next;
  }
});

describe("the date changes at sunset", () => {
  // With a sunset at 00:03, both 22:00 on 21 June and 00:02 on 22 June belong to 21 June. In
  // Jakarta 18:30 UTC is 01:30 on the 18th, well before 18:12, so that day counts without one
  // added.
  test.each([
    [
      "a minute before maghrib it is still the old day",
      new Date(2025, 1, 28, 18, 19),
      "18:20",
      PHONE_ZONE,
      [29, 8, 1446],
    ],
    ["with the minute of maghrib the new day begins", new Date(2025, 1, 28, 18, 20), "18:20", PHONE_ZONE, [1, 9, 1446]],
    ["over the end of the year", new Date(2025, 11, 31, 20), "16:35", PHONE_ZONE, [12, 7, 1447]],
    ["without a zone there is no clock to go by", new Date(2025, 1, 28, 20), "18:20", undefined, [29, 8, 1446]],
    [
      "a sunset after midnight leaves the evening alone",
      new Date(2025, 5, 21, 22),
      "00:03",
      PHONE_ZONE,
      [24, 12, 1446],
    ],
    [
      "midnight at a place far ahead doesn't bring the old day back",
      new Date("2026-02-17T18:30Z"),
      "18:12",
      "Asia/Jakarta",
      [1, 9, 1447],
    ],
    ["until that sunset the day before goes on", new Date(2025, 5, 22, 0, 2), "00:03", PHONE_ZONE, [24, 12, 1446]],
  ])("%s", (_why, date, maghrib, timeZone, expected) => {
    expect(hijri(date, maghrib, timeZone)).toEqual(expected);
  });
});

// The month's name follows the language alone, even where other figures are chosen.
test.each([
  ["en", undefined, "1 Ramadan 1446"],
  ["ar", undefined, "١ رمضان ١٤٤٦"],
  ["ar", "western", "1 رمضان 1446"],
  ["nl", "arabic", "١ Ramadan ١٤٤٦"],
])("in language %s with figures %s it reads %s", (language, numeralSystem, expected) => {
  expect(formatHijriDate(getIslamicDate(new Date(2025, 2, 1)), language, numeralSystem)).toBe(expected);
});

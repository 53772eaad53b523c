/*
 * Holds `dateLines` to one Friday evening in three languages: at 21:05 the Hijri day is still 29
 * Sha'baan, because `gregorianToHijri` changes it at midnight and knows no maghrib.
 */
import { dateLines } from "./date-lines";

const FRIDAY_EVENING = new Date(2025, 1, 28, 21, 5);

test.each([
  ["nl", "western", "29 Sha'baan 1446\u00a0H", "Vrijdag 28 februari 2025", "21:05"],
  ["en", "western", "29 Sha'baan 1446\u00a0H", "Friday 28 February 2025", "21:05"],
  ["ar", "arabic", "الجمعة ٢٩ شعبان ١٤٤٦\u00a0هـ", "الجمعة ٢٨ فبراير ٢٠٢٥", "٠٩:٠٥ م"],
] as const)(
  "the date in %s with %s figures stays that of the day after sunset",
  (language, system, hijri, gregorian, clock) => {
    expect(dateLines(FRIDAY_EVENING, language, system)).toEqual({ hijri, gregorian, clock });
  },
);

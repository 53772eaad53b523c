/*
 * Checks the page tables against known facts of the 604-page mushaf, using the real data. The
 * cases concentrate on borders: pages on which a quarter, juz or surah begins, and page numbers
 * just outside the book.
 */
import { SURAH_LIST } from "@/data/quran/surahs";
import {
  getEighthOfJuzForPage,
  getJuzForPage,
  getJuzStartPage,
  getPageOfVerse,
  getRubMarksForPage,
  getSajdasForPage,
  getSurahForPage,
  RUB_STARTS,
  TOTAL_PAGES,
} from "./tables";

const pages = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

describe("the tables of the mushaf", () => {
  it("has every verse, and no page with two quarters", () => {
    expect(TOTAL_PAGES).toBe(604);
    expect(SURAH_LIST.reduce((sum, { numberOfAyahs }) => sum + numberOfAyahs, 0)).toBe(6236);
    // If two of the 240 quarters (30 juz of 8) shared a page, the set would be smaller.
    expect(new Set(RUB_STARTS.map(({ page }) => page)).size).toBe(240);
  });

  it("counts a quarter from the page that it opens, else from the next", () => {
    // Each digit is the eighth of one page: the five 1s are pages 1 to 5, and page 6 is the first
    // to count as 2.
    expect(pages(1, 21).map(getEighthOfJuzForPage).join("")).toBe("111112233445556677788");
    expect(pages(582, 604).map(getEighthOfJuzForPage).join("")).toBe("11122333445556677788888");
    expect([0, 605].map(getEighthOfJuzForPage)).toEqual([0, 1]);
  });

  it.each([
    [62, 3, 4],
    [121, 6, 7],
    [201, 10, 11],
    [502, 25, 26],
  ])("page %i still belongs to juz %i, though the next one begins on it", (page, before, next) => {
    // The juz changes one page later than its start page, because that page still opens with
    // verses of the old one.
    expect(getJuzForPage(page)).toBe(before);
    expect(getJuzForPage(page + 1)).toBe(next);
    expect(getJuzStartPage(next)).toBe(page);
    expect(getRubMarksForPage(page)).toEqual([expect.objectContaining({ juz: next, eighthOfJuz: 1 })]);
  });

  it("names a page after the last surah that has begun by it", () => {
    // No surah has begun by page 0, so the first one is the fallback.
    expect([0, 1, 49, 50, 587, 604].map((page) => getSurahForPage(page).number)).toEqual([1, 1, 2, 3, 83, 114]);
  });

  it("finds the page of any verse", () => {
    expect(["1:1", "2:255", "4:1", "93:1", "114:6"].map(getPageOfVerse)).toEqual([1, 42, 77, 596, 604]);
    // Start pages in the surah list and those computed from the page starts must agree.
    expect(SURAH_LIST.every(({ number, startPage }) => getPageOfVerse(`${number}:1`) === startPage)).toBe(true);
    expect(getSajdasForPage(334)).toEqual([{ page: 334, verseKey: "22:18" }]);
    expect(getSajdasForPage(335)).toEqual([]);
  });
});

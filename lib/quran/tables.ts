import { PAGE_STARTS } from "@/data/quran/pages";
import { QUARTER_STARTS, SAJDA_VERSES } from "@/data/quran/quarters";
import { SURAH_LIST, type SurahInfo } from "@/data/quran/surahs";
import { verseOrder } from "./verses";

export const TOTAL_PAGES = PAGE_STARTS.length;

/** Where a quarter of a hizb begins. */
export type RubStart = { page: number; verseKey: string; rub: number; hizb: number; juz: number; eighthOfJuz: number };

export type SajdaMark = { page: number; verseKey: string };

const pageOrders = PAGE_STARTS.map(verseOrder);

export function getPageOfVerse(verseKey: string) {
  const order = verseOrder(verseKey);
  return pageOrders.findLastIndex((start) => start <= order) + 1;
}

export const RUB_STARTS: RubStart[] = QUARTER_STARTS.flat().map((verseKey, index) => ({
  page: getPageOfVerse(verseKey),
  verseKey,
  rub: index + 1,
  hizb: Math.floor(index / 4) + 1,
  juz: Math.floor(index / 8) + 1,
  eighthOfJuz: (index % 8) + 1,
}));

export const SAJDAS: SajdaMark[] = SAJDA_VERSES.map((verseKey) => ({ page: getPageOfVerse(verseKey), verseKey }));

/** A quarter that begins below the first line counts from the next page on. */
const quarterAtTopOf = (page: number) =>
  RUB_STARTS.findLast((rub) => rub.page < page || (rub.page === page && rub.verseKey === PAGE_STARTS[page - 1]));

/** Page 0 stands before every juz; beyond the last page nothing is known, which counts as the first. */
function numberAt(page: number, numberOf: (rub: RubStart) => number) {
  if (page === 0) return 0;
  const rub = page <= TOTAL_PAGES && quarterAtTopOf(page);
  return rub ? numberOf(rub) : 1;
}

export const getJuzForPage = (page: number) => numberAt(page, ({ juz }) => juz);

export const getEighthOfJuzForPage = (page: number) => numberAt(page, ({ eighthOfJuz }) => eighthOfJuz);

export const getRubMarksForPage = (page: number) => RUB_STARTS.filter((rub) => rub.page === page);

export const getJuzStartPage = (juz: number) => getPageOfVerse(QUARTER_STARTS[juz - 1][0]);

export const getSajdasForPage = (page: number) => SAJDAS.filter((sajda) => sajda.page === page);

/** The last surah that has begun by this page. */
export const getSurahForPage = (page: number): SurahInfo =>
  SURAH_LIST.findLast(({ startPage }) => startPage <= page) ?? SURAH_LIST[0];

export const findSurah = (number: number): SurahInfo | undefined => SURAH_LIST[number - 1];

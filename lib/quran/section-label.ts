import type { Texts } from "@/lib/i18n/tx";
import { getEighthOfJuzForPage, getJuzForPage, getRubMarksForPage, getSajdasForPage } from "./tables";

/** By quarter of the hizb. */
const QUARTERS: Texts[] = [
  ["Hizb", "Hizb", "الحزب"],
  ["Kwart hizb", "Quarter of Hizb", "ربع الحزب"],
  ["Helft hizb", "Half of Hizb", "نصف الحزب"],
  ["Driekwart hizb", "Three-quarters of Hizb", "ثلاثة أرباع الحزب"],
];

/** The section that a page is in, or that begins on it. */
export function sectionLabelForPage(page: number) {
  const [rub] = getRubMarksForPage(page);
  return {
    juz: rub?.juz ?? getJuzForPage(page),
    eighth: rub?.eighthOfJuz ?? getEighthOfJuzForPage(page),
    quarter: rub && { title: QUARTERS[(rub.rub - 1) % 4], hizb: rub.hizb },
    sajda: getSajdasForPage(page).length > 0,
  };
}

import type { SurahInfo } from "@/data/quran/surahs";
import type { MushafWord } from "./mushaf-page";
import { findSurah } from "./tables";
import { parseVerseKey } from "./verses";

/** A word and its place in the page's list. */
export type PlacedWord = { word: MushafWord; index: number };

export type PageLine =
  | { kind: "words"; words: PlacedWord[] }
  | { kind: "heading"; surah: SurahInfo }
  | { kind: "bismillah" }
  | { kind: "empty" };

const AL_FATIHA = 1;
const AT_TAWBA = 9;

/** The surah whose first verse begins with a line, if one does. */
function surahBegunBy({ word }: PlacedWord, before: PlacedWord | undefined): SurahInfo | undefined {
  if (word.verse_key === before?.word.verse_key) return undefined;
  const { surah, ayah } = parseVerseKey(word.verse_key);
  return ayah === 1 ? findSurah(surah) : undefined;
}

/** Every surah has its heading, however little room the page leaves for it. */
function beginningOf(surah: SurahInfo, free: number): PageLine[] {
  if (surah.number !== AT_TAWBA) return [{ kind: "heading", surah }, { kind: "bismillah" }];
  return free > 1 ? [{ kind: "heading", surah }, { kind: "empty" }] : [{ kind: "heading", surah }];
}

/** The lines of a page from top to bottom. */
export function linesOfPage(words: MushafWord[]): PageLine[] {
  const placed = words.map((word, index) => ({ word, index }));
  const numbers = [...new Set(words.map((word) => word.line_number))].sort((one, other) => one - other);

  return numbers.flatMap((number, place) => {
    const line = placed.filter(({ word }) => word.line_number === number);
    const surah = surahBegunBy(line[0], placed[line[0].index - 1]);
    const free = number - (numbers[place - 1] ?? 0) - 1;
    const isBlankAbove = place > 0 && free > 0;
    const above: PageLine[] =
      surah && surah.number !== AL_FATIHA ? beginningOf(surah, free) : isBlankAbove ? [{ kind: "empty" }] : [];
    return [...above, { kind: "words", words: line }];
  });
}

import { readFileSync } from "node:fs";
import path from "node:path";

export type Verse = {
  /** Of the Madani mushaf, on which the verse begins. */
  page: number;
  /** Surah and verse: "2:255". */
  key: string;
  surah: number;
  numberInSurah: number;
  /** From 1 to 6236 over the whole Quran. */
  number: number;
  /** In Uthmani spelling. */
  text: string;
  /** A published English rendering of the meaning. */
  english: string;
};

let verses: Verse[] | null = null;

/** The whole Quran, read from its file when somebody first asks for a verse. */
export function allVerses(): Verse[] {
  verses ??= readFileSync(path.join(__dirname, "verses.tsv"), "utf8")
    .trimEnd()
    .split("\n")
    .map((line, place) => {
      const [page, key, text, english] = line.split("\t");
      const [surah, numberInSurah] = key.split(":").map(Number);
      return { page: Number(page), key, surah, numberInSurah, number: place + 1, text, english };
    });
  return verses;
}

export const versesOfPage = (page: number) => allVerses().filter((verse) => verse.page === page);

export const findVerse = (key: string) => allVerses().find((verse) => verse.key === key);

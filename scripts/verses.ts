/*
 * Prints one verse with its words numbered, or replaces the place marks in a folder's TypeScript
 * files with the verses themselves. Both ways go through wordsOf, so the printed numbers are the
 * ones that a mark's word range counts by. For a folder, each match of PLACE goes to quote, which
 * picks some words, one verse or several.
 */
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import path from "node:path";
import { toArabicDigits } from "@/lib/i18n/numerals";
import { findVerse } from "@/server/groups/quran/verses";

const usage = `npx tsx scripts/verses.ts 13:28         shows a verse with its words numbered
npx tsx scripts/verses.ts data/guides   writes the verses whose places stand in these files:
  ⟦13:28⟧ a verse   ⟦13:28 7-11⟧ some of its words   ⟦112:1-4⟧ several, with their numbers`;

const PLACE = /⟦(\d+):(\d+)(?:-(\d+))?(?: (\d+)(?:-(\d+))?)?⟧/g;

/** Without the marks of sections and prostrations. */
function wordsOf(place: string): string[] {
  const verse = findVerse(place);
  if (!verse) throw new Error(`There is no verse ${place}.`);
  return verse.text
    .replace(/[\u06de\u06e9]/g, "")
    .trim()
    .split(/\s+/);
}

/**
 * Counts from 1 and includes both ends: 7-11 becomes slice(6, 11), which is five words. A slice
 * past the end would quietly come out shorter, hence the check before it.
 */
function someWords(place: string, from: number, to: number): string {
  const words = wordsOf(place);
  if (to > words.length) throw new Error(`${place} has ${words.length} words.`);
  // A sign to pause says nothing where the quotation ends.
  return words
    .slice(from - 1, to)
    .join(" ")
    .replace(/[\u06d6-\u06db]+$/, "");
}

/**
 * Groups that the mark leaves out arrive as undefined, so "⟦13:28 7⟧" has from "7", and to takes
 * the same value: one word.
 */
function quote(surah: string, first: string, last?: string, from?: string, to = from): string {
  if (from) return someWords(`${surah}:${first}`, Number(from), Number(to));
  if (!last) return wordsOf(`${surah}:${first}`).join(" ");
  // For 112:1-4 the length is 4 - 1 + 1 = 4, and the numbers are 1, 2, 3 and 4.
  const numbers = Array.from({ length: Number(last) - Number(first) + 1 }, (_, index) => Number(first) + index);
  return numbers.map((number) => `${wordsOf(`${surah}:${number}`).join(" ")} (${toArabicDigits(number)})`).join(" ");
}

function writeVerses(folder: string) {
  for (const name of readdirSync(folder, { recursive: true, encoding: "utf8" })) {
    if (!name.endsWith(".ts")) continue;
    const file = path.join(folder, name);
    const text = readFileSync(file, "utf8");
    const written = text.replace(PLACE, (_, surah, first, last, from, to) => quote(surah, first, last, from, to));
    // A written mark is gone from the text, so a second run leaves the file alone.
    if (written === text) continue;
    writeFileSync(file, written);
    console.log(`Written in ${file}`);
  }
}

const [target] = process.argv.slice(2);
if (!target) console.log(usage);
else if (/^\d+:\d+$/.test(target))
  console.log(
    wordsOf(target)
      .map((word, index) => `${index + 1} ${word}`)
      .join("\n"),
  );
else writeVerses(target);

import { readdirSync, readFileSync } from "node:fs";
import path from "node:path";
import { toWesternDigits } from "@/lib/i18n/numerals";
import { allVerses } from "@/server/groups/quran/verses";
import { FITRAH_GUIDE } from "./guides/fitrah";
import { SURAH_LIST } from "./quran/surahs";

const MARKS = /[\u0610-\u061a\u0640\u064b-\u065f\u0670\u06d6-\u06ed\u08d3-\u08ff]/g;
const letters = (text: string) => ` ${text.replace(MARKS, "").replace(/\s+/g, " ").trim()} `;

/** The number of a verse, after it in brackets or in the sign that ends it. */
const NUMBER = /\([٠-٩\d]+\)|۝[٠-٩]*/g;

/** Whether a quotation stands in these verses. Dots in it say that words are left out, a bullet or star parts two verses. */
const standsIn = (verses: string, quotation: string) =>
  quotation
    .replace(NUMBER, "")
    .split(/\.{3}|…|•|\*/)
    .every((part) => verses.includes(letters(part)));

/** What stands between the brackets of a verse, unless it is a translation, and whatever holds this letter, which only the Quran's spelling has. */
const QUOTED =
  /﴿([^﴾a-z]+)﴾|([\u0621-\u064a\u064b-\u065f\u0670-\u06d3\u06d6-\u06ed\u08d3-\u08ff ]*ٱ[\u0621-\u064a\u064b-\u065f\u0670-\u06d3\u06d6-\u06ed\u08d3-\u08ff ]*)/g;

const files = [__dirname, path.join(__dirname, "../server/groups/misconceptions")].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((name) => name.endsWith(".ts") && !name.endsWith(".test.ts"))
    .map((name) => path.join(folder, name)),
);

test("every quoted verse stands in the Quran", () => {
  const quran = letters(
    allVerses()
      .map((verse) => verse.text)
      .join(" "),
  );
  const quotations = files.flatMap((file) =>
    [...readFileSync(file, "utf8").matchAll(QUOTED)].map(([, bracketed, bare]) => ({
      file,
      words: bracketed ?? bare,
    })),
  );
  expect(quotations.length).toBeGreaterThan(90);
  expect(quotations.filter(({ words }) => !standsIn(quran, words))).toEqual([]);
});

const PLACED = /﴿([^﴾]+)﴾ +\[([^:\]]+): ([٠-٩\d]+)(?: ?[-–ـ] ?([٠-٩\d]+))?\]/g;

/** The verses of a place such as "البقرة: ١٥٣" or "الرحمن: ١-٤". */
function versesAt(surahName: string, first: string, last = first) {
  const surah = SURAH_LIST.find(({ name }) => name === surahName.replace("سورة ", ""))?.number;
  const [from, to] = [first, last].map((number) => Number(toWesternDigits(number)));
  const verses = allVerses().filter((verse) => verse.surah === surah);
  return letters(
    verses
      .slice(from - 1, to)
      .map((verse) => verse.text)
      .join(" "),
  );
}

test("a verse stands where its source says", () => {
  const written = files.flatMap((file) => [...readFileSync(file, "utf8").matchAll(PLACED)]);
  const daleels = FITRAH_GUIDE.ageGroups
    .flatMap((group) => group.heartActions)
    .flatMap(({ daleel, sources = [] }) => {
      const [source] = sources;
      if (typeof daleel !== "object" || source?.type !== "quran") return [];
      return [...`﴿${daleel.ar}﴾ [${source.ar}]`.matchAll(PLACED)];
    });
  expect(daleels.length).toBeGreaterThan(3);
  const misplaced = [...written, ...daleels].filter(
    ([, words, surah, first, last]) => !standsIn(versesAt(surah, first, last), words),
  );
  expect(misplaced.map(([quotation]) => quotation)).toEqual([]);
});

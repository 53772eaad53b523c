/*
 * Checks the search from the typed query to the sorted hits and their snippets. Each content
 * string becomes the only chapter of its own book, numbered from 1, and `found` writes the hits as
 * "book: count" in their order, so one row tests matching, counting and sorting together.
 */
import { chaptersToSearch, countWords, isQuery, type SearchedChapter, searchChapters } from "./search";

const chapters = (...contents: string[]): SearchedChapter[] =>
  contents.flatMap((content, index) =>
    chaptersToSearch({ id: index + 1, chapters: [{ title: "", sections: [{ content }] }] } as never),
  );
const found = (query: string, ...contents: string[]) =>
  searchChapters(chapters(...contents), query).map(({ bookId, matchCount }) => `${bookId}: ${matchCount}`);

test.each([
  ["typed without vowel marks", "الرحمن", ["﴿ٱلرَّحۡمَٰنُ﴾ عَلَّمَ"], ["1: 1"]],
  [
    "of a verse, typed as people write them",
    "الصالحات آمنوا الصلاة هداهم",
    ["﴿ءَامَنُواْ وَعَمِلُواْ ٱلصَّـٰلِحَٰتِ﴾ ﴿ٱلصَّلَوٰةَ﴾ ﴿هَدَىٰهُمۡ﴾ الصلاة", "امنوا"],
    ["1: 5"],
  ],
  ["typed without hamza and madda", "ابراهيم القران", ["إبراهيم قرأ القرآن"], ["1: 2"]],
  ["typed with them", "رَحمة", ["رحمة", "رَحْمَة"], ["1: 1", "2: 1"]],
  ["every word has to be there, one-letter words aside", "بيت و ولد", ["بيت", "ولد في بيت"], ["2: 2"]],
  ["only one-letter words", "و ب", ["و ب"], []],
  ["in capitals", "QR", ["qr code"], ["1: 1"]],
  ["the one with most of them first", "ماء", ["ماء", "ماء وماء"], ["2: 2", "1: 1"]],
  ["occurrences don't overlap", "اا", ["اااا"], ["1: 2"]],
  ["signs of a pattern are plain signs", "a.c (", ["abc (", "a.c ( d"], ["2: 1"]],
])("a search for words %s", (_why, query, contents, expected) => {
  // Counts of all words are added up: "بيت" and "ولد" once each give 2. The search goes on behind
  // a match, so four letters hold a pair twice, not three times.
  expect(found(query, ...contents)).toEqual(expected);
});

test("a result shows what stands around the first word", () => {
  const far = `${"س ".repeat(30)}كلمة${" ص".repeat(80)}`;
  // Both chapters match once, and a stable sort leaves them in the order given. The word in `far`
  // has 60 characters before it and 160 behind, so both ends are cut.
  const [near, cut] = searchChapters(chapters("كَلِمة هنا", far), "كلمة");
  expect(near.snippet).toBe("كلمة هنا");
  expect(searchChapters(chapters("القُرآن"), "القران")[0].snippet).toBe("القرآن");
  const [inVerse] = searchChapters(chapters(`${"س ".repeat(30)}ٱلۡكِتَٰبِ`), "الكتاب");
  expect(inVerse.snippet).toMatch(/^\.\.\..{40}الكتب$/);
  expect(cut.snippet).toMatch(/^\.\.\..{40}كلمة.{100}\.\.\.$/);
});

test("no more than fifty results, and words are counted as they are written", () => {
  const many = chapters(...Array.from({ length: 51 }, () => "كلمة واحدة"));
  expect(searchChapters(many, "كلمة")).toHaveLength(50);
  expect(countWords(many)).toBe(102);
  // The space is trimmed and the vowel mark removed, which leaves one letter in each of the first
  // two.
  expect([isQuery("ب "), isQuery("بَ"), isQuery("بي")]).toEqual([false, false, true]);
});

/*
 * Runs over the real built-in books: their chapters must agree with the index, and known long
 * texts must fold into groups of fixed sizes. Both tables of cases load a book through `read`, and
 * so by way of `ALL_BOOKS`. The expected sizes hang on the book data as much as on `foldText`: one
 * paragraph more or less shifts them.
 */
import { BOOK_INDEX } from "@/data/books/heads";
import type { Book } from "@/data/books/types";
import { ALL_BOOKS, BOOK_IDS } from "./all-books";
import { foldText, LONGEST_TEXT, listedChapters } from "./reading";

const read = (id: number) => ALL_BOOKS[id].load() as Promise<Book>;

test.each(BOOK_IDS)("book %i is whole", async (id) => {
  const { chapters } = await read(id);
  // Each chapter of books 1 to 26 needs at least one section with both Dutch and English; from 27
  // on no section may have both.
  const isInArabicAlone = id > 26;
  // The index is read by place, so book 27 has to stand at place 26. `total_chapters` counts only
  // where `chapters` is null or undefined.
  expect(chapters).toHaveLength(BOOK_INDEX[id - 1].chapters ?? BOOK_INDEX[id - 1].total_chapters);
  // The table of contents leaves out a chapter with hardly any text.
  expect(listedChapters({ chapters })).toHaveLength(chapters.length);
  for (const { title, sections } of chapters) {
    expect(title.length).toBeLessThanOrEqual(80);
    // The fixed words that open a chapter may be left to the translator.
    expect(sections.some(({ content_nl, content_en }) => content_nl && content_en)).toBe(!isInArabicAlone);
  }
});

/** How many paragraphs stand in each group into which the reader folds a long text. */
test.each<[number, number, number[], number?, ("content" | "content_nl" | "content_en")?]>([
  [5, 1, [3, 3, 3], 3],
  [5, 1, [4], 5],
  [8, 1, [5, 4], 1],
  [8, 1, [5, 4, 5], 1, "content_nl"],
  [8, 2, [5, 5, 5], 5],
  [8, 2, [5, 3], 5, "content_nl"],
  [9, 2, [5, 2], 2, "content_nl"],
  [9, 2, [5, 2], 2, "content_en"],
  [10, 0, [5, 5, 5, 2], 1, "content_nl"],
  [10, 0, [5, 4, 6, 2], 1, "content_en"],
  [10, 0, [5], 3, "content_nl"],
  [11, 0, [5, 5, 5, 5, 3]],
  [12, 0, [5, 3]],
  [12, 1, [5, 4], 0, "content_nl"],
  [12, 2, [5, 1]],
  [13, 0, [5, 5, 5, 4]],
  [15, 0, [3, 6, 5, 1]],
  [15, 0, [5, 5, 5, 5], 0, "content_nl"],
  [16, 0, [3, 6, 5, 5, 5, 5, 5, 5, 5, 5, 1]],
  [17, 0, [5, 5, 3, 6, 1]],
  [17, 0, Array(9).fill(5), 0, "content_nl"],
  [18, 0, [5, 1, 6, 1]],
  [18, 0, [5, 5, 5, 2], 0, "content_nl"],
  [18, 1, [2, 2, 4, 3], 0, "content_nl"],
  [18, 2, [3, 6, 1, 6, ...Array(18).fill(5), 3], 0, "content_nl"],
  [19, 2, [3, 6, 5, 5, 3], 0, "content_nl"],
  [19, 3, [...Array(12).fill(5), 3, 6, 1, 3, 5, 6, ...Array(8).fill(5), 1], 0, "content_nl"],
  [20, 0, [2, 6, 3, 6, 5]],
  [21, 0, [5, 5, 5, 5, 5, 5, 5, 5, 5, 4]],
  [21, 0, [5, 5, 3], 0, "content_nl"],
  [22, 0, [4, 6, 5, 1]],
  [22, 1, [1, 6, 5, 5, 1], 0, "content_nl"],
  [23, 0, [4, 6, 5, 5, 5, 5, 5, 1], 0, "content_nl"],
  [23, 1, [5, 4]],
  [24, 0, [5, 5]],
  [24, 0, [5, 5, 5, 5, 2], 0, "content_nl"],
  [26, 0, [5, 5, 5, 5, 5, 1, 6, 5, 1]],
  [26, 0, [5, 5, 5, 4], 0, "content_nl"],
  [27, 2, [2, 2, 4, 2, 3]],
  [28, 1, [5, 5]],
  [29, 0, [5, 4, 6]],
  [38, 0, [5, 5, 5, 4, 6, 1, 1]],
  [40, 0, [5, 3]],
  [41, 0, [5, 5, 1, 2, 1]],
  [46, 1, [5, 5, 5, 4]],
  [46, 2, [5, 5, 5, 3]],
  [47, 0, [3, ...Array(11).fill(2), 6, ...Array(13).fill(5), 1]],
  [48, 0, [2, 1, 3, 2, 3, 2, 4, 4, 6, 1, 4, 3, 6, 2, 3, 3, 3, 2, 6, ...Array(13).fill(5), 3]],
  [49, 0, [5, 5, 5, 5, 1, 6, 5, 5, 5, 5, 5, 5, 5, 1, 6, 5, 5, 5, 5, 5, 5, 1, 1, 6, 2, 6]],
])("book %i, chapter %i folds", async (id, chapter, groups, section = 0, field = "content") => {
  const text = (await read(id)).chapters[chapter].sections[section][field]!;
  // `foldText` itself doesn't look at the length, so this makes sure that the row is about a text
  // over the limit.
  expect(text.length).toBeGreaterThan(LONGEST_TEXT);
  // A group of 6 is a heading, which isn't counted, and five paragraphs. A smaller one was ended
  // by the next heading or by the end of the text.
  expect(foldText(text).map((group) => group.length)).toEqual(groups);
});

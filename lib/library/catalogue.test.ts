/*
 * Checks how books are grouped under headings, which one a week gets, and how covers fill a
 * window. The sections are counted over the real index, so another built-in book changes those
 * numbers.
 */
import { BOOK_INDEX } from "@/data/books/heads";
import type { BookIndexEntry } from "@/data/books/types";
import { bookOfTheWeek, gridFor, librarySections } from "./catalogue";

const serverBook = (id: number, category: string): BookIndexEntry => ({ ...BOOK_INDEX[0], id, category });

test("a category of its own stands behind the ten, and books without one in the last", () => {
  const sections = librarySections([...BOOK_INDEX, serverBook(50, "البيت"), serverBook(51, "")], "en");
  expect(sections.map(({ heading, books }) => `${heading} ${books.length}`)).toEqual([
    "Guidances (Hidayat) 4",
    "Self-Leadership 6",
    "Fitrah (Innate Nature) 1",
    "Tawheed (Oneness of Allaah) 1",
    "Nasiha (Advice) 1",
    "Educational Methods 1",
    "Marriage 8",
    "Child Upbringing 25",
    "Da'wah (Invitation) 1",
    "Universal Laws 1",
    "البيت 1",
    "أخرى 1",
  ]);
});

test.each([
  ["2024-12-31", 49, undefined],
  ["2025-01-07", 49, 1],
  ["2025-01-08", 49, 2],
  ["2025-12-17", 49, 2],
  ["2025-12-17", 52, 51],
])("on %s, of %i books, the one of the week", (today, count, id) => {
  const books = Array.from({ length: count }, (_, place) => serverBook(place + 1, ""));
  // 2025-12-17 is 350 days after the first week began, so week 50: of 49 books that is place 1, of
  // 52 place 50. The day before the start gives place -1, where no book stands.
  expect(bookOfTheWeek(books, today)?.id).toBe(id);
});

test.each([
  [360, 800, 2, 156],
  [1280, 800, 4, 300],
  [800, 1280, 3, 245.3],
])("a window of %i by %i has %i covers side by side", (width, height, columns, cardWidth) => {
  // For 800 by 1280: 768 wide, at most 320 a card, so 3 columns of (768 - 32) / 3.
  const grid = gridFor(width - 32, height);
  expect([grid.columns, Math.round(grid.cardWidth * 10) / 10]).toEqual([columns, cardWidth]);
});

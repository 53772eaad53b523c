/*
 * Joins the heads of the built-in books, which are loaded with this module, to their texts, which
 * are modules of their own. For each head a reader is handed to `createLargeContent` under the
 * book's id; a text is imported only when that reader runs.
 */
import { BOOK_HEADS } from "@/data/books/heads";
import type { Book, BookText } from "@/data/books/types";
import { createLargeContent, type LargeContent } from "@/lib/store/large-content";

/**
 * Paths written out in full let a bundler see each module at build time. The keys have to cover
 * the ids in `BOOK_HEADS`: without an entry here, reading that book rejects.
 */
const TEXTS: Record<number, () => Promise<{ default: BookText }>> = {
  1: () => import("@/data/books/1"),
  2: () => import("@/data/books/2"),
  3: () => import("@/data/books/3"),
  4: () => import("@/data/books/4"),
  5: () => import("@/data/books/5"),
  6: () => import("@/data/books/6"),
  7: () => import("@/data/books/7"),
  8: () => import("@/data/books/8"),
  9: () => import("@/data/books/9"),
  10: () => import("@/data/books/10"),
  11: () => import("@/data/books/11"),
  12: () => import("@/data/books/12"),
  13: () => import("@/data/books/13"),
  14: () => import("@/data/books/14"),
  15: () => import("@/data/books/15"),
  16: () => import("@/data/books/16"),
  17: () => import("@/data/books/17"),
  18: () => import("@/data/books/18"),
  19: () => import("@/data/books/19"),
  20: () => import("@/data/books/20"),
  21: () => import("@/data/books/21"),
  22: () => import("@/data/books/22"),
  23: () => import("@/data/books/23"),
  24: () => import("@/data/books/24"),
  25: () => import("@/data/books/25"),
  26: () => import("@/data/books/26"),
  27: () => import("@/data/books/27"),
  28: () => import("@/data/books/28"),
  29: () => import("@/data/books/29"),
  30: () => import("@/data/books/30"),
  31: () => import("@/data/books/31"),
  32: () => import("@/data/books/32"),
  33: () => import("@/data/books/33"),
  34: () => import("@/data/books/34"),
  35: () => import("@/data/books/35"),
  36: () => import("@/data/books/36"),
  37: () => import("@/data/books/37"),
  38: () => import("@/data/books/38"),
  39: () => import("@/data/books/39"),
  40: () => import("@/data/books/40"),
  41: () => import("@/data/books/41"),
  42: () => import("@/data/books/42"),
  43: () => import("@/data/books/43"),
  44: () => import("@/data/books/44"),
  45: () => import("@/data/books/45"),
  46: () => import("@/data/books/46"),
  47: () => import("@/data/books/47"),
  48: () => import("@/data/books/48"),
  49: () => import("@/data/books/49"),
};

/** The built-in books by id, each read when somebody first opens it. */
export const ALL_BOOKS: Record<number, LargeContent<Book | null>> = Object.fromEntries(
  BOOK_HEADS.map((head) => {
    // The text is spread behind the head, so its value wins where both have a field. A failed
    // import rejects the promise of this reader.
    const read = async () => ({ ...head, ...(await TEXTS[head.id]()).default });
    return [head.id, createLargeContent<Book | null>(read)];
  }),
);

/**
 * These keep the order of `BOOK_HEADS`, whereas the integer keys of `ALL_BOOKS` are listed in
 * ascending order.
 */
export const BOOK_IDS = BOOK_HEADS.map(({ id }) => id);

import type { Book, BookChapter, BookIndexEntry, BookSection } from "@/data/books/types";
import type { Language } from "@/lib/i18n/tx";

type Titled = Pick<BookIndexEntry, "title_ar" | "title_en" | "title_nl">;

export const bookTitle = (book: Titled, language: Language) =>
  ({ ar: book.title_ar, en: book.title_en, nl: book.title_nl })[language];

/** What a chapter or section itself has in a language; empty when it must be translated. */
export function ownText(part: object, field: "title" | "content", language: Language): string {
  const texts = part as Record<string, string | undefined>;
  return texts[language === "ar" ? field : `${field}_${language}`] ?? "";
}

/** Chapter titles are never translated on demand. */
export const chapterTitle = (chapter: BookChapter, language: Language) =>
  ownText(chapter, "title", language) || chapter.title || "";

/** Shorter ones are title pages and the like, which no list shows. */
const SHORTEST_CHAPTER = 100;

const lengthInArabic = ({ sections }: BookChapter) =>
  (sections ?? []).reduce((sum, { content }) => sum + (content?.length ?? 0), 0);

export type ListedChapter = { chapter: BookChapter /** Its place in the book, from 0. */; index: number };

/** The chapters of the table of contents, through which "previous" and "next" lead as well. */
export const listedChapters = (book: Pick<Book, "chapters"> | null | undefined): ListedChapter[] =>
  (book?.chapters ?? [])
    .map((chapter, index) => ({ chapter, index }))
    .filter(({ chapter }) => lengthInArabic(chapter) > SHORTEST_CHAPTER);

/** Where "previous" and "next" lead. A chapter that no list shows stands before the first one that does. */
export function neighboursOf(chapters: ListedChapter[], index: number) {
  const place = chapters.findIndex((listed) => listed.index === index);
  return { previous: chapters[place - 1]?.index, next: chapters[place + 1]?.index };
}

/** A longer text is folded. */
export const LONGEST_TEXT = 1500;

/** A short section with an Arabic text has a title only when it has an Arabic one. */
export const showsTitle = ({ title, content }: BookSection, shownText: string) =>
  shownText.length > LONGEST_TEXT || Boolean(title) || !content;

const GROUP_SIZE = 5;
const LONGEST_LABEL = 60;

const isHeading = (line: string) =>
  (line.length < 80 && /[:؟]$/.test(line)) || (line.length < 100 && line.startsWith("▪"));

export const paragraphsOf = (text: string) => text.split(/[\r\n]+/).filter((line) => line.trim());

/** Splits a long text into groups of up to five paragraphs. A heading begins a group of its own, and isn't counted in it. */
export function foldText(text: string): string[][] {
  const groups: string[][] = [];
  let group: string[] = [];
  let counted = 0;
  const close = () => {
    if (group.length > 0) groups.push(group);
    group = [];
    counted = 0;
  };
  for (const line of paragraphsOf(text)) {
    if (isHeading(line) && group.length > 0) {
      close();
      group.push(line);
      continue;
    }
    group.push(line);
    counted++;
    if (counted === GROUP_SIZE) close();
  }
  close();
  return groups;
}

/** A verse, or what else is quoted, that doesn't end any more. */
const TORN_QUOTATION = /(?:﴿[^﴾]*|«[^»]*|“[^”]*)$/;

/** The first line of a group. A long one ends before a quotation that follows other words, else after a whole word. */
export function groupLabel([first]: string[]) {
  if (first.length <= LONGEST_LABEL) return first;
  const start = first.slice(0, LONGEST_LABEL);
  const words = first[LONGEST_LABEL] === " " ? start : start.replace(/\s+\S*$/, "");
  const lead = start.replace(TORN_QUOTATION, "");
  return `${(lead && lead !== start ? lead : words).replace(/[\s:،,.]+$/, "")}...`;
}

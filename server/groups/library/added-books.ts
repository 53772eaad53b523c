import type { Book, BookChapter } from "@/data/books/types";
import { toArabicDigits } from "@/lib/i18n/numerals";
import { keep } from "../../records";

/** What the people who run the service added to the library. */
export const addedBooks = keep<Book[]>("addedBooks", []);

/** The library lists a chapter only when it is longer than this. */
const SHORT_CHAPTER = 100;
/** The first paragraph of a chapter is its title when it is one line of at most so many letters. */
const LONGEST_TITLE = 100;

const BETWEEN_PARAGRAPHS = /\n[^\S\n]*\n\s*/;
const BETWEEN_CHAPTERS = /\n[^\S\n]*\n[^\S\n]*\n\s*/;

type Part = { title?: string; paragraphs: string[] };

function partOf(text: string): Part {
  const paragraphs = text.split(BETWEEN_PARAGRAPHS).filter(Boolean);
  const [first, ...rest] = paragraphs;
  const isTitle = rest.length > 0 && first.length <= LONGEST_TITLE && !first.includes("\n");
  return isTitle ? { title: first, paragraphs: rest } : { paragraphs };
}

const textOf = ({ paragraphs }: Part) => paragraphs.join("\n\n");
const isShort = (part: Part) => textOf(part).length <= SHORT_CHAPTER;

/** Two parts as one: what was the second one's title stands in its text. */
const joined = (one: Part, other: Part): Part => ({
  title: one.title,
  paragraphs: [...one.paragraphs, ...(other.title ? [other.title] : []), ...other.paragraphs],
});

/** Two blank lines part chapters, one parts paragraphs. A short chapter joins the next one, the last the one before. */
export function chaptersOf(text: string): BookChapter[] {
  const parts: Part[] = [];
  for (const chapter of text.trim().replaceAll("\r\n", "\n").split(BETWEEN_CHAPTERS)) {
    const last = parts.at(-1);
    if (last && isShort(last)) parts[parts.length - 1] = joined(last, partOf(chapter));
    else parts.push(partOf(chapter));
  }
  const last = parts.at(-1);
  if (parts.length > 1 && last && isShort(last)) parts.splice(-2, 2, joined(parts.at(-2)!, last));
  return parts.map((part, place) => ({
    title: part.title ?? `الفصل ${toArabicDigits(place + 1)}`,
    sections: [{ title: "", content: textOf(part) }],
  }));
}

export const isReadable = (chapters: BookChapter[]) =>
  chapters.some(({ sections }) => sections.some(({ content }) => content.length > SHORT_CHAPTER));

import type { Book } from "@/data/books/types";
import { MARKS } from "@/lib/adhkar/arabic";

/** A chapter and its whole Arabic text, as it is searched and shown in a result. */
export type SearchedChapter = { bookId: number; index: number; title: string; content: string };

export type Hit = SearchedChapter & { snippet: string; matchCount: number };

const SHORTEST_TERM = 2;
export const MOST_HITS = 50;
const BEFORE_HIT = 40;
const BEHIND_HIT = 100;

/** People type neither the vowel marks nor the "ٱ" of a verse. */
const plain = (text: string) => text.replace(MARKS, "").replace(/ٱ/g, "ا").toLowerCase();

export const chaptersToSearch = ({ id, chapters }: Book): SearchedChapter[] =>
  chapters.map(({ title, sections }, index) => ({
    bookId: id,
    index,
    title,
    content: plain(sections.map(({ content }) => content ?? "").join(" ")),
  }));

export const countWords = (chapters: SearchedChapter[]) =>
  chapters.reduce((sum, { content }) => sum + (content.match(/\S+/g)?.length ?? 0), 0);

/** Whether a query is long enough to be searched for. */
export const isQuery = (query: string) => plain(query.trim()).length >= SHORTEST_TERM;

function countIn(content: string, term: string) {
  let count = 0;
  for (let at = content.indexOf(term); at >= 0; at = content.indexOf(term, at + term.length)) count++;
  return count;
}

function snippetOf(content: string, term: string) {
  const at = content.indexOf(term);
  const start = Math.max(0, at - BEFORE_HIT);
  const end = Math.min(content.length, at + term.length + BEHIND_HIT);
  return `${start > 0 ? "..." : ""}${content.slice(start, end)}${end < content.length ? "..." : ""}`;
}

/** The chapters that hold every word of the query, those that hold them most often first. */
export function searchChapters(chapters: SearchedChapter[], query: string): Hit[] {
  const terms = plain(query)
    .split(/\s+/)
    .filter((term) => term.length >= SHORTEST_TERM);
  if (terms.length === 0) return [];
  return chapters
    .filter(({ content }) => terms.every((term) => content.includes(term)))
    .map((chapter) => ({
      ...chapter,
      snippet: snippetOf(chapter.content, terms[0]),
      matchCount: terms.reduce((sum, term) => sum + countIn(chapter.content, term), 0),
    }))
    .sort((one, other) => other.matchCount - one.matchCount)
    .slice(0, MOST_HITS);
}

import type { Book } from "@/data/books/types";
import { MARKS, withPlainLetters } from "@/lib/i18n/as-typed";

/** A word of a verse as it stands there, and as people write it: "الكتب" and "الكتاب". */
type VerseWord = { written: string; typed: string };

/** A chapter and its whole Arabic text, as it is searched and shown in a result. */
export type SearchedChapter = {
  bookId: number;
  index: number;
  title: string;
  content: string;
  /** The same, letter by letter, as it is searched. */
  searched: string;
  verseWords: VerseWord[];
};

export type Hit = SearchedChapter & { snippet: string; matchCount: number };

const SHORTEST_TERM = 2;
export const MOST_HITS = 50;
const BEFORE_HIT = 40;
const BEHIND_HIT = 100;

/** As a result shows it: without the vowel marks and the "ٱ" of a verse. */
const plain = (text: string) => text.replace(MARKS, "").replace(/ٱ/g, "ا").toLowerCase();

/** As it is searched. Each letter keeps its place, by which a result is cut out. */
const asSearched = (text: string) => withPlainLetters(plain(text));

/** The mushaf writes many an "ا" as a mark, and "آ" as two letters. */
const withLetters = (word: string) =>
  word
    .replace(/ءَا/g, "آ")
    .replace(/وٰ|ىٰ(?=[ء-ي])/g, "ا")
    .replace(/ىٰ/g, "ى")
    .replace(/ٰ/g, "ا");

const verseWordsOf = (text: string): VerseWord[] =>
  (text.match(/\S*(?:ٰ|ءَا)\S*/g) ?? []).map((word) => ({
    written: asSearched(word),
    typed: asSearched(withLetters(word)),
  }));

export const chaptersToSearch = ({ id, chapters }: Book): SearchedChapter[] =>
  chapters.map(({ title, sections }, index) => {
    const text = sections.map(({ content }) => content ?? "").join(" ");
    const content = plain(text);
    return { bookId: id, index, title, content, searched: withPlainLetters(content), verseWords: verseWordsOf(text) };
  });

export const countWords = (chapters: SearchedChapter[]) =>
  chapters.reduce((sum, { content }) => sum + (content.match(/\S+/g)?.length ?? 0), 0);

/** Whether a query is long enough to be searched for. */
export const isQuery = (query: string) => plain(query.trim()).length >= SHORTEST_TERM;

function countIn(content: string, term: string) {
  let count = 0;
  for (let at = content.indexOf(term); at >= 0; at = content.indexOf(term, at + term.length)) count++;
  return count;
}

/** Words of verses that hold a term only as people write it. */
const otherwiseWritten = ({ verseWords }: SearchedChapter, term: string) =>
  verseWords.filter(({ written, typed }) => typed.includes(term) && !written.includes(term));

const countOf = (chapter: SearchedChapter, term: string) =>
  countIn(chapter.searched, term) + otherwiseWritten(chapter, term).length;

function snippetOf(chapter: SearchedChapter, term: string) {
  const { content, searched } = chapter;
  const shown = searched.includes(term) ? term : otherwiseWritten(chapter, term)[0].written;
  const at = searched.indexOf(shown);
  const start = Math.max(0, at - BEFORE_HIT);
  const end = Math.min(content.length, at + shown.length + BEHIND_HIT);
  return `${start > 0 ? "..." : ""}${content.slice(start, end)}${end < content.length ? "..." : ""}`;
}

/** The chapters that hold every word of the query, those that hold them most often first. */
export function searchChapters(chapters: SearchedChapter[], query: string): Hit[] {
  const terms = asSearched(query)
    .split(/\s+/)
    .filter((term) => term.length >= SHORTEST_TERM);
  if (terms.length === 0) return [];
  return chapters
    .map((chapter) => ({ chapter, counts: terms.map((term) => countOf(chapter, term)) }))
    .filter(({ counts }) => counts.every((count) => count > 0))
    .map(({ chapter, counts }) => ({ chapter, matchCount: counts.reduce((sum, count) => sum + count, 0) }))
    .sort((one, other) => other.matchCount - one.matchCount)
    .slice(0, MOST_HITS)
    .map(({ chapter, matchCount }) => ({ ...chapter, matchCount, snippet: snippetOf(chapter, terms[0]) }));
}

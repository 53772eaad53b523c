/** A part of a chapter. The Arabic leads; an empty text counts as absent. */
export type BookSection = {
  title?: string;
  /** Line breaks keep its paragraphs apart. */
  content: string;
  title_nl?: string;
  title_en?: string;
  content_nl?: string;
  content_en?: string;
};

export type BookChapter = { title: string; title_nl?: string; title_en?: string; sections: BookSection[] };

export type BookHead = {
  id: number;
  title_ar: string;
  title_en: string;
  title_nl: string;
  series: string;
  series_num: number;
  category: string;
  /** The figure on the book's card. */
  total_chapters: number;
  total_words: number;
};

/** What a built-in book holds beside its head. */
export type BookText = { chapters: BookChapter[]; words_nl?: number; words_en?: number };

export type Book = BookHead & BookText;

/** A book in the catalogue. The server's books may lack the figures that no screen shows. */
export type BookIndexEntry = Omit<BookHead, "series_num" | "total_words"> & {
  series_num?: number;
  total_words?: number;
  series_nl?: string;
  series_en?: string;
  chapter_titles?: string[];
  chapters?: number;
  has_nl?: true;
  has_en?: true;
};

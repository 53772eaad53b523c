import type { BookChapter, BookSection } from "./types";

/** A text whose translations are left to the reader's language service. */
export const untranslatedSection = (title: string, ...lines: string[]): BookSection => ({
  title,
  title_nl: "",
  title_en: "",
  content: lines.join("\n\n"),
  content_nl: "",
  content_en: "",
});

/** A chapter with one such text. */
export const untranslatedChapter = (title: string, ...lines: string[]): BookChapter => ({
  title,
  title_nl: "",
  title_en: "",
  sections: [untranslatedSection("", ...lines)],
});

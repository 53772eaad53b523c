import type { BookChapter } from "./types";

/** A chapter with one text, all of whose translations are left to the reader's language service. */
export const untranslatedChapter = (title: string, ...lines: string[]): BookChapter => ({
  title,
  title_nl: "",
  title_en: "",
  sections: [{ title: "", title_nl: "", title_en: "", content: lines.join("\n\n"), content_nl: "", content_en: "" }],
});

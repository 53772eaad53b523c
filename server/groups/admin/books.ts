import { z } from "zod";
import { nextId } from "../../records";
import { refusalFor } from "../../refusal";
import { consoleProcedure } from "../../trpc";
import { addedBooks, chaptersOf, isReadable } from "../library/added-books";
import { SERVER_BOOKS } from "../library/books";

const text = z.string().trim().min(1);

export const bookProcedures = {
  /** Every paragraph is a passage from which the advisor could draw. */
  addBook: consoleProcedure
    .input(z.object({ title_ar: text, category: text, text }))
    .mutation(({ ctx: { records, account }, input: { title_ar, category, text } }): { chunksAdded?: number } => {
      const chapters = chaptersOf(text);
      if (!isReadable(chapters)) {
        throw refusalFor(account, [
          "Deze tekst is te kort voor een boek.",
          "This text is too short for a book.",
          "هذا النص أقصر من أن يكون كتابًا.",
        ]);
      }

      const all = addedBooks(records);
      const chunksAdded = text.split(/\n\s*\n/).length;
      all.push({
        id: nextId([...SERVER_BOOKS, ...all]),
        title_ar,
        title_nl: title_ar,
        title_en: title_ar,
        series: "",
        series_num: 0,
        category,
        total_chapters: chapters.length,
        total_words: text.split(/\s+/).length,
        chapters,
      });
      return { chunksAdded };
    }),
};

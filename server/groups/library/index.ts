/*
 * Serves the library through two endpoints: an index in which a count replaces each book's
 * chapters, and one whole book by its id. Both combine the fixed books with the added ones, read
 * afresh at each request.
 */
import { z } from "zod";
import type { Book } from "@/data/books/types";
import { openEndpoint } from "../../endpoint";
import type { Group } from "../../group";
import { Refusal } from "../../refusal";
import { addedBooks } from "./added-books";
import { SERVER_BOOKS } from "./books";

const SERIES = { series_nl: "Voorbeelden", series_en: "Samples" };

const headOf = ({ chapters, ...head }: Book) => ({ ...head, chapters: chapters.length });

export const library = {
  procedures: {},
  endpoints: [
    openEndpoint("GET /api/library/index", z.object({}), ({ service }) => [
      ...SERVER_BOOKS.map((book) => ({ ...headOf(book), ...SERIES })),
      ...addedBooks(service.store.records).map(headOf),
    ]),
    openEndpoint("GET /api/library/book/:id", z.object({ id: z.coerce.number().int() }), ({ service, input }) => {
      // Fixed books come first, so they win from an added one with the same id.
      const book = [...SERVER_BOOKS, ...addedBooks(service.store.records)].find(({ id }) => id === input.id);
      if (!book) throw new Refusal(404, "There is no such book.");
      return book;
    }),
  ],
} satisfies Group;

import { z } from "zod";
import { openEndpoint } from "../../endpoint";
import type { Group } from "../../group";
import { Refusal } from "../../refusal";
import { SERVER_BOOKS } from "./books";

const SERIES = { series_nl: "Voorbeelden", series_en: "Samples" };

export const library = {
  procedures: {},
  endpoints: [
    openEndpoint("GET /api/library/index", z.object({}), () =>
      SERVER_BOOKS.map(({ chapters, ...head }) => ({ ...head, ...SERIES, chapters: chapters.length })),
    ),
    openEndpoint("GET /api/library/book/:id", z.object({ id: z.coerce.number().int() }), ({ input }) => {
      const book = SERVER_BOOKS.find(({ id }) => id === input.id);
      if (!book) throw new Refusal(404, "There is no such book.");
      return book;
    }),
  ],
} satisfies Group;

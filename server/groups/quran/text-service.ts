import { readFileSync } from "node:fs";
import { z } from "zod";
import type { ServiceVerse, ServiceWord } from "@/lib/quran/text-service";
import { type Endpoint, openEndpoint } from "../../endpoint";
import { linesOfPage } from "./lines";
import { type Verse, versesOfPage } from "./verses";
import { WORDS } from "./words";

const arabicDigits = (value: number) => String(value).replace(/\d/g, (digit) => "٠١٢٣٤٥٦٧٨٩"[Number(digit)]);

function wordsOf({ key, text, numberInSurah }: Verse, lines: number[]): ServiceWord[] {
  const words = text.split(" ").map((word, place) => {
    const [translation = null, transliteration = null] = WORDS[key]?.[place] ?? [];
    return {
      position: place + 1,
      char_type_name: "word",
      // The page's font draws letters, so a word is its own drawing.
      code_v1: word,
      text_uthmani: word,
      line_number: lines[place],
      translation: { text: translation },
      transliteration: { text: transliteration },
    };
  });
  const sign = {
    position: words.length + 1,
    char_type_name: "end",
    code_v1: `\u06dd${arabicDigits(numberInSurah)}`,
    text_uthmani: arabicDigits(numberInSurah),
    line_number: lines[lines.length - 1],
    translation: { text: `(${numberInSurah})` },
    transliteration: { text: null },
  };
  return [...words, sign];
}

const page = z.coerce.number().int().min(1).max(604);

const wordsOfPage = openEndpoint(
  "GET /api/v4/verses/by_page/:page",
  z.object({
    page,
    words: z.literal("true"),
    word_fields: z.literal("code_v1,text_uthmani,line_number,translation,transliteration,position"),
    per_page: z.literal("50"),
  }),
  ({ input }) => {
    const verses = versesOfPage(input.page);
    const lines = linesOfPage(verses);
    return {
      verses: verses.map(
        (verse): ServiceVerse => ({
          id: verse.number,
          verse_key: verse.key,
          words: wordsOf(verse, lines.get(verse.key)!),
        }),
      ),
    };
  },
);

/** The second service, for a page without its words. */
const textOfPage = openEndpoint("GET /v1/page/:page/quran-uthmani", z.object({ page }), ({ input }) => ({
  code: 200,
  data: {
    ayahs: versesOfPage(input.page).map(({ number, numberInSurah, text, surah }) => ({
      number,
      numberInSurah,
      text,
      surah: { number: surah, name: `سورة ${surah}` },
    })),
  },
}));

/** One font has the letters of all pages. The page document comes from nowhere, and must be let in by name. */
const font: Endpoint = (app) => {
  const file = require.resolve("@fontsource/amiri-quran/files/amiri-quran-arabic-400-normal.woff2");
  app.get("/fonts/quran/hafs/v1/woff2/p:page(^\\d+).woff2", (_request, reply) =>
    reply
      .header("access-control-allow-origin", "*")
      .header("cache-control", "max-age=86400")
      .type("font/woff2")
      .send(readFileSync(file)),
  );
};

/** What the app gets from public services outside: the Quran's words, and the fonts that draw them. */
export const textService = [wordsOfPage, textOfPage, font];

import { readFileSync } from "node:fs";
import { z } from "zod";
import { toArabicDigits } from "@/lib/i18n/numerals";
import { findSurah } from "@/lib/quran/tables";
import type { ServiceVerse, ServiceWord } from "@/lib/quran/text-service";
import { type Endpoint, openEndpoint } from "../../endpoint";
import { Refusal } from "../../refusal";
import { linesOfPage } from "./lines";
import { toneFor } from "./recitation";
import { allVerses, findVerse, type Verse, versesOfPage } from "./verses";
import { WORDS } from "./words";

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
    code_v1: `\u06dd${toArabicDigits(numberInSurah)}`,
    text_uthmani: toArabicDigits(numberInSurah),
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
      surah: { number: surah, name: findSurah(surah)!.name },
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

const verse = z.object({
  key: z
    .string()
    .transform((key) => findVerse(key))
    .pipe(z.custom<Verse>(Boolean, "There is no such verse.")),
});

/** Verses without a recitation: the reader passes over them. */
const SILENT = ["2:4", "2:9", "112:2"];

const recitation = openEndpoint("GET /api/v4/recitations/7/by_ayah/:key", verse, ({ input: { key } }) => ({
  audio_files: SILENT.includes(key.key) ? [] : [{ verse_key: key.key, url: `tones/${key.number}.wav` }],
}));

const tone: Endpoint = (app) =>
  app.get("/recitations/tones/:number(^\\d+).wav", (request, reply) => {
    const number = Number((request.params as { number: string }).number);
    const recited = allVerses()[number - 1];
    if (!recited) throw new Refusal(404, "There is no such verse.");
    return reply.type("audio/wav").send(toneFor(number, recited.text.split(" ").length));
  });

const translation = openEndpoint(
  "GET /api/v4/verses/by_key/:key",
  verse.extend({ translations: z.enum(["20", "235"]) }),
  ({ input: { key, translations } }) => ({
    verse: {
      verse_key: key.key,
      translations: [
        { resource_id: Number(translations), text: `${key.english}<sup foot_note="${key.number}">1</sup>` },
      ],
    },
  }),
);

const TAFSIRS = { 91: "السعدي", 14: "ابن كثير" };

/** Says where a scholar's words would stand: nobody but a scholar explains a verse. */
const tafsir = openEndpoint(
  "GET /api/v4/tafsirs/:id/by_ayah/:key",
  verse.extend({ id: z.enum(["91", "14"]) }),
  ({ input: { key, id } }) => ({
    tafsir: {
      resource_id: Number(id),
      text: `<p>هذا نص للتجربة&nbsp;فقط.</p><p>هنا يظهر تفسير ${TAFSIRS[id]} للآية ${toArabicDigits(key.numberInSurah)} من سورة ${findSurah(key.surah)!.name}.</p>`,
    },
  }),
);

/** What the app gets from public services outside: the Quran's words, the fonts that draw them, and what explains them. */
export const textService = [wordsOfPage, textOfPage, font, recitation, tone, translation, tafsir];

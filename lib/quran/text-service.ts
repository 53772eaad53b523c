import { withAbort } from "@/lib/async/abort";
import { serviceAddress } from "@/lib/server/service-address";

/** Words, recitations, translations and tafsir of every verse. */
export const QURAN_API_BASE = serviceAddress("quranUrl", "/api/v4", "https://api.quran.com/api/v4");

/** Ends in "/": a recitation's path follows it. */
export const QURAN_AUDIO_BASE = serviceAddress("quranAudioUrl", "/recitations/", "https://verses.quran.com/");

/** The folder with a font for each page of the mushaf. */
export const QURAN_FONT_BASE = serviceAddress(
  "quranFontUrl",
  "/fonts/quran/hafs/v1/woff2",
  "https://verses.quran.foundation/fonts/quran/hafs/v1/woff2",
);

/** Has the plain text of a page for when the first service can't be reached. */
export const PAGE_TEXT_BASE = serviceAddress("quranPageUrl", "", "https://api.alquran.cloud");

const LIMIT_MS = 15_000;

/** A plain request without anything of the user's. Fails also when the service answers with an error. */
export const fetchJsonWithTimeout = <T>(url: string, limitMs = LIMIT_MS): Promise<T> =>
  withAbort(limitMs, async (signal) => {
    const response = await fetch(url, { signal });
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    return response.json();
  });

/** A verse as the service tells it on a page. What is missing there can also be null. */
export type ServiceVerse = {
  id?: number;
  verse_key: string;
  text_uthmani?: string;
  words?: ServiceWord[];
};

export type ServiceWord = {
  code_v1?: string;
  text_uthmani?: string;
  line_number?: number;
  char_type_name?: string;
  translation?: { text?: string | null } | null;
  transliteration?: { text?: string | null } | null;
  position?: number;
};

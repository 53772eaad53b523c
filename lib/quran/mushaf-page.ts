import { downloadToCache, moveCached, readCached, removeCached, writeCached } from "@/platform/files";
import { findSurah } from "./tables";
import {
  fetchJsonWithTimeout,
  PAGE_TEXT_BASE,
  QURAN_API_BASE,
  QURAN_FONT_BASE,
  type ServiceVerse,
  type ServiceWord,
} from "./text-service";
import { parseVerseKey } from "./verses";

export type MushafWord = {
  /** What draws it in the page's own font. */
  code_v1: string;
  text_uthmani: string;
  /** From 1 at the top of the page. */
  line_number: number;
  /** "word", "end" for the sign after a verse, or another kind. */
  char_type_name: string;
  verse_key: string;
  translation?: string;
  transliteration?: string;
  /** Its place within the verse. */
  position?: number;
};

export type MushafAyah = {
  number: number;
  numberInSurah: number;
  text: string;
  surahNumber: number;
  surahName: string;
};

/** Without words, but with ayahs, a page is shown as plain text. Without either it couldn't be loaded. */
export type MushafPageBundle = { words: MushafWord[]; ayahs: MushafAyah[]; fontUri?: string };

type PageText = Pick<MushafPageBundle, "words" | "ayahs">;

const PAGES_CACHE_DIR = "quran-pages-v2";
const FONTS_CACHE_DIR = "quran-fonts";
const LEGACY_PAGES_CACHE_DIR = "quran-pages";

export const fontAddress = (page: number) => `${QURAN_FONT_BASE}/p${page}.woff2`;

const toWord = (verseKey: string, word: ServiceWord): MushafWord => ({
  code_v1: word.code_v1 ?? "",
  text_uthmani: word.text_uthmani ?? "",
  line_number: word.line_number ?? 0,
  char_type_name: word.char_type_name || "word",
  verse_key: verseKey,
  translation: word.translation?.text || undefined,
  transliteration: word.transliteration?.text || undefined,
  position: typeof word.position === "number" ? word.position : undefined,
});

function toAyah({ id, verse_key, text_uthmani, words = [] }: ServiceVerse): MushafAyah {
  const { surah, ayah } = parseVerseKey(verse_key);
  return {
    number: id ?? 0,
    numberInSurah: ayah,
    text: text_uthmani || words.map((word) => word.text_uthmani ?? "").join(" "),
    surahNumber: surah,
    surahName: findSurah(surah)?.name ?? "",
  };
}

/** Fails when a verse lacks its key. */
export const parseByPageVerses = (verses: ServiceVerse[]): PageText => ({
  words: verses.flatMap(({ verse_key, words }) => (words ?? []).map((word) => toWord(verse_key, word))),
  ayahs: verses.map(toAyah),
});

const pageFile = (page: number) => `${PAGES_CACHE_DIR}/p${page}.json`;

async function readStoredPage(page: number): Promise<PageText | null> {
  const text = await readCached(pageFile(page));
  return text ? parseByPageVerses(JSON.parse(text)) : null;
}

async function askTextService(page: number): Promise<PageText | null> {
  const query =
    "words=true&word_fields=code_v1,text_uthmani,line_number,translation,transliteration,position&per_page=50";
  const { verses } = await fetchJsonWithTimeout<{ verses?: ServiceVerse[] }>(
    `${QURAN_API_BASE}/verses/by_page/${page}?${query}`,
  );
  if (!Array.isArray(verses) || verses.length === 0) return null;
  const text = parseByPageVerses(verses);
  writeCached(pageFile(page), JSON.stringify(verses)).catch(() => {});
  return text;
}

type PageTextAnswer = {
  code?: number;
  data: { ayahs: { number: number; numberInSurah: number; text: string; surah: { number: number; name: string } }[] };
};

/** The second service knows the verses alone: no lines, and no letters of the page's font. */
async function askPageTextService(page: number): Promise<PageText | null> {
  const { code, data } = await fetchJsonWithTimeout<PageTextAnswer>(`${PAGE_TEXT_BASE}/v1/page/${page}/quran-uthmani`);
  if (code !== 200) return null;
  return {
    words: [],
    ayahs: data.ayahs.map(({ number, numberInSurah, text, surah }) => ({
      number,
      numberInSurah,
      text,
      surahNumber: surah.number,
      surahName: surah.name,
    })),
  };
}

/** Never fails: both lists are empty when no source has the page. */
export async function loadPageWordsAndAyahs(page: number): Promise<PageText> {
  for (const source of [readStoredPage, askTextService, askPageTextService]) {
    const text = await source(page).catch(() => null);
    if (text && text.ayahs.length > 0) return text;
  }
  return { words: [], ayahs: [] };
}

const fontFile = (page: number) => `${FONTS_CACHE_DIR}/p${page}.woff2`;

/** How a WOFF2 file begins, as Base64 text. */
const WOFF2_SIGNATURE = "d09GMg";

async function getCachedFontUri(page: number): Promise<string | undefined> {
  const font = await readCached(fontFile(page), "base64").catch(() => null);
  return font ? `data:font/woff2;base64,${font}` : undefined;
}

/** Downloads under a name of its own, so that nobody reads half a font, or an error page in its place. */
async function warmFontCache(page: number) {
  const temporary = `${fontFile(page)}.${Math.random().toString(36).slice(2)}.tmp`;
  try {
    const status = await downloadToCache(fontAddress(page), temporary, {});
    const font = status === 200 ? await readCached(temporary, "base64") : null;
    if (font?.startsWith(WOFF2_SIGNATURE)) await moveCached(temporary, fontFile(page));
  } catch {
    // The next load of the page tries again.
  }
  await removeCached(temporary).catch(() => {});
}

/** Never fails. The first time, the page's document fetches its font itself, while it is kept for the next time. */
export async function loadMushafPage(page: number): Promise<MushafPageBundle> {
  const [text, fontUri] = await Promise.all([loadPageWordsAndAyahs(page), getCachedFontUri(page)]);
  if (!fontUri) warmFontCache(page);
  return { ...text, fontUri };
}

/** What an earlier version of the app kept. */
export const removeLegacyPages = () => removeCached(LEGACY_PAGES_CACHE_DIR).catch(() => {});

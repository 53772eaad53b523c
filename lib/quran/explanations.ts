import { stripHtml } from "@/lib/i18n/plain-text";
import type { Language } from "@/lib/i18n/tx";
import { authedFetch } from "@/lib/server/requests";
import type { MushafAyah } from "./mushaf-page";
import { fetchJsonWithTimeout, QURAN_API_BASE } from "./text-service";
import { verseKeyOf } from "./verses";

/** What the text service calls the two commentaries, and who wrote them. */
export const TAFSIR_SOURCES = [
  { id: 91, author: { latin: "As-Sa'di", arabic: "السعدي" } },
  { id: 14, author: { latin: "Ibn Kathir", arabic: "ابن كثير" } },
] as const;

export type TafsirId = (typeof TAFSIR_SOURCES)[number]["id"];

/** How long the server's AI may think about a verse. */
const AI_LIMIT_MS = 60_000;

const keyOf = ({ surahNumber, numberInSurah }: MushafAyah) => verseKeyOf(surahNumber, numberInSurah);

/** Waits for as long as the service takes, and reads its answer whatever its status. */
export async function fetchTafsir(ayah: MushafAyah, source: TafsirId): Promise<string> {
  const response = await fetch(`${QURAN_API_BASE}/tafsirs/${source}/by_ayah/${keyOf(ayah)}`);
  const { tafsir }: { tafsir?: { text?: string } } = await response.json();
  return stripHtml(tafsir?.text ?? "");
}

/** The service has the meaning in Dutch and in English. */
export async function fetchAyahTranslation(ayah: MushafAyah, language: Language): Promise<string> {
  const translation = language === "en" ? 20 : 235;
  const { verse } = await fetchJsonWithTimeout<{ verse?: { translations?: { text?: string }[] } }>(
    `${QURAN_API_BASE}/verses/by_key/${keyOf(ayah)}?translations=${translation}`,
  );
  // The marks of the footnotes are numbers, and the footnotes aren't there.
  return stripHtml((verse?.translations?.[0]?.text ?? "").replace(/<sup[^>]*>.*?<\/sup>/gs, ""));
}

async function askServer<Answer>(path: string, question: object): Promise<Answer> {
  const response = await authedFetch(path, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(question),
    limitMs: AI_LIMIT_MS,
  });
  return response.json();
}

export async function fetchHidayat(ayah: MushafAyah, language: Language) {
  const question = { verseKey: keyOf(ayah), text: ayah.text, language };
  const { hidayat } = await askServer<{ hidayat?: string }>("/api/quran/hidayat", question);
  return hidayat;
}

export async function fetchSurahInfo(surahNumber: number, language: Language) {
  const { info } = await askServer<{ info?: string }>("/api/quran/surah-info", { surahNumber, language });
  return info;
}

/** The lines of an explanation without the ornaments and bullets that an AI likes to set. */
export const linesToRead = (text: string): string[] =>
  text
    .replace(/[★◆❖✦✧⭐*]+/gu, "")
    .replace(/(^|\n)\s*[-•]\s*/g, "$1")
    .trim()
    .split("\n")
    .map((line) => line.trim());

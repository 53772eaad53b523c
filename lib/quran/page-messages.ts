import type { Language } from "@/lib/i18n/tx";
import { isRecord, parseStored } from "@/lib/store/records";
import type { MushafAyah, MushafPageBundle, MushafWord } from "./mushaf-page";
import { parseVerseKey } from "./verses";

export type PageGesture = { on: "ayah"; ayah: MushafAyah } | { on: "word"; word: MushafWord } | { on: "page" };

/** In Arabic every word has its grammar to show. */
const hasMeaning = ({ translation, transliteration }: MushafWord, language: Language) =>
  language === "ar" || (language === "en" && Boolean(translation)) || Boolean(transliteration);

/** What the user held or tapped on a page, by the message of its document; null when it says nothing. */
export function readGesture(
  message: string,
  { ayahs, words }: MushafPageBundle,
  language: Language,
): PageGesture | null {
  const sent = parseStored<unknown>(message);
  if (!isRecord(sent)) return null;

  if (sent.type === "longpress" && typeof sent.verseKey === "string") {
    const { surah, ayah: number } = parseVerseKey(sent.verseKey);
    const ayah = ayahs.find(({ surahNumber, numberInSurah }) => surahNumber === surah && numberInSurah === number);
    return ayah ? { on: "ayah", ayah } : null;
  }
  if (sent.type === "wordtap" && typeof sent.wi === "number") {
    const word = words[sent.wi];
    return word && hasMeaning(word, language) ? { on: "word", word } : { on: "page" };
  }
  return sent.type === "tap" ? { on: "page" } : null;
}

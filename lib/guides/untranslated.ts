import type { AllahNameEntry, GuideText, HeartStation } from "@/data/guides/types";
import type { Language } from "@/lib/i18n/tx";

/** The words to translate where a text lacks the reader's language; absent where it has it. */
export function untranslated(text: GuideText | undefined, language: Language): string | undefined {
  if (!text || language === "ar") return undefined;
  if (typeof text === "string") return text;
  return text[language] ? undefined : text.ar || text.nl;
}

const isStation = (entry: AllahNameEntry | HeartStation): entry is HeartStation => "station" in entry;

/** Every text of a Name or a station that lacks the reader's language. */
export function untranslatedTexts(entry: AllahNameEntry | HeartStation, language: Language) {
  const texts = isStation(entry)
    ? [entry.meaning, entry.evidence, entry.station, entry.method]
    : [
        entry.meaning,
        entry.explanation,
        entry.reason,
        entry.evidence,
        entry.targhib_tarhib,
        entry.howToPresent,
        ...entry.tasfiya,
        ...entry.tazkiya,
        ...entry.tarbiya,
        ...entry.tarbiya_jawarih,
        ...entry.examples,
      ];
  return texts.map((text) => untranslated(text, language));
}

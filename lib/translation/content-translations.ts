import type { Language } from "@/lib/i18n/tx";
import { createSharedState } from "@/lib/store/shared-state";

/** Has the server translate a slice of texts: the n-th answer belongs to the n-th text. */
export type TranslateSlice = (texts: string[], language: "nl" | "en") => Promise<{ translations: string[] }>;

export type RunOptions = {
  /** How often a run is tried before it is given up; a second apart. */
  attempts?: number;
  onFailure?: (error: unknown, key: string, attempt: number) => void;
};

const MOST_TEXTS = 20;
const PAUSE_MS = 1000;

export type KnownTranslations = ReadonlyMap<string, string>;

/** The key of the run that began last in each language, until one in that language ends. */
type Translating = { [language in Language]?: string };

const nameOf = (text: string, language: Language) => `${language}:${text}`;

/** Absent until it has come; empty when there is none. */
export const knownTranslation = (known: KnownTranslations, text: string | undefined, language: Language) =>
  known.get(nameOf(text ?? "", language));

/**
 * Translations of built-in texts, each asked for once in each language and held in memory. A run fetches those that a
 * card or a chapter lacks, slice after slice; it counts once all have come.
 */
export function createContentTranslations(translate: TranslateSlice, { attempts = 1, onFailure }: RunOptions = {}) {
  const state = createSharedState({ known: new Map() as KnownTranslations, translating: {} as Translating });
  const running = new Set<string>();

  async function fetchAll(texts: string[], language: "nl" | "en") {
    const found = new Map<string, string>();
    for (let start = 0; start < texts.length; start += MOST_TEXTS) {
      const slice = texts.slice(start, start + MOST_TEXTS);
      const { translations } = await translate(slice, language);
      if (!Array.isArray(translations)) throw new Error("The answer holds no translations");
      slice.forEach((text, place) => {
        found.set(nameOf(text, language), translations[place] ?? "");
      });
    }
    return found;
  }

  const setTranslating = (language: Language, key?: string) =>
    state.set({ ...state.get(), translating: { ...state.get().translating, [language]: key } });

  async function tryRun(key: string, texts: string[], language: "nl" | "en") {
    for (let attempt = 1; attempt <= attempts; attempt++) {
      if (attempt > 1) await new Promise((resume) => setTimeout(resume, PAUSE_MS));
      try {
        const found = await fetchAll(texts, language);
        state.set({ ...state.get(), known: new Map([...state.get().known, ...found]) });
        return;
      } catch (error) {
        onFailure?.(error, key, attempt);
      }
    }
  }

  return {
    /** What is known and what is under way. */
    state,

    /** Fetches what is missing of the texts of a card or a chapter. Does nothing while a run for the same is under way. */
    async fetch(key: string, texts: readonly (string | undefined)[], language: Language) {
      const { known } = state.get();
      const missing = texts.filter((text) => text !== undefined && text !== "" && !known.has(nameOf(text, language)));
      const run = nameOf([key, ...missing].join("\n"), language);
      if (language === "ar" || running.has(run) || missing.length === 0) return;
      running.add(run);
      setTranslating(language, key);
      await tryRun(key, [...new Set(missing as string[])], language);
      running.delete(run);
      setTranslating(language);
    },
  };
}

import { preferredLanguages } from "@/platform/locales";
import { getItem, setItem } from "@/platform/store";
import type { NumeralSystem } from "./numerals";
import { isLanguage, type Language } from "./tx";

export const LANGUAGE_KEY = "@app_language";
export const LANGUAGE_SELECTED_KEY = "@app_language_selected";
export const NUMERALS_KEY = "@numeral_system";

export type LanguageChoices = {
  language: Language;
  /** Whether the user ever chose a language, so that the first run asks only once. */
  languageSelected: boolean;
  /** The user's own choice of figures; without one they follow the language. */
  numerals: NumeralSystem | null;
};

/** What this device's user chose. At the first start the device's own language is taken and kept. */
export async function loadLanguageChoices(): Promise<LanguageChoices> {
  const [stored, selected, numerals] = await Promise.all(
    ([LANGUAGE_KEY, LANGUAGE_SELECTED_KEY, NUMERALS_KEY] as const).map((key) => getItem(key).catch(() => "unreadable")),
  );
  const language = isLanguage(stored) ? stored : deviceLanguage();
  // A text that couldn't be read may still be the user's choice: nothing is written over it.
  if (language !== stored && stored !== "unreadable") await setItem(LANGUAGE_KEY, language).catch(() => {});

  return {
    language,
    languageSelected: selected === "true",
    numerals: numerals === "arabic" || numerals === "western" ? numerals : null,
  };
}

/** For code that runs without screens. Never fails: Dutch counts when no language can be read. */
export const readStoredLanguage = (): Promise<Language> =>
  getItem(LANGUAGE_KEY).then(
    (stored) => (isLanguage(stored) ? stored : "nl"),
    () => "nl",
  );

function deviceLanguage(): Language {
  try {
    const [preferred] = preferredLanguages();
    if (preferred === undefined) return "ar";
    const code = preferred?.toLowerCase();
    return isLanguage(code) ? code : "en";
  } catch {
    return "ar";
  }
}

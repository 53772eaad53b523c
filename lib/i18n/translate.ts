import { DICTIONARY, type DictionaryKey } from "./dictionary";
import type { Language, Texts } from "./tx";

export type { DictionaryKey };

/** The dictionary's text of a key: in the given language, else in Dutch, else the key itself. */
export function translate(language: Language, key: DictionaryKey): string {
  const texts: Partial<Record<Language, string>> | undefined = DICTIONARY[key];
  return texts?.[language] || texts?.nl || key;
}

/** The same in each language, for whoever doesn't know the reader's yet. */
export function textsOf(key: DictionaryKey): Texts {
  const { nl, en, ar } = DICTIONARY[key];
  return [nl, en, ar];
}

export type Language = "nl" | "en" | "ar";

export const isLanguage = (value: unknown): value is Language => value === "nl" || value === "en" || value === "ar";

/** A text in Dutch, English and Arabic, in the order in which `tx` takes them. */
export type Texts = readonly [nl: string, en: string, ar: string];

/** A text of the built-in content in each language. */
export type Trilingual = Record<Language, string>;

/** Something to tell the user: in three languages, or as the server worded it. */
export type Wording = string | Texts;

/** The text in the given language; any language but English and Arabic gets the Dutch one. */
export function tx(language: string | null | undefined, nl: string, en: string, ar: string): string {
  if (language === "en") return en;
  return language === "ar" ? ar : nl;
}

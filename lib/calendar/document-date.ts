import type { Language } from "@/lib/i18n/tx";

const LOCALES: Record<Language, string> = { nl: "nl-NL", en: "en-US", ar: "ar-SA" };

/** A date as a document that leaves the app writes it, in the calendar and figures of the language's own country. */
export function documentDate(time: Date | string, language: Language, options?: Intl.DateTimeFormatOptions): string {
  const date = new Date(time);
  return Number.isNaN(date.getTime()) ? "" : date.toLocaleDateString(LOCALES[language], options);
}

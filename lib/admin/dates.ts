import type { Language } from "@/lib/i18n/tx";

/** A day as the console writes it, short and on this phone's clock; null for what is no date. */
export function localDate(value: string | undefined, language: Language): string | null {
  const date = new Date(value ?? "");
  return Number.isNaN(date.getTime()) ? null : date.toLocaleDateString(language);
}

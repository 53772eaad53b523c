import type { Language } from "@/lib/i18n/tx";

const written = (value: string | undefined, write: (date: Date) => string): string | null => {
  const date = new Date(value ?? "");
  return Number.isNaN(date.getTime()) ? null : write(date);
};

/** A day as the console writes it, short and on this phone's clock; null for what is no date. */
export const localDate = (value: string | undefined, language: Language) =>
  written(value, (date) => date.toLocaleDateString(language));

/** The same with the time of day. */
export const localMoment = (value: string | undefined, language: Language) =>
  written(value, (date) => date.toLocaleString(language, { dateStyle: "short", timeStyle: "short" }));

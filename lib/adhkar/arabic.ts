import { MARKS, withPlainLetters } from "@/lib/i18n/as-typed";

const SIGNS = /[«»﴾﴿[\]().,،؛:?!٠-٩۰-۹0-9]/g;

/** The Arabic of a dhikr, to compare it: without vowels, signs and numbers, and with one letter for those that are often mixed up. */
export const normAr = (text?: string): string =>
  withPlainLetters((text ?? "").replace(MARKS, "").replace(SIGNS, " "))
    .replace(/\s+/g, " ")
    .trim();

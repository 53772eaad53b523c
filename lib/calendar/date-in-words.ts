import type { Language } from "@/lib/i18n/tx";

type Dig = (figures: string) => string;

/** The parts of a date that `options` ask for, as the language writes them; `dig` writes the figures. */
export const dateInWords = (date: Date, language: Language | "en-GB", dig: Dig, options: Intl.DateTimeFormatOptions) =>
  // Phones differ in the figures that Arabic starts out with.
  dig(new Intl.DateTimeFormat(`${language}-u-nu-latn`, options).format(date));

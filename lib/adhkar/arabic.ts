export const MARKS = /[\u0610-\u061a\u064b-\u065f\u0670\u06d6-\u06ed\u08d3-\u08ff\u0640]/g;
const SIGNS = /[«»﴾﴿[\]().,،؛:?!٠-٩۰-۹0-9]/g;

/** Arabic as people type it: without vowels, signs and numbers, and with one letter for those that are often mixed up. */
export const normAr = (text?: string): string =>
  (text ?? "")
    .replace(MARKS, "")
    .replace(SIGNS, " ")
    .replace(/[أإآٱ]/g, "ا")
    .replace(/ى/g, "ي")
    .replace(/ؤ/g, "و")
    .replace(/ئ/g, "ي")
    .replace(/ة/g, "ه")
    .replace(/\s+/g, " ")
    .trim();

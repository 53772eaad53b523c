export const MARKS = /[\u0610-\u061a\u064b-\u065f\u0670\u06d6-\u06ed\u08d3-\u08ff\u0640]/g;
const SIGNS = /[«»﴾﴿[\]().,،؛:?!٠-٩۰-۹0-9]/g;

/** One letter for those that differ in their hamza or madda alone: few people type it. The text keeps its length. */
export const withoutHamza = (text: string) =>
  text
    .replace(/[أإآٱ]/g, "ا")
    .replace(/ؤ/g, "و")
    .replace(/ئ/g, "ي");

/** A text in any language as it is searched: people type neither vowel marks nor every hamza, and capitals as they like. */
export const asTyped = (text: string) => withoutHamza(text.replace(MARKS, "")).toLowerCase();

/** Arabic as people type it: without vowels, signs and numbers, and with one letter for those that are often mixed up. */
export const normAr = (text?: string): string =>
  withoutHamza(text ?? "")
    .replace(MARKS, "")
    .replace(SIGNS, " ")
    .replace(/ى/g, "ي")
    .replace(/ة/g, "ه")
    .replace(/\s+/g, " ")
    .trim();

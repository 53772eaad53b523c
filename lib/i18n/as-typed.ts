import { UNSEEN } from "./bidi";

/** What stands above, below and between Arabic letters without being one. */
export const MARKS = /[\u0610-\u061a\u064b-\u065f\u0670\u06d6-\u06ed\u08d3-\u08ff\u0640]/g;

/** One letter for those that people mix up, or type without their hamza. The text keeps its length. */
export const withPlainLetters = (text: string) =>
  text
    .replace(/[أإآٱ]/g, "ا")
    .replace(/ؤ/g, "و")
    .replace(/[ئى]/g, "ي")
    .replace(/ة/g, "ه");

/**
 * A text in any language as every search compares it: people type no vowel marks, "الصلاه" for "الصلاة", and "quran" for
 * "Qur'aan".
 */
export const asTyped = (text: string) =>
  withPlainLetters(text.replace(MARKS, "").replace(UNSEEN, ""))
    .toLowerCase()
    .replace(/['’‘`ʿʾ]/g, "")
    .replace(/([aeiou])\1+/g, "$1");

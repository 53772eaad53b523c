import { UNSEEN } from "./bidi";

export type NumeralSystem = "arabic" | "western";

const ARABIC_INDIC_ZERO = 0x0660;

/** The value's text with every digit written in Arabic-Indic figures ("12:30" becomes "١٢:٣٠"). */
export const toArabicDigits = (value: unknown): string =>
  String(value).replace(/[0-9]/g, (digit) => String.fromCharCode(ARABIC_INDIC_ZERO + Number(digit)));

/** What was typed on an Arabic or Persian keyboard, or copied from a chat, in the figures that a computer reads. */
export const toWesternDigits = (text: string): string =>
  text
    .replace(UNSEEN, "")
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replaceAll("٫", ",");

/** A value as the user reads it; a missing one gives the empty text. */
export function formatDigits(value: number | string | null | undefined, numeralSystem?: string | null): string {
  if (value === null || value === undefined) return "";
  return numeralSystem === "arabic" ? toArabicDigits(value) : String(value);
}

/** An explicit choice wins; without one the figures follow the language. */
export function resolveNumeralSystem(stored: string | null | undefined, language?: string | null): NumeralSystem {
  if (stored === "arabic" || stored === "western") return stored;
  return language === "ar" ? "arabic" : "western";
}

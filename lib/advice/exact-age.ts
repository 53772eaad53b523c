/*
 * Puts a child's age into words in the user's language, leaving out a part that is zero.
 */
import { calendarAge } from "@/lib/children/age";
import { type Language, tx } from "@/lib/i18n/tx";

/** Whole years and months in words: "3 jaar en 2 maanden". */
export function calculateExactAge(birthDate: string, language: Language, now = new Date()): string {
  const { years, months } = calendarAge(birthDate, now);
  const inYears = `${years} ${tx(language, "jaar", "years", "سنة")}`;
  const inMonths = `${months} ${tx(language, "maanden", "months", "شهر")}`;
  // Comes first, so that a newborn gets "0 maanden" and not "0 jaar".
  if (years === 0) return inMonths;
  return months === 0 ? inYears : `${inYears} ${tx(language, "en", "and", "و")} ${inMonths}`;
}

/*
 * Checks the digit functions both ways: numbers shown in the user's figures, and typed or pasted
 * text brought back to western digits.
 */
import { formatDigits, resolveNumeralSystem, toWesternDigits } from "./numerals";

test.each([
  ["only digits change in a clock time", "12:30", "arabic", "١٢:٣٠"],
  ["a fraction keeps its point", 12.5, "arabic", "١٢.٥"],
  ["zero is a number, not a missing one", 0, "arabic", "٠"],
  ["a missing value leaves no trace", null, "arabic", ""],
  ["western figures stay as they are", 1446, "western", "1446"],
])("%s", (_why, value, system, expected) => {
  expect(formatDigits(value, system)).toBe(expected);
});

// A stored null and an empty string both count as no choice, and then the language decides.
test.each([
  ["an explicit choice survives a change of language", "western", "ar", "western"],
  ["Arabic reads Arabic-Indic figures by default", null, "ar", "arabic"],
  ["other languages read western ones", "", "nl", "western"],
])("%s", (_why, stored, language, expected) => {
  expect(resolveNumeralSystem(stored, language)).toBe(expected);
});

// The Arabic decimal sign becomes a comma, not a point, so "٨٫٧٥" gives "8,75". Invisible
// direction marks and the word joiner are dropped, or a pasted code would not match.
test.each([
  ["an Arabic keyboard", "٠٩:٣٠ K٠٠٠١", "09:30 K0001"],
  ["a Persian one", "۰۱۲۳۴۵۶۷۸۹", "0123456789"],
  ["an amount", "٨٫٧٥", "8,75"],
  ["a chat from which a code was copied", "\u2068K0001-\u20602018\u2069\u200f", "K0001-2018"],
])("figures from %s can be read", (_what, typed, expected) => {
  expect(toWesternDigits(typed)).toBe(expected);
});

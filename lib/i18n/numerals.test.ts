import { formatDigits, resolveNumeralSystem } from "./numerals";

test.each([
  ["only digits change in a clock time", "12:30", "arabic", "١٢:٣٠"],
  ["a fraction keeps its point", 12.5, "arabic", "١٢.٥"],
  ["zero is a number, not a missing one", 0, "arabic", "٠"],
  ["a missing value leaves no trace", null, "arabic", ""],
  ["western figures stay as they are", 1446, "western", "1446"],
])("%s", (_why, value, system, expected) => {
  expect(formatDigits(value, system)).toBe(expected);
});

test.each([
  ["an explicit choice survives a change of language", "western", "ar", "western"],
  ["Arabic reads Arabic-Indic figures by default", null, "ar", "arabic"],
  ["other languages read western ones", "", "nl", "western"],
])("%s", (_why, stored, language, expected) => {
  expect(resolveNumeralSystem(stored, language)).toBe(expected);
});

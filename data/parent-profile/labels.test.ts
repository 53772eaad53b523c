/*
 * Pins the exact text that translateProfileValue and spouseSectionTitle return, with tables of
 * cases compared by toBe. The cases cover codes, lists, free text, empty and absent values, and a
 * language that has no column of its own.
 */
import { spouseSectionTitle, translateProfileValue } from "./labels";

describe("a stored answer as the partner reads it", () => {
  test.each([
    ["codes in one text", "boeken,youtube", "en", "Books, YouTube"],
    ["a list, with the Arabic comma", ["boeken", "moskee_lessen"], "ar", "الكتب، دروس المسجد"],
    ["a partly worn hijab", "gedeeltelijk", "nl", "Gedeeltelijk"],
    ["own words", " Thuis, met mijn moeder ", "nl", "Thuis, met mijn moeder"],
    ["own words that are a name inside every object", "constructor", "nl", "constructor"],
    ["an unknown language", "nee", "fr", "No"],
    ["nothing chosen", [], "nl", "-"],
    ["a profile without the field", undefined, "nl", "-"],
  ])("%s", (_what, value, language, text) => {
    expect(translateProfileValue(value, language)).toBe(text);
  });
});

// The %j in the test name prints the viewer as JSON, so the empty gender shows up as a pair of
// quotes.
describe("heading of the spouses", () => {
  test.each([
    ["nl", "man", 1, "Echtgenote"],
    ["en", "man", 3, "Wives"],
    ["ar", "man", 2, "الزوجتان"],
    ["ar", "man", 3, "الزوجات"],
    ["nl", "vrouw", 1, "Echtgenoot"],
    ["nl", "man", 0, "Partner"],
    ["ar", "", 1, "الشريك/ة"],
  ])("%s, viewer %j, %i spouses: %s", (language, gender, count, title) => {
    expect(spouseSectionTitle(language, gender, count)).toBe(title);
  });
});

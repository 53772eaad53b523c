/*
 * Checks how a typed city name finds its place, and what is suggested when none fits. The first
 * table goes from a city's own name to other names and Arabic ones; the second guards against hits
 * inside a word or on keys that every object inherits.
 */
import { placeOfTyped, suggestTypedCities } from "./typed-city";

test.each([
  ["spaces and capitals don't count", "  Den Haag ", "Den haag", "Nederland"],
  ["the first city that begins so is meant", "den", "Den haag", "Nederland"],
  ["a later word of a name will do", "gravenhage", "'s-gravenhage", "Nederland"],
  ["a part of town belongs to its city", "Amsterdam-Noord", "Amsterdam", "Nederland"],
  ["a second name", "Riyadh", "Riyad", "Saoedi-Arabië"],
  ["an English name", "The Hague", "Den haag", "Nederland"],
  ["an English name whose Dutch one begins otherwise", "Paris", "Parijs", "Frankrijk"],
  ["an Arabic name", "الرباط", "Rabat", "Marokko"],
])("%s: %s", (_why, typed, city, country) => {
  expect(placeOfTyped(typed)).toMatchObject({ city, country, tz: expect.stringContaining("/") });
});

test.each([
  ["Jerusalem", "has the name of Sale within a word"],
  ["Rossum", "has the name of Oss within a word"],
  ["London", "is no Dutch name"],
  ["constructor", "is a name inside every object"],
  ["  ", "is nothing"],
])("%s finds no city: it %s", (typed) => {
  expect(placeOfTyped(typed)).toBeNull();
});

test("what may have been meant holds the first letter", () => {
  // The l may stand anywhere in a name, as in Tilburg, and the list stops at five in table order.
  // No name holds a q.
  expect(suggestTypedCities("Leidschendam")).toEqual(["Tilburg", "Almere", "Haarlem", "Apeldoorn", "Leiden"]);
  expect(suggestTypedCities("Qom")).toEqual([]);
});

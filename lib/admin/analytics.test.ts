/*
 * Checks that counts become ranked bars with shares, that a city entry turns into one label, and
 * that a birth date turns into an age in Dutch words. The label helpers get a picker fixed to
 * English, so the expected texts are the English ones.
 */
import { tx } from "@/lib/i18n/tx";
import { barsOf, cityBuckets } from "./analytics";
import { childAgeText } from "./child-age";

const english = (nl: string, en: string, ar: string) => tx("en", nl, en, ar);

test("of many countries the ten largest are drawn, equal ones as they came; days all, in their order", () => {
  // Places 0 and 1 count 9; places 3, 7 and 11 each give 3, so they follow in that order. Place 13
  // counts 1 like 5 and 9, but comes eleventh and drops out.
  const buckets = Array.from({ length: 14 }, (_, place) => ({ key: `c${place}`, count: place < 2 ? 9 : place % 4 }));
  expect(
    barsOf(buckets)
      .map(({ key }) => key)
      .slice(0, 5),
  ).toEqual(["c0", "c1", "c3", "c7", "c11"]);
  expect(barsOf(buckets)).toHaveLength(10);
  expect(barsOf(buckets, true).map(({ key }) => key)).toEqual(buckets.map(({ key }) => key));
  expect(barsOf([{ key: "x", count: 0 }])[0].share).toBe(0);
});

test("a city that may not be named stands under its country, or under none", () => {
  const cities = [
    { city: "Gent", country: "BE", count: 4 },
    { country: "ZZ", count: 1 },
  ];
  expect(cityBuckets(cities, english).map(({ key }) => key)).toEqual(["Gent (BE)", "Other — Unknown"]);
});

test.each([
  [-40, "0 jaar, 0 maanden"],
  [400, "1 jaar, 1 maanden"],
  [undefined, "Onbekend"],
])("a child born %s days ago", (days, text) => {
  const now = Date.parse("2026-03-05T12:00:00Z");
  const birth = days === undefined ? undefined : new Date(now - days * 86_400_000).toISOString();
  expect(childAgeText(birth, now)).toBe(text);
});

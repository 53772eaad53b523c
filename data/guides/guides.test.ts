/*
 * Checks how `composeTrait` merges a trait's guidance with its aspects, and checks the shipped
 * guide data for agreement and duplicates. The first test runs on made-up texts, so edits to the
 * guides can't break it. The other two read the real `FITRAH_GUIDE`, `NAMES_GUIDE` and
 * `UPBRINGING_CONCEPTS`, so they fail when an edit to the data puts a phase out of place or
 * repeats a key. No state is shared between the tests, and they can run in any order.
 */
import { composeTrait } from "./compose";
import { UPBRINGING_CONCEPTS } from "./concepts";
import { FITRAH_GUIDE } from "./fitrah";
import { NAMES_GUIDE } from "./names";
import type { GuideText } from "./types";

/**
 * The language is part of each text, so a value taken from the wrong language shows up:
 * `inThree("1")` gives "1 nl", "1 en" and "1 ar".
 */
const inThree = (text: string) => ({ nl: `${text} nl`, en: `${text} en`, ar: `${text} ar` });

test("an aspect is a paragraph of the guidance and stands by itself", () => {
  // The aspects are numbered in the order in which the Arabic result should hold them, so the
  // expected strings below show at once which aspect moved or is left out.
  const trait = composeTrait({
    trait: inThree("trait"),
    guidance: inThree("guidance"),
    aspects: {
      self_leadership: inThree("1"),
      emotions: inThree("2"),
      sincerity: inThree("3"),
      love_fear: inThree("4"),
      patience: inThree("5"),
      advice: inThree("6"),
      time_management: inThree("7"),
      knowing_enemies: inThree("8"),
    },
  });
  // The guidance comes first, then the eight aspects, with a blank line between paragraphs.
  // `toMatchObject` looks at `ar` only, so the Dutch and English versions of the method are not
  // checked here.
  expect(trait.method).toMatchObject({
    ar: "guidance ar\n\n1 ar\n\n2 ar\n\n3 ar\n\n4 ar\n\n5 ar\n\n6 ar\n\n7 ar\n\n8 ar",
  });
  // Joining the values makes the order of the keys count; comparing two objects with `toEqual`
  // would ignore it.
  expect(Object.values(trait.details!).join()).toBe("1 ar,2 ar,3 ar,4 ar,5 ar,6 ar,7 ar,8 ar");
  // Dutch has its own order and selection: patience (5) comes before sincerity (3) and love_fear
  // (4), while advice (6) and knowing_enemies (8) are absent from these details.
  expect(Object.values(trait.details_nl!).join()).toBe("1 nl,2 nl,5 nl,3 nl,4 nl,7 nl");
});

test("the Names of a phase stand at the place of its traits", () => {
  // Turns a fitrah id into the form of a Names id: "0-2" becomes "age_0_2". With a string as
  // pattern, `replace` changes the first hyphen only, which is enough for a range with one hyphen.
  const ages = FITRAH_GUIDE.ageGroups.map((group) => `age_${group.id.replace("-", "_")}`);
  // Arrays are compared by length and position too, so a phase that is added, removed or moved in
  // one guide has to change in the other as well.
  expect(NAMES_GUIDE.ageGroups.map((group) => group.id)).toEqual(ages);
});

test("whatever cards, favourites and translations are kept by is there once", () => {
  // A `GuideText` may be a plain string or an object per language. A plain string counts as it is,
  // so both forms can be compared within one list.
  const arabic = (text: GuideText) => (typeof text === "string" ? text : text.ar);
  // Each inner array is checked by itself. Concept ids must be unique over the whole list, but
  // heart actions, Names, groups and stations only within their own age group: the same Name may
  // return in a later phase. The empty defaults let an age group leave out `names`, `groups` or
  // `heartStations`.
  const keys = [
    UPBRINGING_CONCEPTS.map((concept) => concept.id),
    ...FITRAH_GUIDE.ageGroups.map((group) => group.heartActions.map((action) => action.id)),
    ...NAMES_GUIDE.ageGroups.flatMap(({ names = [], groups = [], heartStations = [] }) => [
      names.map((entry) => entry.name),
      groups.map((group) => arabic(group.group)),
      heartStations.map((station) => arabic(station.station)),
    ]),
  ];
  // A `Set` keeps the first of equal values in their original order, so a repeated key makes the
  // right side shorter: a, b, a is compared with a, b and fails. An empty list passes.
  for (const list of keys) expect(list).toEqual([...new Set(list)]);
});

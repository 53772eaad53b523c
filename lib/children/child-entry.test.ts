/*
 * Follows a child's form from the entry to the record: which entries are refused, which parent
 * fields are written, when a co-parent is filled in, and which id a new child gets. The cases
 * start from one filled-in entry and change only what they are about. Much hangs on the difference
 * between a field that is absent, which leaves the record alone, and one that is undefined, which
 * takes the stored value away.
 */
import type { Child } from "@/lib/app-state/types";
import { childProfileNumber } from "@/lib/children/child";
import {
  type ChildEntry,
  childFieldsOf,
  entryOf,
  findEntryProblem,
  freeChildId,
  withOnlyCoParent,
} from "@/lib/children/child-entry";
import { ALREADY_ADDED, MOTHER_MISSING, NAME_MISSING } from "@/lib/children/problems";

const EMPTY = entryOf(undefined);
/**
 * The spaces are deliberate: those at the ends are trimmed, the double one inside the name stays.
 */
const NOOR: ChildEntry = { ...EMPTY, name: " Noor  Ali ", birthDate: "2018-07-22", gender: "meisje" };
const FATHER = { isFather: true, firstName: "Omar", id: 5 };
const MOTHER = { isFather: false, firstName: "Nadia", id: 7 };

const child = (id: string, name: string, birthDate = "2018-07-22") => ({ id, name, birthDate }) as Child;

test.each([
  ["spaces are no name", { name: "  " }, "skip", NAME_MISSING],
  ["a husband of two wives names the mother", {}, "choose-required", MOTHER_MISSING],
  ["a sister has that name and birth date", { name: "Sara" }, "skip", ALREADY_ADDED],
  ["a name that only begins like a sister's", { name: "Saraa" }, "skip", null],
] as const)("%s", (_why, changes, tier, problem) => {
  // Problems are compared by identity, so the very constant has to come back.
  expect(findEntryProblem({ ...NOOR, ...changes }, tier, [child("sara_20180722", "Sara")])).toBe(problem);
});

describe("what is written into the record", () => {
  test("a child counts as complete once name, birth date and gender are known", () => {
    // A strict comparison also fails on keys that are merely undefined, so this shows that "skip"
    // adds no `motherId` at all.
    expect(childFieldsOf(NOOR, FATHER, "skip")).toStrictEqual({
      name: "Noor  Ali",
      birthDate: "2018-07-22",
      gender: "meisje",
      profileCompleted: true,
      laterInvullen: false,
      fatherId: 5,
    });
    expect(childFieldsOf({ ...NOOR, gender: "" }, FATHER, "skip").profileCompleted).toBe(false);
  });

  test("a typed father takes the place of the linked one, and the other way round", () => {
    const typed = { ...NOOR, fatherChoice: "external", externalFatherName: " Khalid " } as const;
    // Both father fields are first set to undefined and the chosen one is laid over them, so the
    // order of the spreads in `childFieldsOf` matters.
    expect(childFieldsOf(typed, MOTHER, "single")).toMatchObject({ fatherId: undefined, externalFatherName: "Khalid" });
    const linked = { ...NOOR, fatherChoice: 9 };
    expect(childFieldsOf(linked, MOTHER, "single")).toMatchObject({ fatherId: 9, externalFatherName: undefined });
  });

  test("a mother who was named by mistake can be taken back", () => {
    // The key has to be there with undefined as its value; without it the stored mother would
    // stay.
    expect(childFieldsOf(NOOR, FATHER, "single")).toHaveProperty("motherId", undefined);
  });

  test("while nobody knows the co-parents, the father stays who he was", () => {
    const stored = { ...child("a", "Noor"), externalFatherName: "Khalid" };
    // With no `fatherId` stored, `entryOf` reads the typed name as the choice "external", and
    // "skip" keeps `fatherId` out of the changes.
    const fields = childFieldsOf(entryOf(stored), MOTHER, "skip");
    expect(fields).toMatchObject({ externalFatherName: "Khalid" });
    expect(fields).not.toHaveProperty("fatherId");
  });
});

test("the only co-parent is chosen, unless somebody else was, or the marriage has ended", () => {
  // A co-parent without a `relationship` counts as a partner.
  expect(withOnlyCoParent(NOOR, true, [{ id: 7 }]).motherChoice).toBe(7);
  expect(withOnlyCoParent(NOOR, true, [{ id: 7 }, { id: 8 }]).motherChoice).toBeNull();
  expect(withOnlyCoParent({ ...NOOR, fatherChoice: "external" }, false, [{ id: 5 }]).fatherChoice).toBe("external");
  expect(withOnlyCoParent(NOOR, false, [{ id: 5, wasDivorced: true }]).fatherChoice).toBeNull();
});

test("twins of whom the first was entered under the other's name both find a place", () => {
  const corrected = child("hasan_20180722", "Husayn");
  // The brother's present name gives another id, so Hasan isn't there yet; but the brother still
  // goes by "hasan_20180722", hence the underscore.
  expect(freeChildId({ name: "Hasan", birthDate: "2018-07-22" }, [corrected])).toBe("hasan_20180722_");
  expect(freeChildId({ name: "husayn", birthDate: "2018-07-22" }, [corrected])).toBeNull();
});

test("who is entered under a brother's former name doesn't open his account", () => {
  const profileNumber = childProfileNumber({ id: "hasan_20180722" });
  const corrected = { ...child("husayn_20180722", "Husayn"), profileNumber };
  // Here the brother's id has changed too, and only his stored number still points to the old one.
  // `freeIdFor` compares numbers as well as ids, so it moves on to an id with another number.
  const id = freeChildId({ name: "Hasan", birthDate: "2018-07-22" }, [corrected])!;
  expect(childProfileNumber({ id })).not.toBe(profileNumber);
});

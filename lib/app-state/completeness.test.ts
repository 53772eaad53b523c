import { getFirstIncompleteOnboardingStep, isOnboardingDone, pruneEmptyPlaceholderChildren } from "./completeness";
import { aChild, anIssue } from "./testing";
import { type Child, defaultAppState, defaultParentProfile, type ParentProfile } from "./types";

const named = { firstName: "Amina", lastName: "Haddad", birthDate: "1990-05-06", phoneNumber: "06" };
const basics = { ...named, country: "NL", city: "Gouda", street: "Markt", houseNumber: "1" };
const parent = { ...basics, gender: "vrouw", maritalStatus: "getrouwd" };

test.each<[string, Partial<ParentProfile>, Child[], string | null]>([
  ["nothing entered", {}, [], "basic"],
  ["a house number of blanks is none", { ...basics, houseNumber: "  " }, [], "basic"],
  ["an address on one line will do", { ...named, address: "Markt 1, Gouda" }, [], "gender"],
  ["no marital status", { ...basics, gender: "vrouw" }, [], "gender"],
  ["not said whether there are children", parent, [], "children"],
  ["no children", { ...parent, hasNoChildren: true }, [], null],
  ["a child", parent, [aChild("Adam")], null],
])("the first step that is open: %s", (_why, profile, children, expected) => {
  const record = { ...defaultAppState, parentProfile: { ...defaultParentProfile, ...profile }, children };
  expect(getFirstIncompleteOnboardingStep(record)).toBe(expected);
  expect(isOnboardingDone(record)).toBe(expected === null);
  expect(isOnboardingDone({ ...record, onboardingCompleted: true })).toBe(true);
});

test("only postponed children of whom nothing is known are dropped", () => {
  const postponed = (name: string, more: Partial<Child> = {}) =>
    aChild(name, { birthDate: "", laterInvullen: true, ...more });
  const kept = [
    postponed("Kind 2b"),
    postponed("Kind 3", { birthDate: "2020-01-01" }),
    postponed("Kind 4", { laterInvullen: false }),
    postponed("Kind 5"),
  ];
  const dropped = [postponed("kind 2"), postponed("Child7"), postponed(" طفل 1 "), postponed("")];
  const state = { ...defaultAppState, issues: [anIssue("Sleeps badly", "kind 5")], children: [...dropped, ...kept] };
  expect(pruneEmptyPlaceholderChildren(state)).toEqual({ state: { ...state, children: kept }, removedCount: 4 });
});

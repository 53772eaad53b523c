/*
 * Checks on small made-up records how users are filtered, roles given and taken, entities summed
 * up in a line, and how a search finds and orders them. Ids are compared in order, so a changed
 * order fails just as a missing record does. Many records lack fields, and the functions have to
 * cope with that.
 */
import { orderFamilies } from "./assignments";
import { entityHint, searchEntities } from "./entities";
import { withRole } from "./roles";
import { filterUsers, type UserFilter } from "./users";

/**
 * The third user has no role at all: the name "Admin" must not count as one.
 */
const USERS = [
  { id: 1, name: "Amina Aziz", email: "AMINA@example.com", role: "parent", roles: ["parent", "admin"] },
  { id: 2, email: "bilal@example.com", role: "specialist", roles: [], profileComplete: false },
  { id: 3, name: "Admin", profileComplete: true },
];

// In the last case each condition alone lets somebody through, but nobody meets all three: the
// first user isn't marked incomplete, and the second is no parent.
test.each<[string, Partial<UserFilter>, number[]]>([
  ["one with two roles shows under both", { role: "admin" }, [1]],
  ["without a list the single role counts", { role: "specialist" }, [2]],
  ["an unknown state of the profile isn't an incomplete one", { incompleteOnly: true }, [2]],
  ["capitals and spaces around don't matter", { search: "  Example.COM " }, [1, 2]],
  ["a role isn't searched", { search: "specialist" }, []],
  ["all conditions hold together", { search: "example", role: "parent", incompleteOnly: true }, []],
])("users: %s", (_why, filter, expected) => {
  const found = filterUsers(USERS, { search: "", role: "", incompleteOnly: false, ...filter });
  expect(found.map(({ id }) => id)).toEqual(expected);
});

// Taking away the last role leaves "user" instead of an empty list, while a role given to somebody
// without any stands alone.
test.each([
  [["parent"], "parent", false, ["user"]],
  [["admin"], "parent", true, ["admin", "parent"]],
  [[], "moderator", true, ["moderator"]],
])("of %j, %s given: %s", (held, role, isGiven, expected) => {
  expect(withRole(held, role, isGiven)).toEqual(expected);
});

const inEnglish = (_nl: string, en: string) => en;

// Zero is a value and has to show, as in "0 yrs" and "0 assigned". A family without a count of
// children gets "0 children", but a teacher with nothing but an id gets just that.
test.each([
  ["families", { id: 7, inviteCode: "V0007", memberCount: 3 }, "#7 · 3 members · 0 children · Code: V0007"],
  ["children", { id: 8, publicId: "K0008", age: 0, gender: "meisje" }, "Unique ID: K0008 · #8 · 0 yrs · meisje"],
  ["specialists", { id: 9, email: "a@b.c", assignedCount: 0, planCount: 2 }, "#9 · a@b.c · 0 assigned · 2 plans"],
  ["teachers", { id: 10 }, "#10"],
])("a line about one of the %s", (type, entity, expected) => {
  expect(entityHint(entity, type, inEnglish)).toBe(expected);
});

test("a search reaches all that is known, also what lies deeper", () => {
  const entities = [
    { id: 1, assignments: [{ familyId: 345, status: "active" }] },
    { id: 2, family: { name: "Aziz" } },
  ];
  // The number 345 is found as text inside a list, and "aziz" inside a nested object despite its
  // capital.
  expect([" 345 ", "aziz"].map((text) => searchEntities(entities, text).map(({ id }) => id))).toEqual([[1], [2]]);
});

test("assigned families come first, each group in the server's order; a code is found in any case", () => {
  const families = [{ id: 1, name: "Aziz" }, { id: 2, inviteCode: "V02AB" }, { id: 3, name: "Abdul" }, { id: 4 }];
  const assigned = new Set([3, 4]);
  expect(orderFamilies(families, "", assigned).map(({ id }) => id)).toEqual([3, 4, 1, 2]);
  // "ab" matches the name Abdul and the code V02AB; Abdul's family is assigned and so precedes the
  // other. The family with neither name nor code drops out.
  expect(orderFamilies(families, " ab ", assigned).map(({ id }) => id)).toEqual([3, 2]);
});

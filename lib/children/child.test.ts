/*
 * Checks that only names of the made-up pattern are translated, and that a child's account number
 * survives a change of id.
 */
import { childDisplayName, childProfileNumber } from "@/lib/children/child";

test.each([
  ["a name that the app made up", "Child 2", "ar", {}, "طفل 2"],
  ["without a space", "طفل3", "nl", {}, "Kind 3"],
  ["other letters before the number", "Kindje 2", "en", {}, "Kindje 2"],
  ["another case, where only the exact one counts", "kind 2", "en", {}, "kind 2"],
  ["another case, where any counts", "kind 2", "en", { anyCase: true }, "Child 2"],
])("%s", (_what, name, language, options, shown) => {
  expect(childDisplayName(name, language, options)).toBe(shown);
});

test("a child's account is found by the same number after a correction of its name", () => {
  const number = childProfileNumber({ id: "noor_20180722" });
  expect(number).toBeGreaterThan(0);
  // The hash is masked to 31 bits, and a result of 0 becomes 1.
  expect(number).toBeLessThan(2 ** 31);
  expect(childProfileNumber({ id: "nour_20180722" })).not.toBe(number);
  // A stored number goes before the one that the id would give.
  expect(childProfileNumber({ id: "nour_20180722", profileNumber: number })).toBe(number);
});

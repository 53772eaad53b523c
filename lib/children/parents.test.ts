/*
 * Checks how a child is tied to its parents and how a list of children is divided for whoever
 * looks at it. The tables call the pure functions of parents.ts directly, without rendering or
 * mocks. The last group runs the grouping and both filters over one small family, whose children
 * have both links, one link or none.
 */
import type { Child } from "@/lib/app-state/types";
import {
  childParentFields,
  childrenSharedWithCoParent,
  getChildNasabLabel,
  groupChildrenByMother,
  otherParentTier,
  ownChildrenForViewer,
  type ParentChoices,
} from "@/lib/children/parents";

const child = (id: string, links: Partial<Child> = {}) => ({ id, ...links }) as Child;
const ids = (children: Child[]) => children.map(({ id }) => id);

describe("links of a new child", () => {
  const NOTHING: ParentChoices = {
    viewerGender: "vrouw",
    viewerOwnId: 5,
    motherChoice: null,
    fatherChoice: null,
    externalFatherName: "",
  };

  test.each<[string, Partial<ParentChoices>, Partial<Child>]>([
    ["a father's child", { viewerGender: "man", motherChoice: 7 }, { motherId: 7, fatherId: 5 }],
    ["a father who chose nothing", { viewerGender: "man", viewerOwnId: null }, {}],
    ["a linked father", { fatherChoice: 9, externalFatherName: "Omar" }, { fatherId: 9 }],
    [
      "a father without an account",
      { fatherChoice: "external", externalFatherName: " Omar " },
      { externalFatherName: "Omar" },
    ],
    ["a father without a name", { fatherChoice: "external", externalFatherName: "  " }, {}],
  ])("%s", (_whose, choices, links) => {
    // toStrictEqual also fails on a key that is present with the value undefined, so a link that
    // wasn't chosen has to be left out altogether; toEqual would let it pass.
    expect(childParentFields({ ...NOTHING, ...choices })).toStrictEqual(links);
  });
});

test.each([
  ["man", 0, "skip"],
  ["man", 1, "single"],
  ["man", 2, "choose-required"],
  ["vrouw", 2, "choose-optional"],
])("a viewer %s with %i co-parents: %s", (gender, count, tier) => {
  expect(otherParentTier(gender, count)).toBe(tier);
});

// "toString" exists on every object by inheritance, so this row fails if the labels are looked up
// without an own-property check. It falls back to the viewer's gender, as undefined does.
test.each([
  ["stepfather", "nl", "vrouw", "Stiefvader"],
  ["stepmother", "ar", "man", "زوجة الأب"],
  ["toString", "en", "man", "Father"],
  [undefined, "nl", "vrouw", "Moeder"],
])("relationship %j in %s seen by %s: %s", (relationship, language, gender, label) => {
  expect(getChildNasabLabel(relationship, language, gender)).toBe(label);
});

describe("children of several mothers", () => {
  // b stands between two children of mother 7, so c has to join the earlier group instead of
  // opening a new one.
  const FAMILY = [
    child("a", { motherId: 7 }),
    child("b"),
    child("c", { motherId: 7, fatherId: 5 }),
    child("d", { motherId: 9 }),
  ];

  test("stand together by mother, in the order of their first child", () => {
    const groups = groupChildrenByMother(FAMILY).map((group) => [group.motherId, ids(group.children)]);
    expect(groups).toEqual([
      [7, ["a", "c"]],
      [null, ["b"]],
      [9, ["d"]],
    ]);
  });

  test("a mother doesn't see her co-wife's children, a father sees all", () => {
    expect(ids(ownChildrenForViewer(FAMILY, "vrouw", 9))).toEqual(["b", "d"]);
    expect(ids(ownChildrenForViewer(FAMILY, "man", 9))).toEqual(["a", "b", "c", "d"]);
    // Without a viewer id there is nothing to compare a motherId with, so nobody is filtered out.
    expect(ids(ownChildrenForViewer(FAMILY, "vrouw", null))).toEqual(["a", "b", "c", "d"]);
  });

  test("a co-parent shares the children of whom it is either parent", () => {
    expect(ids(childrenSharedWithCoParent(FAMILY, 7))).toEqual(["a", "c"]);
    expect(ids(childrenSharedWithCoParent(FAMILY, 5))).toEqual(["c"]);
  });
});

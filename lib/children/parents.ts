import type { Child } from "@/lib/app-state/types";

export type ParentChoices = {
  viewerGender: string;
  viewerOwnId: number | null;
  motherChoice: number | null;
  fatherChoice: number | "external" | null;
  externalFatherName: string;
};

export type OtherParentTier = "skip" | "single" | "choose-required" | "choose-optional";

export type ChildrenOfMother = { motherId: number | null; children: Child[] };

/** The links to its parents that a new child gets; a link that was not chosen is absent. */
export function childParentFields(choices: ParentChoices): Partial<Child> {
  const { viewerGender, viewerOwnId, motherChoice, fatherChoice } = choices;
  if (viewerGender === "man") {
    return {
      ...(motherChoice !== null && { motherId: motherChoice }),
      ...(viewerOwnId !== null && { fatherId: viewerOwnId }),
    };
  }
  if (typeof fatherChoice === "number") return { fatherId: fatherChoice };
  const externalFatherName = choices.externalFatherName.trim();
  return fatherChoice === "external" && externalFatherName ? { externalFatherName } : {};
}

/** How to ask for a child's other parent: a husband of several wives has to name the mother. */
export function otherParentTier(viewerGender: string, coParentCount: number): OtherParentTier {
  if (coParentCount <= 0) return "skip";
  if (coParentCount === 1) return "single";
  return viewerGender === "man" ? "choose-required" : "choose-optional";
}

const NASAB_LABELS = {
  biological_mother: { nl: "Moeder", en: "Mother", ar: "الأم" },
  biological_father: { nl: "Vader", en: "Father", ar: "الأب" },
  stepmother: { nl: "Stiefmoeder", en: "Stepmother", ar: "زوجة الأب" },
  stepfather: { nl: "Stiefvader", en: "Stepfather", ar: "زوج الأم" },
};

const isRelationship = (text: string): text is keyof typeof NASAB_LABELS => Object.hasOwn(NASAB_LABELS, text);

/** What a parent is to a child; without a known relationship the viewer's gender decides. */
export function getChildNasabLabel(
  relationship: string | null | undefined,
  language: string,
  viewerGender: string,
): string {
  const ownRelationship = viewerGender === "man" ? "biological_father" : "biological_mother";
  const labels = NASAB_LABELS[relationship && isRelationship(relationship) ? relationship : ownRelationship];
  return labels[language === "ar" || language === "en" ? language : "nl"];
}

/** One group a mother, in the order of their first children; children without a known mother share one. */
export function groupChildrenByMother(children: Child[] | null | undefined): ChildrenOfMother[] {
  const groups = new Map<number | null, Child[]>();
  for (const child of children ?? []) {
    const motherId = child.motherId ?? null;
    groups.set(motherId, [...(groups.get(motherId) ?? []), child]);
  }
  return [...groups].map(([motherId, group]) => ({ motherId, children: group }));
}

export const childrenSharedWithCoParent = (children: Child[] | null | undefined, coParentId: number): Child[] =>
  (children ?? []).filter((child) => child.motherId === coParentId || child.fatherId === coParentId);

/** A father sees all his children; a mother hers and those whose mother is not known, not her co-wives'. */
export function ownChildrenForViewer(
  children: Child[] | null | undefined,
  viewerGender: string,
  viewerId: number | null | undefined,
): Child[] {
  if (!children) return [];
  if (viewerGender === "man" || viewerId == null) return children;
  return children.filter((child) => child.motherId == null || child.motherId === viewerId);
}

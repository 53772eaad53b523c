import { childIdFrom } from "@/lib/app-state/child-id";
import { areHalfSiblings, isSameChild, type WithParents } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { childProfileNumber } from "./child";
import { childParentFields, type OtherParentTier, type ParentChoices } from "./parents";
import { ALREADY_ADDED, type ChildProblem, MOTHER_MISSING, NAME_MISSING } from "./problems";

/** What the form about a child holds. */
export type ChildEntry = Pick<Child, "name" | "birthDate" | "gender"> &
  Pick<ParentChoices, "motherChoice" | "fatherChoice" | "externalFatherName">;

export type Viewer = {
  isFather: boolean;
  firstName: string;
  /** Null where a father isn't written into the record, and when nobody is signed in. */
  id: number | null;
};

export const entryOf = (child: Child | undefined): ChildEntry => ({
  name: child?.name ?? "",
  birthDate: child?.birthDate ?? "",
  gender: child?.gender ?? "",
  motherChoice: child?.motherId ?? null,
  fatherChoice: child?.fatherId ?? (child?.externalFatherName ? "external" : null),
  externalFatherName: child?.externalFatherName ?? "",
});

/**
 * The other parent of a child that is added is the only co-parent, as long as nobody else is chosen and the two are
 * married. What is known of a child changes by the parent's word alone.
 */
export function withOnlyCoParent(
  entry: ChildEntry,
  isFather: boolean,
  coParents: { id: number; wasDivorced?: boolean; relationship?: string }[],
): ChildEntry {
  const [only, ...others] = coParents;
  const isSpouse = only && !only.wasDivorced && (only.relationship ?? "partner") === "partner";
  if (!isSpouse || others.length > 0) return entry;
  return isFather
    ? { ...entry, motherChoice: entry.motherChoice ?? only.id }
    : { ...entry, fatherChoice: entry.fatherChoice ?? only.id };
}

/** Why the entry can't be saved beside the child's brothers and sisters; null when it can. */
export function findEntryProblem(entry: ChildEntry, tier: OtherParentTier, siblings: Child[]): ChildProblem | null {
  const name = entry.name.trim();
  if (!name) return NAME_MISSING;
  if (tier === "choose-required" && entry.motherChoice === null) return MOTHER_MISSING;
  const fatherId = typeof entry.fatherChoice === "number" ? entry.fatherChoice : null;
  const child = { name, birthDate: entry.birthDate, motherId: entry.motherChoice, fatherId };
  // The record would take the two for one child.
  return siblings.some((sibling) => isSameChild(sibling, child)) ? ALREADY_ADDED : null;
}

/** The fields that the form writes into a child's record; undefined takes one away. */
export function childFieldsOf(entry: ChildEntry, viewer: Viewer, tier: OtherParentTier) {
  const name = entry.name.trim();
  const { birthDate, gender } = entry;
  const replaced = viewer.isFather ? { motherId: undefined } : { fatherId: undefined, externalFatherName: undefined };
  return {
    name,
    birthDate,
    gender,
    profileCompleted: Boolean(name && birthDate && gender),
    laterInvullen: false,
    ...(tier !== "skip" && replaced),
    ...childParentFields({ ...entry, viewerGender: viewer.isFather ? "man" : "vrouw", viewerOwnId: viewer.id }),
  } satisfies Partial<Child>;
}

/** The id for a child that is added; null when it is there already. */
export function freeChildId(child: WithParents, siblings: Child[]): string | null {
  const id = childIdFrom(child.name, child.birthDate);
  const isThere = (sibling: Child) =>
    childIdFrom(sibling.name, sibling.birthDate) === id && !areHalfSiblings(sibling, child);
  return siblings.some(isThere) ? null : freeIdFor(id, siblings);
}

type WithId = Pick<Child, "id" | "joinedIds" | "profileNumber">;

/** A brother who was corrected, or joined with another entry, may still go by an id, or by the number made of it. */
export function freeIdFor(id: string, siblings: WithId[]): string {
  const isTaken = (sibling: WithId) =>
    sibling.id === id || sibling.joinedIds?.includes(id) || childProfileNumber(sibling) === childProfileNumber({ id });
  return siblings.some(isTaken) ? freeIdFor(`${id}_`, siblings) : id;
}

import { idsOf, isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { partnersOf } from "../../partnerships";
import { type Account, type Gender, keep, type Records } from "../../records";

export const RELATIONSHIPS = [
  "parent",
  "biological_father",
  "biological_mother",
  "stepfather",
  "stepmother",
  "guardian",
] as const;

/** Somebody who links a child of another record by its code, and the parent who agreed to it. */
export type ChildLink = {
  id: number;
  publicId: string;
  parentId: number;
  relationship: (typeof RELATIONSHIPS)[number];
  acceptedBy?: number;
  /** The same request asked for a marriage, which was withdrawn before the answer. */
  withoutPartnership?: boolean;
};

export const childLinks = keep<ChildLink[]>("childLinks", []);

const numbering = keep("childNumbers", { last: 0 });

/** Whom somebody names as the parents of a child that they entered. */
type Entry = Pick<Child, "fatherId" | "motherId" | "externalFatherName">;

/** By the child's code, and by who entered it: both parents may have. No other record makes anybody a parent. */
const entries = keep<Record<string, Record<number, Entry>>>("childEntries", {});

/** From then on the account has entered the child itself. */
export function noteEntry(records: Records, { id }: Pick<Account, "id">, code: string, child: Child) {
  const { fatherId, motherId, externalFatherName } = child;
  entries(records)[code] = { ...entries(records)[code], [id]: { fatherId, motherId, externalFatherName } };
}

/** Whether an account entered the child itself: nobody else's word takes that away. */
export const hasEntered = (records: Records, { id }: Pick<Account, "id">, code = ""): boolean =>
  id in (entries(records)[code] ?? {});

/**
 * Gives every child of a record its public code. Codes, and what else the server says about a child, come from its own
 * copy only: a phone could send those of another family.
 */
export function withPublicIds(records: Records, account: Account, children: Child[], before: Child[]): Child[] {
  return children.map((child) => {
    const known =
      before.find(({ publicId }) => publicId && publicId === child.publicId) ??
      before.find(({ id }) => id === child.id) ??
      before.find((other) => isSameChild(other, child));
    // Another phone's save may have left the child out for a while.
    const isBack = !known && isParent(records, account, child.publicId);
    const { publicId = nextPublicId(records, child), motherName, relationship } = isBack ? child : (known ?? {});
    const isNew = !(publicId in entries(records));
    if (isNew || hasEntered(records, account, publicId)) noteEntry(records, account, publicId, child);
    return { ...child, publicId, motherName, relationship };
  });
}

function nextPublicId(records: Records, { birthDate }: Child): string {
  const number = ++numbering(records).last;
  return `K${String(number).padStart(4, "0")}-${birthDate.replaceAll("-", "") || "00000000"}`;
}

export const childrenOf = ({ profiles }: Records, { id }: Pick<Account, "id">): Child[] => profiles[id]?.children ?? [];

export const childIn = (records: Records, account: Pick<Account, "id">, code: string) =>
  childrenOf(records, account).find(({ publicId }) => publicId === code);

/** The child's parent of this gender: an id, "external" for one without an account, or nobody that is known. */
function parentOfGender(records: Records, code: string, gender?: Gender) {
  const known = entries(records)[code] ?? {};
  const entered = records.accounts.find((each) => each.gender === gender && each.id in known);
  const named = Object.values(known).map(({ fatherId, motherId, externalFatherName }) =>
    gender === "man" ? (externalFatherName ? "external" : fatherId) : motherId,
  );
  return entered?.id ?? named.find((parent) => parent != null);
}

/** Whether two entries can be one child: half-brothers may share a name. */
export function canBeOne(records: Records, one: Child, other: Child): boolean {
  const [fathers, mothers] = (["man", "vrouw"] as const).map((gender) =>
    [one, other]
      .map(({ publicId = "" }) => parentOfGender(records, publicId, gender))
      .filter((parent) => typeof parent === "number"),
  );
  // Without a birth date only its mother tells which child of several wives it is.
  const isAnyWifes = mothers.length === 1 && fathers.some((id) => partnersOf(records, { id }).length > 1);
  if (isAnyWifes && !one.birthDate && !other.birthDate) return false;
  return [fathers, mothers].every((known) => new Set(known).size < 2);
}

/** A child of one record as another one knows it, also when it was corrected there, or entered by both parents. */
export function twinIn(records: Records, known: Child[], child: Child, siblings: Child[]): Child | undefined {
  const possible = known.filter((other) => canBeOne(records, other, child));
  const others = possible.filter(({ id }) => !siblings.some((sibling) => sibling.id === id));
  return (
    possible.find(({ publicId }) => publicId && publicId === child.publicId) ??
    possible.find(({ id }) => id === child.id) ??
    possible.find(({ id, joinedIds }) => joinedIds?.includes(child.id) || child.joinedIds?.includes(id)) ??
    others.find((other) => idsOf(other).some((id) => idsOf(child).includes(id))) ??
    others.find((other) => isSameChild(other, child))
  );
}

const acceptedLink = (records: Records, { id }: Account, code: string) =>
  childLinks(records).find(
    ({ publicId, parentId, acceptedBy }) => publicId === code && parentId === id && acceptedBy !== undefined,
  );

const isOtherThanParent = (relationship: ChildLink["relationship"]) =>
  relationship.startsWith("step") || relationship === "guardian";

/** Whether an account entered the child, or is named by who did, or was accepted in a place that was free. */
export function isParent(records: Records, account: Account, code = ""): boolean {
  if (hasEntered(records, account, code)) return true;
  const known = parentOfGender(records, code, account.gender);
  if (known != null) return known === account.id;
  const link = acceptedLink(records, account, code);
  return link !== undefined && !isOtherThanParent(link.relationship);
}

/** The parents who have the child in their record. */
export const parentsOf = (records: Records, code: string): Account[] =>
  records.accounts.filter((account) => childIn(records, account, code) && isParent(records, account, code));

/** Whether an account is married to a child's parent, and nobody else is the father or the mother. */
function isInParentsPlace(records: Records, account: Account, code: string): boolean {
  if (parentOfGender(records, code, account.gender) != null) return false;
  // Of several wives nobody knows whose the child is.
  const isOnly = (spouse: Account) => account.gender === "man" || partnersOf(records, spouse).length === 1;
  return partnersOf(records, account).some((spouse) => isParent(records, spouse, code) && isOnly(spouse));
}

/**
 * Whether an account has a say in a child's upbringing: its parents, whom they accepted, and the spouse of one who knows
 * the child, for as long as they are married.
 */
export function isRaising(records: Records, account: Account, child: Child): boolean {
  const { publicId: code = "" } = child;
  if (isParent(records, account, code) || acceptedLink(records, account, code)) return true;
  const knowsChild = childrenOf(records, account).some((own) => own.publicId === code || isSameChild(own, child));
  return knowsChild && isInParentsPlace(records, account, code);
}

/** Whoever entered a child under either code has entered the one that is kept. */
export function uniteCodes(records: Records, kept: string, gone: string) {
  entries(records)[kept] = { ...entries(records)[gone], ...entries(records)[kept] };
  delete entries(records)[gone];
}

/** Gives what an account entered a code of its own again, and leaves the other parent theirs. */
export function partCode(records: Records, account: Account, child: Child) {
  delete entries(records)[child.publicId!][account.id];
  child.publicId = nextPublicId(records, child);
  noteEntry(records, account, child.publicId, child);
}

/** A child of one record as somebody else's knows it; none when the two don't raise it together. */
export function twinOf(records: Records, viewer: Account, owner: Account, child: Child): Child | undefined {
  const own = twinIn(records, childrenOf(records, viewer), child, childrenOf(records, owner));
  // Each may have entered it: what one of them says of it isn't enough.
  const isShared = (one: Child) => [viewer, owner].every((account) => isRaising(records, account, one));
  return own && isShared(child) && isShared(own) ? own : undefined;
}

/** Whether no parent has a child any more. Then it belongs to whoever still does. */
export function isGivenUp(records: Records, code: string): boolean {
  if (parentsOf(records, code).length > 0) return false;
  delete entries(records)[code];
  const holder = records.accounts.find((account) => childIn(records, account, code));
  if (holder) noteEntry(records, holder, code, childIn(records, holder, code)!);
  return true;
}

/**
 * Puts the children whose link was accepted into the record of who asked for it. A phone that hasn't read them yet
 * saves a record without them, so this runs after each save, too.
 */
export function addLinkedChildren(records: Records, account: Account) {
  const profile = records.profiles[account.id];
  if (!profile) return;
  for (const { publicId, parentId, relationship, acceptedBy } of childLinks(records)) {
    const accepter = records.accounts.find(({ id }) => id === acceptedBy);
    const child = accepter && childIn(records, accepter, publicId);
    if (!child || parentId !== account.id || childIn(records, account, publicId)) continue;
    if ([...account.removedChildren, ...profile.children].some((known) => isSameChild(known, child))) continue;
    profile.children = [...profile.children, copyFor(records, account, child, accepter, relationship)];
  }
}

/** Nothing but who the child is, and which of the two are its parents. */
function copyFor(
  records: Records,
  account: Account,
  child: Child,
  accepter: Account,
  relationship: ChildLink["relationship"],
): Child {
  const parents = isParent(records, account, child.publicId)
    ? [accepter, account]
    : [accepter].filter(({ gender }) => gender !== account.gender);
  const idOf = (gender: Gender) => parents.find((parent) => parent.gender === gender)?.id;
  const { id, name, birthDate, gender, publicId, profileNumber } = child;
  return {
    id,
    // The child keeps the account that it has.
    ...(profileNumber && { profileNumber }),
    name,
    birthDate,
    gender,
    publicId,
    profileCompleted: false,
    laterInvullen: false,
    parentId: accepter.firstName,
    fatherId: idOf("man"),
    motherId: idOf("vrouw"),
    relationship,
  };
}

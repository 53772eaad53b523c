import { isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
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

/**
 * Gives every child of a record its public code. Codes, and what else the server says about a child, come from its own
 * copy only: a phone could send those of another family.
 */
export function withPublicIds(records: Records, children: Child[], before: Child[]): Child[] {
  return children.map((child) => {
    const known =
      before.find(({ publicId }) => publicId && publicId === child.publicId) ??
      before.find(({ id }) => id === child.id) ??
      before.find((other) => isSameChild(other, child));
    const { publicId = nextPublicId(records, child), motherName, relationship } = known ?? {};
    return { ...child, publicId, motherName, relationship };
  });
}

function nextPublicId(records: Records, { birthDate }: Child): string {
  const number = ++numbering(records).last;
  return `K${String(number).padStart(4, "0")}-${birthDate.replaceAll("-", "") || "00000000"}`;
}

const childIn = (records: Records, { id }: Pick<Account, "id">, publicId: string) =>
  records.profiles[id]?.children.find((child) => child.publicId === publicId);

/** The parent of this gender whom a child's record names: an id, "external" for one without an account, or nobody. */
function namedParent(child: Child, gender?: Gender) {
  if (gender !== "man") return child.motherId;
  return child.externalFatherName ? "external" : child.fatherId;
}

/** Whose record holds the child as their own, and not as that of a co-wife or of a former marriage. */
export const parentsOf = (records: Records, publicId: string): Account[] =>
  records.accounts.filter((account) => {
    const child = childIn(records, account, publicId);
    return child && (namedParent(child, account.gender) ?? account.id) === account.id;
  });

/** The children in an account's record of whom another account is a parent, too. */
export function sharedChildren(records: Records, account: Account, other: Account): Child[] {
  const theirs = records.profiles[other.id]?.children ?? [];
  const links = childLinks(records).filter(({ acceptedBy }) => acceptedBy !== undefined);
  return (records.profiles[account.id]?.children ?? []).filter((child) => {
    const isLinked = links.some(
      ({ publicId, parentId, acceptedBy }) =>
        publicId === child.publicId &&
        [parentId, acceptedBy].includes(account.id) &&
        [parentId, acceptedBy].includes(other.id),
    );
    const named = namedParent(child, other.gender);
    return isLinked || (named == null ? theirs.some((twin) => isSameChild(twin, child)) : named === other.id);
  });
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
    if (account.removedChildren.some((removed) => isSameChild(removed, child))) continue;
    const own = profile.children.find((other) => isSameChild(other, child));
    if (own) own.publicId = publicId;
    else profile.children = [...profile.children, copyFor(account, child, accepter, relationship)];
  }
}

/** Nothing but who the child is, and which of the two are its parents. */
function copyFor(account: Account, child: Child, accepter: Account, relationship: ChildLink["relationship"]): Child {
  const isOther = relationship.startsWith("step") || relationship === "guardian";
  const isParent = !isOther && (namedParent(child, account.gender) ?? account.id) === account.id;
  const parents = isParent ? [accepter, account] : [accepter].filter(({ gender }) => gender !== account.gender);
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

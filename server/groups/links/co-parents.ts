import { displayName } from "../../accounts";
import { allLinksOf, otherIn, partnersOf } from "../../partnerships";
import type { Account, Gender, Records } from "../../records";
import { type ChildLink, childLinks, childrenOf, isRaising, twinOf } from "./children";

export type CoParent = {
  id: number;
  name: string;
  relationship: ChildLink["relationship"] | "partner";
  wasDivorced: boolean;
  sharedChildren: { id: string; name: string }[];
  gender?: Gender;
  role: "mother" | "father";
};

/** All who raise children with this account: spouses first, then former ones, then who was linked over a child. */
export function coParentsOf(records: Records, account: Account): CoParent[] {
  const spouses = partnersOf(records, account);
  const former = allLinksOf(records, account)
    .filter(({ dissolved }) => dissolved)
    .map((link) => otherIn(link, account));
  const linked = childLinks(records)
    .filter(({ acceptedBy }) => acceptedBy !== undefined)
    .map(({ parentId, acceptedBy = 0 }) => ({ senderId: parentId, recipientId: acceptedBy }))
    .filter(({ senderId, recipientId }) => senderId === account.id || recipientId === account.id)
    .map((link) => otherIn(link, account));

  const others = new Set([...spouses.map(({ id }) => id), ...former, ...linked]);
  return [...others].flatMap((otherId) => {
    const other = records.accounts.find(({ id }) => id === otherId);
    if (!other) return [];
    const isSpouse = spouses.includes(other);
    const shared = childrenOf(records, account).filter((child) =>
      isSpouse ? isRaising(records, other, child) : twinOf(records, other, account, child),
    );
    // Without children in common a former marriage leaves nothing to talk about.
    if (!isSpouse && shared.length === 0) return [];
    const gender = other.gender ?? (isSpouse && account.gender ? opposite(account.gender) : undefined);
    return {
      id: other.id,
      name: displayName(other),
      relationship: isSpouse || former.includes(other.id) ? "partner" : relationshipOf(records, other, account, gender),
      wasDivorced: !isSpouse && former.includes(other.id),
      sharedChildren: shared.map(({ id, name }) => ({ id, name })),
      gender,
      role: gender === "vrouw" ? "mother" : "father",
    };
  });
}

const opposite = (gender: Gender): Gender => (gender === "man" ? "vrouw" : "man");

/** What the other is to the child over whom the two were linked. */
function relationshipOf(records: Records, other: Account, account: Account, gender?: Gender) {
  const own = childLinks(records).find(
    ({ parentId, acceptedBy }) => parentId === other.id && acceptedBy === account.id,
  )?.relationship;
  if (own && own !== "parent") return own;
  if (!gender) return "guardian";
  return gender === "man" ? "biological_father" : "biological_mother";
}

export type CoWife = { id: number; name: string; canChat: boolean };

/** The other wives of her husband, as far as he lets her know them. */
export function coWivesOf(records: Records, account: Account): CoWife[] {
  const [husband] = partnersOf(records, account);
  if (account.gender !== "vrouw" || husband?.gender !== "man" || !husband.showsCoWives) return [];
  return partnersOf(records, husband)
    .filter(({ id }) => id !== account.id)
    .map((wife) => ({ id: wife.id, name: displayName(wife), canChat: husband.coWivesMayTalk === true }));
}

/** The ids of those with whom the account may write. */
export const contactsOf = (records: Records, account: Account): number[] => [
  ...coParentsOf(records, account).map(({ id }) => id),
  ...coWivesOf(records, account).flatMap(({ id, canChat }) => (canChat ? [id] : [])),
];

import { isSameChild } from "@/lib/app-state/child-ids";
import { withJoined } from "@/lib/app-state/join-children";
import type { Child } from "@/lib/app-state/types";
import { childProfileNumber } from "@/lib/children/child";
import { partnersOf } from "../../partnerships";
import type { Account, Records } from "../../records";
import { childAccounts } from "../childMode/records";
import { updatesBy } from "../childMode/shared-updates";
import {
  canBeOne,
  childIn,
  childLinks,
  childrenOf,
  hasEntered,
  isParent,
  noteEntry,
  parentsOf,
  partCode,
  twinIn,
  twinOf,
  uniteCodes,
} from "../links/children";

/** What a parent wrote about two entries that they have joined since stands with the one that is left. */
export function followJoins(records: Records, account: Account, before: Child[]) {
  for (const kept of childrenOf(records, account)) {
    for (const gone of before) {
      const isJoined = kept.joinedIds?.includes(gone.id) && gone.publicId !== kept.publicId;
      if (!isJoined || childIn(records, account, gone.publicId!)) continue;
      for (const entry of [gone, ...before.filter(({ id }) => id === kept.id)])
        moveNumber(records, account, entry, kept);
      if (!hasEntered(records, account, gone.publicId)) continue;
      // What the other parent entered stays theirs, and so does what this one did.
      if (!hasEntered(records, account, kept.publicId)) kept.publicId = gone.publicId;
      else if (canBeOne(records, kept, gone)) unite(records, kept, gone.publicId!);
    }
  }
}

const enteredBy = (records: Records, account: Account) =>
  childrenOf(records, account).filter(({ publicId }) => hasEntered(records, account, publicId));

/** Once two parents who both entered a child name each other, it is one child, with one code and one account. */
export function uniteEntries(records: Records, account: Account) {
  const own = enteredBy(records, account);
  for (const child of own) {
    for (const other of records.accounts) {
      if (other === account || !isParent(records, other, child.publicId)) continue;
      const theirs = enteredBy(records, other).filter(({ publicId }) => publicId !== child.publicId);
      const twin = twinIn(records, theirs, child, own);
      if (twin && isParent(records, account, twin.publicId)) unite(records, child, twin.publicId!);
    }
  }
}

/** Who asks for a child's link, and who agrees, have both said that it is theirs. */
export function uniteLinked(records: Records, account: Account, accepter: Account, code: string) {
  const child = childIn(records, accepter, code);
  const twin = child && twinIn(records, enteredBy(records, account), child, childrenOf(records, accepter));
  if (twin && twin.publicId !== code && isParent(records, account, code)) unite(records, child, twin.publicId!);
}

/** Whoever takes back that a child is the other parent's, too, has an entry and accounts of their own again. */
export function partEntries(records: Records, account: Account, before: Child[]) {
  const otherIn = (child?: Child) => (account.gender === "man" ? child?.motherId : child?.fatherId);
  for (const child of enteredBy(records, account)) {
    const code = child.publicId!;
    const named = otherIn(before.find(({ publicId }) => publicId === code));
    const other = records.accounts.find(({ id }) => id === named && id !== otherIn(child));
    if (!other || !hasEntered(records, other, code)) continue;
    partCode(records, account, child);
    for (const each of childAccounts(records)) {
      if (each.childCode === code && each.madeBy === account.id) each.childCode = child.publicId;
    }
  }
}

/** Makes one of two entries, in every record that has them. */
function unite(records: Records, entry: Child, goneCode: string) {
  const code = entry.publicId!;
  for (const holder of records.accounts) {
    const gone = childIn(records, holder, goneCode);
    const others = childrenOf(records, holder).filter((child) => child !== gone);
    const other = gone && twinIn(records, others, entry, []);
    if (other) {
      // Their own entry stays the one that they know.
      const [kept, left] = hasEntered(records, holder, goneCode) ? [gone, other] : [other, gone];
      joinIn(records, holder, kept, left);
    }
    for (const child of childrenOf(records, holder)) {
      if (child.publicId === goneCode) child.publicId = code;
      // The other parent may have entered the child without it.
      if (child.publicId === code) child.birthDate ||= entry.birthDate;
    }
  }
  for (const account of childAccounts(records)) if (account.childCode === goneCode) account.childCode = code;
  for (const link of childLinks(records)) if (link.publicId === goneCode) link.publicId = code;
  uniteCodes(records, code, goneCode);
}

/** Makes one of two entries in one record. Whose the child is stays as it was. */
function joinIn(records: Records, holder: Account, kept: Child, left: Child) {
  records.profiles[holder.id] = withJoined(records.profiles[holder.id], kept.id, left.id);
  moveNumber(records, holder, left, kept);
}

/** What a parent may fill in later, where the other one's record has nothing yet. */
function fill(records: Records, account: Account, known: Child, { fatherId, motherId, ...child }: Child): boolean {
  const before = JSON.stringify(known);
  known.birthDate ||= child.birthDate;
  known.gender ||= child.gender;
  known.profileCompleted ||= child.profileCompleted;
  known.laterInvullen &&= child.laterInvullen;
  // Whose a child is, everybody says for themselves of those whom they entered.
  if (!hasEntered(records, account, known.publicId)) {
    known.fatherId ??= fatherId;
    known.motherId ??= motherId;
  }
  return JSON.stringify(known) !== before;
}

/**
 * Brings an account what a spouse has told since of children whom both have, and says of how many. The copy of a
 * spouse's entry goes when that turns out to be a child whom the account entered, too.
 */
export function followPartner(records: Records, account: Account, partner: Account, theirs: Child[]): number {
  const changed = theirs.filter((child) => {
    const known = twinIn(records, childrenOf(records, account), child, theirs);
    if (!known) return false;
    const isFilled = fill(records, account, known, child);
    if (hasEntered(records, account, known.publicId)) return isFilled;
    const isJoined = ({ id, publicId = "" }: Child) =>
      child.joinedIds?.includes(id) && !childIn(records, partner, publicId);
    const own = enteredBy(records, account).find(
      (other) => canBeOne(records, other, known) && (isSameChild(other, known) || isJoined(other)),
    );
    if (own) joinIn(records, account, own, known);
    return isFilled || own !== undefined;
  });
  return changed.length;
}

/** Lets a spouse who raises a child with its only parent take that parent's place, with the child's account. */
export function handOver(records: Records, parent: Account, child: Child) {
  const code = child.publicId!;
  if (parentsOf(records, code).some((other) => other !== parent)) return;
  for (const spouse of partnersOf(records, parent)) {
    const own = twinOf(records, spouse, parent, child);
    if (!own) continue;
    if (own.publicId === code) noteEntry(records, spouse, code, own);
    else unite(records, own, code);
  }
}

/** All that goes by the number of the entry that has gone, in the record of who wrote it, goes by that of the other. */
function moveNumber(records: Records, parent: Account, gone: Child, kept: Child) {
  const [was, is] = [gone, kept].map(childProfileNumber);
  for (const update of updatesBy(records, parent)) if (update.childNumber === was) update.childNumber = is;
  for (const account of childAccounts(records)) {
    if (account.madeBy === parent.id && account.childProfileId === was) account.childProfileId = is;
  }
}

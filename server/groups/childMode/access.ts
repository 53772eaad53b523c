import type { Child } from "@/lib/app-state/types";
import { traitsNow } from "@/lib/child-mode/child-now";
import { childProfileNumber } from "@/lib/children/child";
import { type Account, keepOnly, type Records } from "../../records";
import { notFound } from "../../refusal";
import { childIn, childrenOf, isGivenUp, isRaising, parentsOf, twinIn } from "../links/children";
import { coParentsOf } from "../links/co-parents";
import { type ChildAccount, childAccounts } from "./records";

export const childOfNumber = (children: Child[], number: number) =>
  children.find((child) => childProfileNumber(child) === number);

/** All who raise children with this account, and their account. */
export const othersRaising = (records: Records, account: Account): Account[] =>
  coParentsOf(records, account).flatMap(({ id }) => records.accounts.find((other) => other.id === id) ?? []);

/** The child accounts that nobody has told the child of: a phone may ask for one before it has saved the child. */
export function tieAccounts(records: Records, parent: Account) {
  for (const account of childAccounts(records)) {
    if (account.childCode || account.madeBy !== parent.id) continue;
    account.childCode = childOfNumber(childrenOf(records, parent), account.childProfileId)?.publicId;
  }
}

type Open = {
  account: ChildAccount;
  childProfileId: number;
  child?: Child;
  /** Only who made it says that the viewer is a parent, too: it stays apart from what the viewer's own entry has. */
  isApart: boolean;
};

/** What the account was made under holds for its maker until the record says what the child goes by. */
const numberIn = (viewer: Account, child: Child, { madeBy, childProfileId }: ChildAccount) =>
  madeBy === viewer.id && child.profileNumber === undefined ? childProfileId : childProfileNumber(child);

/**
 * The child accounts that somebody may use: those of the children whom they raise, whoever made them. Parents who made
 * one each before they were linked have two for one child; the older comes first.
 */
export function accountsFor(records: Records, viewer: Account): Open[] {
  const open = childAccounts(records).flatMap((account): Open[] => {
    const { childCode, childProfileId } = account;
    if (!childCode) return account.madeBy === viewer.id ? [{ account, childProfileId, isApart: false }] : [];
    const [parent] = parentsOf(records, childCode);
    const theirs = parent && childIn(records, parent, childCode)!;
    if (!theirs || !isRaising(records, viewer, theirs)) return [];
    const child = twinIn(records, childrenOf(records, viewer), theirs, childrenOf(records, parent));
    if (!child) return [];
    const isApart = !isRaising(records, parent, child);
    return [{ account, childProfileId: numberIn(viewer, child, account), child, isApart }];
  });
  return open.sort((one, other) => Number(one.isApart) - Number(other.isApart));
}

/** After children have left a record for good: without a parent who has them, their accounts go. */
export function closeAccounts(records: Records, children: Child[]) {
  const givenUp = children.flatMap(({ publicId }) => (publicId && isGivenUp(records, publicId) ? publicId : []));
  const isThere = (parentId: number) => records.accounts.some(({ id }) => id === parentId);
  keepOnly(childAccounts(records), ({ childCode, madeBy }) =>
    childCode ? !givenUp.includes(childCode) : isThere(madeBy),
  );
}

export function openOne(open: Open[], id: number): Open {
  const found = open.find(({ account }) => account.id === id);
  if (!found) throw notFound();
  return found;
}

/** One that this parent may use, by its number, to write in. */
export const accountFor = (records: Records, viewer: Account, id: number): ChildAccount =>
  openOne(accountsFor(records, viewer), id).account;

/** How a parent finds it listed. */
export const describeAccount = ({ account, childProfileId, child }: Open, now: Date) => ({
  id: account.id,
  childProfileId,
  accessCode: account.accessCode,
  ...traitsNow(account, child, now),
});

/** What is known of its child: the same by whichever of the child's accounts somebody asks. */
export function storyFor(records: Records, viewer: Account, id: number): ChildAccount {
  const open = accountsFor(records, viewer);
  const asked = openOne(open, id);
  const isAbout = (each: Open) => each.childProfileId === asked.childProfileId && each.isApart === asked.isApart;
  return joined(open.filter(isAbout).map(({ account }) => account));
}

function joined(accounts: ChildAccount[]): ChildAccount {
  const [oldest] = accounts;
  if (accounts.length === 1) return oldest;
  const byNumber = (one: { id: number }, other: { id: number }) => one.id - other.id;
  return {
    ...oldest,
    reports: accounts.flatMap(({ reports }) => reports),
    apps: accounts.flatMap(({ apps }) => apps),
    tasks: accounts.flatMap(({ tasks }) => tasks).sort(byNumber),
    messages: accounts.flatMap(({ messages }) => messages).sort(byNumber),
    conversations: accounts.flatMap(({ conversations }) => conversations),
    activityLog: accounts.flatMap(({ activityLog }) => activityLog),
    achievements: accounts.flatMap(({ achievements }) => achievements),
    challenges: accounts.flatMap(({ challenges }) => challenges),
    adhkar: accounts.flatMap(({ adhkar }) => adhkar),
  };
}

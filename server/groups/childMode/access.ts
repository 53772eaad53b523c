import { findTwin } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { childProfileNumber } from "@/lib/children/child";
import type { Account, Records } from "../../records";
import { Refusal } from "../../refusal";
import { sharedChildren } from "../links/children";
import { coParentsOf } from "../links/co-parents";
import { type ChildAccount, madeBy } from "./records";

export const childrenOf = (records: Records, { id }: Pick<Account, "id">): Child[] =>
  records.profiles[id]?.children ?? [];

export const childOfNumber = (children: Child[], number: number) =>
  children.find((child) => childProfileNumber(child) === number);

/** All who raise children with this account, and their account. */
export const othersRaising = (records: Records, account: Account): Account[] =>
  coParentsOf(records, account).flatMap(({ id }) => records.accounts.find((other) => other.id === id) ?? []);

/** The number that a parent's record gives to a child of the other parent's; none when they don't share it. */
export function numberFor(records: Records, viewer: Account, owner: Account, number: number): number | undefined {
  if (viewer.id === owner.id) return number;
  const theirs = childrenOf(records, owner);
  const child = childOfNumber(theirs, number);
  // The record of who made the account decides: a phone could claim any child as its own.
  if (!child || !sharedChildren(records, owner, viewer).includes(child)) return undefined;
  const twin = findTwin(child, theirs, childrenOf(records, viewer));
  return twin && childProfileNumber(twin);
}

type Open = { account: ChildAccount; childProfileId: number };

/**
 * The child accounts that a parent may use: their own, and those of children whom they share with the maker. Parents who
 * made one each before they were linked have two for one child; the older comes first.
 */
export const accountsFor = (records: Records, viewer: Account): Open[] =>
  [viewer, ...othersRaising(records, viewer)]
    .flatMap((owner) =>
      madeBy(records, owner).flatMap((account) => {
        const childProfileId = numberFor(records, viewer, owner, account.childProfileId);
        return childProfileId === undefined ? [] : { account, childProfileId };
      }),
    )
    .sort((one, other) => one.account.id - other.account.id);

export const notFound = () => new Refusal(404, "not_found");

function openOne(open: Open[], id: number): Open {
  const found = open.find(({ account }) => account.id === id);
  if (!found) throw notFound();
  return found;
}

/** One that this parent may use, by its number, to write in. */
export const accountFor = (records: Records, viewer: Account, id: number): ChildAccount =>
  openOne(accountsFor(records, viewer), id).account;

/** What is known of its child: the same by whichever of the child's accounts somebody asks. */
export function storyFor(records: Records, viewer: Account, id: number): ChildAccount {
  const open = accountsFor(records, viewer);
  const { childProfileId } = openOne(open, id);
  return joined(open.filter((other) => other.childProfileId === childProfileId).map(({ account }) => account));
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

/** Before children leave a parent's record: their accounts go on with another parent, if they have one here. */
export function passOnAccounts(records: Records, parent: Account, isLeaving: (child: Child) => boolean) {
  const own = madeBy(records, parent);
  for (const account of [...own]) {
    const child = childOfNumber(childrenOf(records, parent), account.childProfileId);
    if (!child || !isLeaving(child)) continue;
    for (const other of othersRaising(records, parent)) {
      const childProfileId = numberFor(records, other, parent, account.childProfileId);
      if (childProfileId === undefined) continue;
      madeBy(records, other).push({ ...account, childProfileId });
      own.splice(own.indexOf(account), 1);
      break;
    }
  }
}

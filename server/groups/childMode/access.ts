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

/** The child accounts that a parent may use: their own, and those of children whom they share with the maker. */
export const accountsFor = (records: Records, viewer: Account): Open[] =>
  [viewer, ...othersRaising(records, viewer)].flatMap((owner) =>
    madeBy(records, owner).flatMap((account) => {
      const childProfileId = numberFor(records, viewer, owner, account.childProfileId);
      return childProfileId === undefined ? [] : { account, childProfileId };
    }),
  );

export const notFound = () => new Refusal(404, "not_found");

/** One that this parent may use, by its number. */
export function accountFor(records: Records, viewer: Account, id: number): ChildAccount {
  const open = accountsFor(records, viewer).find(({ account }) => account.id === id);
  if (!open) throw notFound();
  return open.account;
}

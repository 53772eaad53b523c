import type { Child } from "@/lib/app-state/types";
import { deleteAccount } from "../../accounts";
import { type Account, keepPerAccount, type ProfileData, type Records } from "../../records";
import { closeAccounts } from "../childMode/access";
import { childrenOf } from "../links/children";
import { handOver } from "./joining";

type Family = Pick<ProfileData, "children" | "environments" | "issues">;

/** A record without some children, and without what was written about them. */
function without<T extends Family>(record: T, isGone: (child: Child) => boolean): T {
  const gone = new Set(record.children.filter(isGone).map(({ id }) => id));
  if (gone.size === 0) return record;
  return {
    ...record,
    children: record.children.filter(({ id }) => !gone.has(id)),
    environments: record.environments.filter(({ childId }) => !gone.has(childId)),
    issues: record.issues.filter(({ childId }) => !gone.has(childId)),
  };
}

/** Takes children out of an account's record. */
export function dropChildren(records: Records, account: Account, isGone: (child: Child) => boolean): Child[] {
  const { profiles } = records;
  const profile = profiles[account.id];
  const dropped = profile?.children.filter(isGone) ?? [];
  if (dropped.length > 0) profiles[account.id] = without(profile, isGone);
  closeAccounts(records, dropped);
  return dropped;
}

/** The codes of children that the service deleted. The account's phones may have them still. */
const deletedCodes = keepPerAccount<string[]>("deletedChildren", []);

/** The same for good: no phone brings them back. A parent who enters the child anew shares it as any other. */
export function deleteChildren(records: Records, account: Account, isGone: (child: Child) => boolean) {
  const codes = dropChildren(records, account, isGone).flatMap(({ publicId }) => publicId ?? []);
  deletedCodes(records, account).push(...codes);
}

/** What a phone saves, without the children that the service has deleted since. */
export function withoutDeleted<T extends Family>(records: Records, account: Account, saved: T): T {
  const codes = deletedCodes(records, account);
  return without(saved, ({ publicId }) => publicId !== undefined && codes.includes(publicId));
}

/** Ends an account. Its children stay with their other parents, or else with who has a say in their upbringing by then. */
export function endAccount(records: Records, account: Account) {
  const children = childrenOf(records, account);
  for (const child of children) handOver(records, account, child);
  deleteAccount(records, account);
  closeAccounts(records, children);
}

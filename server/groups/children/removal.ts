import { isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { type Account, keepPerAccount, type ProfileData, type Records } from "../../records";
import { passOnAccounts } from "../childMode/access";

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

/** Takes children out of an account's record. A spouse's copy won't bring them back. */
export function dropChildren(records: Records, account: Account, isGone: (child: Child) => boolean): Child[] {
  const { profiles } = records;
  passOnAccounts(records, account, isGone);
  const profile = profiles[account.id];
  const dropped = profile?.children.filter(isGone) ?? [];
  if (dropped.length > 0) profiles[account.id] = without(profile, isGone);
  for (const { name, birthDate } of dropped) {
    const isNoted = account.removedChildren.some((removed) => isSameChild(removed, { name, birthDate }));
    if (!isNoted) account.removedChildren.push({ name, birthDate });
  }
  return dropped;
}

/** The codes of children that the service deleted. The account's phones may have them still. */
const deletedCodes = keepPerAccount<string[]>("deletedChildren", []);

/** The same for good: no phone brings them back. */
export function deleteChildren(records: Records, account: Account, isGone: (child: Child) => boolean) {
  const codes = dropChildren(records, account, isGone).flatMap(({ publicId }) => publicId ?? []);
  deletedCodes(records, account).push(...codes);
}

/** What a phone saves, without the children that the service has deleted since. */
export function withoutDeleted<T extends Family>(records: Records, account: Account, saved: T): T {
  const codes = deletedCodes(records, account);
  return without(saved, ({ publicId }) => publicId !== undefined && codes.includes(publicId));
}

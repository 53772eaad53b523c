import type { Child } from "@/lib/app-state/types";
import { linkBetween, partnersOf } from "../../partnerships";
import type { Account, ProfileData, Records } from "../../records";
import { isParent } from "./children";

export const isHusband = (account: Account, other: Account) => account.gender === "man" && other.gender === "vrouw";

/** A husband reads his wife's profile; she reads his once he has allowed it. */
export function mayRead(records: Records, reader: Account, owner: Account): boolean {
  const link = linkBetween(records, reader, owner);
  if (!link?.confirmed) return false;
  return isHusband(reader, owner) || (isHusband(owner, reader) && link.profileAccess === "granted");
}

/**
 * Of a spouse's record what concerns the other spouse: their children, and what was written about these. Of her
 * husband's children a wife gets her own; one without a known mother is hers when she is the only wife.
 */
export function sharedRecord(records: Records, reader: Account, owner: Account): ProfileData | undefined {
  const record = records.profiles[owner.id];
  if (!record) return;
  const isOnlyWife = partnersOf(records, owner).length === 1;
  // What she says of another woman's children would reach that woman through him.
  const concerns = isHusband(reader, owner)
    ? ({ motherId }: Child) => motherId == null || motherId === owner.id
    : ({ motherId }: Child) => (motherId == null ? isOnlyWife : motherId === reader.id);
  // A former spouse's children may still be in the record, and are none of the next one's business. One without a code
  // is known in this record alone.
  const isTheirs = ({ publicId }: Child) =>
    !publicId || [owner, reader].some((account) => isParent(records, account, publicId));
  const children = record.children.filter((child) => concerns(child) && isTheirs(child));
  const ids = new Set<string | undefined>(children.map(({ id }) => id));
  const isAboutThem = ({ childId }: { childId?: string }) => ids.has(childId);
  return {
    ...record,
    children,
    environments: record.environments.filter(isAboutThem),
    issues: record.issues.filter((issue) => isAboutThem(issue) && !issue.syncedFromPartner),
    // A plan about no child may be about the marriage.
    actionPlans: record.actionPlans.filter(isAboutThem),
  };
}

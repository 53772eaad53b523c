import { childIdFrom } from "@/lib/app-state/child-id";
import { isSameChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { freeIdFor } from "@/lib/children/child-entry";
import { ownChildrenForViewer } from "@/lib/children/parents";
import { displayName } from "./accounts";
import { followPartner } from "./groups/children/joining";
import { twinIn } from "./groups/links/children";
import type { Account, ProfileData, Records } from "./records";

export type MergedCounts = { children: number; environments: number; issues: number; actionPlans: number };

/** A mother's own children are hers also where her record doesn't say so. */
const withMother = (child: Child, parent: Account): Child =>
  parent.gender === "vrouw" && child.motherId == null
    ? { ...child, motherId: parent.id, motherName: displayName(parent) }
    : child;

/** Adds to the account's record what the partner's has beyond it, and counts it. Nothing is replaced. */
export function mergePartnerData(
  records: Records,
  account: Account,
  partner: Account,
  theirs: ProfileData,
): MergedCounts {
  const concerning = ownChildrenForViewer(theirs.children, account.gender ?? "", account.id);
  const updated = followPartner(records, account, partner, concerning);
  const mine = records.profiles[account.id];
  // The partner may have corrected the child's name since.
  const wasRemoved = (child: Child) =>
    [child, ...(child.formerNames ?? [])].some((name) =>
      account.removedChildren.some((removed) => isSameChild(removed, { ...child, ...name })),
    );

  const before = { ...mine };
  // With the id of a removed child, the phone would take a half-brother for that one.
  const removed = account.removedChildren.map(({ name, birthDate }) => ({ id: childIdFrom(name, birthDate) }));
  // The same child may go by another id in each parent's record.
  const ownIds = new Map<string, string>();
  for (const child of concerning) {
    const known = twinIn(records, mine.children, child, theirs.children);
    // Two of one name and one birth date are the same child, whatever is said of their parents.
    const isNamesake = child.birthDate !== "" && mine.children.some((own) => isSameChild(own, child));
    const added = withMother(child, partner);
    if (!known && (isNamesake || wasRemoved(added))) continue;
    const id = known?.id ?? freeIdFor(child.id, [...mine.children, ...removed]);
    if (!known) mine.children = [...mine.children, { ...added, id }];
    ownIds.set(child.id, id);
  }
  // What belongs to none of these children stays with the partner.
  const asOwn = <T extends { childId?: string }>(list: T[]): T[] =>
    list.flatMap((item) => {
      const childId = ownIds.get(item.childId ?? "");
      return childId === undefined ? [] : [{ ...item, childId }];
    });

  for (const environment of asOwn(theirs.environments)) {
    const isKnown = mine.environments.some(({ childId, completed }) => completed && childId === environment.childId);
    if (environment.completed && !isKnown) mine.environments = [...mine.environments, environment];
  }
  for (const issue of asOwn(theirs.issues)) {
    const isKnown = mine.issues.some(
      ({ id, description, childId }) =>
        id === issue.id || (description === issue.description && childId === issue.childId),
    );
    // What came from another partner is not passed on.
    if (!issue.syncedFromPartner && !isKnown) mine.issues = [...mine.issues, { ...issue, syncedFromPartner: true }];
  }
  for (const plan of asOwn(theirs.actionPlans)) {
    if (!mine.actionPlans.some(({ id }) => id === plan.id)) mine.actionPlans = [...mine.actionPlans, plan];
  }

  return {
    children: updated + mine.children.length - before.children.length,
    environments: mine.environments.length - before.environments.length,
    issues: mine.issues.length - before.issues.length,
    actionPlans: mine.actionPlans.length - before.actionPlans.length,
  };
}

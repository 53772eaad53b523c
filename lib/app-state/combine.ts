import { fieldPath, type ItemOf, isOfDay, isSame, itemPath, type ListName, type SyncedState } from "./changes";
import { findChild, moveBelongings, withFormer } from "./child-ids";
import type { Judge } from "./judge";
import type { AppState, Child, ChildIssue, GivenCopy, ParentProfile } from "./types";

/** Each item and field as whoever is right about it has it. */
export function combine(own: AppState, server: GivenCopy, { isOurs, isLeftOut }: Judge): AppState {
  function mergeFields<T extends object>(mine: T, theirs: Partial<T>, path: string): T {
    if (isOfDay(path)) return mine;
    const [ours, arriving] = [mine, theirs] as Record<string, unknown>[];
    const changes = Object.keys({ ...ours, ...arriving }).flatMap((field) => {
      const at = fieldPath(path, field);
      const isMine = isSame(ours[field], arriving[field]) || isOurs(at) || isLeftOut(at);
      return isMine ? [] : [[field, arriving[field]]];
    });
    return changes.length > 0 ? { ...mine, ...Object.fromEntries(changes) } : mine;
  }

  function mergeList<Name extends ListName>(name: Name, merge = mergeFields<ItemOf<Name>>) {
    const list = server[name] as ItemOf<Name>[] | undefined;
    if (!list) return own[name];
    const arriving = new Map<string, ItemOf<Name>>();
    for (const item of list) if (!arriving.has(itemPath(name, item))) arriving.set(itemPath(name, item), item);
    const kept = (own[name] as ItemOf<Name>[]).flatMap((item) => {
      const path = itemPath(name, item);
      const twin = arriving.get(path);
      arriving.delete(path);
      if (twin) return [merge(item, twin, path)];
      return isOurs(path) ? [item] : [];
    });
    const added = [...arriving].filter(([path]) => !isOurs(path)).map(([, item]) => item);
    return [...kept, ...added] as AppState[Name];
  }

  const mergeFlag = (name: "onboardingCompleted" | "parentProfileCompleted") =>
    isOurs(name) ? own[name] : (server[name] ?? own[name]);

  function mergeChild(mine: Child, theirs: Partial<Child>, path: string): Child {
    const child = mergeFields(mine, theirs, path);
    if (child.motherId === mine.motherId) return withFormer(mine, child);
    console.log(`[CloudSync] Corrected child attribution from server: motherId ${mine.motherId} -> ${child.motherId}`);
    // Her name may be missing there, and the one known here is another's.
    return withFormer(mine, { ...child, motherName: theirs.motherName });
  }

  const merged: SyncedState = {
    onboardingCompleted: mergeFlag("onboardingCompleted"),
    parentProfileCompleted: mergeFlag("parentProfileCompleted"),
    parentProfile: withPartner(
      mergeFields(own.parentProfile, server.parentProfile ?? {}, "parentProfile"),
      own.parentProfile,
      server.parentProfile,
    ),
    reminderSettings: mergeFields(own.reminderSettings, server.reminderSettings ?? {}, "reminderSettings"),
    locationSettings: mergeFields(own.locationSettings, server.locationSettings ?? {}, "locationSettings"),
    children: mergeList("children", mergeChild),
    environments: mergeList("environments"),
    issues: mergeList("issues"),
    actionPlans: mergeList("actionPlans"),
    dailyCheckins: mergeList("dailyCheckins"),
    dailyTipCompletions: mergeList("dailyTipCompletions"),
  };
  const gone = [...own.children, ...(server.children ?? [])].filter(
    (child) => !merged.children.some(({ id }) => id === child.id),
  );
  const record = withoutBelongings({ ...own, ...merged }, new Set(gone.map(({ id }) => id)));
  return { ...record, issues: withoutRepeated(record.issues, own.issues) };
}

/** What was written about a child that was removed goes with it. What arrives under a former id belongs to the child. */
function withoutBelongings(record: AppState, gone: Set<string>): AppState {
  if (gone.size === 0) return record;
  const heirs = [...gone].flatMap((id) => {
    const child = findChild(record.children, id);
    return child ? [[id, child.id]] : [];
  });
  const { environments, issues, ...rest } = moveBelongings(record, Object.fromEntries(heirs));
  const isLeft = ({ childId }: { childId: string }) => !gone.has(childId);
  return {
    ...rest,
    environments: environments
      .filter(isLeft)
      .filter(({ childId }, place, all) => all.findIndex((other) => other.childId === childId) === place),
    issues: issues.filter(isLeft),
  };
}

/** With whom the account is linked, only the server says. A partner who is only a name stays. */
function withPartner(merged: ParentProfile, own: ParentProfile, there: Partial<ParentProfile> = {}) {
  const { partnerName = "", partnerId = "" } = there;
  const isLinked = Boolean(own.partnerId || partnerId);
  return { ...merged, partnerId, partnerName: isLinked ? partnerName : merged.partnerName || own.partnerName };
}

/**
 * Both parents' phones may hold the same issue under an id of their own: then this phone's stays. One with a plan of its
 * own is another.
 */
function withoutRepeated(issues: ChildIssue[], own: ChildIssue[]): ChildIssue[] {
  const ownIds = new Set(own.map(({ id }) => id));
  const known = issues.filter(({ id }) => ownIds.has(id));
  const isRepeated = (issue: ChildIssue) =>
    issue.description !== "" &&
    known.some(
      ({ description, childId, treatmentPlan }) =>
        description === issue.description &&
        childId === issue.childId &&
        (!issue.treatmentPlan || treatmentPlan === issue.treatmentPlan),
    );
  return issues.filter((issue) => ownIds.has(issue.id) || !isRepeated(issue));
}

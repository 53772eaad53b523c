import {
  CLEARING,
  isLater,
  latestTimes,
  type Timed,
  underKeys,
  withAllTimes,
  withoutCleared,
  withoutOutdated,
} from "./change-times";
import {
  differencesBetween,
  fieldPath,
  type ItemOf,
  isSame,
  itemPath,
  type ListName,
  type SyncedState,
} from "./changes";
import { byChildId, byChildKey, byOwnChildKey, type ChildNames, childKey } from "./child-ids";
import type { AppState, ChangeTimes, Child, ChildIssue, LocationSettings, ParentProfile, ServerCopy } from "./types";

export type Merged = {
  state: AppState;
  changedAt: ChangeTimes;
  /** Whether anything came from the server's copy. */
  changed: boolean;
  /** Whether the server's copy lacks anything. */
  isServerBehind: boolean;
};

/** What the phone knows of its record. */
type Noted = {
  changedAt: ChangeTimes;
  removedChildren: ChildNames[];
  /** Until then, what is missing there may be on its way: another phone tells of a removed child before it saves. */
  isSettled: boolean;
};

/**
 * The phone's record together with the server's copy: of each item and field the later change counts, also when that is
 * a removal. With the same time on both sides the service itself has changed something since, and is right.
 */
export function mergeServerState(
  local: AppState,
  server: ServerCopy,
  { changedAt, removedChildren, isSettled }: Noted = { changedAt: {}, removedChildren: [], isSettled: true },
): Merged {
  const { record, keys } = byOwnChildKey(server, [...local.children, ...removedChildren]);
  const own: Timed = { record: byChildKey(local), times: withAllTimes(local, changedAt) };
  const other: Timed = { record, times: underKeys(withAllTimes(server, server.changedAt), keys) };
  const mine = withoutCleared(own, other.times[CLEARING]);
  const theirs = withoutCleared(other, own.times[CLEARING]);
  const latest = latestTimes(mine.times, theirs.times);
  const { newest, newestField, newestChild, newestProfile, ownPlace } = mergesFor(mine.times, theirs.times);

  const mergeList = <Name extends ListName>(list: Name, merge: Merge<ItemOf<Name>> = newest) =>
    mergeItems(list, mine, theirs, merge, isSettled) as AppState[Name];
  const mergeField = <Name extends "onboardingCompleted" | "parentProfileCompleted">(field: Name) =>
    newestField(mine.record[field], theirs.record[field], field);

  const children = mergeList("children", newestChild);
  const keysLeft = new Set(children.map(childKey));
  /** What was written about a child before it was removed goes with it. */
  const hasChild = ({ childId }: { childId: string }) => keysLeft.has(childId) || !(`children/${childId}` in latest);
  const merged: SyncedState = {
    onboardingCompleted: mergeField("onboardingCompleted"),
    parentProfileCompleted: mergeField("parentProfileCompleted"),
    parentProfile: newestProfile(mine.record.parentProfile, theirs.record.parentProfile, "parentProfile"),
    reminderSettings: newest(mine.record.reminderSettings, theirs.record.reminderSettings, "reminderSettings"),
    locationSettings: ownPlace(local.locationSettings, theirs.record.locationSettings, "locationSettings"),
    children,
    environments: mergeList("environments").filter(hasChild),
    issues: withoutRepeated(mergeList("issues").filter(hasChild), mine.record.issues),
    actionPlans: mergeList("actionPlans"),
    dailyCheckins: mergeList("dailyCheckins"),
    dailyTipCompletions: mergeList("dailyTipCompletions"),
  };
  const state = byChildId({ ...local, ...merged });
  logAdded("environments", local.environments, state.environments);
  logAdded("issues", local.issues, state.issues);
  logAdded("action plans", local.actionPlans, state.actionPlans);
  const changed = differencesBetween(local, state).length > 0;
  const times = withoutOutdated(latest, state);
  const isServerBehind = Object.keys(times).some(isLater(times, theirs.times));
  return { state: changed ? state : local, changed, changedAt: times, isServerBehind };
}

function logAdded(what: string, before: unknown[], after: unknown[]) {
  const added = after.length - before.length;
  if (added > 0) console.log(`[CloudSync] Merged ${added} new ${what} from server`);
}

type Merge<Item> = (own: Item, other: Item, path: string) => Item;

function mergeItems<Name extends ListName>(
  list: Name,
  mine: Timed,
  theirs: Timed,
  merge: Merge<ItemOf<Name>>,
  isSettled: boolean,
) {
  const isNewer = isLater(mine.times, theirs.times);
  const isOlder = isLater(theirs.times, mine.times);
  const arriving = new Map<string, ItemOf<Name>>();
  for (const item of theirs.record[list] as ItemOf<Name>[]) {
    const path = itemPath(list, item);
    if (!arriving.has(path)) arriving.set(path, item);
  }
  const merged = (mine.record[list] as ItemOf<Name>[]).flatMap((item) => {
    const path = itemPath(list, item);
    const twin = arriving.get(path);
    arriving.delete(path);
    if (twin) return [merge(item, twin, path)];
    return isNewer(path) || !(isSettled || isOlder(path)) ? [item] : [];
  });
  const added = [...arriving].filter(([path]) => !isNewer(path)).map(([, item]) => item);
  return [...merged, ...added];
}

function mergesFor(mine: ChangeTimes, theirs: ChangeTimes) {
  const isOlder = isLater(theirs, mine);
  const isNewer = isLater(mine, theirs);

  const newestField = <T>(own: T, other: T, path: string): T =>
    isOlder(path) || (!isNewer(path) && other != null) ? other : own;

  function newest<T extends object>(own: T, other: T, path: string): T {
    const [ours, arriving] = [own, other] as Record<string, unknown>[];
    const changed = Object.keys({ ...own, ...other }).flatMap((field) => {
      const value = newestField(ours[field], arriving[field], fieldPath(path, field));
      return isSame(value, ours[field]) ? [] : [[field, value]];
    });
    return changed.length > 0 ? { ...own, ...Object.fromEntries(changed) } : own;
  }

  const newestChild: Merge<Child> = (own, other, path) => {
    let child = newest(own, other, path);
    if (child.motherId !== own.motherId) {
      // Her name may be missing there, and the one known here is another's.
      child = { ...child, motherName: other.motherName };
      console.log(`[CloudSync] Corrected child attribution from server: motherId ${own.motherId} -> ${child.motherId}`);
    }
    const formerIds = new Set([childKey(own), ...(own.formerIds ?? []), ...(other.formerIds ?? [])]);
    return own.formerIds || other.formerIds ? { ...child, formerIds: [...formerIds] } : child;
  };

  /** With whom the account is linked, only the server says. A partner who is only a name stays. */
  const newestProfile: Merge<ParentProfile> = (own, other, path) => {
    const profile = newest(own, other, path);
    const isLinked = Boolean(own.partnerId || other.partnerId);
    return {
      ...profile,
      partnerName: isLinked ? other.partnerName : profile.partnerName || own.partnerName,
      partnerId: other.partnerId,
    };
  };

  /** The server may hold the place of another phone, which would not fit the position that this one knows. */
  const ownPlace: Merge<LocationSettings> = (own, other, path) =>
    own.city || own.manualCity || own.latitude !== null ? own : newest(own, other, path);

  return { newest, newestField, newestChild, newestProfile, ownPlace };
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

export const reconcileEffectiveGender = (pushedGender: string, answer: unknown): "man" | "vrouw" | undefined => {
  const gender = (answer as { gender?: unknown } | null | undefined)?.gender;
  return (gender === "man" || gender === "vrouw") && gender !== pushedGender ? gender : undefined;
};

export const applyReconciledGender = (record: AppState, gender: string): AppState =>
  record.parentProfile.gender === gender ? record : { ...record, parentProfile: { ...record.parentProfile, gender } };

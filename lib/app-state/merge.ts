import { type Changes, changesBetween, type ItemChange, type ItemOf, itemKey, type ListName } from "./changes";
import { withOwnChildIds } from "./child-ids";
import {
  type AppState,
  type Child,
  type ChildEnvironment,
  type ChildIssue,
  defaultAppState,
  type LocationSettings,
  type ParentProfile,
} from "./types";

/**
 * The phone's record together with the server's copy. A field that was changed here keeps its value, every other one
 * takes the server's; items of both sides stay, except those that were removed here. When it isn't known what was
 * changed here, all that differs from the defaults counts.
 *
 * What only the phone holds stays too: that the server lacks it may mean that it was removed on another phone, but as
 * well that the server lost it, and then the phones are the family's only memory.
 */
export function mergeServerState(
  local: AppState,
  server: AppState,
  unsent: Changes = changesBetween(defaultAppState, local),
): { state: AppState; changed: boolean } {
  const changes = unsent.items;
  const theirs = withOwnChildIds(server, local, unsent);
  const wasRemoved = (childId: string) =>
    changes[`children/${childId}`] === "removed" && !local.children.some(({ id }) => id === childId);
  const environments = theirs.environments.filter(({ childId }) => !wasRemoved(childId));
  const issues = theirs.issues.filter((issue) => !wasRemoved(issue.childId) && !isKnownInWords(issue, local.issues));
  const { actionPlans, dailyCheckins, dailyTipCompletions } = theirs;

  const state: AppState = {
    ...local,
    onboardingCompleted: local.onboardingCompleted || server.onboardingCompleted,
    parentProfileCompleted: local.parentProfileCompleted || server.parentProfileCompleted,
    parentProfile: newestProfile(local.parentProfile, server.parentProfile, changes.parentProfile),
    reminderSettings: newest(local.reminderSettings, server.reminderSettings, changes.reminderSettings),
    locationSettings: ownPlace(local.locationSettings, server.locationSettings, changes.locationSettings),
    children: mergeList("children", local.children, theirs.children, changes, newestChild),
    environments: mergeList("environments", local.environments, environments, changes, newestEnvironment),
    issues: mergeList("issues", local.issues, issues, changes),
    actionPlans: mergeList("actionPlans", local.actionPlans, actionPlans, changes),
    dailyCheckins: mergeList("dailyCheckins", local.dailyCheckins, dailyCheckins, changes),
    dailyTipCompletions: mergeList("dailyTipCompletions", local.dailyTipCompletions, dailyTipCompletions, changes),
  };
  logAdded("environments", local.environments, state.environments);
  logAdded("issues", local.issues, state.issues);
  logAdded("action plans", local.actionPlans, state.actionPlans);
  const changed = JSON.stringify(state) !== JSON.stringify(local);
  return { state: changed ? state : local, changed };
}

function logAdded(what: string, before: unknown[], after: unknown[]) {
  const added = after.length - before.length;
  if (added > 0) console.log(`[CloudSync] Merged ${added} new ${what} from server`);
}

type Merge<Item> = (mine: Item, theirs: Item, change?: ItemChange) => Item;

function mergeList<Name extends ListName>(
  list: Name,
  local: AppState[Name],
  server: AppState[Name],
  changes: Changes["items"],
  merge: Merge<ItemOf<Name>> = newest,
): AppState[Name] {
  const keyOf = (item: ItemOf<Name>) => itemKey(list, item);
  const mine: ItemOf<Name>[] = local;
  const theirs: ItemOf<Name>[] = server;
  const twins = new Map(theirs.map((item) => [keyOf(item), item]));
  const ownKeys = new Set(mine.map(keyOf));
  const merged = mine.map((item) => {
    const twin = twins.get(keyOf(item));
    return twin ? merge(item, twin, changes[keyOf(item)]) : item;
  });
  const added = theirs.filter((item) => !ownKeys.has(keyOf(item)) && changes[keyOf(item)] !== "removed");
  return [...merged, ...added] as AppState[Name];
}

/** The server's values, except for the fields that were changed here. What both sides entered anew counts as entered here. */
function newest<T extends object>(mine: T, theirs: T, change?: ItemChange): T {
  if (change === "added") return withGapsFilled(mine, theirs);
  const changedHere = Array.isArray(change) ? change : [];
  const arrived = Object.entries(theirs).filter(([field, value]) => value !== null && !changedHere.includes(field));
  return { ...mine, ...Object.fromEntries(arrived) };
}

/** The target, with the texts that it leaves open taken from the source. */
function withGapsFilled<T extends object>(target: T, source: T): T {
  const values = target as Record<string, unknown>;
  return { ...target, ...Object.fromEntries(Object.entries(source).filter(([field]) => isOpen(values[field]))) };
}

const isOpen = (value: unknown) => value == null || (typeof value === "string" && value.trim() === "");

/** Who the partner is, only the server says. */
const fillParentProfileFromServer = (target: ParentProfile, source: ParentProfile): ParentProfile => ({
  ...withGapsFilled(target, source),
  partnerName: target.partnerName,
  partnerId: target.partnerId,
});

const newestProfile: Merge<ParentProfile> = (mine, theirs, change) => ({
  ...newest(mine, fillParentProfileFromServer(theirs, mine), change),
  completed: mine.completed || theirs.completed,
  partnerName: theirs.partnerName || mine.partnerName,
  partnerId: theirs.partnerId || mine.partnerId,
});

/** The server may hold the place of another phone, which would not fit the position that this one knows. */
const ownPlace: Merge<LocationSettings> = (mine, theirs, change) =>
  mine.city || mine.manualCity || mine.latitude !== null ? mine : newest(mine, theirs, change);

/** The server is right about who a child's parents are, unless that was changed here. */
const newestChild: Merge<Child> = (mine, theirs, change) => {
  const { motherId, motherName, fatherId } = theirs;
  const parents: Partial<Child> = {
    ...(motherId != null && motherId !== mine.motherId && { motherId, motherName }),
    ...(fatherId != null && { fatherId }),
  };
  const child = newest(change === "added" ? { ...mine, ...parents } : mine, { ...theirs, ...parents }, change);
  if (child.motherId !== mine.motherId) {
    console.log(`[CloudSync] Corrected child attribution from server: motherId ${mine.motherId} -> ${child.motherId}`);
  }
  return child;
};

/** A finished analysis takes the place of one that was begun here without knowing of it. */
const newestEnvironment: Merge<ChildEnvironment> = (mine, theirs, change) =>
  change === "added" && theirs.completed && !mine.completed
    ? withGapsFilled(theirs, mine)
    : newest(mine, theirs, change);

/** Both parents' phones may hold the same issue under an id of their own. One with a plan of its own is another. */
const isKnownInWords = (issue: ChildIssue, known: ChildIssue[]) =>
  issue.description !== "" &&
  known.some(
    ({ id, description, childId, treatmentPlan }) =>
      id !== issue.id &&
      description === issue.description &&
      childId === issue.childId &&
      (!issue.treatmentPlan || treatmentPlan === issue.treatmentPlan),
  );

/** The server's record in place of the phone's: for when the phone holds nothing that the server lacks. */
export function applyPartnerReplace(local: AppState, server: AppState): AppState {
  const parentProfile = fillParentProfileFromServer(server.parentProfile, local.parentProfile);
  const hasNoChildren = local.parentProfile.hasNoChildren === true || parentProfile.hasNoChildren;
  return {
    ...server,
    parentProfile: { ...parentProfile, hasNoChildren },
    locationSettings: ownPlace(local.locationSettings, server.locationSettings),
    permissionsSetupCompleted: local.permissionsSetupCompleted,
  };
}

export const reconcileEffectiveGender = (pushedGender: string, answer: unknown): "man" | "vrouw" | undefined => {
  const gender = (answer as { gender?: unknown } | null | undefined)?.gender;
  return (gender === "man" || gender === "vrouw") && gender !== pushedGender ? gender : undefined;
};

export const applyReconciledGender = (record: AppState, gender: string): AppState =>
  record.parentProfile.gender === gender ? record : { ...record, parentProfile: { ...record.parentProfile, gender } };

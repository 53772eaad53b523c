import {
  differencesBetween,
  fieldPath,
  type ItemOf,
  isOpen,
  isSame,
  itemPath,
  type ListName,
  type SyncedState,
} from "./changes";
import { byChildId, byChildKey, byOwnChildKey, type ChildNames, childKey } from "./child-ids";
import type { AppState, Child, ChildIssue, LocationSettings, ParentProfile } from "./types";

/** What is known of the phone's record beside the server's copy. */
export type Known = {
  /** Whether an item or a field was changed here, and the server's copy doesn't hold that. */
  isUnsent: (path: string) => boolean;
  removedChildren: ChildNames[];
  /** All the rest is as the server had it. Otherwise nobody knows which side is newer, and only gaps are filled. */
  isInStep: boolean;
  /** The server's copy builds on the one that this phone knew: what it lacks was removed on another phone. */
  isSuccessor?: boolean;
};

const NOTHING_KNOWN: Known = { isUnsent: () => false, removedChildren: [], isInStep: false };

/**
 * The phone's record together with the server's copy: what was changed here and not sent stays, everything else is
 * as the server has it.
 *
 * What only the phone holds stays too, unless it was removed on another phone: the server may have lost it, and then the
 * phones are the family's only memory. With `removes` it goes.
 */
export function mergeServerState(
  local: AppState,
  server: AppState,
  known: Known = NOTHING_KNOWN,
  { removes = false } = {},
): { state: AppState; changed: boolean } {
  const { isDone, newest, newestChild, newestProfile, ownPlace } = mergesFor(known);
  const mine = byChildKey(local);
  const theirs = byOwnChildKey(server, [...local.children, ...known.removedChildren]);
  const wasRemoved = (key: string) =>
    known.isUnsent(`children/${key}`) && !mine.children.some((child) => childKey(child) === key);
  theirs.environments = theirs.environments.filter(({ childId }) => !wasRemoved(childId));
  theirs.issues = theirs.issues.filter((issue) => !wasRemoved(issue.childId) && !isKnownInWords(issue, mine.issues));

  const isChangedHere = changedHere(mine, known);
  const isGone = known.isInStep && (removes || known.isSuccessor);
  const mergeList = <Name extends ListName>(list: Name, merge: Merge<ItemOf<Name>> = newest) =>
    mergeItems(list, mine[list] as ItemOf<Name>[], theirs[list] as ItemOf<Name>[], {
      merge,
      keeps: (path, item) => !isGone || isChangedHere(path, item),
      takes: (path) => !known.isUnsent(path),
    }) as AppState[Name];

  const merged: SyncedState = {
    onboardingCompleted: isDone(local.onboardingCompleted, server.onboardingCompleted, "onboardingCompleted"),
    parentProfileCompleted: isDone(
      local.parentProfileCompleted,
      server.parentProfileCompleted,
      "parentProfileCompleted",
    ),
    parentProfile: newestProfile(local.parentProfile, server.parentProfile, "parentProfile"),
    reminderSettings: newest(local.reminderSettings, server.reminderSettings, "reminderSettings"),
    locationSettings: ownPlace(local.locationSettings, server.locationSettings, "locationSettings"),
    children: mergeList("children", newestChild),
    environments: mergeList("environments"),
    issues: mergeList("issues"),
    actionPlans: mergeList("actionPlans"),
    dailyCheckins: mergeList("dailyCheckins"),
    dailyTipCompletions: mergeList("dailyTipCompletions"),
  };
  const state = byChildId({ ...local, ...merged });
  logAdded("environments", local.environments, state.environments);
  logAdded("issues", local.issues, state.issues);
  logAdded("action plans", local.actionPlans, state.actionPlans);
  const changed = differencesBetween(local, state).length > 0;
  return { state: changed ? state : local, changed };
}

function logAdded(what: string, before: unknown[], after: unknown[]) {
  const added = after.length - before.length;
  if (added > 0) console.log(`[CloudSync] Merged ${added} new ${what} from server`);
}

/** Whoever works on an issue of a child keeps the child too, also when it was removed elsewhere. */
function changedHere({ environments, issues }: AppState, { isUnsent }: Known) {
  const isChanged = (path: string, item: object) =>
    isUnsent(path) || Object.keys(item).some((field) => isUnsent(fieldPath(path, field)));
  const owners = new Set([
    ...environments.filter((item) => isChanged(itemPath("environments", item), item)).map(({ childId }) => childId),
    ...issues.filter((item) => isChanged(itemPath("issues", item), item)).map(({ childId }) => childId),
  ]);
  const ownerPaths = new Set([...owners].map((key) => `children/${key}`));
  return (path: string, item: object) => isChanged(path, item) || ownerPaths.has(path);
}

type Merge<Item> = (own: Item, other: Item, path: string) => Item;

type ListRules<Item> = {
  merge: Merge<Item>;
  /** Whether an item stays that only the phone has. */
  keeps: (path: string, item: Item) => boolean;
  /** Whether an item comes that only the server has. */
  takes: (path: string) => boolean;
};

function mergeItems<Name extends ListName, Item extends ItemOf<Name>>(
  list: Name,
  mine: Item[],
  theirs: Item[],
  { merge, keeps, takes }: ListRules<Item>,
): Item[] {
  const arriving = new Map<string, Item>();
  for (const item of theirs) {
    const path = itemPath(list, item);
    if (!arriving.has(path)) arriving.set(path, item);
  }
  const merged = mine.flatMap((item) => {
    const path = itemPath(list, item);
    const twin = arriving.get(path);
    arriving.delete(path);
    if (twin) return [merge(item, twin, path)];
    return keeps(path, item) ? [item] : [];
  });
  const added = [...arriving].filter(([path]) => takes(path)).map(([, item]) => item);
  return [...merged, ...added];
}

function mergesFor({ isUnsent, isInStep, isSuccessor }: Known) {
  /** What is done stays done, until all data is cleared on another phone. */
  const isDone = (own: boolean, other: boolean, path: string) => {
    if (isUnsent(path)) return own;
    return isInStep && isSuccessor ? other : own || other;
  };

  function newest<T extends object>(own: T, other: T, path: string): T {
    const values = own as Record<string, unknown>;
    const arriving = Object.entries(other).filter(
      ([field, value]) =>
        !isSame(value, values[field]) &&
        !isUnsent(fieldPath(path, field)) &&
        (isInStep ? value !== null : !isOpen(value)),
    );
    return arriving.length > 0 ? { ...own, ...Object.fromEntries(arriving) } : own;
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
      completed: isDone(own.completed, other.completed, fieldPath(path, "completed")),
      partnerName: isLinked ? other.partnerName : profile.partnerName || own.partnerName,
      partnerId: other.partnerId,
    };
  };

  /** The server may hold the place of another phone, which would not fit the position that this one knows. */
  const ownPlace: Merge<LocationSettings> = (own, other, path) =>
    own.city || own.manualCity || own.latitude !== null ? own : newest(own, other, path);

  return { isDone, newest, newestChild, newestProfile, ownPlace };
}

/** Both parents' phones may hold the same issue under an id of their own. One with a plan of its own is another. */
const isKnownInWords = (issue: ChildIssue, known: ChildIssue[]) =>
  issue.description !== "" &&
  !known.some(({ id }) => id === issue.id) &&
  known.some(
    ({ description, childId, treatmentPlan }) =>
      description === issue.description &&
      childId === issue.childId &&
      (!issue.treatmentPlan || treatmentPlan === issue.treatmentPlan),
  );

export const reconcileEffectiveGender = (pushedGender: string, answer: unknown): "man" | "vrouw" | undefined => {
  const gender = (answer as { gender?: unknown } | null | undefined)?.gender;
  return (gender === "man" || gender === "vrouw") && gender !== pushedGender ? gender : undefined;
};

export const applyReconciledGender = (record: AppState, gender: string): AppState =>
  record.parentProfile.gender === gender ? record : { ...record, parentProfile: { ...record.parentProfile, gender } };

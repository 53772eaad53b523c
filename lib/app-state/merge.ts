import {
  differencesBetween,
  fieldPath,
  type ItemOf,
  isItem,
  isOfDay,
  isSame,
  itemPath,
  type ListName,
  onlyWhere,
  ownerOf,
  removableItems,
  type SyncedState,
  underNewIds,
  valuesIn,
} from "./changes";
import { findChild, isSameChild, moveBelongings, twinsIn, withFormer, withNewIds } from "./child-ids";
import { joinsIn, withJoins } from "./join-children";
import { createJudge, type Judge } from "./judge";
import {
  asArrived,
  type Change,
  CLEARING,
  changed,
  newNotes,
  type SyncNotes,
  settlingTime,
  withDigest,
} from "./sync-notes";
import {
  type AppState,
  type Child,
  type ChildIssue,
  defaultAppState,
  type GivenCopy,
  type LocationSettings,
  type ParentProfile,
} from "./types";

export type Merged = {
  state: AppState;
  notes: SyncNotes;
  /** Whether anything came from the server's copy. */
  changed: boolean;
  /** Whether the server's copy lacks anything. */
  isServerBehind: boolean;
};

type Moment = {
  now?: Date;
  /** The server may just have added what the partner's record has. */
  isAfterPartnerSync?: boolean;
};

/**
 * The phone's record together with the server's copy, or with none. What differs there was changed there, unless this
 * phone has noted a change of its own: the judge knows who is right.
 */
export function mergeServerState(
  local: AppState,
  given: GivenCopy | null,
  known: SyncNotes = newNotes(),
  { now = new Date(), isAfterPartnerSync = false }: Moment = {},
): Merged {
  const whole: GivenCopy = given ?? defaultAppState;
  const { own: left, notes: leftNotes } = withoutCleared(local, known, whole.clearedAt);
  // Two entries of a child may have become one on either side.
  const joins = joinsIn([...(whole.children ?? []), ...left.children]);
  const [own, copy] = [withJoins(left, joins), withJoins(whole, joins)];
  const notes = own === left ? leftNotes : notesAfterJoins(leftNotes, joins);
  const isUnfinished =
    own.onboardingCompleted && copy.onboardingCompleted === false && !notes.changes.onboardingCompleted;
  const isKnown = notes.wasRead && given !== null && !isUnfinished;
  // A service that keeps former ids would have told them, and after a clearing all children are others.
  const isGuessing = isKnown && left === local && !copy.children?.some(({ formerIds }) => formerIds);
  const changeOf = ({ id }: Child) => notes.changes[`children/${id}`];
  const ownIds = twinsIn(copy.children ?? [], own.children, {
    wasThere: (child) => isGuessing && !changeOf(child)?.before.includes(""),
    // One that was removed here was there before.
    hasCome: (child) => isGuessing && !changeOf(child),
  });
  const server = withNewIds(copy, ownIds);
  const judge = createJudge({ own, server, notes, isKnown, isAfterPartnerSync });

  const merged = combine(own, server, judge);
  merged.locationSettings = ownPlace(local.locationSettings, merged.locationSettings);
  const after = notesAfter(merged, own, notes, judge, now);
  const newIds = idsFrom(copy, ownIds, own, merged);
  const named = withNewIds(merged, newIds);
  const children = named.children.map((child, place) => withFormer(merged.children[place], child));
  const state = { ...named, children };
  logAdded("environments", local.environments, state.environments);
  logAdded("issues", local.issues, state.issues);
  logAdded("action plans", local.actionPlans, state.actionPlans);

  const isChanged = differencesBetween(local, state).size > 0;
  return {
    state: isChanged ? state : local,
    changed: isChanged,
    isServerBehind: after.isServerBehind || copy !== whole,
    notes: { ...after.notes, changes: underNewIds(after.notes.changes, newIds) },
  };
}

/** What was changed of an entry that is no more is told by the child that is kept. */
function notesAfterJoins(notes: SyncNotes, joins: Map<string, Child>): SyncNotes {
  const isGone = (path: string) => joins.has(ownerOf(path).replace("children/", ""));
  const left = Object.fromEntries(Object.entries(notes.changes).filter(([path]) => !isGone(path)));
  const newIds = Object.fromEntries([...joins].map(([id, child]) => [id, child.id]));
  return {
    ...notes,
    changes: underNewIds(left, newIds),
    removed: [...new Set([...notes.removed, ...[...joins.keys()].map((id) => `children/${id}`)])],
  };
}

/** What is left of the record after a clearing on another phone: what was changed here since. */
function withoutCleared(local: AppState, notes: SyncNotes, clearedAt = 0) {
  if (clearedAt <= (notes.clearedAt ?? 0)) return { own: local, notes };
  const left = Object.entries(notes.changes).filter(([, { at }]) => at > clearedAt);
  const changes = Object.fromEntries(left.map(([path, change]) => [path, { ...change, saves: 0 }]));
  return {
    own: onlyWhere(local, (path) => path in changes),
    notes: { ...notes, changes, clearedAt, removed: [], untold: [] },
  };
}

/** What is yet to be sent, or may still be saved over by another phone. */
function notesAfter(merged: AppState, own: AppState, notes: SyncNotes, judge: Judge, now: Date) {
  const { there, isOurs, isLeftOut } = judge;
  const here = valuesIn(merged);
  const isTaken = (path: string) => !isItem(path) && !isSame(here.get(path), judge.here.get(path));
  const isThere = (path: string, { saves } = { saves: 0 }) => {
    if (path === CLEARING || isLeftOut(path)) return saves > 1;
    return isItem(path) ? here.has(path) === there.has(path) : isSame(here.get(path), there.get(path));
  };
  const isWithItem = (path: string, item = ownerOf(path)) =>
    path !== item && isItem(item) && here.has(item) !== there.has(item);

  const arrived: [string, Change][] = [];
  const lacking: [string, Change][] = [];
  const alongside: [string, Change][] = [];
  for (const path of judge.claims()) {
    const change = notes.changes[path];
    if (isThere(path, change)) {
      if (change && !isTaken(path)) arrived.push([path, change]);
    } else if (isOurs(path) && isWithItem(path)) {
      if (change && here.has(path)) alongside.push([path, change]);
    } else if (isOurs(path)) {
      lacking.push([path, change ? withDigest(change, there.get(path)) : changed(undefined, there.get(path), now)]);
    }
  }
  const isServerBehind = lacking.length > 0;
  const savedAt = notes.savedAt ?? (isServerBehind ? undefined : now.getTime());
  // Until all is there, an item may yet be removed elsewhere on which something is to be sent.
  const isSettled = !isServerBehind && arrived.length > 0 && savedAt !== undefined && isPast(savedAt, merged, now);
  return {
    isServerBehind,
    notes: {
      ...notes,
      wasRead: true,
      savedAt: arrived.length > 0 && !isSettled ? savedAt : undefined,
      changes: Object.fromEntries([
        // The answer to a save may have got lost, but not the save.
        ...(isSettled ? [] : arrived.map(([path, change]) => [path, isServerBehind ? change : asArrived(change)])),
        ...lacking,
        ...alongside,
      ]),
      // What was removed on another phone, the partner's data mustn't bring back on this one either.
      removed: [...new Set([...notes.removed, ...removableItems(own)])].filter((path) => !here.has(path)),
    },
  };
}

const isPast = (savedAt: number, record: AppState, now: Date) =>
  Math.abs(now.getTime() - savedAt) >= settlingTime(record);

/** Each item and field as whoever is right about it has it. */
function combine(own: AppState, server: GivenCopy, { isOurs, isLeftOut }: Judge): AppState {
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

/** The ids of children that were corrected on another phone: the new name brings its id along. */
function idsFrom(copy: GivenCopy, ownIds: Record<string, string>, own: AppState, { children }: AppState) {
  const isCorrectedThere = ([theirId, ownId]: [string, string]) => {
    const [theirs, was, is] = [copy.children ?? [], own.children, children].map((list, place) =>
      list.find(({ id }) => id === (place === 0 ? theirId : ownId)),
    );
    const isTaken = children.some(({ id }) => id === theirId);
    return theirs && was && is && isSameChild(theirs, is) && !isSameChild(was, is) && !isTaken;
  };
  const pairs = Object.entries(ownIds).filter(isCorrectedThere);
  return Object.fromEntries(pairs.map(([theirId, ownId]) => [ownId, theirId]));
}

/** With whom the account is linked, only the server says. A partner who is only a name stays. */
function withPartner(merged: ParentProfile, own: ParentProfile, there: Partial<ParentProfile> = {}) {
  const { partnerName = "", partnerId = "" } = there;
  const isLinked = Boolean(own.partnerId || partnerId);
  return { ...merged, partnerId, partnerName: isLinked ? partnerName : merged.partnerName || own.partnerName };
}

/** The server may hold the place of another phone, which would not fit the position that this one knows. */
const ownPlace = (own: LocationSettings, merged: LocationSettings) =>
  own.city || own.manualCity || own.latitude !== null ? own : merged;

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

function logAdded(what: string, before: unknown[], after: unknown[]) {
  const added = after.length - before.length;
  if (added > 0) console.log(`[CloudSync] Merged ${added} new ${what} from server`);
}

export const reconcileEffectiveGender = (pushedGender: string, answer: unknown): "man" | "vrouw" | undefined => {
  const gender = (answer as { gender?: unknown } | null | undefined)?.gender;
  return (gender === "man" || gender === "vrouw") && gender !== pushedGender ? gender : undefined;
};

export const applyReconciledGender = (record: AppState, gender: string): AppState =>
  record.parentProfile.gender === gender ? record : { ...record, parentProfile: { ...record.parentProfile, gender } };

import { type Changes, changesBetween, type ItemChange, type ItemOf, itemKey, type ListName } from "./changes";
import { withOwnChildIds } from "./child-twins";
import {
  type AppState,
  type Child,
  type ChildEnvironment,
  type ChildIssue,
  defaultAppState,
  type ParentProfile,
} from "./types";

/**
 * The phone's record together with the server's copy. A field that was changed here keeps its value, every other one
 * takes the server's; items of both sides stay, except those that were removed here. When it isn't known what was
 * changed here, all that differs from the defaults counts.
 */
export function mergeServerState(
  local: AppState,
  server: AppState,
  unsent: Changes = changesBetween(defaultAppState, local),
): { state: AppState; changed: boolean } {
  const changes = unsent.items;
  const theirs = withOwnChildIds(server, local, unsent);
  const isWanted = ({ childId }: { childId: string }) => changes[`children/${childId}`] !== "removed";
  const environments = theirs.environments.filter(isWanted);
  const issues = theirs.issues.filter((issue) => isWanted(issue) && !isKnownInWords(issue, local.issues));
  const { actionPlans, dailyCheckins, dailyTipCompletions } = theirs;

  const state: AppState = {
    ...local,
    onboardingCompleted: local.onboardingCompleted || server.onboardingCompleted,
    parentProfileCompleted: local.parentProfileCompleted || server.parentProfileCompleted,
    parentProfile: newestProfile(local.parentProfile, server.parentProfile, changes.parentProfile),
    reminderSettings: newest(local.reminderSettings, server.reminderSettings, changes.reminderSettings),
    locationSettings: newest(local.locationSettings, server.locationSettings, changes.locationSettings),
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

/** The server's values, except for the fields that were changed here. */
function newest<T extends object>(mine: T, theirs: T, change: ItemChange = []): T {
  if (change === "added") return mine;
  const known = Object.fromEntries(Object.entries(theirs).filter(([, value]) => value !== null));
  return { ...mine, ...known, ...changedHere(mine, change) };
}

function changedHere<T extends object>(mine: T, change: ItemChange = []): Partial<T> {
  const fields = Array.isArray(change) ? (change as (keyof T)[]) : [];
  return Object.fromEntries(fields.map((field) => [field, mine[field]])) as Partial<T>;
}

const newestProfile: Merge<ParentProfile> = (mine, theirs, change) => ({
  ...mine,
  ...fillParentProfileFromServer(theirs, mine),
  ...changedHere(mine, change),
  completed: mine.completed || theirs.completed,
  partnerName: theirs.partnerName || mine.partnerName,
  partnerId: theirs.partnerId || mine.partnerId,
});

/** The server is right about who a child's parents are, unless that was changed here. */
const newestChild: Merge<Child> = (mine, theirs, change) => {
  const hasOtherMother = theirs.motherId != null && theirs.motherId !== mine.motherId;
  if (hasOtherMother) {
    console.log(`[CloudSync] Corrected child attribution from server: motherId ${mine.motherId} -> ${theirs.motherId}`);
  }
  const links: Partial<Child> = {
    ...(hasOtherMother && { motherId: theirs.motherId, motherName: theirs.motherName }),
    ...(theirs.fatherId != null && { fatherId: theirs.fatherId }),
    ...(theirs.publicId && { publicId: theirs.publicId }),
  };
  return change === "added" ? { ...mine, ...links } : newest(mine, { ...theirs, ...links }, change);
};

/** A finished analysis takes the place of one that was begun here without knowing of it. */
const newestEnvironment: Merge<ChildEnvironment> = (mine, theirs, change) =>
  change === "added" && theirs.completed && !mine.completed ? theirs : newest(mine, theirs, change);

/** Both parents' phones may hold the same issue under an id of their own. */
const isKnownInWords = (issue: ChildIssue, known: ChildIssue[]) =>
  issue.description !== "" &&
  known.some(
    ({ id, description, childId }) => id !== issue.id && description === issue.description && childId === issue.childId,
  );

const isText = (value: unknown): value is string => typeof value === "string";

/** The target profile, its empty texts filled in from the source. Who the partner is, only the server says. */
export function fillParentProfileFromServer(target: ParentProfile, source: ParentProfile): ParentProfile {
  const values = target as Record<string, unknown>;
  const gaps = Object.entries(source).filter(
    ([field, value]) =>
      field !== "partnerName" &&
      field !== "partnerId" &&
      isText(value) &&
      value.trim() !== "" &&
      isText(values[field]) &&
      values[field].trim() === "",
  );
  return gaps.length > 0 ? { ...target, ...Object.fromEntries(gaps) } : target;
}

/** The server's record in place of the phone's: for when the phone holds nothing that the server lacks. */
export function applyPartnerReplace(local: AppState, server: AppState): AppState {
  const parentProfile = fillParentProfileFromServer(server.parentProfile, local.parentProfile);
  const hasNoChildren = local.parentProfile.hasNoChildren === true || parentProfile.hasNoChildren;
  return {
    ...server,
    parentProfile: { ...parentProfile, hasNoChildren },
    permissionsSetupCompleted: local.permissionsSetupCompleted,
  };
}

export const reconcileEffectiveGender = (pushedGender: string, answer: unknown): "man" | "vrouw" | undefined => {
  const gender = (answer as { gender?: unknown } | null | undefined)?.gender;
  return (gender === "man" || gender === "vrouw") && gender !== pushedGender ? gender : undefined;
};

export const applyReconciledGender = (record: AppState, gender: string): AppState =>
  record.parentProfile.gender === gender ? record : { ...record, parentProfile: { ...record.parentProfile, gender } };

import {
  type AppState,
  type Child,
  type ChildEnvironment,
  defaultAppState,
  defaultLocationSettings,
  defaultParentProfile,
  defaultReminderSettings,
} from "./types";

const unknownChild: Omit<Child, "id"> = {
  name: "",
  birthDate: "",
  gender: "",
  profileCompleted: false,
  laterInvullen: false,
  parentId: "",
};

/**
 * The record that a stored text or an answer of the server holds, made whole: what is missing, or not of its kind,
 * takes its default. Fields that this version doesn't know are kept.
 */
export function wholeRecord(given: object): AppState {
  const record = laidOver(defaultAppState, given);
  return {
    ...record,
    parentProfile: laidOver(defaultParentProfile, record.parentProfile),
    reminderSettings: laidOver(defaultReminderSettings, record.reminderSettings),
    locationSettings: laidOver(defaultLocationSettings, record.locationSettings),
    children: itemsOf(record.children).map((child) => laidOver(unknownChild, child)),
    environments: onePerChild(itemsOf(record.environments)),
    issues: itemsOf(record.issues),
    actionPlans: itemsOf(record.actionPlans),
    dailyCheckins: itemsOf(record.dailyCheckins),
    dailyTipCompletions: itemsOf(record.dailyTipCompletions),
  };
}

function laidOver<Given extends object, Defaults extends object>(defaults: Defaults, given: Given): Defaults & Given {
  const standards = defaults as Record<string, unknown>;
  const fields = Object.entries(given ?? {}).map(([field, value]) => [field, ofKind(standards[field], value)]);
  return { ...defaults, ...Object.fromEntries(fields) };
}

/** A standard of null or none says nothing about the kind, and an id may be a number. */
function ofKind(standard: unknown, value: unknown) {
  if (standard == null || (standard === "" && typeof value === "number")) return value;
  return typeof value === typeof standard && Array.isArray(value) === Array.isArray(standard) ? value : standard;
}

const itemsOf = <T extends object>(list: T[]): T[] =>
  list.filter((item) => typeof item === "object" && item !== null).map(withoutNulls);

/** A server may send null for what is absent, but takes no null back. */
const withoutNulls = <T extends object>(item: T): T =>
  Object.values(item).includes(null)
    ? (Object.fromEntries(Object.entries(item).filter(([, value]) => value !== null)) as T)
    : item;

/** Earlier versions could hold a begun analysis of a child beside the finished one. */
function onePerChild(environments: ChildEnvironment[]): ChildEnvironment[] {
  const kept = new Map<string, ChildEnvironment>();
  for (const environment of environments) {
    const known = kept.get(environment.childId);
    if (!known || (environment.completed && !known.completed)) kept.set(environment.childId, environment);
  }
  return [...kept.values()];
}

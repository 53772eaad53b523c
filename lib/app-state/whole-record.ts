import { isRecord } from "@/lib/store/records";
import {
  type AppState,
  type Child,
  type ChildEnvironment,
  defaultAppState,
  defaultLocationSettings,
  defaultParentProfile,
  defaultReminderSettings,
  type GivenCopy,
} from "./types";

const unknownChild: Omit<Child, "id"> = {
  name: "",
  birthDate: "",
  gender: "",
  profileCompleted: false,
  laterInvullen: false,
  parentId: "",
};

/** What a stored text or an answer of the server holds, without what isn't of its kind. Unknown fields are kept. */
export function soundRecord(given: object): GivenCopy {
  const record: Partial<AppState> = soundFields(defaultAppState, withoutNulls(withEmptyLists(given)));
  const { parentProfile, reminderSettings, locationSettings, children, environments } = record;
  const { issues, actionPlans, dailyCheckins, dailyTipCompletions } = record;
  return {
    ...record,
    ...(parentProfile && { parentProfile: ownGender(soundFields(defaultParentProfile, parentProfile), ADULTS) }),
    ...(reminderSettings && { reminderSettings: soundFields(defaultReminderSettings, reminderSettings) }),
    ...(locationSettings && { locationSettings: soundFields(defaultLocationSettings, locationSettings) }),
    ...(children && {
      // One without an id came from an incomplete answer, and no screen can show it.
      children: itemsOf(children)
        .filter(({ id }) => id)
        .map((child) => ownGender(soundFields(unknownChild, child), CHILDREN)),
    }),
    ...(environments && { environments: onePerChild(itemsOf(environments)) }),
    ...(issues && { issues: itemsOf(issues) }),
    ...(actionPlans && { actionPlans: itemsOf(actionPlans) }),
    ...(dailyCheckins && { dailyCheckins: itemsOf(dailyCheckins) }),
    ...(dailyTipCompletions && { dailyTipCompletions: itemsOf(dailyTipCompletions) }),
  };
}

/** The same made whole: what is missing takes its default. */
export function wholeRecord(given: object): AppState {
  const record = soundRecord(given);
  return {
    ...defaultAppState,
    ...record,
    children: wholeChildren(record.children ?? []),
    parentProfile: { ...defaultParentProfile, ...record.parentProfile },
    reminderSettings: { ...defaultReminderSettings, ...record.reminderSettings },
    locationSettings: { ...defaultLocationSettings, ...record.locationSettings },
  };
}

export const wholeChildren = (children: Child[]) => children.map((child) => ({ ...unknownChild, ...child }));

function soundFields<Given extends object>(defaults: object, given: Given): Given {
  const standards = defaults as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries(given).filter(([field, value]) => isOfKind(standards[field], value)),
  ) as Given;
}

/** A standard of null or none says nothing about the kind, and an id may be a number. */
const isOfKind = (standard: unknown, value: unknown) =>
  standard == null ||
  (standard === "" && typeof value === "number") ||
  (typeof value === typeof standard && Array.isArray(value) === Array.isArray(standard));

const CHILDREN: Record<string, Child["gender"]> = { male: "jongen", female: "meisje" };
const ADULTS: Record<string, string> = { male: "man", female: "vrouw" };

/** Earlier versions could hold a gender in English. */
const ownGender = <Person extends { gender: string }>(
  person: Person,
  names: Record<string, Person["gender"]>,
): Person => (names[person.gender] ? { ...person, gender: names[person.gender] } : person);

const itemsOf = <T extends object>(list: T[]): T[] => list.filter((item) => typeof item === "object");

/** Whether something in an answer lacks its id: whoever misses it there would take it for removed. */
export const isIncomplete = (copy: object): boolean =>
  Object.entries(copy).some(
    ([name, list]) =>
      ["children", "issues", "actionPlans"].includes(name) &&
      Array.isArray(list) &&
      list.some((item) => isRecord(item) && (item.id ?? null) === null),
  );

/** In a finished record, a server may send null for a list that is empty. */
function withEmptyLists(given: object): object {
  if (!("onboardingCompleted" in given) || given.onboardingCompleted !== true) return given;
  const isEmpty = ([name, value]: [string, unknown]) =>
    value === null && Array.isArray(defaultAppState[name as keyof AppState]);
  return Object.fromEntries(Object.entries(given).map((entry) => (isEmpty(entry) ? [entry[0], []] : entry)));
}

const holdsNull = (value: unknown): boolean =>
  value === null || (typeof value === "object" && Object.values(value).some(holdsNull));

/** A server may send null for what is absent, but takes no null back. Most of a heavy record holds none, and stays. */
function withoutNulls<T>(value: T): T {
  if (!holdsNull(value)) return value;
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls) as T;
  const present = Object.entries(value as object).filter(([, member]) => member !== null);
  return Object.fromEntries(present.map(([name, member]) => [name, withoutNulls(member)])) as T;
}

/**
 * Earlier versions could hold a begun analysis of a child beside the finished one, and one of no child at all, for which
 * a server refuses the whole record.
 */
function onePerChild(environments: ChildEnvironment[]): ChildEnvironment[] {
  const kept = new Map<string, ChildEnvironment>();
  for (const environment of environments.filter(({ childId }) => childId)) {
    const known = kept.get(environment.childId);
    if (!known || (environment.completed && !known.completed)) kept.set(environment.childId, environment);
  }
  return [...kept.values()];
}

import {
  type ActionPlan,
  type AppState,
  type Child,
  type ChildEnvironment,
  type ChildIssue,
  type DailyCheckin,
  defaultAppState,
  defaultLocationSettings,
  defaultParentProfile,
  defaultReminderSettings,
  type GivenCopy,
  type TipCompletion,
} from "./types";

const unknownChild: Omit<Child, "id"> = {
  name: "",
  birthDate: "",
  gender: "",
  profileCompleted: false,
  laterInvullen: false,
  parentId: "",
};

const unknownIssue: Partial<ChildIssue> = {
  description: "",
  treatmentPlan: "",
  createdAt: "",
  resolved: false,
  analyticalQA: [],
};
const unknownPlan: Partial<ActionPlan> = { content: "", savedAt: "" };
const unknownCheckin: Partial<DailyCheckin> = { prayer: "", mood: "" };
const unknownTick: Partial<TipCompletion> = { completedAt: "" };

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
      children: completed(children, unknownChild, ["id"]).map((child) => ownGender(child, CHILDREN)),
    }),
    ...(environments && { environments: onePerChild(completed(environments, { completed: false }, ["childId"])) }),
    ...(issues && { issues: completed(issues, unknownIssue, ["id", "childId"]) }),
    ...(actionPlans && { actionPlans: completed(actionPlans, unknownPlan, ["id"]) }),
    ...(dailyCheckins && { dailyCheckins: completed(dailyCheckins, unknownCheckin, ["date"]) }),
    ...(dailyTipCompletions && { dailyTipCompletions: completed(dailyTipCompletions, unknownTick, ["date", "tipId"]) }),
  };
}

/** The same made whole: what is missing takes its default. */
export function wholeRecord(given: object): AppState {
  const record = soundRecord(given);
  return {
    ...defaultAppState,
    ...record,
    parentProfile: { ...defaultParentProfile, ...record.parentProfile },
    reminderSettings: { ...defaultReminderSettings, ...record.reminderSettings },
    locationSettings: { ...defaultLocationSettings, ...record.locationSettings },
  };
}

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

/**
 * The items of a list, each with what it lacked. Without what tells it from others, one is left out: a server refuses the
 * whole record for a single item that isn't whole.
 */
const completed = <Item extends object>(list: Item[], standard: Partial<Item>, needed: (keyof Item)[]): Item[] =>
  list
    .filter((item) => typeof item === "object" && needed.every((field) => item[field]))
    .map((item) => ({ ...standard, ...soundFields(standard, item) }));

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

/** Earlier versions could hold a begun analysis of a child beside the finished one. */
function onePerChild(environments: ChildEnvironment[]): ChildEnvironment[] {
  const kept = new Map<string, ChildEnvironment>();
  for (const environment of environments) {
    const known = kept.get(environment.childId);
    if (!known || (environment.completed && !known.completed)) kept.set(environment.childId, environment);
  }
  return [...kept.values()];
}

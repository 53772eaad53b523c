import { byChildKey, childKey } from "./child-ids";
import { type AppState, defaultAppState } from "./types";

/** What the phones of an account share. The permissions belong to the phone and are never sent. */
export type SyncedState = Omit<AppState, "permissionsSetupCompleted">;

export type ListName = {
  [Name in keyof SyncedState]: SyncedState[Name] extends unknown[] ? Name : never;
}[keyof SyncedState];
export type ItemOf<Name extends ListName> = AppState[Name][number];

/** How the items of a list are told apart. */
const KEY_OF: { [Name in ListName]: (item: ItemOf<Name>) => string } = {
  children: childKey,
  environments: (environment) => environment.childId,
  issues: (issue) => issue.id,
  actionPlans: (plan) => plan.id,
  dailyCheckins: ({ date, prayer, mood }) => `${date} ${prayer} ${mood}`,
  dailyTipCompletions: ({ date, tipId }) => `${date} ${tipId}`,
};

const PARTS: { [Name in Exclude<keyof SyncedState, ListName>]: true } = {
  onboardingCompleted: true,
  parentProfileCompleted: true,
  parentProfile: true,
  reminderSettings: true,
  locationSettings: true,
};

/** Nothing of these is ever corrected: they come and go whole. */
const WHOLE: readonly ListName[] = ["dailyCheckins", "dailyTipCompletions"];

export const isOfDay = (path: string) => WHOLE.some((list) => path.startsWith(`${list}/`));

export const itemPath = <Name extends ListName>(list: Name, item: ItemOf<Name>) =>
  `${list}/${(KEY_OF[list] as (item: ItemOf<Name>) => string)(item)}`;

export const fieldPath = (item: string, field: string) => `${item} ${field}`;
export const itemOfField = (path: string) => path.slice(0, Math.max(0, path.lastIndexOf(" ")));

/**
 * Names what an other record has changed, added or removed: items, and fields of items. Whoever changes a field of an
 * item, or what is written about a child, says with it that the item, or the child, is there.
 */
export function differencesBetween(one: AppState, other: AppState): string[] {
  const was = byChildKey(one);
  const is = byChildKey(other);
  const parts = Object.keys(PARTS) as (keyof typeof PARTS)[];
  const lists = Object.keys(KEY_OF) as ListName[];
  const paths = [
    ...parts.flatMap((part) => changedFields(part, was[part], is[part])),
    ...lists.flatMap((list) => (was[list] === is[list] ? [] : changedItems(list, was, is))),
  ];
  return [...new Set(paths)];
}

function changedItems(list: ListName, was: AppState, is: AppState): string[] {
  const byPath = (state: AppState) => new Map(state[list].map((item) => [itemPath(list, item), item]));
  const before = byPath(was);
  const after = byPath(is);
  const keys = new Set(is.children.map(childKey));
  return [...new Set([...before.keys(), ...after.keys()])].flatMap((path) => {
    const [earlier, later] = [before.get(path), after.get(path)];
    if (!later) return [path];
    const fields = earlier ? changedFields(path, earlier, later) : filledFields(list, path, later);
    if (earlier && fields.length === 0) return [];
    const isAboutChild = (list === "environments" || list === "issues") && "childId" in later;
    const child = isAboutChild && later.childId && keys.has(later.childId) ? [`children/${later.childId}`] : [];
    return [path, ...fields, ...child];
  });
}

/** Another phone may add the same item: then what was filled in here counts. */
const filledFields = (list: ListName, path: string, item: object) =>
  WHOLE.includes(list)
    ? []
    : Object.entries(item)
        .filter(([, value]) => !isOpen(value))
        .map(([field]) => fieldPath(path, field));

/** The record with those of its items and fields alone, and everything else as it begins. */
export function onlyWhere(record: AppState, isWanted: (path: string) => boolean): AppState {
  const parts = (Object.keys(PARTS) as (keyof typeof PARTS)[]).map((part) => {
    const [value, standard] = [record[part], defaultAppState[part]];
    if (typeof value !== "object") return [part, isWanted(part) ? value : standard];
    const fields = Object.entries(value).filter(([field]) => isWanted(fieldPath(part, field)));
    return [part, { ...(standard as object), ...Object.fromEntries(fields) }];
  });
  const lists = (Object.keys(KEY_OF) as ListName[]).map((list) => [
    list,
    record[list].filter((item) => isWanted(itemPath(list, item))),
  ]);
  return { ...record, ...Object.fromEntries([...parts, ...lists]) };
}

function changedFields(path: string, was: unknown, is: unknown): string[] {
  if (was === is) return [];
  if (typeof was !== "object") return [path];
  const before = was as Record<string, unknown>;
  const after = is as Record<string, unknown>;
  return Object.keys({ ...before, ...after })
    .filter((field) => !isSame(before[field], after[field]))
    .map((field) => fieldPath(path, field));
}

export const isSame = (one: unknown, other: unknown) =>
  one === other || (typeof one === "object" && JSON.stringify(one) === JSON.stringify(other));

/** Whether a field waits to be filled in. */
export const isOpen = (value: unknown) =>
  value == null ||
  value === false ||
  (typeof value === "string" && value.trim() === "") ||
  (Array.isArray(value) && value.length === 0);

import { byChildKey, childKey } from "./child-ids";
import type { AppState } from "./types";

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

export const itemPath = <Name extends ListName>(list: Name, item: ItemOf<Name>) =>
  `${list}/${(KEY_OF[list] as (item: ItemOf<Name>) => string)(item)}`;

export const fieldPath = (item: string, field: string) => `${item} ${field}`;

/** Names what an other record has changed, added or removed: items, and fields of items. */
export function differencesBetween(one: AppState, other: AppState): string[] {
  const was = byChildKey(one);
  const is = byChildKey(other);
  const parts = Object.keys(PARTS) as (keyof typeof PARTS)[];
  const lists = Object.keys(KEY_OF) as ListName[];
  return [
    ...parts.flatMap((part) => changedFields(part, was[part], is[part])),
    ...lists.flatMap((list) => (was[list] === is[list] ? [] : changedItems(list, was, is))),
  ];
}

function changedItems(list: ListName, was: AppState, is: AppState): string[] {
  const byPath = (state: AppState) => new Map(state[list].map((item) => [itemPath(list, item), item]));
  const before = byPath(was);
  const after = byPath(is);
  return [...new Set([...before.keys(), ...after.keys()])].flatMap((path) => {
    const [earlier, later] = [before.get(path), after.get(path)];
    if (earlier && later) return changedFields(path, earlier, later);
    // Another phone may add the same item: then what was filled in here counts.
    const filled = Object.entries(later ?? {}).filter(([, value]) => !isOpen(value));
    return [path, ...filled.map(([field]) => fieldPath(path, field))];
  });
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

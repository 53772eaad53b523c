import { withChildIds } from "./child-ids";
import type { AppState, Child } from "./types";

/** What happened to an item: the names of its changed fields, where it existed before. */
export type ItemChange = "added" | "removed" | string[];
/** Keys are those of `itemKey`, and the names of the record's single parts. */
type ItemChanges = Record<string, ItemChange>;

export type Changes = {
  items: ItemChanges;
  /** A child's id follows from its name and birth date, so correcting these gives it another: the old id and the new. */
  renamedChildren: Record<string, string>;
  removedChildren: Pick<Child, "id" | "name" | "birthDate">[];
};

export const NO_CHANGES: Changes = { items: {}, renamedChildren: {}, removedChildren: [] };

export const isEmpty = ({ items, renamedChildren }: Changes) =>
  Object.keys(items).length === 0 && Object.keys(renamedChildren).length === 0;

// The permissions flag is missing here: it belongs to the phone and is never sent.
const FLAGS = ["onboardingCompleted", "parentProfileCompleted"] as const;
const PARTS = ["parentProfile", "reminderSettings", "locationSettings"] as const;

const KEY_OF = {
  children: (child) => child.id,
  environments: (environment) => environment.childId,
  issues: (issue) => issue.id,
  actionPlans: (plan) => plan.id,
  dailyCheckins: ({ date, prayer, mood }) => `${date} ${prayer} ${mood}`,
  dailyTipCompletions: ({ date, tipId }) => `${date} ${tipId}`,
} satisfies { [Name in keyof AppState]?: AppState[Name] extends (infer Item)[] ? (item: Item) => string : never };

export type ListName = keyof typeof KEY_OF;
export type ItemOf<Name extends ListName> = AppState[Name][number];

const LISTS = Object.keys(KEY_OF) as ListName[];

export const itemKey = <Name extends ListName>(list: Name, item: ItemOf<Name>) =>
  `${list}/${(KEY_OF[list] as (item: ItemOf<Name>) => string)(item)}`;

/** What an action did to the record. */
export function changesBetween(before: AppState, after: AppState): Changes {
  const renamedChildren = renamedBetween(before.children, after.children);
  const known = withChildIds(before, renamedChildren);
  const items = differencesBetween(known, after);
  const removedChildren = known.children
    .filter(({ id }) => items[`children/${id}`] === "removed")
    .map(({ id, name, birthDate }) => ({ id, name, birthDate }));
  return { items, renamedChildren, removedChildren };
}

/** An action that renames a child leaves it at its place in the list. */
function renamedBetween(before: Child[], after: Child[]): Record<string, string> {
  if (before.length !== after.length) return {};
  const pairs = before.map((child, place) => [child.id, after[place].id]);
  return Object.fromEntries(pairs.filter(([was, is]) => was !== is));
}

/** What has to happen to one record to make it the other. */
export function differencesBetween(one: AppState, other: AppState): ItemChanges {
  const items: ItemChanges = {};
  for (const flag of FLAGS) {
    if (one[flag] !== other[flag]) items[flag] = [flag];
  }
  for (const part of PARTS) {
    const fields = changedFields(one[part], other[part]);
    if (fields.length > 0) items[part] = fields;
  }
  for (const list of LISTS) {
    if (one[list] !== other[list]) Object.assign(items, listDifferences(list, one, other));
  }
  return items;
}

function listDifferences(list: ListName, one: AppState, other: AppState): ItemChanges {
  const byKey = (state: AppState) => new Map(state[list].map((item) => [itemKey(list, item), item]));
  const was = byKey(one);
  const is = byKey(other);
  const items: ItemChanges = {};
  for (const key of was.keys()) {
    if (!is.has(key)) items[key] = "removed";
  }
  for (const [key, item] of is) {
    const earlier = was.get(key);
    const fields = earlier && changedFields(earlier, item);
    if (!fields) items[key] = "added";
    else if (fields.length > 0) items[key] = fields;
  }
  return items;
}

function changedFields(before: object, after: object): string[] {
  if (before === after) return [];
  const was = before as Record<string, unknown>;
  const is = after as Record<string, unknown>;
  const differs = (field: string) =>
    was[field] !== is[field] && JSON.stringify(was[field]) !== JSON.stringify(is[field]);
  return Object.keys({ ...was, ...is }).filter(differs);
}

/** Two runs of changes as one. */
export function addChanges(earlier: Changes, later: Changes): Changes {
  const items: ItemChanges = {};
  for (const [key, change] of Object.entries(earlier.items)) items[renamedKey(key, later.renamedChildren)] = change;
  for (const [key, change] of Object.entries(later.items)) {
    const known = items[key];
    if (!Array.isArray(change) || !known || known === "removed") items[key] = change;
    else if (known !== "added") items[key] = [...new Set([...known, ...change])];
  }
  const renamedChildren = { ...later.renamedChildren };
  for (const [was, is] of Object.entries(earlier.renamedChildren)) {
    renamedChildren[was] = later.renamedChildren[is] ?? is;
  }
  return { items, renamedChildren, removedChildren: [...earlier.removedChildren, ...later.removedChildren] };
}

/** A child and its analysis are known by the child's id. */
const renamedKey = (key: string, renamedChildren: Changes["renamedChildren"]) =>
  key.replace(/^(children|environments)\/(.*)$/s, (_, list, id) => `${list}/${renamedChildren[id] ?? id}`);

import type { AppState, Child } from "./types";

/** What happened to an item: the names of its changed fields, where it existed before. */
export type ItemChange = "added" | "removed" | string[];

export type Changes = {
  /** Keys are those of `itemKey`, and the names of the record's single parts. */
  items: Record<string, ItemChange>;
  /** A child's id follows from its name and birth date, so correcting these gives it another: the old id and the new. */
  renamedChildren: Record<string, string>;
  removedChildren: Pick<Child, "id" | "name" | "birthDate">[];
};

export const NO_CHANGES: Changes = { items: {}, renamedChildren: {}, removedChildren: [] };

export const isEmpty = ({ items }: Changes) => Object.keys(items).length === 0;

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

/** What a change did to the record. */
export function changesBetween(before: AppState, after: AppState): Changes {
  const items: Changes["items"] = {};
  for (const flag of FLAGS) {
    if (before[flag] !== after[flag]) items[flag] = [flag];
  }
  for (const part of PARTS) {
    const fields = changedFields(before[part], after[part]);
    if (fields.length > 0) items[part] = fields;
  }
  for (const list of LISTS) {
    if (before[list] !== after[list]) Object.assign(items, listChanges(list, before, after));
  }
  const renamedChildren = renamedBetween(before.children, after.children);
  const isGone = ({ id }: Child) => items[`children/${id}`] === "removed" && !Object.hasOwn(renamedChildren, id);
  const removedChildren = before.children.filter(isGone).map(({ id, name, birthDate }) => ({ id, name, birthDate }));
  return { items, renamedChildren, removedChildren };
}

function listChanges(list: ListName, before: AppState, after: AppState): Changes["items"] {
  const byKey = (state: AppState) => new Map(state[list].map((item) => [itemKey(list, item), item]));
  const was = byKey(before);
  const is = byKey(after);
  const changes: Changes["items"] = {};
  for (const key of was.keys()) {
    if (!is.has(key)) changes[key] = "removed";
  }
  for (const [key, item] of is) {
    const earlier = was.get(key);
    const fields = earlier && changedFields(earlier, item);
    if (!fields) changes[key] = "added";
    else if (fields.length > 0) changes[key] = fields;
  }
  return changes;
}

function changedFields(before: object, after: object): string[] {
  if (before === after) return [];
  const was = before as Record<string, unknown>;
  const is = after as Record<string, unknown>;
  const differs = (field: string) =>
    was[field] !== is[field] && JSON.stringify(was[field]) !== JSON.stringify(is[field]);
  return Object.keys({ ...was, ...is }).filter(differs);
}

/** A child that is renamed keeps its place in the list. */
function renamedBetween(before: Child[], after: Child[]): Record<string, string> {
  if (before.length !== after.length) return {};
  const pairs = before.map((child, place) => [child.id, after[place].id]);
  return Object.fromEntries(pairs.filter(([was, is]) => was !== is));
}

/** Two runs of changes as one. */
export function addChanges(earlier: Changes, later: Changes): Changes {
  const items = { ...earlier.items };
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

/** Those of the changes that another copy of the record doesn't show. */
export function changesMissingFrom(copy: AppState, record: AppState, changes: Changes): Changes {
  if (isEmpty(changes)) return NO_CHANGES;
  const differences = changesBetween(copy, record).items;
  const items: Changes["items"] = {};
  for (const [key, change] of Object.entries(changes.items)) {
    const difference = differences[key];
    if (difference === "added" || (difference === "removed" && change === "removed")) items[key] = difference;
    else if (Array.isArray(difference) && Array.isArray(change)) {
      const fields = change.filter((field) => difference.includes(field));
      if (fields.length > 0) items[key] = fields;
    }
  }
  return isEmpty({ ...changes, items }) ? NO_CHANGES : { ...changes, items };
}

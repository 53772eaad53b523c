import type { AppState, Child, ParentProfile } from "./types";

export type Named = Pick<Child, "name" | "birthDate">;
export type WithParents = Named & { motherId?: number | null; fatherId?: number | null };
type Belongings = Pick<AppState, "environments" | "issues" | "actionPlans">;

const hasSameName = (one: Named, other: Named) => one.name === other.name && one.birthDate === other.birthDate;

/** Half-brothers may share a name, and nobody has told their birth dates yet. */
export const areHalfSiblings = (one: WithParents, other: WithParents) =>
  !one.birthDate &&
  !other.birthDate &&
  (["motherId", "fatherId"] as const).some((parent) => {
    const known = [one[parent], other[parent]].filter((id) => id != null);
    return new Set(known).size > 1;
  });

export const isSameChild = (one: WithParents, other: WithParents) =>
  hasSameName(one, other) && !areHalfSiblings(one, other);

/**
 * Whether this parent entered the child. One that came from a spouse's record has the first name of that spouse; a
 * parent may have entered theirs before they had told their own.
 */
export const isEnteredBy = ({ firstName }: Pick<ParentProfile, "firstName">, { parentId }: Pick<Child, "parentId">) =>
  ["parent", firstName.trim()].includes(parentId.trim());

/** A child's id follows from its name and birth date, so correcting these gives it another. */
export const idsOf = (child: Pick<Child, "id" | "formerIds">) => [child.id, ...(child.formerIds ?? [])];

/** What stays the same on this phone, whatever the child is called. A brother who was entered later may share it. */
export const childKey = ({ id, formerIds }: Pick<Child, "id" | "formerIds">) => formerIds?.[0] ?? id;

/** Also by an id that the child had before a correction, or that another entry of it had, as an older link has it. */
export const findChild = (children: readonly Child[], id: string | undefined): Child | undefined =>
  children.find((child) => child.id === id) ??
  children.find(({ formerIds }) => id !== undefined && formerIds?.includes(id)) ??
  children.find(({ joinedIds }) => id !== undefined && joinedIds?.includes(id));

/** A child after a correction, with the ids and names that it had before. */
export function withFormer(was: Child, child: Child): Child {
  const { formerIds = [], formerNames = [] } = child;
  const ids = child.id === was.id || formerIds.includes(was.id) ? [] : [was.id];
  const isKnown = [child, ...formerNames].some((known) => hasSameName(known, was));
  const names = isKnown ? [] : [{ name: was.name, birthDate: was.birthDate }];
  if (ids.length + names.length === 0) return child;
  return {
    ...child,
    ...(ids.length > 0 && { formerIds: [...formerIds, ...ids] }),
    ...(names.length > 0 && { formerNames: [...formerNames, ...names] }),
  };
}

/** The record with all that belongs to the children moved to other ids. */
export function moveBelongings<T extends Partial<Belongings>>(record: T, newIds: Record<string, string>): T {
  if (Object.entries(newIds).every(([was, is]) => was === is)) return record;
  const moved = <Item extends { childId?: string }>(items: Item[] | undefined) =>
    items?.map((item) => {
      const childId = item.childId && newIds[item.childId];
      return childId && childId !== item.childId ? { ...item, childId } : item;
    });
  return {
    ...record,
    environments: moved(record.environments),
    issues: moved(record.issues),
    actionPlans: moved(record.actionPlans),
  };
}

/** The record with children under other ids, and all that belongs to them. */
export const withNewIds = <T extends Partial<Belongings & Pick<AppState, "children">>>(
  record: T,
  newIds: Record<string, string>,
): T =>
  Object.keys(newIds).length === 0
    ? record
    : {
        ...moveBelongings(record, newIds),
        children: record.children?.map((child) => (newIds[child.id] ? { ...child, id: newIds[child.id] } : child)),
      };

/** The ids that children had before a correction, and those that they have since. */
export function correctedIds(before: readonly Child[], after: readonly Child[]): Record<string, string> {
  const isIn = (children: readonly Child[], id: string) => children.some((child) => child.id === id);
  const pairs = after.flatMap(({ id, formerIds = [] }) => {
    const known = isIn(before, id) ? undefined : formerIds.findLast((was) => isIn(before, was) && !isIn(after, was));
    return known ? [[known, id]] : [];
  });
  return Object.fromEntries(pairs);
}

/** Which children may go by another name in the other record: those who were there, and those who have come there. */
export type MayHaveChanged = { wasThere: (own: Child) => boolean; hasCome: (theirs: Child) => boolean };

/**
 * Children whom another record knows by another id than this one, by their ids there. Without a common id or name, one
 * that has gone and one that has come are the same child only where no other can be meant.
 */
export function twinsIn(there: Child[], here: Child[], { wasThere, hasCome }: MayHaveChanged): Record<string, string> {
  const without = (children: Child[], others: Child[]) => {
    const ids = new Set(others.map(({ id }) => id));
    return children.filter(({ id }) => !ids.has(id));
  };
  const pairs: [theirs: Child, own: Child][] = [];
  let come = without(there, here);
  let gone = without(here, there);
  const join = (theirs: Child, own: Child) => {
    pairs.push([theirs, own]);
    come = without(come, [theirs]);
    gone = without(gone, [own]);
  };
  for (const child of come) {
    const own = gone.find(
      (other) =>
        idsOf(other).some((id) => idsOf(child).includes(id)) || (child.name !== "" && isSameChild(other, child)),
    );
    if (own) join(child, own);
  }
  const likeness = ({ birthDate, gender }: Child) => birthDate && gender && `${birthDate} ${gender}`;
  const [maybeCome, maybeGone] = [come.filter(hasCome), gone.filter(wasThere)];
  for (const child of maybeCome) {
    const alike = [maybeCome, maybeGone].map((list) => list.filter((other) => likeness(other) === likeness(child)));
    if (likeness(child) && alike.every(({ length }) => length === 1)) join(child, alike[1][0]);
  }
  return Object.fromEntries(pairs.map(([theirs, own]) => [theirs.id, own.id]));
}

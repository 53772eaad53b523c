import type { AppState, Child } from "./types";

type Named = Pick<Child, "name" | "birthDate">;
export type ChildNames = Named & Pick<Child, "id" | "formerIds" | "publicId">;
type Belongings = Pick<AppState, "environments" | "issues" | "actionPlans">;

export const isSameChild = (one: Named, other: Named) => one.name === other.name && one.birthDate === other.birthDate;

/** What lasts of a child: its id follows from its name and birth date, so correcting these gives it another. */
export const childKey = ({ id, formerIds }: Pick<Child, "id" | "formerIds">) => formerIds?.[0] ?? id;

export const idsOf = (child: ChildNames) => [childKey(child), ...(child.formerIds ?? []), child.id];

/** Also by an id that the child had before a correction, as an older link has it. */
export const findChild = (children: readonly Child[], id: string | undefined): Child | undefined =>
  children.find((child) => child.id === id) ??
  children.find(({ formerIds }) => id !== undefined && formerIds?.includes(id));

/** The record with all that belongs to the children moved to other ids. */
export function moveBelongings<T extends Belongings>(record: T, newIds: Record<string, string>): T {
  if (Object.entries(newIds).every(([was, is]) => was === is)) return record;
  const moved = <Item extends { childId?: string }>(items: Item[]) =>
    items.map((item) => {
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

/** The record with its children's belongings under what lasts of them. */
export const byChildKey = (record: AppState) =>
  moveBelongings(record, Object.fromEntries(record.children.map((child) => [child.id, childKey(child)])));

/** A child of one record as another one knows it, also when it was corrected there, or entered by both parents. */
export function findTwin<T extends ChildNames>(child: ChildNames, siblings: ChildNames[], known: T[]): T | undefined {
  const keys = new Set(siblings.map(childKey));
  const others = known.filter((other) => !keys.has(childKey(other)));
  return (
    known.find((other) => childKey(other) === childKey(child)) ??
    others.find((other) => idsOf(other).some((id) => idsOf(child).includes(id))) ??
    others.find(({ publicId }) => publicId && publicId === child.publicId) ??
    others.find((other) => isSameChild(other, child))
  );
}

/**
 * The server's copy with its children's belongings under the keys that the children have on this phone, and these keys
 * by those of the copy. A child that was entered on two phones, or by both parents, has a key of its own in each place:
 * from then on it has both.
 */
export function byOwnChildKey<T extends AppState>(server: T, known: ChildNames[]) {
  const ids: Record<string, string> = {};
  const keys: Record<string, string> = {};
  const children = server.children.map((child) => {
    const key = childKey(child);
    const twin = findTwin(child, server.children, known);
    ids[child.id] = keys[key] = twin ? childKey(twin) : key;
    if (!twin || childKey(twin) === key) return child;
    return { ...child, id: twin.id, formerIds: [...new Set([...idsOf(twin), ...idsOf(child)])] };
  });
  return { record: { ...moveBelongings(server, ids), children }, keys };
}

/** The record with its children's belongings under the children's ids, and every child in it once. */
export function byChildId(record: AppState): AppState {
  const ids: Record<string, string> = {};
  const children: Child[] = [];
  for (const child of record.children) {
    const twin = children.find((other) => other.id === child.id || (child.name && isSameChild(other, child)));
    if (!twin) children.push(child);
    ids[childKey(child)] = (twin ?? child).id;
  }
  const isEach = children.length === record.children.length;
  return { ...moveBelongings(record, ids), children: isEach ? record.children : children };
}

import type { Changes } from "./changes";
import type { AppState, Child } from "./types";

type Named = Pick<Child, "id" | "name" | "birthDate">;

export const isSameChild = (one: Omit<Named, "id">, other: Omit<Named, "id">) =>
  one.name === other.name && one.birthDate === other.birthDate;

/**
 * The server's copy with the ids that its children have on this phone, also in all that belongs to them. A child goes
 * by another id there when it was renamed here, or entered on both sides.
 */
export function withOwnChildIds(
  server: AppState,
  local: AppState,
  { renamedChildren, removedChildren }: Pick<Changes, "renamedChildren" | "removedChildren">,
): AppState {
  const known: Named[] = [...local.children, ...removedChildren];
  const ownIds = new Map<string | undefined, string>(Object.entries(renamedChildren));
  const children: Child[] = [];
  for (const child of server.children) {
    const id = renamedChildren[child.id] ?? child.id;
    const twin = known.find((other) => other.id === id) ?? known.find((other) => isSameChild(other, child));
    const ownId = twin?.id ?? id;
    ownIds.set(child.id, ownId);
    if (children.some((other) => other.id === ownId)) continue;
    children.push({ ...child, id: ownId });
    known.push({ ...child, id: ownId });
  }
  const asOwn = <T extends { childId?: string }>(items: T[]) =>
    items.map((item) => (ownIds.has(item.childId) ? { ...item, childId: ownIds.get(item.childId) } : item));
  return {
    ...server,
    children,
    environments: asOwn(server.environments),
    issues: asOwn(server.issues),
    actionPlans: asOwn(server.actionPlans),
  };
}

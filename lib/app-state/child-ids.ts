import type { Changes } from "./changes";
import type { AppState, Child } from "./types";

type Named = Pick<Child, "id" | "name" | "birthDate" | "publicId">;

export const isSameChild = (one: Omit<Named, "id">, other: Omit<Named, "id">) =>
  one.name === other.name && one.birthDate === other.birthDate;

/** The record with other ids for its children, also in all that belongs to them. */
export function withChildIds(state: AppState, newIds: Record<string, string>): AppState {
  if (Object.keys(newIds).length === 0) return state;
  const moved = <T extends { childId?: string }>(items: T[]) =>
    items.map((item) => (item.childId && newIds[item.childId] ? { ...item, childId: newIds[item.childId] } : item));
  return {
    ...state,
    children: state.children.map((child) => (newIds[child.id] ? { ...child, id: newIds[child.id] } : child)),
    environments: moved(state.environments),
    issues: moved(state.issues),
    actionPlans: moved(state.actionPlans),
  };
}

/**
 * The server's copy with the ids that its children have on this phone. A child goes by another id there when it was
 * renamed on one side, or entered on both.
 */
export function withOwnChildIds(
  server: AppState,
  local: AppState,
  { renamedChildren, removedChildren }: Pick<Changes, "renamedChildren" | "removedChildren">,
): AppState {
  const serverIds = new Set<string | undefined>(server.children.map(({ id }) => id));
  const known: Named[] = [...local.children, ...removedChildren];
  const ownIds: Record<string, string> = {};
  for (const child of server.children) {
    // Once the server has the new names, whoever goes by an old one is another child.
    const id = serverIds.has(lastIdOf(child.id, renamedChildren)) ? child.id : (renamedChildren[child.id] ?? child.id);
    const twin =
      known.find((other) => other.id === id) ??
      known.find(({ publicId }) => publicId && publicId === child.publicId) ??
      known.find((other) => isSameChild(other, child));
    ownIds[child.id] = twin?.id ?? id;
    known.push({ ...child, id: ownIds[child.id] });
  }
  const own = withChildIds(server, ownIds);
  const isFirst = ({ id }: Child, place: number) => own.children.findIndex((other) => other.id === id) === place;
  return { ...own, children: own.children.filter(isFirst) };
}

/** Where a chain of new names ends: nowhere, when names were swapped. */
function lastIdOf(id: string, renamedChildren: Record<string, string>, passed = [id]): string | undefined {
  const next = renamedChildren[id];
  if (!next) return id;
  return passed.includes(next) ? undefined : lastIdOf(next, renamedChildren, [...passed, next]);
}

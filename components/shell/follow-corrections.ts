import { useEffect, useRef } from "react";
import { childKey } from "@/lib/app-state/child-ids";
import { joinsIn } from "@/lib/app-state/join-children";
import type { Child } from "@/lib/app-state/types";
import { moveChildren } from "@/lib/store/own-data";

/**
 * The children who go by another id than before: old ids and new ones. One that has just come to this phone, as after
 * a sign-in, may have been corrected while it was away.
 */
export function newIdsBetween(before: readonly Child[], after: readonly Child[]): Record<string, string> {
  const isIn = (children: readonly Child[], wanted: Child) =>
    children.some((child) => child.id === wanted.id && childKey(child) === childKey(wanted));
  const present = after.map(({ id }) => id);
  const changed = after
    .filter((child) => !isIn(before, child))
    .flatMap((child) => {
      const known = before.find((other) => childKey(other) === childKey(child) && !isIn(after, other));
      const oldIds = known ? [known.id] : (child.formerIds ?? []).filter((id) => !present.includes(id));
      return oldIds.map((id) => [id, child.id]);
    });
  // What is left of a removed child must not be taken for that of a brother who once went by its id.
  const removed = before.filter(({ id }) => !present.includes(id) && !changed.some(([oldId]) => oldId === id));
  const left = removed.filter(({ id }) => after.some(({ formerIds }) => formerIds?.includes(id)));
  const joins = joinsIn([...after]);
  const joined = removed.flatMap(({ id }) => (joins.has(id) ? [[id, joins.get(id)!.id]] : []));
  return Object.fromEntries([...left.map(({ id }) => [id, `${id}_`]), ...changed, ...joined]);
}

/**
 * A child's id follows from its name and birth date. When these are corrected, on this phone or on another one, what
 * the phone keeps about the child goes along. `accountId` says whose children they are: another account may know the
 * same child under another name.
 */
export function useFollowCorrections(children: readonly Child[], accountId: number | null) {
  const known = useRef<{ children: readonly Child[]; accountId: number | null }>({ children: [], accountId });
  useEffect(() => {
    const before = known.current;
    known.current = { children, accountId };
    const newIds = newIdsBetween(before.accountId === accountId ? before.children : [], children);
    if (accountId === null || Object.keys(newIds).length === 0) return;
    moveChildren(newIds, accountId).catch((error) =>
      console.error("Something kept about a child stays under its old id:", error),
    );
  }, [children, accountId]);
}

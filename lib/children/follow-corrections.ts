import { useEffect, useRef } from "react";
import { moveCopies } from "@/lib/advisor/device-copies";
import { childKey } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { createSerialQueue } from "@/lib/async/serial";
import { moveChildPlans } from "@/lib/plans/saved-plans";
import { moveGoalTicks } from "@/lib/weekly/goal-ticks";
import { moveWeekPlans } from "@/lib/weekly/moved-week-plans";
import { moveNotes } from "./chat-notes";

/** The children who go by another id than before: old ids and new ones. */
export function newIdsBetween(before: readonly Child[], after: readonly Child[]): Record<string, string> {
  const ids = new Map(after.map((child) => [childKey(child), child.id]));
  const changed = before.flatMap((child) => {
    const id = ids.get(childKey(child));
    return id && id !== child.id ? [[child.id, id]] : [];
  });
  return Object.fromEntries(changed);
}

const inTurn = createSerialQueue();

/** Moves all that the phone keeps about children besides the family's record, also when two have swapped their ids. */
async function moveChildData(newIds: Record<string, string>) {
  const moves = [moveGoalTicks, moveNotes, moveChildPlans, moveWeekPlans, moveCopies];
  for (const move of moves) {
    await move(newIds).catch((error) => console.error("Something kept about a child stays under its old id:", error));
  }
}

/**
 * A child's id follows from its name and birth date. When these are corrected, on this phone or on another one, what
 * the phone keeps about the child goes along. `accountId` says whose children they are: another account may know the
 * same child under another name.
 */
export function useFollowCorrections(children: readonly Child[], accountId: number | undefined) {
  const known = useRef({ children, accountId });
  useEffect(() => {
    const before = known.current;
    known.current = { children, accountId };
    if (before.accountId !== accountId) return;
    const newIds = newIdsBetween(before.children, children);
    if (Object.keys(newIds).length > 0) inTurn(() => moveChildData(newIds));
  }, [children, accountId]);
}

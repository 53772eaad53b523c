import { MINUTE_MS } from "@/constants/time";
import { travelTime } from "@/lib/server/patience";
import { CLEARING } from "./change-times";
import { differencesBetween } from "./changes";
import { type ChildNames, childKey, idsOf } from "./child-ids";
import type { Merged } from "./merge";
import type { AppState, ChangeTimes } from "./types";

/** So long after a save, another phone may still save what it read before it: a heavy record is on its way for minutes. */
export const settlingTime = (record: AppState) => MINUTE_MS + travelTime(JSON.stringify(record).length);

/** What the phone remembers of an account's sync. */
export type SyncNotes = {
  /**
   * Whether the server's copy has been read since this account came to this phone, and then whether it lacks something
   * that is here, has it all but may yet be saved over by another phone, or is sure to keep it.
   */
  serverCopy: "unread" | "behind" | "saved" | "settled";
  savedAt?: number;
  /** Travels with the record, so that on every phone the later change counts. */
  changedAt: ChangeTimes;
  /** The partner's data must not bring these back. */
  removedChildren: ChildNames[];
};

export const newNotes = (): SyncNotes => ({ serverCopy: "unread", changedAt: {}, removedChildren: [] });

export const notesOfClearing = (moment: number): SyncNotes => ({
  ...newNotes(),
  serverCopy: "behind",
  changedAt: { [CLEARING]: moment },
});

/** Notes as an earlier version left them said only whether the copy had been read. */
export const wholeNotes = ({ serverCopy, savedAt, changedAt, removedChildren }: SyncNotes): SyncNotes => ({
  serverCopy: (serverCopy as string) === "read" ? "behind" : serverCopy,
  savedAt,
  changedAt,
  removedChildren,
});

/** The notes after a change at a moment that is later than all that they know of. */
export function withChanges(notes: SyncNotes, before: AppState, after: AppState, moment: number): SyncNotes {
  const paths = differencesBetween(before, after);
  if (paths.length === 0) return notes;
  const keys = new Set(after.children.map(childKey));
  const removed = before.children.filter((child) => !keys.has(childKey(child)));
  // Another phone may know the child by another of its ids.
  const idsLeft = new Set(after.children.flatMap(idsOf));
  const otherIds = removed.flatMap(idsOf).filter((id) => !idsLeft.has(id));
  const changed = [...paths, ...otherIds.map((id) => `children/${id}`)];
  return {
    ...notes,
    serverCopy: notes.serverCopy === "unread" ? "unread" : "behind",
    changedAt: { ...notes.changedAt, ...Object.fromEntries(changed.map((path) => [path, moment])) },
    removedChildren: [
      ...notes.removedChildren,
      ...removed.map(({ id, formerIds, publicId, name, birthDate }) => ({ id, formerIds, publicId, name, birthDate })),
    ],
  };
}

/** Whether no other phone can be saving any more what it read before this one's last save. */
export const isSettled = ({ savedAt = 0 }: SyncNotes, record: AppState, now: Date) =>
  Math.abs(now.getTime() - savedAt) >= settlingTime(record);

/** The notes after the server's copy was read and merged into the record. */
export function notesOfMerge(notes: SyncNotes, { state, changedAt, isServerBehind }: Merged, now: Date): SyncNotes {
  const noted = { ...notes, changedAt };
  if (isServerBehind) return { ...noted, serverCopy: "behind" };
  if (!isSettled(notes, state, now)) return { ...noted, serverCopy: "saved" };
  return { serverCopy: "settled", changedAt, removedChildren: [] };
}

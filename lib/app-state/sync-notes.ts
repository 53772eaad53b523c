import { MINUTE_MS } from "@/constants/time";
import { travelTime } from "@/lib/server/patience";
import { differencesBetween } from "./changes";
import { type ChildNames, childKey } from "./child-ids";
import type { AppState, ServerCopy } from "./types";

/** So long after a save, another phone may still save what it read before it: a heavy record is on its way for minutes. */
export const settlingTime = (record: AppState) => MINUTE_MS + travelTime(JSON.stringify(record).length);

/** What the phone remembers of an account's sync. */
export type SyncNotes = {
  /** The phone's name in the server's copy. */
  phone: string;
  /** Whether the server's copy has been read since this account came to this phone. */
  serverCopy: "unread" | "read";
  /** When each item and field was last changed here. Forgotten once the server is sure to keep it. */
  changedAt: Record<string, number>;
  removedChildren: ChildNames[];
  /** The server's copy holds what was changed here up to this moment. */
  savedUpTo: number;
  /** What the server's copy said of all phones when it was last read. */
  allSavedUpTo?: Record<string, number>;
};

/** Stands among the changes of a phone on which all data was cleared. */
const CLEARING = "all data";

export const newNotes = (): SyncNotes => ({
  phone: Math.random().toString(36).slice(2),
  serverCopy: "unread",
  changedAt: {},
  removedChildren: [],
  savedUpTo: 0,
});

/** The notes of a record that has been cleared everywhere: all that the server's copy holds at the next read goes. */
export const notesOfClearing = (now: Date): SyncNotes => ({
  ...newNotes(),
  serverCopy: "read",
  changedAt: { [CLEARING]: now.getTime() },
});

export const isClearingUnsent = (notes: SyncNotes) => isUnsent(notes, CLEARING);

/**
 * From the first read on, a clearing is the removal of what the server's copy held then. So it also reaches a phone that
 * hadn't heard of it and has saved over it, and what was entered there since stays.
 */
export function withCleared(notes: SyncNotes, copy: AppState, record: AppState, moment: number): SyncNotes {
  const { [CLEARING]: _, ...changedAt } = notes.changedAt;
  const cleared = differencesBetween(copy, record).map((path) => [path, moment]);
  return { ...notes, changedAt: { ...changedAt, ...Object.fromEntries(cleared) } };
}

export const isUnsent = ({ changedAt, savedUpTo }: SyncNotes, path: string) => changedAt[path] > savedUpTo;

export const hasUnsent = (notes: SyncNotes) => Object.keys(notes.changedAt).some((path) => isUnsent(notes, path));

/** The notes after a change at a moment that is later than all that they know of. */
export function withChanges(notes: SyncNotes, before: AppState, after: AppState, moment: number): SyncNotes {
  const paths = differencesBetween(before, after);
  if (paths.length === 0) return notes;
  const changedAt = { ...notes.changedAt, ...Object.fromEntries(paths.map((path) => [path, moment])) };
  const left = new Set(after.children.map(childKey));
  const removed = before.children
    .filter((child) => !left.has(childKey(child)))
    .map(({ id, formerIds, publicId, name, birthDate }) => ({ id, formerIds, publicId, name, birthDate }));
  return { ...notes, changedAt, removedChildren: [...notes.removedChildren, ...removed] };
}

/**
 * The server's copy says itself up to which moment it holds this phone's changes. When that is earlier than it was,
 * another phone has saved over them what it had read before, and they count as unsent again.
 */
export function notesOfCopy(notes: SyncNotes, copy: ServerCopy | null): SyncNotes {
  // A phone with an earlier version drops the list: then what the server has answered for counts.
  const savedUpTo = copy?.savedUpTo ? (copy.savedUpTo[notes.phone] ?? 0) : notes.savedUpTo;
  return { ...notes, serverCopy: "read", savedUpTo, allSavedUpTo: copy?.savedUpTo };
}

/**
 * Whether a copy builds on the last one that this phone knew: what it lacks of that was removed. Otherwise it was saved
 * by a phone that didn't know that one, or the server has lost it.
 */
export function isSuccessor({ savedUpTo }: ServerCopy, { serverCopy, allSavedUpTo = {} }: SyncNotes): boolean {
  const known = Object.entries(allSavedUpTo);
  return (
    serverCopy === "read" && known.length > 0 && known.every(([phone, moment]) => (savedUpTo?.[phone] ?? 0) >= moment)
  );
}

/** After a read that found everything in place: what no other phone can have missed any more is forgotten. */
export function withoutSettled(notes: SyncNotes, record: AppState, now: Date): SyncNotes {
  if (Object.keys(notes.changedAt).length === 0 || hasUnsent(notes)) return notes;
  const isSettled = Math.abs(now.getTime() - notes.savedUpTo) >= settlingTime(record);
  return isSettled ? { ...notes, changedAt: {}, removedChildren: [] } : notes;
}

import { HOUR_MS, MINUTE_MS } from "@/constants/time";
import { travelTime } from "@/lib/server/patience";
import { differencesBetween, digestOf, removableItems, underNewIds, valuesIn } from "./changes";
import { correctedIds, type Named, withNewIds } from "./child-ids";
import { joinsIn } from "./join-children";
import type { AppState, GivenCopy } from "./types";

/** So long after a save, another phone may still save what it read before it: a heavy record is on its way for minutes. */
export const settlingTime = (record: GivenCopy | null) => MINUTE_MS + travelTime(JSON.stringify(record).length);

/** A value that was changed here, until the server's copy is sure to keep it. */
export type Change = {
  at: number;
  /** Digests of what stood there before. */
  before: string[];
  /** It may have arrived, even when no save was answered. */
  wasSent: boolean;
  /** How many saves of it were answered. */
  saves: number;
  /** When it was last known to have arrived. */
  savedAt?: number;
};

/** What the phone remembers of an account's sync. */
export type SyncNotes = {
  /** Whether the server's copy has been read since this account came to this phone. */
  wasRead: boolean;
  /** By path. */
  changes: Record<string, Change>;
  /** Items that were removed: a partner sync must not bring them back. */
  removed: string[];
  /** A partner sync was asked for since the copy was last read. At any other time, another phone has entered them again. */
  isAfterPartnerSync: boolean;
  /** Names of removed children, of which the server is yet to be told. */
  untold: Named[];
  /** When all data was last cleared, on whichever phone. */
  clearedAt?: number;
};

export const newNotes = (): SyncNotes => ({
  wasRead: false,
  changes: {},
  removed: [],
  isAfterPartnerSync: false,
  untold: [],
});

/** The path under which a clearing is noted until it is sent. */
export const CLEARING = "clearedAt";

export const notesOfClearing = (now: Date): SyncNotes => ({
  ...newNotes(),
  wasRead: true,
  changes: { [CLEARING]: { at: now.getTime(), before: [], wasSent: false, saves: 0 } },
  clearedAt: now.getTime(),
});

/** What has gone from a record for good: a child also under the ids that it had before, as the partner may know it. */
export function removedFrom(before: AppState, { removed }: SyncNotes, isPresent: (path: string) => boolean) {
  const formerIds = before.children.flatMap((child) => child.formerIds ?? []);
  const known = [...removed, ...removableItems(before), ...formerIds.map((id) => `children/${id}`)];
  return [...new Set(known)].filter((path) => !isPresent(path));
}

/** The notes after a change. */
export function withChanges(notes: SyncNotes, before: AppState, after: AppState, now: Date): SyncNotes {
  const corrected = correctedIds(before.children, after.children);
  // Of twins whose names were mixed up, the copy knows one by the other's id: then the child counts as another.
  const isTaken = (id: string) => after.children.some((child) => child.id !== id && child.formerIds?.includes(id));
  const newIds = Object.fromEntries(Object.entries(corrected).filter(([, id]) => !isTaken(id)));
  const differences = differencesBetween(withNewIds(before, newIds), after);
  const earlier = valuesIn({ ...before, children: before.children.filter(({ id }) => newIds[id]) }, ["children"]);
  for (const id of Object.keys(newIds)) differences.set(`children/${id}`, earlier.get(`children/${id}`));
  if (differences.size === 0) return notes;

  const known = underNewIds(notes.changes, newIds);
  // The copy may still know a corrected child by its former id, and as it was before earlier changes.
  const noted = { ...notes.changes, ...known };
  const changes = [...differences].map(([path, was]) => [path, noteChange(noted[path], was, now)]);
  const present = new Set(removableItems(after));
  const joins = joinsIn(after.children);
  const gone = before.children.filter(
    ({ id }) => !present.has(`children/${id}`) && !(id in corrected) && !joins.has(id),
  );
  const names = gone.flatMap(({ name, birthDate, formerNames = [] }) => [...formerNames, { name, birthDate }]);
  return {
    ...notes,
    changes: { ...known, ...Object.fromEntries(changes) },
    removed: removedFrom(before, notes, (path) => present.has(path)),
    untold: [...notes.untold, ...names],
  };
}

const MOST_DIGESTS = 8;

/** The change, which is to be sent, with another value that stood there before it. */
export const withDigest = (change: Change, was: unknown): Change => ({
  ...change,
  savedAt: undefined,
  before: [...new Set([...change.before, digestOf(was)])].slice(-MOST_DIGESTS),
});

/** What is noted of a value that was changed, or is to be sent over what the copy has. */
export const noteChange = (known: Change | undefined, was: unknown, now: Date): Change =>
  withDigest({ at: now.getTime(), before: known?.before ?? [], wasSent: false, saves: 0 }, was);

/** Once the server's copy has it. */
export const asArrived = (change: Change, now: Date): Change => ({
  ...change,
  wasSent: true,
  saves: Math.max(change.saves, 1),
  savedAt: change.savedAt ?? now.getTime(),
});

const withEach = (notes: SyncNotes, update: (change: Change) => Change): SyncNotes => ({
  ...notes,
  changes: Object.fromEntries(Object.entries(notes.changes).map(([path, change]) => [path, update(change)])),
});

/** Before a save goes out: its answer may get lost. */
export const asSent = (notes: SyncNotes): SyncNotes => withEach(notes, (change) => ({ ...change, wasSent: true }));

/** After its answer. What was changed meanwhile wasn't in it, and what had arrived before needed no save. */
export const asSaved = (notes: SyncNotes, now: Date): SyncNotes =>
  withEach(notes, (change) =>
    change.wasSent && change.savedAt === undefined
      ? { ...change, saves: change.saves + 1, savedAt: now.getTime() }
      : change,
  );

/**
 * The notes that still count. What stands there as it was before, or stands there no more, an hour after it was changed
 * and saved here, has most likely been set back or removed on another phone.
 */
export function recentNotes(notes: SyncNotes, now: Date): SyncNotes {
  const isOld = ({ savedAt }: Change) => savedAt !== undefined && Math.abs(now.getTime() - savedAt) > HOUR_MS;
  return {
    ...notes,
    changes: Object.fromEntries(Object.entries(notes.changes).filter(([, change]) => !isOld(change))),
  };
}

/** Whether the server has got every change. */
export const isAllSaved = ({ changes, untold }: SyncNotes) =>
  untold.length === 0 && Object.values(changes).every(({ saves }) => saves > 0);

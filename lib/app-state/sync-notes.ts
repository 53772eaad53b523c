import { parseStored } from "@/lib/store/records";
import { addChanges, type Changes, changesBetween, differencesBetween, NO_CHANGES } from "./changes";
import type { KeyValueStore } from "./device-store";
import { type AppState, defaultAppState } from "./types";

/** From reading the server's copy to the last moment at which the save that follows may arrive there. */
const LONGEST_PUSH_MS = 60_000;

/** What the phone remembers of an account's sync. */
export type SyncNotes = {
  /**
   * Whether the server's copy has been read since this account came to this phone. An unwanted one is replaced by the
   * next push, unread.
   */
  serverCopy: "unread" | "read" | "unwanted";
  /** What no successful push has carried. */
  unsent: Changes;
  /** What was sent since the last read but one, and a moment before. */
  lately: Sent[];
};

type Sent = { sentAt: number; changes: Changes };

export const NO_NOTES: SyncNotes = { serverCopy: "unread", unsent: NO_CHANGES, lately: [] };

/** The notes after a read. A server without a finished copy lacks all that the phone holds. */
export function notesAfterRead(notes: SyncNotes, copy: AppState | null, record: AppState, now: Date): SyncNotes {
  const isRecent = ({ sentAt }: Sent) => Math.abs(now.getTime() - sentAt) < LONGEST_PUSH_MS;
  const lacking = copy
    ? notes.lately.map((sent) => wipedFrom(copy, record, sent.changes, isRecent(sent)))
    : [changesBetween(defaultAppState, record)];
  return {
    serverCopy: "read",
    unsent: [...lacking, notes.unsent].reduce(addChanges),
    lately: notes.lately.filter(isRecent),
  };
}

/**
 * What was sent and isn't in the server's copy: another phone of the account may have read that copy before our push
 * and saved its own after it. Later than a moment after the push, an item that looks different there was changed on
 * purpose; one that is missing is sent again all the same.
 */
function wipedFrom(copy: AppState, record: AppState, sent: Changes, isRecent: boolean): Changes {
  const differences = differencesBetween(copy, record);
  const items: Changes["items"] = {};
  for (const [key, change] of Object.entries(sent.items)) {
    const difference = differences[key];
    if (difference === "added") items[key] = difference;
    else if (!isRecent) continue;
    else if (difference === "removed" && change === "removed") items[key] = difference;
    else if (Array.isArray(difference) && Array.isArray(change)) {
      const fields = change.filter((field) => difference.includes(field));
      if (fields.length > 0) items[key] = fields;
    }
  }
  if (Object.keys(items).length === 0) return NO_CHANGES;
  const removedChildren = sent.removedChildren.filter(({ id }) => items[`children/${id}`] === "removed");
  return { ...sent, items, removedChildren };
}

const keyOf = (userId: number) => `tovrendel_sync_${userId}`;

/** Fails when the store does. A record without notes counts as unsent: nothing tells that the server has it. */
export async function readSyncNotes(userId: number, record: AppState, store: KeyValueStore): Promise<SyncNotes> {
  const notes = parseStored<SyncNotes>(await store.getItem(keyOf(userId)));
  return notes ?? { ...NO_NOTES, unsent: changesBetween(defaultAppState, record) };
}

export const saveSyncNotes = (notes: SyncNotes, userId: number, store: KeyValueStore) =>
  store.setItem(keyOf(userId), JSON.stringify(notes));

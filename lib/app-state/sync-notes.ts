import { parseStored } from "@/lib/store/records";
import { addChanges, type Changes, changesBetween, changesMissingFrom, NO_CHANGES } from "./changes";
import type { KeyValueStore } from "./device-store";
import { type AppState, defaultAppState } from "./types";

/** From reading the server's copy to the last moment at which the save that follows may arrive there. */
const LONGEST_PUSH_MS = 60_000;

/** What the phone remembers of an account's sync. */
export type SyncNotes = {
  /** The server's copy has been read since this account came to this phone. */
  serverRead: boolean;
  /** What no successful push has carried. */
  unsent: Changes;
  /** What was sent a moment ago. */
  lately: { sentAt: number; changes: Changes }[];
};

export const NO_NOTES: SyncNotes = { serverRead: false, unsent: NO_CHANGES, lately: [] };

/**
 * The notes after the server's copy was read. Another phone of the account may have read that copy before our last
 * push and saved its own after it. What was wiped by that counts as unsent again.
 */
export function notesAfterRead(notes: SyncNotes, copy: AppState, record: AppState, now: Date): SyncNotes {
  const sent = notes.lately.reduce((all, { changes }) => addChanges(all, changes), NO_CHANGES);
  return {
    serverRead: true,
    unsent: addChanges(changesMissingFrom(copy, record, sent), notes.unsent),
    lately: notes.lately.filter(({ sentAt }) => now.getTime() - sentAt < LONGEST_PUSH_MS),
  };
}

const keyOf = (userId: number) => `tovrendel_sync_${userId}`;

/** Fails when the store does. A record without notes counts as unsent: nothing tells that the server has it. */
export async function readSyncNotes(userId: number, record: AppState, store: KeyValueStore): Promise<SyncNotes> {
  const notes = parseStored<SyncNotes>(await store.getItem(keyOf(userId)));
  return notes ?? { ...NO_NOTES, unsent: changesBetween(defaultAppState, record) };
}

export async function saveSyncNotes(notes: SyncNotes, userId: number, store: KeyValueStore) {
  try {
    await store.setItem(keyOf(userId), JSON.stringify(notes));
  } catch (error) {
    console.error("Failed to save sync notes:", error);
  }
}

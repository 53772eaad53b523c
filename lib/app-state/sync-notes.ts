import { parseStored } from "@/lib/store/records";
import { type Changes, changesBetween, NO_CHANGES } from "./changes";
import type { KeyValueStore } from "./device-store";
import { type AppState, defaultAppState } from "./types";

/** What the phone remembers of an account's sync. */
export type SyncNotes = {
  /** The server's copy has been read since this account came to this phone. */
  serverRead: boolean;
  /** What no successful push has carried. */
  unsent: Changes;
};

export const NO_NOTES: SyncNotes = { serverRead: false, unsent: NO_CHANGES };

const keyOf = (userId: number) => `tovrendel_sync_${userId}`;

/** Fails when the store does. A record without notes counts as unsent: nothing tells that the server has it. */
export async function readSyncNotes(userId: number, record: AppState, store: KeyValueStore): Promise<SyncNotes> {
  const notes = parseStored<SyncNotes>(await store.getItem(keyOf(userId)));
  return notes ?? { serverRead: false, unsent: changesBetween(defaultAppState, record) };
}

export async function saveSyncNotes(notes: SyncNotes, userId: number, store: KeyValueStore) {
  try {
    await store.setItem(keyOf(userId), JSON.stringify(notes));
  } catch (error) {
    console.error("Failed to save sync notes:", error);
  }
}

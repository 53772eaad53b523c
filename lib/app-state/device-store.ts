import type { createStore } from "@/lib/store/create-store";
import { parseStored } from "@/lib/store/records";
import * as phoneStore from "@/platform/store";
import { newNotes, type SyncNotes } from "./sync-notes";
import { type AppState, defaultAppState } from "./types";
import { wholeRecord } from "./whole-record";

/** Holds the record while nobody is signed in, and the single record of earlier versions. */
const APP_STATE_KEY = "tovrendel_app_state";
const OLD_PERMISSIONS_KEY = "@permissions_setup_completed";

const keyOf = (userId: number | null) => (userId === null ? APP_STATE_KEY : `${APP_STATE_KEY}_${userId}`);
const notesKeyOf = (userId: number) => `tovrendel_sync_${userId}`;

export type KeyValueStore = Pick<ReturnType<typeof createStore>, "getItem" | "setItem" | "setItems" | "removeItem">;
export type LoadOptions = { migrateLegacy?: boolean };

/**
 * The record that the phone keeps for an account, or null when it keeps none. Fails when the store does: a record
 * that could not be read is not a record that isn't there.
 */
export async function readAppState(
  userId: number | null,
  { migrateLegacy = false }: LoadOptions = {},
  store: KeyValueStore = phoneStore,
): Promise<AppState | null> {
  const key = keyOf(userId);
  const migrates = migrateLegacy && userId !== null;
  const text = (await store.getItem(key)) || (migrates ? await moveOldRecord(key, store) : null);
  if (!text) return null;

  let stored: object | null;
  try {
    stored = JSON.parse(text);
  } catch (error) {
    // The error's message may quote the record.
    console.error("Corrupt state data, resetting:", (error as Error).name);
    await store.removeItem(key);
    return null;
  }
  if (typeof stored !== "object" || stored === null || Array.isArray(stored)) return null;

  const state = wholeRecord(stored);
  return migrates && !("permissionsSetupCompleted" in stored) ? takeOldPermissionsFlag(state, key, store) : state;
}

async function moveOldRecord(key: string, store: KeyValueStore): Promise<string | null> {
  const text = await store.getItem(APP_STATE_KEY);
  if (!text) return null;
  await store.setItem(key, text);
  await store.removeItem(APP_STATE_KEY);
  return text;
}

async function takeOldPermissionsFlag(state: AppState, key: string, store: KeyValueStore): Promise<AppState> {
  const permissionsSetupCompleted = (await store.getItem(OLD_PERMISSIONS_KEY)) === "true";
  const migrated = { ...state, permissionsSetupCompleted };
  if (permissionsSetupCompleted) await store.setItem(key, JSON.stringify(migrated));
  await store.removeItem(OLD_PERMISSIONS_KEY);
  return migrated;
}

/** The account's record for whoever only wants to look at it: the defaults when there is none or it can't be read. */
export async function loadAppState(userId: number | null, options?: LoadOptions): Promise<AppState> {
  try {
    return (await readAppState(userId, options)) ?? defaultAppState;
  } catch (error) {
    console.error("Failed to load app state:", error);
    return defaultAppState;
  }
}

/** Fails when the store does. A record that has none, as an earlier version left it, counts as never synced. */
export async function readSyncNotes(userId: number, store: KeyValueStore): Promise<SyncNotes> {
  return { ...newNotes(), ...parseStored<SyncNotes>(await store.getItem(notesKeyOf(userId))) };
}

/** False when the phone's store doesn't take the record. It takes both or neither: a change without its note is lost. */
export async function saveAppState(
  state: AppState,
  userId: number | null,
  store: KeyValueStore = phoneStore,
  notes?: SyncNotes,
): Promise<boolean> {
  const items = { [keyOf(userId)]: JSON.stringify(state) };
  if (userId !== null && notes) items[notesKeyOf(userId)] = JSON.stringify(notes);
  try {
    await store.setItems(items);
    return true;
  } catch (error) {
    console.error("Failed to save app state:", error);
    return false;
  }
}

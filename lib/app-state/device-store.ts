import type { createStore } from "@/platform/create-store";
import * as phoneStore from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import type { SyncNotes } from "./sync-notes";
import { type AppState, defaultAppState } from "./types";
import { wholeRecord } from "./whole-record";

/** Holds the record while nobody is signed in, and the single record of earlier versions. */
const APP_STATE_KEY = "tovrendel_app_state";
const OLD_PERMISSIONS_KEY = "@permissions_setup_completed";

const keyOf = (userId: number | null) => (userId === null ? APP_STATE_KEY : (`${APP_STATE_KEY}_${userId}` as const));

export type KeyValueStore = Pick<ReturnType<typeof createStore>, "getItem" | "setItem" | "removeItem">;
export type LoadOptions = { migrateLegacy?: boolean };

/** A change and the note that it is to be sent lie in one entry: the app may die between two writes. */
export type StoredState = AppState & { syncNotes?: SyncNotes };

/**
 * The record that the phone keeps for an account, or null when it keeps none. Fails when the store does: a record
 * that could not be read is not a record that isn't there.
 */
export async function readAppState(
  userId: number | null,
  { migrateLegacy = false }: LoadOptions = {},
  store: KeyValueStore = phoneStore,
): Promise<StoredState | null> {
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

async function moveOldRecord(key: StoreKey, store: KeyValueStore): Promise<string | null> {
  const text = await store.getItem(APP_STATE_KEY);
  if (!text) return null;
  await store.setItem(key, text);
  await store.removeItem(APP_STATE_KEY);
  return text;
}

async function takeOldPermissionsFlag(state: AppState, key: StoreKey, store: KeyValueStore): Promise<AppState> {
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

/** False when the phone's store doesn't take the record. */
export async function saveAppState(
  state: StoredState,
  userId: number | null,
  store: KeyValueStore = phoneStore,
): Promise<boolean> {
  try {
    await store.setItem(keyOf(userId), JSON.stringify(state));
    return true;
  } catch (error) {
    console.error("Failed to save app state:", error);
    return false;
  }
}

import type { StoreKey } from "@/platform/store-keys";
import { readOwn, updateOwn } from "./own-data";
import { parseList, parseStored } from "./records";

// For what an answer brings: by then somebody else may be signed in. Who only reads or changes what is on the screen
// uses the plain functions.

/** What an account keeps under a key; null while somebody else is there. */
export const readOwnRecord = async <T extends object>(key: StoreKey, accountId: number): Promise<T | null> =>
  parseStored<T>(await readOwn(accountId, key));

export async function writeOwnRecord(key: StoreKey, accountId: number, record: object): Promise<void> {
  await updateOwn(accountId, key, () => JSON.stringify(record));
}

/** Changes an account's list, and gives the new one. */
export const updateOwnList = async <T>(key: StoreKey, accountId: number, change: (list: T[]) => T[]): Promise<T[]> =>
  parseList<T>(await updateOwn(accountId, key, (text) => JSON.stringify(change(parseList<T>(text)))));

import { getItem, setItem } from "@/platform/store";
import { parseStored } from "./records";

/** The text of a record that carries the account it belongs to; null for another account's, and for none. */
export function parseOwnRecord<T extends object>(text: string | null, accountId: number): T | null {
  const stored = parseStored<T & { accountId: number }>(text);
  return stored?.accountId === accountId ? stored : null;
}

/** What was last written for this account under a key that all accounts share. */
export const readOwnRecord = async <T extends object>(key: string, accountId: number): Promise<T | null> =>
  parseOwnRecord<T>(await getItem(key), accountId);

export const writeOwnRecord = (key: string, accountId: number, record: object) =>
  setItem(key, JSON.stringify({ ...record, accountId }));

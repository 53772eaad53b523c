import { readRecord, writeRecord } from "./records";

type Owned<T> = T & { accountId: number };

/** What this account last wrote under a key that all accounts share; another one's record counts as absent. */
export async function readOwnRecord<T extends object>(key: string, accountId: number): Promise<T | null> {
  const stored = await readRecord<Owned<T>>(key);
  return stored?.accountId === accountId ? stored : null;
}

export const writeOwnRecord = <T extends object>(key: string, accountId: number, record: T) =>
  writeRecord(key, { ...record, accountId } satisfies Owned<T>);

/** Picks one account's entries out of a list that all share. What an earlier version kept belongs to nobody, so to all. */
export const belongsTo =
  (accountId: number | undefined) =>
  (entry: { accountId?: number }): boolean =>
    entry.accountId === undefined || entry.accountId === accountId;

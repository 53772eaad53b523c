import type { StoreKey } from "@/platform/store-keys";
import { readRecord, updateList, writeRecord } from "./records";

type Owned<T> = T & { accountId: number };

/** What this account last wrote under a key that all accounts share; another one's record counts as absent. */
export async function readOwnRecord<T extends object>(key: StoreKey, accountId: number): Promise<T | null> {
  const stored = await readRecord<Owned<T>>(key);
  return stored?.accountId === accountId ? stored : null;
}

export const writeOwnRecord = <T extends object>(key: StoreKey, accountId: number, record: T) =>
  writeRecord(key, { ...record, accountId } satisfies Owned<T>);

/** Picks one account's entries out of a list that all share. What an earlier version kept belongs to nobody, so to all. */
export const belongsTo =
  (accountId: number | undefined) =>
  (entry: { accountId?: number }): boolean =>
    entry.accountId === undefined || entry.accountId === accountId;

/** Changes one account's entries of such a list; those of others stay as they are, behind them. Gives its new ones. */
export async function updateOwnList<T extends { accountId?: number }>(
  key: StoreKey,
  accountId: number | undefined,
  change: (own: T[]) => T[],
) {
  const isOwn = belongsTo(accountId);
  const list = await updateList<T>(key, (all) => [
    ...change(all.filter(isOwn)),
    ...all.filter((entry) => !isOwn(entry)),
  ]);
  return list.filter(isOwn);
}

import { getItem, setItem, updateItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";

/** The value that a stored text holds; a text that isn't JSON counts as absent. */
export function parseStored<T>(text: string | null): T | null {
  if (!text) return null;
  try {
    return JSON.parse(text) as T;
  } catch {
    return null;
  }
}

/** Whether a value is a record of named fields: no list, and not nothing. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** The list that a stored text holds, without what is null in it; anything else counts as an empty one. */
export const parseList = <T>(text: string | null): T[] => {
  const value = parseStored<T[]>(text);
  return Array.isArray(value) ? value.filter((item) => item !== null) : [];
};

/** The records of a list, whoever wrote it; anything else holds none. */
export const recordsIn = <T extends object>(value: unknown): T[] =>
  Array.isArray(value) ? value.filter((item): item is T => isRecord(item)) : [];

export const parseRecords = <T extends object>(text: string | null): T[] => recordsIn<T>(parseStored(text));

export const readRecord = async <T>(key: StoreKey): Promise<T | null> => parseStored<T>(await getItem(key));
export const writeRecord = (key: StoreKey, value: unknown) => setItem(key, JSON.stringify(value));

export const readList = async <T>(key: StoreKey): Promise<T[]> => parseList<T>(await getItem(key));

/** Changes a stored list; changes run one after another, so two quick ones both count. Gives the new list. */
export async function updateList<T>(key: StoreKey, change: (list: T[]) => T[]): Promise<T[]> {
  return parseList<T>(await updateItem(key, (text) => JSON.stringify(change(parseList<T>(text)))));
}

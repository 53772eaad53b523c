import { getItem, setItem, updateItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import { isRecord, parseStored } from "./records";
import { useStored } from "./use-stored";

export type Preferences<T> = {
  key: StoreKey;
  parse: (text: string | null) => T;
  /** Never fails: what can't be read counts as never set. */
  load: () => Promise<T>;
  save: (preferences: T) => Promise<void>;
  /** Changes some of them, as they are at that moment. */
  change: (changes: Partial<T>) => Promise<void>;
};

/**
 * Preferences that are kept under one key. `complete` makes whole ones of a stored record; without it the defaults
 * stand in for the fields that the record lacks.
 */
export function createPreferences<T extends object>(
  key: StoreKey,
  defaults: T,
  complete = (stored: Partial<T>): T => ({ ...defaults, ...stored }),
): Preferences<T> {
  const parse = (text: string | null) => {
    const stored = parseStored<Partial<T>>(text);
    return complete(isRecord(stored) ? withWholeGroups(defaults, stored) : {});
  };
  return {
    key,
    parse,
    load: async () => parse(await getItem(key).catch(() => null)),
    save: (preferences) => setItem(key, JSON.stringify(preferences)),
    change: async (changes) => {
      await updateItem(key, (text) => JSON.stringify({ ...parse(text), ...changes }));
    },
  };
}

/** The present preferences; undefined until they have been read. */
export const usePreferences = <T>({ key, parse }: Preferences<T>): T | undefined => useStored(key, parse);

/** Without what isn't a group of preferences where one belongs, such as null. */
function withWholeGroups<T extends object>(defaults: T, stored: object): Partial<T> {
  const isWhole = ([name, value]: [string, unknown]) => isRecord(value) || !isRecord(defaults[name as keyof T]);
  return Object.fromEntries(Object.entries(stored).filter(isWhole)) as Partial<T>;
}

/** Lays a stored record over the defaults, and the records within it too; anything else replaces its default. */
export function layOver<T extends object>(defaults: T, stored: object): T {
  const overlaid = Object.entries(withWholeGroups(defaults, stored)).map(([name, value]) => {
    const standard: unknown = defaults[name as keyof T];
    return [name, isRecord(standard) && isRecord(value) ? layOver(standard, value) : value];
  });
  return { ...defaults, ...Object.fromEntries(overlaid) };
}

import { getItem, setItem, updateItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import { isRecord, parseList } from "./records";

const createId = () => Date.now().toString(36) + Math.random().toString(36).slice(2, 8);

type Changes<T> = Partial<Omit<T, "id">>;

/**
 * A list under one key, whose entries get ids of their own. What `isEntry` refuses is left out, and gone with the next
 * change. A change fails when the list can't be read, so that nothing is written over it.
 */
export function createEntryList<T extends { id: string }>(
  key: StoreKey,
  isEntry: (row: Record<string, unknown>) => boolean,
) {
  const parse = (text: string | null) =>
    parseList<unknown>(text).filter((row): row is T => isRecord(row) && typeof row.id === "string" && isEntry(row));

  const read = async () => parse(await getItem(key));

  return {
    key,
    /** For `useStored`. */
    parse,

    /** Fails when the phone's store does. */
    read,

    /** What can't be read shows as an empty list. */
    load: () => read().catch((): T[] => []),

    save: (entries: T[]) => setItem(key, JSON.stringify(entries)),

    async add(fields: Omit<T, "id">): Promise<T> {
      const entry = { ...fields, id: createId() } as T;
      await updateItem(key, (text) => JSON.stringify([...parse(text), entry]));
      return entry;
    },

    /**
     * Changes an entry, also by what it is now. A field that is named without a value is removed. Null when there is no
     * such entry: nothing is written then.
     */
    async update(id: string, changes: Changes<T> | ((entry: T) => Changes<T>)): Promise<T | null> {
      let updated: T | null = null;
      await updateItem(key, (text) => {
        const entries = parse(text).map((entry) => {
          if (entry.id !== id) return entry;
          updated = { ...entry, ...(typeof changes === "function" ? changes(entry) : changes) };
          return updated;
        });
        return updated ? JSON.stringify(entries) : text;
      });
      return updated;
    },

    async remove(id: string) {
      await updateItem(key, (text) => JSON.stringify(parse(text).filter((entry) => entry.id !== id)));
    },
  };
}

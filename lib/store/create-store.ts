import { createKeyedQueue } from "@/lib/async/serial";

/** What a platform's key-value store has to offer; the rest of the store is the same everywhere. */
export type StoreBackend = {
  read: (key: string) => Promise<string | null>;
  write: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
  keys: () => Promise<string[]>;
};

/**
 * The device's key-value store. Changes of one key run one after another,
 * so a change that reads before it writes never loses one made in between.
 */
export function createStore(backend: StoreBackend) {
  const inTurn = createKeyedQueue();

  return {
    getItem: (key: string) => backend.read(key),
    setItem: (key: string, text: string) => inTurn(key, () => backend.write(key, text)),
    removeItem: (key: string) => inTurn(key, () => backend.remove(key)),
    getAllKeys: () => backend.keys(),

    /** Changes the text of a key by a function of its present text; null removes the key. Gives the new text. */
    updateItem: (key: string, change: (text: string | null) => string | null) =>
      inTurn(key, async () => {
        const before = await backend.read(key);
        const after = change(before);
        if (after === before) return after;
        if (after === null) await backend.remove(key);
        else await backend.write(key, after);
        return after;
      }),
  };
}

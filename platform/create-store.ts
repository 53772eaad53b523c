import { createKeyedQueue } from "@/lib/async/serial";
import type { StoreKey } from "./store-keys";

/** What a platform's key-value store has to offer; the rest of the store is the same everywhere. */
export type StoreBackend = {
  read: (key: string) => Promise<string | null>;
  write: (key: string, text: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
  keys: () => Promise<string[]>;
};

type Watcher = (text: string | null) => void;

/**
 * The device's key-value store. Changes of one key run one after another,
 * so a change that reads before it writes never loses one made in between.
 */
export function createStore(backend: StoreBackend) {
  const inTurn = createKeyedQueue();
  const watchers = new Map<StoreKey, Set<Watcher>>();

  async function put(key: StoreKey, text: string | null) {
    await (text === null ? backend.remove(key) : backend.write(key, text));
    for (const watcher of watchers.get(key) ?? []) watcher(text);
  }

  return {
    getItem: (key: StoreKey) => backend.read(key),
    setItem: (key: StoreKey, text: string) => inTurn(key, () => put(key, text)),
    removeItem: (key: StoreKey) => inTurn(key, () => put(key, null)),
    getAllKeys: () => backend.keys() as Promise<StoreKey[]>,

    /** Changes the text of a key by a function of its present text; null removes the key. Gives the new text. */
    updateItem: (key: StoreKey, change: (text: string | null) => string | null) =>
      inTurn(key, async () => {
        const before = await backend.read(key);
        const after = change(before);
        if (after !== before) await put(key, after);
        return after;
      }),

    /** Hears the text of a key after each change, null once it is removed. Gives the way to stop. */
    watchItem(key: StoreKey, watcher: Watcher) {
      const others = watchers.get(key) ?? new Set();
      watchers.set(key, others.add(watcher));
      return () => void others.delete(watcher);
    },
  };
}

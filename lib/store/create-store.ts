import { createKeyedQueue } from "@/lib/async/serial";

/** What a platform's key-value store has to offer; the rest of the store is the same everywhere. */
export type StoreBackend = {
  read: (key: string) => Promise<string | null>;
  write: (key: string, text: string) => Promise<void>;
  /** Writes all of them, or none. */
  writeAll: (items: Record<string, string>) => Promise<void>;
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
  const watchers = new Map<string, Set<Watcher>>();

  async function put(key: string, text: string | null) {
    await (text === null ? backend.remove(key) : backend.write(key, text));
    tell(key, text);
  }

  function tell(key: string, text: string | null) {
    for (const watcher of watchers.get(key) ?? []) watcher(text);
  }

  return {
    getItem: (key: string) => backend.read(key),
    setItem: (key: string, text: string) => inTurn(key, () => put(key, text)),
    removeItem: (key: string) => inTurn(key, () => put(key, null)),
    getAllKeys: () => backend.keys(),

    /** Writes what belongs together: whatever happens meanwhile, the store holds all of it or none. */
    setItems(items: Record<string, string>) {
      const write = async () => {
        await backend.writeAll(items);
        for (const [key, text] of Object.entries(items)) tell(key, text);
      };
      // Everyone waits for the keys in the same order, so that no two wait for each other.
      const keys = Object.keys(items).sort().reverse();
      return keys.reduce((job, key) => () => inTurn(key, job), write)();
    },

    /** Changes the text of a key by a function of its present text; null removes the key. Gives the new text. */
    updateItem: (key: string, change: (text: string | null) => string | null) =>
      inTurn(key, async () => {
        const before = await backend.read(key);
        const after = change(before);
        if (after !== before) await put(key, after);
        return after;
      }),

    /** Hears the text of a key after each change, null once it is removed. Gives the way to stop. */
    watchItem(key: string, watcher: Watcher) {
      const others = watchers.get(key) ?? new Set();
      watchers.set(key, others.add(watcher));
      return () => void others.delete(watcher);
    },
  };
}

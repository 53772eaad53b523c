/*
 * Gives a browser the same store functions over IndexedDB, or over a Map in memory where that is
 * missing. With IndexedDB, reads, writes, removals and listings all go through ask, which opens
 * the database at the first call and shares that connection with later ones. Each call runs in a
 * transaction of its own, so two calls in a row are not atomic together.
 */
import { createStore, type StoreBackend } from "./create-store";

const DATABASE = "veltari";
const TABLE = "items";

function openDatabase(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function indexedDbBackend(): StoreBackend {
  let database: Promise<IDBDatabase> | null = null;

  async function ask<T>(mode: IDBTransactionMode, request: (table: IDBObjectStore) => IDBRequest<T>): Promise<T> {
    database ??= openDatabase().catch((error) => {
      // The next one who asks opens it anew.
      database = null;
      throw error;
    });
    // The connection is awaited first and the request made right after the transaction starts,
    // since a transaction with nothing pending commits by itself.
    const transaction = (await database).transaction(TABLE, mode);
    const asked = request(transaction.objectStore(TABLE));
    return new Promise((resolve, reject) => {
      // Waits for the commit, not just for the request, so a write that fails late still rejects.
      transaction.oncomplete = () => resolve(asked.result);
      transaction.onabort = () => reject(transaction.error);
      transaction.onerror = () => reject(transaction.error);
    });
  }

  return {
    // A missing key gives undefined, which becomes null here; a stored empty text stays as it is.
    read: async (key) => (await ask<string | undefined>("readonly", (table) => table.get(key))) ?? null,
    write: async (key, text) => {
      await ask("readwrite", (table) => table.put(text, key));
    },
    remove: async (key) => {
      await ask("readwrite", (table) => table.delete(key));
    },
    keys: async () => (await ask("readonly", (table) => table.getAllKeys())).map(String),
  };
}

function memoryBackend(): StoreBackend {
  const items = new Map<string, string>();
  return {
    read: async (key) => items.get(key) ?? null,
    write: async (key, text) => {
      items.set(key, text);
    },
    remove: async (key) => {
      items.delete(key);
    },
    keys: async () => [...items.keys()],
  };
}

// Under Node.js, where tests run, there is no IndexedDB.
export const { getItem, setItem, removeItem, getAllKeys, updateItem, watchItem } = createStore(
  typeof indexedDB === "undefined" ? memoryBackend() : indexedDbBackend(),
);

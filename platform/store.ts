/*
 * Builds the app's store by handing createStore four calls to expo-sqlite's key-value storage:
 * read, write, remove and list keys.
 */
import Storage from "expo-sqlite/kv-store";
import { createStore } from "./create-store";

export const { getItem, setItem, removeItem, getAllKeys, updateItem, watchItem } = createStore({
  read: (key) => Storage.getItemAsync(key),
  write: (key, text) => Storage.setItemAsync(key, text),
  remove: async (key) => {
    await Storage.removeItemAsync(key);
  },
  keys: () => Storage.getAllKeysAsync(),
});

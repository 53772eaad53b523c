import { pageStorage } from "./page-storage";

// A page has no secure store. Its twin keeps the entries apart from the key-value store, as the phone does.
const PREFIX = "veltari-secret:";

export const getSecret = async (key: string) => pageStorage.getItem(PREFIX + key);
export const setSecret = async (key: string, text: string) => pageStorage.setItem(PREFIX + key, text);
export const removeSecret = async (key: string) => pageStorage.removeItem(PREFIX + key);

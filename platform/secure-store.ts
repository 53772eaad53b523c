/*
 * Keeps secrets by passing each call straight on to the phone's secure store.
 */
import * as SecureStore from "expo-secure-store";

export const getSecret = (key: string) => SecureStore.getItemAsync(key);
export const setSecret = (key: string, text: string) => SecureStore.setItemAsync(key, text);
export const removeSecret = (key: string) => SecureStore.deleteItemAsync(key);

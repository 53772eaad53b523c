import { setStringAsync } from "expo-clipboard";

/** Puts a text on the phone's clipboard. Never fails. */
export async function copyText(text: string) {
  await setStringAsync(text).catch((error) => console.warn("[clipboard] Failed to copy:", error));
}

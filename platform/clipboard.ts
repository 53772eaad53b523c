import { setStringAsync } from "expo-clipboard";

/** Puts a text on the phone's clipboard, and says whether it is there. Never fails. */
export async function copyText(text: string): Promise<boolean> {
  try {
    return await setStringAsync(text);
  } catch (error) {
    console.warn("[clipboard] Failed to copy:", error);
    return false;
  }
}

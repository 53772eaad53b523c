import { getRandomValues } from "expo-crypto";
import { updateItem } from "@/platform/store";

const DEVICE_ID_KEY = "@device_id";

let lookup: Promise<string> | null = null;

/** Names this device to our server, with or without an account. Made once and kept as long as the app's data. */
export function getDeviceId(): Promise<string> {
  lookup ??= findOrMake().catch((error) => {
    lookup = null;
    throw error;
  });
  return lookup;
}

async function findOrMake(): Promise<string> {
  const id = await updateItem(DEVICE_ID_KEY, (stored) => stored ?? makeId());
  return id as string;
}

function makeId() {
  const bytes = new Uint8Array(32);
  getRandomValues(bytes);
  return `device_${Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("")}`;
}

import { isAvailableAsync, shareAsync } from "expo-sharing";
import { Share } from "react-native";

export type SharedFile = { address: string; mimeType: string; title: string };

/** Opens the share sheet for a text; closing it is no failure. */
export async function shareText(message: string, title?: string) {
  await Share.share({ message, title }, { dialogTitle: title });
}

export const canShareFiles = () => isAvailableAsync();

/** Opens the share sheet for a file of the app's own folders. */
export const shareFile = ({ address, mimeType, title }: SharedFile) =>
  shareAsync(address, { mimeType, dialogTitle: title });

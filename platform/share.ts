import { isAvailableAsync, shareAsync } from "expo-sharing";
import { Platform, Share } from "react-native";

export type SharedFile = { address: string; mimeType: string; title: string };

/** Opens the share sheet for a text; closing it is no failure. Says whether it was shared, where the phone tells. */
export async function shareText(message: string, title?: string): Promise<boolean | undefined> {
  const { action } = await Share.share({ message, title }, { dialogTitle: title });
  return Platform.OS === "android" ? undefined : action === Share.sharedAction;
}

export const canShareFiles = () => isAvailableAsync();

/** Opens the share sheet for a file of the app's own folders. */
export const shareFile = ({ address, mimeType, title }: SharedFile) =>
  shareAsync(address, { mimeType, dialogTitle: title });

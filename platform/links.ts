import { Linking } from "react-native";

/** Opens an address in the app that the phone has for it; fails when there is none. */
export async function openLink(url: string) {
  await Linking.openURL(url);
}

import Constants from "expo-constants";
import { Platform } from "react-native";

const PRODUCT_SERVER = "https://api.veltari.com";

/** The address of the app's own server, without a "/" at its end. A page's server is the one it came from. */
export function getApiBaseUrl(): string {
  const setting: string | undefined = Constants.expoConfig?.extra?.apiBaseUrl;
  if (setting) return setting.replace(/\/+$/, "");
  return Platform.OS === "web" && typeof location !== "undefined" ? location.origin : PRODUCT_SERVER;
}

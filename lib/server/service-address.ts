import Constants from "expo-constants";
import { Platform } from "react-native";
import { getApiBaseUrl } from "./address";

/** Where a public service answers, unless a setting names another. A page asks the server that it came from, which stands in for it. */
export const serviceAddress = (setting: string, ownPath: string, service: string): string =>
  Constants.expoConfig?.extra?.[setting] ?? (Platform.OS === "web" ? getApiBaseUrl() + ownPath : service);

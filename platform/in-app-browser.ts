import { openBrowserAsync } from "expo-web-browser";

/** Shows a web page above the app; fails when the phone has no browser for it. */
export async function showWebPage(url: string) {
  await openBrowserAsync(url);
}

import { showWebPage } from "@/platform/in-app-browser";
import { openLink } from "@/platform/links";

/** Shows a web page above the app, else in the phone's browser. Never fails. */
export const openWebPage = (url: string) =>
  showWebPage(url)
    .catch(() => openLink(url))
    .catch(() => {});

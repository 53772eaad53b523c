/** Every address opened in this run, newest last, for tests to read. */
export const openedLinks: string[] = [];

/** A browser knows no apps such as the store, so their addresses fail as on a phone without them. */
export async function openLink(url: string) {
  if (!/^(https?|mailto|tel|sms|geo):/.test(url)) throw new Error(`Nothing opens ${url}`);
  openedLinks.push(url);
  if (typeof window !== "undefined") window.open?.(url, "_blank", "noopener");
}

/** What was copied last, for tests to read. */
export const clipboard = { text: "" };

export async function copyText(text: string): Promise<boolean> {
  clipboard.text = text;
  // A page without encryption or focus may not write to the browser's own.
  if (typeof document !== "undefined") await navigator.clipboard?.writeText(text).catch(() => {});
  return true;
}

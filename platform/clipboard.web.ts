/** What was copied last, for tests to read. */
export const clipboard = { text: "" };

export async function copyText(text: string): Promise<boolean> {
  clipboard.text = text;
  if (typeof document === "undefined") return true;
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // A page without encryption or focus may not write to the browser's own.
    return false;
  }
}

/** Longer than this a timer can't wait; nothing that far away comes due while a page is open. */
const LONGEST_WAIT_MS = 2 ** 31 - 1;

/** Runs at a moment of the clock if the app is still open then. Gives the way to take it back. */
export function runAt(time: number, run: () => void): () => void {
  const wait = time - Date.now();
  if (wait > LONGEST_WAIT_MS) return () => {};
  const timer = setTimeout(run, wait);
  return () => clearTimeout(timer);
}

/** Who keeps the screen on now; tests read it. */
export const awakeFor = new Set<string>();

export function holdAwake(tag: string): () => void {
  awakeFor.add(tag);
  const lock = globalThis.navigator?.wakeLock?.request("screen").catch(() => null);
  return () => {
    awakeFor.delete(tag);
    lock?.then((held) => held?.release()).catch(() => {});
  };
}

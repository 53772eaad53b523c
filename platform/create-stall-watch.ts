/** A sound whose data stops coming for so long has broken off. */
const LONGEST_STALL_MS = 15_000;

export function createStallWatch(onBrokenOff: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    stalls() {
      timer ??= setTimeout(onBrokenOff, LONGEST_STALL_MS);
    },
    /** It goes on, or nobody listens any more. */
    ends() {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}

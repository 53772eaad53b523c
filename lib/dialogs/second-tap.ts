import { useEffect, useRef } from "react";
import { createSharedState } from "@/lib/store/shared-state";

/** Who taps twice does so within this time. */
const SECOND_TAP_MS = 400;

/** Whether a dialog or sheet has just closed: the second tap on its button would press what lay beneath. */
export const awaitsSecondTap = createSharedState(false);

let timer: ReturnType<typeof setTimeout> | undefined;

/** For whatever has just closed. */
export function ignoreSecondTap() {
  clearTimeout(timer);
  awaitsSecondTap.set(true);
  timer = setTimeout(() => awaitsSecondTap.set(false), SECOND_TAP_MS);
}

/** For whatever covers the screen while it is `visible`. */
export function useSecondTapIgnored(visible: boolean) {
  useEffect(() => (visible ? ignoreSecondTap : undefined), [visible]);
}

/** Tells whether a tap may still be the second one on what opened this, and would close it again. */
export function useJustOpened(visible: boolean) {
  const openedAt = useRef(0);
  useEffect(() => {
    if (visible) openedAt.current = Date.now();
  }, [visible]);
  return () => Date.now() - openedAt.current < SECOND_TAP_MS;
}

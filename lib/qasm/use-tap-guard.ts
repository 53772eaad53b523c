import { useRef } from "react";

const REPEAT_MS = 500;

/** Lets the first of quick taps on a control through, and drops its repeats. */
export function useTapGuard() {
  const accepted = useRef(new Map<string, number>());
  return (control: string, action: () => void) => {
    const now = Date.now();
    const last = accepted.current.get(control);
    if (last !== undefined && Math.abs(now - last) < REPEAT_MS) return;
    accepted.current.set(control, now);
    action();
  };
}

import { useEffect, useState } from "react";

/** How long a user waits before asking for another code. */
export const RESEND_WAIT_MS = 60_000;
const SAMPLE_MS = 1000;

/** What is left of the wait after a code was issued; nothing when none was. */
export function waitLeft(issuedAt: number | null, now: number): number {
  if (issuedAt === null) return 0;
  return Math.min(Math.max(RESEND_WAIT_MS - (now - issuedAt), 0), RESEND_WAIT_MS);
}

/** The milliseconds left of the resend wait. Every later `issuedAt` starts it afresh. */
export function useCountdown(issuedAt: number | null): number {
  const [now, setNow] = useState(Date.now);
  const left = waitLeft(issuedAt, now);
  const waiting = left > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new code starts the sampling afresh
  useEffect(() => {
    if (!waiting) return;
    const timer = setInterval(() => setNow(Date.now()), SAMPLE_MS);
    return () => clearInterval(timer);
  }, [waiting, issuedAt]);

  return left;
}

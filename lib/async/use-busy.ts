import { useRef, useState } from "react";

/** Runs one job of a screen at a time: a press while one runs does nothing. */
export function useBusy() {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  async function run(job: () => Promise<void>) {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await job();
    } finally {
      running.current = false;
      setBusy(false);
    }
  }

  return { busy, run };
}

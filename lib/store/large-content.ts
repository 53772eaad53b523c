import { useEffect, useState } from "react";
import { withTimeout } from "@/lib/async/with-timeout";
import { createSharedState, useSharedState } from "./shared-state";

const LIMIT_MS = 30_000;

export type LargeContent<T> = {
  /** Fails when a browser can't fetch it; the next call tries again. */
  load: () => Promise<T>;
  present: ReturnType<typeof createSharedState<T | undefined>>;
};

/**
 * Built-in content in a file of its own, which a browser fetches when it is first needed and a phone has with it:
 * `createLargeContent(() => import("@/data/books/14"))`.
 */
export function createLargeContent<T>(read: () => Promise<T>): LargeContent<T> {
  const present = createSharedState<T | undefined>(undefined);
  let reading: Promise<T> | null = null;

  const start = async () => {
    try {
      const content = await withTimeout(read(), LIMIT_MS);
      present.set(content);
      return content;
    } finally {
      reading = null;
    }
  };
  const load = async () => {
    const content = present.get();
    if (content !== undefined) return content;
    reading ??= start();
    return reading;
  };
  return { load, present };
}

/** The content for a screen: undefined while it is on its way, or when it `failed`; then `retry` asks again. */
export function useLargeContent<T>(content: LargeContent<T>) {
  const value = useSharedState(content.present);
  const [failure, setFailure] = useState<LargeContent<T> | null>(null);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew.
  useEffect(() => {
    let isCurrent = true;
    content.load().catch((error) => {
      console.error("[Content] Could not be loaded:", error);
      if (isCurrent) setFailure(content);
    });
    return () => {
      isCurrent = false;
    };
  }, [content, attempt]);

  const retry = () => {
    setFailure(null);
    setAttempt((count) => count + 1);
  };
  return { value, failed: value === undefined && failure === content, retry };
}

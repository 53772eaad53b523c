import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useAuth } from "@/lib/auth/auth-provider";

/** What this account has on the phone, and whether it still counts. */
export type Kept<T> = { answer: T; isFresh: boolean };

type Source<T> = {
  /** Whom the answer is about: what is said of one never stands under another's name. */
  about?: string | number;
  /** What else it depends on, such as the language: a change of it asks for another answer. */
  version: string;
  /** Whether it is time for one: each time that this becomes true, what is kept is looked at anew. */
  isDue: boolean;
  /** False for what is asked only when the user wants it. */
  asksByItself?: boolean;
  read: () => Promise<Kept<T> | null>;
  /** Asks the server's AI and keeps what it says. Fails without an answer; undefined leaves what is shown. */
  ask: () => Promise<T | undefined>;
};

type Shown<T> = {
  answer?: T;
  failure?: unknown;
  /** The version that is on its way. */
  awaited?: string;
};

/** An answer of the server's AI on a screen: the kept one, or else a new one. Of several requests the newest counts. */
export function useAnswer<T>({ about = "", version, isDue, asksByItself = true, read, ask }: Source<T>) {
  const { user } = useAuth();
  const [all, setAll] = useState<Record<string, Shown<T>>>({});
  const newest = useRef<Record<string, number>>({});
  const subject = `${user?.id} ${about}`;
  const shown = all[subject] ?? {};

  const show = (change: Shown<T>) =>
    setAll((now) => {
      const before = now[subject];
      return { ...now, [subject]: { ...before, ...change, answer: change.answer ?? before?.answer } };
    });

  /** Gives the way to find out whether this request is still the newest. */
  function begin() {
    const request = (newest.current[subject] ?? 0) + 1;
    newest.current[subject] = request;
    return () => newest.current[subject] === request;
  }

  async function refresh() {
    const isNewest = begin();
    show({ awaited: version, failure: undefined });
    const outcome = await ask().then(
      (answer) => ({ answer, failure: undefined }),
      async (failure) => {
        console.warn("[AI] No answer:", failure);
        const kept = await read().catch(() => null);
        return { answer: kept?.answer, failure };
      },
    );
    if (isNewest()) show({ ...outcome, awaited: undefined });
  }

  const load = useEffectEvent(async () => {
    if (shown.awaited === version) return;
    const isNewest = begin();
    const kept = await read().catch(() => null);
    if (!isNewest()) return;
    if (kept?.isFresh) show({ answer: kept.answer, failure: undefined, awaited: undefined });
    else if (asksByItself) await refresh();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each subject and each version has an answer of its own
  useEffect(() => {
    if (isDue) load();
  }, [isDue, subject, version]);

  return { answer: shown.answer, failure: shown.failure, loading: shown.awaited !== undefined, refresh };
}

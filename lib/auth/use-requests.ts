import { useRef, useState } from "react";
import { useTexts } from "@/lib/i18n/use-texts";
import type { Message } from "./messages";

/** What went wrong with a request, if anything did. */
export type Problem = Message | null | undefined;

/**
 * The requests of a form, each by a name of its own: which of them run, and what to tell the user.
 * A request that can't reach the server ends with the `unreachable` message.
 */
export function useRequests<Name extends string>(unreachable: Message, logLine: string) {
  const { tx } = useTexts();
  // The state only follows with the next drawing, and a second press may come before that.
  const started = useRef(new Set<Name>());
  const [running, setRunning] = useState<Name[]>([]);
  const [problem, setProblem] = useState<Problem>(null);

  async function run(name: Name, request: () => Promise<Problem>) {
    if (started.current.has(name)) return;
    started.current.add(name);
    setRunning([...started.current]);
    setProblem(null);
    try {
      const found = await request();
      if (found) setProblem(found);
    } catch (error) {
      console.error(logLine, error);
      setProblem(unreachable);
    } finally {
      started.current.delete(name);
      setRunning([...started.current]);
    }
  }

  return {
    run,
    isRunning: (name: Name) => running.includes(name),
    error: typeof problem === "string" ? problem : problem ? tx(...problem) : "",
    tell: setProblem,
  };
}

import { useState } from "react";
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
  const [running, setRunning] = useState<Name[]>([]);
  const [problem, setProblem] = useState<Problem>(null);

  async function run(name: Name, request: () => Promise<Problem>) {
    if (running.includes(name)) return;
    setProblem(null);
    setRunning((names) => [...names, name]);
    try {
      const found = await request();
      if (found) setProblem(found);
    } catch (error) {
      console.error(logLine, error);
      setProblem(unreachable);
    } finally {
      setRunning((names) => names.filter((other) => other !== name));
    }
  }

  return {
    run,
    isRunning: (name: Name) => running.includes(name),
    error: typeof problem === "string" ? problem : problem ? tx(...problem) : "",
    tell: setProblem,
  };
}

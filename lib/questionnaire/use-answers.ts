import { useState } from "react";
import type { Answer } from "./questions";

/**
 * A questionnaire's answers while its screen is open, and the questions marked as missing when the user wanted to go on.
 * An answer, also an empty one, takes the mark away.
 */
export function useAnswers<Key extends keyof All & string, All extends { [K in Key]?: Answer }>(start: () => All) {
  const [answers, setAnswers] = useState(start);
  const [marked, setMarked] = useState<Key[]>([]);

  function answer(key: Key, value: Answer) {
    setAnswers((given) => ({ ...given, [key]: value }));
    setMarked((keys) => keys.filter((other) => other !== key));
  }

  return { answers, answer, marked, setMarked };
}

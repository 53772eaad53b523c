import { useState } from "react";
import type { Answer } from "./questions";
import { useEdits } from "./use-edits";

/**
 * A questionnaire's answers while its screen is open, and the questions marked as missing when the user wanted to go on.
 * An answer, also an empty one, takes the mark away.
 */
export function useAnswers<Key extends keyof All & string, All extends { [K in Key]?: Answer }>(current: All) {
  const { form, edits, edit, clear } = useEdits(current);
  const [marked, setMarked] = useState<Key[]>([]);

  function answer(key: Key, value: Answer) {
    edit({ [key]: value } as Partial<All>);
    setMarked((keys) => keys.filter((other) => other !== key));
  }

  return { answers: form, answer, edits, clear, marked, setMarked };
}

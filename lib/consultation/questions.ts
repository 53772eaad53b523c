import type { QuestionAndAnswer } from "@/lib/app-state/types";
import { isRecord } from "@/lib/store/records";

/** Anything shorter is no question. */
const MIN_LENGTH = 6;

/** The server's AI writes a question as a text, or as a record that holds it under one of several names. */
function textOf(question: unknown, names: string[]): string {
  if (!isRecord(question)) return typeof question === "string" ? question : String(question ?? "");
  const named = names.map((name) => question[name]).find(Boolean);
  return String(named ?? Object.values(question)[0] ?? "");
}

const isQuestion = (text: string) => text.length >= MIN_LENGTH;

export const firstQuestionIn = (questions: unknown): string | undefined =>
  Array.isArray(questions)
    ? questions.map((question) => textOf(question, ["question", "text", "vraag", "content"])).find(isQuestion)
    : undefined;

export const nextQuestionIn = (question: unknown): string | undefined =>
  [textOf(question, ["question", "text"])].find(isQuestion);

export const pairsOf = (questions: string[], answers: string[]): QuestionAndAnswer[] =>
  questions.map((question, place) => ({ question, answer: answers[place] ?? "" }));

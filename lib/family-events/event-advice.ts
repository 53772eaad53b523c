import type { Href } from "expo-router";

import type { EventAdvice, EventGender, ForSome } from "@/data/event-advice/types";

/** The chosen option of each question that was answered. */
export type EventAnswers = Record<string, string | undefined>;

const isFor = (gender: EventGender) => (item: ForSome) => !item.gender || item.gender === gender;
const holds = (answers: EventAnswers) => (item: ForSome) =>
  (item.when ?? []).every(({ q, value }) => answers[q] === value);

export const questionsForGender = (entry: EventAdvice, gender: EventGender) => entry.questions.filter(isFor(gender));

/** Those that are asked after the answers given so far. */
export const dueQuestions = (entry: EventAdvice, answers: EventAnswers, gender: EventGender) =>
  questionsForGender(entry, gender).filter(holds(answers));

export const adviceForAnswers = (entry: EventAdvice, answers: EventAnswers, gender: EventGender) =>
  entry.advice.filter(isFor(gender)).filter(holds(answers));

/** Where the app keeps what the event changes. */
export function routeForEvent(type: string, isWoman: boolean) {
  if (type === "birth") return "/add-child" satisfies Href;
  if (type === "pregnancy" && isWoman) return "/haid?settings=1" satisfies Href;
  if ((type === "marriage" || type === "divorce") && !isWoman) return "/(tabs)/settings" satisfies Href;
  return "/(tabs)/family" satisfies Href;
}

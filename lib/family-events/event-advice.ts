import type { Href } from "expo-router";
import type { Trilingual } from "@/lib/i18n/tx";
import type { FamilyEventType } from "./events";

export type EventGender = "man" | "woman";

/** Holds when that question was answered so. */
type Condition = { q: string; value: string };
type ForSome = {
  gender?: EventGender;
  /** Every one of them has to hold. */
  when?: readonly Condition[];
};

export type EventQuestion = ForSome & {
  id: string;
  text: Trilingual;
  options: readonly { value: string; label: Trilingual }[];
};

export type EventAdviceItem = ForSome & {
  body: Trilingual;
  /** A verse or hadith with its source. */
  daleel?: Trilingual;
};

export type EventAdvice = {
  type: FamilyEventType;
  intro: Trilingual;
  questions: readonly EventQuestion[];
  advice: readonly EventAdviceItem[];
};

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

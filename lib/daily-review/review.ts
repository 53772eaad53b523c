import type { inferRouterOutputs } from "@trpc/server";
import type { AppRouter } from "@/server/router";

type Router = inferRouterOutputs<AppRouter>;

export type DailyDiagnosticDay = Router["dailyDiagnostic"]["getToday"];
export type DiagnosticQuestion = DailyDiagnosticDay["questions"][number];
export type DiagnosticAnswer = { category: string; label: string; tone: string };
export type DailyDeed = Router["dailyDeeds"]["getToday"]["deeds"][number];

/** The option chosen for each question, by the question's category. */
export type Selections = Record<string, Omit<DiagnosticAnswer, "category"> | undefined>;

export const buildReviewSelections = (answers?: readonly DiagnosticAnswer[] | null): Selections =>
  Object.fromEntries((answers ?? []).map(({ category, label, tone }) => [category, { label, tone }]));

/** The answers in the order of the questions; null while one is missing. */
export function answersOf(questions: readonly DiagnosticQuestion[], chosen: Selections): DiagnosticAnswer[] | null {
  const answers = questions.flatMap(({ category }) => {
    const selection = chosen[category];
    return selection ? [{ category, ...selection }] : [];
  });
  return answers.length === questions.length ? answers : null;
}

/** Whether she answered that she is excused from prayer now. */
export function isExcused(questions: readonly DiagnosticQuestion[], chosen: Selections): boolean {
  const prayer = questions.find(({ category }) => category === "prayer");
  return prayer?.options.find(({ label }) => label === chosen.prayer?.label)?.kind === "excused";
}

/** Changes with the day and with its questions, so that choices made for other ones don't stay. */
export const questionsKey = ({ date, questions }: Pick<DailyDiagnosticDay, "date" | "questions">): string =>
  JSON.stringify([date, questions.map(({ category, options }) => [category, options.map(({ label }) => label)])]);

export const toggleDeedDone = (deeds: readonly DailyDeed[], id: string, done: boolean): DailyDeed[] =>
  deeds.map((deed) => (deed.id === id ? { ...deed, done } : deed));

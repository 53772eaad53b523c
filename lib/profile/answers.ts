import type { Child, ParentProfile } from "@/lib/app-state/types";
import type { KnownAtStart, ProfilePhase, ProfileQuestion, QuestionKey } from "@/lib/profile/phases";

/** The copy on which the questionnaire works: a child added later outweighs the earlier answer that there are none. */
export const answersAtStart = (profile: ParentProfile, children: Child[]): ParentProfile =>
  profile.hasNoChildren && children.length > 0 ? { ...profile, hasNoChildren: false } : { ...profile };

export const knownAtStart = (profile: ParentProfile): KnownAtStart => ({
  gender: Boolean(profile.gender),
  maritalStatus: Boolean(profile.maritalStatus),
  birthDate: Boolean(profile.birthDate),
});

/** Until her marital status is known, a woman is told what a husband would see. */
export const mayHaveHusband = ({ gender, maritalStatus }: ParentProfile) =>
  gender === "vrouw" && (!maritalStatus || maritalStatus === "getrouwd");

const isShown = (item: ProfilePhase | ProfileQuestion, answers: ParentProfile) => item.conditional?.(answers) ?? true;

export const visibleQuestions = (phase: ProfilePhase, answers: ParentProfile) =>
  phase.questions.filter((question) => isShown(question, answers));

/** A phase that has nothing to ask is no step: it would leave a hole in the count. */
export const visiblePhases = (phases: ProfilePhase[], answers: ParentProfile) =>
  phases.filter((phase) => isShown(phase, answers) && visibleQuestions(phase, answers).length > 0);

function isUnanswered(question: ProfileQuestion, answers: ParentProfile): boolean {
  const answer = answers[question.key];
  return question.type === "text" && typeof answer === "string" ? !answer.trim() : !answer?.length;
}

/** The questions that still hold the parent on this phase, in the order in which they are shown. */
export const unansweredQuestions = (phase: ProfilePhase, answers: ParentProfile): QuestionKey[] =>
  visibleQuestions(phase, answers)
    .filter((question) => isUnanswered(question, answers))
    .map((question) => question.key);

/** Progress over the whole questionnaire: only what these answers leave visible counts. */
export function countAnswers(phases: ProfilePhase[], answers: ParentProfile): { answered: number; total: number } {
  const questions = visiblePhases(phases, answers).flatMap((phase) => visibleQuestions(phase, answers));
  return { answered: questions.filter((question) => answers[question.key]?.length).length, total: questions.length };
}

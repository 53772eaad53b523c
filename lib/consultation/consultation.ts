import type { ChildIssue, QuestionAndAnswer } from "@/lib/app-state/types";
import { createSharedState } from "@/lib/store/shared-state";
import { firstQuestionIn, nextQuestionIn, pairsOf } from "./questions";

export const QUESTION_LIMIT = 10;

const MIN_ANSWER_LENGTH = 3;

export type ConsultationState = {
  isOpen: boolean;
  stage: "describe" | "questions" | "result";
  description: string;
  questions: string[];
  /** One for each question; empty until it is answered. */
  answers: string[];
  /** The question that is shown. */
  index: number;
  /** The first question or the plan is on its way. */
  busy: boolean;
  /** The next question or the cause is on its way. */
  checking: boolean;
  /** No more questions follow, also when no cause was named. */
  isDiagnosed: boolean;
  rootCause: string | null;
  plan: string | null;
  /** The issue that gets a new diagnosis. */
  reopened: ChildIssue | null;
};

export type FinishedConsultation = {
  description: string;
  treatmentPlan: string;
  analyticalQA: QuestionAndAnswer[];
  reopened: ChildIssue | null;
};

/** About whom a request is, and what its answer leads to: all as it was when the request began. */
export type Consulting = {
  /** Fails without an answer. */
  ask: (question: { mode: string; issue: string } & Record<string, unknown>) => Promise<Record<string, unknown>>;
  keepPlan: (finished: FinishedConsultation) => Promise<void>;
  tell: (problem: "noDescription" | "noQuestion" | "noPlan", error?: unknown) => void;
  limitReached: string;
};

const CLOSED: ConsultationState = {
  isOpen: false,
  stage: "describe",
  description: "",
  questions: [],
  answers: [],
  index: 0,
  busy: false,
  checking: false,
  isDiagnosed: false,
  rootCause: null,
  plan: null,
  reopened: null,
};

/** A talk with the server's AI about one worry: the story, questions one by one, and a plan. */
export function createConsultation() {
  const shared = createSharedState(CLOSED);
  const change = (changes: Partial<ConsultationState>) => shared.set({ ...shared.get(), ...changes });

  // Counts the talks: an answer to an earlier one, which was left or begun anew, is dropped.
  let talk = 0;
  function begin(state: ConsultationState) {
    talk++;
    shared.set(state);
  }
  const whileInTalk = (started: number) => (changes: Partial<ConsultationState>) => {
    if (started === talk) change(changes);
    return started === talk;
  };

  async function handleGenerateQuestions(consulting: Consulting) {
    const { description, busy } = shared.get();
    if (busy) return;
    if (!description.trim()) return consulting.tell("noDescription");
    // What an earlier question still leads to, or has led to, isn't about this story.
    const inTalk = whileInTalk(++talk);
    change({ busy: true, checking: false, isDiagnosed: false, rootCause: null });
    try {
      const { questions } = await consulting.ask({ mode: "questions", issue: description });
      const first = firstQuestionIn(questions);
      if (first) inTalk({ busy: false, stage: "questions", questions: [first], answers: [""], index: 0 });
      else if (inTalk({ busy: false, questions: [], answers: [], index: 0 })) await handleSubmit(consulting);
    } catch (error) {
      if (inTalk({ busy: false })) consulting.tell("noQuestion", error);
    }
  }

  async function handleNext(consulting: Consulting) {
    const { description, questions, answers, index, checking, isDiagnosed } = shared.get();
    if (checking || isDiagnosed || (answers[index] ?? "").trim().length < MIN_ANSWER_LENGTH) return;
    // Whoever went back comes forward again through the questions that are there.
    if (index < questions.length - 1) return change({ index: index + 1 });

    const inTalk = whileInTalk(talk);
    const end = (rootCause: string | null) => inTalk({ checking: false, isDiagnosed: true, rootCause });
    const isLast = questions.length >= QUESTION_LIMIT;
    const question = { mode: "check_root_cause", currentQuestions: questions, currentAnswers: answers };
    change({ checking: true });
    try {
      const answer = await consulting.ask({ ...question, issue: description });
      const cause = typeof answer.rootCause === "string" && answer.rootCause.trim() ? answer.rootCause : null;
      if (isLast) return void end(cause ?? consulting.limitReached);
      if (answer.rootCauseFound === true) return void end(cause);
      const next = nextQuestionIn(answer.nextQuestion);
      if (!next) return void end(null);
      inTalk({
        checking: false,
        questions: [...questions, next],
        answers: [...shared.get().answers, ""],
        index: questions.length,
      });
    } catch {
      // The answers that are there make a plan too.
      end(null);
    }
  }

  async function handleSubmit(consulting: Consulting) {
    const { description, questions, answers, reopened, busy } = shared.get();
    if (busy) return;
    const inTalk = whileInTalk(talk);
    const analyticalQA = pairsOf(questions, answers);
    change({ busy: true });
    try {
      const { plan } = await consulting.ask({ mode: "plan", issue: description, analyticalQA });
      if (typeof plan !== "string" || !plan.trim()) throw new Error("The answer holds no plan");
      if (!inTalk({})) return;
      await consulting.keepPlan({ description, treatmentPlan: plan, analyticalQA, reopened });
      inTalk({ busy: false, stage: "result", plan, reopened: null });
    } catch (error) {
      if (inTalk({ busy: false })) consulting.tell("noPlan", error);
    }
  }

  return {
    state: shared,
    open: () => begin({ ...CLOSED, isOpen: true }),
    handleReopenIssue: (issue: ChildIssue) =>
      begin({ ...CLOSED, isOpen: true, description: issue.description, reopened: issue }),
    resetAdvisor: () => begin(CLOSED),
    describe: (description: string) => change({ description }),
    answer(text: string) {
      const { answers, index } = shared.get();
      change({ answers: answers.map((answer, place) => (place === index ? text : answer)) });
    },
    handleBack() {
      const { index } = shared.get();
      change(index > 0 ? { index: index - 1 } : { stage: "describe" });
    },
    handleGenerateQuestions,
    handleNext,
    handleSubmit,
  };
}

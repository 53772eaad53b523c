import { useEffect, useEffectEvent, useRef, useState } from "react";
import { askAI, NoAnswer } from "@/lib/ai/ask-ai";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child, ChildIssue } from "@/lib/app-state/types";
import { useAuth } from "@/lib/auth/auth-provider";
import { aboutChild } from "@/lib/children/about-child";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { planProgressKey } from "@/lib/plans/plan-store";
import { callProcedure } from "@/lib/server/call-procedure";
import { updateOwn } from "@/lib/store/own-data";
import { useSharedState } from "@/lib/store/shared-state";
import { showAlert } from "@/platform/alert";
import { archiveMissing, keepAndArchive } from "./archive";
import { type Consulting, createConsultation, type FinishedConsultation } from "./consultation";

const PROBLEMS: Record<Parameters<Consulting["tell"]>[0], Texts> = {
  noDescription: [
    "Beschrijf het probleem voordat u het indient.",
    "Describe the problem before submitting.",
    "يرجى وصف المشكلة قبل الإرسال.",
  ],
  noQuestion: ["Er is een fout opgetreden.", "An error occurred.", "حدث خطأ. يُرجى المحاولة مرة أخرى."],
  noPlan: [
    "Er is een fout opgetreden bij het genereren van het behandelplan. Probeer het opnieuw.",
    "An error occurred while generating the treatment plan. Please try again.",
    "حدث خطأ أثناء إعداد خطة العلاج. يُرجى المحاولة مرة أخرى.",
  ],
};

/** The consultation about a child on its screen. Leaving the screen ends one that has no plan yet. */
export function useConsultation(child: Child) {
  const { t, tx, language } = useTexts();
  const { user } = useAuth();
  const { state, addIssue, updateIssue } = useAppState();
  const [talk] = useState(createConsultation);
  const consultation = useSharedState(talk.state);

  useEffect(() => talk.resetAdvisor, [talk]);

  // A correction gives the child another id, perhaps while the plan is being written.
  const present = useRef(child);
  useEffect(() => {
    present.current = child;
  }, [child]);

  async function keepPlan({ reopened, description, treatmentPlan, analyticalQA }: FinishedConsultation) {
    const child = present.current;
    const now = new Date();
    const id = reopened?.id ?? newIssueId(now);
    const found = { treatmentPlan, analyticalQA };
    const keep = async () => {
      const moment = now.toISOString();
      if (!reopened)
        return addIssue({ id, childId: child.id, description, createdAt: moment, resolved: false, ...found });
      const changes = { ...found, updatedAt: moment };
      // An issue that was deleted during the talk comes back with its new plan.
      if (!(await updateIssue(id, changes))) await addIssue({ ...reopened, childId: child.id, ...changes });
      // What was ticked belongs to the plan that this one replaces.
      await updateOwn(user?.id ?? 0, planProgressKey(id), () => null);
    };
    await keepAndArchive({ id, description, ...found }, child, language, keep);
    if (user) tellOfPlan(child, description, reopened !== null);
  }

  function tell(problem: keyof typeof PROBLEMS, error?: unknown) {
    const reason = error instanceof NoAnswer ? error.reason : undefined;
    const words = typeof reason === "string" ? reason : reason && tx(...reason);
    showAlert(t("ui.error"), [tx(...PROBLEMS[problem]), words].filter(Boolean).join("\n\n"));
  }

  const consulting: Consulting = {
    ask: (question) => askAI("/api/advice/treatment", { ...aboutChild(child, state, language), ...question }, language),
    keepPlan,
    tell,
    limitReached: tx("Maximum vragen bereikt", "Maximum questions reached", "تم الوصول للحد الأقصى من الأسئلة"),
  };

  return {
    ...consultation,
    ...talk,
    handleGenerateQuestions: () => talk.handleGenerateQuestions(consulting),
    handleNext: () => talk.handleNext(consulting),
    handleSubmit: () => talk.handleSubmit(consulting),
  };
}

export type ConsultationOnScreen = ReturnType<typeof useConsultation>;

/** Archives the consultations of a child that an earlier try missed, while its screen is open. */
export function useArchiveCatchUp(child: Child | undefined, issues: ChildIssue[]) {
  const { language } = useTexts();
  const catchUp = useEffectEvent((isStopped: () => boolean) => {
    if (child) archiveMissing(child, issues, language, isStopped);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new issue sets it off too
  useEffect(() => {
    let stopped = false;
    catchUp(() => stopped);
    return () => {
      stopped = true;
    };
  }, [child?.id, issues.length]);
}

const newIssueId = (now: Date) => `${now.getTime()}${Math.random().toString(36).slice(2, 11)}`;

const NOTICE_LENGTH = 80;

/** Lets the server know of a plan; it gets by without. */
function tellOfPlan({ name, birthDate }: Child, description: string, isUpdate: boolean) {
  if (!name || !birthDate) return;
  const issueTitle = description.slice(0, NOTICE_LENGTH);
  const notice = { childName: name, childBirthDate: birthDate, issueTitle, isUpdate };
  callProcedure("profile.notifyTreatmentPlanUpdate", notice).catch(() => {});
}

import { router } from "expo-router";
import { useEffect, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { getFirstIncompleteOnboardingStep, isProfileComplete } from "@/lib/app-state/completeness";
import type { AppState, ParentProfile } from "@/lib/app-state/types";
import { useBusy } from "@/lib/async/use-jobs";
import { withTimeout } from "@/lib/async/with-timeout";
import { useTexts } from "@/lib/i18n/use-texts";
import { useOwnBack } from "@/lib/navigation/use-own-back";
import { useEdits } from "@/lib/questionnaire/use-edits";
import { trpc } from "@/lib/server/trpc";
import { showAlert } from "@/platform/alert";
import {
  type BasicData,
  type BasicField,
  type BasicProblem,
  basicDataOf,
  composeBasicData,
  findBasicProblem,
} from "./basic-data";
import { buildChild, type ChildEntry, findChildProblem, withoutKnown } from "./children";
import { type Place, placeOf } from "./place";

/** The server makes the public code from the birth date. It can do so later as well, so the user waits no longer than this. */
const PUBLIC_CODE_LIMIT_MS = 4000;

export type Step = "basic" | "gender" | "hasChildren" | "children";

type Form = BasicData & Place & Pick<ParentProfile, "gender" | "maritalStatus"> & { step: Step };

function formOf({ parentProfile, children }: AppState): Form {
  const unfinished = getFirstIncompleteOnboardingStep({ parentProfile, children });
  return {
    ...basicDataOf(parentProfile),
    ...placeOf(parentProfile),
    gender: parentProfile.gender,
    maritalStatus: parentProfile.maritalStatus,
    step: unfinished === "children" ? "hasChildren" : (unfinished ?? "basic"),
  };
}

const previousStep: Record<Step, Step | null> = {
  basic: null,
  gender: "basic",
  hasChildren: "gender",
  children: "hasChildren",
};

const REQUIRED = ["Verplicht", "Required", "مطلوب"] as const;
const NO_CHILD: ChildEntry = { name: "", birthDate: "" };

export type Onboarding = ReturnType<typeof useOnboarding>;

/** What the parent enters about the family, step by step; each step is saved as it is left. */
export function useOnboarding({ onProblem }: { onProblem: (field: BasicField) => void }) {
  const { state, loading, updateParentProfile, addChildren, completeOnboarding } = useAppState();
  const { t, tx } = useTexts();
  const { busy, run } = useBusy();
  const setMyGender = trpc.links.setMyGender.useMutation();
  const generateMyId = trpc.links.generateMyId.useMutation();

  // Until the user touches the form it also follows the stored record to another step: that may still be on its way.
  const [step, setStep] = useState<Step | null>(null);
  const isTouched = step !== null;
  const { form: entered, edit, clear } = useEdits(formOf(state));
  const form = { ...entered, step: step ?? entered.step };
  const [problem, setProblem] = useState<BasicProblem | null>(null);
  const [added, setAdded] = useState<ChildEntry[]>([]);
  const [pending, setPending] = useState(NO_CHILD);
  const children: ChildEntry[] = [...state.children, ...withoutKnown(added, state.children)];

  const change = ({ step: next, ...changes }: Partial<Form>) => {
    setStep(next ?? form.step);
    edit(changes);
    if (problem && problem.field in changes) setProblem(null);
  };

  const touch = () => isTouched || change({});
  /** A screen reader presses without a touch. */
  const submit = (job: () => Promise<void>) => {
    touch();
    return run(job);
  };

  const leaves = !loading && !isTouched && isProfileComplete(state);
  useEffect(() => {
    if (!leaves) return;
    console.log("[Onboarding] Data already exists (or onboarding already completed), skipping to main app");
    router.dismissTo("/(tabs)");
  }, [leaves]);

  const goBack = () => {
    const step = previousStep[form.step];
    if (step) change({ step });
  };
  useOwnBack(previousStep[form.step] !== null, goBack);

  const handleBasicSubmit = () =>
    submit(async () => {
      const found = findBasicProblem(form);
      setProblem(found);
      if (found) {
        onProblem(found.field);
        return showAlert(tx(...REQUIRED), tx(...found.message));
      }
      await updateParentProfile(composeBasicData(form));
      clear();
      change({ step: "gender" });
    });

  const handleGenderSubmit = () =>
    submit(async () => {
      const { gender, maritalStatus } = form;
      if (!gender) return showAlert(tx(...REQUIRED), tx("Kies uw geslacht", "Choose your gender", "اختر: أب أم أم"));
      if (!maritalStatus) return showAlert(tx(...REQUIRED), t("auth.error_status"));
      await updateParentProfile({ gender, maritalStatus });
      clear();
      change({ step: "hasChildren" });
    });

  const handleHasChildrenNo = () =>
    submit(async () => {
      await updateParentProfile({ hasNoChildren: true });
      await finishOnboarding();
    });

  function handleAddChildEntry() {
    const refusal = findChildProblem(pending, children);
    if (refusal) return showAlert(tx(...refusal.title), tx(...refusal.message));
    setAdded([...added, { ...pending, name: pending.name.trim() }]);
    setPending(NO_CHILD);
  }

  const handleChildrenSubmit = () =>
    submit(async () => {
      const entered = findChildProblem(pending, children) ? added : [...added, pending];
      const known = state.children;
      const fresh = withoutKnown(entered, known).map((child) => buildChild(child, form.firstName, known));
      if (fresh.length > 0) await addChildren(fresh);
      await finishOnboarding();
    });

  async function finishOnboarding() {
    await completeOnboarding();
    const { gender, birthDate } = form;
    if (gender === "man" || gender === "vrouw") setMyGender.mutate({ gender });
    try {
      await withTimeout(generateMyId.mutateAsync({ birthDate }), PUBLIC_CODE_LIMIT_MS);
    } catch (error) {
      console.warn("generateMyId failed (non-blocking):", error);
    }
    router.replace("/onboarding/parent-profile");
  }

  return {
    ready: !loading && !leaves,
    busy,
    form,
    change,
    touch,
    problem,
    children,
    isRemovable: (child: ChildEntry) => added.includes(child),
    removeChild: (child: ChildEntry) => setAdded(added.filter((other) => other !== child)),
    pending,
    setPending,
    goBack,
    handleBasicSubmit,
    handleGenderSubmit,
    handleHasChildrenYes: () => change({ step: "children" }),
    handleHasChildrenNo,
    handleAddChildEntry,
    handleChildrenSubmit,
  };
}

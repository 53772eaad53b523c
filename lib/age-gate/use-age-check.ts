/*
 * Keeps the typed birth date, and on submit turns it into a category that goes to the age gate's
 * setStatus. An unusable date gives "invalid" and changes no category; a failure to store gives
 * "unsaved".
 */
import { useState } from "react";
import { useBusy } from "@/lib/async/use-jobs";
import { useAgeGate } from "./age-gate-provider";
import { type BirthDate, classifyBirthDate } from "./age-status";

export type BirthDateTexts = Record<keyof BirthDate, string>;
export type AgeCheckProblem = "invalid" | "unsaved" | null;

/** The state of the age check. A birth date is only weighed here; nothing but the category is kept. */
export function useAgeCheck() {
  const { status, setStatus } = useAgeGate();
  const [texts, setTexts] = useState<BirthDateTexts>({ day: "", month: "", year: "" });
  const [correcting, setCorrecting] = useState(false);
  const { busy, run } = useBusy();
  const [problem, setProblem] = useState<AgeCheckProblem>(null);

  const submit = () =>
    run(async () => {
      const { day, month, year } = texts;
      const category = classifyBirthDate({ day: Number(day), month: Number(month), year: Number(year) });
      if (!day || !month || !year || !category) return setProblem("invalid");

      setProblem(null);
      try {
        await setStatus(category);
        // Reached only after the category is stored, so a failed save leaves a correction open for
        // another try.
        setCorrecting(false);
      } catch (error) {
        console.warn("[AgeGate] Could not save age status:", error);
        setProblem("unsaved");
      }
    });

  return {
    texts,
    type: (field: keyof BirthDate, text: string) => setTexts({ ...texts, [field]: text.replace(/[^0-9]/g, "") }),
    busy,
    problem,
    isMinor: status === "minor" && !correcting,
    // Lifts isMinor for this check only; the stored category stays until a new one is saved.
    correct: () => setCorrecting(true),
    submit,
  };
}

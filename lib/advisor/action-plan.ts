import type { ActionPlan } from "@/lib/app-state/types";
import type { Language } from "@/lib/i18n/tx";
import { parseActionPlanSteps } from "@/lib/plans/plan-steps";
import type { ChatSubject } from "./conversation";

const MARKERS = [
  ...["خطة عملية", "أهداف يومية", "الخطوة الأولى", "الخطوة الثانية"],
  ...["action plan", "daily goals", "step 1", "step 2"],
  ...["actieplan", "dagelijkse doelen", "stap 1", "stap 2"],
  ...["١.", "٢.", "٣.", "1.", "2.", "3."],
];

/** Whether an answer holds steps to take. Any numbered list counts. */
export function detectActionPlan(text: string): boolean {
  const lowerCase = text.toLowerCase();
  return MARKERS.some((marker) => lowerCase.includes(marker));
}

/** An answer as a plan to keep. */
export function planOf(reply: string, subject: ChatSubject | null, language: Language): ActionPlan {
  const savedAt = new Date();
  return {
    id: `plan_${savedAt.getTime()}`,
    content: reply,
    phases: parseActionPlanSteps(reply, language),
    childId: subject?.id,
    childName: subject?.name,
    savedAt: savedAt.toISOString(),
    startDate: savedAt.toISOString(),
    language,
    completedSteps: [],
  };
}

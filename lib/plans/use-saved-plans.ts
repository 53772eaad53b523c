import { useAppState } from "@/lib/app-state/app-provider";
import { useStored } from "@/lib/store/use-stored";
import { ACTION_PLANS_KEY } from "./plan-store";
import { childPlansKey, parsePlans, removeSavedPlan } from "./saved-plans";

/** Every saved plan of the signed-in account, oldest first, also after every change. */
export const useSavedPlans = () => useStored(ACTION_PLANS_KEY, parsePlans) ?? [];

/** The plans that were saved for a child by hand; where none were, all that the advisor made about it. */
export function useChildPlans(childId: string) {
  const all = useSavedPlans();
  const byHand = useStored(childPlansKey(childId), parsePlans);
  if (byHand === undefined) return [];
  return byHand ?? all.filter((plan) => plan.childId === childId);
}

/** Deletes a saved plan from this phone and from the family's record, and so from its other phones. Never fails. */
export function useRemovePlan() {
  const { removeActionPlan } = useAppState();
  return (planId: string, childId?: string) =>
    Promise.all([removeSavedPlan(planId, childId), removeActionPlan(planId)]).then(
      () => {},
      (error) => console.error("Error removing plan:", error),
    );
}

import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { belongsTo } from "@/lib/store/own-records";
import { parseList } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { ACTION_PLANS_KEY } from "./plan-store";
import { childPlansKey, type KeptPlan, removeSavedPlan } from "./saved-plans";

const parsePlans = parseList<KeptPlan>;

/** Every saved plan of the signed-in account, oldest first, also after every change. */
export function useSavedPlans() {
  const { user } = useAuth();
  return (useStored(ACTION_PLANS_KEY, parsePlans) ?? []).filter(belongsTo(user?.id));
}

const parseChildPlans = (text: string | null) => (text ? parsePlans(text) : null);

/** The plans that were saved for a child by hand; where this account saved none, all that its advisor made about it. */
export function useChildPlans(childId: string) {
  const { user } = useAuth();
  const all = useSavedPlans();
  const byHand = useStored(childPlansKey(childId), parseChildPlans);
  if (byHand === undefined) return [];
  const own = byHand?.filter(belongsTo(user?.id));
  // What only the other parent saved hides nothing.
  const isOwn = own && (own.length > 0 || byHand?.length === 0);
  return isOwn ? own : all.filter((plan) => plan.childId === childId);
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

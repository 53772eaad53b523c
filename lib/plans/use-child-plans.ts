import type { ActionPlan } from "@/lib/app-state/types";
import { useAuth } from "@/lib/auth/auth-provider";
import { belongsTo } from "@/lib/store/own-records";
import { parseStored } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { ACTION_PLANS_KEY } from "./plan-store";
import { childPlansKey, type KeptPlan } from "./saved-plans";

function parsePlans(text: string | null): KeptPlan[] | null {
  const plans = parseStored<KeptPlan[]>(text);
  return text && Array.isArray(plans) ? plans : null;
}

/** The plans that were saved for a child by hand; where none ever were, all that the advisor saved about it. */
export function useChildPlans(childId: string): ActionPlan[] {
  const { user } = useAuth();
  const byHand = useStored(childPlansKey(childId), parsePlans);
  const all = useStored(ACTION_PLANS_KEY, parsePlans);
  if (byHand === undefined) return [];
  const plans = byHand ?? (all ?? []).filter((plan) => plan.childId === childId);
  return plans.filter(belongsTo(user?.id));
}

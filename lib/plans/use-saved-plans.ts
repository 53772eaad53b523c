import { useAuth } from "@/lib/auth/auth-provider";
import { belongsTo } from "@/lib/store/own-records";
import { parseList } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { ACTION_PLANS_KEY } from "./plan-store";
import type { KeptPlan } from "./saved-plans";

const parsePlans = parseList<KeptPlan>;

/** Every saved plan of the signed-in account, oldest first, also after every change. */
export function useSavedPlans() {
  const { user } = useAuth();
  return (useStored(ACTION_PLANS_KEY, parsePlans) ?? []).filter(belongsTo(user?.id));
}

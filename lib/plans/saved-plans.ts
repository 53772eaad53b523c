import { findChild } from "@/lib/app-state/child-ids";
import type { ActionPlan, Child } from "@/lib/app-state/types";
import { getUserInfo } from "@/lib/session/session-store";
import { belongsTo } from "@/lib/store/own-records";
import { getItem, updateItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import { ACTION_PLANS_KEY, withPlanStore } from "./plan-store";

/** An answer of the advisor is as private as the talk: each account on the phone finds its own plans only. */
export type KeptPlan = ActionPlan & { accountId?: number };

/** The plans that were saved by hand for a child, or for "spouse" or "general". */
export const childPlansKey = (childId: string) => `@child_plans_${childId}` as const;

// A list that can't be read isn't written over: these fail.
const parsePlans = (text: string | null): KeptPlan[] => (text ? JSON.parse(text) : []);

async function readOwnPlans(key: StoreKey): Promise<ActionPlan[] | null> {
  const text = await getItem(key);
  const user = await getUserInfo();
  return text ? parsePlans(text).filter(belongsTo(user?.id)) : null;
}

const changePlans = (key: StoreKey, change: (plans: KeptPlan[]) => KeptPlan[]) =>
  withPlanStore(() =>
    updateItem(key, (text) => {
      const plans = change(parsePlans(text));
      return text || plans.length > 0 ? JSON.stringify(plans) : null;
    }),
  );

/** Every saved plan of the signed-in account, oldest first. Fails when the list can't be read. */
export const readSavedPlans = async () => (await readOwnPlans(ACTION_PLANS_KEY)) ?? [];

/** Those that were saved by hand for a child; null when none ever were. */
export const readChildPlans = (childId: string) => readOwnPlans(childPlansKey(childId));

/** Keeps a plan; `childId` puts it on that child's own list too. */
export async function addSavedPlan(accountId: number | undefined, plan: ActionPlan, childId?: string) {
  const add = (plans: KeptPlan[]) => [...plans, { ...plan, accountId }];
  await changePlans(ACTION_PLANS_KEY, add);
  if (childId) await changePlans(childPlansKey(childId), add);
}

/** Its ticks stay, in case it comes back. */
export async function removeSavedPlan(planId: string, childId?: string) {
  const remove = (plans: KeptPlan[]) => plans.filter(({ id }) => id !== planId);
  if (childId) await changePlans(childPlansKey(childId), remove);
  await changePlans(ACTION_PLANS_KEY, remove);
}

/** For an account's children whose ids change: old ids and new ones. */
export const moveChildPlans = (newIds: Record<string, string>, accountId: number | undefined) =>
  withPlanStore(async () => {
    const isOwn = belongsTo(accountId);
    const moved = (plan: KeptPlan): KeptPlan =>
      isOwn(plan) && plan.childId && newIds[plan.childId] ? { ...plan, childId: newIds[plan.childId] } : plan;
    await updateItem(ACTION_PLANS_KEY, (text) => text && JSON.stringify(parsePlans(text).map(moved)));

    // Two children may have swapped their ids, so all lists are read first.
    const moves = Object.entries(newIds);
    const lists = new Map<string, KeptPlan[] | null>();
    for (const id of moves.flat()) {
      const text = await getItem(childPlansKey(id));
      lists.set(id, text ? parsePlans(text) : null);
    }
    for (const [id, plans] of lists) {
      const staying = newIds[id] ? plans?.filter((plan) => !isOwn(plan)) : plans;
      const arriving = moves.flatMap(([was, is]) => (is === id ? (lists.get(was) ?? []).filter(isOwn).map(moved) : []));
      const all = [...(staying ?? []), ...arriving];
      await updateItem(childPlansKey(id), () => (all.length > 0 ? JSON.stringify(all) : null));
    }
  });

/** Whom a plan is about, by the present name: a child may have been corrected since. */
export const planSubject = ({ childId, childName }: ActionPlan, children: Child[]) =>
  findChild(children, childId)?.name || childName;

/** How many of a plan's tasks are done: as they were last shown, before that by the steps it was saved with. */
export function planProgress({ progressDone = 0, progressTotal = 0, phases, completedSteps }: ActionPlan) {
  if (progressTotal > 0) return { done: progressDone, total: progressTotal };
  const steps = (phases ?? []).flatMap((phase) => phase.steps ?? []);
  return { done: completedSteps?.length ?? 0, total: steps.length };
}

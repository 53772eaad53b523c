import { useRef, useState } from "react";
import { createSerialQueue } from "@/lib/async/serial";
import { trpc } from "@/lib/server/trpc";
import { listOf } from "./values";

/** Whatever else a goal carries goes back with it. */
export type PlanGoal = { text: string; completed: boolean; [more: string]: unknown };

type Plan = { id: number; goals?: PlanGoal[] | string };

/**
 * A plan's goals, to tick off. Each call sends the whole list, so the ticks go out one after another, and each builds on
 * the plan as it stands by then: after the one before it, and after what another phone has ticked.
 */
export function usePlanGoals(plan: Plan, reload: () => Promise<{ data?: Plan | null }>) {
  const { getPlan } = trpc.useUtils().specialist;
  const { mutateAsync } = trpc.specialist.updatePlan.useMutation();
  const [inTurn] = useState(createSerialQueue);
  const underWay = useRef(new Map<number, boolean>());
  const planId = plan.id;
  const goals = listOf<PlanGoal>(plan.goals);

  async function send(place: number, completed: boolean) {
    const latest = (await reload()).data ?? plan;
    const next = listOf<PlanGoal>(latest.goals).map((goal, other) => (other === place ? { ...goal, completed } : goal));
    await mutateAsync({ planId, goals: next });
    // Known from here on, also when the plan can't be loaded again.
    getPlan.setData({ planId }, (kept) => kept && { ...kept, goals: next });
  }

  async function toggle(place: number) {
    const completed = !(underWay.current.get(place) ?? goals[place].completed);
    underWay.current.set(place, completed);
    await inTurn(() => send(place, completed)).catch(() => {});
    if (underWay.current.get(place) === completed) underWay.current.delete(place);
    if (underWay.current.size === 0) await reload();
  }

  return { goals, toggle };
}

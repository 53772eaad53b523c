import { useRef, useState } from "react";
import { createSerialQueue } from "@/lib/async/serial";
import { trpc } from "@/lib/server/trpc";
import { listOf } from "./values";

/** Whatever else a goal carries goes back with it. */
export type PlanGoal = { text: string; completed: boolean; [more: string]: unknown };

type Plan = { id: number; goals?: PlanGoal[] | string; updatedAt?: string };

/**
 * A plan's goals, to tick off. Each call sends the whole list, so the next one builds on what was sent last, and they
 * go out one after another, until the plan has been loaded again.
 */
export function usePlanGoals(plan: Plan | null | undefined, reload: () => Promise<unknown>) {
  const { mutateAsync } = trpc.specialist.updatePlan.useMutation();
  const [inTurn] = useState(createSerialQueue);
  const sent = useRef<PlanGoal[] | null>(null);
  const goals = listOf<PlanGoal>(plan?.goals);

  async function toggle(place: number) {
    if (!plan) return;
    const next = (sent.current ?? goals).map((goal, other) =>
      other === place ? { ...goal, completed: !goal.completed } : goal,
    );
    sent.current = next;
    await inTurn(() => mutateAsync({ planId: plan.id, goals: next }).catch(() => null));
    // Another tick came meanwhile, and loads the plan after its own answer.
    if (sent.current !== next) return;
    await reload().catch(() => {});
    if (sent.current === next) sent.current = null;
  }

  return { goals, toggle };
}

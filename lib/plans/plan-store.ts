import type { ActionPlan } from "@/lib/app-state/types";
import { createSerialQueue } from "@/lib/async/serial";
import { parseStored } from "@/lib/store/records";
import { signatureHash } from "@/lib/store/text-hash";
import { updateItem } from "@/platform/store";

/** Every saved plan, oldest first. */
export const ACTION_PLANS_KEY = "@advisor_action_plans";

/** Where the ticked tasks of a plan are kept: a list of keys, in the order in which they were ticked. */
export const planProgressKey = (id: string) => `@treatment_tasks_${id}` as const;

/**
 * Runs one piece of work on the saved plans after another, so that none writes over what another just wrote.
 * Work that waits here for more work of the same kind would wait for ever.
 */
export const withPlanStore = createSerialQueue();

/** Keeps a plan's counts beside it, so that lists needn't read its text. Says whether that changed anything. */
export const cachePlanProgress = (planId: string, progressDone: number, progressTotal: number): Promise<boolean> =>
  withPlanStore(async () => {
    let changed = false;
    await updateItem(ACTION_PLANS_KEY, (text) => {
      // A list that can't be read isn't written over: the call fails.
      const plans: ActionPlan[] = text ? JSON.parse(text) : [];
      const plan = plans.find(({ id }) => id === planId);
      changed = plan !== undefined && (plan.progressDone !== progressDone || plan.progressTotal !== progressTotal);
      if (!changed) return text;
      return JSON.stringify(plans.map((each) => (each === plan ? { ...plan, progressDone, progressTotal } : each)));
    });
    return changed;
  });

/** How many tasks the stored text of a plan's progress ticks. */
export function completedTaskCount(storedValue: string | null | undefined): number {
  const keys = parseStored<unknown>(storedValue ?? null);
  return Array.isArray(keys) ? keys.length : 0;
}

/** A short text that changes when a count does, whatever the order of the entries. */
export function progressSignature(entries: readonly { issueId: string; completed: number }[]): string {
  const text = entries
    .map(({ issueId, completed }) => `${issueId}:${completed}`)
    .sort()
    .join();
  return `p${(signatureHash(text) >>> 0).toString(36)}`;
}

/*
 * Keeps the ticks of a plan under one stored key that usePlanTicks both reads and rewrites. Either
 * way the list first passes through migrateLegacyTaskKeys, so callers compare tasks with migrated
 * keys only.
 */
import { parseStored, updateList } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { planProgressKey } from "./plan-store";
import { migrateLegacyTaskKeys } from "./plan-text";

function parseTicks(text: string | null): string[] {
  const keys = parseStored<unknown>(text);
  return Array.isArray(keys) ? keys : [];
}

/** The ticked tasks of a plan, wherever they are ticked; undefined until they have been read. */
export function usePlanTicks(planId: string, canonicalText: string) {
  const stored = useStored(planProgressKey(planId), parseTicks);
  const ticked = stored && migrateLegacyTaskKeys(stored, canonicalText);

  async function tick(task: string, isDone: boolean) {
    try {
      await updateList<string>(planProgressKey(planId), (list) => {
        // Removing the task first keeps it from standing in the list twice when it is ticked
        // again.
        const others = migrateLegacyTaskKeys(list, canonicalText).filter((key) => key !== task);
        return isDone ? [...others, task] : others;
      });
    } catch (error) {
      console.error("Failed to store a ticked task:", error);
    }
  }

  return { ticked, tick };
}

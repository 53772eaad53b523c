import { getAllKeys, getItem, removeItem, setItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";

/** The child's id, and then what else tells its plans apart: the language, the year, the week and what they rest on. */
const WEEK_PLAN_KEY = /^weekplan_(.+)_(nl|en|ar)_([^_]*_w\d+_.*)$/s;

/** Moves the stored week plans of children whose ids change: old ids and new ones. */
export async function moveWeekPlans(newIds: Record<string, string>) {
  const moves: { was: StoreKey; is: StoreKey; plan: string | null }[] = [];
  for (const was of await getAllKeys()) {
    const [, childId, language, rest] = WEEK_PLAN_KEY.exec(was) ?? [];
    const newId = newIds[childId];
    if (newId) moves.push({ was, is: `weekplan_${newId}_${language}_${rest}`, plan: await getItem(was) });
  }
  for (const { is, plan } of moves) if (plan !== null) await setItem(is, plan);
  for (const { was } of moves) if (!moves.some(({ is }) => is === was)) await removeItem(was);
}

import { findChild } from "@/lib/app-state/child-ids";
import { loadAppState } from "@/lib/app-state/device-store";
import type { ActionPlan } from "@/lib/app-state/types";
import { oldestFirst } from "@/lib/children/order";
import { type Language, tx } from "@/lib/i18n/tx";
import { planProgressKey } from "@/lib/plans/plan-store";
import { canonicalPlanText, cleanTreatmentText, displayBlocks, migrateLegacyTaskKeys } from "@/lib/plans/plan-text";
import { planSubject, readSavedPlans } from "@/lib/plans/saved-plans";
import { getUserInfo } from "@/lib/session/session-store";
import { readList, readRecord, writeRecord } from "@/lib/store/records";
import { getItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import { GOAL_TICKS_KEY } from "./goal-ticks";
import { goalTexts } from "./texts";
import { countGoals, currentWeekOf, findKeptWeek } from "./week-goals";

const SHOWN_CHILD_KEY = "@weekly_child";

/** Reminders and widgets show a goal for the child that the weekly tab showed last. */
export const followChild = (childId: string) => writeRecord(SHOWN_CHILD_KEY, { childId });

/** Another one each day of the week. */
const ofToday = <T>(list: T[]): T | undefined => list[new Date().getDay() % list.length];

/** A task of the newest plan that has one open, else a goal of the week's programme; null without either. */
export async function getCurrentGoalText(language: Language): Promise<string | null> {
  try {
    return (await planTaskOfToday(language)) ?? (await weeklyGoalOfToday(language))?.text ?? null;
  } catch (error) {
    console.warn("Error getting current goal text:", error);
    return null;
  }
}

async function planTaskOfToday(language: Language): Promise<string | null> {
  const plans = await readSavedPlans();
  const { children } = await loadAppState((await getUserInfo())?.id ?? null);
  for (const plan of plans.reverse()) {
    const task = ofToday(await openTasksOf(plan, language));
    if (!task) continue;
    const name = planSubject(plan, children);
    return name ? `${tx(language, `Voor ${name}`, `For ${name}`, `ل${name}`)}: ${task}` : task;
  }
  return null;
}

async function openTasksOf({ id, content }: ActionPlan, language: Language): Promise<string[]> {
  if (!content) return [];
  const canonical = canonicalPlanText(content);
  const done = migrateLegacyTaskKeys(await readOrEmpty<string>(planProgressKey(id)), canonical);
  return displayBlocks(cleanTreatmentText(content, language), canonical)
    .filter(({ type, key = "" }) => type === "task" && !done.includes(key))
    .map(({ text = "" }) => text);
}

/**
 * Today's goal of the week in which the child is now, and how many of that week's are done; null while the phone doesn't
 * hold the programme of that week.
 */
export async function weeklyGoalOfToday(language: Language) {
  const { children } = await loadAppState((await getUserInfo())?.id ?? null);
  const followed = await readRecord<{ childId: string }>(SHOWN_CHILD_KEY);
  const child = findChild(children, followed?.childId) ?? oldestFirst(children)[0];
  if (!child) return null;
  const place = currentWeekOf(child);
  const week = await findKeptWeek(place);
  const record = ofToday(week?.goals ?? []);
  if (!week || !record) return null;
  const { goal, method, type } = goalTexts(record, language);
  return { text: goal || method, type, count: countGoals(week, place, await readList<string>(GOAL_TICKS_KEY)) };
}

/** Fails for a text that can't be read: what it held is unknown, not nothing. */
async function readOrEmpty<T>(key: StoreKey): Promise<T[]> {
  const list = JSON.parse((await getItem(key)) || "[]");
  return Array.isArray(list) ? list : [];
}

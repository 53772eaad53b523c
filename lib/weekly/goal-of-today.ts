import { loadAppState } from "@/lib/app-state/device-store";
import type { ActionPlan } from "@/lib/app-state/types";
import { type Language, tx } from "@/lib/i18n/tx";
import { planProgressKey } from "@/lib/plans/plan-store";
import { canonicalPlanText, cleanTreatmentText, displayBlocks, migrateLegacyTaskKeys } from "@/lib/plans/plan-text";
import { planSubject, readSavedPlans } from "@/lib/plans/saved-plans";
import { getUserInfo } from "@/lib/session/session-store";
import { writeRecord } from "@/lib/store/records";
import { getItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";

/** This week's goals of a child, for reminders and widgets. */
const WEEKLY_GOALS_CACHE_KEY = "@weekly_goals_cache";

/** A goal of the present week; the explanation may be empty. */
export type CachedWeeklyGoal = { title: string; explanation: string };

/** Keeps the week's goals where reminders and widgets find them. Never fails. */
export const cacheWeeklyGoalsForNotification = (goals: CachedWeeklyGoal[]) =>
  writeRecord(WEEKLY_GOALS_CACHE_KEY, goals).catch(() => {});

/** Another one each day of the week. */
const ofToday = <T>(list: T[]): T | undefined => list[new Date().getDay() % list.length];

/** A task of the newest plan that has one open, else a goal of the week's programme; null without either. */
export async function getCurrentGoalText(language: Language): Promise<string | null> {
  try {
    return (await planTaskOfToday(language)) ?? (await weeklyGoalOfToday());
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

/** Another goal of the week each day; null without any. */
export async function weeklyGoalOfToday(): Promise<string | null> {
  const goal = ofToday(await readOrEmpty<CachedWeeklyGoal>(WEEKLY_GOALS_CACHE_KEY));
  return goal?.title || goal?.explanation || null;
}

/** Fails for a text that can't be read: what it held is unknown, not nothing. */
async function readOrEmpty<T>(key: StoreKey): Promise<T[]> {
  const list = JSON.parse((await getItem(key)) || "[]");
  return Array.isArray(list) ? list : [];
}

import { DAY_MS } from "@/constants/time";
import { askAI, NoAnswer } from "@/lib/ai/ask-ai";
import type { Kept } from "@/lib/ai/use-answer";
import type { Asker } from "@/lib/ai/use-asker";
import type { Child, ChildIssue } from "@/lib/app-state/types";
import { aboutChild } from "@/lib/children/about-child";
import { getYearKey } from "@/lib/children/age";
import { completedTaskCount, planProgressKey, progressSignature } from "@/lib/plans/plan-store";
import { readOwnRecord, writeOwnRecord } from "@/lib/store/own-records";
import { signatureHash } from "@/lib/store/text-hash";
import { getAllKeys, getItem, removeItem } from "@/platform/store";
import { currentWeekOf } from "./week-goals";

type WeekPlanCacheEntry = { plan: string; timestamp: number };
type IssueCompletion = { issueId: string; completed: number };

const FRESH_MS = 7 * DAY_MS;
const MOST_ISSUES = 5;

export const openIssuesOf = (issues: ChildIssue[], childId: string) =>
  issues.filter((issue) => issue.childId === childId && !issue.resolved);

/** A short text that changes when an issue comes, goes or is diagnosed anew. */
export function issuesSignature(issues: Pick<ChildIssue, "id" | "createdAt" | "updatedAt">[]): string {
  if (issues.length === 0) return "none";
  const stamps = issues.map(({ id, createdAt, updatedAt }) => `${id}:${updatedAt || createdAt || ""}`);
  return Math.abs(signatureHash(stamps.sort().join("|"))).toString(36);
}

export const weekPlanCachePrefix = (childId: string, lang: string, week: number, yearKey: string) =>
  `weekplan_${childId}_${lang}_${yearKey}_w${week}_` as const;

export type PlanRequest = Asker & { child: Child };

/** Under which key the plan of the child's current week is kept; another one once its issues or their tasks change. */
async function placeOf({ child, state, language, now }: PlanRequest) {
  const { year, week } = currentWeekOf(child, now);
  const issues = openIssuesOf(state.issues, child.id);
  const completions = await readCompletions(issues);
  const prefix = weekPlanCachePrefix(child.id, language, week, getYearKey(year));
  const key = `${prefix}${issuesSignature(issues)}_${progressSignature(completions)}` as const;
  return { prefix, key, issues, completions };
}

/** The kept plan of a child's current week, which counts for seven days, and until its issues or their tasks change. */
export async function readWeekPlan(request: PlanRequest): Promise<Kept<string> | null> {
  const { prefix, key } = await placeOf(request);
  for (const each of [key, ...(await findOthers(prefix, key))]) {
    const kept = await readOwnRecord<WeekPlanCacheEntry>(each, request.userId ?? 0);
    const isFresh = each === key && request.now.getTime() - (kept?.timestamp ?? 0) < FRESH_MS;
    if (kept?.plan) return { answer: kept.plan, isFresh };
  }
  return null;
}

/** Asks the server's AI for a new one, and keeps it. Fails when none came; then nothing kept is lost. */
export async function fetchWeekPlan(request: PlanRequest): Promise<string> {
  const { child, state, language, userId = 0, now } = request;
  const { prefix, key, issues, completions } = await placeOf(request);
  const question = { ...aboutChild(child, state, language, now), recentIssues: summaryOf(issues, completions) };
  const { plan } = await askAI("/api/advice/weekplan", question, language);
  if (typeof plan !== "string" || !plan.trim()) throw new NoAnswer();
  const entry: WeekPlanCacheEntry = { plan, timestamp: now.getTime() };
  await keepInPlaceOfOthers(prefix, key, () => writeOwnRecord(key, userId, entry));
  return plan;
}

const readCompletions = (issues: ChildIssue[]): Promise<IssueCompletion[]> =>
  Promise.all(
    issues.map(async ({ id }) => ({ issueId: id, completed: completedTaskCount(await getItem(planProgressKey(id))) })),
  ).catch(() => []);

const summaryOf = (issues: ChildIssue[], completions: IssueCompletion[]) =>
  issues.slice(-MOST_ISSUES).map(({ id, description, treatmentPlan, childId, analyticalQA }) => ({
    description,
    treatmentPlan: treatmentPlan ?? "",
    childId,
    analyticalQA: analyticalQA ?? [],
    completedTasks: completions.find(({ issueId }) => issueId === id)?.completed ?? 0,
  }));

/** The other plans of that week. */
const findOthers = async (prefix: string, key: string) =>
  // Week 1 and week 12 begin alike but for the last "_".
  (await getAllKeys()).filter((other) => other !== key && `${other}_`.startsWith(prefix));

/** A plan that can't be kept is still shown. */
async function keepInPlaceOfOthers(prefix: string, key: string, keep: () => Promise<void>) {
  try {
    await keep();
    await Promise.all((await findOthers(prefix, key)).map(removeItem));
  } catch (error) {
    console.error("Failed to keep a week plan:", error);
  }
}

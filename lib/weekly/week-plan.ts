import { DAY_MS } from "@/constants/time";
import type { AppState, Child, ChildIssue } from "@/lib/app-state/types";
import { AdviceError, aboutChild, askAdvice } from "@/lib/children/advice-request";
import { getYearKey } from "@/lib/children/age";
import type { Language } from "@/lib/i18n/tx";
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
  `weekplan_${childId}_${lang}_${yearKey}_w${week}_`;

export const getWeekPlanCacheKey = (childId: string, lang: string, week: number, yearKey: string, signatures: string) =>
  weekPlanCachePrefix(childId, lang, week, yearKey) + signatures;

export type PlanRequest = { child: Child; state: AppState; language: Language; accountId: number; now?: Date };

/** Without a `failure` the plan is this week's; with one it is what the phone still had, if anything. */
export type ObtainedPlan = { plan: string | null; failure?: AdviceError };

/**
 * The plan of a child's current week: the kept one for a week, unless something changed in the child's issues or their
 * tasks, else a new one of the server. `renew` asks for a new one anyway. Nothing kept is lost before that has come.
 */
export async function obtainWeekPlan(request: PlanRequest, { renew = false } = {}): Promise<ObtainedPlan> {
  const { child, state, language, accountId, now = new Date() } = request;
  const { year, week } = currentWeekOf(child, now);
  const issues = openIssuesOf(state.issues, child.id);
  const completions = await readCompletions(issues);

  const prefix = weekPlanCachePrefix(child.id, language, week, getYearKey(year));
  const key = `${prefix}${issuesSignature(issues)}_${progressSignature(completions)}`;
  const kept = await readOwnRecord<WeekPlanCacheEntry>(key, accountId).catch(() => null);
  if (!renew && kept?.plan && now.getTime() - kept.timestamp < FRESH_MS) return { plan: kept.plan };

  try {
    const { plan } = await askAdvice(
      "/api/advice/weekplan",
      { ...aboutChild(child, state, language, now), recentIssues: summaryOf(issues, completions) },
      language,
    );
    if (typeof plan !== "string" || !plan.trim()) throw new AdviceError();
    const entry: WeekPlanCacheEntry = { plan, timestamp: now.getTime() };
    await keepInPlaceOfOthers(prefix, key, () => writeOwnRecord(key, accountId, entry));
    return { plan };
  } catch (failure) {
    return { plan: kept?.plan || null, failure: failure instanceof AdviceError ? failure : new AdviceError() };
  }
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

/** A plan that can't be kept is still shown. */
async function keepInPlaceOfOthers(prefix: string, key: string, keep: () => Promise<void>) {
  try {
    await keep();
    // Week 1 and week 12 begin alike but for the last "_".
    const others = (await getAllKeys()).filter((other) => other !== key && `${other}_`.startsWith(prefix));
    await Promise.all(others.map(removeItem));
  } catch (error) {
    console.error("Failed to keep a week plan:", error);
  }
}

import { NoAnswer } from "@/lib/ai/ask-ai";
import { useAnswer } from "@/lib/ai/use-answer";
import { useAsker } from "@/lib/ai/use-asker";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useUtcToday } from "@/lib/calendar/use-today";
import { useTexts } from "@/lib/i18n/use-texts";
import { currentWeekOf } from "./week-goals";
import { fetchWeekPlan, issuesSignature, openIssuesOf, readWeekPlan } from "./week-plan";

/** The plan of a child's current week, and of the child's open issues. */
export function useWeekPlan(child: Child) {
  const { state } = useAppState();
  const { language } = useTexts();
  const asker = useAsker();
  const { year, week, hasBirthDate } = currentWeekOf(child, new Date(useUtcToday()));
  const issues = openIssuesOf(state.issues, child.id);

  const { answer, failure, loading, refresh } = useAnswer({
    about: child.id,
    version: [language, year, week, issuesSignature(issues)].join(),
    isDue: hasBirthDate,
    read: () => readWeekPlan({ ...asker(), child }),
    ask: () => fetchWeekPlan({ ...asker(), child }),
  });

  return {
    year,
    week,
    hasBirthDate,
    issues,
    plan: answer ?? null,
    failed: failure !== undefined,
    /** Why there is no plan, where the user can do something about it. */
    reason: failure instanceof NoAnswer ? failure.reason : undefined,
    loading: hasBirthDate && answer === undefined && failure === undefined,
    refreshing: loading,
    refresh,
  };
}

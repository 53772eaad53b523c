import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useBusy } from "@/lib/async/use-jobs";
import { useAuth } from "@/lib/auth/auth-provider";
import type { AdviceError } from "@/lib/children/advice-request";
import { useI18n } from "@/lib/i18n/i18n-provider";
import { currentWeekOf } from "./week-goals";
import { issuesSignature, obtainWeekPlan, openIssuesOf } from "./week-plan";

type Shown = {
  plan: string | null;
  /** Another one with each plan that comes. */
  version: number;
  failure?: AdviceError;
};

/** The plan of a child's current week, and of the child's open issues. */
export function useWeekPlan(child: Child) {
  const { state } = useAppState();
  const { user } = useAuth();
  const { language } = useI18n();
  const { busy, run } = useBusy();
  const [shown, setShown] = useState<Shown | null>(null);
  const lastAttempt = useRef(0);

  const { year, week, hasBirthDate } = currentWeekOf(child);
  const issues = openIssuesOf(state.issues, child.id);
  const signature = issuesSignature(issues);

  async function load(renew: boolean) {
    const attempt = ++lastAttempt.current;
    const request = { child, state, language, accountId: user?.id ?? 0 };
    const { plan, failure } = await obtainWeekPlan(request, { renew });
    // An answer to an earlier question is kept on the phone, but no longer shown.
    if (attempt !== lastAttempt.current) return;
    setShown((before) => ({
      plan: plan ?? before?.plan ?? null,
      version: (before?.version ?? 0) + (failure ? 0 : 1),
      failure,
    }));
  }

  const loadAnew = useEffectEvent(() => load(false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these makes another plan
  useEffect(() => {
    if (hasBirthDate) loadAnew();
  }, [hasBirthDate, year, week, signature, language]);

  return {
    year,
    week,
    hasBirthDate,
    issues,
    plan: shown?.plan ?? null,
    version: shown?.version ?? 0,
    failure: shown?.failure,
    loading: hasBirthDate && !shown,
    refreshing: busy,
    refresh: () => run(() => load(true)),
  };
}

import { useEffect, useState } from "react";
import { createSharedRun } from "@/lib/async/serial";
import { useInView } from "@/lib/async/use-in-view";
import { readStoredLanguage } from "@/lib/i18n/choices";
import type { Language } from "@/lib/i18n/tx";
import { type Preferences, usePreferences } from "@/lib/store/preferences";
import { useSharedState } from "@/lib/store/shared-state";
import { getPermission } from "@/platform/permissions";
import { recount, requestNotificationPermissions, scheduledCount } from "./initialize";

export type Planning = ReturnType<typeof usePlanning>;
export type Scheduler = (language: Language) => Promise<unknown>;

const runs = new Map<Scheduler, () => Promise<unknown>>();

/** Quick changes share a run: each takes its notifications back first, and whoever closes the app then misses some. */
function runOf(schedule: Scheduler) {
  const run = runs.get(schedule) ?? createSharedRun(async () => schedule(await readStoredLanguage()));
  runs.set(schedule, run);
  return run;
}

/** What is planned, and whether the user lets it come. */
export function usePlanning() {
  const count = useSharedState(scheduledCount);
  const [isDenied, setDenied] = useState(false);
  const isInView = useInView();

  useEffect(() => {
    if (!isInView) return;
    recount().catch(() => {});
    getPermission("notifications").then(
      (permission) => setDenied(permission === "denied"),
      () => {},
    );
  }, [isInView]);

  /** Asks for the right to notify, unless it is there. */
  async function ask(): Promise<boolean> {
    const isAllowed = await requestNotificationPermissions();
    setDenied(!isAllowed);
    return isAllowed;
  }

  return { count, isDenied, ask };
}

export async function renew(schedule: Scheduler) {
  await runOf(schedule)();
  await recount();
}

/** Settings, and a way to change them that plans anew what follows them. What can't be planned now stays chosen. */
export function usePlannedPreferences<T>(preferences: Preferences<T>, schedule: Scheduler, planning: Planning) {
  const chosen = usePreferences(preferences) ?? preferences.parse(null);

  /** Switching something on asks for the right to notify. */
  async function change(changes: Partial<T>, { asks = false } = {}) {
    const plan = async () => {
      if (!asks || (await planning.ask())) await renew(schedule);
    };
    await preferences
      .change(changes)
      .then(plan)
      .catch((error) => console.warn("[Notifications] A change of the settings is not planned yet:", error));
  }
  return [chosen, change] as const;
}

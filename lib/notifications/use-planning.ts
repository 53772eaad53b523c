import { useEffect, useState } from "react";
import { useInView } from "@/lib/async/use-in-view";
import type { Language } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { type Preferences, usePreferences } from "@/lib/store/preferences";
import { useSharedState } from "@/lib/store/shared-state";
import { getPermission } from "@/platform/permissions";
import { recount, requestNotificationPermissions, scheduledCount } from "./initialize";

export type Planning = ReturnType<typeof usePlanning>;
export type Scheduler = (language: Language) => Promise<unknown>;

/** What is planned, and whether the user lets it come. */
export function usePlanning() {
  const { language } = useTexts();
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

  async function renew(schedule: Scheduler) {
    await schedule(language);
    await recount();
  }

  return { count, isDenied, ask, renew };
}

/** Settings, and a way to change them that plans anew what follows them. What can't be planned now stays chosen. */
export function usePlannedPreferences<T>(preferences: Preferences<T>, schedule: Scheduler, planning: Planning) {
  const chosen = usePreferences(preferences) ?? preferences.parse(null);

  /** Switching something on asks for the right to notify. */
  async function change(changes: Partial<T>, { asks = false } = {}) {
    try {
      await preferences.change(changes);
      if (!asks || (await planning.ask())) await planning.renew(schedule);
    } catch (error) {
      console.warn("[Notifications] A change of the settings is not planned yet:", error);
    }
  }
  return [chosen, change] as const;
}

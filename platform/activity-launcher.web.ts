import type { ActivityOptions } from "./activity-launcher";
import { showAlert } from "./alert.web";
import { openSettingsPage, type Right } from "./permissions.web";

export type { ActivityOptions };

/** Every activity started in this run, newest last, for tests to read. */
export const startedActivities: ({ action: string } & ActivityOptions)[] = [];

const rightsOn: Record<string, Right[]> = {
  "android.settings.APPLICATION_DETAILS_SETTINGS": ["location", "notifications", "motion"],
  "android.settings.APP_NOTIFICATION_SETTINGS": ["notifications"],
  "android.settings.NOTIFICATION_POLICY_ACCESS_SETTINGS": ["do-not-disturb"],
};

/** A browser can't open the phone's pages; its twin says which one would open, and lets the user change rights there. */
export async function startActivity(action: string, options?: ActivityOptions) {
  startedActivities.push({ action, ...options });
  if (typeof document === "undefined") return;
  if (action in rightsOn) await openSettingsPage(action, rightsOn[action]);
  else showAlert("Android", [action, options?.data].filter(Boolean).join("\n"));
}

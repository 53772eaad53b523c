import type { ActivityOptions } from "./activity-launcher";
import { showAlert } from "./alert.web";
import { openSettingsPage, type Right } from "./permissions.web";

export type { ActivityOptions };

/** Every activity started in this run, newest last, for tests to read. */
export const startedActivities: ({ action: string } & ActivityOptions)[] = [];

const settingsPages: Record<string, { name: string; rights: Right[] }> = {
  "android.settings.APPLICATION_DETAILS_SETTINGS": {
    name: "app info",
    rights: ["location", "notifications", "camera", "motion"],
  },
  "android.settings.APP_NOTIFICATION_SETTINGS": { name: "notifications", rights: ["notifications"] },
  "android.settings.NOTIFICATION_POLICY_ACCESS_SETTINGS": { name: "do not disturb", rights: ["do-not-disturb"] },
  "android.settings.REQUEST_IGNORE_BATTERY_OPTIMIZATIONS": { name: "battery optimization", rights: [] },
  "android.settings.IGNORE_BATTERY_OPTIMIZATION_SETTINGS": { name: "battery optimization", rights: [] },
};

/** A browser can't open the phone's pages; its twin says which one would open, and lets the user change rights there. */
export async function startActivity(action: string, options?: ActivityOptions) {
  startedActivities.push({ action, ...options });
  if (typeof document === "undefined") return;
  const page = settingsPages[action];
  if (page) await openSettingsPage(page.name, page.rights);
  else showAlert("Android", [action, options?.data].filter(Boolean).join("\n"));
}

import { createPreferences } from "@/lib/store/preferences";

export type SyncSettings = {
  syncFrequency: "15min" | "30min" | "1hr" | "manual";
  syncChildren: boolean;
  syncIssues: boolean;
  syncActionPlans: boolean;
  syncEnvironments: boolean;
  syncWeeklyProgress: boolean;
};

/** What the user wants to share with a partner, and how often. It is kept; no sync follows it yet. */
export const syncSettings = createPreferences<SyncSettings>("@sync_settings", {
  syncFrequency: "30min",
  syncChildren: true,
  syncIssues: true,
  syncActionPlans: true,
  syncEnvironments: true,
  syncWeeklyProgress: true,
});

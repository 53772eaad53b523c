import type { AppUsage } from "./usage-stats";

export type { AppUsage };

/** What a phone would tell. A developer sets it in the browser's console as `usageStats`, a test right here. */
export const usageStats = {
  isPresent: true,
  isGranted: false,
  /** By days back: today's list is the first. */
  days: [] as AppUsage[][],
};

if (typeof window !== "undefined") Object.assign(window, { usageStats });

export const isAvailable = () => usageStats.isPresent;
export const isPermissionGranted = () => usageStats.isPresent && usageStats.isGranted;

/** The right is given at once: a page has no settings to open. */
export function openPermissionSettings() {
  usageStats.isGranted = usageStats.isPresent;
  return usageStats.isPresent;
}

export const getDailyUsage = async (daysBack: number): Promise<AppUsage[]> => usageStats.days[daysBack] ?? [];

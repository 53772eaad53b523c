import { requireOptionalNativeModule } from "expo";

/** How long another app of the phone was used on a day. */
export type AppUsage = {
  packageName: string;
  appName: string;
  usageSeconds: number;
  category: string;
  openCount: number;
};

type UsageStats = {
  isPermissionGranted: () => boolean;
  openPermissionSettings: () => boolean;
  getDailyUsage: (daysBack: number) => Promise<AppUsage[]>;
};

const module = requireOptionalNativeModule<UsageStats>("UsageStats");

/** What the module says, or what stands for nothing when this build lacks it or it fails. */
function ask<T>(question: (module: UsageStats) => T, otherwise: T): T {
  try {
    return module ? question(module) : otherwise;
  } catch {
    return otherwise;
  }
}

export const isAvailable = () => module !== null;

/** Whether the app may read how other apps are used. */
export const isPermissionGranted = () => ask((stats) => stats.isPermissionGranted(), false);

/** Opens the page of the phone's settings that gives this right; false when that fails. */
export const openPermissionSettings = () => ask((stats) => stats.openPermissionSettings(), false);

/** The other apps' use on a day of UTC: 0 is today. */
export const getDailyUsage = (daysBack: number): Promise<AppUsage[]> =>
  ask((stats) => stats.getDailyUsage(daysBack), Promise.resolve([])).catch(() => []);

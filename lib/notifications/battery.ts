import { applicationId } from "expo-application";
import { APP_PACKAGE } from "@/constants/build";
import { startActivity } from "@/platform/activity-launcher";
import { getItem, setItem } from "@/platform/store";

const PROMPTED_KEY = "@battery_opt_prompted";

/** Asks the phone to let the app work while it lies idle; otherwise its notifications can come late. Never fails. */
export async function requestDisableBatteryOptimization() {
  const data = `package:${applicationId ?? APP_PACKAGE}`;
  await startActivity("android.settings.REQUEST_IGNORE_BATTERY_OPTIMIZATIONS", { data })
    .catch(() => startActivity("android.settings.IGNORE_BATTERY_OPTIMIZATION_SETTINGS"))
    .catch(() => {});
}

/** The same, but only once on this phone. */
export async function maybePromptBatteryOptimization() {
  try {
    if (await getItem(PROMPTED_KEY)) return;
    await setItem(PROMPTED_KEY, "1");
    await requestDisableBatteryOptimization();
  } catch {
    // The next occasion will do.
  }
}

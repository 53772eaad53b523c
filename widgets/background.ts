import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { readRecord } from "@/lib/store/records";
import {
  defineBackgroundTask,
  isBackgroundTaskRegistered,
  registerBackgroundTask,
  unregisterBackgroundTask,
} from "@/platform/background-task";
import { getItem, setItem } from "@/platform/store";
import { recomputeToday } from "./recompute";
import { refreshAllWidgets, renewProgramme } from "./refresh";
import { type WidgetSettings, widgetSettings } from "./settings";

const TASK = "WIDGET_BACKGROUND_UPDATE";
const INTERVAL_KEY = "@widget_update_interval";
const USUAL_MINUTES = 30;

async function recomputeAndRedraw() {
  await recomputeToday(await getItem(LANGUAGE_KEY));
  await refreshAllWidgets();
}

/** To be called when the app's code starts: the phone starts it for this task alone, too. */
export const defineWidgetTask = (alsoRun: () => Promise<void>) =>
  defineBackgroundTask(TASK, async () => {
    try {
      await recomputeAndRedraw();
      await alsoRun();
      await renewProgramme();
      return true;
    } catch (error) {
      console.error("[WidgetBGTask] Error:", error);
      return false;
    }
  });

/** Keeps the widgets current while the app is closed, at least so many minutes apart. Never fails. */
export async function registerWidgetBackgroundTask(minutes = USUAL_MINUTES) {
  try {
    if (await isBackgroundTaskRegistered(TASK)) await unregisterBackgroundTask(TASK);
    await registerBackgroundTask(TASK, minutes);
    await setItem(INTERVAL_KEY, String(minutes));
    console.log(`[WidgetBGTask] Registered with interval: ${minutes} min`);
  } catch (error) {
    console.warn("[WidgetBGTask] Registration failed:", error);
  }
}

export async function getWidgetBackgroundStatus() {
  try {
    const isRegistered = await isBackgroundTaskRegistered(TASK);
    const stored = Number.parseInt((await getItem(INTERVAL_KEY)) ?? "", 10);
    return { isRegistered, intervalMinutes: stored || USUAL_MINUTES };
  } catch {
    return { isRegistered: false, intervalMinutes: USUAL_MINUTES };
  }
}

/** Brings the widgets up to date when a prayer is called, unless the user has switched that off. Never fails. */
export async function refreshWidgetsOnAdhan() {
  try {
    const stored = await readRecord<Partial<WidgetSettings>>(widgetSettings.key);
    if (stored?.timing?.updateOnAdhan === false) return;
    await recomputeAndRedraw();
    console.log("[WidgetBGTask] Refreshed on adhan");
  } catch (error) {
    console.warn("[WidgetBGTask] Adhan refresh error:", error);
  }
}

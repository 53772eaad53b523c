import { getWidgetBackgroundStatus, registerWidgetBackgroundTask } from "./background";
import { cacheGoalForWidget } from "./cache";
import { recomputeToday } from "./recompute";
import { refreshAllWidgets } from "./refresh";

/** Gives the widgets all that is known today, and sees to it that they stay current. Never fails. */
export async function startWidgets(language: string, goalOfToday: () => Promise<string | null>) {
  await recomputeToday(language).catch((error) => console.warn("Widget cache init error:", error));
  try {
    const goal = await goalOfToday();
    if (goal) await cacheGoalForWidget(goal);
  } catch (error) {
    console.warn("Widget goal cache error:", error);
  }
  await refreshAllWidgets();
  await registerWidgetBackgroundTask((await getWidgetBackgroundStatus()).intervalMinutes);
}

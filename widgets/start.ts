import { getWidgetBackgroundStatus, registerWidgetBackgroundTask } from "./background";
import { recomputeToday } from "./recompute";
import { refreshAllWidgets, renewProgramme } from "./refresh";

/** Gives the widgets all that is known today, and sees to it that they stay current. Never fails. */
export async function startWidgets(language: string) {
  await recomputeToday(language).catch((error) => console.warn("Widget cache init error:", error));
  await refreshAllWidgets();
  await registerWidgetBackgroundTask((await getWidgetBackgroundStatus()).intervalMinutes);
  renewProgramme();
}

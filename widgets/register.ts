import { onWidgetEvent } from "@/platform/home-widgets";
import { defineWidgetTask } from "./background";
import { widgetTaskHandler } from "./task-handler";

/**
 * The phone calls the app for its widgets without any screen. What these pull in is all that runs then, and the only
 * occasion for what has to go on while the app is closed: `planAhead`.
 */
export function registerWidgets(planAhead: () => Promise<void>) {
  onWidgetEvent(async (event) => {
    await widgetTaskHandler(event);
    if (event.action === "WIDGET_UPDATE") await planAhead().catch(() => {});
  });
  defineWidgetTask(planAhead);
}

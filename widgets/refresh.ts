import { followIntoNextYear } from "@/lib/weekly/goal-of-today";
import { redrawWidget } from "@/platform/home-widgets";
import { prepareDrawing, WIDGETS, type WidgetName } from "./draw";
import { getWidgetLang } from "./language";
import { recomputeGoal } from "./recompute";

const NAMES = Object.keys(WIDGETS) as WidgetName[];

/** Draws these widgets with what is stored now. Never fails: a widget that can't be drawn stays as it was. */
async function redraw(...names: WidgetName[]) {
  try {
    const draw = await prepareDrawing({ withPositions: false });
    for (const name of names) await redrawWidget(name, (size) => draw(name, size)).catch(() => {});
  } catch {
    // What the home screen asks for next is drawn again.
  }
}

export const refreshAllWidgets = (): Promise<void> => redraw(...NAMES);
export const refreshPrayerWidget = (): Promise<void> => redraw("PrayerWidget");
export const refreshGoalWidget = (): Promise<void> => recomputeGoal().then(() => redraw("GoalWidget"));

/** A child may have reached a year whose goals the phone doesn't hold yet; nothing waits for them. Never fails. */
export async function renewProgramme(): Promise<void> {
  if (await followIntoNextYear(await getWidgetLang())) await refreshGoalWidget();
}

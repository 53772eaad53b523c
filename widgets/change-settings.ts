import { giveHaptic } from "@/platform/haptics";
import { registerWidgetBackgroundTask } from "./background";
import { refreshAllWidgets } from "./refresh";
import {
  appearanceFor,
  type CombinedSection,
  changeWidgetSettings,
  type WidgetAppearance,
  type WidgetSettings,
  type WidgetType,
  widgetSettings,
} from "./settings";

/** Stores a change that the user made, and draws the widgets with it if they want to see it at once. Never fails. */
async function apply(change: (settings: WidgetSettings) => WidgetSettings) {
  try {
    const { behavior } = widgetSettings.parse(await changeWidgetSettings(change));
    if (behavior.instantUpdate) await refreshAllWidgets();
    giveHaptic("light");
  } catch (error) {
    console.warn("[Widgets] A setting couldn't be stored:", error);
  }
}

type Group = "timing" | "content" | "behavior";

/** Changes some fields of a group, which all widgets share. */
export const changeGroup = <G extends Group>(group: G, fields: Partial<WidgetSettings[G]>) =>
  apply((settings) => ({ ...settings, [group]: { ...settings[group], ...fields } }));

/** Changes how one widget looks; until then it looks like those without a look of their own. */
export const changeAppearance = (type: WidgetType, fields: Partial<WidgetAppearance>) =>
  apply((settings) => ({
    ...settings,
    appearanceByType: { ...settings.appearanceByType, [type]: { ...appearanceFor(settings, type), ...fields } },
  }));

/** The section in or out of the list. The last one stays. */
export function toggleSection(sections: readonly CombinedSection[], section: CombinedSection) {
  const others = sections.filter((each) => each !== section);
  if (others.length === sections.length) return [...sections, section];
  return others.length > 0 ? others : [...sections];
}

export async function changeInterval(minutes: number) {
  await changeGroup("timing", { updateInterval: minutes });
  await registerWidgetBackgroundTask(minutes);
}

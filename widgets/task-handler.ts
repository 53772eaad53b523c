/*
 * Answers one event from the home screen in two stages: first the step that belongs to the action,
 * then a drawing of the widget that asked. Steps are awaited before `prepareDrawing`, so the
 * drawing starts from what they stored. A failed step doesn't stop the drawing, and a failed
 * drawing is replaced by a card.
 */
import { tx } from "@/lib/i18n/tx";
import type { WidgetBox, WidgetEvent } from "@/platform/home-widgets";
import { DHIKR_INDEX_KEY, step, TIP_INDEX_KEY } from "./dhikr-of-moment";
import { isWidgetName, prepareDrawing, WIDGETS } from "./draw";
import { getWidgetLang } from "./language";
import { piecesOf } from "./look";
import { recomputeToday } from "./recompute";
import { appearanceFor, changeWidgetSettings, type WidgetType, widgetSettings } from "./settings";

const recompute = async () => recomputeToday(await getWidgetLang());

/**
 * Flips the value found at the moment of the change, so two taps in a row bring back the first
 * view.
 */
const togglePrayerView = () =>
  changeWidgetSettings(({ content, ...settings }) => ({
    ...settings,
    content: { ...content, prayerShowAll: !content.prayerShowAll },
  }));

/** What happens before a drawing: after a tap, or when the phone places a widget or thinks it is time. */
const STEPS: Record<string, { run: () => Promise<unknown>; failure?: string }> = {
  NEXT_DHIKR: { run: () => step(DHIKR_INDEX_KEY, 1) },
  PREV_DHIKR: { run: () => step(DHIKR_INDEX_KEY, -1) },
  NEXT_TIP: { run: () => step(TIP_INDEX_KEY, 1) },
  PREV_TIP: { run: () => step(TIP_INDEX_KEY, -1) },
  TOGGLE_PRAYER_VIEW: { run: togglePrayerView, failure: "Toggle prayer view error:" },
  REFRESH_WIDGET: { run: recompute, failure: "Widget refresh error:" },
  REFRESH_DHIKR: { run: recompute, failure: "Widget refresh error:" },
  WIDGET_ADDED: { run: recompute, failure: "Widget refresh error:" },
  WIDGET_UPDATE: { run: recompute, failure: "Widget refresh error:" },
};

/** Draws the one widget for which the home screen asks. Never fails: a card asks to open the app instead. */
export async function widgetTaskHandler({ name, action, width, height, draw }: WidgetEvent) {
  if (action === "WIDGET_DELETED") return;
  // Only own keys count, so an inherited name such as "toString" is not taken for a step. An
  // action without a step goes straight to the drawing.
  if (Object.hasOwn(STEPS, action)) {
    const { run, failure } = STEPS[action];
    await run().catch((error) => console.warn(failure, error));
  }
  // Comes after the step, which therefore runs even for a name that can't be drawn.
  if (!isWidgetName(name)) return;
  try {
    const build = await prepareDrawing({ withPositions: true });
    draw(build(name, { width, height }));
  } catch {
    draw(await failureCard(WIDGETS[name]));
  }
}

/**
 * Loads the language and settings itself, as the failed drawing left nothing to build on.
 */
async function failureCard(type: WidgetType): Promise<WidgetBox> {
  const language = await getWidgetLang();
  const appearance = appearanceFor(await widgetSettings.load(), type);
  const { frame, fixed } = piecesOf({ appearance });
  const words = tx(
    language,
    "Open de app om gegevens bij te werken",
    "Open the app to update data",
    "افتح التطبيق لتحديث البيانات",
  );
  return frame([fixed(words, 13, undefined, { align: "center" })], {
    align: "center",
    spread: "center",
    padding: 16,
    action: "OPEN_APP",
  });
}

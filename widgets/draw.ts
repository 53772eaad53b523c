import { UPBRINGING_TIPS } from "@/data/upbringing-tips";
import { type Language, tx } from "@/lib/i18n/tx";
import { askForDrawingsAt, type WidgetBox, type WidgetSize } from "@/platform/home-widgets";
import { type DhikrPick, getDhikrForTimeAsync, getPersonalTips, getTipIndex, placeIn } from "./dhikr-of-moment";
import { getWidgetLang } from "./language";
import type { TipPosition, WidgetLook } from "./look";
import {
  getWidgetGoalData,
  getWidgetHijriData,
  getWidgetPrayerData,
  getWidgetTarbiyaTip,
  type WidgetGoalData,
  type WidgetHijriData,
  type WidgetPrayerData,
} from "./readers";
import { appearanceFor, type WidgetContent, type WidgetType, widgetSettings } from "./settings";
import { buildCombinedWidgetTree } from "./trees/combined";
import { buildDhikrWidgetTree } from "./trees/dhikr";
import { buildGoalWidgetTree } from "./trees/goal";
import { buildHijriWidgetTree } from "./trees/hijri";
import { buildPrayerWidgetTree } from "./trees/prayer";

/** The names by which the phone knows the widgets. */
export const WIDGETS = {
  PrayerWidget: "prayer",
  DhikrWidget: "dhikr",
  GoalWidget: "goal",
  HijriWidget: "hijri",
  CombinedWidget: "combined",
} as const satisfies Record<string, WidgetType>;

export type WidgetName = keyof typeof WIDGETS;

export const isWidgetName = (name: string): name is WidgetName => Object.hasOwn(WIDGETS, name);

/** All that widgets show at a moment. */
export type Shown = {
  lang: Language;
  content: WidgetContent;
  prayer: WidgetPrayerData;
  hijri: WidgetHijriData;
  goal: WidgetGoalData;
  pick: DhikrPick;
  tip: string;
  /** How far the arrows have stepped, in the drawings that the home screen asks for. */
  positions?: TipPosition & { dhikrIndex: number; dhikrTotal: number };
};

type Build = (shown: Shown, look: WidgetLook) => WidgetBox;

const nextPrayerOf = ({ prayer: { nextPrayerAr, nextPrayerTime, countdown } }: Shown) => ({
  nextPrayerAr,
  nextPrayerTime,
  countdown,
});

const BUILD: Record<WidgetType, Build> = {
  prayer: ({ prayer, content, lang }, look) => buildPrayerWidgetTree({ ...prayer, ...look, content, lang }),
  dhikr: (shown, look) =>
    buildDhikrWidgetTree({
      ...nextPrayerOf(shown),
      ...shown.positions,
      ...look,
      dhikrText: shown.pick.dhikr.text,
      source: shown.pick.dhikr.source ?? "",
      reward: shown.pick.dhikr.reward,
      contextLabel: shown.pick.contextLabel,
      tarbiyaTip: shown.tip,
      hijriDate: shown.prayer.hijriDate,
      content: shown.content,
    }),
  goal: (shown, look) =>
    buildGoalWidgetTree({
      ...shown.goal,
      ...nextPrayerOf(shown),
      ...shown.positions,
      ...look,
      tarbiyaTip: shown.tip,
      hijriDate: shown.prayer.hijriDate,
      content: shown.content,
      lang: shown.lang,
    }),
  hijri: (shown, look) =>
    buildHijriWidgetTree({
      ...shown.hijri,
      ...nextPrayerOf(shown),
      ...look,
      tarbiyaTip: shown.hijri.event ? undefined : shown.tip,
      content: shown.content,
      lang: shown.lang,
    }),
  combined: (shown, look) =>
    buildCombinedWidgetTree({
      ...nextPrayerOf(shown),
      ...shown.positions,
      ...look,
      dhikrText: shown.pick.dhikr.text,
      // The arrows step through the tips, so where they stand a tip does too.
      goalText: shown.positions ? shown.tip : shown.goal.goalText,
      hijriDate: shown.hijri.hijriDate,
      event: shown.hijri.event,
      content: shown.content,
    }),
};

export const buildWidget = (type: WidgetType, shown: Shown, look: WidgetLook) => BUILD[type](shown, look);

/**
 * Reads all that the widgets show. The home screen's own drawings have positions and the tip at which the arrows stand;
 * those of the app have the tip of the day.
 */
export async function readShown({ withPositions }: { withPositions: boolean }): Promise<Shown> {
  const lang = await getWidgetLang();
  const pick = await getDhikrForTimeAsync();
  return {
    lang,
    content: (await widgetSettings.load()).content,
    prayer: await getWidgetPrayerData(),
    hijri: await getWidgetHijriData(),
    goal: await getWidgetGoalData(),
    pick,
    tip: withPositions ? await getCurrentTip() : getWidgetTarbiyaTip(lang),
    ...(withPositions && {
      positions: { dhikrIndex: pick.index, dhikrTotal: pick.total, ...(await tipPosition()) },
    }),
  };
}

/** The same with the user's colours: the way to draw each widget. What is next changes as soon as that prayer begins. */
export async function prepareDrawing(options: { withPositions: boolean }) {
  const settings = await widgetSettings.load();
  const shown = await readShown(options);
  if (shown.prayer.nextAt) await askForDrawingsAt(shown.prayer.nextAt).catch(() => {});
  return (name: WidgetName, { width, height }: WidgetSize) =>
    buildWidget(WIDGETS[name], shown, { appearance: appearanceFor(settings, WIDGETS[name]), width, height });
}

async function readTips(): Promise<readonly string[]> {
  const personal = await getPersonalTips();
  if (personal.length > 0) return personal;
  const language = await getWidgetLang();
  return UPBRINGING_TIPS.map((tip) => tx(language, ...tip));
}

async function tipPosition() {
  const tipTotal = (await readTips()).length;
  return { tipIndex: placeIn(tipTotal, await getTipIndex()), tipTotal };
}

/** The tip at which the arrows stand. */
export async function getCurrentTip(): Promise<string> {
  const tips = await readTips();
  return tips[placeIn(tips.length, await getTipIndex())];
}

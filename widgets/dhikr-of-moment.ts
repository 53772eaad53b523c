import { EVENING_ADHKAR } from "@/data/adhkar/evening";
import { GENERAL_ADHKAR } from "@/data/adhkar/general";
import { MORNING_ADHKAR } from "@/data/adhkar/morning";
import { SLEEP_ADHKAR } from "@/data/adhkar/sleep";
import type { AdhkarItem } from "@/data/adhkar/types";
import { getCurrentMinutesInTimezone } from "@/lib/calendar/zones";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { minutesFromMidnight } from "@/lib/prayer/next-prayer";
import { loadPrayerLocation } from "@/lib/prayer/place";
import type { PrayerTimes } from "@/lib/prayer/times";
import { parseList, readRecord } from "@/lib/store/records";
import { getItem, updateItem } from "@/platform/store";
import type { DhikrContext, WidgetDhikr } from "./dhikr-cache";
import { PRAYER_TIMES_KEY } from "./keys";
import { getWidgetLang } from "./language";
import { widgetSettings } from "./settings";

const LABELS: Record<DhikrContext, Texts> = {
  أذكار_الصباح: ["Ochtend adhkaar ☀️", "Morning adhkaar ☀️", "أذكار الصباح ☀️"],
  أذكار_المساء: ["Avond adhkaar 🌙", "Evening adhkaar 🌙", "أذكار المساء 🌙"],
  أذكار_النوم: ["Slaap adhkaar 🌜", "Sleep adhkaar 🌜", "أذكار النوم 🌜"],
  أذكار_بعد_الصلاة: ["Na het gebed 🕌", "After prayer 🕌", "أذكار بعد الصلاة 🕌"],
  أذكار_عامة: ["Adhkaar & smeekbeden 📿", "Adhkaar & supplications 📿", "أذكار وأدعية 📿"],
};

const isContext = (context: string): context is DhikrContext => Object.hasOwn(LABELS, context);

export const getContextLabel = (context: string, language: Language) =>
  isContext(context) ? tx(language, ...LABELS[context]) : tx(language, "Adhkaar 📿", "Adhkaar 📿", "أذكار 📿");

const HOUR = 60;
const HALF_HOUR = 30;

/** For times that weren't stored. */
const USUAL_TIMES: PrayerTimes = {
  fajr: "05:00",
  sunrise: "06:30",
  dhuhr: "12:00",
  asr: "15:00",
  maghrib: "18:30",
  isha: "19:30",
};

/** Which adhkar fit this minute of the day; by the hour alone when no prayer times are known. */
export function getTimeContext(now: number, times?: Partial<PrayerTimes> | null): DhikrContext {
  if (!times) {
    const hour = Math.floor(now / HOUR);
    if (hour < 4 || hour >= 22) return "أذكار_النوم";
    if (hour < 7) return "أذكار_الصباح";
    return hour < 15 ? "أذكار_عامة" : "أذكار_المساء";
  }
  const { fajr, sunrise, dhuhr, asr, maghrib, isha } = minutesFromMidnight({ ...USUAL_TIMES, ...times });
  const isWithin = (from: number, to: number) => from <= now && now < to;
  if (now >= isha + HOUR || now < fajr - HALF_HOUR) return "أذكار_النوم";
  if (isWithin(fajr - HALF_HOUR, sunrise + HALF_HOUR)) return "أذكار_الصباح";
  if ([dhuhr, asr, maghrib, isha].some((prayer) => isWithin(prayer, prayer + HALF_HOUR))) return "أذكار_بعد_الصلاة";
  if (isWithin(asr, maghrib) || isWithin(maghrib, isha)) return "أذكار_المساء";
  return "أذكار_عامة";
}

const ADHKAR: Partial<Record<string, readonly AdhkarItem[]>> = {
  أذكار_الصباح: MORNING_ADHKAR,
  أذكار_المساء: EVENING_ADHKAR,
  أذكار_النوم: SLEEP_ADHKAR,
};

/** The adhkar of a context; those after a prayer and of any other moment are the general ones, in Arabic. */
export const getAllDhikrForContext = (context: string, language: Language): readonly WidgetDhikr[] =>
  ADHKAR[context]?.map((item) => ({ ...widgetDhikrOf(item, language), context })) ?? GENERAL_ADHKAR;

/** The sources that stand in the text itself go where the widget shows or hides them. */
const INNER_SOURCE = /\s*\[([^\]]+)\]/g;

function widgetDhikrOf({ text, translit, source, ...item }: AdhkarItem, language: Language): WidgetDhikr {
  const meaning = tx(language, item.textNL ?? "", item.textEN ?? "", "");
  const paragraphs = [text.replace(INNER_SOURCE, ""), ...(language === "ar" ? [] : [translit, meaning])];
  const sources = [...text.matchAll(INNER_SOURCE)].map(([, name]) => name);
  return {
    text: paragraphs.filter(Boolean).join("\n\n"),
    source: source ?? sources.join("، "),
    reward: tx(language, item.rewardNL ?? "", item.rewardEN ?? "", "") || item.reward,
  };
}

/** How far the widgets' arrows have stepped, by any number in either direction. */
export const DHIKR_INDEX_KEY = "@widget_dhikr_index";
export const TIP_INDEX_KEY = "@widget_tip_index";

type Steps = typeof DHIKR_INDEX_KEY | typeof TIP_INDEX_KEY;

const parseSteps = (text: string | null) => Number.parseInt(text ?? "", 10) || 0;

const readSteps = (key: Steps) => getItem(key).then(parseSteps, () => 0);

export const getDhikrIndex = () => readSteps(DHIKR_INDEX_KEY);
export const getTipIndex = () => readSteps(TIP_INDEX_KEY);

/** Of two quick taps both count. */
export const step = (key: Steps, by: 1 | -1) =>
  updateItem(key, (text) => String(parseSteps(text) + by)).catch(() => {});

/** Where so many steps end in a list that goes round. */
export const placeIn = (length: number, steps: number) => ((steps % length) + length) % length;

export type DhikrPick = {
  dhikr: WidgetDhikr;
  context: string;
  contextLabel: string;
  /** 0 is the first. */
  index: number;
  total: number;
};

export async function getDhikrAtIndex(steps: number): Promise<DhikrPick> {
  const language = await getWidgetLang();
  const { dhikrContextMode, dhikrFixedContext } = (await widgetSettings.load()).content;
  const context = dhikrContextMode === "manual" ? dhikrFixedContext : await contextOfNow();
  const list = getAllDhikrForContext(context, language);
  const index = placeIn(list.length, steps);
  return {
    dhikr: list[index],
    context,
    contextLabel: getContextLabel(context, language),
    index,
    total: list.length,
  };
}

async function contextOfNow() {
  const place = await loadPrayerLocation().catch(() => null);
  const times = await readRecord<PrayerTimes>(PRAYER_TIMES_KEY).catch(() => null);
  return getTimeContext(getCurrentMinutesInTimezone(new Date(), place?.tz), times);
}

/** The dhikr that the widgets show now. */
export const getDhikrForTimeAsync = async () => getDhikrAtIndex(await getDhikrIndex());

/** Tips for this user alone, in place of the built-in ones. */
export const getPersonalTips = () => getItem("@widget_personal_tips").then(parseList<string>, () => []);

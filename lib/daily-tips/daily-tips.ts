/*
 * Picks the tips of one day from the date, the Hijri date, the city, the family and whether the
 * user is excused. `tipsOfDay` settles once whether fasting may be suggested and passes that to
 * `islamicTips` and `seasonTips`, which return ids that `tipsFor` completes with their texts.
 * Parenting tips rotate with the day of the year instead. Nothing is random or stored here.
 */
import { PARENTING_TIPS, TIPS, type TipCategory, type TipTexts } from "@/data/daily-tips";
import { dayOfYear } from "@/lib/calendar/dates";
import { type HijriDate, isFastingProhibited } from "@/lib/calendar/hijri";
import type { Texts } from "@/lib/i18n/tx";
import type { Family } from "@/lib/notifications/family";

export type DailyTip = { id: string; category: TipCategory } & TipTexts;
export type Season = "spring" | "summer" | "autumn" | "winter";

type Day = {
  now: Date;
  hijri: HijriDate;
  city?: string | null;
  /** From prayer and fasting. */
  isExcused?: boolean;
  family: Family;
};

/** These wait until a woman prays again. */
const CALLS_TO_PRAYER: readonly string[] = ["place_mosque", "season_long_night"] satisfies TipId[];

/**
 * Winter comes first because `seasonOf` counts from December.
 */
const SEASONS: readonly Season[] = ["winter", "spring", "summer", "autumn"];
/**
 * December gives 12 % 12 = 0 and so winter, March 3 / 3 = 1 and so spring, November 11 / 3,
 * rounded down to 3, and so autumn.
 */
export const seasonOf = (now: Date): Season => SEASONS[Math.floor(((now.getMonth() + 1) % 12) / 3)];

export const SEASON_NAMES: Record<Season, Texts> = {
  spring: ["Lente", "Spring", "الربيع"],
  summer: ["Zomer", "Summer", "الصيف"],
  autumn: ["Herfst", "Autumn", "الخريف"],
  winter: ["Winter", "Winter", "الشتاء"],
};

const PARENTING_A_DAY = 3;

/** The small deeds of a day, in the order in which they are shown. */
export function tipsOfDay({ now, hijri, city, isExcused = false, family }: Day): DailyTip[] {
  // In Ramadan one fasts anyway.
  const mayFast = !isExcused && hijri.month !== 9 && !isFastingProhibited(hijri.month, hijri.day);
  const start = dayOfYear(now);
  const fitting = PARENTING_TIPS.filter((tip) => !tip.concerns || family[tip.concerns]);
  // The minimum keeps a short list from repeating a tip within a day; with an empty list the
  // callback doesn't run, so nothing is divided by zero.
  const parenting = Array.from({ length: Math.min(PARENTING_A_DAY, fitting.length) }, (_, next): DailyTip => {
    // With 14 fitting tips and a start of 27, the places are 13, 0 and 1. The next day moves on by
    // one place.
    const { id, title, detail } = fitting[(start + next) % fitting.length];
    return { id, category: "parenting", title, detail };
  });
  const tips = [
    ...tipsFor("islamic", islamicTips(now, hijri, mayFast)),
    ...parenting,
    ...tipsFor("place", city ? ["place_gaze", "place_mosque"] : []),
    ...tipsFor("season", seasonTips(seasonOf(now), mayFast)),
  ];
  // Fasting tips were already held back through `mayFast`; what remains to drop are the calls to
  // prayer.
  return isExcused ? tips.filter(({ id }) => !CALLS_TO_PRAYER.includes(id)) : tips;
}

type TipId = keyof typeof TIPS;

const tipsFor = (category: TipCategory, ids: TipId[]) => ids.map((id): DailyTip => ({ id, category, ...TIPS[id] }));

function islamicTips(now: Date, { month, day }: HijriDate, mayFast: boolean): TipId[] {
  const weekday = now.getDay();
  const ids: TipId[] = weekday === 5 ? ["friday_kahf", "friday_salawaat", "friday_duaa"] : [];
  if ((weekday === 1 || weekday === 4) && mayFast) ids.push("sunnah_fasting");
  // Doesn't depend on `mayFast`: it also stays on the tenth, the feast itself, and for who is
  // excused.
  if (month === 12 && day <= 10) ids.push("dhulhijjah_takbeer");
  if (day >= 13 && day <= 15 && mayFast) ids.push("white_days_fasting");
  return [...ids, "morning_adhkaar", "daily_quran", "evening_adhkaar"];
}

function seasonTips(season: Season, mayFast: boolean): TipId[] {
  if (season === "summer") return ["season_long_day"];
  if (season !== "winter") return [];
  // The long night needs no fasting, so it stays here; for who is excused `tipsOfDay` removes it
  // afterwards.
  return mayFast ? ["season_short_fast", "season_long_night"] : ["season_long_night"];
}

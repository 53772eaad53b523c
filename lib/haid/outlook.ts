import { addDays, diffDays } from "@/lib/calendar/dates";
import { ASKED_DAYS, readHistory } from "./blood-runs";
import { classify, isHaidOrNifas, openBleedRun } from "./classify";
import type { HaidDay, HaidSettings } from "./cycle-data";
import { cycleCountdowns, cyclePhases, predict } from "./predict";

/** Where a woman stands in her cycle, and what is expected. */
export function cycleOutlook(days: readonly HaidDay[], settings: HaidSettings, today: string) {
  const prediction = predict(days, settings, today);
  const phases = cyclePhases(days, settings, today);
  const countdowns = cycleCountdowns(phases, prediction, today);
  const openRun = openBleedRun(days, settings, today);
  // Also after the days that were taken to bleed: else a habit that was learned too short would never grow.
  const expectedEnd = readHistory(days, settings, today).runs.at(-1)?.end;
  const isSoonAfter = (end = today) => end < today && diffDays(end, today) <= ASKED_DAYS;
  return {
    prediction,
    phases,
    countdowns,
    /** While she bleeds without being excused she is pure already. */
    expectedPurity: isHaidOrNifas(classifyToday(days, settings, today).status) ? prediction.expectedPurity : undefined,
    /** Next period and fertile days come from her own records, and can still hold. */
    isForecast: phases?.personalized === true && !countdowns.isLate,
    hasOpenRun: openRun !== null,
    asksWhetherStillBleeding: openRun !== null && (isSoonAfter(openRun.lastBlood) || isSoonAfter(expectedEnd)),
  };
}

export type CycleOutlook = ReturnType<typeof cycleOutlook>;

const LOOK_BACK_DAYS = 60;

/** What today is. */
export const classifyToday = (days: readonly HaidDay[], settings: HaidSettings, today: string) =>
  classify(days, settings, addDays(today, -LOOK_BACK_DAYS), today).at(-1)!;

import { addDays, diffDays } from "@/lib/calendar/dates";
import { classify, isHaidOrNifas, openBleedRun } from "./classify";
import type { HaidDay, HaidSettings } from "./cycle-data";
import { cycleCountdowns, cyclePhases, predict } from "./predict";

/** She is asked whether it goes on so long after the last day of which she noted blood. */
const ASKED_DAYS = 2;

/** Where a woman stands in her cycle, and what is expected. */
export function cycleOutlook(days: readonly HaidDay[], settings: HaidSettings, today: string) {
  const prediction = predict(days, settings, today);
  const phases = cyclePhases(days, settings, today);
  const countdowns = cycleCountdowns(phases, prediction, today);
  const openRun = openBleedRun(days, settings, today);
  return {
    prediction,
    phases,
    countdowns,
    /** While she bleeds without being excused she is pure already. */
    expectedPurity: isHaidOrNifas(classifyToday(days, settings, today).status) ? prediction.expectedPurity : undefined,
    /** Next period and fertile days come from her own records, and can still hold. */
    isForecast: phases?.personalized === true && !countdowns.isLate,
    hasOpenRun: openRun !== null,
    asksWhetherStillBleeding: openRun !== null && diffDays(openRun.lastBlood, today) <= ASKED_DAYS,
  };
}

export type CycleOutlook = ReturnType<typeof cycleOutlook>;

const LOOK_BACK_DAYS = 60;

/** What today is. */
export const classifyToday = (days: readonly HaidDay[], settings: HaidSettings, today: string) =>
  classify(days, settings, addDays(today, -LOOK_BACK_DAYS), today).at(-1)!;

import { diffDays } from "@/lib/calendar/dates";
import { effectiveBirth, type HaidSettings, NIFAS_MAX_DAYS } from "./cycle-data";

/**
 * Of these days of birth the latest one after which she may still bleed, when her tracker knows of no birth that recent:
 * it would call her pure.
 */
export function unknownBirth(births: readonly string[], settings: HaidSettings, today: string): string | undefined {
  const isRecent = (date: string | null) => date !== null && date <= today && diffDays(date, today) < NIFAS_MAX_DAYS;
  return isRecent(effectiveBirth(settings)) ? undefined : births.filter(isRecent).sort().at(-1);
}

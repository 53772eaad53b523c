import { diffDays } from "@/lib/calendar/dates";
import { effectiveBirth, type HaidSettings, isPregnant, NIFAS_MAX_DAYS } from "./cycle-data";

const isRecent = (birth: string, today: string) => birth <= today && diffDays(birth, today) < NIFAS_MAX_DAYS;

/** Whether today's reckoning depends on a birth: she may still bleed after it, or counts as pregnant without it. */
export const isBirthOfNow = (birth: string, settings: HaidSettings, today: string) =>
  isRecent(birth, today) || (birth <= today && isPregnant(settings, today) && isPregnant(settings, birth));

/** Of these days of birth the latest one that her tracker should know of, when it knows of none that recent. */
export function unknownBirth(births: readonly string[], settings: HaidSettings, today: string): string | undefined {
  if (isRecent(effectiveBirth(settings) ?? "", today)) return undefined;
  return births
    .filter((birth) => isBirthOfNow(birth, settings, today))
    .sort()
    .at(-1);
}

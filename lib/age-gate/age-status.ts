/*
 * Sorts a birth date into adult or minor, stores that category on the device and reads it back.
 */
import { getItem, setItem } from "@/platform/store";

export const AGE_STATUS_KEY = "@veltari_age_gate_status";

const ADULT_AGE = 18;
const EARLIEST_YEAR = 1900;

export type AgeStatus = "adult" | "minor";
export type BirthDate = { day: number; month: number; year: number };

export async function readStoredAgeGateStatus(): Promise<AgeStatus | null> {
  const stored = await getItem(AGE_STATUS_KEY);
  return stored === "adult" || stored === "minor" ? stored : null;
}

export const persistAgeGateStatus = (status: AgeStatus) => setItem(AGE_STATUS_KEY, status);

export const canUseNotifications = (status: AgeStatus | null, signedIn: boolean) => status === "adult" && signedIn;

/** The age category of a birth date, by the phone's calendar; null when it is no date that a living person can have. */
export function classifyBirthDate({ day, month, year }: BirthDate, now = new Date()): AgeStatus | null {
  if (![day, month, year].every(Number.isInteger)) return null;
  // Also stops two-digit years, which Date would place in the 1900s: 99 never becomes 1999.
  if (year < EARLIEST_YEAR || year > now.getFullYear()) return null;

  // Date rolls impossible days over: 31 April becomes 1 May, so the parts no longer match.
  const birth = new Date(year, month - 1, day);
  const exists = birth.getFullYear() === year && birth.getMonth() === month - 1 && birth.getDate() === day;
  if (!exists || birth > now) return null;

  // Born on 29 February 2008, the birthday hasn't come on 28 February 2026: 18 - 1 = 17, a minor.
  const birthdayCame = now.getMonth() + 1 > month || (now.getMonth() + 1 === month && now.getDate() >= day);
  const age = now.getFullYear() - year - (birthdayCame ? 0 : 1);
  return age >= ADULT_AGE ? "adult" : "minor";
}

import { addDays, diffDays, later } from "@/lib/calendar/dates";

/** One noted day; a date has one record at most. */
export type HaidDay = {
  /** "YYYY-MM-DD" on the user's calendar. */
  date: string;
  /** Dry says that the bleeding has stopped. */
  flow: "blood" | "spotting" | "dry";
  /** Of blood only: dark and thick, or thin and red. */
  color?: "black" | "red" | null;
  ghusl: boolean;
};

export type HaidSettings = {
  enabled: boolean;
  /** Days of her menses, when she knows them. */
  habitLength?: number | null;
  /** Days from one period's start to the next, when she knows them. */
  cycleLength?: number | null;
  pregnantSince?: string | null;
  birthDate?: string | null;
  miscarriageDate?: string | null;
  gestationDays?: number | null;
  contraception: boolean;
  /** A reminder on the day on which purity is expected. */
  ghuslReminder: boolean;
};

export const DEFAULT_SETTINGS: HaidSettings = { enabled: false, contraception: false, ghuslReminder: true };

export const DEFAULT_HAID_DAYS = 7;
export const DEFAULT_CYCLE_LENGTH = 28;
export const NIFAS_MAX_DAYS = 40;
export const LABOUR_BLOOD_DAYS_BEFORE_BIRTH = 3;
export const MISCARRIAGE_NIFAS_MIN_GESTATION = 120;
export const LONGEST_PREGNANCY = 310;
export const CONTRACEPTION_WINDOW_DAYS = 3;
const PREGNANCY_DAYS_OFF = 3;

/** What the server keeps of a tracker. Any member may be missing or null. */
type TrackerAnswer = {
  enabled?: boolean;
  days?: readonly HaidDay[] | null;
  settings?: Partial<Record<keyof HaidSettings, unknown>> | null;
};

/** The longest habit, cycle or gestation to reckon with: dates far beyond a year would leave the calendar. */
export const LONGEST_LENGTH = 366;

/** A length below one day would keep the forecast from ever ending. */
export const isLength = (value: unknown): value is number =>
  Number.isInteger(value) && Number(value) >= 1 && Number(value) <= LONGEST_LENGTH;

const lengthOrAbsent = (value: unknown) => (isLength(value) ? value : undefined);

/** The days and settings to reckon with. */
export function cycleDataOf(answer: TrackerAnswer | null | undefined): { days: HaidDay[]; settings: HaidSettings } {
  const given = Object.entries(answer?.settings ?? {}).filter(([, value]) => value !== null && value !== undefined);
  const stored: Partial<HaidSettings> = Object.fromEntries(given);
  const settings: HaidSettings = {
    ...DEFAULT_SETTINGS,
    ...stored,
    enabled: answer?.enabled === true,
    habitLength: lengthOrAbsent(stored.habitLength),
    cycleLength: lengthOrAbsent(stored.cycleLength),
    gestationDays: lengthOrAbsent(stored.gestationDays),
  };
  return { days: [...(answer?.days ?? [])], settings };
}

/**
 * The birth that postpartum bleeding is counted from: a late miscarriage counts as one. The later one holds: after a
 * miscarriage the birth of an elder child no longer matters.
 */
export function effectiveBirth({ birthDate, miscarriageDate, gestationDays }: HaidSettings): string | null {
  const lateMiscarriage = (gestationDays ?? 0) >= MISCARRIAGE_NIFAS_MIN_GESTATION && miscarriageDate;
  return later(birthDate || "", lateMiscarriage || "") || null;
}

export type PregnancyDates = Pick<HaidSettings, "pregnantSince" | "birthDate" | "miscarriageDate">;

/** Without a birth in the tracker a pregnancy ends by itself. */
export function isPregnant({ pregnantSince, birthDate, miscarriageDate }: PregnancyDates, date: string): boolean {
  if (!pregnantSince || date < pregnantSince || diffDays(pregnantSince, date) >= LONGEST_PREGNANCY) return false;
  const end = later(birthDate ?? "", miscarriageDate ?? "");
  // An end before this pregnancy began belongs to an earlier one.
  return end < pregnantSince || date < end;
}

/** First and last day. */
export type Span = { start: string; end: string };

/** Midwives count a pregnancy from the first day of the last period, and she may be days off: that period is menses. */
export const isOfPregnancy = (settings: HaidSettings, { start }: Span, date = start) =>
  isPregnant(settings, date) && diffDays(settings.pregnantSince!, start) > PREGNANCY_DAYS_OFF;

/** Whether any day of it lies in the time after a birth, to which the blood of labour belongs. */
export function touchesNifas(settings: HaidSettings, { start, end }: Span): boolean {
  const birth = effectiveBirth(settings);
  if (!birth) return false;
  return diffDays(birth, end) >= -LABOUR_BLOOD_DAYS_BEFORE_BIRTH && diffDays(birth, start) < NIFAS_MAX_DAYS;
}

export const isInNifasWindow = (settings: HaidSettings, date: string) =>
  touchesNifas(settings, { start: date, end: date });

export function isNearEarlyMiscarriage({ miscarriageDate, gestationDays }: HaidSettings, date: string): boolean {
  if (!miscarriageDate || (gestationDays ?? 0) >= MISCARRIAGE_NIFAS_MIN_GESTATION) return false;
  return Math.abs(diffDays(miscarriageDate, date)) <= LABOUR_BLOOD_DAYS_BEFORE_BIRTH;
}

/** Whether a date lies close to a period that is due a whole number of cycles from a known one. */
export function isNearExpectedPeriod(knownStart: string | null, cycle: number | undefined, date: string): boolean {
  if (!knownStart || !cycle) return false;
  const expected = addDays(knownStart, Math.round(diffDays(knownStart, date) / cycle) * cycle);
  return Math.abs(diffDays(expected, date)) <= CONTRACEPTION_WINDOW_DAYS;
}

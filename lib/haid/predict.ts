import { addDays, diffDays } from "@/lib/calendar/dates";
import { findPeriods, isNotAmidCycle, readHistory } from "./blood-runs";
import {
  DEFAULT_CYCLE_LENGTH,
  DEFAULT_HAID_DAYS,
  type HaidDay,
  type HaidSettings,
  isInNifasWindow,
  isPregnant,
} from "./cycle-data";

export const LUTEAL_DAYS = 14;
export const FERTILE_BEFORE = 5;
export const FERTILE_AFTER = 1;

export type CyclePrediction = {
  habit?: number;
  cycleLength: number;
  /** The first pure day after the bleeding of today. */
  expectedPurity?: string;
  lastStart?: string;
  nextStart?: string;
  ovulation?: string;
  /** First and last day. */
  fertile?: [string, string];
};

const fertileAround = (ovulation: string): [string, string] => [
  addDays(ovulation, -FERTILE_BEFORE),
  addDays(ovulation, FERTILE_AFTER),
];

export function predict(days: readonly HaidDay[], settings: HaidSettings, today: string): CyclePrediction {
  const { runs, habit, cycleLength = DEFAULT_CYCLE_LENGTH } = readHistory(days, settings, today);
  const begun = runs.filter(({ start }) => start <= today);
  const prediction: CyclePrediction = { habit, cycleLength };

  const expectedEnd = begun.find(({ end }) => end >= today)?.expectedEnd;
  if (expectedEnd) prediction.expectedPurity = addDays(expectedEnd, 1);
  if (isPregnant(settings, today)) return prediction;

  const periods = findPeriods(begun, settings, cycleLength).flatMap(({ run, isPeriod }) => (isPeriod ? run : []));
  const lastStart = periods.filter(isNotAmidCycle).at(-1)?.start;
  if (!lastStart) return prediction;

  let nextStart = addDays(lastStart, cycleLength);
  while (nextStart < today) nextStart = addDays(nextStart, cycleLength);
  const ovulation = addDays(nextStart, -LUTEAL_DAYS);
  return { ...prediction, lastStart, nextStart, ovulation, fertile: fertileAround(ovulation) };
}

/** The fertile window that today lies in, or the next one. */
export function upcomingFertile({ fertile, cycleLength }: CyclePrediction, today: string) {
  if (!fertile) return null;
  let [start, end] = fertile;
  while (today > end) {
    start = addDays(start, cycleLength);
    end = addDays(end, cycleLength);
  }
  return { start, end, active: today >= start };
}

export type CyclePhase = {
  key: "menses" | "follicular" | "fertile" | "luteal";
  /** Days of the cycle, from 1, both included. */
  startDay: number;
  endDay: number;
  days: number;
  /** Share of the cycle in whole percent. */
  pct: number;
  from: string;
  to: string;
};

export type CyclePhases = {
  cycleStart: string;
  cycleLength: number;
  /** Today's day of the cycle; above its length when the period is late. */
  cycleDay: number;
  phases: CyclePhase[];
  /** Counted from her own last period; otherwise an example that starts today. */
  personalized: boolean;
};

/** Never above the highest: a habit as long as the cycle leaves the other parts no days. */
const clampInt = (value: number, lowest: number, highest: number) => Math.min(highest, Math.max(lowest, value));

/** The parts of the present cycle; null while she is pregnant or has just given birth. */
export function cyclePhases(days: readonly HaidDay[], settings: HaidSettings, today: string): CyclePhases | null {
  if (isPregnant(settings, today) || isInNifasWindow(settings, today)) return null;
  const { cycleLength, habit = DEFAULT_HAID_DAYS, lastStart } = predict(days, settings, today);
  const personalized = lastStart !== undefined && diffDays(lastStart, today) <= 2 * cycleLength;
  const cycleStart = personalized ? lastStart : today;
  const dayOf = (date: string) => diffDays(cycleStart, date) + 1;

  const [fertileFrom, fertileTo] = fertileAround(addDays(cycleStart, cycleLength - LUTEAL_DAYS));
  const mensesEnd = clampInt(habit, 0, cycleLength);
  const fertileStart = clampInt(dayOf(fertileFrom), mensesEnd + 1, cycleLength + 1);
  const fertileEnd = clampInt(dayOf(fertileTo), fertileStart, cycleLength);

  const phase = (key: CyclePhase["key"], startDay: number, endDay: number): CyclePhase => ({
    key,
    startDay,
    endDay,
    days: endDay - startDay + 1,
    pct: Math.round(((endDay - startDay + 1) / cycleLength) * 100),
    from: addDays(cycleStart, startDay - 1),
    to: addDays(cycleStart, endDay - 1),
  });
  const phases = [
    phase("menses", 1, mensesEnd),
    phase("follicular", mensesEnd + 1, fertileStart - 1),
    phase("fertile", fertileStart, fertileEnd),
    phase("luteal", fertileEnd + 1, cycleLength),
  ].filter(({ startDay, endDay }) => endDay >= startDay);

  return { cycleStart, cycleLength, cycleDay: Math.max(1, dayOf(today)), phases, personalized };
}

/** Days until the next period (negative when late) and until the fertile days (not above 0 within them). */
export function cycleCountdowns(phases: CyclePhases | null, prediction: CyclePrediction, today: string) {
  if (!phases?.personalized) return { nextHaidDays: null, isLate: false, fertileDays: null };
  const nextHaidDays = diffDays(today, addDays(phases.cycleStart, phases.cycleLength));
  const isLate = nextHaidDays < 0;
  const fertile = isLate ? null : upcomingFertile(prediction, today);
  return { nextHaidDays, isLate, fertileDays: fertile && diffDays(today, fertile.start) };
}

export type AgeBand = "teen" | "prime" | "declining" | "perimenopause";

/** Whole years on a day; null without two dates that can be read. */
export function ageYears(birth: string | null | undefined, today: string): number | null {
  const [born, now] = [birth ?? "", today].map((date) => date.split("-").map(Number));
  if (![born, now].every((date) => date.length === 3 && date.every(Number.isFinite)) || !birth) return null;
  const hadBirthday = now[1] > born[1] || (now[1] === born[1] && now[2] >= born[2]);
  const years = now[0] - born[0] - (hadBirthday ? 0 : 1);
  return years < 0 ? null : years;
}

export function ageBand(age: number | null): AgeBand | null {
  if (age === null) return null;
  if (age < 20) return "teen";
  if (age < 35) return "prime";
  return age < 45 ? "declining" : "perimenopause";
}

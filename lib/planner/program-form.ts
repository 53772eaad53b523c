import type { ClockTime } from "./appointment-form";
import { clockOf, minutesOf } from "./appointment-form";
import type { PlanType } from "./appointments";
import { type Anchor, clockAt, type ProgramItem } from "./programme";

/** An activity of the weekly programme while it is planned or changed. */
export type ProgramForm = {
  /** Null for one that isn't kept yet. */
  id: string | null;
  title: string;
  anchor: Anchor;
  /** From a prayer on; stays while the activity has a clock time. */
  offset: number;
  /** Counts for "fixed" alone. */
  time: ClockTime;
  hasDuration: boolean;
  duration: number;
  days: number[];
  note: string;
  color: string | null;
  type: PlanType;
};

export const WHOLE_WEEK = [0, 1, 2, 3, 4, 5, 6];

export const emptyActivity = (now: Date): ProgramForm => ({
  id: null,
  title: "",
  anchor: "fajr",
  offset: 0,
  time: clockOf(now),
  hasDuration: false,
  duration: 30,
  days: WHOLE_WEEK,
  note: "",
  color: null,
  type: "event",
});

export function formOfActivity(item: ProgramItem, now: Date): ProgramForm {
  const isFixed = item.anchor === "fixed";
  const { hour, minute } = clockAt(item.offsetMinutes);
  return {
    id: item.id,
    title: item.title,
    anchor: item.anchor,
    offset: isFixed ? 0 : item.offsetMinutes,
    time: isFixed ? { hour, minute } : clockOf(now),
    hasDuration: item.durationMinutes !== undefined,
    duration: item.durationMinutes ?? 30,
    days: item.days,
    note: item.note ?? "",
    color: item.color ?? null,
    type: item.type ?? "event",
  };
}

/** What its time hangs on, and how far from there. */
export const placeOf = ({ anchor, offset, time }: ProgramForm) => ({
  anchor,
  offsetMinutes: anchor === "fixed" ? minutesOf(time) : offset,
});

/** As it is stored: every field is named, and one without a value removes what was there. */
export const activityOf = (form: ProgramForm): Omit<ProgramItem, "id"> => ({
  title: form.title.trim(),
  ...placeOf(form),
  durationMinutes: form.hasDuration ? form.duration : undefined,
  days: form.days,
  note: form.note.trim() || undefined,
  color: form.color ?? undefined,
  type: form.type,
});

/** Switches a weekday on or off. No day at all stands for the whole week, and the last one stays. */
export function toggleProgDay(days: readonly number[], weekday: number): number[] {
  const chosen = days.length > 0 ? days : WHOLE_WEEK;
  if (!chosen.includes(weekday)) return [...chosen, weekday].sort((a, b) => a - b);
  return chosen.length === 1 ? [...chosen] : chosen.filter((day) => day !== weekday);
}

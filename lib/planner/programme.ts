import { DAY_MINUTES } from "@/constants/time";
import { minutesFromMidnight } from "@/lib/prayer/next-prayer";
import { PRAYER_KEYS, type PrayerKey, type PrayerTimes } from "@/lib/prayer/times";
import { createEntryList } from "@/lib/store/entry-list";
import type { PlanType } from "./appointments";

/** What the time of an activity hangs on: a prayer, sunrise, or a clock time. */
export const ANCHORS = [...PRAYER_KEYS, "fixed"] as const;
export type Anchor = (typeof ANCHORS)[number];

/** The five, in their order. Sunrise is a time, but no prayer. */
export const PRAYERS = ["fajr", "dhuhr", "asr", "maghrib", "isha"] as const satisfies readonly PrayerKey[];
export type Prayer = (typeof PRAYERS)[number];

/** An activity that comes back each week. */
export type ProgramItem = {
  id: string;
  title: string;
  anchor: Anchor;
  /** From the anchor on, negative before it; "fixed" counts from midnight. */
  offsetMinutes: number;
  durationMinutes?: number;
  /** Weekdays from 0, Sunday; none of them means every day. */
  days: number[];
  note?: string;
  color?: string;
  type?: PlanType;
};

/** An activity in its place on a day. */
export type ResolvedProgramItem = {
  item: ProgramItem;
  /** From the day's midnight: negative on the evening before, from 1440 on in the coming night. */
  minutes: number;
  /** What the clock shows then. */
  hour: number;
  minute: number;
  /** -1 for the day before, 1 for the next. */
  dayOffset: number;
};

export type TimelineEntry =
  { kind: "program"; resolved: ResolvedProgramItem } | { kind: "prayer"; prayer: Prayer; minutes: number };

const isAnchor = (value: unknown) => ANCHORS.some((anchor) => anchor === value);

export const programItems = createEntryList<ProgramItem>(
  "@program_items",
  ({ title, anchor, offsetMinutes, days }) =>
    typeof title === "string" && isAnchor(anchor) && typeof offsetMinutes === "number" && Array.isArray(days),
);

export const {
  load: loadProgramItems,
  save: saveProgramItems,
  add: addProgramItem,
  update: updateProgramItem,
  remove: deleteProgramItem,
} = programItems;

export const getProgramItemById = async (id: string) =>
  (await loadProgramItems()).find((item) => item.id === id) ?? null;

const CLOCK = /^([01]\d|2[0-3]):[0-5]\d$/;

/** Whether a text is a clock time "HH:MM". */
export const isClockTime = (text: string) => CLOCK.test(text);

/** Minutes of a prayer from the day's midnight; an isha after the next one belongs to this day, above 1440. */
const minutesOfPrayer = (times: PrayerTimes, key: PrayerKey) =>
  isClockTime(times[key]) ? minutesFromMidnight(times)[key] : null;

/** Null when the day has no such time. */
export function resolveItemMinutes(
  { anchor, offsetMinutes }: Pick<ProgramItem, "anchor" | "offsetMinutes">,
  times: PrayerTimes | null,
): number | null {
  if (anchor === "fixed") return offsetMinutes;
  const start = times && minutesOfPrayer(times, anchor);
  return start === null ? null : start + offsetMinutes;
}

/** What the clock shows a number of minutes after midnight, and on which day. */
export function clockAt(minutes: number) {
  const dayOffset = Math.floor(minutes / DAY_MINUTES);
  const clock = minutes - dayOffset * DAY_MINUTES;
  const hour = Math.floor(clock / 60);
  return { hour, minute: clock - hour * 60, dayOffset };
}

export const itemRecursOn = ({ days }: Pick<ProgramItem, "days">, weekday: number) =>
  days.length === 0 || days.includes(weekday);

/** The activities of a day in their order. Without prayer times only those at a clock time have a place. */
export function programForDay(
  items: readonly ProgramItem[],
  weekday: number,
  times: PrayerTimes | null,
): ResolvedProgramItem[] {
  return items
    .filter((item) => itemRecursOn(item, weekday))
    .flatMap((item) => {
      const minutes = resolveItemMinutes(item, times);
      return minutes === null ? [] : [{ item, minutes, ...clockAt(minutes) }];
    })
    .sort((a, b) => a.minutes - b.minutes);
}

const minutesOf = (entry: TimelineEntry) => (entry.kind === "prayer" ? entry.minutes : entry.resolved.minutes);

/** Activities and prayers of a day in one line; at the same minute the prayer comes first. */
export function buildDailyTimeline(
  times: PrayerTimes | null,
  resolved: readonly ResolvedProgramItem[],
): TimelineEntry[] {
  const prayers = PRAYERS.flatMap((prayer): TimelineEntry[] => {
    const minutes = times && minutesOfPrayer(times, prayer);
    return minutes === null ? [] : [{ kind: "prayer", prayer, minutes }];
  });
  const activities = resolved.map((each): TimelineEntry => ({ kind: "program", resolved: each }));
  return [...prayers, ...activities].sort((a, b) => minutesOf(a) - minutesOf(b));
}

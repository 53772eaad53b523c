import { minutesOfClock, noonOf } from "@/lib/calendar/dates";
import type { PrayerTimes } from "@/lib/prayer/times";
import { createPreferences } from "@/lib/store/preferences";
import { type Anchor, isClockTime, PRAYERS, type Prayer } from "./programme";

/** What the user wants to be warned of. */
export type PrayerConflictPrefs = {
  /** The five daily prayers. */
  enabled: boolean;
  dailyWindowMinutes: number;
  blockJumuah: boolean;
  jumuahWindowMinutes: number;
};

export const DEFAULT_PRAYER_CONFLICT_PREFS: PrayerConflictPrefs = {
  enabled: true,
  dailyWindowMinutes: 30,
  blockJumuah: true,
  jumuahWindowMinutes: 90,
};

/** For the days on which a woman doesn't pray. */
export const NO_WARNINGS: PrayerConflictPrefs = {
  ...DEFAULT_PRAYER_CONFLICT_PREFS,
  enabled: false,
  blockJumuah: false,
};

/** A stored length within its limits; what is no number counts as never set. */
function readWindow(value: unknown, longest: number, standard: number) {
  const isReadable = typeof value === "number" || typeof value === "string" || value === null;
  const minutes = isReadable ? Math.round(Number(value)) : Number.NaN;
  return Number.isFinite(minutes) ? Math.min(longest, Math.max(1, minutes)) : standard;
}

export const prayerConflictPrefs = createPreferences<PrayerConflictPrefs>(
  "@prayer_conflict_prefs",
  DEFAULT_PRAYER_CONFLICT_PREFS,
  (stored) => {
    const { enabled, dailyWindowMinutes, blockJumuah, jumuahWindowMinutes } = {
      ...DEFAULT_PRAYER_CONFLICT_PREFS,
      ...stored,
    };
    return {
      enabled: enabled === true,
      dailyWindowMinutes: readWindow(dailyWindowMinutes, 120, DEFAULT_PRAYER_CONFLICT_PREFS.dailyWindowMinutes),
      blockJumuah: blockJumuah === true,
      jumuahWindowMinutes: readWindow(jumuahWindowMinutes, 240, DEFAULT_PRAYER_CONFLICT_PREFS.jumuahWindowMinutes),
    };
  },
);

export type PrayerConflict = { kind: "jumuah"; prayer: "dhuhr" } | { kind: "daily"; prayer: Prayer } | { kind: "none" };

const FRIDAY = 5;

/** With which prayer a start at a clock time collides on a day "YYYY-MM-DD". Only the clock counts, within that day. */
export function detectPrayerConflict(
  day: string,
  hour: number,
  minute: number,
  times: PrayerTimes,
  prefs: PrayerConflictPrefs,
): PrayerConflict {
  const start = hour * 60 + minute;
  const holds = (prayer: Prayer, length: number) => {
    const since = isClockTime(times[prayer]) ? start - minutesOfClock(times[prayer]) : -1;
    return since >= 0 && since < length;
  };

  if (prefs.blockJumuah && noonOf(day).getDay() === FRIDAY && holds("dhuhr", prefs.jumuahWindowMinutes)) {
    return { kind: "jumuah", prayer: "dhuhr" };
  }
  const prayer = prefs.enabled && PRAYERS.find((each) => holds(each, prefs.dailyWindowMinutes));
  return prayer ? { kind: "daily", prayer } : { kind: "none" };
}

/** Whether an activity is in the way of a prayer. The one that it hangs on doesn't count, unless that is a Friday's. */
export function isInTheWay(
  day: string,
  { hour, minute, anchor }: { hour: number; minute: number; anchor: Anchor },
  times: PrayerTimes | null,
  prefs: PrayerConflictPrefs,
): boolean {
  if (!times) return false;
  const conflict = detectPrayerConflict(day, hour, minute, times, prefs);
  return conflict.kind === "jumuah" || (conflict.kind === "daily" && conflict.prayer !== anchor);
}

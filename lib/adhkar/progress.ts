import { HOUR_MS } from "@/constants/time";
import type { AdhkarItem } from "@/data/adhkar/types";
import { isoDate } from "@/lib/calendar/dates";
import { isRecord, readRecord, writeRecord } from "@/lib/store/records";

const PROGRESS_KEY = "@adhkar_progress";

/** How often each item was said, by its id. */
export type AdhkarCounts = Record<string, number>;

/** The night lasts from noon to noon, and has the date of the day on which it begins. */
export type AdhkarTime = { day: string; night: string };
export type AdhkarProgress = AdhkarTime & { counts: AdhkarCounts };

export const nightOf = (now: Date) => isoDate(new Date(now.getTime() - 12 * HOUR_MS));
export const timeOf = (now: Date): AdhkarTime => ({ day: isoDate(now), night: nightOf(now) });

/** Said before sleep, by their place in this category: those belong to the night, also after midnight. */
const BEFORE_SLEEP = /^sleep_\d+$/;

/** What still counts at a later time. */
export function countsAt({ day, night }: AdhkarTime, { counts, ...since }: AdhkarProgress): AdhkarCounts {
  const holds = (id: string) => (BEFORE_SLEEP.test(id) ? since.night === night : since.day === day);
  return Object.fromEntries(Object.entries(counts).filter(([id]) => holds(id)));
}

/** What was kept and counts now; nothing when it can't be read. */
export async function loadAdhkarProgress(): Promise<AdhkarCounts> {
  const stored = await readRecord<Partial<AdhkarProgress>>(PROGRESS_KEY).catch(() => null);
  if (!isRecord(stored) || !isRecord(stored.counts)) return {};
  const now = timeOf(new Date());
  // Without a night, all was counted on that day.
  const { day = "", night = day === now.day ? now.night : "", counts } = stored;
  return countsAt(now, { day, night, counts });
}

/** By their place in this category: those are said anew after each prayer. */
const AFTER_PRAYER = /^after_every_prayer_/;

/** Keeps the counts, except those after the prayer. */
export function saveAdhkarProgress({ day, night, counts }: AdhkarProgress): Promise<void> {
  const kept = Object.entries(counts).filter(([id]) => !AFTER_PRAYER.test(id));
  const hasNight = kept.some(([id]) => BEFORE_SLEEP.test(id));
  return writeRecord(PROGRESS_KEY, { day, counts: Object.fromEntries(kept), ...(hasNight && { night }) });
}

export const isComplete = (item: AdhkarItem, counts: AdhkarCounts) => (counts[item.id] ?? 0) >= item.count;

/** The counts after one more time; an item that is complete stays as it is. */
export const countOnce = (counts: AdhkarCounts, item: AdhkarItem): AdhkarCounts =>
  isComplete(item, counts) ? counts : { ...counts, [item.id]: (counts[item.id] ?? 0) + 1 };

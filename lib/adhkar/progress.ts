import type { AdhkarItem } from "@/data/adhkar/types";
import { isoToday } from "@/lib/calendar/dates";
import { isRecord, readRecord, writeRecord } from "@/lib/store/records";

const PROGRESS_KEY = "@adhkar_progress";

/** How often each item was said today, by its id. */
export type AdhkarCounts = Record<string, number>;

/** Today's counts; none on a new day, or when they can't be read. */
export async function loadAdhkarProgress(): Promise<AdhkarCounts> {
  const stored = await readRecord<{ day: string; counts: AdhkarCounts }>(PROGRESS_KEY).catch(() => null);
  return isRecord(stored) && stored.day === isoToday() && isRecord(stored.counts) ? stored.counts : {};
}

/** By their place in this category: those are said anew after each prayer. */
const AFTER_PRAYER = /^after_every_prayer_/;

/** Keeps the counts for today, except those after the prayer. */
export function saveAdhkarProgress(counts: AdhkarCounts): Promise<void> {
  const kept = Object.entries(counts).filter(([id]) => !AFTER_PRAYER.test(id));
  return writeRecord(PROGRESS_KEY, { day: isoToday(), counts: Object.fromEntries(kept) });
}

export const isComplete = (item: AdhkarItem, counts: AdhkarCounts) => (counts[item.id] ?? 0) >= item.count;

/** The counts after one more time; an item that is complete stays as it is. */
export const countOnce = (counts: AdhkarCounts, item: AdhkarItem): AdhkarCounts =>
  isComplete(item, counts) ? counts : { ...counts, [item.id]: (counts[item.id] ?? 0) + 1 };

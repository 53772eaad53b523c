import { isoToday } from "@/lib/calendar/dates";
import { readRecord, writeRecord } from "@/lib/store/records";
import { removeItem } from "@/platform/store";

/** Where the phone keeps whether she is excused from prayer. */
export const haidExcusedKey = (userId: number) => `@haid_excused_${userId}` as const;

/** Whether a woman is excused from prayer, for what runs without her records at hand. */
export type ExcusedState = {
  excused: boolean;
  /** The last day of it, on the phone's calendar. */
  until?: string;
};

/** Lapses by itself after its last day. What can't be read never silences a call to prayer. */
export async function readExcusedState(userId: number): Promise<ExcusedState> {
  const stored = await readRecord<ExcusedState>(haidExcusedKey(userId)).catch(() => null);
  if (stored?.excused !== true || (stored.until && stored.until < isoToday())) return { excused: false };
  return stored.until ? { excused: true, until: stored.until } : { excused: true };
}

export const writeExcusedState = (userId: number, state: ExcusedState) => writeRecord(haidExcusedKey(userId), state);

/** Forgets whether the user is excused from prayer. */
export const clearExcusedState = (userId: number) => removeItem(haidExcusedKey(userId));

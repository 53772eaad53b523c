import { isoToday } from "@/lib/calendar/dates";
import { getUserInfo } from "@/lib/session/session-store";
import { readRecord } from "@/lib/store/records";
import { updateItem } from "@/platform/store";

/** Where the phone keeps whether she is excused from prayer. */
export const haidExcusedKey = (userId: number) => `@haid_excused_${userId}` as const;

/** Whether a woman is excused from prayer, for what runs without her records at hand. */
export type ExcusedState = {
  excused: boolean;
  /** The last day of it, on the phone's calendar. */
  until?: string;
};

/** Lapses by itself after its last day. What can't be read never silences a call to prayer. */
export async function readExcusedState(userId: number, day = isoToday()): Promise<ExcusedState> {
  const stored = await readRecord<ExcusedState>(haidExcusedKey(userId)).catch(() => null);
  if (stored?.excused !== true || (stored.until && stored.until < day)) return { excused: false };
  return stored.until ? { excused: true, until: stored.until } : { excused: true };
}

/**
 * Whether the signed-in user is excused on a day. Whatever calls to prayer or fasting asks this first; a screen asks
 * `useExcusedDays`.
 */
export async function loadExcuse(day = isoToday()): Promise<ExcusedState> {
  const user = await getUserInfo().catch(() => null);
  return user ? readExcusedState(user.id, day) : { excused: false };
}

// Whoever watches the key hears only of days that have begun, ended or moved.

export const writeExcusedState = (userId: number, state: ExcusedState) =>
  updateItem(haidExcusedKey(userId), () => JSON.stringify(state));

/** Forgets whether the user is excused from prayer. */
export const clearExcusedState = (userId: number) => updateItem(haidExcusedKey(userId), () => null);

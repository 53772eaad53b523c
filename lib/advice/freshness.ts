import { DAY_MS } from "@/constants/time";
import type { AppState, DailyCheckin } from "@/lib/app-state/types";
import { addDays, utcDate } from "@/lib/calendar/dates";
import { isRecord } from "@/lib/store/records";
import { textHash } from "@/lib/store/text-hash";

export const ADVICE_TTL_MS = 7 * DAY_MS;

/** When a kept answer arrived; earlier versions noted only its week. */
export type AdviceAge = { generatedAt?: number; date?: string };

/** The Saturday with which this week began, in UTC. */
export function currentWeekKey(now = new Date()): string {
  return addDays(utcDate(now), -((now.getUTCDay() + 1) % 7));
}

export function adviceStillFresh(record: AdviceAge | null | undefined, now = new Date()): boolean {
  if (!record) return false;
  if (typeof record.generatedAt !== "number") return record.date === currentWeekKey(now);
  // A moment ahead of now came from a clock that was wrong.
  const age = now.getTime() - record.generatedAt;
  return age >= 0 && age < ADVICE_TTL_MS;
}

/** Say when or by whom something was written, not what. */
const NOT_SAID = [
  "updatedAt",
  "createdAt",
  "lastUpdated",
  "lastModified",
  "modifiedAt",
  "syncedAt",
  "syncedFromPartner",
];

/** A short text that changes when the family's answers, issues or children do, whatever their order. */
export function adviceDiagnosticSig(state: AppState): string {
  const { parentProfile, environments, issues, children } = state;
  const family = children.map(({ id, name, birthDate }) => ({ id, name, birthDate }));
  return textHash(JSON.stringify(inOrder([parentProfile, environments, issues, family])));
}

function inOrder(value: unknown): unknown {
  if (Array.isArray(value)) {
    return value
      .map(inOrder)
      .map((item) => ({ item, text: JSON.stringify(item) ?? "null" }))
      .sort((one, other) => (one.text < other.text ? -1 : one.text > other.text ? 1 : 0))
      .map(({ item }) => item);
  }
  if (!isRecord(value)) return value;
  const names = Object.keys(value).filter((name) => !NOT_SAID.includes(name));
  return Object.fromEntries(names.sort().map((name) => [name, inOrder(value[name])]));
}

/** A day counts from its beginning in UTC. */
export const checkinsLast7Days = (checkins: DailyCheckin[], now = new Date()): DailyCheckin[] =>
  checkins.filter(({ date }) => Date.parse(date) > now.getTime() - ADVICE_TTL_MS);

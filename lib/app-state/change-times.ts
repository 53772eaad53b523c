import { DAY_MS } from "@/constants/time";
import { differencesBetween, isOfDay, itemOfField, onlyWhere } from "./changes";
import { type AppState, type ChangeTimes, defaultAppState } from "./types";

/** Its time says when all data was cleared: what is older goes on every phone. */
export const CLEARING = "all data";

/** What a record holds was changed at some time, also when nobody noted when. */
const LONG_AGO = 1;

export const withAllTimes = (record: AppState, noted: ChangeTimes = {}): ChangeTimes => ({
  ...Object.fromEntries(differencesBetween(defaultAppState, record).map((path) => [path, LONG_AGO])),
  ...noted,
});

/** A record with its children's belongings under their keys, and when all in it was changed. */
export type Timed = { record: AppState; times: ChangeTimes };

/** What is left of a record after a clearing of which whoever wrote it hadn't heard. */
export function withoutCleared({ record, times }: Timed, clearedAt = 0): Timed {
  if ((times[CLEARING] ?? 0) >= clearedAt) return { record, times };
  const left = Object.fromEntries(Object.entries(times).filter(([, moment]) => moment > clearedAt));
  return { record: onlyWhere(record, (path) => path in left), times: left };
}

/** The times of a copy under the keys that the children have on this phone. */
export function underKeys(times: ChangeTimes, keys: Record<string, string>): ChangeTimes {
  if (Object.entries(keys).every(([theirs, own]) => theirs === own)) return times;
  const moved: ChangeTimes = {};
  for (const [path, moment] of Object.entries(times)) {
    const own = path.replace(/^(children|environments)\/(\S+)/, (_, list, key) => `${list}/${keys[key] ?? key}`);
    moved[own] = Math.max(moment, moved[own] ?? 0);
  }
  return moved;
}

export const isLater = (one: ChangeTimes, other: ChangeTimes) => (path: string) => one[path] > (other[path] ?? 0);

export const latestTimes = (one: ChangeTimes, other: ChangeTimes): ChangeTimes => ({
  ...one,
  ...Object.fromEntries(Object.entries(other).filter(([path]) => isLater(other, one)(path))),
});

export const latestOf = (times: ChangeTimes) =>
  Object.values(times).reduce((latest, moment) => Math.max(latest, moment), 0);

const MEMORY_OF_DAYS_MS = 90 * DAY_MS;

/** Of what was removed only the time of that counts. For what belongs to one day, that too is forgotten in the end. */
export function withoutOutdated(times: ChangeTimes, record: AppState): ChangeTimes {
  const present = new Set(differencesBetween(defaultAppState, record));
  const oldest = latestOf(times) - MEMORY_OF_DAYS_MS;
  const isOutdated = ([path, moment]: [string, number]) => {
    if (present.has(path)) return false;
    if (isOfDay(path)) return moment < oldest;
    const item = itemOfField(path);
    return item in times && !present.has(item);
  };
  return Object.fromEntries(Object.entries(times).filter((entry) => !isOutdated(entry)));
}

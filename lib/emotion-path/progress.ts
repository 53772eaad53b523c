import { EMOTION_PATH } from "@/data/emotion-path";
import { isRecord, parseStored } from "@/lib/store/records";

/** The phone's own: it stays through a sign-out. */
export const PROGRESS_KEY = "emotion_path_progress";

export type Side = "parent" | "child";

/** A flag for each task, in the order of the programme. */
export type WeekProgress = { parentDone: boolean[]; childDone: boolean[]; startedAt: string };

/** By the number of the week; a week that was never ticked has none. */
export type Progress = Record<string, WeekProgress>;

export const WEEKS = EMOTION_PATH.weeks.length;

const isWeek = (value: unknown): value is WeekProgress =>
  isRecord(value) && Array.isArray(value.parentDone) && Array.isArray(value.childDone);

export function parseProgress(text: string | null): Progress {
  const stored = parseStored<unknown>(text);
  if (!isRecord(stored)) return {};
  return Object.fromEntries(
    Object.entries(stored).filter((entry): entry is [string, WeekProgress] => isWeek(entry[1])),
  );
}

/** How much of a week is done, from 0 to 100. */
export function getWeekCompletion(progress: Progress, week: number): number {
  const done = progress[week];
  if (!done) return 0;
  const { parent_tasks, child_tasks } = EMOTION_PATH.weeks[week - 1];
  const ticked = [...done.parentDone, ...done.childDone].filter(Boolean).length;
  return Math.round((ticked / (parent_tasks.length + child_tasks.length)) * 100);
}

/** The week after the last one that is done, whatever lies before it. */
export function getCurrentWeek(progress: Progress): number {
  const weeks = EMOTION_PATH.weeks.map(({ week }) => week);
  const lastDone = weeks.findLast((week) => getWeekCompletion(progress, week) === 100) ?? 0;
  return Math.min(lastDone + 1, WEEKS);
}

/** One may look a week ahead. */
export const isLocked = (week: number, current: number) => week > current + 1;

export function toggleTask(progress: Progress, week: number, side: Side, index: number, now: Date): Progress {
  const { parent_tasks, child_tasks } = EMOTION_PATH.weeks[week - 1];
  const before = progress[week] ?? {
    parentDone: parent_tasks.map(() => false),
    childDone: child_tasks.map(() => false),
    startedAt: now.toISOString(),
  };
  const list = side === "parent" ? "parentDone" : "childDone";
  const flags = before[list].map((done, place) => (place === index ? !done : done));
  return { ...progress, [week]: { ...before, [list]: flags } };
}

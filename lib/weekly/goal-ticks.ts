import { parseStored, updateList } from "@/lib/store/records";

/** The ticked goals of all children, years and weeks, in the order in which they were ticked. */
export const GOAL_TICKS_KEY = "@weekly_progress_v2";

/** A week of a child's programme. The last year's comes again each year after it, so the child's own is told too. */
export type ProgrammeWeek = { childId: string; year: number; yearOfLife: number; week: number };

export const getGoalId = ({ childId, yearOfLife, week }: ProgrammeWeek, num: number) =>
  `${childId}_y${yearOfLife}_w${week}_g${num}`;

export function parseGoalTicks(text: string | null): string[] {
  const ids = parseStored<unknown>(text);
  return Array.isArray(ids) ? ids : [];
}

/**
 * Gives all ticks after the change. Under a former id of the child the goal may still be ticked for the other parent,
 * and would come back from there.
 */
export const tickGoal = (id: string, isDone: boolean, formerIds: string[] = []) =>
  updateList<string>(GOAL_TICKS_KEY, (ids) => [
    ...ids.filter((each) => each !== id && !formerIds.includes(each)),
    ...(isDone ? [id] : []),
  ]);

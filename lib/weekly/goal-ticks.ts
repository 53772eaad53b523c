/** The ticked goals of all children, years and weeks, in the order in which they were ticked. */
export const GOAL_TICKS_KEY = "@weekly_progress_v2";

/** A week of a child's programme. */
export type ProgrammeWeek = { childId: string; year: number; week: number };

export const getGoalId = ({ childId, year, week }: ProgrammeWeek, num: number) =>
  `${childId}_y${year}_w${week}_g${num}`;

import { useUtcToday } from "@/lib/calendar/use-today";
import { getYearKey } from "@/lib/children/age";
import { useStored } from "@/lib/store/use-stored";
import { GOAL_TICKS_KEY, parseGoalTicks } from "./goal-ticks";
import { useMultipleWeekData, weekEntryKey } from "./use-programme";
import { type Born, countGoals, currentWeekOf, type GoalCount } from "./week-goals";
import { weekViewOf } from "./year-view";

/**
 * The goals of each child's current week, in the order of the children, also after every tick. The server is asked for
 * weeks that the phone doesn't hold; until they come, nobody knows their goals.
 */
export function useWeekGoals(children: Born[]): (GoalCount | undefined)[] {
  // The programme's weeks turn at midnight UTC.
  const now = new Date(useUtcToday());
  const places = children.map((child) => currentWeekOf(child, now));
  const entries = places.map(({ year, week }) => ({ yearKey: getYearKey(year), week }));
  const weeks = useMultipleWeekData(entries);
  const ticks = useStored(GOAL_TICKS_KEY, parseGoalTicks) ?? [];

  return places.map((place, index) => {
    const week = weeks[weekEntryKey(entries[index])];
    return week && countGoals(weekViewOf(week), place, ticks);
  });
}

import { useEffect, useState } from "react";
import { findChild } from "@/lib/app-state/child-ids";
import type { Child } from "@/lib/app-state/types";
import { useNow } from "@/lib/calendar/use-now";
import { getYearKey } from "@/lib/children/age";
import { useTexts } from "@/lib/i18n/use-texts";
import { useStored } from "@/lib/store/use-stored";
import { refreshGoalWidget } from "@/widgets/refresh";
import { followChild } from "./goal-of-today";
import { GOAL_TICKS_KEY, getGoalId, parseGoalTicks, tickGoal } from "./goal-ticks";
import { useWeeklyData } from "./use-programme";
import { currentWeekOf } from "./week-goals";
import { recordGoalCompleted, scheduleGoalsIncompleteReminder } from "./weekly-reminders";
import { arabicYearName, type NumberedGoal, weekOf, yearViewOf } from "./year-view";

/** The child and the week that the weekly tab shows, of a family with children. */
export function useShownWeek(children: Child[]) {
  const { language } = useTexts();
  // The list is in the order of age, so a birth date that is filled in moves a child.
  const [selected, setSelected] = useState(children[0].id);
  // Whoever looked ahead last week finds the present one when they return.
  const [chosen, setChosen] = useState<{ week: number; during: number } | null>(null);
  const ticks = useStored(GOAL_TICKS_KEY, parseGoalTicks) ?? [];

  const child = findChild(children, selected) ?? children[0];
  const current = currentWeekOf(child, useNow());
  const { year } = current;
  const number = chosen?.during === current.week ? chosen.week : current.week;

  const { yearData, loading, error, retry } = useWeeklyData(getYearKey(year));
  // While another year is on its way, the last child's isn't shown under this one's name.
  const view = yearData && !loading ? yearViewOf(yearData, year) : null;
  const week = view && weekOf(view.weeks, number);
  const shown = { ...current, week: number };

  // The widget draws what the phone holds, so it follows once the programme is there.
  useEffect(() => {
    if (!loading) followChild(child.id).then(refreshGoalWidget, () => {});
  }, [child.id, loading]);

  async function tick({ num }: NumberedGoal, isDone: boolean) {
    const formerIds = (child.formerIds ?? []).filter((id) => !children.some((other) => other.id === id));
    const formerGoals = formerIds.map((childId) => getGoalId({ ...shown, childId }, num));
    try {
      await tickGoal(getGoalId(shown, num), isDone, formerGoals);
      await refreshGoalWidget();
      if (!isDone) return;
      await recordGoalCompleted();
      await scheduleGoalsIncompleteReminder(language);
    } catch (error) {
      console.error("Failed to store a ticked goal:", error);
    }
  }

  return {
    child,
    place: children.indexOf(child),
    hasBirthDate: current.hasBirthDate,
    year,
    yearName: view?.name ?? arabicYearName(year),
    view,
    loading,
    /** The programme couldn't be had. */
    failed: error !== null,
    retry,
    week,
    number,
    total: view?.total_weeks ?? 52,
    isOtherWeek: number !== current.week,
    choose(index: number) {
      setSelected(children[index].id);
      setChosen(null);
    },
    goToWeek: (week: number) => setChosen({ week, during: current.week }),
    goToCurrentWeek: () => setChosen(null),
    isDone: ({ num }: NumberedGoal) => ticks.includes(getGoalId(shown, num)),
    tick,
  };
}

export type ShownWeek = ReturnType<typeof useShownWeek>;

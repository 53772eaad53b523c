import { loadAppState } from "@/lib/app-state/device-store";
import type { Child } from "@/lib/app-state/types";
import { isInProgramme, programmePlace } from "@/lib/children/age";
import { readStoredLanguage } from "@/lib/i18n/choices";
import type { Language } from "@/lib/i18n/tx";
import { getUserInfo } from "@/lib/session/session-store";
import { readList } from "@/lib/store/records";
import { GOAL_TICKS_KEY, getGoalId, type ProgrammeWeek } from "./goal-ticks";
import { readKeptWeek, readKeptYear, yearOfKey } from "./programme";
import { type WeeklyWeekView, weekOf, weekViewOf, yearViewOf } from "./year-view";

export type Born = Pick<Child, "id" | "birthDate">;
export type GoalCount = { done: number; all: number };

/** In whole percents; a week without goals has none done. */
export const percentDone = ({ done, all }: GoalCount): number => (all ? Math.round((done / all) * 100) : 0);

/** Where a child stands in the programme now. Without a birth date it begins at the beginning. */
export function currentWeekOf({ id, birthDate }: Born, now = new Date()): ProgrammeWeek & { hasBirthDate: boolean } {
  const place = programmePlace(birthDate, now);
  const year = yearOfKey(place?.yearKey ?? "");
  if (!place || year === null) return { childId: id, year: 0, yearOfLife: 0, week: 1, hasBirthDate: false };
  return { childId: id, year, yearOfLife: place.years, week: place.week, hasBirthDate: true };
}

export function countGoals(shown: WeeklyWeekView, place: ProgrammeWeek, ticks: string[]): GoalCount {
  const done = shown.goals.filter(({ num }) => ticks.includes(getGoalId(place, num)));
  return { done: done.length, all: shown.goals_count };
}

/**
 * How many goals a child's current week has, and how many of them are done, by what the phone keeps: the server isn't
 * asked. Null while the phone doesn't hold the programme of that week. Fails when the store does.
 */
export async function countWeekGoals(child: Born, now = new Date()): Promise<GoalCount | null> {
  const place = currentWeekOf(child, now);
  const week = await findKeptWeek(place);
  return week && countGoals(week, place, await readList<string>(GOAL_TICKS_KEY));
}

/**
 * The same for all children of the signed-in account together who aren't grown yet; null when nothing is known of any of
 * them, and when nothing is open but what the phone doesn't hold.
 */
export async function countAllWeekGoals(now = new Date()): Promise<GoalCount | null> {
  const user = await getUserInfo();
  const { children } = await loadAppState(user?.id ?? null);
  const learners = children.filter((child) => isInProgramme(child, now));
  const counts = await Promise.all(learners.map((child) => countWeekGoals(child, now)));
  const known = counts.filter((count) => count !== null);
  if (known.length === 0) return null;
  const sum = known.reduce((sum, { done, all }) => ({ done: sum.done + done, all: sum.all + all }), {
    done: 0,
    all: 0,
  });
  return sum.done < sum.all || known.length === counts.length ? sum : null;
}

/** By what the phone keeps. The goals are the same in every language, so a programme kept in another one will do. */
export async function findKeptWeek({ year, week }: ProgrammeWeek): Promise<WeeklyWeekView | null> {
  const languages = new Set<Language>([await readStoredLanguage(), "nl", "en", "ar"]);
  for (const language of languages) {
    const keptYear = await readKeptYear(year, language);
    const found = keptYear && weekOf(yearViewOf(keptYear, year).weeks, week);
    if (found) return found;
    const keptWeek = await readKeptWeek(year, week, language);
    if (keptWeek) return weekViewOf(keptWeek);
  }
  return null;
}

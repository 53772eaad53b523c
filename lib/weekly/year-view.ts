import type { WeeklyActivity, WeeklyFoundation, WeeklyGoal, WeeklyWeekData, WeeklyYearData } from "./types";

/** The stages of upbringing, as the programme names them: the heart, the mind, limbs and tongue. */
export const STAGE_LABELS = {
  tazkiyah: "التزكية (القلب)",
  tasfiyah: "التصفية (العقل)",
  tarbiyah: "التربية (الجوارح واللسان)",
} as const;

export type Stage = keyof typeof STAGE_LABELS;

/** A goal as it is shown and ticked: with its number within the week. */
export type NumberedGoal = WeeklyGoal & { num: number; stage: (typeof STAGE_LABELS)[Stage] };

export type WeeklyWeekView = {
  week?: number;
  goals_count: number;
  goals: NumberedGoal[];
  foundations: WeeklyFoundation[];
  activities: WeeklyActivity[];
};

export type WeeklyYearView = Required<Omit<WeeklyYearData, "weeks">> & {
  year: number;
  total_weeks: number;
  weeks: WeeklyWeekView[];
};

const WEEKS_PER_YEAR = 52;

export const arabicYearName = (year: number) => `السنة ${year}`;

/** The server's record of a year in the form in which it is shown. */
export function yearViewOf(data: WeeklyYearData, year: number): WeeklyYearView {
  const weeks = (data.weeks ?? []).map(weekViewOf);
  return {
    year,
    name: data.name || arabicYearName(year),
    total_weeks: weeks.length || WEEKS_PER_YEAR,
    characteristics: data.characteristics ?? "",
    characteristics_nl: data.characteristics_nl ?? "",
    characteristics_en: data.characteristics_en ?? "",
    distribution: data.distribution ?? "",
    weeks,
  };
}

export function weekViewOf(data: WeeklyWeekData): WeeklyWeekView {
  const goals = numberedGoalsOf(data);
  const { week, foundations, activities } = data;
  return { week, goals_count: goals.length, goals, foundations: foundations ?? [], activities: activities ?? [] };
}

/** Goals keep their numbers; the others are counted, across all stages. */
function numberedGoalsOf(data: WeeklyWeekData): NumberedGoal[] {
  let counted = 0;
  return (Object.keys(STAGE_LABELS) as Stage[]).flatMap((stage) =>
    (data[stage] ?? []).map((goal) => ({ ...goal, num: goal.num || ++counted, stage: STAGE_LABELS[stage] })),
  );
}

/** The week with this number, else the first one: a programme may hold fewer weeks than a year. */
export const weekOf = (weeks: WeeklyWeekView[], week: number): WeeklyWeekView | undefined =>
  weeks.find((each) => each.week === week) ?? weeks[0];

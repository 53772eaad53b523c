/*
 * Turns the classified status of a day into what it means for prayer, fasting, intercourse and
 * ghusl, and sums up a row of classified days. Three fixed sets of rulings cover the statuses,
 * with istihada built from two of them. The summaries look only at haid and nifas days: one counts
 * those that fell in Ramadan, the other finds how long the excuse from prayer is expected to last.
 */
import { addDays } from "@/lib/calendar/dates";
import type { ExcusedState } from "@/lib/prayer/excused-state";
import { type DayClassification, type DayStatus, isHaidOrNifas } from "./classify";

export type DayRulings = {
  prayer: "excused" | "due_after_ghusl" | "obligatory";
  fasting: "forbidden_qadaa" | "allowed";
  intercourse: "forbidden" | "after_ghusl" | "permitted" | "permitted_with_note";
  ghusl: "due" | "none";
  /** What stays allowed. */
  permitted: ("quran_recitation" | "touching_mushaf" | "staying_in_mosque" | "dhikr_dua")[];
  notes: RulingNote[];
};

export type RulingNote =
  | "fasting_qadaa_required"
  | "qadaa_prayer_if_missed_at_onset"
  | "kaffarah_info"
  | "prayer_of_this_time_due_after_ghusl"
  | "istihada_wudu_per_prayer_may_combine"
  | "istihada_intercourse_caution";

/**
 * This object is handed out itself, not a copy, so changing its lists would change the rulings of
 * each bleeding day.
 */
const WHILE_BLEEDING: DayRulings = {
  prayer: "excused",
  fasting: "forbidden_qadaa",
  intercourse: "forbidden",
  ghusl: "none",
  permitted: ["quran_recitation", "touching_mushaf", "staying_in_mosque", "dhikr_dua"],
  notes: ["fasting_qadaa_required", "qadaa_prayer_if_missed_at_onset", "kaffarah_info"],
};

const BEFORE_GHUSL: DayRulings = {
  prayer: "due_after_ghusl",
  fasting: "allowed",
  intercourse: "after_ghusl",
  ghusl: "due",
  permitted: [],
  notes: ["prayer_of_this_time_due_after_ghusl"],
};

const WHILE_PURE: DayRulings = {
  prayer: "obligatory",
  fasting: "allowed",
  intercourse: "permitted",
  ghusl: "none",
  permitted: [],
  notes: [],
};

const ISTIHADA_NOTES: RulingNote[] = ["istihada_wudu_per_prayer_may_combine", "istihada_intercourse_caution"];

const rulings: Record<DayStatus, (ghuslDue: boolean) => DayRulings> = {
  haid: () => WHILE_BLEEDING,
  nifas: () => WHILE_BLEEDING,
  // With ghusl due the notes of both situations apply; without it she counts as pure, apart from
  // the caution on intercourse.
  istihada: (ghuslDue) =>
    ghuslDue
      ? { ...BEFORE_GHUSL, notes: [...BEFORE_GHUSL.notes, ...ISTIHADA_NOTES] }
      : { ...WHILE_PURE, intercourse: "permitted_with_note", notes: ISTIHADA_NOTES },
  tuhr_pending_ghusl: () => BEFORE_GHUSL,
  tuhr: () => WHILE_PURE,
};

/** What a day's status means for worship and marriage. */
export const rulingsFor = ({ status, ghuslDue }: Pick<DayClassification, "status" | "ghuslDue">) =>
  rulings[status]?.(ghuslDue);

/** Days of the latest Ramadan that are to be made up; null when there are none. */
export function ramadanQadaaDays(
  classified: readonly DayClassification[],
  toHijri: (date: string) => { month: number; year: number },
): { year: number; days: number } | null {
  // One entry for each day, so a year repeats as often as it has days: 1445, 1446, 1446 gives two
  // days for 1446.
  const years = classified
    .filter(({ status }) => isHaidOrNifas(status))
    .map(({ date }) => toHijri(date))
    .filter(({ month }) => month === 9)
    .map(({ year }) => year);
  // Math.max without arguments would return -Infinity as the year.
  if (years.length === 0) return null;
  const year = Math.max(...years);
  return { year, days: years.filter((each) => each === year).length };
}

export const isExcusedToday = (classified: readonly DayClassification[], today: string): boolean =>
  isHaidOrNifas(classified.find(({ date }) => date === today)?.status);

/** Whether she is excused from prayer, and the last day on which the given days expect that to hold. */
export function excusedState(classified: readonly DayClassification[], today: string): ExcusedState {
  if (!isExcusedToday(classified, today)) return { excused: false };
  // This takes the first match, so the days must be in ascending order. If 4 April is the first
  // pure day, the excuse lasts until 3 April; without a pure day ahead it is vouched for today
  // only.
  const pureDay = classified.find(({ date, status }) => date > today && !isHaidOrNifas(status));
  return { excused: true, until: pureDay ? addDays(pureDay.date, -1) : today };
}

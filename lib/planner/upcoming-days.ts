/*
 * Describes the five days after today in one language, for a list of what is coming. For each
 * distance getDetailedDays works out the date, asks for its occasions, keeps those with complete
 * content and turns them into plain texts. A day that is left with none gets one regular entry, so
 * whoever shows the list needs no case for an empty day.
 */
import { WEEKDAYS } from "@/lib/calendar/date-lines";
import { addDays, isoDate, noonOf } from "@/lib/calendar/dates";
import { formatHijriDate, gregorianToHijri } from "@/lib/calendar/hijri";
import type { NumeralSystem } from "@/lib/i18n/numerals";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { type DayOccasion, getDayOccasions, isContentComplete } from "./day-occasions";

/**
 * An occasion with its language already chosen. Optional texts that it lacks stay undefined, but a
 * missing detail becomes an empty text.
 */
export type UpcomingOccasion = {
  name: string;
  detail: string;
  evidence?: string;
  fasting?: DayOccasion["fasting"];
  parentAction?: string;
  preparation?: string;
};

export type UpcomingDay = {
  /** "YYYY-MM-DD". */
  day: string;
  dayName: string;
  hijriDate: string;
  /** How far it is from today. */
  relLabel: string;
  /** Never empty. */
  events: UpcomingOccasion[];
};

/**
 * This list sets how many days are described, and the place of a label sets its distance: index 0
 * is one day ahead. A label out of order would stand beside the wrong date.
 */
const DISTANCES: readonly Texts[] = [
  ["Morgen", "Tomorrow", "غدًا"],
  ["Overmorgen", "Day after tomorrow", "بعد غد"],
  ["Over 3 dagen", "In 3 days", "بعد ٣ أيام"],
  ["Over 4 dagen", "In 4 days", "بعد ٤ أيام"],
  ["Over 5 dagen", "In 5 days", "بعد ٥ أيام"],
];

const REGULAR_DAY: Texts = ["Gewone dag", "Regular day", "يوم عادي"];
const REGULAR_DEEDS: Texts = [
  "Ochtend-adhkaar; avond-adhkaar; Qur'aan",
  "Morning adhkaar; evening adhkaar; Qur'aan",
  "أذكار الصباح؛ أذكار المساء؛ القرآن",
];

/** Called the same in every language here. */
const NAMES: Readonly<Record<string, string | undefined>> = { jumuah: "Jumu'ah", ashura: "'Aashoeraa" };

/** The five days after today, counted on the phone's calendar, each with what makes it special. */
export function getDetailedDays(
  today: Date,
  language: Language,
  numeralSystem: NumeralSystem,
  isExcused: (day: string) => boolean = () => false,
  hasChildren = true,
): UpcomingDay[] {
  const say = (texts: Texts | undefined) => texts && tx(language, ...texts);

  // A fixed name goes before the translated title, and of the proofs just the first is passed on.
  function describe({ id, title, detail, proofs, fasting, parentAction, preparation }: DayOccasion): UpcomingOccasion {
    return {
      name: NAMES[id] ?? tx(language, ...title),
      detail: say(detail) ?? "",
      evidence: say(proofs[0]),
      fasting,
      parentAction: say(parentAction),
      preparation: say(preparation),
    };
  }

  return DISTANCES.map((distance, index) => {
    // Counts on from a calendar date and not in steps of 24 hours, which could miss a day when the
    // clocks change. Late on 25 May, index 0 still gives 26 May.
    const day = addDays(isoDate(today), index + 1);
    const date = noonOf(day);
    // Whether she is excused is asked of the coming day itself, not of today.
    const events = getDayOccasions(date, isExcused(day), hasChildren).day.filter(isContentComplete).map(describe);
    const regular = { name: tx(language, ...REGULAR_DAY), detail: tx(language, ...REGULAR_DEEDS) };
    return {
      day,
      dayName: WEEKDAYS[language][date.getDay()],
      hijriDate: formatHijriDate(gregorianToHijri(date), language, numeralSystem),
      relLabel: tx(language, ...distance),
      events: events.length > 0 ? events : [regular],
    };
  });
}

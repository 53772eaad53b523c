/*
 * Turns a date into the occasions to tell of on it. A table of rules is run over the Hijri day,
 * month and weekday, and each rule that falls is joined by its id with the texts in
 * OCCASION_CONTENT, adapted to the reader. getDayOccasions returns all of these, split by scope,
 * even those without content; occasionsToShow puts them in one list and drops the empty ones.
 * hasOccasion answers from that same list and keeps its answers per month, so a calendar's marks
 * agree with what is shown.
 */
import { OCCASION_CONTENT, type OccasionContent } from "@/data/planner/day-occasions";
import { getIslamicDate, isFastingProhibited } from "@/lib/calendar/hijri";
import type { Texts } from "@/lib/i18n/tx";

/** What the Islamic calendar gives a day or its month: a virtue to act on, or an innovation to avoid. */
export type DayOccasion = Partial<Omit<OccasionContent, "proof" | "whenExcused" | "isForParents">> & {
  id: string;
  scope: "day" | "month";
  kind: "fadila" | "bidah";
  title: Texts;
  /**
   * Absent when there is no advice, and also when "recommended" doesn't apply to an excused
   * reader.
   */
  fasting?: "recommended" | "prohibited";
  /**
   * Holds one proof in its three languages, or nothing.
   */
  proofs: Texts[];
};

export type DayOccasions = { day: DayOccasion[]; month: DayOccasion[] };

/** A day by the Hijri calendar and its weekday, and whether its reader may fast on it. */
type HijriDay = { day: number; month: number; weekday: number; mayFast: boolean };

type Rule = Pick<DayOccasion, "fasting"> & {
  id: string;
  /**
   * A function when the title names the day of the month.
   */
  title: Texts | ((day: number) => Texts);
  /**
   * Rules are tested independently, so several can fall on one day.
   */
  falls: (on: HijriDay) => boolean;
  scope?: DayOccasion["scope"];
  kind?: DayOccasion["kind"];
};

const MONDAY = 1;
const THURSDAY = 4;
const FRIDAY = 5;

const isWithin = (day: number, first: number, last: number) => day >= first && day <= last;
const SACRED_MONTHS = [11, 12, 1, 7];

/** In the order in which they are shown. */
const RULES: readonly Rule[] = [
  {
    id: "jumuah",
    title: ["Jumu'ah (vrijdag)", "Jumu'ah (Friday)", "الجمعة"],
    falls: ({ weekday }) => weekday === FRIDAY,
  },
  {
    id: "monday-fasting",
    title: ["Maandag vasten", "Monday fasting", "صيام الاثنين"],
    fasting: "recommended",
    // mayFast drops the whole occasion on a day when fasting is prohibited, as when 1 Shawwal is a
    // Monday.
    falls: ({ weekday, mayFast }) => weekday === MONDAY && mayFast,
  },
  {
    id: "thursday-fasting",
    title: ["Donderdag vasten", "Thursday fasting", "صيام الخميس"],
    fasting: "recommended",
    falls: ({ weekday, mayFast }) => weekday === THURSDAY && mayFast,
  },
  {
    id: "white-day",
    title: (day) => [`Witte dag (${day}e)`, `White day (${day}th)`, `يوم أبيض (${day})`],
    fasting: "recommended",
    // 13 Dhul-Hijjah lies within the range but is a day of tashreeq, so mayFast keeps it from
    // being called a white day.
    falls: ({ day, mayFast }) => isWithin(day, 13, 15) && mayFast,
  },
  {
    id: "dhul-hijjah-first-ten",
    title: (day) => [`${day}e Dhul-Hijjah`, `${day}th Dhul-Hijjah`, `${day} ذو الحجة`],
    fasting: "recommended",
    // Stops at 8 because the 9th and 10th have rules of their own. It doesn't ask for mayFast, so
    // an excused reader still sees the day, without the advice to fast.
    falls: ({ month, day }) => month === 12 && day <= 8,
  },
  {
    id: "arafah",
    title: ["Dag van 'Arafah", "Day of 'Arafah", "يوم عرفة"],
    fasting: "recommended",
    falls: ({ month, day }) => month === 12 && day === 9,
  },
  {
    id: "eid-al-adha",
    title: ["'Ied al-Adhaa", "'Eid al-Adha", "عيد الأضحى"],
    fasting: "prohibited",
    falls: ({ month, day }) => month === 12 && day === 10,
  },
  {
    id: "tashreeq",
    // Counts from the day after the feast: the 11th gives 1, the 13th gives 3.
    title: (day) => [`Tashreeq ${day - 10}`, `Tashreeq ${day - 10}`, `تشريق ${day - 10}`],
    fasting: "prohibited",
    falls: ({ month, day }) => month === 12 && isWithin(day, 11, 13),
  },
  {
    id: "ashura",
    title: ["'Aashoeraa", "'Aashoeraa", "عاشوراء"],
    fasting: "recommended",
    falls: ({ month, day }) => month === 1 && day === 10,
  },
  {
    id: "bidah-ashura",
    kind: "bidah",
    title: ["Innovaties rond Aashoera", "Innovations around Ashura", "بدع عاشوراء"],
    falls: ({ month, day }) => month === 1 && day === 10,
  },
  {
    id: "ramadan-last-ten",
    title: ["Laatste tien dagen van Ramadan", "Last ten days of Ramadan", "العشر الأواخر من رمضان"],
    falls: ({ month, day }) => month === 9 && day >= 21,
  },
  {
    id: "laylat-al-qadr",
    title: ["Laylat al-Qadr (mogelijke nacht)", "Laylat al-Qadr (candidate night)", "ليلة القدر (مرشحة)"],
    // Falls together with ramadan-last-ten on 21, 23, 25, 27 and 29; on the 28th only that one
    // remains.
    falls: ({ month, day }) => month === 9 && day >= 21 && day % 2 === 1,
  },
  {
    id: "eid-al-fitr",
    title: ["Eid al-Fitr", "Eid al-Fitr", "عيد الفطر"],
    fasting: "prohibited",
    falls: ({ month, day }) => month === 10 && day === 1,
  },
  {
    id: "six-of-shawwal",
    title: ["Zes dagen van Shawwal", "Six days of Shawwal", "صيام الست من شوال"],
    // Begins at 2 because the 1st is the feast, and runs to the end of the month.
    falls: ({ month, day }) => month === 10 && day >= 2,
  },
  {
    id: "tasua",
    title: ["Tasoe'aa", "Tasu'a", "تاسوعاء"],
    falls: ({ month, day }) => month === 1 && day === 9,
  },
  {
    id: "muharram-first-ten",
    title: ["Eerste tien dagen van Muharram", "First ten days of Muharram", "العشر الأوائل من محرم"],
    // On the 9th this falls beside tasua; the 10th is left to ashura.
    falls: ({ month, day }) => month === 1 && day <= 9,
  },
  {
    id: "bidah-isra-miraj",
    kind: "bidah",
    title: ["Viering van al-Israa' wal-Mi'raaj", "Celebration of al-Isra' wal-Mi'raj", "الاحتفال بالإسراء والمعراج"],
    falls: ({ month, day }) => month === 7 && day === 27,
  },
  {
    id: "bidah-mid-shaban",
    kind: "bidah",
    title: [
      "Innovaties van de nacht van half Sha'baan",
      "Innovations of the night of mid-Sha'ban",
      "بدع ليلة النصف من شعبان",
    ],
    falls: ({ month, day }) => month === 8 && day === 15,
  },
  {
    id: "bidah-mawlid",
    kind: "bidah",
    title: ["Viering van de Mawlid", "Mawlid celebration", "الاحتفال بالمولد"],
    falls: ({ month, day }) => month === 3 && day === 12,
  },
  {
    id: "bidah-hijri-new-year",
    kind: "bidah",
    title: [
      "Viering van het islamitische nieuwjaar",
      "Celebration of the Islamic new year",
      "الاحتفال برأس السنة الهجرية",
    ],
    falls: ({ month, day }) => month === 1 && day === 1,
  },
  { id: "ramadan", scope: "month", title: ["Ramadan", "Ramadan", "رمضان"], falls: ({ month }) => month === 9 },
  { id: "shaban", scope: "month", title: ["Sha'baan", "Sha'ban", "شعبان"], falls: ({ month }) => month === 8 },
  {
    id: "sacred-months",
    scope: "month",
    title: ["De heilige maanden", "The sacred months", "الأشهر الحرم"],
    falls: ({ month }) => SACRED_MONTHS.includes(month),
  },
  {
    id: "bidah-rajab",
    scope: "month",
    kind: "bidah",
    title: ["Innovaties van de maand Rajab", "Innovations of the month of Rajab", "بدع شهر رجب"],
    // Rajab is also in SACRED_MONTHS, so the month gives both occasions, the sacred months first.
    falls: ({ month }) => month === 7,
  },
  {
    id: "bidah-mawlid-month",
    scope: "month",
    kind: "bidah",
    title: ["Innovaties rond de Mawlid", "Innovations around the Mawlid", "بدع المولد"],
    falls: ({ month }) => month === 3,
  },
];

/**
 * The wider type lets any rule's id be looked up, and makes an id without content give undefined.
 */
const CONTENT: Readonly<Record<string, OccasionContent | undefined>> = OCCASION_CONTENT;

/**
 * Joins a rule with its content. A rule that names no scope or kind counts as a virtue of the day.
 */
function describe(
  { id, title, fasting, scope = "day", kind = "fadila" }: Rule,
  day: number,
  isExcused: boolean,
  hasChildren: boolean,
): DayOccasion {
  // These three steer the result and are taken out here so that they don't end up in it.
  const { proof, whenExcused, isForParents, ...content } = CONTENT[id] ?? {};
  // The order of the spreads decides: whenExcused replaces the general content, and parentAction
  // is emptied last, so that neither can bring it back. Spreading false or undefined adds nothing,
  // so a dropped fasting leaves no key. A prohibition stays for an excused reader.
  return {
    id,
    scope,
    kind,
    title: typeof title === "function" ? title(day) : title,
    ...(fasting && !(isExcused && fasting === "recommended") && { fasting }),
    ...content,
    ...(isExcused && whenExcused),
    ...(isForParents && !hasChildren && { parentAction: undefined }),
    proofs: proof ? [proof] : [],
  };
}

/**
 * The occasions of the date's day on the phone's calendar; they don't move at maghrib. A woman who is excused then isn't
 * told to pray or fast, nor is anybody told to teach children who aren't there.
 */
export function getDayOccasions(date: Date, isExcused = false, hasChildren = true): DayOccasions {
  const { day, month } = getIslamicDate(date);
  // The weekday is read from the same local date as the Hijri day, so both change together.
  const on = { day, month, weekday: date.getDay(), mayFast: !isExcused && !isFastingProhibited(month, day) };
  const occasions = RULES.filter(({ falls }) => falls(on)).map((rule) => describe(rule, day, isExcused, hasChildren));
  // describe has filled in the scope by now, so rules that name none land under day. Filtering
  // keeps the order of RULES.
  return {
    day: occasions.filter(({ scope }) => scope === "day"),
    month: occasions.filter(({ scope }) => scope === "month"),
  };
}

/** Only what has something to tell is shown, and marked in a calendar. */
export const isContentComplete = ({ detail, proofs }: DayOccasion) => detail !== undefined || proofs.length > 0;

/** Those to show: what the day itself gives before what the month does. */
export function occasionsToShow(date: Date, isExcused = false, hasChildren = true): DayOccasion[] {
  const { day, month } = getDayOccasions(date, isExcused, hasChildren);
  return [...day, ...month].filter(isContentComplete);
}

/**
 * Lives as long as the app runs. It needs no clearing, because an answer depends on nothing but
 * the month and isExcused, which together form the key.
 */
const daysWithOccasions = new Map<string, ReadonlySet<number>>();

/** Whether a day "YYYY-MM-DD" has any. A month is worked out once: calendars ask for each of their days at each drawing. */
export function hasOccasion(day: string, isExcused = false): boolean {
  // "2026-03-05" gives the month "2026-03" and the date 5.
  const [month, date] = [day.slice(0, 7), Number(day.slice(8))];
  const key = `${month} ${isExcused}`;
  let dates = daysWithOccasions.get(key);
  if (!dates) {
    const [year, number] = month.split("-").map(Number);
    // Tries 31 numbers for every month; in April the last one rolls over to 1 May.
    const all = Array.from({ length: 31 }, (_, index) => index + 1);
    // A date past the month's end is never asked for.
    dates = new Set(all.filter((each) => occasionsToShow(new Date(year, number - 1, each, 12), isExcused).length > 0));
    daysWithOccasions.set(key, dates);
  }
  return dates.has(date);
}

/*
 * Turns a start date into display entries for the ten days after it. Each of those days is
 * converted to its Hijri date and weekday, matched against fixed rules, and only then translated,
 * so the rules work with texts in all three languages. Whether the reader is excused is asked per
 * day, and shapes both which events are made and what they carry. Nothing is kept between calls.
 */
import { PREPARATIONS, type Preparation } from "@/data/special-days/coming-days";
import { addDays, isoDate, noonOf } from "@/lib/calendar/dates";
import { gregorianToHijri, isFastingProhibited } from "@/lib/calendar/hijri";
import { formatDigits, type NumeralSystem, resolveNumeralSystem } from "@/lib/i18n/numerals";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { type Fasting, forReader, tashreeqName, whiteDayName } from "./parent-days";

export type UpcomingEvent = {
  /**
   * From 1 for tomorrow to 10; several events on one day share the number and the label.
   */
  daysUntil: number;
  /** Weekday and Hijri day. */
  dayLabel: string;
  name: string;
  fasting?: Fasting;
  preparation?: string;
};

/**
 * An event before translation, with `whenExcused` already taken out by `forReader`.
 */
type Event = { name: Texts; fasting?: Fasting; preparation?: Texts };

const DAYS_AHEAD = 10;

/** Sunday first. */
const WEEKDAYS: Record<Language, readonly string[]> = {
  nl: ["Zo", "Ma", "Di", "Wo", "Do", "Vr", "Za"],
  en: ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"],
  ar: ["أحد", "اثنين", "ثلاثاء", "أربعاء", "خميس", "جمعة", "سبت"],
};

const MONDAY: Texts = ["Maandag vasten", "Monday fasting", "صيام الاثنين"];
const THURSDAY: Texts = ["Donderdag vasten", "Thursday fasting", "صيام الخميس"];

/** Unlike the records of a single day, it leaves out a voluntary fast that is forbidden. */
function eventsOn(month: number, day: number, weekday: number, isExcused: boolean): Event[] {
  const events: Event[] = [];
  const add = (name: Texts, fasting?: Fasting, content?: Preparation) =>
    events.push(forReader(isExcused, { name, fasting, ...content }));
  // Guards the entries that exist only for their fast. Days notable for more than that are added
  // without it, and `forReader` then clears their fasting mark for an excused reader.
  const mayFast = !isExcused && !isFastingProhibited(month, day);

  if ((weekday === 1 || weekday === 4) && mayFast) add(weekday === 1 ? MONDAY : THURSDAY, "recommended");
  if (weekday === 5) add(["Jumu'ah", "Jumu'ah", "Jumu'ah"], undefined, PREPARATIONS.friday);
  if (day >= 13 && day <= 15 && mayFast) add(whiteDayName(day), "recommended");

  if (month === 1 && day === 10) {
    add(["'Aashoeraa", "'Aashoeraa", "'Aashoeraa"], "recommended", PREPARATIONS.ashura);
  }
  if (month === 1 && day === 9 && mayFast) add(["Taasoe'aa", "Taasoe'aa", "Taasoe'aa"], "recommended");

  if (month === 12 && day === 9) {
    // The call to fast is part of the name, which `forReader` leaves alone, so the name itself has
    // to change for an excused reader.
    const name: Texts = mayFast ? ["'Arafah — vast!", "'Arafah — fast!", "عرفة — صم!"] : ["'Arafah", "'Arafah", "عرفة"];
    add(name, "recommended", PREPARATIONS.arafah);
  }
  // Stops at 8 because the ninth has its own entry above.
  if (month === 12 && day <= 8) {
    add([`${day}e Dhul-Hijjah`, `${day}th Dhul-Hijjah`, `${day} ذو الحجة`], "recommended", PREPARATIONS.dhulHijjah);
  }
  if (month === 12 && day === 10) {
    add(["'Ied al-Adhaa", "'Ied al-Adhaa", "عيد الأضحى"], "prohibited", PREPARATIONS.eidAdha);
  }
  if (month === 12 && day >= 11 && day <= 13) add(tashreeqName(day), "prohibited", PREPARATIONS.tashreeq);

  if (month === 10 && day === 1) {
    add(["'Ied al-Fitr", "'Ied al-Fitr", "عيد الفطر"], "prohibited", PREPARATIONS.eidFitr);
  }
  if (month === 10 && day >= 2 && day <= 7 && mayFast) add(["6 Shawwaal", "6 Shawwaal", "6 Shawwaal"], "recommended");

  if (month === 9 && day === 1) {
    add(["Ramadhaan begint!", "Ramadhaan starts!", "رمضان يبدأ!"], "obligatory", PREPARATIONS.ramadan);
  }
  // Announced once, on the day the period starts; `daysOn` in parent-days repeats it on each day
  // from 21.
  if (month === 9 && day === 21) {
    add(["Laatste 10 nachten", "Last 10 nights", "العشر الأواخر"], undefined, PREPARATIONS.lastTen);
  }
  return events;
}

/** The notable days of the next ten, today left out. */
export function getUpcomingEvents(
  from: Date,
  lang: Language,
  numeralSystem?: NumeralSystem,
  isExcused: (day: string) => boolean = () => false,
): UpcomingEvent[] {
  // Only the day number in the label goes through this system; digits inside event names stay as
  // written.
  const system = resolveNumeralSystem(numeralSystem, lang);
  const today = isoDate(from);
  // A day without events adds nothing and one with several adds them all, so the result may be
  // shorter or longer than ten.
  return Array.from({ length: DAYS_AHEAD }, (_, index) => index + 1).flatMap((daysUntil) => {
    const on = addDays(today, daysUntil);
    // Weekday and Hijri date are both read from this one Date, so they can't disagree within a
    // label.
    const date = noonOf(on);
    const { month, day, monthName, monthNameAR } = gregorianToHijri(date);
    const weekday = date.getDay();
    const monthLabel = lang === "ar" ? monthNameAR : monthName;
    const dayLabel = `${WEEKDAYS[lang][weekday]} ${formatDigits(day, system)} ${monthLabel}`;
    return eventsOn(month, day, weekday, isExcused(on)).map(({ name, fasting, preparation }) => ({
      daysUntil,
      dayLabel,
      name: tx(lang, ...name),
      ...(fasting && { fasting }),
      ...(preparation && { preparation: tx(lang, ...preparation) }),
    }));
  });
}

/*
 * Explains one Hijri day to parents. `daysOn` collects the matching entries in display order, each
 * passed through `forReader`, and `describe` turns them into one language. `getParentDayInfo` then
 * looks at the finished list and appends an entry when two or more recommended fasts coincide.
 * `forReader` and the two naming helpers are shared with the list of coming days, so a change to
 * them shows in both places.
 */
import { type DayContent, PARENT_DAYS } from "@/data/special-days/parent-days";
import { isFastingProhibited } from "@/lib/calendar/hijri";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";

export type Fasting = "obligatory" | "recommended" | "prohibited";

/** What makes a day special, and what parents do with it. */
export type ParentDayInfo = {
  name: string;
  reward: string;
  reason: string;
  evidence: string;
  fasting?: Fasting;
  parentAction?: string;
  preparation?: string;
  lang: Language;
};

/** What a day tells its reader: a woman who is excused then is told neither to fast nor to pray. */
export function forReader<Day extends { fasting?: Fasting; whenExcused?: object }>(
  isExcused: boolean,
  { whenExcused, ...day }: Day,
) {
  // `whenExcused` was split off above, so the alternative wording never travels on with the day.
  if (!isExcused) return day;
  // The order matters: the excused wording replaces the normal fields, and `fasting` comes last so
  // that neither can bring back a call to fast. A prohibition stays, since it holds for everyone:
  // "recommended" becomes undefined, "prohibited" remains.
  return { ...day, ...whenExcused, fasting: day.fasting === "prohibited" ? day.fasting : undefined };
}

type Day = Omit<DayContent, "whenExcused"> & { name: Texts; fasting?: Fasting };

const same = (name: string): Texts => [name, name, name];

/**
 * Expects 11 to 13, which the callers check: day 12 gives "Tashreeq day 2 of 3 (12 DH)".
 */
export const tashreeqName = (day: number): Texts => [
  `Tashreeq dag ${day - 10} van 3 (${day} DH)`,
  `Tashreeq day ${day - 10} of 3 (${day} DH)`,
  `يوم تشريق ${day - 10} من ٣ (${day} ذو الحجة)`,
];

export const whiteDayName = (day: number): Texts => [
  `Witte dag (${day}e)`,
  `White day (${day}th)`,
  `يوم أبيض (${day})`,
];

const isWithin = (day: number, first: number, last: number) => day >= first && day <= last;

/** In the order in which they are shown. */
function daysOn(month: number, day: number, weekday: number, isExcused: boolean): Day[] {
  // A weekly fast or white day on a forbidden date is shown as prohibited instead of left out.
  // Monday 13 Dhul-Hijjah thus gives three prohibited entries: Monday, white day and Tashreeq.
  const voluntary: Fasting = isFastingProhibited(month, day) ? "prohibited" : "recommended";
  const days: Day[] = [];
  const add = (name: Texts, content: DayContent, fasting?: Fasting) =>
    days.push(forReader(isExcused, { name, fasting, ...content }));
  /** A day that is known for its fast alone. */
  const addFast = (name: Texts, content: DayContent, fasting: Fasting = "recommended") =>
    isExcused || add(name, content, fasting);

  if (weekday === 5) add(same("Jumu'ah"), PARENT_DAYS.friday);
  if (weekday === 1) addFast(["Maandag — vasten", "Monday — fasting", "الاثنين — صيام"], PARENT_DAYS.monday, voluntary);
  if (weekday === 4) {
    addFast(["Donderdag — vasten", "Thursday — fasting", "الخميس — صيام"], PARENT_DAYS.thursday, voluntary);
  }
  if (isWithin(day, 13, 15)) addFast(whiteDayName(day), PARENT_DAYS.whiteDay, voluntary);

  if (month === 1) {
    // The chain gives at most one entry a day in this month: the general Muharram text appears
    // only when neither the tenth nor the ninth applies.
    if (day === 10) add(same("'Aashoeraa"), PARENT_DAYS.ashura, "recommended");
    else if (day === 9) addFast(same("Taasoe'aa"), PARENT_DAYS.tasua);
    else add(["Muharram", "Muharram", "المحرّم"], PARENT_DAYS.muharram, "recommended");
  }
  if (month === 8) {
    // From the sixteenth the month is still described but has no fasting mark, so it no longer
    // counts towards an overlap.
    add(["Sha'baan", "Sha'baan", "شعبان"], PARENT_DAYS.shaban, day <= 15 ? "recommended" : undefined);
  }
  if (month === 9) {
    add(["Ramadhaan", "Ramadhaan", "رمضان"], PARENT_DAYS.ramadan, "obligatory");
    if (day >= 21) add(["Laatste 10 nachten", "Last 10 nights", "العشر الأواخر"], PARENT_DAYS.lastTen);
  }
  if (month === 10) {
    if (day === 1) add(["'Ied al-Fitr", "'Ied al-Fitr", "عيد الفطر"], PARENT_DAYS.eidFitr, "prohibited");
    if (isWithin(day, 2, 7)) {
      addFast(["6 dagen Shawwaal", "6 days Shawwaal", "٦ أيام شوال"], PARENT_DAYS.shawwal);
    }
  }
  if (month === 12) {
    // Ends at 9 although the name speaks of ten, because the tenth is the feast, which is marked
    // prohibited below.
    if (day <= 9) {
      add(["Eerste 10 Dhul-Hijjah", "First 10 Dhul-Hijjah", "عشر ذي الحجة"], PARENT_DAYS.dhulHijjah, "recommended");
    }
    if (day === 9) add(["Dag van 'Arafah", "Day of 'Arafah", "يوم عرفة"], PARENT_DAYS.arafah, "recommended");
    if (day === 10) add(["'Ied al-Adhaa", "'Ied al-Adhaa", "عيد الأضحى"], PARENT_DAYS.eidAdha, "prohibited");
    if (isWithin(day, 11, 13)) add(tashreeqName(day), PARENT_DAYS.tashreeq, "prohibited");
  }
  if (month === 7) add(["Rajab (heilige maand)", "Rajab (sacred month)", "رجب (شهر حرام)"], PARENT_DAYS.rajab);

  // Kept apart from the block above so that preparations come after the day's own entries. They
  // carry no fasting mark and so don't count as a fast.
  if (month === 12 && day <= 9) {
    add(["Voorbereiding 'Ied al-Adhaa", "Preparation 'Ied al-Adhaa", "التحضير لعيد الأضحى"], PARENT_DAYS.beforeEidAdha);
  }
  if (month === 12 && day === 10) {
    add(["Soennah van 'Ied al-Adhaa", "Sunnah of 'Ied al-Adhaa", "سنن عيد الأضحى"], PARENT_DAYS.onEidAdha);
  }
  if (month === 10 && day === 1) {
    add(["Soennah van 'Ied al-Fitr", "Sunnah of 'Ied al-Fitr", "سنن عيد الفطر"], PARENT_DAYS.onEidFitr);
  }
  if (month === 8 && day >= 20) {
    add(["Voorbereiding Ramadhaan", "Preparation Ramadhaan", "التحضير لرمضان"], PARENT_DAYS.beforeRamadan);
  }
  return days;
}

function describe(day: Day, lang: Language): ParentDayInfo {
  const { name, fasting, reward, reason, evidence, parentAction, preparation } = day;
  // Readers of Arabic get the original letters, others the transliteration; the source is
  // translated for both.
  const quote = lang === "ar" ? evidence.quote : evidence.transliteration;
  // Optional fields are left out entirely when there is no value, so a caller can test for the key
  // itself.
  return {
    name: tx(lang, ...name),
    reward: tx(lang, ...reward),
    reason: tx(lang, ...reason),
    evidence: `«${quote}» — ${tx(lang, ...evidence.source)}`,
    ...(fasting && { fasting }),
    ...(parentAction && { parentAction: tx(lang, ...parentAction) }),
    ...(preparation && { preparation: tx(lang, ...preparation) }),
    lang,
  };
}

/** What is special about a day, by its Hijri date and its weekday (0 is Sunday). */
export function getParentDayInfo(
  month: number,
  day: number,
  weekday: number,
  lang: Language,
  isExcused = false,
): ParentDayInfo[] {
  const days = daysOn(month, day, weekday, isExcused).map((special) => describe(special, lang));
  // Only voluntary fasts count, not obligatory ones. For an excused reader `forReader` has removed
  // the recommended marks, so no overlap can arise.
  const fasts = days.filter(({ fasting }) => fasting === "recommended").map(({ name }) => name);
  if (fasts.length < 2) return days;

  const name: Texts = ["Samenloop vastendagen", "Overlapping fasting days", "تداخل أيام الصيام"];
  const reason = `${fasts.join(" + ")} ${tx(lang, "vallen samen", "overlap", "تتداخل")}`;
  // `reason` comes after the spread to replace the general text with the names that coincide, such
  // as "Monday — fasting + Day of 'Arafah overlap".
  return [...days, { ...describe({ name, ...PARENT_DAYS.overlap }, lang), reason }];
}

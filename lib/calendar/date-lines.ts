import { formatDigits, type NumeralSystem } from "@/lib/i18n/numerals";
import type { Language } from "@/lib/i18n/tx";
import { formatHijriDate, gregorianToHijri, type HijriDate } from "./hijri";

/** Sunday first. */
export const WEEKDAYS: Record<Language, readonly string[]> = {
  nl: ["Zondag", "Maandag", "Dinsdag", "Woensdag", "Donderdag", "Vrijdag", "Zaterdag"],
  en: ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"],
  ar: ["الأحد", "الاثنين", "الثلاثاء", "الأربعاء", "الخميس", "الجمعة", "السبت"],
};

export const MONTHS: Record<Language, readonly string[]> = {
  nl: "januari februari maart april mei juni juli augustus september oktober november december".split(" "),
  en: "January February March April May June July August September October November December".split(" "),
  ar: "يناير فبراير مارس أبريل مايو يونيو يوليو أغسطس سبتمبر أكتوبر نوفمبر ديسمبر".split(" "),
};

const CLOCK_LOCALES: Record<Language, string> = { nl: "nl-NL", en: "en-GB", ar: "ar-SA" };

/** The day of the month with its month and year: "5 maart 2026". */
const civilDate = (now: Date, language: Language, numeralSystem: NumeralSystem) =>
  [
    formatDigits(now.getDate(), numeralSystem),
    MONTHS[language][now.getMonth()],
    formatDigits(now.getFullYear(), numeralSystem),
  ].join(" ");

/** The same day twice, for the home tab: by an Islamic date that may already be the next one, and by the civil one. */
export function homeDateLines(now: Date, hijri: HijriDate, language: Language, numeralSystem: NumeralSystem) {
  return {
    islamic: `${WEEKDAYS[language][now.getDay()]} ${formatHijriDate(hijri, language, numeralSystem)}`,
    civil: civilDate(now, language, numeralSystem),
  };
}

/** The Hijri and the Gregorian date of the instant's day on the phone's calendar, and its time of day. */
export function dateLines(now: Date, language: Language, numeralSystem: NumeralSystem) {
  const day = now.getDay();
  // The strip of dates writes it with a hamza.
  const weekday = language === "ar" && day === 1 ? "الإثنين" : WEEKDAYS[language][day];
  const islamicDay = formatHijriDate(gregorianToHijri(now), language, numeralSystem);

  return {
    hijri: language === "ar" ? `${weekday} ${islamicDay}\u00a0هـ` : `${islamicDay}\u00a0H`,
    gregorian: `${weekday} ${civilDate(now, language, numeralSystem)}`,
    clock: now.toLocaleTimeString(CLOCK_LOCALES[language], { hour: "2-digit", minute: "2-digit" }),
  };
}

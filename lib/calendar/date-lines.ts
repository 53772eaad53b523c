import { formatDigits, type NumeralSystem } from "@/lib/i18n/numerals";
import type { Language } from "@/lib/i18n/tx";
import { formatHijriDate, gregorianToHijri, type HijriDate } from "./hijri";

/** Sunday first. */
const WEEKDAYS: Record<Language, readonly string[]> = {
  nl: ["Zondag", "Maandag", "Dinsdag", "Woensdag", "Donderdag", "Vrijdag", "Zaterdag"],
  en: ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"],
  ar: ["الأحد", "الإثنين", "الثلاثاء", "الأربعاء", "الخميس", "الجمعة", "السبت"],
};

const MONTHS: Record<Language, readonly string[]> = {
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
  const day = now.getDay();
  // This tab writes it without the hamza.
  const weekday = language === "ar" && day === 1 ? "الاثنين" : WEEKDAYS[language][day];
  return {
    islamic: `${weekday} ${formatHijriDate(hijri, language, numeralSystem)}`,
    civil: civilDate(now, language, numeralSystem),
  };
}

/** The Hijri and the Gregorian date of the instant's day on the phone's calendar, and its time of day. */
export function dateLines(now: Date, language: Language, numeralSystem: NumeralSystem) {
  const weekday = WEEKDAYS[language][now.getDay()];
  const islamicDay = formatHijriDate(gregorianToHijri(now), language, numeralSystem);

  return {
    hijri: language === "ar" ? `${weekday} ${islamicDay} هـ` : `${islamicDay} H`,
    gregorian: `${weekday} ${civilDate(now, language, numeralSystem)}`,
    clock: now.toLocaleTimeString(CLOCK_LOCALES[language], { hour: "2-digit", minute: "2-digit" }),
  };
}

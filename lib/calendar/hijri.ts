import { formatDigits, resolveNumeralSystem } from "@/lib/i18n/numerals";
import { addDays, dayNumber, isoDate, minutesOfClock, noonOf } from "./dates";
import { getCurrentMinutesInTimezone, isoDateInTimezone } from "./zones";

export type HijriDate = {
  day: number;
  /** 1 is Muharram. */
  month: number;
  monthName: string;
  monthNameAR: string;
  year: number;
};

const MONTHS = [
  ["Muharram", "المحرّم"],
  ["Safar", "صفر"],
  ["Rabi' al-Awwal", "ربيع الأول"],
  ["Rabi' al-Thani", "ربيع الثاني"],
  ["Jumada al-Ula", "جمادى الأولى"],
  ["Jumada al-Thani", "جمادى الثانية"],
  ["Rajab", "رجب"],
  ["Sha'ban", "شعبان"],
  ["Ramadan", "رمضان"],
  ["Shawwal", "شوال"],
  ["Dhul-Qi'dah", "ذو القعدة"],
  ["Dhul-Hijjah", "ذو الحجة"],
];

/** Day number of 1 Muharram of the year 1. */
const FIRST_DAY = -492_148;

/** The tabular calendar: 11 years in every 30 have 355 days, months have 30 and 29 days in turn. */
function hijriOn(day: number): HijriDate {
  const days = day - FIRST_DAY;
  const year = Math.floor((30 * days + 10_646) / 10_631);
  const dayOfYear = days - Math.floor((10_631 * (year - 1) + 14) / 30);
  const month = Math.min(12, Math.floor(dayOfYear / 29.5) + 1);
  const [monthName, monthNameAR] = MONTHS[month - 1];
  return { day: dayOfYear - Math.ceil(29.5 * (month - 1)) + 1, month, monthName, monthNameAR, year };
}

/** A sunset that reads earlier than this came after midnight, as it does far north in summer. */
const EARLIEST_SUNSET = 6 * 60;

/** Days that the Islamic date runs ahead of the calendar, as it changes at sunset. */
function daysAhead(now: number, sunset: number) {
  if (sunset < EARLIEST_SUNSET) return now < sunset ? -1 : 0;
  return now < sunset ? 0 : 1;
}

/**
 * The day "YYYY-MM-DD" to which an instant belongs by the Islamic calendar of a place, where the next one begins at
 * maghrib. Without a maghrib time or the place's zone it is the instant's day on the phone's calendar.
 */
export function getIslamicDay(date: Date, maghrib?: string | null, timeZone?: string | null): string {
  if (!maghrib || !timeZone) return isoDate(date);
  const ahead = daysAhead(getCurrentMinutesInTimezone(date, timeZone), minutesOfClock(maghrib));
  return addDays(isoDateInTimezone(date, timeZone), ahead);
}

/**
 * The Hijri date of the instant's day on the phone's calendar. With a maghrib time and the place's zone it is the date
 * at that place, where the next one begins at maghrib.
 */
export const getIslamicDate = (date: Date, maghrib?: string | null, timeZone?: string | null): HijriDate =>
  hijriOn(dayNumber(noonOf(getIslamicDay(date, maghrib, timeZone))));

/** The same names by their sound, with long vowels: so the family tab and the strip of dates write them. */
const MONTHS_BY_SOUND = [
  "Muharram",
  "Safar",
  "Rabee' al-Awwal",
  "Rabee' ath-Thaani",
  "Jumaada al-Oola",
  "Jumaada ath-Thaaniya",
  "Rajab",
  "Sha'baan",
  "Ramadhaan",
  "Shawwaal",
  "Dhul-Qi'dah",
  "Dhul-Hijjah",
];

/** The Hijri date of the instant's day on the phone's calendar, which changes at midnight. */
export function gregorianToHijri(date: Date): HijriDate {
  const hijri = getIslamicDate(date);
  return { ...hijri, monthName: MONTHS_BY_SOUND[hijri.month - 1] };
}

/** Day, month name and year; without a chosen numeral system the figures follow the language. */
export function formatHijriDate(hijri: HijriDate, language: string, numeralSystem?: string | null): string {
  const system = resolveNumeralSystem(numeralSystem, language);
  const month = language === "ar" ? hijri.monthNameAR : hijri.monthName;
  return `${formatDigits(hijri.day, system)} ${month} ${formatDigits(hijri.year, system)}`;
}

/** The two feasts and the three days after the second one. */
export const isFastingProhibited = (month: number, day: number): boolean =>
  (month === 10 && day === 1) || (month === 12 && day >= 10 && day <= 13);

/**
 * The first and last days of Ramadan, both feasts, 'Arafah and 'Aashoeraa: who fasts or celebrates then goes by the
 * announcement, from which the calculated date can differ by a day.
 */
export const awaitsAnnouncement = ({ month, day }: HijriDate): boolean =>
  (month === 9 && (day === 1 || day >= 29)) ||
  (month === 10 && day === 1) ||
  (month === 12 && (day === 9 || day === 10)) ||
  (month === 1 && day === 10);

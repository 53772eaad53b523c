import { dateInWords } from "@/lib/calendar/date-in-words";
import { noonOf } from "@/lib/calendar/dates";
import { getIslamicDate } from "@/lib/calendar/hijri";
import { type Language, tx } from "@/lib/i18n/tx";

/** What stands above a day's weather: its weekday and both its dates. `dig` writes the figures. */
export function cardDates(isoDay: string, language: Language, dig: (value: number | string) => string) {
  const date = noonOf(isoDay);
  const gregorian = dateInWords(date, language, dig, { day: "numeric", month: "short" });
  const hijri = getIslamicDate(date);
  const hijriMonth = language === "ar" ? hijri.monthNameAR : hijri.monthName;
  return {
    weekday: dateInWords(date, language, dig, { weekday: "short" }),
    gregorian: language === "ar" ? `${gregorian} م` : gregorian,
    hijri: `${dig(hijri.day)} ${hijriMonth} ${tx(language, "h", "H", "هـ")}`,
  };
}

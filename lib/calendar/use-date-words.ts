import { useI18n } from "@/lib/i18n/i18n-provider";
import { dateInWords } from "./date-in-words";
import { momentOf } from "./dates";

const CLOCK = { hour: "2-digit", minute: "2-digit" } as const;

/**
 * Times and dates as the user reads them, in British English where a screen asks for it. One that the server wrote
 * wrongly gives an empty text.
 */
export function useDateWords(english: "en" | "en-GB" = "en") {
  const { language, dig } = useI18n();

  /** With the parts that `options` ask for: `{ day: "numeric", month: "long" }` gives "3 januari". */
  function words(time: Date | string | number, options: Intl.DateTimeFormatOptions): string {
    const date = momentOf(time);
    return Number.isNaN(date.getTime()) ? "" : dateInWords(date, language === "en" ? english : language, dig, options);
  }
  return { words, clock: (time: Date | string | number) => words(time, CLOCK) };
}

import { isoDate, utcDate } from "./dates";
import { useClock } from "./use-now";

/** Today as "YYYY-MM-DD" on the phone's calendar, also on a screen that stays open past midnight. */
export const useToday = () => useClock(isoDate);

/** The same in UTC, by which the server counts the days of a review. */
export const useUtcToday = () => useClock(utcDate);

import { isoDate } from "./dates";
import { useNow } from "./use-now";

/** Today as "YYYY-MM-DD" on the phone's calendar, also on a screen that stays open past midnight. */
export const useToday = () => isoDate(useNow());

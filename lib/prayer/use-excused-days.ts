import { useAuth } from "@/lib/auth/auth-provider";
import { useToday } from "@/lib/calendar/use-today";
import { parseStored } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { type ExcusedState, haidExcusedKey } from "./excused-state";

const lastDayOf = (text: string | null) => {
  const stored = parseStored<ExcusedState>(text);
  return stored?.excused === true ? stored.until : undefined;
};

/** Tells of today and the days to come, as "YYYY-MM-DD", whether the user is excused from prayer and fasting. */
export function useExcusedDays(): (day: string) => boolean {
  const { user } = useAuth();
  const today = useToday();
  const lastDay = useStored(haidExcusedKey(user?.id ?? 0), lastDayOf) ?? "";
  return (day) => day >= today && day <= lastDay;
}

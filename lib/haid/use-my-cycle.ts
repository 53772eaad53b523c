import { useEffect } from "react";
import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { useToday } from "@/lib/calendar/use-today";
import { useTexts } from "@/lib/i18n/use-texts";
import { trpc } from "@/lib/server/trpc";
import { cycleDataOf } from "./cycle-data";
import { endExcuse, syncHaidNotifications } from "./cycle-reminders";

/**
 * The signed-in woman's days and settings: the server's one answer, which all screens share. Her reminders and calls to
 * prayer follow every change of it, and each new day.
 */
export function useMyCycle() {
  const { user } = useAuth();
  const { language } = useTexts();
  const { gender } = useAppState().state.parentProfile;
  const today = useToday();
  const userId = user?.id;
  const isWoman = userId !== undefined && gender === "vrouw";
  const { data, isFetching, refetch } = trpc.cycle.getMine.useQuery(undefined, { enabled: isWoman });

  useEffect(() => {
    if (!isWoman || !data) return;
    const inLine = data.enabled
      ? syncHaidNotifications({ userId, language, today, ...cycleDataOf(data) })
      : endExcuse(userId, language);
    inLine.catch(() => {});
  }, [isWoman, userId, data, language, today]);

  return {
    isWoman,
    ...cycleDataOf(data),
    /** Nothing is known of her tracker yet: it may be on or off. */
    isLoading: !data && isFetching,
    failed: !data && !isFetching,
    reload: refetch,
  };
}

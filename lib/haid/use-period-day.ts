import { useAppState } from "@/lib/app-state/app-provider";
import { useAuth } from "@/lib/auth/auth-provider";
import { isoToday } from "@/lib/calendar/dates";
import { useTexts } from "@/lib/i18n/use-texts";
import { syncHaidNotifications } from "@/lib/notifications/cycle-reminders";
import { trpc } from "@/lib/server/trpc";
import { cycleDataOf } from "./cycle-data";

/**
 * For noting a day of menses from outside the tracker's own screen; null for whoever isn't a woman. `tracks` says
 * whether she keeps the tracker. What she has noted of today already stays.
 */
export function usePeriodDay() {
  const { language } = useTexts();
  const { user } = useAuth();
  const isWoman = useAppState().state.parentProfile.gender === "vrouw" && user !== null;
  const { cycle } = trpc.useUtils();
  const { data } = trpc.cycle.getMine.useQuery(undefined, { enabled: isWoman });
  const upsertDay = trpc.cycle.upsertDay.useMutation();
  if (!isWoman) return null;

  /** The calls to prayer follow the new day. */
  async function bringInLine(userId: number) {
    await cycle.getMine.invalidate();
    const answer = await cycle.getMine.fetch();
    if (answer.enabled) await syncHaidNotifications({ userId, language, ...cycleDataOf(answer) });
  }

  /** Fails when the day couldn't be saved. */
  async function noteToday() {
    await upsertDay.mutateAsync({ date: isoToday(), flow: "blood", ifAbsent: true });
    if (user) await bringInLine(user.id).catch(() => {});
  }
  return { tracks: data?.enabled === true, noteToday };
}

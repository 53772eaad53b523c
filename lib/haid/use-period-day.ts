import { isoToday } from "@/lib/calendar/dates";
import { useTexts } from "@/lib/i18n/use-texts";
import { syncHaidNotifications } from "@/lib/notifications/cycle-reminders";
import { trpc } from "@/lib/server/trpc";
import { cycleDataOf } from "./cycle-data";

/**
 * For noting a day of menses from outside the tracker's own screen. `tracks` says whether she keeps the tracker; what she
 * noted of today already stays.
 */
export function usePeriodDay(userId: number | undefined, isWanted: boolean) {
  const { language } = useTexts();
  const { cycle } = trpc.useUtils();
  const { data } = trpc.cycle.getMine.useQuery(undefined, { enabled: isWanted });
  const upsertDay = trpc.cycle.upsertDay.useMutation();

  /** The calls to prayer follow the new day. */
  async function bringInLine() {
    await cycle.getMine.invalidate();
    const answer = await cycle.getMine.fetch();
    if (userId && answer.enabled) await syncHaidNotifications({ userId, language, ...cycleDataOf(answer) });
  }

  /** Fails when the day couldn't be saved. */
  async function noteToday() {
    await upsertDay.mutateAsync({ date: isoToday(), flow: "blood", ifAbsent: true });
    await bringInLine().catch(() => {});
  }
  return { tracks: data?.enabled === true, noteToday };
}

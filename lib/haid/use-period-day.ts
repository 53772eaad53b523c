import { isoToday } from "@/lib/calendar/dates";
import { trpc } from "@/lib/server/trpc";
import { useMyCycle } from "./use-my-cycle";

/**
 * For noting a day of menses from outside the tracker's own screen; null for whoever isn't a woman. `tracks` says
 * whether she keeps the tracker. What she has noted of today already stays.
 */
export function usePeriodDay() {
  const { isWoman, settings } = useMyCycle();
  const { getMine } = trpc.useUtils().cycle;
  const upsertDay = trpc.cycle.upsertDay.useMutation({ onSuccess: () => getMine.invalidate() });
  if (!isWoman) return null;

  /** Fails when the day couldn't be saved. */
  const noteToday = () => upsertDay.mutateAsync({ date: isoToday(), flow: "blood", ifAbsent: true });
  return { tracks: settings.enabled, noteToday };
}

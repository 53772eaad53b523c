import { useRef } from "react";
import type { Texts } from "@/lib/i18n/tx";
import { trpc } from "@/lib/server/trpc";
import { useFailureAlert } from "./use-failure-alert";

type Change = { daysOfWeek: string } | { sendHour: number } | { active: boolean };
export type Schedule = { id: number; category: string; daysOfWeek: string; sendHour: number; active: boolean };

const FAILED: Texts = ["Kon de planning niet bijwerken.", "Could not update the schedule.", "تعذّر تحديث الجدولة."];

/**
 * Changes of the schedules. Each one goes out by itself, after the one before, and builds on what was sent last: the
 * list on the screen may not know that yet.
 */
export function useScheduleChanges() {
  const tellFailure = useFailureAlert();
  const utils = trpc.useUtils();
  const underWay = useRef(new Map<number, { latest: Schedule; calls: number }>());

  const update = trpc.admin.updateSchedule.useMutation({
    scope: { id: "broadcast-schedules" },
    onSuccess: () => utils.admin.listSchedules.invalidate(),
    onError: (error) => tellFailure(error, FAILED),
    onSettled: (_answer, _error, { id }) => {
      const sent = underWay.current.get(id);
      if (sent && --sent.calls === 0) underWay.current.delete(id);
    },
  });

  return (shown: Schedule, next: (latest: Schedule) => Change) => {
    const { latest, calls } = underWay.current.get(shown.id) ?? { latest: shown, calls: 0 };
    const change = next(latest);
    underWay.current.set(shown.id, { latest: { ...latest, ...change }, calls: calls + 1 });
    update.mutate({ id: shown.id, ...change });
  };
}

import { useState } from "react";
import { createSerialQueue } from "@/lib/async/serial";
import type { Texts } from "@/lib/i18n/tx";
import { trpc } from "@/lib/server/trpc";
import { useFailureAlert } from "./use-failure-alert";

type Change = { daysOfWeek: string } | { sendHour: number } | { active: boolean };
export type Schedule = { id: number; category: string; daysOfWeek: string; sendHour: number; active: boolean };

const FAILED: Texts = ["Kon de planning niet bijwerken.", "Could not update the schedule.", "تعذّر تحديث الجدولة."];

/**
 * Changes of the schedules. Each one goes out after the one before, and builds on the schedule as it stands by then: the
 * list on the screen may not know that yet, nor what a colleague has changed.
 */
export function useScheduleChanges() {
  const tellFailure = useFailureAlert();
  const { listSchedules } = trpc.useUtils().admin;
  const { mutateAsync } = trpc.admin.updateSchedule.useMutation();
  const [inTurn] = useState(createSerialQueue);

  async function send(shown: Schedule, next: (latest: Schedule) => Change | null) {
    const schedules = await listSchedules.fetch(undefined, { staleTime: 0 });
    const change = next(schedules.find(({ id }) => id === shown.id) ?? shown);
    if (change) await mutateAsync({ id: shown.id, ...change });
    await listSchedules.invalidate();
  }

  return (...change: Parameters<typeof send>) =>
    inTurn(() => send(...change)).catch((error) => tellFailure(error, FAILED));
}

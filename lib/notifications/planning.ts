import type { NotificationData, PlannedNotification } from "@/platform/notifications";
import { cancelPlannedNotifications, listPlannedNotifications, planNotification } from "@/platform/notifications";
import { type NotificationKind, plannedKind } from "./kinds";

export type Reminder = Pick<PlannedNotification, "title" | "subtitle" | "body" | "at" | "autoDismiss"> & {
  channel?: string;
  /** What only this kind carries. */
  data?: Record<string, unknown>;
};

/** Plans a notification of a kind, with everything that all of that kind share. */
export function planReminder(type: NotificationKind, { data, ...content }: Reminder): Promise<string> {
  const { channel = "", place = type, priority, sticky, opens, ruling } = plannedKind(type);
  return planNotification({
    channel,
    place,
    ...(priority && { priority }),
    ...(sticky && { sticky }),
    ...content,
    data: { type, ...(opens && { url: opens }), ...(ruling && { ruling, showPopup: true }), ...data },
  });
}

/** The same for one of several: a refusal by the phone is logged, and the others are still planned. */
export async function tryReminder(type: NotificationKind, reminder: Reminder, failure: string): Promise<boolean> {
  try {
    await planReminder(type, reminder);
    return true;
  } catch (error) {
    console.warn(`Failed to schedule ${failure}:`, error);
    return false;
  }
}

/**
 * Plans these kinds anew, and only then takes back what was planned of them before: whoever closes the app in between
 * misses none. Two that replace the same kind at once would leave some twice, so it runs in the queue.
 */
export async function replaceReminders<T>(
  types: readonly NotificationKind[],
  plan: () => Promise<T>,
  stays: (data: NotificationData) => boolean = () => false,
): Promise<T> {
  const isFormer = (data: NotificationData | null) => types.some((type) => type === data?.type) && !stays(data ?? {});
  const planned = await listPlannedNotifications();
  const former = new Set(planned.flatMap(({ id, data }) => (isFormer(data) ? id : [])));
  const outcome = await plan();
  await cancelPlannedNotifications(({ id }) => former.has(id));
  return outcome;
}

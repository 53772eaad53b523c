import { MINUTE_MS, SECOND_MS } from "@/constants/time";
import type { NotificationData, NotificationTime, PlannedNotification } from "@/platform/notifications";
import { cancelPlannedNotifications, listPlannedNotifications, planNotification } from "@/platform/notifications";
import { type NotificationKind, plannedKind } from "./kinds";

export type Reminder = Pick<PlannedNotification, "title" | "subtitle" | "body" | "at" | "autoDismiss"> & {
  channel?: string;
  /** What only this kind carries. */
  data?: Record<string, unknown>;
};

/** When the coming calls to prayer sound, as the phone held them when a scheduler last began. */
let calls: Date[] = [];

const clockOf = (time: Date) => time.getHours() * 60 + time.getMinutes();
const minuteOf = (time: Date) => Math.floor(time.getTime() / MINUTE_MS);

/** How many minutes later something has to come, so that no call to prayer follows it within the minute. */
function waitFor(time: Date, countedBy: typeof clockOf): number {
  const taken = calls.map(countedBy);
  let wait = 0;
  while (taken.includes(countedBy(time) + wait)) wait++;
  return wait;
}

function clearOfCalls(at: NotificationTime): NotificationTime {
  if (at === "now") return at;
  if ("date" in at) return { date: new Date(at.date.getTime() + waitFor(at.date, minuteOf) * MINUTE_MS) };
  if ("seconds" in at) {
    const end = new Date(Date.now() + at.seconds * SECOND_MS);
    return { seconds: at.seconds + waitFor(end, minuteOf) * 60 };
  }
  const { hour, minute } = at;
  const time = new Date(2000, 0, 1, hour, minute);
  const later = new Date(time.getTime() + waitFor(time, clockOf) * MINUTE_MS);
  return { ...at, hour: later.getHours(), minute: later.getMinutes() };
}

/** Plans a notification of a kind, with everything that all of that kind share. */
export function planReminder(type: NotificationKind, { data, at, ...content }: Reminder): Promise<string> {
  const { channel = "", place = type, priority, sticky, opens, ruling } = plannedKind(type);
  return planNotification({
    channel,
    place,
    ...(priority && { priority }),
    ...(sticky && { sticky }),
    ...content,
    at: type === "prayer" ? at : clearOfCalls(at),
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
  calls = planned.flatMap(({ data }) => (typeof data?.calls === "number" ? new Date(data.calls) : []));
  const former = new Set(planned.flatMap(({ id, data }) => (isFormer(data) ? id : [])));
  const outcome = await plan();
  await cancelPlannedNotifications(({ id }) => former.has(id));
  return outcome;
}

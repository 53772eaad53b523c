import { runAt } from "@/lib/async/run-at";
import type { Alarm, AlarmChannel, AlarmData, TappedAlarm } from "./alarms";
import { drawBanner } from "./notifications.web";
import { requestPermission } from "./permissions.web";

export type { Alarm, AlarmChannel, AlarmData, TappedAlarm };

type Held = Alarm & { id: string };

/** What the phone's service holds and shows; tests read it. */
export const alarmClock = {
  channels: new Map<string, AlarmChannel>(),
  planned: [] as Held[],
  shown: [] as Held[],
  /** Set it before the app starts, as a tap on an alarm would. */
  launchAlarm: null as TappedAlarm | null,
};

const timers = new Map<string, () => void>();
let hearTap = async (_alarm: TappedAlarm) => {};
let count = 0;

export async function setAlarmChannel(channel: AlarmChannel) {
  alarmClock.channels.set(channel.id, channel);
}

export async function deleteAlarmChannel(id: string) {
  alarmClock.channels.delete(id);
}

export async function planAlarm(alarm: Alarm): Promise<string> {
  const held = { ...alarm, id: alarm.id ?? `alarm-${++count}` };
  cancel(held.id);
  if (held.at === "now") ring(held);
  else {
    alarmClock.planned.push(held);
    timers.set(
      held.id,
      runAt(held.at.getTime(), () => ring(held)),
    );
  }
  return held.id;
}

function ring(alarm: Held) {
  cancel(alarm.id);
  alarmClock.shown.push(alarm);
  drawBanner(alarm, () => tapAlarm(alarm));
}

function cancel(id: string) {
  timers.get(id)?.();
  timers.delete(id);
  alarmClock.planned = alarmClock.planned.filter((alarm) => alarm.id !== id);
}

export async function cancelAlarms(isMeant: (id: string) => boolean = () => true) {
  for (const { id } of alarmClock.planned) if (isMeant(id)) cancel(id);
}

const AUTHORIZED = 1;
const DENIED = 0;

export const requestAlarmPermission = async () =>
  (await requestPermission("notifications")) === "granted" ? AUTHORIZED : DENIED;

export function onAlarmTapped(listener: typeof hearTap) {
  hearTap = listener;
}

/** Taps an alarm, as a user does in the phone's list. */
export const tapAlarm = ({ id, data = {} }: Pick<Held, "id" | "data">) => hearTap({ id, data });

export const getLaunchAlarm = async () => alarmClock.launchAlarm;

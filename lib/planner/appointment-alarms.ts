import { childHasPhone } from "@/lib/child-mode/childs-screen";
import { readStoredLanguage } from "@/lib/i18n/choices";
import type { Language } from "@/lib/i18n/tx";
import { enqueue } from "@/lib/notifications/queue";
import { NATURE_SOUND_OPTIONS, type SoundOption } from "@/lib/notifications/sounds";
import { cancelAlarms, deleteAlarmChannel, planAlarm, setAlarmChannel } from "@/platform/alarms";
import { cancelPlannedNotifications, type ShownNotification } from "@/platform/notifications";
import { getAlarmSetting } from "@/platform/permissions";
import { getItem, setItem } from "@/platform/store";
import {
  appointments,
  CALENDAR_EVENT_TYPE,
  type CalendarEvent,
  eventReminderTriggerDate,
  reminderBody,
} from "./appointments";

export const CALENDAR_SOUND_OPTIONS: readonly SoundOption[] = [
  { id: "default", nameAr: "النغمة الافتراضية", nameNl: "Standaardtoon", nameEn: "Default tone" },
  ...NATURE_SOUND_OPTIONS,
];

/** Holds the bare id of the chosen sound. */
export const CALENDAR_SOUND_KEY = "@calendar_reminder_sound";

/** For `useStored`; whoever never chose has the phone's own sound. */
export const parseCalendarSound = (text: string | null) =>
  CALENDAR_SOUND_OPTIONS.find(({ id }) => id === text)?.id ?? "default";

export const loadCalendarSound = async () => parseCalendarSound(await getItem(CALENDAR_SOUND_KEY).catch(() => null));

/** The alarms have to be planned anew afterwards. */
export const saveCalendarSound = (id: string) => setItem(CALENDAR_SOUND_KEY, id).catch(() => {});

const FORMER_CHANNEL = "calendar_events_v1";
const ALARM_ID = "cal_alarm_";

/** Each sound has a channel of its own, because a channel's sound can't change. */
const channelOf = (sound: string) => `calendar_alarm_v1_${sound}`;

export async function ensureCalendarAlarmChannels() {
  await deleteAlarmChannel(FORMER_CHANNEL).catch(() => {});
  for (const { id } of CALENDAR_SOUND_OPTIONS) {
    await setAlarmChannel({
      id: channelOf(id),
      name: `تذكيرات المواعيد / Appointment alarms (${id})`,
      sound: id,
      bypassDnd: true,
      isPrivate: true,
    });
  }
}

/** Cancels the alarms of all appointments but those that stay. Never fails. */
export async function cancelCalendarAlarms(staying: readonly string[] = []) {
  await cancelAlarms((id) => id.startsWith(ALARM_ID) && !staying.includes(id)).catch((error) =>
    console.warn("[calendar-alarm] cancel failed:", error),
  );
}

const alarmIdOf = ({ id }: CalendarEvent) => ALARM_ID + id;

const isAhead = (event: CalendarEvent) => eventReminderTriggerDate(event).getTime() > Date.now();

/** A task that is done needs no reminder. */
const rings = (event: CalendarEvent) =>
  typeof event.reminderMinutesBefore === "number" && !(event.type === "task" && event.done) && isAhead(event);

/**
 * Plans the alarm of every appointment anew, and gives their number. One that stays is replaced and never taken back
 * first: if the app is ended in between, it still rings. What can't be read changes nothing.
 */
export async function scheduleCalendarAlarms(language: Language): Promise<number> {
  await ensureCalendarAlarmChannels();
  const due = (await appointments.read()).filter(rings);
  const channel = channelOf(await loadCalendarSound());
  await cancelCalendarAlarms(due.map(alarmIdOf));

  let count = 0;
  for (const event of due) {
    // It may have rung meanwhile, and would do so again.
    if (isAhead(event) && (await planEventAlarm(event, channel, language))) count++;
  }
  return count;
}

async function planEventAlarm(event: CalendarEvent, channel: string, language: Language): Promise<boolean> {
  const { id, title, dateISO } = event;
  const reminder = reminderBody(language);
  try {
    await planAlarm({
      id: alarmIdOf(event),
      // A child that has the phone may hear that there is an appointment, and not what it is about.
      ...(childHasPhone.get() ? { title: reminder, body: "" } : { title, body: reminder }),
      data: { type: CALENDAR_EVENT_TYPE, eventId: id, url: `/roznama?date=${dateISO}` },
      channel,
      fullScreen: true,
      loop: true,
      at: eventReminderTriggerDate(event),
    });
    return true;
  } catch (error) {
    console.warn("[calendar-alarm] schedule failed:", error);
    return false;
  }
}

const isAppointments = ({ data }: ShownNotification) => data?.type === CALENDAR_EVENT_TYPE;

/** Takes back what the phone's other service may still hold for appointments. Never fails. */
export const cancelEventReminders = () => cancelPlannedNotifications(isAppointments).catch(() => {});

/** The same in its turn among all schedulers; without a language in the stored one. */
export const rescheduleEventReminders = (language?: Language): Promise<number> =>
  enqueue(async () => {
    await cancelEventReminders();
    return scheduleCalendarAlarms(language ?? (await readStoredLanguage()));
  });

/** False only when the phone has such a right and the user hasn't given it. */
export const ensureExactAlarmAllowed = async () => (await getAlarmSetting().catch(() => null)) !== 0;

const ASKED_KEY = "@calendar_alarm_perm_asked";

/** Whether to ask the user for exact alarms: once for each phone, when they are refused. */
export async function shouldAskForExactAlarms(): Promise<boolean> {
  if ((await ensureExactAlarmAllowed()) || (await getItem(ASKED_KEY))) return false;
  await setItem(ASKED_KEY, "1");
  return true;
}

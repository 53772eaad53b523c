import { MINUTE_MS } from "@/constants/time";
import { type Language, tx } from "@/lib/i18n/tx";
import { createEntryList } from "@/lib/store/entry-list";

/** The kind of a notification that rings for an appointment. */
export const CALENDAR_EVENT_TYPE = "calendar_event";

export type PlanType = "event" | "task" | "worship";

export type CalendarEvent = {
  id: string;
  title: string;
  /** The day on the phone's calendar, as are the hours on its clocks. */
  dateISO: string;
  hour: number;
  minute: number;
  note?: string;
  /** 0 rings at the start; without a number nothing rings. */
  reminderMinutesBefore?: number | null;
  /** Set by steps, even when the number is one of the usual ones. */
  reminderIsCustom?: boolean;
  location?: string;
  lat?: number;
  lng?: number;
  /** Where somebody is who travels during the Friday prayer. */
  travelCity?: string;
  type?: PlanType;
  /** Of a task. */
  done?: boolean;
  /** Kept at nine in the morning. */
  allDay?: boolean;
  endHour?: number;
  endMinute?: number;
  color?: string;
};

export const appointments = createEntryList<CalendarEvent>(
  "@calendar_events",
  ({ title, dateISO, hour, minute }) =>
    typeof title === "string" && typeof dateISO === "string" && typeof hour === "number" && typeof minute === "number",
);

export const {
  load: loadEvents,
  save: saveEvents,
  add: addEvent,
  update: updateEvent,
  remove: removeEvent,
} = appointments;

/** Those of a day: for the whole day first, then by their start. */
export const eventsOn = (events: readonly CalendarEvent[], dateISO: string) =>
  events
    .filter((event) => event.dateISO === dateISO)
    .sort((a, b) => Number(b.allDay === true) - Number(a.allDay === true) || startOf(a) - startOf(b));

const startOf = ({ hour, minute }: CalendarEvent) => hour * 60 + minute;

export const eventsForDate = async (dateISO: string) => eventsOn(await loadEvents(), dateISO);

/** When the reminder is due; an invalid moment for a day that doesn't read. */
export function eventReminderTriggerDate({ dateISO, hour, minute, reminderMinutesBefore }: CalendarEvent): Date {
  const [year, month, day] = dateISO.split("-").map(Number);
  const start = new Date(year, month - 1, day, hour, minute);
  // Counted back in real minutes: the clocks may change in between.
  return new Date(start.getTime() - (reminderMinutesBefore ?? 0) * MINUTE_MS);
}

export const reminderBody = (language: Language) =>
  tx(language, "Herinnering voor je afspraak", "Reminder for your appointment", "تذكير بموعدك");

/*
 * Turns a stored appointment into the form in which it is edited, and the form back into what is
 * stored. In the form every field has a value or null, so a screen needn't deal with missing ones;
 * on the way back blank texts and unset flags become undefined. An empty form serves for a new
 * appointment, and endsTooEarly tells whether the chosen times can stand.
 */
import type { CalendarEvent, PlanType } from "./appointments";
import { parseISODate } from "./calendar-grid";
import { isUsualReminder } from "./choices";

export type ClockTime = { hour: number; minute: number };

/** An appointment while it is planned or changed. */
export type AppointmentForm = {
  /** Null for one that isn't kept yet. */
  id: string | null;
  title: string;
  date: string;
  start: ClockTime;
  /**
   * Null also when a stored end lacks its hour or its minute.
   */
  end: ClockTime | null;
  allDay: boolean;
  note: string;
  /**
   * Minutes before the start: 0 rings at the start, null not at all.
   */
  reminder: number | null;
  /**
   * An appointment stored without this mark gets it when its number isn't one of the usual ones.
   */
  hasCustomReminder: boolean;
  type: PlanType;
  /**
   * Stays in the form when the type changes, but is stored for a task only.
   */
  done: boolean;
  color: string | null;
  location: string;
  /** Where that is on the map. */
  point: { lat: number; lng: number } | null;
  travelCity: string;
  showsTravelCity: boolean;
};

export const clockOf = (now: Date): ClockTime => ({ hour: now.getHours(), minute: now.getMinutes() });

/**
 * Minutes since midnight, so that two times can be compared: 14:45 gives 885.
 */
export const minutesOf = ({ hour, minute }: ClockTime) => hour * 60 + minute;

export const emptyAppointment = (date: string, now: Date): AppointmentForm => ({
  id: null,
  title: "",
  date,
  start: clockOf(now),
  end: null,
  allDay: false,
  note: "",
  reminder: null,
  hasCustomReminder: false,
  type: "event",
  done: false,
  color: null,
  location: "",
  point: null,
  travelCity: "",
  showsTravelCity: false,
});

/** A day that doesn't read gives way to the one on show. */
export function formOfAppointment(event: CalendarEvent, shownDay: string): AppointmentForm {
  const { hour, minute, endHour, endMinute, lat, lng, travelCity = "" } = event;
  const reminder = event.reminderMinutesBefore ?? null;
  return {
    id: event.id,
    title: event.title,
    date: parseISODate(event.dateISO) ?? shownDay,
    start: { hour, minute },
    end: endHour === undefined || endMinute === undefined ? null : { hour: endHour, minute: endMinute },
    allDay: event.allDay ?? false,
    note: event.note ?? "",
    reminder,
    hasCustomReminder: event.reminderIsCustom ?? !isUsualReminder(reminder),
    type: event.type ?? "event",
    done: event.done ?? false,
    color: event.color ?? null,
    location: event.location ?? "",
    point: lat === undefined || lng === undefined ? null : { lat, lng },
    travelCity,
    showsTravelCity: travelCity !== "",
  };
}

/**
 * A day-long appointment still needs an hour to count its reminder from: 60 minutes before rings
 * at 08:00. It replaces the start that was chosen, which is therefore not kept.
 */
const ALL_DAY_START: ClockTime = { hour: 9, minute: 0 };

/** As it is stored: every field is named, and one without a value removes what was there. */
export function appointmentOf(form: AppointmentForm): Omit<CalendarEvent, "id"> {
  // A whole day has no end, so one chosen earlier is dropped here, and endsTooEarly doesn't look
  // at it either.
  const end = form.allDay ? null : form.end;
  return {
    title: form.title.trim(),
    dateISO: form.date,
    ...(form.allDay ? ALL_DAY_START : form.start),
    note: form.note.trim() || undefined,
    reminderMinutesBefore: form.reminder,
    reminderIsCustom: form.hasCustomReminder || undefined,
    location: form.location.trim() || undefined,
    lat: form.point?.lat,
    lng: form.point?.lng,
    travelCity: form.travelCity.trim() || undefined,
    type: form.type,
    done: form.type === "task" ? form.done : undefined,
    allDay: form.allDay || undefined,
    endHour: end?.hour,
    endMinute: end?.minute,
    color: form.color ?? undefined,
  };
}

/**
 * An end equal to the start is too early as well. Nothing runs past midnight: 23:00 to 00:30
 * compares 30 with 1380 and is refused.
 */
export const endsTooEarly = ({ allDay, start, end }: AppointmentForm) =>
  !allDay && end !== null && minutesOf(end) <= minutesOf(start);

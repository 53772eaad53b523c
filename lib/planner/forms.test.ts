/*
 * Checks how the planner's forms are filled from stored records and turned back into them, and how
 * the calendar moves and names its spans. The form tests run both ways, since opening and saving
 * have to agree on what counts as empty. A fixed NOW keeps new forms independent of the day on
 * which the tests run.
 */
import { appointmentOf, emptyAppointment, formOfAppointment } from "./appointment-form";
import type { CalendarEvent } from "./appointments";
import { gregorianLabel, hijriLabel, shiftedDay } from "./calendar-labels";
import { activityOf, emptyActivity, formOfActivity, toggleProgDay } from "./program-form";

const NOW = new Date(2026, 2, 5, 12, 34);
const EVENT: CalendarEvent = { id: "1", title: "Dentist", dateISO: "2026-03-05", hour: 10, minute: 0 };

test.each([
  ["an unusual reminder is one's own", { reminderMinutesBefore: 45 }, { reminder: 45, hasCustomReminder: true }],
  ["a usual one isn't", { reminderMinutesBefore: 30 }, { reminder: 30, hasCustomReminder: false }],
  [
    "unless it was set so",
    { reminderMinutesBefore: 30, reminderIsCustom: true },
    { reminder: 30, hasCustomReminder: true },
  ],
  ["none is none", { reminderMinutesBefore: null }, { reminder: null, hasCustomReminder: false }],
  ["half an end is none", { endHour: 11 }, { end: null }],
  ["a day that doesn't exist gives way to the one on show", { dateISO: "2026-02-30" }, { date: "2026-03-09" }],
  ["a traveller's city is in sight", { travelCity: "Utrecht" }, { showsTravelCity: true }],
])("an appointment opens as it was kept: %s", (_why, fields, expected) => {
  // The second argument is the day on show, which takes the place of a date that can't exist. Only
  // the named fields are compared.
  expect(formOfAppointment({ ...EVENT, ...fields }, "2026-03-09")).toMatchObject(expected);
});

test("an appointment is kept without what was emptied or doesn't apply", () => {
  const form = {
    ...emptyAppointment("2026-03-05", NOW),
    title: " Dentist ",
    note: "  ",
    done: true,
    allDay: true,
    end: { hour: 11, minute: 0 },
  };
  // JSON leaves out undefined keys, so this is what would be stored: no blank note, no end for a
  // whole day and no done for an event.
  expect(JSON.parse(JSON.stringify(appointmentOf(form)))).toEqual({
    title: "Dentist",
    dateISO: "2026-03-05",
    hour: 9,
    minute: 0,
    reminderMinutesBefore: null,
    type: "event",
    allDay: true,
  });
  expect(appointmentOf({ ...form, type: "task" }).done).toBe(true);
});

test("an activity keeps its distance from a prayer and its clock time apart", () => {
  // With the anchor "fixed" the offset counts minutes from midnight: 1350 is 22 * 60 + 30, so
  // 22:30.
  const late = { id: "1", title: "Tea", anchor: "fixed", offsetMinutes: 1350, days: [] } as const;
  const form = formOfActivity({ ...late, days: [] }, NOW);
  // The form offers a duration of 30 even when none is set; hasDuration decides whether it is
  // kept.
  expect(form).toMatchObject({ time: { hour: 22, minute: 30 }, offset: 0, hasDuration: false, duration: 30 });
  expect(activityOf(form)).toMatchObject({ offsetMinutes: 1350, durationMinutes: undefined });
  expect(activityOf({ ...emptyActivity(NOW), anchor: "asr", offset: -15 })).toMatchObject({ offsetMinutes: -15 });
});

test.each([
  [[], 3, [0, 1, 2, 4, 5, 6]],
  [[3], 3, [3]],
  [[1, 5], 3, [1, 3, 5]],
])("days %j with %d switched are %j", (days, weekday, expected) => {
  // An empty list stands for every day, so switching 3 off leaves the other six. The last day left
  // can't be switched off, and a day added is put in order.
  expect(toggleProgDay(days, weekday)).toEqual(expected);
});

test.each([
  ["month", "2026-01-31", -1, "2025-12-01"],
  ["month", "2026-01-31", 1, "2026-02-01"],
  ["year", "2024-02-29", 1, "2025-02-28"],
  ["year", "2025-02-28", -1, "2024-02-28"],
  ["week", "2026-03-26", 1, "2026-04-02"],
] as const)("the arrows of a %s lead from %s by %d to %s", (span, day, direction, expected) => {
  // A month's arrow lands on the 1st, so the 31st can't skip a short month. A year's arrow keeps
  // the date, except that 29 February becomes the 28th.
  expect(shiftedDay(day, span, direction)).toBe(expected);
});

test.each([
  ["2025-03-05", "3 - 9 maart 2025", "3 - 9 Ramadan 1446 AH"],
  ["2025-05-01", "28 april - 4 mei 2025", "29 Shawwal - 6 Dhul-Qi'dah 1446 AH"],
  ["2026-01-01", "29 december 2025 - 4 januari 2026", "9 - 15 Rajab 1447 AH"],
  ["2026-06-16", "15 - 21 juni 2026", "29 Dhul-Hijjah 1447 - 5 Muharram 1448 AH"],
])("the week of %s is named %s and %s", (day, gregorian, hijri) => {
  // What both ends share is named once; a week across two years names both.
  expect(gregorianLabel(day, "week", "nl", "western")).toBe(gregorian);
  expect(hijriLabel(day, "week", "nl", "western")).toBe(hijri);
});

/*
 * Checks how appointments are kept, sorted by day and timed for their reminders. The storage tests
 * write raw text under the list's key and read it back, to see both what a damaged store yields
 * and what the next change leaves there. The reminder tests build their dates on the local clock,
 * so they hold in whatever time zone they run, also where the clocks change.
 */
import { getItem, removeItem, setItem } from "@/platform/store";
import {
  addEvent,
  appointments,
  type CalendarEvent,
  eventReminderTriggerDate,
  eventsForDate,
  loadEvents,
  removeEvent,
  saveEvents,
  updateEvent,
} from "./appointments";

const KEY = appointments.key;
const DENTIST = { title: "Dentist", dateISO: "2026-03-05", hour: 10, minute: 15 };

beforeEach(() => removeItem(KEY));

test.each([
  ["an empty text", ""],
  ["what is no JSON", "{broken"],
  ["a record in place of a list", "{}"],
  ["a number", "7"],
])("%s reads as no appointments, and the next one takes its place", async (_why, text) => {
  await setItem(KEY, text);
  expect(await loadEvents()).toEqual([]);
  // Changing an unknown id gives null and writes nothing, so the unreadable text is still there.
  // Only a real addition replaces it.
  expect(await updateEvent("x", { title: "Nobody" })).toBeNull();
  expect(await getItem(KEY)).toBe(text);
  const added = await addEvent(DENTIST);
  expect(JSON.parse((await getItem(KEY))!)).toEqual([added]);
});

test("a damaged row is left out, and gone after the next change", async () => {
  const good = { ...DENTIST, id: "good" };
  // Three rows fail the check: null, a number, and one whose hour is a text. Removing an id that
  // isn't there still writes the list, now without them.
  await setItem(KEY, JSON.stringify([null, 4, { ...DENTIST, id: "bad", hour: "10" }, good]));
  expect(await loadEvents()).toEqual([good]);
  await removeEvent("nobody");
  expect(JSON.parse((await getItem(KEY))!)).toEqual([good]);
});

test("quick changes all count, and a field that is named without a value is removed", async () => {
  const [first, second] = await Promise.all([
    addEvent({ ...DENTIST, note: "Bring the card", endHour: 11, endMinute: 0 }),
    addEvent({ ...DENTIST, title: "Lunch" }),
  ]);
  expect(first.id).not.toBe(second.id);
  // Started together on the same row: if each wrote back the list it had read at the start, one
  // change would undo another.
  await Promise.all([
    updateEvent(first.id, { note: undefined, done: true }),
    updateEvent(first.id, { title: "Dentist, upstairs" }),
    removeEvent(second.id),
  ]);
  // The stored row must lack the key note altogether, so it is taken out of the expected one too.
  const { note, ...rest } = first;
  expect(JSON.parse((await getItem(KEY))!)).toEqual([{ ...rest, done: true, title: "Dentist, upstairs" }]);
});

test("a day begins with what takes all of it, then goes by the clock and by the order of planning", async () => {
  const at = (id: string, hour: number, more?: Partial<CalendarEvent>) => ({ ...DENTIST, id, hour, ...more });
  await saveEvents([
    at("ten", 10),
    at("also ten", 10),
    at("all day", 9, { allDay: true }),
    at("seven", 7),
    at("tomorrow", 8, { dateISO: "2026-03-06" }),
  ]);
  // "ten" and "also ten" start together and keep the order in which they were saved, because the
  // sort is stable.
  expect((await eventsForDate("2026-03-05")).map(({ id }) => id)).toEqual(["all day", "seven", "ten", "also ten"]);
  // Days are compared as text, so one without its zeros matches nothing.
  expect(await eventsForDate("2026-3-5")).toEqual([]);
});

// An hour before 00:30 is 23:30 on the day before. Null counts as no minutes, which gives the
// start itself.
test.each([
  ["before midnight", "2026-03-05", [0, 30], 60, new Date(2026, 2, 4, 23, 30)],
  ["at the start", "2026-03-05", [10, 0], null, new Date(2026, 2, 5, 10)],
])("a reminder can fall %s", (_why, dateISO, [hour, minute], reminderMinutesBefore, due) => {
  expect(eventReminderTriggerDate({ ...DENTIST, id: "", dateISO, hour, minute, reminderMinutesBefore })).toEqual(due);
});

// In 2026 the clocks change on the first and third day in Europe, on the second and fourth in the
// United States. In Amsterdam on 29 March, an hour before 03:15 is 01:15 on the clock.
test.each(["2026-03-29", "2026-03-08", "2026-10-25", "2026-11-01"])(
  "on %s, when clocks may change, the reminder still comes an hour before the start",
  (dateISO) => {
    const event = { ...DENTIST, id: "", dateISO, hour: 3, minute: 15 };
    const start = eventReminderTriggerDate(event).getTime();
    expect(start - eventReminderTriggerDate({ ...event, reminderMinutesBefore: 60 }).getTime()).toBe(3_600_000);
  },
);

test("a day that doesn't read gives no moment", () => {
  expect(eventReminderTriggerDate({ ...DENTIST, id: "", dateISO: "soon" }).getTime()).toBeNaN();
});

/*
 * Checks which alarms the phone holds after appointments are planned, changed or removed, with the
 * web versions of the platform modules as the phone. Each test stores appointments, reschedules,
 * and then looks at what alarmClock has planned, shown or made as channels. The clock is faked at
 * noon on 5 March 2026, since only reminders later than now are planned. Store and alarms are
 * emptied before each test.
 */
import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import * as alarms from "@/platform/alarms";
import { alarmClock } from "@/platform/alarms.web";
import { answerPermission } from "@/platform/permissions.web";
import * as store from "@/platform/store";
import {
  CALENDAR_SOUND_KEY,
  ensureCalendarAlarmChannels,
  rescheduleEventReminders,
  saveCalendarSound,
  shouldAskForExactAlarms,
} from "./appointment-alarms";
import { addEvent, type CalendarEvent, removeEvent, updateEvent } from "./appointments";

/**
 * Unless told otherwise the reminder falls at 14:45, which is still ahead at the faked noon.
 */
const plan = (fields: Partial<CalendarEvent>) =>
  addEvent({ title: "Dentist", dateISO: "2026-03-05", hour: 15, minute: 0, reminderMinutesBefore: 15, ...fields });

/** What the phone holds, as "title day hour:minute". */
const planned = () =>
  alarmClock.planned.map(({ title, at }) => `${title} ${at instanceof Date && at.toString().slice(8, 21)}`);

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 12, 0) });
  for (const key of await store.getAllKeys()) await store.removeItem(key);
  await alarms.cancelAlarms();
});

// Gives back the functions that the failure cases replace, which would otherwise fail in later
// tests too.
afterEach(() => jest.restoreAllMocks());

// Three of the eight are left. "Too late" was due at 11:50, and "Just now" is due at 12:00 sharp,
// which isn't later than now. "All day" counts 60 minutes back from nine. "No day" has an invalid
// moment, and no comparison with that is true.
test("only what still has a reminder ahead rings, each at its time", async () => {
  await plan({ title: "At its start", reminderMinutesBefore: 0 });
  await plan({ title: "Without one", reminderMinutesBefore: null });
  await plan({ title: "Too late", hour: 12, minute: 20, reminderMinutesBefore: 30 });
  await plan({ title: "Just now", hour: 12, minute: 0, reminderMinutesBefore: 0 });
  await plan({ title: "Done", type: "task", done: true });
  await plan({ title: "Open", type: "task", done: false });
  await plan({ title: "All day", dateISO: "2026-03-06", hour: 9, allDay: true, reminderMinutesBefore: 60 });
  await plan({ title: "No day", dateISO: "soon" });
  expect(await rescheduleEventReminders("en")).toBe(3);
  expect(planned()).toEqual(["At its start 05 2026 15:00", "Open 05 2026 14:45", "All day 06 2026 08:00"]);
});

test("an alarm moves along with its appointment, and none rings twice", async () => {
  const [dentist, lunch] = [await plan({}), await plan({ title: "Lunch" })];
  // Two runs at once must not double anything: they take turns in the queue, and an alarm's id
  // comes from its appointment, so the second run replaces what the first one planned.
  await Promise.all([rescheduleEventReminders("nl"), rescheduleEventReminders("nl")]);
  expect(planned()).toHaveLength(2);
  await updateEvent(dentist.id, { dateISO: "2026-03-06" });
  await removeEvent(lunch.id);
  await rescheduleEventReminders("nl");
  expect(planned()).toEqual(["Dentist 06 2026 14:45"]);

  // From noon on the 5th to 18:00 on the 6th, past the alarm of 14:45. It has rung by then, and
  // planning anew must not bring it back.
  await jest.advanceTimersByTimeAsync(30 * 3_600_000);
  await rescheduleEventReminders("nl");
  expect(alarmClock.shown.filter(({ title }) => title === "Dentist")).toHaveLength(1);
  expect(planned()).toEqual([]);
});

test.each([
  [
    "the appointments can't be read",
    () => jest.spyOn(store, "getItem").mockRejectedValue(new Error("The disk is full")),
  ],
  ["a channel can't be made", () => jest.spyOn(alarms, "setAlarmChannel").mockRejectedValue(new Error("No"))],
  // So does an app that is ended before it has planned them anew.
  ["the phone takes no alarms", () => jest.spyOn(alarms, "planAlarm").mockRejectedValue(new Error("Too many"))],
])("when %s, the alarms that the phone holds stay", async (_why, fail) => {
  await plan({});
  await rescheduleEventReminders("nl");
  fail();
  // Channels are made and appointments read before anything is cancelled, so a failure there
  // rejects the run with the old alarms untouched. A refused planAlarm is caught for each
  // appointment, and its old alarm was among those that stay.
  await rescheduleEventReminders("nl").catch(() => {});
  expect(planned()).toEqual(["Dentist 05 2026 14:45"]);
});

test("all ring with the chosen sound, and without a stored language in Dutch", async () => {
  await plan({});
  // Neither value is one the app knows: the sound falls back to the default, the language to
  // Dutch.
  await store.setItem(CALENDAR_SOUND_KEY, "trumpet");
  await store.setItem(LANGUAGE_KEY, "fr");
  await rescheduleEventReminders();
  expect(alarmClock.planned).toMatchObject([
    { channel: "calendar_alarm_v1_default", loop: true, fullScreen: true, body: "Herinnering voor je afspraak" },
  ]);
  // Saving alone moves no alarm. The next run plans it under the same id on the channel of the new
  // sound.
  await saveCalendarSound("rain_soft");
  await rescheduleEventReminders();
  const [{ channel, data }] = alarmClock.planned;
  expect(alarmClock.channels.get(channel)).toMatchObject({ sound: "rain_soft", bypassDnd: true, isPrivate: true });
  expect(data).toMatchObject({ type: "calendar_event", url: "/roznama?date=2026-03-05" });
});

test("the former channel goes", async () => {
  await alarms.setAlarmChannel({ id: "calendar_events_v1", name: "" });
  await ensureCalendarAlarmChannels();
  // One for each sound on offer. The former channel's id begins with "calendar" as well, so it
  // would make six.
  expect([...alarmClock.channels.keys()].filter((id) => id.startsWith("calendar"))).toHaveLength(5);
});

test("the user is asked for exact alarms once, and only when they are refused", async () => {
  answerPermission("alarms", "granted");
  expect(await shouldAskForExactAlarms()).toBe(false);
  answerPermission("alarms", "denied");
  // The first call notes that the question was asked, the second finds that note. The granted case
  // above returned before noting anything, or the first answer here would be false.
  expect([await shouldAskForExactAlarms(), await shouldAskForExactAlarms()]).toEqual([true, false]);
});

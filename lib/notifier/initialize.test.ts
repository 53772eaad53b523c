import { calendarWeek } from "@/lib/advice/calendar-week";
import { adviceKey, keep } from "@/lib/advice/kept-advice";
import { loadAppState } from "@/lib/app-state/device-store";
import { childHasPhone } from "@/lib/child-mode/childs-screen";
import { MONITORING_NOTICE, showMonitoringNotice } from "@/lib/child-mode/monitoring-notice";
import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { findCity } from "@/lib/location/places";
import { clearEverything } from "@/lib/notifications/clear";
import { islamicRemindersPrefs } from "@/lib/notifications/islamic-reminders";
import { notificationPrefs } from "@/lib/notifications/prayer-reminders";
import { plannedTimes, startPhone } from "@/lib/notifications/testing";
import { addEvent } from "@/lib/planner/appointments";
import { writeExcusedState } from "@/lib/prayer/excused-state";
import { PRAYER_LOCATION_KEY, placeOfCity } from "@/lib/prayer/place";
import { correctPlaceZone } from "@/lib/prayer/place-zone";
import { removeSessionToken } from "@/lib/session/session-store";
import { writeOwnRecord } from "@/lib/store/own-records";
import { writeRecord } from "@/lib/store/records";
import { alarmClock } from "@/platform/alarms.web";
import { scheduler } from "@/platform/background-task.web";
import { silencer } from "@/platform/iqamah-alarm.web";
import { type NotificationTime, phone, showNotificationsIf } from "@/platform/notifications.web";
import { answerPermission } from "@/platform/permissions.web";
import { restarts } from "@/platform/restart.web";
import { setItem } from "@/platform/store";
import { handOverReminders, initializeNotifications, leaveFormerZone, planAhead, renewOnReturn } from "./initialize";

beforeEach(() => startPhone(new Date(2026, 0, 14, 12, 0)));

test("plans every kind in the stored language, or in Dutch", async () => {
  await setItem(LANGUAGE_KEY, "fr");
  await initializeNotifications();
  expect(phone.planned.find(({ data }) => data?.prayer === "asr")?.title).toBe("Asr over 5 min");
  expect(new Set(phone.planned.map(({ data }) => data?.type)).size).toBeGreaterThan(20);
  for (const { channel } of phone.planned) expect(phone.channels.has(channel)).toBe(true);
});

test.each([1, 4, 5])("nothing sounds in the minute before a call that comes %i min early", async (minutesBefore) => {
  // Tomorrow dhuhr is at 12:50. The user has a reminder in the very minute of its call, and leaves the app a day before.
  const [hour, minute] = [12, 49 - minutesBefore];
  jest.setSystemTime(new Date(2026, 0, 14, hour, minute, 50));
  await notificationPrefs.change({ minutesBefore });
  await islamicRemindersPrefs.change({ istighfar: { enabled: true, hour, minute } });
  await initializeNotifications();

  const momentsOf = (at: NotificationTime) => {
    if (at === "now") return [];
    if ("date" in at) return [at.date.getTime()];
    if ("seconds" in at) return [Date.now() + at.seconds * 1000];
    return [15, 16, 17].map((day) => new Date(2026, 0, day, at.hour, at.minute).getTime());
  };
  const soundsOf = (isCall: boolean) =>
    phone.planned.filter(({ data }) => (data?.type === "prayer") === isCall).flatMap(({ at }) => momentsOf(at));
  const others = soundsOf(false);
  const disturbed = soundsOf(true).filter((call) => others.some((other) => other <= call && other > call - 60_000));
  expect(disturbed.map((call) => new Date(call).toString())).toEqual([]);
});

test("a sign-out in the middle leaves nothing behind", async () => {
  const run = initializeNotifications();
  for (let turn = 0; turn < 200; turn++) await null;
  expect(phone.planned.length).toBeGreaterThan(0);
  await removeSessionToken();
  await run;
  expect([phone.planned, phone.shown, silencer.planned]).toEqual([[], [], []]);
});

test("appointments ring again after the app was away, in the stored language", async () => {
  await addEvent({ title: "Dentist", dateISO: "2026-01-15", hour: 10, minute: 0, reminderMinutesBefore: 0 });
  await setItem(LANGUAGE_KEY, "en");
  await initializeNotifications();
  expect(alarmClock.planned).toMatchObject([{ title: "Dentist", body: "Reminder for your appointment" }]);
  await clearEverything();
  expect(alarmClock.planned).toEqual([]);
});

test("all is planned as soon as the user returns from allowing it", async () => {
  answerPermission("notifications", "never");
  await initializeNotifications();
  expect(phone.planned).toEqual([]);
  answerPermission("notifications", "granted");
  await renewOnReturn();
  expect(plannedTimes("prayer").length).toBeGreaterThan(30);
});

test("a return from letting the app silence the phone renews what is announced", async () => {
  answerPermission("alarms", "granted");
  answerPermission("do-not-disturb", "denied");
  await initializeNotifications();
  expect(plannedTimes("iqamah_restore")).toEqual([]);
  answerPermission("do-not-disturb", "granted");
  await renewOnReturn();
  expect(plannedTimes("iqamah_restore").length).toBeGreaterThan(30);
});

test.each([
  ["and the user returns", renewOnReturn],
  ["also while the app stays closed", planAhead],
])("what was planned while the clock was wrong is planned anew once it is right, %s", async (_when, renew) => {
  jest.setSystemTime(new Date(2026, 0, 14, 20, 0));
  await initializeNotifications();
  jest.setSystemTime(new Date(2026, 0, 14, 12, 0));
  await renew();
  expect(plannedTimes("prayer")[0]).toBe("2026-01-14 12:43");
});

test("whoever takes back the right to exact alarms, with which Android drops them, is still called that day", async () => {
  answerPermission("alarms", "granted");
  await initializeNotifications();
  answerPermission("alarms", "denied");
  phone.planned = [];
  await planAhead();
  expect(plannedTimes("prayer")[0]).toBe("2026-01-14 12:43");
});

test("whoever closes the app while it plans anew misses nothing", async () => {
  const kinds = () => new Set(phone.planned.map(({ data }) => data?.type)).size;
  await initializeNotifications();
  const all = kinds();
  let isDone = false;
  const run = initializeNotifications().then(() => {
    isDone = true;
  });
  let fewest = all;
  while (!isDone) {
    await null;
    fewest = Math.min(fewest, kinds());
  }
  await run;
  expect(fewest).toBe(all);
});

test("who doesn't open the app for weeks is still called to prayer, and asked once to come back", async () => {
  await initializeNotifications();
  // As an earlier version left it.
  scheduler.callsDaily = false;
  for (let day = 15; day <= 28; day++) {
    jest.setSystemTime(new Date(2026, 0, day, 3, 0));
    await planAhead();
  }
  expect(scheduler.callsDaily).toBe(true);
  expect(plannedTimes("prayer")[0]).toMatch(/^2026-01-28/);
  expect(plannedTimes("inactivity_reminder")).toEqual(["after 86400 s"]);
});

test("a mother who doesn't open the app is asked each morning whether she is pure, for as long as no prayer is called", async () => {
  await writeExcusedState(1, { excused: true, until: "2026-02-10" });
  for (let day = 15; day <= 40; day++) {
    jest.setSystemTime(new Date(2026, 0, day, 3, 0));
    await planAhead();
  }
  expect(plannedTimes("haid_purity_check")).toEqual(["2026-02-09 08:00", "2026-02-10 08:00"]);
  expect(plannedTimes("prayer")[0]).toMatch(/^2026-02-11/);
});

describe("after a journey", () => {
  const travelTo = (timeZone: string) =>
    jest
      .spyOn(Intl.DateTimeFormat.prototype, "resolvedOptions")
      .mockReturnValue({ timeZone } as Intl.ResolvedDateTimeFormatOptions);
  const startAnew = (hoursAhead: number) =>
    jest.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(-60 * hoursAhead);

  beforeEach(async () => {
    await addEvent({ title: "Dentist", dateISO: "2026-01-15", hour: 10, minute: 0, reminderMinutesBefore: 0 });
    await initializeNotifications();
    alarmClock.planned = [];
    restarts.count = 0;
  });
  afterEach(() => jest.restoreAllMocks());

  test("appointments follow the traveller's clock without the app being opened", async () => {
    await planAhead();
    expect(alarmClock.planned).toEqual([]);
    travelTo("Europe/Istanbul");
    startAnew(3);
    await planAhead();
    expect(alarmClock.planned).toMatchObject([{ title: "Dentist" }]);
  });

  test("code that still goes by the clock at home calls to prayer at a new place, but plans no appointments", async () => {
    travelTo("Asia/Jakarta");
    await writeRecord(PRAYER_LOCATION_KEY, placeOfCity(findCity("Jakarta")!));
    await initializeNotifications();
    expect(phone.planned.find(({ data }) => data?.prayer === "maghrib")?.body).toMatch(/ 18:\d\d$/);
    expect(alarmClock.planned).toEqual([]);
  });

  test("such code tells the times of the place by its clocks as soon as the phone goes by them", async () => {
    const maghrib = () => phone.planned.find(({ data }) => data?.prayer === "maghrib")?.body.slice(-5);
    const located = { ...placeOfCity(findCity("Jeddah")!), tz: "Europe/Amsterdam" };
    await writeRecord(PRAYER_LOCATION_KEY, located);
    await initializeNotifications();
    const before = maghrib();
    travelTo("Asia/Riyadh");
    await correctPlaceZone();
    await planAhead();
    expect([before, maghrib()]).toEqual(["16:01", "18:01"]);
  });

  test("such code is started anew on the return", async () => {
    travelTo("Asia/Jakarta");
    jest.setSystemTime(new Date(2026, 0, 15, 3, 0));
    await planAhead();
    childHasPhone.set(true);
    await leaveFormerZone();
    childHasPhone.set(false);
    // Whoever chooses a new place meanwhile goes on with what they do.
    await initializeNotifications();
    expect([alarmClock.planned, restarts.count]).toEqual([[], 0]);
    await leaveFormerZone();
    expect([alarmClock.planned, restarts.count]).toEqual([[], 1]);
  });

  test("a phone that knows two times for its zone is started anew once, and gets its alarms", async () => {
    travelTo("Asia/Jakarta");
    for (let returns = 0; returns < 3; returns++) await leaveFormerZone();
    await initializeNotifications();
    expect([alarmClock.planned.length, restarts.count]).toEqual([1, 1]);

    // Back home all is well, so that the next journey counts again.
    travelTo("Europe/Amsterdam");
    await leaveFormerZone();
    travelTo("Asia/Jakarta");
    await leaveFormerZone();
    expect(restarts.count).toBe(2);
  });
});

test("whoever returns to the app hasn't stayed away", async () => {
  await initializeNotifications();
  jest.setSystemTime(new Date(2026, 0, 14, 22, 0));
  await renewOnReturn();
  await jest.advanceTimersByTimeAsync(23 * 3_600_000);
  expect(plannedTimes("inactivity_reminder")).toEqual(["after 86400 s"]);
});

test("a child that has the phone reads nothing that the app tells its parent", async () => {
  showNotificationsIf(async () => true);
  await setItem(LANGUAGE_KEY, "en");
  const now = new Date();
  const sections = [{ title: "Listen to Noor", content: "" }];
  await keep(adviceKey("en"), { state: await loadAppState(1), userId: 1, language: "en", now }, { sections });
  const written = { timestamp: now.getTime(), calendarWeek: calendarWeek(now) };
  await writeOwnRecord("spouse_advice_en", 1, { ...written, tips: ["Thank Samira"] });
  await addEvent({ title: "Talk about Noor", dateISO: "2026-01-15", hour: 10, minute: 0, reminderMinutesBefore: 0 });
  await initializeNotifications();
  await showMonitoringNotice("en");
  const told = () => JSON.stringify([phone.shown, phone.planned, alarmClock.planned]).match(/Noor|Samira/g) ?? [];
  const before = told().length;
  expect(before).toBeGreaterThanOrEqual(4);

  childHasPhone.set(true);
  await handOverReminders();
  expect(phone.shown.map(({ id }) => id)).toEqual([MONITORING_NOTICE]);
  expect(told()).toEqual([]);
  expect(plannedTimes("spouse_advice")).toEqual(["daily 20:30"]);

  childHasPhone.set(false);
  await handOverReminders();
  expect(told()).toHaveLength(before);
});

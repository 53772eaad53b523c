/*
 * Checks on a simulated phone at which moments the calls to prayer and the night reminder get
 * planned, above all around midnight, changes of the clock and excused days. Each test sets the
 * clock with `startPhone`, changes preferences, place or excuse where it needs to, runs a
 * scheduler and then reads the plan back through `plannedTimes` or `phone.planned`.
 */
import { writeExcusedState } from "@/lib/prayer/excused-state";
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { phone } from "@/platform/notifications.web";
import { removeItem, setItem } from "@/platform/store";
import { scheduleIslamicReminders } from "./islamic-reminders";
import { notificationPrefs, scheduleAllNotifications } from "./prayer-reminders";
import { plannedTimes, startPhone } from "./testing";

// The phone may be in New York: the calls follow the clocks of Amsterdam.
const WINTER_NOON = new Date("2026-01-14T12:00:00+01:00");
/** In these weeks isha falls after midnight. */
const SUMMER_NIGHT = new Date("2026-06-16T00:30:00+02:00");

/**
 * Finds a call by its first prayer, so one that names isha and fajr together counts for isha and
 * not for fajr.
 */
const callsTo = (prayer: string) => plannedTimes("prayer", (data) => data.prayer === prayer);

test("calls each prayer at the place's own time less the chosen minutes, on the channel of the chosen adhan", async () => {
  await startPhone(WINTER_NOON);
  await notificationPrefs.change({ minutesBefore: 10, adhanSound: "takbeer_3" });
  await scheduleAllNotifications("en");
  // At noon today's fajr has passed, which leaves six of the seven days; today's isha is still to
  // come.
  expect(callsTo("fajr")).toHaveLength(6);
  expect(callsTo("isha")).toHaveLength(7);
  const calls = phone.planned.filter(({ data }) => data?.type === "prayer");
  for (const { at, body, channel } of calls) {
    // Fifteen seconds before the minute.
    const begins = new Date((at as { date: Date }).date.getTime() + 10 * 60_000 + 15_000);
    const clock = begins.toLocaleTimeString("nl", { timeZone: "Europe/Amsterdam", timeStyle: "short" });
    expect([body.slice(-5), channel]).toEqual([clock, "prayer_times_v3_takbeer_3"]);
  }
});

test("the calls of the coming days never fail while they are planned anew", async () => {
  await startPhone(WINTER_NOON);
  await scheduleAllNotifications("nl");
  const run = scheduleAllNotifications("en");
  const counts: number[] = [];
  // Each `await null` lets the running job go one small step further, so the lowest count shows
  // whether there was a moment with fewer than six calls.
  for (let turn = 0; turn < 300; turn++) {
    await null;
    counts.push(callsTo("fajr").length);
  }
  await run;
  expect([Math.min(...counts), callsTo("fajr").length]).toEqual([6, 6]);
});

test("each day of the week has its calls when the clocks change, and they follow the new time", async () => {
  await startPhone(new Date("2026-10-24T12:00:00+02:00"));
  await scheduleAllNotifications("nl");
  // In the night to the 25th the clocks go back an hour, so the call moves from the hour of 15 to
  // that of 14.
  expect(callsTo("asr").map((time) => time.slice(8, 13))).toEqual([
    "24 15",
    "25 14",
    "26 14",
    "27 14",
    "28 14",
    "29 14",
    "30 14",
  ]);
});

test("the last third of a night begins no sooner because the clocks go forward in it", async () => {
  await startPhone(new Date("2026-03-28T12:00:00+01:00"));
  await scheduleIslamicReminders("nl");
  // The second night is wholly in summer time: its 02:17 is 01:17 by the winter clock, a minute
  // from the night before. The lost hour thus doesn't shift the first.
  expect(plannedTimes("qiyam_reminder").slice(0, 2)).toEqual(["2026-03-29 01:18", "2026-03-30 02:17"]);
});

test("what is to come of the evening before is still called after midnight", async () => {
  await startPhone(SUMMER_NIGHT);
  await scheduleAllNotifications("nl");
  expect(callsTo("isha")[0]).toMatch(/^2026-06-16 01:/);
});

test("a woman who is excused hears no call on these days, nor an isha after midnight that belongs to them", async () => {
  await startPhone(SUMMER_NIGHT);
  await writeExcusedState(1, { excused: true, until: "2026-06-17" });
  await scheduleAllNotifications("nl");
  expect(callsTo("fajr")[0]).toMatch(/^2026-06-18/);
  // The isha of the 17th would be called on the 18th after midnight, but belongs to an excused
  // day; the first one left is that of the 18th.
  expect(callsTo("isha")[0]).toMatch(/^2026-06-19 01:/);
  expect(plannedTimes("adhkaar")[0]).toMatch(/^2026-06-16/);
});

test("before sunrise it says that the time of fajr ends, and calls to no other prayer", async () => {
  await startPhone(WINTER_NOON);
  await scheduleAllNotifications("en");
  const notice = phone.planned.find(({ data }) => data?.prayer === "sunrise");
  expect(notice?.body).toMatch(/^The time of Fajr ends at 08:4\d$/);
});

test("in a white night one call names isha and fajr, which both begin in its middle", async () => {
  await startPhone(new Date("2026-06-16T12:00:00+02:00"));
  await scheduleAllNotifications("en");
  expect(phone.planned.find(({ data }) => data?.prayer === "isha")).toMatchObject({
    title: "Isha and Fajr in 5 min",
    body: "Isha and Fajr start at 01:41",
  });
  expect(callsTo("fajr")).toEqual([]);
});

test("without a place nothing stays planned, and only sunrise can be switched off", async () => {
  await startPhone(WINTER_NOON);
  await setItem(
    "@notification_prefs",
    '{"enabled":false,"minutesBefore":"7","prayers":{"sunrise":false,"fajr":false}}',
  );
  expect(await notificationPrefs.load()).toMatchObject({ enabled: true, minutesBefore: 5 });
  await scheduleAllNotifications("nl");
  // Fajr keeps its six calls although it is stored as switched off; for sunrise the same setting
  // holds.
  expect([callsTo("fajr").length, callsTo("sunrise").length]).toEqual([6, 0]);
  await removeItem(PRAYER_LOCATION_KEY);
  expect(await scheduleAllNotifications("nl")).toBe(0);
  expect([...plannedTimes("prayer"), ...plannedTimes("adhkaar")]).toEqual([]);
});

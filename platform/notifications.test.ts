/*
 * Runs the browser's twin through planning, cancelling and showing on a faked clock, then checks
 * how the phone's own module reads the tap that started the app. `plan` makes a notification whose
 * title is its kind, and `arrivals` notes each one with the faked time at which it came.
 */
import { getLastNotificationResponse } from "expo-notifications";
import {
  cancelPlannedNotifications,
  type NotificationTime,
  onNotificationReceived,
  phone,
  planNotification,
  showNotificationsIf,
} from "./notifications.web";
import { answerPermission } from "./permissions.web";

// The phone's module reads members of both enums while it loads, so they must at least be empty
// objects.
jest.mock("expo-notifications", () => ({
  AndroidImportance: {},
  AndroidNotificationVisibility: {},
  getLastNotificationResponse: jest.fn(),
}));

// A Wednesday.
const NOW = new Date(2026, 5, 3, 12, 0);

const plan = (type: string, at: NotificationTime) =>
  planNotification({ title: type, body: "", data: { type }, channel: "test", at });

/** Everything that arrives, as "kind, day and time". */
function arrivals() {
  const arrived: string[] = [];
  // Cuts "03 2026 12:01" out of "Wed Jun 03 2026 12:01:00".
  onNotificationReceived(({ title }) => arrived.push(`${title} ${new Date().toString().slice(8, 21)}`));
  return arrived;
}

beforeEach(() => jest.useFakeTimers({ now: NOW }));

test("planned notifications arrive at their times, and the repeated ones stay planned", async () => {
  const arrived = arrivals();
  // The clock stands at exactly noon, so the first arrival is tomorrow's.
  await plan("noon", { hour: 12, minute: 0 });
  await plan("friday", { weekday: 6, hour: 18, minute: 30 });
  await plan("once", { date: new Date(2026, 5, 4, 5, 10) });
  await plan("soon", { seconds: 60 });
  await plan("cancelled", { seconds: 60 });
  await cancelPlannedNotifications(({ title }) => title === "cancelled");
  // Ends on Saturday at 0:00, after two noons and one Friday evening.
  await jest.advanceTimersByTimeAsync(2.5 * 86_400_000);
  expect(arrived).toEqual([
    "soon 03 2026 12:01",
    "once 04 2026 05:10",
    "noon 04 2026 12:00",
    "noon 05 2026 12:00",
    "friday 05 2026 18:30",
  ]);
  expect(phone.planned.map(({ title }) => title)).toEqual(["noon", "friday"]);
});

test("only an allowed one is shown", async () => {
  // Granted for both rounds, so only the handler's answer differs.
  answerPermission("notifications", "granted");
  for (const allowed of [false, true]) {
    showNotificationsIf(async () => allowed);
    await plan(`allowed: ${allowed}`, "now");
  }
  expect(phone.shown.map(({ title }) => title)).toEqual(["allowed: true"]);
});

test.each([
  ["planned by the phone", { type: "date" }, false],
  ["of the server, or made up by another app", { type: "push", channelId: null }, true],
])("a tap on a notification %s is known as that", (_whose, trigger, isSent) => {
  const request = { identifier: "1", content: { data: { type: "iqamah_silence" } }, trigger };
  jest.mocked(getLastNotificationResponse).mockReturnValue({ notification: { date: 0, request } } as never);
  // The module keeps the first launch notification it reads; without a fresh copy the second case
  // would get the first one's answer.
  jest.isolateModules(() => {
    // The phone's own module, not the browser's twin.
    const { getLaunchNotification } = jest.requireActual<typeof import("./notifications")>("./notifications");
    expect(getLaunchNotification()).toMatchObject({ id: "1", isSent });
  });
});

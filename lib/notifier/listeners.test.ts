import { clearPopups, currentPopup, dismissCurrent } from "@/lib/notifications/popup";
import { startPhone } from "@/lib/notifications/testing";
import { unifiedNotifPrefs } from "@/lib/notifications/unified-prefs";
import {
  phone,
  planNotification,
  receiveNotification,
  showNotificationsIf,
  tapNotification,
} from "@/platform/notifications.web";
import { type Answer, answerPermission } from "@/platform/permissions.web";
import { initializeNotifications } from "./initialize";
import {
  mayShowNotification,
  notificationTapListener,
  receivedNotificationListener,
  showMissedNotifications,
} from "./listeners";

const notificationOf = (type: string) => ({ id: type, title: type, body: "", data: { type } });
const shown = () => currentPopup.get()?.notification.title ?? null;
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  await startPhone(new Date(2026, 0, 14, 12, 0));
  clearPopups();
  showNotificationsIf(mayShowNotification);
});

test("a tap brings the card up a moment later, whatever was chosen for what arrives by itself", async () => {
  const { displayModes } = await unifiedNotifPrefs.load();
  await unifiedNotifPrefs.change({ displayModes: { ...displayModes, prayer: "off" } });
  const stops = [receivedNotificationListener(), notificationTapListener()];
  await receiveNotification(notificationOf("prayer"));
  await wait(1000);
  expect(shown()).toBeNull();
  tapNotification(notificationOf("prayer"));
  await wait(700);
  expect(shown()).toBeNull();
  await wait(100);
  expect(shown()).toBe("prayer");
  for (const stop of stops) stop();
});

test.each([
  ["on a Friday after asr", new Date(2026, 0, 16, 15, 0), "Asr over 5 min"],
  ["after three days, once the sun has risen", new Date(2026, 0, 17, 12, 0), undefined],
])("%s only what still holds comes up, and no call to a prayer whose time has gone", async (_when, at, call) => {
  await initializeNotifications();
  await wait(+at - Date.now());
  expect(phone.shown.length).toBeLessThan(25);
  showMissedNotifications();
  await wait(1500);
  const titles: string[] = [];
  for (let title = shown(); title; title = shown()) {
    titles.push(title);
    dismissCurrent();
    await wait(500);
  }
  expect(titles.filter((title) => /min$|Nachtgebed|Vóór het Gebed/.test(title))).toEqual(call ? [call] : []);
});

describe("the notification of a silence", () => {
  const silence = {
    id: "iqamah:1",
    title: "Tap to silence",
    body: "",
    data: { type: "iqamah_silence", until: Date.UTC(2026, 0, 14, 12), card: { title: "Phone silenced" } },
  };
  test.each<[string, Answer, string | null]>([
    ["says that the phone is silent once it is", "granted", "Phone silenced"],
    ["has no card that asks for a tap which does nothing there", "denied", null],
  ])("%s", async (_what, answer, card) => {
    answerPermission("do-not-disturb", answer);
    const stop = notificationTapListener();
    tapNotification(silence);
    await wait(800);
    expect(shown()).toBe(card);
    stop();
  });
});

test("a message from the server opens its page without a card over it", async () => {
  const stop = notificationTapListener();
  tapNotification(notificationOf("message"));
  await wait(800);
  expect(shown()).toBeNull();
  stop();
});

test("what came while the app was closed shows once, and leaves the phone's list but for the newest advice", async () => {
  for (const type of ["adhkaar", "prayer", "advice_widget"]) await receiveNotification(notificationOf(type));
  await planNotification({ title: "", body: "", channel: "", data: { type: "daily" }, at: { hour: 7, minute: 0 } });
  showMissedNotifications();
  await wait(1500);
  expect(shown()).toBe("prayer");
  expect([phone.shown.map(({ id }) => id), phone.planned.length]).toEqual([["advice_widget"], 1]);
});

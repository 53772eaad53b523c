import {
  phone,
  planNotification,
  receiveNotification,
  showNotificationsIf,
  tapNotification,
} from "@/platform/notifications.web";
import { hasStoredNotificationEligibility } from "./eligibility";
import { notificationTapListener, receivedNotificationListener, showMissedNotifications } from "./listeners";
import { clearPopups, currentPopup } from "./popup";
import { startPhone } from "./testing";
import { unifiedNotifPrefs } from "./unified-prefs";

const notificationOf = (type: string) => ({ id: type, title: type, body: "", data: { type } });
const shown = () => currentPopup.get()?.notification.title ?? null;
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  await startPhone(new Date(2026, 0, 14, 12, 0));
  clearPopups();
  showNotificationsIf(hasStoredNotificationEligibility);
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

test("what came while the app was closed shows once, and leaves the phone's list but for the newest advice", async () => {
  for (const type of ["adhkaar", "prayer", "advice_widget"]) await receiveNotification(notificationOf(type));
  await planNotification({ title: "", body: "", channel: "", data: { type: "daily" }, at: { hour: 7, minute: 0 } });
  showMissedNotifications();
  await wait(1500);
  expect(shown()).toBe("prayer");
  expect([phone.shown.map(({ id }) => id), phone.planned.length]).toEqual([["advice_widget"], 1]);
});

import { AGE_STATUS_KEY } from "@/lib/age-gate/age-status";
import { saveAppState } from "@/lib/app-state/device-store";
import { type Child, defaultAppState } from "@/lib/app-state/types";
import { twoDigits } from "@/lib/calendar/dates";
import { PRAYER_METHOD_KEY } from "@/lib/prayer/methods";
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { SESSION_TOKEN_KEY, setUserInfo } from "@/lib/session/session-store";
import { clearNotifications, type NotificationData, type NotificationTime, phone } from "@/platform/notifications.web";
import { answerPermission } from "@/platform/permissions.web";
import { setSecret } from "@/platform/secure-store";
import { getAllKeys, removeItem, setItem } from "@/platform/store";
import { AMSTERDAM } from "@/tests/entries";

/** For tests: the phone of a married parent who prays in Amsterdam and allows notifications, at this moment. */
export async function startPhone(now: Date, userId = 1) {
  jest.useFakeTimers({ now });
  await clearNotifications();
  for (const key of await getAllKeys()) await removeItem(key);
  await setItem(AGE_STATUS_KEY, "adult");
  await setItem(PRAYER_LOCATION_KEY, JSON.stringify(AMSTERDAM));
  await setItem(PRAYER_METHOD_KEY, "mwl");
  answerPermission("notifications", "granted");
  await setSecret(SESSION_TOKEN_KEY, "token");
  await signInAs(userId);
  await liveAs("getrouwd", [{ id: "noor_20180722", name: "Noor" }], userId);
}

/** What the family's record says of the user. */
export const liveAs = (maritalStatus: string, children: Partial<Child>[], userId = 1) =>
  saveAppState(
    {
      ...defaultAppState,
      parentProfile: { ...defaultAppState.parentProfile, maritalStatus },
      children: children as Child[],
    },
    userId,
  );

export const signInAs = (id: number) =>
  setUserInfo({ id, openId: `user-${id}`, name: null, email: null, loginMethod: null, lastSignedIn: "" });

const clock = new Intl.DateTimeFormat("sv-SE", { timeZone: AMSTERDAM.tz, dateStyle: "short", timeStyle: "short" });

const timeOf = (at: NotificationTime) => {
  if (at === "now") return at;
  if ("date" in at) return clock.format(at.date);
  if ("seconds" in at) return `after ${at.seconds} s`;
  const time = [at.hour, at.minute].map(twoDigits).join(":");
  return at.weekday === undefined ? `daily ${time}` : `weekday ${at.weekday} ${time}`;
};

/** What the phone holds of a kind, each as its time on Amsterdam's clocks, in the order of time. */
export const plannedTimes = (type: string, isMeant: (data: NotificationData) => boolean = () => true) =>
  phone.planned.flatMap(({ data, at }) => (data?.type === type && isMeant(data) ? timeOf(at) : [])).sort();

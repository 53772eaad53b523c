/*
 * Plans, delivers and lists notifications in memory, with timers in place of a phone's scheduler.
 * A planned one waits in `phone.planned` while its timer is kept under the same id. When due it
 * goes through `receiveNotification`, which tells the listeners, checks the permission and
 * `mayShow`, then adds it to `phone.shown` and may draw a banner. A tap takes it off that list and
 * reaches the tapped listeners. `mayShow` refuses everything by default, so nothing is shown until
 * it is replaced, as `showNotificationsIf` does.
 */
import { runAt } from "@/lib/async/run-at";
import type {
  ListedNotification,
  NotificationChannel,
  NotificationData,
  NotificationTime,
  PlannedNotification,
  ShownNotification,
} from "./notifications";
import { getPermission } from "./permissions.web";

export type {
  ListedNotification,
  NotificationChannel,
  NotificationData,
  NotificationTime,
  PlannedNotification,
  ShownNotification,
};

type Listener = (notification: ShownNotification) => void;
type Held = PlannedNotification & { id: string };

// A page has no notification list; its twin keeps what a phone would hold, so that tests can ask.
export const phone = {
  channels: new Map<string, NotificationChannel>(),
  /** The ids of those that the user switched off. */
  channelsOff: new Set<string>(),
  planned: [] as Held[],
  shown: [] as ListedNotification[],
  mayShow: (async () => false) as (notification: ShownNotification) => Promise<boolean | "heard">,
  /** Set it before the app starts, as a tap on a notification would. */
  launchNotification: null as ShownNotification | null,
  isPhysical: true,
  pushToken: "test-push-token" as string | null,
};

/** How to take back the timer of each planned one. */
const timers = new Map<string, () => void>();
const receivedListeners = new Set<Listener>();
const tappedListeners = new Set<Listener>();

/**
 * Shared by the ids made here and the push tokens, so the numbers of either may have gaps.
 */
let count = 0;

export function showNotificationsIf(allowed: typeof phone.mayShow) {
  phone.mayShow = allowed;
}

export async function setNotificationChannel(channel: NotificationChannel) {
  phone.channels.set(channel.id, channel);
}

export async function deleteNotificationChannel(id: string) {
  phone.channels.delete(id);
}

/**
 * An id that was never set up as a channel counts as on.
 */
export const isNotificationChannelOn = async (id: string) => !phone.channelsOff.has(id);

export async function planNotification(notification: PlannedNotification): Promise<string> {
  // The counter moves only when no id is given. With the counter at 4, the place "chat" gives
  // "chat:5", and no place gives "notification-5".
  const { place, id = `${place ? `${place}:` : "notification-"}${++count}`, at } = notification;
  const held = { ...notification, id };
  // Planning under an id that is still waiting replaces it. Without this the old timer would go on
  // running with nothing left to stop it.
  cancel(id);
  if (at === "now") await receiveNotification(shownOf(held), held.channel);
  else {
    phone.planned.push(held);
    arm(held, at);
  }
  return id;
}

function arm(held: Held, at: Exclude<NotificationTime, "now">) {
  const arrive = () => {
    // A time of day repeats: it is armed again under the same id and stays in the planned list. A
    // date or a delay comes once and leaves the list before anyone hears of it.
    if ("hour" in at) arm(held, at);
    else cancel(held.id);
    receiveNotification(shownOf(held), held.channel);
  };
  timers.set(held.id, runAt(nextTime(at), arrive));
}

function nextTime(at: Exclude<NotificationTime, "now">): number {
  if ("date" in at) return at.date.getTime();
  if ("seconds" in at) return Date.now() + at.seconds * 1000;
  const next = new Date();
  next.setHours(at.hour, at.minute, 0, 0);
  // Weekdays count from 1 for Sunday to 7 for Saturday; another number would never match and the
  // loop would not end. On a Wednesday, weekday 2 moves on five days to Monday. The comparison is
  // strict, so a repeat that is armed at exactly its own minute lands on a later day.
  const isDue = () => next.getTime() > Date.now() && (at.weekday === undefined || next.getDay() + 1 === at.weekday);
  while (!isDue()) next.setDate(next.getDate() + 1);
  return next.getTime();
}

function cancel(id: string) {
  timers.get(id)?.();
  timers.delete(id);
  // Makes a new array instead of changing the old one, so the loops that cancel while they walk
  // `phone.planned` skip nothing.
  phone.planned = phone.planned.filter((planned) => planned.id !== id);
}

const shownOf = ({ id, title, body, data }: Held): ShownNotification => ({ id, title, body, data: data ?? null });

export const listPlannedNotifications = async () => phone.planned.map(shownOf);

export async function cancelPlannedNotifications(isMeant: (notification: ShownNotification) => boolean) {
  for (const held of phone.planned) if (isMeant(shownOf(held))) cancel(held.id);
}

export async function removeNotification(id: string) {
  cancel(id);
  phone.shown = phone.shown.filter((shown) => shown.id !== id);
}

export const listShownNotifications = async () => [...phone.shown];

export async function dismissShownNotifications(isMeant: (notification: ShownNotification) => boolean) {
  phone.shown = phone.shown.filter((shown) => !isMeant(shown));
}

export async function clearNotifications() {
  for (const { id } of phone.planned) cancel(id);
  phone.shown = [];
}

/** Only the app's own notifications have one. */
const placeOf = (id: string) => (id.includes(":") ? id.split(":")[0] : id);

/** Lets a notification arrive while the app is open, also one that the server sends. */
export async function receiveNotification(notification: ShownNotification, channel = "") {
  // The listeners hear of it before the checks below, so also of one that is never shown.
  for (const listener of receivedListeners) listener(notification);
  // Only `true` lets it through: "heard" stops it just as `false` does.
  if ((await getPermission("notifications")) !== "granted" || (await phone.mayShow(notification)) !== true) return;
  // A newcomer replaces what has its id or its place: "chat:7" pushes out "chat:3". An id without
  // a colon is its own place, so it replaces only itself.
  const stays = ({ id }: ShownNotification) => id !== notification.id && placeOf(id) !== placeOf(notification.id);
  phone.shown = [...phone.shown.filter(stays), { ...notification, date: new Date() }];
  // One of low importance only stands in the list.
  if (phone.channels.get(channel)?.importance !== "low") drawBanner(notification, () => tapNotification(notification));
}

/** Taps a notification, as a user does in the phone's list. */
export function tapNotification(notification: ShownNotification) {
  phone.shown = phone.shown.filter(({ id }) => id !== notification.id);
  for (const listener of tappedListeners) listener(notification);
}

const listen = (listeners: Set<Listener>, listener: Listener) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const onNotificationReceived = (listener: Listener) => listen(receivedListeners, listener);
export const onNotificationTapped = (listener: Listener) => listen(tappedListeners, listener);
export const getLaunchNotification = () => phone.launchNotification;
export const isPhysicalPhone = () => phone.isPhysical;
export const getPushToken = async () => phone.pushToken;

export async function dropPushToken() {
  // A missing token stays missing; an existing one becomes a different one.
  phone.pushToken &&= `test-push-token-${++count}`;
}

const BANNER_MS = 6000;
let removeBanner = () => {};

/** Shows a page's user what a phone would show at the top of its screen. */
export function drawBanner({ title, body }: { title: string; body: string }, onTap: () => void) {
  if (typeof document === "undefined") return;
  removeBanner();
  const banner = document.createElement("button");
  banner.textContent = `${title}\n${body}`;
  banner.dir = "auto";
  banner.style.cssText =
    "position:fixed;inset:8px 8px auto;z-index:1000;padding:12px 16px;border:0;border-radius:16px;font:15px/1.4 system-ui,sans-serif;text-align:start;white-space:pre-line;color:#fff;background:#222;box-shadow:0 4px 16px #0006";
  banner.onclick = () => {
    banner.remove();
    onTap();
  };
  document.body.append(banner);
  removeBanner = () => banner.remove();
  // The timer gets this banner's own remover, so it can't take away a later banner that has
  // replaced it by then.
  setTimeout(removeBanner, BANNER_MS);
}

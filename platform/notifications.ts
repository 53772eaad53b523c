import { isDevice } from "expo-device";
import * as Notifications from "expo-notifications";

const { AndroidImportance, AndroidNotificationVisibility, SchedulableTriggerInputTypes } = Notifications;

const IMPORTANCES = {
  low: AndroidImportance.LOW,
  default: AndroidImportance.DEFAULT,
  high: AndroidImportance.HIGH,
  max: AndroidImportance.MAX,
};

const VISIBILITIES = { public: AndroidNotificationVisibility.PUBLIC, private: AndroidNotificationVisibility.PRIVATE };

/** What the phone lets the user set for a group of notifications. Once made, only its name can change. */
export type NotificationChannel = {
  id: string;
  name: string;
  importance: keyof typeof IMPORTANCES;
  /** The name of a sound of the app, "default" for the phone's own, null for silence. */
  sound: string | null;
  /** Milliseconds: wait, vibrate, wait, vibrate. */
  vibrationPattern?: number[];
  bypassDnd?: boolean;
  /** Whether a locked phone shows the texts. */
  lockScreen?: keyof typeof VISIBILITIES;
  /** Whether its notifications count on the app's icon. */
  showBadge?: boolean;
  enableLights?: boolean;
  lightColor?: string;
};

/** One instant, every day or every week (1 is Sunday) at a time of the phone's clock, after some seconds, or now. */
export type NotificationTime =
  { date: Date } | { hour: number; minute: number; weekday?: number } | { seconds: number } | "now";

/** What a notification carries for the app. Its `type` is the kind. */
export type NotificationData = Record<string, unknown>;

export type PlannedNotification = {
  /** One with the same id takes the place of the earlier one. */
  id?: string;
  title: string;
  subtitle?: string;
  body: string;
  data?: NotificationData;
  /** Of those that share a place in the phone's list only the newest stays: it drops what comes when the list is full. */
  place?: string;
  channel: string;
  /** For phones older than Android 8 only: on others the channel's sound holds. */
  sound?: string;
  priority?: "low" | "high" | "max";
  /** The user can't swipe it away. */
  sticky?: boolean;
  /** False when it stays after a tap. */
  autoDismiss?: boolean;
  at: NotificationTime;
};

export type ShownNotification = {
  id: string;
  title: string;
  body: string;
  data: NotificationData | null;
  /** The phone didn't plan it: the server sent it, or another app on the phone has made up a tap on it. */
  isSent?: boolean;
};

/** One that stands in the phone's list, and when it came. */
export type ListedNotification = ShownNotification & { date: Date };

/** Asked for each notification that arrives while the app is open: may it be shown and heard, or only heard? */
export const showNotificationsIf = (allowed: (notification: ShownNotification) => Promise<boolean | "heard">) =>
  Notifications.setNotificationHandler({
    handleNotification: async ({ request }) => {
      const answer = await allowed(shownOf(request));
      const shown = answer === true;
      return {
        shouldShowBanner: shown,
        shouldShowList: shown,
        shouldPlaySound: answer !== false,
        shouldSetBadge: false,
      };
    },
  });

export async function setNotificationChannel(channel: NotificationChannel) {
  const { id, importance, sound, lockScreen, ...settings } = channel;
  await Notifications.setNotificationChannelAsync(id, {
    ...settings,
    importance: IMPORTANCES[importance],
    // A setting that is left out takes the phone's default; one that is undefined fails.
    ...(sound !== "default" && { sound }),
    ...(lockScreen && { lockscreenVisibility: VISIBILITIES[lockScreen] }),
  });
}

export const deleteNotificationChannel = (id: string) => Notifications.deleteNotificationChannelAsync(id);

/** Whether the user lets the notifications of a channel be shown. */
export const isNotificationChannelOn = async (id: string) =>
  (await Notifications.getNotificationChannelAsync(id))?.importance !== AndroidImportance.NONE;

/** Hands a notification to the phone, which shows it at its time even when the app is closed. Gives its id. */
export const planNotification = ({ id, at, channel, place, ...content }: PlannedNotification) =>
  Notifications.scheduleNotificationAsync({
    // The module notification-list knows the place by what stands before the colon.
    identifier: id ?? (place && `${place}:${uniqueName()}`),
    content: { sound: "default", ...content },
    trigger: triggerOf(at, channel),
  });

const uniqueName = () => `${Date.now().toString(36)}${Math.random().toString(36).slice(2)}`;

function triggerOf(at: NotificationTime, channelId: string): Notifications.NotificationTriggerInput {
  if (at === "now") return { channelId };
  if ("date" in at) return { type: SchedulableTriggerInputTypes.DATE, date: at.date, channelId };
  if ("seconds" in at) return { type: SchedulableTriggerInputTypes.TIME_INTERVAL, seconds: at.seconds, channelId };
  const { hour, minute, weekday } = at;
  return weekday === undefined
    ? { type: SchedulableTriggerInputTypes.DAILY, hour, minute, channelId }
    : { type: SchedulableTriggerInputTypes.WEEKLY, weekday, hour, minute, channelId };
}

const shownOf = ({ identifier, content, trigger }: Notifications.NotificationRequest): ShownNotification => ({
  id: identifier,
  title: content.title ?? "",
  body: content.body ?? "",
  data: content.data ?? null,
  isSent: (trigger as { type?: string } | null)?.type === "push",
});

/** Every notification that the phone holds for the app and hasn't shown yet, of all kinds. */
export const listPlannedNotifications = async () =>
  (await Notifications.getAllScheduledNotificationsAsync()).map(shownOf);

/** Cancels the planned notifications that are meant. What the phone shows stays. */
export async function cancelPlannedNotifications(isMeant: (notification: ShownNotification) => boolean) {
  const meant = (await listPlannedNotifications()).filter(isMeant);
  await Promise.all(meant.map(({ id }) => Notifications.cancelScheduledNotificationAsync(id)));
}

/** Takes back one notification, planned or shown. */
export async function removeNotification(id: string) {
  await Notifications.cancelScheduledNotificationAsync(id);
  await Notifications.dismissNotificationAsync(id);
}

/** The notifications that stand in the phone's list. */
export const listShownNotifications = async (): Promise<ListedNotification[]> =>
  (await Notifications.getPresentedNotificationsAsync()).map(({ request, date }) => ({
    ...shownOf(request),
    date: new Date(date),
  }));

/** Takes those that are meant out of the phone's list. What is still planned stays planned. */
export async function dismissShownNotifications(isMeant: (notification: ShownNotification) => boolean) {
  const meant = (await listShownNotifications()).filter(isMeant);
  await Promise.all(meant.map(({ id }) => Notifications.dismissNotificationAsync(id)));
}

/** Takes back everything that is planned or still stands in the phone's list. */
export async function clearNotifications() {
  await Notifications.cancelAllScheduledNotificationsAsync();
  await Notifications.dismissAllNotificationsAsync();
}

/** Hears of each notification that arrives while the app runs, shown or not. */
export function onNotificationReceived(listener: (notification: ShownNotification) => void): () => void {
  const subscription = Notifications.addNotificationReceivedListener(({ request }) => listener(shownOf(request)));
  return () => subscription.remove();
}

let launched: Notifications.Notification | null | undefined;

function launchedBy() {
  // Asked once: the phone tells the last tap, and later ones take its place.
  if (launched === undefined) launched = Notifications.getLastNotificationResponse()?.notification ?? null;
  return launched;
}

/** The notification whose tap started the app, if one did. */
export function getLaunchNotification(): ShownNotification | null {
  const notification = launchedBy();
  return notification && shownOf(notification.request);
}

/** Hears of each tap on a notification while the app runs; the one that started it is `getLaunchNotification`. */
export function onNotificationTapped(listener: (notification: ShownNotification) => void): () => void {
  const first = launchedBy();
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification: { date, request } }) => {
    // A listener that is added soon after the start also gets the tap that started the app, which was told already.
    const isFirst = first?.request.identifier === request.identifier && first.date === date;
    if (!isFirst) listener(shownOf(request));
  });
  return () => subscription.remove();
}

/** An emulator gets no notifications from the server. */
export const isPhysicalPhone = () => isDevice;

/** From now on nothing reaches this phone by its address. It gets another one when it is asked for. */
export const dropPushToken = () => Notifications.unregisterForNotificationsAsync();

/** The address under which the server reaches this phone. */
export async function getPushToken(): Promise<string | null> {
  const { data } = await Notifications.getDevicePushTokenAsync();
  return typeof data === "string" ? data : null;
}

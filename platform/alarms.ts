import notifyKit, {
  AlarmType,
  AndroidCategory,
  AndroidImportance,
  AndroidVisibility,
  EventType,
  type Notification,
  TriggerType,
} from "react-native-notify-kit";

// The service for what may not come late and may cover the screen: its alarms ring like those of the phone's clock.

export type AlarmData = Record<string, string>;

export type AlarmChannel = {
  id: string;
  name: string;
  /** The name of a sound of the app; without it the phone's own. */
  sound?: string;
  bypassDnd?: boolean;
  /** What the channel proposes for a locked phone. Android leaves that to its user, so each alarm says it too. */
  isPrivate?: boolean;
};

export type Alarm = {
  /** One with the same id takes the place of the earlier one. */
  id?: string;
  title: string;
  body: string;
  data?: AlarmData;
  channel: string;
  /** Comes over the lock screen with a button that stops it, where the phone allows it. */
  fullScreen?: boolean;
  /** A locked phone shows its texts, too, and not only that there is one. */
  isPublic?: boolean;
  /** Sounds until the user puts it away. */
  loop?: boolean;
  at: Date | "now";
};

export type TappedAlarm = { id: string; data: AlarmData };

export async function setAlarmChannel({ id, name, sound = "default", bypassDnd, isPrivate }: AlarmChannel) {
  await notifyKit.createChannel({
    id,
    name,
    importance: AndroidImportance.HIGH,
    visibility: isPrivate ? AndroidVisibility.PRIVATE : AndroidVisibility.PUBLIC,
    sound,
    vibration: true,
    ...(bypassDnd && { bypassDnd }),
  });
}

export const deleteAlarmChannel = (id: string) => notifyKit.deleteChannel(id);

/** Over the lock screen anybody may look: our own module alarm-screen shows the alarm's texts there, not the app. */
const SCREEN = {
  id: "default",
  launchActivity: "com.veltari.alarmscreen.AlarmActivity",
  // With it the texts go along.
  mainComponent: "main",
};

/** Gives its id. */
export async function planAlarm({ id, title, body, data, channel, at, ...how }: Alarm): Promise<string> {
  const { fullScreen, isPublic, loop } = how;
  const opening = { id: "default", launchActivity: "default" };
  const notification: Notification = {
    ...(id && { id }),
    title,
    body,
    ...(data && { data }),
    android: {
      channelId: channel,
      // As the app's other notifications have them, by the name under which the build keeps that picture.
      smallIcon: "notification_icon",
      color: "#1B4332",
      importance: AndroidImportance.HIGH,
      category: AndroidCategory.ALARM,
      autoCancel: true,
      visibility: isPublic ? AndroidVisibility.PUBLIC : AndroidVisibility.PRIVATE,
      pressAction: opening,
      ...(fullScreen && { fullScreenAction: SCREEN }),
      ...(loop && { loopSound: true }),
    },
  };
  if (at === "now") return notifyKit.displayNotification(notification);
  const plan = (type: AlarmType) =>
    notifyKit.createTriggerNotification(notification, {
      type: TriggerType.TIMESTAMP,
      timestamp: at.getTime(),
      alarmManager: { type },
    });
  // A phone that refuses an alarm like its clock's may still take one that wakes it.
  return plan(AlarmType.SET_ALARM_CLOCK).catch(() => plan(AlarmType.SET_EXACT_AND_ALLOW_WHILE_IDLE));
}

/** Cancels the planned alarms that are meant, by their id; all of them without it. */
export async function cancelAlarms(isMeant: (id: string) => boolean = () => true) {
  const ids = await notifyKit.getTriggerNotificationIds();
  await notifyKit.cancelTriggerNotifications(ids.filter(isMeant));
}

/** The service's own number for how the user answered. */
export const requestAlarmPermission = async (): Promise<number> =>
  (await notifyKit.requestPermission()).authorizationStatus;

const tappedOf = ({ id = "", data = {} }: Notification): TappedAlarm => ({ id, data: data as AlarmData });

/** Hears of each tap, also while the app is in the background. To be called once, when the app's code starts. */
export function onAlarmTapped(listener: (alarm: TappedAlarm) => Promise<void>) {
  notifyKit.onForegroundEvent(({ type, detail }) => {
    if (type === EventType.PRESS && detail.notification) listener(tappedOf(detail.notification));
  });
  notifyKit.onBackgroundEvent(async ({ type, detail }) => {
    if (type === EventType.PRESS && detail.notification) await listener(tappedOf(detail.notification));
  });
}

/** The alarm whose tap started the app, if one did. */
export async function getLaunchAlarm(): Promise<TappedAlarm | null> {
  const launch = await notifyKit.getInitialNotification();
  return launch && tappedOf(launch.notification);
}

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

export type Alarm = {
  /** One with the same id takes the place of the earlier one. */
  id?: string;
  title: string;
  body: string;
  data?: AlarmData;
  channel: string;
  /** Comes over the lock screen where the phone allows it. */
  fullScreen?: boolean;
  at: Date | "now";
};

export type TappedAlarm = { id: string; data: AlarmData };

export async function setAlarmChannel(id: string, name: string) {
  await notifyKit.createChannel({
    id,
    name,
    importance: AndroidImportance.HIGH,
    visibility: AndroidVisibility.PUBLIC,
    sound: "default",
    vibration: true,
  });
}

/** Gives its id. */
export function planAlarm({ id, title, body, data, channel, fullScreen, at }: Alarm): Promise<string> {
  const opening = { id: "default", launchActivity: "default" };
  const notification: Notification = {
    ...(id && { id }),
    title,
    body,
    ...(data && { data }),
    android: {
      channelId: channel,
      importance: AndroidImportance.HIGH,
      category: AndroidCategory.ALARM,
      autoCancel: true,
      pressAction: opening,
      ...(fullScreen && { fullScreenAction: opening }),
    },
  };
  if (at === "now") return notifyKit.displayNotification(notification);
  const alarmManager = { type: AlarmType.SET_ALARM_CLOCK };
  return notifyKit.createTriggerNotification(notification, {
    type: TriggerType.TIMESTAMP,
    timestamp: at.getTime(),
    alarmManager,
  });
}

/** Cancels the planned alarms whose id begins like this; all of them without it. */
export async function cancelAlarms(prefix = "") {
  const ids = await notifyKit.getTriggerNotificationIds();
  await notifyKit.cancelTriggerNotifications(ids.filter((id) => id.startsWith(prefix)));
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

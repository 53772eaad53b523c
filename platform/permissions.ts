import * as ImagePicker from "expo-image-picker";
import * as Location from "expo-location";
import * as Notifications from "expo-notifications";
import { Magnetometer } from "expo-sensors";
import { Linking } from "react-native";
import notifyKit from "react-native-notify-kit";
import { VolumeManager } from "react-native-volume-manager";
import { getItem, setItem } from "./store";

export type PermissionStatus = "granted" | "denied" | "undetermined";

const services = {
  camera: {
    read: () => ImagePicker.getCameraPermissionsAsync(),
    ask: () => ImagePicker.requestCameraPermissionsAsync(),
  },
  location: {
    read: () => Location.getForegroundPermissionsAsync(),
    ask: () => Location.requestForegroundPermissionsAsync(),
  },
  notifications: {
    async read() {
      const answer = await Notifications.getPermissionsAsync();
      // Since Android 13 a phone says no before it has asked anybody.
      const isAnswered = answer.granted || !answer.canAskAgain || (await getItem("@notifications_asked")) !== null;
      return isAnswered ? answer : { ...answer, status: "undetermined" as const };
    },
    async ask() {
      const answer = await Notifications.requestPermissionsAsync();
      await setItem("@notifications_asked", "1");
      return answer;
    },
  },
  motion: {
    read: () => Magnetometer.getPermissionsAsync(),
    ask: () => Magnetometer.requestPermissionsAsync(),
  },
};

/** What the phone asks the user about in a dialog of its own. */
export type Permission = keyof typeof services;

export const getPermission = async (permission: Permission): Promise<PermissionStatus> =>
  (await services[permission].read()).status;

/** Asks the user, unless they granted it already or refused it for good. */
export const requestPermission = async (permission: Permission): Promise<PermissionStatus> =>
  (await services[permission].ask()).status;

/** Whether the phone no longer asks: only its settings help then. */
export async function isRefusedForGood(permission: Permission) {
  const { granted, canAskAgain } = await services[permission].read();
  return !granted && !canAskAgain;
}

/** Whether the app may silence the phone. */
export const hasDoNotDisturbAccess = async () => (await VolumeManager.checkDndAccess()) === true;

/** Whether the app may set alarms that ring on the minute: 1 yes, 0 no, anything else when the phone has no such right. */
export const getAlarmSetting = async (): Promise<number> => (await notifyKit.getNotificationSettings()).android.alarm;

export const openAlarmSettings = () => notifyKit.openAlarmPermissionSettings();

/** The app's own page of the phone's settings. */
export const openAppSettings = () => Linking.openSettings();

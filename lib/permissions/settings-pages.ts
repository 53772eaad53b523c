import { applicationId } from "expo-application";
import { APP_PACKAGE } from "@/constants/build";
import { startActivity } from "@/platform/activity-launcher";
import { openAlarmSettings, openAppSettings } from "@/platform/permissions";
import type { PermissionId } from "./permission-rows";

const app = applicationId ?? APP_PACKAGE;

export const openAppDetails = () =>
  startActivity("android.settings.APPLICATION_DETAILS_SETTINGS", { data: `package:${app}` });

const openNotificationSettings = () =>
  startActivity("android.settings.APP_NOTIFICATION_SETTINGS", { extra: { "android.provider.extra.APP_PACKAGE": app } });

const openPage: Record<PermissionId, () => Promise<void>> = {
  location: openAppDetails,
  motion: openAppDetails,
  notifications: openNotificationSettings,
  audio_notifications: openNotificationSettings,
  battery: () => startActivity("android.settings.IGNORE_BATTERY_OPTIMIZATION_SETTINGS"),
  dnd: () => startActivity("android.settings.NOTIFICATION_POLICY_ACCESS_SETTINGS"),
  exact_alarm: openAlarmPermission,
};

/** Opens the page of the phone's settings on which the user changes this permission; at worst the app's own page. */
export async function openPermissionSettings(id: PermissionId) {
  try {
    await openPage[id]();
  } catch {
    await openAppSettings().catch(() => {});
  }
}

/** The phone's page for notifications that may cover the screen, where it has one. Never fails. */
export const openFullScreenPermission = () =>
  startActivity("android.settings.MANAGE_APP_USE_FULL_SCREEN_INTENT", { data: `package:${app}` })
    .catch(openNotificationSettings)
    .catch(() => {});

/** The phone's page for alarms that ring on the minute. */
export async function openAlarmPermission() {
  try {
    await openAlarmSettings();
  } catch {
    await startActivity("android.settings.REQUEST_SCHEDULE_EXACT_ALARM", { data: `package:${app}` }).catch(() => {});
  }
}

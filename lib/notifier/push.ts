import { setupPushChannels } from "@/lib/notifications/channels";
import { handleIqamahSilenceAction } from "@/lib/notifications/iqamah-silence";
import { kindOf, tapRoute } from "@/lib/notifications/kinds";
import { loadPrayerLocation } from "@/lib/prayer/place";
import { syncLanguageToServer } from "@/lib/profile/sync-language";
import { callProcedure } from "@/lib/server/call-procedure";
import { checkForUpdate } from "@/lib/updates/updater";
import { isPhysicalPhone, onNotificationReceived, type ShownNotification } from "@/platform/notifications";
import { getPermission } from "@/platform/permissions";
import { getItem } from "@/platform/store";
import { followTaps, openTapped } from "./follow-taps";
import { requestNotificationPermissions } from "./initialize";
import { takePushAddress } from "./push-address";

/** The address under which the server reaches this phone; null where there is none. Never fails. */
export async function registerForPushNotificationsAsync(): Promise<string | null> {
  if (!isPhysicalPhone()) {
    console.log("[Push] Must use physical device for push notifications");
    return null;
  }
  try {
    await setupPushChannels();
    if (!(await mayNotify())) {
      console.log("[Push] Permission not granted");
      return null;
    }
    return await takePushAddress();
  } catch (error) {
    console.warn("[Push] Error getting FCM device token:", error);
    return null;
  }
}

/** Whoever has answered before isn't asked again here. */
async function mayNotify() {
  const known = await getPermission("notifications");
  return known === "undetermined" ? requestNotificationPermissions() : known === "granted";
}

/** Lets the server reach the signed-in user on this phone, in their language. */
export async function registerPhone() {
  const token = await registerForPushNotificationsAsync();
  if (!token) return;
  try {
    const { ok, status } = await callProcedure("specialist.registerPushToken", { token });
    if (!ok) throw new Error(`status ${status}`);
    console.log("[Push] Token registered");
    await syncLanguageToServer();
  } catch (error) {
    console.warn("[Push] Failed to register token with server:", error);
  }
}

/** Tells the team where the user is, if they chose that. */
export async function reportLocation() {
  try {
    if ((await getItem("@share_location_with_team")) !== "true") return;
    const place = await loadPrayerLocation();
    if (!place) return;
    const city = [place.city, place.country].filter(Boolean).join(", ");
    await callProcedure("specialist.updateMyLocation", { lat: String(place.lat), lng: String(place.lng), city });
  } catch (error) {
    console.warn("[Location] failed to report:", error);
  }
}

/** Does at once what an arriving or tapped notification is for. Gives the way to stop. */
export function followPushes(): () => void {
  const stops = [onNotificationReceived(actOnArrival), followTaps(actOnTap)];
  return () => {
    for (const stop of stops) stop();
  };
}

function actOnArrival(notification: ShownNotification) {
  const { does } = kindOf(notification.data);
  if (does && does !== "update") changeSound(does, notification);
}

function actOnTap(notification: ShownNotification) {
  const data = notification.data ?? {};
  const { does } = kindOf(data);
  if (does === "update") checkForUpdate(false);
  else if (does) changeSound(does, notification, true);
  else openTapped(tapRoute(data));
}

/** Nobody but the phone itself silences it: a tap that another app has made up could leave it mute for years. */
function changeSound(action: "silence" | "restore", { data, isSent }: ShownNotification, mayAsk = false) {
  if (!isSent) handleIqamahSilenceAction(action, { until: Number(data?.until), mayAsk });
}

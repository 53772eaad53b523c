import { cancelAlarms } from "@/platform/alarms";
import { clearNotifications } from "@/platform/notifications";
import { cancelSilences } from "./iqamah-silence";
import { clearPopups } from "./popup";

/** Leaves nothing that could ring, come up or silence the phone for somebody who may get no notifications. */
export async function clearEverything() {
  clearPopups();
  await Promise.all([clearNotifications(), cancelAlarms(), cancelSilences()]);
}

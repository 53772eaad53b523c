import { getLaunchNotification, onNotificationTapped, type ShownNotification } from "@/platform/notifications";

type Listener = (notification: ShownNotification) => void;

const toldOfLaunch = new Set<Listener>();

/**
 * Hears of every tap on a notification. The one that started the app comes first, and only once for each listener: it
 * counts for whoever was signed in then. Gives the way to stop.
 */
export function followTaps(listener: Listener): () => void {
  const launch = toldOfLaunch.has(listener) ? null : getLaunchNotification();
  toldOfLaunch.add(listener);
  if (launch) listener(launch);
  return onNotificationTapped(listener);
}

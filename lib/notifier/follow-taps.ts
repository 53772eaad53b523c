import type { Href } from "expo-router";
import { childHasPhone } from "@/lib/child-mode/childs-screen";
import { openRoute } from "@/lib/navigation/open-tab";
import { hasStoredNotificationEligibility } from "@/lib/notifications/eligibility";
import { getLaunchNotification, onNotificationTapped, type ShownNotification } from "@/platform/notifications";

type Listener = (notification: ShownNotification) => void;

const toldOfLaunch = new Set<Listener>();
let isLaunchOver = false;

/** Whoever signs in later has nothing to do with the tap that started the app. */
export const forgetLaunch = () => {
  isLaunchOver = true;
};

/**
 * Hears of every tap on a notification. The one that started the app comes first, and only once for each listener: it
 * counts for whoever was signed in then. Gives the way to stop.
 */
export function followTaps(listener: Listener): () => void {
  const launch = isLaunchOver || toldOfLaunch.has(listener) ? null : getLaunchNotification();
  toldOfLaunch.add(listener);
  if (launch) listener(launch);
  return onNotificationTapped(listener);
}

let stopWaiting = () => {};

/** Opens what a tapped notification is about: at once, or when a child that has the phone gives it back. The last tap counts. */
export function openTapped(route: Href) {
  stopWaiting();
  if (!childHasPhone.get()) return openRoute(route);
  stopWaiting = childHasPhone.subscribe(async () => {
    stopWaiting();
    // A sign-out ends the child mode, too. What was tapped is nothing for whoever signs in next.
    if (await hasStoredNotificationEligibility()) openRoute(route);
  });
}

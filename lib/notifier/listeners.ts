import { childHasPhone } from "@/lib/child-mode/childs-screen";
import { MONITORING_NOTICE } from "@/lib/child-mode/monitoring-notice";
import { hasStoredNotificationEligibility, readEligibility } from "@/lib/notifications/eligibility";
import { canSilenceNow } from "@/lib/notifications/iqamah-silence";
import { isPlannedKind, kindOf, routeOf } from "@/lib/notifications/kinds";
import { holdsUntil, popupOf, showNotification } from "@/lib/notifications/popup";
import { unifiedNotifPrefs } from "@/lib/notifications/unified-prefs";
import { loadExcuse } from "@/lib/prayer/excused-state";
import { getLaunchAlarm, type TappedAlarm } from "@/platform/alarms";
import {
  dismissShownNotifications,
  type ListedNotification,
  listShownNotifications,
  onNotificationReceived,
  type ShownNotification,
} from "@/platform/notifications";
import { refreshWidgetsOnAdhan } from "@/widgets/background";
import { followTaps, openTapped } from "./follow-taps";
import { resolveShouldShowPopup } from "./popup-decision";

/** By then the screen stands on which a tap lands. */
const AFTER_TAP_MS = 800;
const AFTER_START_MS = 1500;

/** Of what arrives while a child has the phone only its own notice shows. A call to prayer everybody may hear. */
export async function mayShowNotification({ id, data }: ShownNotification) {
  if (!(await hasStoredNotificationEligibility())) return false;
  if (!childHasPhone.get() || id === MONITORING_NOTICE) return true;
  return kindOf(data).category === "prayer" && "heard";
}

async function showAsCard(notification: ShownNotification) {
  const { data } = notification;
  // Its card says that the phone is silent.
  if (kindOf(data).does === "silence" && !(await canSilenceNow(Number(data?.until)))) return;
  showNotification(popupOf(notification));
}

/** Shows those of the notifications as cards for which the user chose that. */
async function showAsPopups(notifications: ShownNotification[]) {
  const { displayModes } = await unifiedNotifPrefs.load();
  const { excused } = await loadExcuse();
  for (const notification of notifications) {
    if (resolveShouldShowPopup(notification.data, displayModes, excused)) await showAsCard(notification);
  }
}

/** Follows what arrives while the app runs. Gives the way to stop. */
export const receivedNotificationListener = () =>
  onNotificationReceived(async (notification) => {
    const { data } = notification;
    if (!data || !(await hasStoredNotificationEligibility())) return;
    if (kindOf(data).category === "prayer") refreshWidgetsOnAdhan();
    await showAsPopups([notification]);
  });

/** Follows the taps, also the one that started the app: shows as a card what was tapped. Gives the way to stop. */
export function notificationTapListener() {
  getLaunchAlarm()
    .then((alarm) => alarm && routeAlarmTap(alarm))
    .catch(() => {});
  return followTaps(followTap);
}

async function followTap(notification: ShownNotification) {
  const { data } = notification;
  if (!data || !(await hasStoredNotificationEligibility())) return;
  setTimeout(async () => {
    if (!(await hasStoredNotificationEligibility())) return;
    const { thenOpens } = kindOf(data);
    if (thenOpens) openTapped(thenOpens);
    // What the server sends asks for nothing, and the page that it is about stands there already. Nor does another app
    // write cards of ours.
    else if (isPlannedKind(data.type) && !notification.isSent) await showAsCard(notification);
  }, AFTER_TAP_MS);
}

let waitingRoute: ReturnType<typeof setTimeout> | undefined;

/** Opens what a tapped appointment alarm is about; of several quick taps the last one counts. */
export async function routeAlarmTap({ data }: TappedAlarm) {
  const route = routeOf(data.url);
  if (data.type !== "calendar_event" || !route || !(await hasStoredNotificationEligibility())) return;
  clearTimeout(waitingRoute);
  waitingRoute = setTimeout(() => openTapped(route), AFTER_TAP_MS);
}

/** The newest of each kind: "Dhuhr in 5 min" helps nobody in the evening. */
function stillHolding(listed: ListedNotification[]) {
  const holding = listed.filter(({ data, date }) => holdsUntil(data, date) > Date.now());
  const newest = new Map(holding.sort((a, b) => +a.date - +b.date).map((each) => [each.data?.type, each]));
  return [...newest.values()];
}

/** Shows once what arrived while the app was closed, and empties the phone's list. Gives the way to call it off. */
export function showMissedNotifications() {
  const timer = setTimeout(async () => {
    try {
      const missed = await listShownNotifications();
      if (await readEligibility()) await showAsPopups(stillHolding(missed));
      // The newest advice stands there to stay.
      await dismissShownNotifications(({ data }) => data?.type !== "advice_widget");
    } catch (error) {
      console.warn("[Popup] Error showing missed notifications:", error);
    }
  }, AFTER_START_MS);
  return () => clearTimeout(timer);
}

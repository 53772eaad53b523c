import { createSerialQueue } from "@/lib/async/serial";
import { type Texts, tx } from "@/lib/i18n/tx";
import {
  isNotificationChannelOn,
  planNotification,
  removeNotification,
  setNotificationChannel,
} from "@/platform/notifications";
import { getPermission } from "@/platform/permissions";

export const MONITORING_CHANNEL = "monitoring-status";
export const MONITORING_NOTICE = "monitoring-active";

const TITLE: Texts = [
  "Veltari — je app-gebruik wordt gedeeld",
  "Veltari — your app usage is being shared",
  "فيلتاري — تتم مشاركة استخدامك للتطبيقات",
];
const BODY: Texts = [
  "Je ouder kan zien welke apps je gebruikt en hoe lang.",
  "Your parent can see which apps you use and for how long.",
  "يمكن لوالديك معرفة التطبيقات التي تستخدمها ومدة استخدامها.",
];

/** Showings and removals take effect in the order in which they were asked for. */
const inTurn = createSerialQueue();

/** Tells the child on the phone itself that its use of apps is shared. False when it can't be seen. */
export const showMonitoringNotice = (language: string): Promise<boolean> =>
  inTurn(async () => {
    try {
      if ((await getPermission("notifications")) !== "granted") return refuse();
      await setNotificationChannel({
        id: MONITORING_CHANNEL,
        name: "Monitoring / Toezicht",
        importance: "low",
        sound: null,
        lockScreen: "public",
        showBadge: false,
      });
      // The user can switch off this kind of notification alone.
      if (!(await isNotificationChannelOn(MONITORING_CHANNEL))) return refuse();
      await planNotification({
        id: MONITORING_NOTICE,
        channel: MONITORING_CHANNEL,
        title: tx(language, ...TITLE),
        body: tx(language, ...BODY),
        priority: "low",
        sticky: true,
        autoDismiss: false,
        at: "now",
      });
      return true;
    } catch (error) {
      console.warn("[Monitoring] Could not show the monitoring notice:", error);
      return false;
    }
  });

function refuse() {
  console.warn("[Monitoring] Usage collection is disabled because notifications are not allowed.");
  return false;
}

export const hideMonitoringNotice = (): Promise<void> =>
  inTurn(() => removeNotification(MONITORING_NOTICE).catch(() => {}));

type Collection = {
  language: string;
  collect: () => Promise<void>;
  /** True once whoever asked has gone away. */
  isCancelled?: () => boolean;
  /** Leaves the notice up after a run that came to its end. */
  keepNoticeVisible?: boolean;
};

/** The one way to read how a child uses the phone: nothing is read unless the notice is up. */
export async function runNoticeGatedCollection({
  language,
  collect,
  isCancelled = () => false,
  keepNoticeVisible = false,
}: Collection): Promise<boolean> {
  if (!(await showMonitoringNotice(language))) return false;
  let isComplete = false;
  try {
    if (isCancelled()) return false;
    await collect();
    isComplete = !isCancelled();
    return isComplete;
  } finally {
    if (!isComplete || !keepNoticeVisible) await hideMonitoringNotice();
  }
}

import { cancelAlarms } from "@/platform/alarms";
import { clearNotifications } from "@/platform/notifications";
import { cancelSilences } from "./iqamah-silence";
import { clearPopups } from "./popup";
import { enqueue } from "./queue";

/** Leaves nothing that could ring, come up or silence the phone for somebody who may get no notifications. */
export async function clearEverything() {
  clearPopups();
  // Once at once, and once more behind the schedulers that are still at work.
  await Promise.all([takeBack(), enqueue(takeBack)]);
}

const takeBack = () => Promise.all([clearNotifications(), cancelAlarms(), cancelSilences()]);

import { cancelAlarms } from "@/platform/alarms";
import { clearNotifications } from "@/platform/notifications";
import { readEligibility } from "./eligibility";
import { cancelSilences } from "./iqamah-silence";
import { clearPopups } from "./popup";
import { enqueue } from "./queue";

/** Leaves nothing that could ring, come up or silence the phone for somebody who may get no notifications. */
export async function clearEverything() {
  clearPopups();
  // Once at once, and once more behind the schedulers that are still at work.
  await Promise.all([takeBack(), enqueue(takeBack)]);
}

/** The same once the phone says that nobody may get any. While it can't tell, no call to prayer is taken back. */
export async function clearUnlessEligible() {
  if (!(await readEligibility().catch(() => true))) await clearEverything();
}

const takeBack = () => Promise.all([clearNotifications(), cancelAlarms(), cancelSilences()]);

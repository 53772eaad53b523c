import { canUseNotifications, readStoredAgeGateStatus } from "@/lib/age-gate/age-status";
import { getSessionToken } from "@/lib/session/session-store";

/**
 * Whether this phone's user may get notifications: an adult who is signed in. Fails when the phone can't tell.
 * Reads storage each time, so it also holds when a notification starts the app's code without any screen.
 */
export async function readEligibility(): Promise<boolean> {
  const [status, token] = await Promise.all([readStoredAgeGateStatus(), getSessionToken()]);
  return canUseNotifications(status, token !== null);
}

/** The same for what is better left undone while the phone can't tell. */
export const hasStoredNotificationEligibility = () => readEligibility().catch(() => false);

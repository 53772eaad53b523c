import { canUseNotifications, readStoredAgeGateStatus } from "@/lib/age-gate/age-status";
import { getSessionToken } from "@/lib/session/session-store";

/**
 * Whether this phone's user may get notifications: an adult who is signed in.
 * Reads storage each time, so it also holds when a notification starts the app's code without any screen.
 */
export async function hasStoredNotificationEligibility(): Promise<boolean> {
  try {
    const [status, token] = await Promise.all([readStoredAgeGateStatus(), getSessionToken()]);
    return canUseNotifications(status, token !== null);
  } catch {
    return false;
  }
}

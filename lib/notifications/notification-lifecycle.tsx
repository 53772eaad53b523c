import { useEffect } from "react";
import { useAgeGate } from "@/lib/age-gate/age-gate-provider";
import { canUseNotifications } from "@/lib/age-gate/age-status";
import { useAuth } from "@/lib/auth/auth-provider";
import { clearNotifications } from "@/platform/notifications";

/** Leaves nothing planned or on show for a user who may not get notifications. Draws nothing. */
export function NotificationLifecycle() {
  const { status, loading: ageLoading } = useAgeGate();
  const { isAuthenticated, loading: authLoading } = useAuth();
  const known = !ageLoading && !authLoading;
  const eligible = canUseNotifications(status, isAuthenticated);

  useEffect(() => {
    if (!known || eligible) return;
    clearNotifications().catch((error) =>
      console.error("[Notifications] Could not clear ineligible notifications:", error),
    );
  }, [known, eligible]);

  return null;
}

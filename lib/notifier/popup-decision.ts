import { kindOf } from "@/lib/notifications/kinds";
import type { DisplayMode, NotificationCategory } from "@/lib/notifications/unified-prefs";
import type { NotificationData } from "@/platform/notifications";

/** Whether a notification that arrives while the app is open also comes up as a card in the middle of the screen. */
export function resolveShouldShowPopup(
  data: NotificationData | null | undefined,
  displayModes: Partial<Record<NotificationCategory, DisplayMode>>,
  excused = false,
): boolean {
  const { category, callsToPrayer } = kindOf(data);
  if (category === "always") return true;
  if (!category || (excused && callsToPrayer)) return false;
  const mode = displayModes[category];
  return mode === "popup" || mode === "both";
}

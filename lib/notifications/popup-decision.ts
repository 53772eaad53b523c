import { HAID_NOTIFICATION_TYPES } from "@/lib/haid/excused-state";
import type { NotificationData } from "@/platform/notifications";
import type { DisplayMode, NotificationCategory } from "./unified-prefs";

/** The first category of which a word occurs in the kind's name has it, so their order matters. */
const KEYWORDS: [NotificationCategory, string[]][] = [
  ["prayer", ["prayer", "adhan"]],
  ["adhkar", ["adhkaar", "adhkar", "morning", "evening"]],
  ["iman", ["muraqaba", "ikhlas", "khushoo", "istighfar", "iman", "faith", "friday"]],
  ["tarbiya", ["tarbiya", "dua_children", "spouse", "daily_goal"]],
  ["iqamah", ["iqamah"]],
  ["weekly", ["weekly", "goals"]],
  ["night", ["qiyam", "night", "last_third"]],
  ["reminders", ["reminder", "advice", "inactivity"]],
];

const cycleKinds: string[] = Object.values(HAID_NOTIFICATION_TYPES);

export function categoryForType(type: string): NotificationCategory | undefined {
  if (cycleKinds.includes(type)) return "reminders";
  return KEYWORDS.find(([, words]) => words.some((word) => type.includes(word)))?.[0];
}

/** Whether a notification that arrives while the app is open also comes up as a card in the middle of the screen. */
export function resolveShouldShowPopup(
  data: NotificationData | null | undefined,
  displayModes: Partial<Record<NotificationCategory, DisplayMode>>,
  excused = false,
): boolean {
  if (!data) return false;
  if (data.type === "test_reminder") return true;
  const category = categoryForType(String(data.type ?? ""));
  if (!category || (excused && category === "prayer")) return false;
  const mode = displayModes[category];
  return mode === "popup" || mode === "both";
}

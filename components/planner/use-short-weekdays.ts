import { useI18n } from "@/lib/i18n/i18n-provider";

const KEYS = ["date.mon", "date.tue", "date.wed", "date.thu", "date.fri", "date.sat", "date.sun"] as const;

/** "Mo" to "Su", as the planner's weeks run. */
export function useShortWeekdays(): string[] {
  const { t } = useI18n();
  return KEYS.map((key) => t(key));
}

import { largestScale } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";

const KEYS = ["date.mon", "date.tue", "date.wed", "date.thu", "date.fri", "date.sat", "date.sun"] as const;
/** What each has on a narrow phone with all seven side by side, and some air between them. */
const ROOM = 36;

/** "Mo" to "Su", as the planner's weeks run, and how far larger text may enlarge them all. */
export function useShortWeekdays() {
  const { t } = useTexts();
  const weekdays = KEYS.map((key) => t(key));
  return { weekdays, maxFontSizeMultiplier: largestScale(weekdays.join(" "), ROOM, "small") };
}

import { StatusBadge } from "@/components/ui/status-badge";
import { useTexts } from "@/lib/i18n/use-texts";
import type { DayOccasion } from "@/lib/planner/day-occasions";

/** Whether it is good to fast on a day, or forbidden. */
export function FastingBadge({ fasting }: Pick<DayOccasion, "fasting">) {
  const { tx } = useTexts();
  if (!fasting) return null;
  return fasting === "recommended" ? (
    <StatusBadge tone="success" title={tx("Vasten", "Fasting", "صيام")} />
  ) : (
    <StatusBadge tone="error" title={tx("Niet vasten", "No fasting", "لا صيام")} />
  );
}

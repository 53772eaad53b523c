import { ExpandableSection } from "@/components/ui/expandable-section";
import { useTexts } from "@/lib/i18n/use-texts";
import { activityTexts } from "@/lib/weekly/texts";
import type { WeeklyActivity } from "@/lib/weekly/types";
import { DetailBox } from "./detail-box";

/** Something to do together this week. */
export function ActivityItem({ activity }: { activity: WeeklyActivity }) {
  const { t, tx, language } = useTexts();
  const { title, goal, steps, tools, source } = activityTexts(activity, language);
  return (
    <ExpandableSection title={title}>
      <DetailBox label={`🎯 ${tx("Doel", "Goal", "الهدف")}`} text={goal} />
      <DetailBox label={`🛠 ${tx("Stappen", "Steps", "الخطوات")}`} text={steps} />
      <DetailBox label={`🧰 ${tx("Hulpmiddelen", "Tools", "الأدوات")}`} text={tools} />
      <DetailBox label={`📚 ${t("mindsets.source")}`} text={source} tone="warning" />
    </ExpandableSection>
  );
}

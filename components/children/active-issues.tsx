/*
 * Lists a child's issues as cards under a heading with their number. A card shows the description
 * and the creation date; the plan, with its means of reporting AI content, is added only when the
 * issue has one. The renderer receives the issue's id along with the plan text, which ties what it
 * shows to that issue.
 */
import { View } from "react-native";
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { TreatmentPlanRenderer } from "@/components/plans/treatment-plan-renderer";
import { Card } from "@/components/ui/card";
import { SectionTitle } from "@/components/ui/section-title";
import { Hint, Text } from "@/components/ui/text";
import type { ChildIssue } from "@/lib/app-state/types";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useTexts } from "@/lib/i18n/use-texts";

/** A child's open worries with their plans, whose ticks are the same here as anywhere. */
export function ActiveIssues({ issues }: { issues: ChildIssue[] }) {
  const { tx, dig } = useTexts();
  const { words } = useDateWords();
  // With no issues the heading disappears too. This return has to stay below the hooks, since
  // React needs them called in the same order on every render, also when the list goes from empty
  // to filled.
  if (issues.length === 0) return null;
  return (
    <>
      <SectionTitle title={`${tx("Actieve problemen", "Active Issues", "المشكلات النشطة")} (${dig(issues.length)})`} />
      {issues.map(({ id, description, treatmentPlan, createdAt }) => (
        <Card key={id}>
          <Text strong>{description}</Text>
          {treatmentPlan && (
            <View style={{ gap: 8 }}>
              <Hint>{tx("Plan:", "Plan:", "الخطة:")}</Hint>
              <TreatmentPlanRenderer planText={treatmentPlan} issueId={id} />
              <ReportAiContent content={treatmentPlan} surface="child-profile-treatment-plan" />
            </View>
          )}
          <Hint>{words(createdAt, { day: "numeric", month: "numeric", year: "numeric" })}</Hint>
        </Card>
      ))}
    </>
  );
}

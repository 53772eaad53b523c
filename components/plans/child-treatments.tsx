/*
 * Lists the issues of one child under a heading with the name and, if a birth date is known, the
 * age. Nothing is filtered or sorted here: the caller must pass only this child's open issues, as
 * each card gets the "open" badge regardless. The link in the heading and the button on each card
 * share one handler, so both lead to the child's own page and not to a particular issue.
 */
import { router } from "expo-router";
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { Row } from "@/components/ui/row";
import { SectionTitle } from "@/components/ui/section-title";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import type { Child, ChildIssue } from "@/lib/app-state/types";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { childDisplayName } from "@/lib/children/child";
import { childRoutes } from "@/lib/children/routes";
import { useCalendarAge } from "@/lib/children/use-age";
import { useTexts } from "@/lib/i18n/use-texts";
import { TreatmentPlanRenderer } from "./treatment-plan-renderer";

/** A child's open issues, each with its plan to tick off. */
export function ChildTreatments({ child, issues }: { child: Child; issues: ChildIssue[] }) {
  const { t, tx, language, dig } = useTexts();
  const { id, birthDate } = child;
  const name = childDisplayName(child.name, language, { anyCase: true });
  // Called even without a birth date, because a hook may not be skipped between renders; the
  // result is then left unused.
  const { years } = useCalendarAge(birthDate);
  // With an empty birth date this is an empty string too, and the title is the name alone. With an
  // age of 7 the name is followed by a space and the 7 with its unit in brackets.
  const age = birthDate && ` (${dig(years)} ${t("family.age")})`;
  const openChild = () => router.navigate(childRoutes.detail(id));

  return (
    <>
      <SectionTitle title={name + age} action={<TextLink title={t("treatments.report_issue")} onPress={openChild} />} />
      {issues.length === 0 && (
        <Text tone="muted">
          {tx(`Geen openstaande issues voor ${name}`, `No open issues for ${name}`, `لا توجد مشاكل مفتوحة لـ ${name}`)}
        </Text>
      )}
      {issues.map((issue) => (
        <OpenIssue key={issue.id} issue={issue} onOpen={openChild} />
      ))}
    </>
  );
}

/**
 * An issue without a plan shows only its date, description and button. With one, the issue's id is
 * what the ticks are stored under, so it must stay the same for the ticks to be found again. The
 * renderer and the report both get the stored plan text, not a translated or tidied one.
 */
function OpenIssue({ issue, onOpen }: { issue: ChildIssue; onOpen: () => void }) {
  const { t } = useTexts();
  const { words } = useDateWords("en-GB");
  const { id, createdAt, description, treatmentPlan } = issue;
  return (
    <Card>
      <Row wrap gap={8}>
        <StatusBadge title={t("treatments.open")} tone="warning" />
        <Hint>{words(createdAt, { day: "numeric", month: "long", year: "numeric" })}</Hint>
      </Row>
      <Text>{description}</Text>
      {treatmentPlan ? (
        <>
          <Text strong>{t("treatments.plan")}:</Text>
          <TreatmentPlanRenderer planText={treatmentPlan} issueId={id} />
          <ReportAiContent content={treatmentPlan} surface="treatments-saved-plan" />
        </>
      ) : null}
      <Button kind="secondary" title={t("treatments.view_plan")} onPress={onOpen} />
    </Card>
  );
}

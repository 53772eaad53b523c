/*
 * Shows the week plan of one child, followed by the advisor's plans for that child's issues.
 * WeekplanScreen finds the child once the app state has loaded, and WeekPlan takes everything it
 * shows from useWeekPlan: the plan text, the year and week, the loading and failure flags and the
 * refresh action. The blocks on the page are independent of each other, so an issue plan can
 * appear while the week plan is still loading or has failed. Failure and IssuePlan only turn what
 * they are given into text.
 */
import { useLocalSearchParams } from "expo-router";
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { TreatmentPlanRenderer } from "@/components/plans/treatment-plan-renderer";
import { Button } from "@/components/ui/button";
import { DirectionOf } from "@/components/ui/direction-of";
import { Message } from "@/components/ui/message";
import { EmptyNotice, LoadingNotice } from "@/components/ui/notices";
import { ScreenContainer } from "@/components/ui/screen-container";
import { ScreenHeader } from "@/components/ui/screen-header";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { PlanGroups } from "@/components/weekly/plan-groups";
import { useAppState } from "@/lib/app-state/app-provider";
import { findChild } from "@/lib/app-state/child-ids";
import type { Child, ChildIssue } from "@/lib/app-state/types";
import { childDisplayName } from "@/lib/children/child";
import type { Wording } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { useWeekPlan } from "@/lib/weekly/use-week-plan";

export default function WeekplanScreen() {
  const { tx } = useTexts();
  const { id } = useLocalSearchParams<{ id: string }>();
  const { state, loading } = useAppState();
  // Looked up in the loaded state, so the loading test has to come first in the markup; otherwise
  // a child that is merely not there yet would be reported as not found.
  const child = findChild(state.children, id);
  return (
    <ScreenContainer>
      {loading ? (
        <LoadingNotice />
      ) : child ? (
        <WeekPlan key={child.id} child={child} />
      ) : (
        <EmptyNotice
          glyph="child-care"
          title={tx("Kind niet gevonden", "Child not found", "لم يُعثَر على بيانات الطفل")}
        />
      )}
    </ScreenContainer>
  );
}

/**
 * Mounted with the child's id as key, so moving to another child starts useWeekPlan anew rather
 * than carrying its state over.
 */
function WeekPlan({ child }: { child: Child }) {
  const { tx, dig, language } = useTexts();
  const shown = useWeekPlan(child);
  // plan and failed are not treated as opposites: when both are set, the error appears above the
  // plan. Either one brings up the refresh button, so it also serves to try again after a failure.
  // With neither set there is no button.
  const { plan, year, week, failed } = shown;
  // The name for display in the current language, used in the titles. PlanGroups gets the stored
  // child.name instead, so the two must not be swapped without looking at what it does with it.
  const name = childDisplayName(child.name, language);

  // Year and week mean something only with a birth date; without one the subtitle is left out and
  // a notice asks for the date. dig is applied to the finished subtitle, so it covers both numbers
  // in one go. PlanGroups has the plan text itself as key: a refresh that brings a different text
  // mounts it again, while the same text leaves its state in place.
  return (
    <>
      <ScreenHeader
        title={tx(`Weekplan — ${name}`, `Week Plan — ${name}`, `الخطة الأسبوعية — ${name}`)}
        subtitle={
          shown.hasBirthDate
            ? dig(tx(`Jaar ${year} — Week ${week}`, `Year ${year} — Week ${week}`, `السنة ${year} — الأسبوع ${week}`))
            : undefined
        }
      />
      <ScreenScroll>
        {shown.loading && (
          <LoadingNotice
            title={tx("Weekplan wordt gegenereerd...", "Generating week plan...", "جارٍ إعداد الخطة الأسبوعية...")}
          />
        )}
        {!shown.hasBirthDate && (
          <EmptyNotice
            glyph="date-range"
            title={tx("Vul eerst de geboortedatum in.", "First fill in the birth date.", "أدخل تاريخ الميلاد أولاً.")}
          />
        )}
        {(plan || failed) && (
          <Button
            kind="secondary"
            glyph="refresh"
            title={tx("Vernieuw weekplan", "Refresh week plan", "تحديث الخطة")}
            busy={shown.refreshing}
            busyTitle={tx("Vernieuwen...", "Refreshing...", "جارٍ التحديث...")}
            onPress={shown.refresh}
          />
        )}
        {failed && <Failure reason={shown.reason} />}
        {plan && <PlanGroups key={plan} plan={plan} childName={child.name} />}
        {shown.issues.map((issue) => issue.treatmentPlan && <IssuePlan key={issue.id} issue={issue} name={name} />)}
        {plan && <ReportAiContent content={plan} surface="child-week-plan" />}
      </ScreenScroll>
    </>
  );
}

/**
 * The general message comes first and the reason, if there is one, follows in the same line.
 * Without a reason the message stands alone.
 */
function Failure({ reason }: { reason?: Wording }) {
  const { tx } = useTexts();
  const failed = tx(
    "Er is een fout opgetreden bij het laden van het weekplan.",
    "An error occurred while loading the week plan.",
    "حدث خطأ أثناء تحميل الخطة الأسبوعية.",
  );
  // A reason is either a ready string, used as it is, or a set of wordings that is spread into tx
  // to pick the current language. With ["a", "b", "c"] this calls tx("a", "b", "c"). An undefined
  // reason stops at the && and stays undefined.
  const why = typeof reason === "string" ? reason : reason && tx(...reason);
  return <Message text={why ? `${failed} ${why}` : failed} />;
}

/** What the advisor planned for a worry that is still open. */
function IssuePlan({ issue: { id, description, treatmentPlan }, name }: { issue: ChildIssue; name: string }) {
  // The description is written by people and may be in another language than the app, so
  // DirectionOf is given its text rather than relying on the app's language. The issue id goes
  // along with the plan text to the renderer.
  const { tx } = useTexts();
  return (
    <>
      <SectionTitle title={tx(`Adviesplan — ${name}`, `Advisor plan — ${name}`, `خطة المستشار — ${name}`)} />
      <DirectionOf text={description}>
        <Text tone="muted">{description}</Text>
      </DirectionOf>
      <TreatmentPlanRenderer planText={treatmentPlan} issueId={id} />
    </>
  );
}

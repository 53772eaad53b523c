/*
 * Shows a saved plan as a section that folds open, with its progress in the header and its tasks,
 * date and remove button inside. The header counts with planProgress, from the plan itself, while
 * the renderer inside counts the actual ticks and reports them, after which they are cached under
 * the plan's id. The parent decides whether the card is open and what removing does.
 */
import { Button } from "@/components/ui/button";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Hint } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import type { ActionPlan } from "@/lib/app-state/types";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import { cachePlanProgress } from "@/lib/plans/plan-store";
import { planProgress, planSubject } from "@/lib/plans/saved-plans";
import { TreatmentPlanRenderer } from "./treatment-plan-renderer";

type Props = { plan: ActionPlan; open: boolean; onToggle: (open: boolean) => void; onRemove: () => void };

/** A plan that was saved: how far it has come, and once open its tasks. */
export function PlanCard({ plan, open, onToggle, onRemove }: Props) {
  const { tx } = useTexts();
  const { state } = useAppState();
  const { words } = useDateWords();
  const { percent } = useFigures();
  const { done, total } = planProgress(plan);
  // Without tasks the division would be 0 / 0, which is NaN, so that case is set to 0. With 1 of 3
  // done it gives 33.
  const part = total === 0 ? 0 : Math.round((done / total) * 100);
  // An empty subject gets the general title as well, which ?? would let through.
  const title = planSubject(plan, state.children) || tx("Actieplan", "Action plan", "خطة عملية");

  // A failure to cache the counts is caught and logged, so it neither disturbs the open plan nor
  // ends as an unhandled rejection. A plan without content is rendered as empty text.
  return (
    <ExpandableSection
      glyph={part === 100 ? "check-circle" : "lightbulb"}
      title={title}
      hint={percent(part)}
      // Once open, the plan itself shows it.
      progress={open ? undefined : { done, total }}
      open={open}
      onToggle={onToggle}
    >
      <TreatmentPlanRenderer
        planText={plan.content ?? ""}
        issueId={plan.id}
        onProgressChange={(done, total) =>
          cachePlanProgress(plan.id, done, total).catch((error) => console.error("Error saving plan progress:", error))
        }
      />
      <Hint>{words(plan.savedAt, { day: "numeric", month: "long", year: "numeric" })}</Hint>
      <Button kind="danger" glyph="delete" title={tx("Verwijderen", "Remove", "حذف")} onPress={onRemove} />
    </ExpandableSection>
  );
}

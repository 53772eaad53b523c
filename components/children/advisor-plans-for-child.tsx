/*
 * Shows a child's saved plans as a list of expandable sections, or nothing at all when there are
 * none. The plans come from a hook that is given the child's id, and the id of the open plan is
 * the one piece of state held here. Deleting runs from the button through a confirmation to the
 * remove hook. The renderer in a section reports progress, which is cached under the plan's id; a
 * failure to cache it is swallowed so that it doesn't surface as an unhandled rejection.
 */
import { useState } from "react";
import { TreatmentPlanRenderer } from "@/components/plans/treatment-plan-renderer";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { IconButton } from "@/components/ui/icon-button";
import { SectionTitle } from "@/components/ui/section-title";
import type { ActionPlan } from "@/lib/app-state/types";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { cachePlanProgress } from "@/lib/plans/plan-store";
import { useChildPlans, useRemovePlan } from "@/lib/plans/use-saved-plans";

const PREVIEW_LENGTH = 60;

/**
 * With || an empty step text counts as missing too: a plan without phases but with 100 characters
 * of content shows the first 60, and one with neither shows "...".
 */
const previewOf = ({ phases, content }: ActionPlan) =>
  phases?.[0]?.steps?.[0]?.text || content?.slice(0, PREVIEW_LENGTH) || "...";

/** The advisor's plans that the parent saved for a child; one is open at a time. */
export function AdvisorPlansForChild({ childId }: { childId: string }) {
  const { t, tx } = useTexts();
  const { words } = useDateWords();
  const confirm = useConfirm();
  const deletePlan = useRemovePlan();
  const plans = useChildPlans(childId);
  const [openId, setOpenId] = useState<string | null>(null);
  // Stands below the hooks, because React needs the same ones in the same order on each render.
  if (plans.length === 0) return null;
  const remove = t("settings.delete");

  async function removePlan(planId: string) {
    const isSure = await confirm({
      title: tx("Plan verwijderen?", "Delete plan?", "حذف الخطة؟"),
      message: tx(
        "Weet je zeker dat je dit adviesplan wilt verwijderen?",
        "Are you sure you want to delete this plan?",
        "هل أنت متأكد من حذف هذه الخطة؟",
      ),
      action: remove,
      destructive: true,
    });
    if (isSure) await deletePlan(planId, childId);
  }

  return (
    <>
      <SectionTitle title={tx("Adviesplannen", "Advisor Plans", "خطط المستشار")} />
      {plans.map((plan) => (
        <ExpandableSection
          key={plan.id}
          title={previewOf(plan)}
          hint={words(plan.savedAt, { day: "numeric", month: "numeric", year: "numeric" })}
          open={plan.id === openId}
          onToggle={(open) => setOpenId(open ? plan.id : null)}
          action={
            <IconButton label={remove} glyph="delete" tone="error" size={20} onPress={() => removePlan(plan.id)} />
          }
        >
          <TreatmentPlanRenderer
            planText={plan.content ?? ""}
            issueId={plan.id}
            onProgressChange={(done, total) => cachePlanProgress(plan.id, done, total).catch(() => {})}
          />
        </ExpandableSection>
      ))}
    </>
  );
}

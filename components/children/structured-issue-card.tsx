/*
 * Shows one saved issue of a child as a section that folds open. The caller owns the open state
 * and the actions; the card picks the text to show, whole or shortened, and asks before it passes
 * a delete on. The plan, the report link and the way to reopen appear when the issue has a
 * treatment plan. What the viewer may do follows from the props: isFather brings the delete
 * button, and onReopen brings the reopen button and the date of the last update.
 */
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { TreatmentPlanRenderer } from "@/components/plans/treatment-plan-renderer";
import { Button } from "@/components/ui/button";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { IconButton } from "@/components/ui/icon-button";
import { Hint } from "@/components/ui/text";
import type { ChildIssue } from "@/lib/app-state/types";
import { useDateWords } from "@/lib/calendar/use-date-words";
import { useConfirm } from "@/lib/dialogs/use-confirm";
import { useTexts } from "@/lib/i18n/use-texts";
import { usePlanTranslation } from "@/lib/translation/use-translation";

const SHORT_DATE = { day: "numeric", month: "numeric", year: "numeric" } as const;
/** Of a long story the closed card shows the beginning. */
const CLOSED_LENGTH = 90;

type Props = {
  issue: ChildIssue;
  /**
   * The card never changes this itself: it calls onToggle and waits for the new value.
   */
  expanded: boolean;
  onToggle: () => void;
  /** Only a father deletes issues. */
  isFather: boolean;
  /**
   * Called after the user has confirmed, so the caller needn't ask again.
   */
  onDelete: () => void;
  /** Absent for what came from the partner. */
  onReopen?: () => void;
};

/** A worry about a child, and once open its plan. */
export function StructuredIssueCard({ issue, expanded, onToggle, isFather, onDelete, onReopen }: Props) {
  const { tx, language } = useTexts();
  const { words } = useDateWords();
  // The length test and the cut below work on effectiveText, the text on screen, and not on
  // issue.description, which can differ in length.
  const { effectiveText } = usePlanTranslation(issue.description, language, expanded);
  // A text of 90 characters stays whole, one of 91 is cut. begin takes 91 characters and drops the
  // last white space with what follows it, so a word that ends exactly at 90 survives. Without any
  // white space in those 91 nothing is dropped, and all 91 stand before the ellipsis. Because
  // begin adds the ellipsis to whatever it gets, short texts must not reach it.
  const story = expanded || effectiveText.length <= CLOSED_LENGTH ? effectiveText : begin(effectiveText);

  return (
    <ExpandableSection
      title={tx("Oplossing: ", "Solution: ", "حل مشكلة ") + story}
      hint={words(issue.createdAt, SHORT_DATE)}
      open={expanded}
      onToggle={onToggle}
      action={isFather && <DeleteButton onDelete={onDelete} />}
    >
      {issue.treatmentPlan && (
        <>
          <TreatmentPlanRenderer planText={issue.treatmentPlan} issueId={issue.id} />
          <ReportAiContent content={issue.treatmentPlan} surface="child-saved-treatment-plan" />
          {onReopen && (
            <Button
              kind="secondary"
              glyph="refresh"
              title={tx(
                "Diagnose heropenen (situatie gewijzigd)",
                "Reopen diagnosis (situation changed)",
                "إعادة التشخيص (تغيّرت الحالة)",
              )}
              onPress={onReopen}
            />
          )}
          {onReopen && issue.updatedAt && (
            <Hint>
              {tx("Laatst bijgewerkt: ", "Last updated: ", "آخر تحديث: ") + words(issue.updatedAt, SHORT_DATE)}
            </Hint>
          )}
        </>
      )}
    </ExpandableSection>
  );
}

/** Up to a whole word. */
const begin = (text: string) => `${text.slice(0, CLOSED_LENGTH + 1).replace(/\s+\S*$/, "")}…`;

/**
 * The same word serves as the button's label, the title of the question and the name of its
 * confirming action.
 */
function DeleteButton({ onDelete }: { onDelete: () => void }) {
  const { t, tx } = useTexts();
  const confirm = useConfirm();
  const title = t("settings.delete");

  async function ask() {
    const message = tx(
      "Weet u zeker dat u dit issue wilt verwijderen?",
      "Are you sure you want to delete this issue?",
      "هل أنت متأكد من حذف هذه المشكلة؟",
    );
    // Anything but a yes ends here without a word to the caller.
    if (await confirm({ title, message, action: title, destructive: true })) onDelete();
  }
  return <IconButton label={title} glyph="delete" tone="error" size={20} onPress={ask} />;
}

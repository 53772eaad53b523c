import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { TranslationBanner } from "@/components/translation/translation-banner";
import { DirectionOf } from "@/components/ui/direction-of";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { ProgressBar } from "@/components/ui/progress-bar";
import { StatusBadge } from "@/components/ui/status-badge";
import { Hint } from "@/components/ui/text";
import { useFigures } from "@/lib/i18n/figures";
import { useTexts } from "@/lib/i18n/use-texts";
import {
  canonicalPlanText,
  cleanTreatmentText,
  displayBlocks,
  groupIntoSections,
  type PlanSection,
  taskKeysOf,
} from "@/lib/plans/plan-text";
import { sectionOwner } from "@/lib/plans/section-owner";
import { usePlanTicks } from "@/lib/plans/use-plan-ticks";
import { usePlanTranslation } from "@/lib/translation/use-translation";
import { PlanBlockView } from "./plan-block";

type Props = {
  /** As the AI wrote it. */
  planText: string;
  /** The ticks are kept under it: the id of an issue, a saved plan or a message. */
  issueId: string;
  /** Hears how many tasks are done, once that is known and after each change. */
  onProgressChange?: (done: number, total: number) => void;
};

/** A plan in sections that open, whose tasks can be ticked off, in the user's language. */
export function TreatmentPlanRenderer({ planText, issueId, onProgressChange }: Props) {
  const { language } = useTexts();
  const translation = usePlanTranslation(cleanTreatmentText(planText, language), language);
  const canonical = canonicalPlanText(planText);
  // A translation may bring marks of its own.
  const shown = cleanTreatmentText(translation.effectiveText, language);
  const { ticked, tick } = usePlanTicks(issueId, canonical);

  const tasks = taskKeysOf(canonical);
  const done = ticked && countOf(tasks, ticked);
  const sections = groupIntoSections(displayBlocks(shown, canonical), language);

  const tellProgress = useEffectEvent((done: number) => onProgressChange?.(done, tasks.length));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another plan has other counts
  useEffect(() => {
    if (done !== undefined) tellProgress(done);
  }, [done, canonical]);

  return (
    <View style={{ gap: 12 }}>
      <TranslationBanner translation={translation} />
      {tasks.length > 0 && <OverallProgress done={done ?? 0} total={tasks.length} />}
      {sections.map((section, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a section stays open in another language, where its title differs
        <PlanSectionCard key={place} section={section} ticked={ticked ?? []} onTick={tick} />
      ))}
    </View>
  );
}

const countOf = (tasks: readonly string[], ticked: readonly string[]) =>
  tasks.filter((key) => ticked.includes(key)).length;

function useCompleted() {
  const { tx } = useTexts();
  const { fraction } = useFigures();
  return (done: number, total: number) => `${fraction(done, total)} ${tx("voltooid", "completed", "مكتمل")}`;
}

function OverallProgress({ done, total }: { done: number; total: number }) {
  const completed = useCompleted()(done, total);
  return (
    <View style={{ gap: 4 }}>
      <ProgressBar value={done / total} height={6} accessibilityLabel={completed} />
      <Hint>{completed}</Hint>
    </View>
  );
}

type SectionProps = {
  section: PlanSection;
  ticked: readonly string[];
  onTick: (task: string, isDone: boolean) => void;
};

function PlanSectionCard({ section: { title, blocks, taskKeys }, ticked, onTick }: SectionProps) {
  const completed = useCompleted();
  const owner = sectionOwner(title);
  return (
    <DirectionOf text={title}>
      <ExpandableSection
        title={title}
        hint={taskKeys.length > 0 ? completed(countOf(taskKeys, ticked), taskKeys.length) : undefined}
        badge={owner && <StatusBadge title={owner.label} tone={owner.role === "child" ? "success" : "primary"} />}
      >
        {blocks.map((block, place) => (
          <PlanBlockView
            // biome-ignore lint/suspicious/noArrayIndexKey: a text's blocks don't move
            key={place}
            block={block}
            isDone={block.key !== undefined && ticked.includes(block.key)}
            onTick={onTick}
          />
        ))}
      </ExpandableSection>
    </DirectionOf>
  );
}

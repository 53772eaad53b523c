/*
 * Shows one stage's goals as an expandable section, with a count of those done and a card to tick
 * for each goal. Whether a goal is done is asked of `shown`, and a tick goes back there, so the
 * count and the cards rest on the same answer.
 */
import { Fragment } from "react";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { Hint } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { isForParent } from "@/lib/weekly/texts";
import type { ShownWeek } from "@/lib/weekly/use-shown-week";
import type { NumberedGoal } from "@/lib/weekly/year-view";
import { GoalCard } from "./goal-card";

type Props = {
  title: string;
  emoji: string;
  goals: NumberedGoal[];
  shown: ShownWeek;
  open: boolean;
  onToggle: (open: boolean) => void;
};

/** A stage's goals of the week, the parent's apart from the child's. */
export function StageSection({ goals, shown, ...section }: Props) {
  const { tx, dig } = useTexts();
  // Without this, an empty stage would count as finished below, as 0 equals 0.
  if (goals.length === 0) return null;

  const done = goals.filter(shown.isDone).length;
  // A group without goals is dropped, and a heading appears only when both are left: one goal for
  // the parent and two for the child give headings with (1) and (2), three for the child give
  // none.
  const groups = [
    { title: tx("👨 Voor de ouder", "👨 For the parent", "👨 للوالد/ة"), list: goals.filter(isForParent) },
    {
      title: tx("👶 Voor het kind", "👶 For the child", "👶 للطفل"),
      list: goals.filter((goal) => !isForParent(goal)),
    },
  ].filter(({ list }) => list.length > 0);

  return (
    <ExpandableSection
      {...section}
      progress={{ done, total: goals.length }}
      tone={done === goals.length ? "success" : undefined}
    >
      {groups.map(({ title, list }) => (
        <Fragment key={title}>
          {groups.length > 1 && <Hint strong>{`${title} (${dig(list.length)})`}</Hint>}
          {list.map((goal, index) => (
            <GoalCard
              // biome-ignore lint/suspicious/noArrayIndexKey: two goals of a week may carry the same number
              key={`${shown.child.id} ${shown.year} ${shown.number} ${goal.num} ${index}`}
              goal={goal}
              isDone={shown.isDone(goal)}
              onChange={(isDone) => shown.tick(goal, isDone)}
            />
          ))}
        </Fragment>
      ))}
    </ExpandableSection>
  );
}

/*
 * Shows one child's week, year and goal count, with a chip that sends the count to the other
 * parent. ChildWeek derives week and year from the birth date, picks the goals to show and passes
 * the same figures to useShareWeek. That hook finds the receiver and writes the message, or
 * returns null when there is nobody to tell, and then the chip is left out.
 */
import { View } from "react-native";
import { Chip } from "@/components/ui/chip";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { WeekGoalsBar } from "@/components/weekly/week-goals-bar";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { useBusy } from "@/lib/async/use-jobs";
import { getWeekInYear, getYearKey } from "@/lib/children/age";
import { childDisplayName } from "@/lib/children/child";
import { useAgeInWeeks } from "@/lib/children/use-age";
import { useTexts } from "@/lib/i18n/use-texts";
import { otherParentOf, useTellParent } from "@/lib/network/tell-parent";
import type { CoParent } from "@/lib/network/types";
import { type GoalCount, percentDone } from "@/lib/weekly/week-goals";
import { showAlert } from "@/platform/alert";

const NONE: GoalCount = { done: 0, all: 0 };

type Props = { child: Child; goals?: GoalCount; coParents: CoParent[] };

/** Where a child stands in the weekly programme, and a way to tell the other parent. */
export function ChildWeek({ child, goals, coParents }: Props) {
  const { tx, dig, language } = useTexts();
  const { years, totalWeeks } = useAgeInWeeks(child.birthDate);
  const week = getWeekInYear(totalWeeks, years);
  // The Dutch label is also a key: it has to be spelled just as getYearKey spells it, or the
  // comparison below turns the goals into 0 of 0.
  const yearKey = `Jaar ${years}`;
  // The programme has no weeks for who has outgrown it.
  const counted = getYearKey(years) === yearKey ? goals : NONE;
  // A hook has to run on each render, so goals that are still undefined go in as 0 of 0. The chip
  // is disabled in that state, which keeps these zeros from being sent.
  const sharing = useShareWeek(child, week, counted ?? NONE, coParents);

  return (
    <View style={{ gap: 8 }}>
      <Row gap={8} wrap>
        <Text size="small" strong style={{ flex: 1 }}>
          {tx(
            `Week ${week} • ${yearKey}`,
            `Week ${dig(week)} • Year ${dig(years)}`,
            `الأسبوع ${dig(week)} • السنة ${dig(years)}`,
          )}
        </Text>
        {sharing && (
          <Chip
            title={tx("↻ Delen", "↻ Share", "↻ مشاركة")}
            about={childDisplayName(child.name, language)}
            disabled={!counted || sharing.busy}
            onPress={sharing.share}
          />
        )}
      </Row>
      <WeekGoalsBar goals={counted} />
    </View>
  );
}

function useShareWeek(child: Child, weekNumber: number, goals: GoalCount, coParents: CoParent[]) {
  const { t, tx } = useTexts();
  const { gender } = useAppState().state.parentProfile;
  const { busy, run } = useBusy();
  const tellParent = useTellParent();
  // A user whose gender is "vrouw" looks for the child's father, anyone else for the mother.
  const parent = otherParentOf(child, gender === "vrouw" ? child.fatherId : child.motherId, coParents);
  // This return comes after all the hooks, so their order stays the same when a parent appears or
  // goes.
  if (!parent) return null;

  const { name: childName } = child;
  const { done: completedGoals, all: totalGoals } = goals;
  const week = { childName, weekNumber, completedGoals, totalGoals, progressPercent: percentDone(goals) };
  const text = tx(
    `${childName}, week ${weekNumber}: ${completedGoals} van de ${totalGoals} doelen behaald.`,
    `${childName}, week ${weekNumber}: ${completedGoals} of ${totalGoals} goals reached.`,
    `${childName}، الأسبوع ${weekNumber}: تحقق ${completedGoals} من ${totalGoals} أهداف.`,
  );
  const share = () =>
    run(async () => {
      try {
        await tellParent(parent, coParents, week, text);
      } catch {
        // Returning here keeps the success alert below from following a failure.
        return showAlert(t("ui.error"), tx("Delen mislukt", "Sharing failed", "فشلت المشاركة"));
      }
      showAlert(
        tx("Gedeeld!", "Shared!", "تم المشاركة!"),
        tx("Voortgang gedeeld met partner", "Progress shared with partner", "تم مشاركة التقدم مع الشريك/ة"),
      );
    });
  return { share, busy };
}

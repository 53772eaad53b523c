import { View } from "react-native";
import { Chip } from "@/components/ui/chip";
import { Row } from "@/components/ui/row";
import { Text } from "@/components/ui/text";
import { WeekGoalsBar } from "@/components/weekly/week-goals-bar";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { calculateAgeInWeeks, getWeekInYear, getYearKey } from "@/lib/children/age";
import { useTexts } from "@/lib/i18n/use-texts";
import type { CoParent } from "@/lib/network/types";
import { trpc } from "@/lib/server/trpc";
import { type GoalCount, percentDone } from "@/lib/weekly/week-goals";
import { showAlert } from "@/platform/alert";

const NONE: GoalCount = { done: 0, all: 0 };

type Props = { child: Child; goals: GoalCount; coParents: CoParent[] };

/** Where a child stands in the weekly programme, and a way to tell the other parent. */
export function ChildWeek({ child, goals, coParents }: Props) {
  const { tx, dig } = useTexts();
  const { years, totalWeeks } = calculateAgeInWeeks(child.birthDate);
  const week = getWeekInYear(totalWeeks, years);
  const yearKey = `Jaar ${years}`;
  // The programme has no weeks for who has outgrown it.
  const counted = getYearKey(years) === yearKey ? goals : NONE;
  const { share, isSharing } = useShareWeek(child, week, counted, coParents);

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
        {coParents.length > 0 && (
          <Chip title={tx("↻ Delen", "↻ Share", "↻ مشاركة")} disabled={isSharing} onPress={share} />
        )}
      </Row>
      <WeekGoalsBar goals={counted} />
    </View>
  );
}

function useShareWeek(child: Child, weekNumber: number, goals: GoalCount, coParents: CoParent[]) {
  const { t, tx } = useTexts();
  const { gender } = useAppState().state.parentProfile;
  const otherParent = gender === "man" ? child.motherId : child.fatherId;
  const recipientId = coParents.find(({ id }) => id === otherParent)?.id;
  const { mutate, isPending } = trpc.links.shareWeeklyProgress.useMutation({
    onSuccess: () =>
      showAlert(
        tx("Gedeeld!", "Shared!", "تم المشاركة!"),
        tx("Voortgang gedeeld met partner", "Progress shared with partner", "تم مشاركة التقدم مع الشريك/ة"),
      ),
    onError: () => showAlert(t("ui.error"), tx("Delen mislukt", "Sharing failed", "فشلت المشاركة")),
  });

  const share = () =>
    mutate({
      childName: child.name,
      weekNumber,
      completedGoals: goals.done,
      totalGoals: goals.all,
      progressPercent: percentDone(goals),
      recipientId,
    });
  return { share, isSharing: isPending };
}

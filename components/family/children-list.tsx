/*
 * Lists the children as cards, oldest first, under a title with their number and a chip to add
 * one. The sorted list is the base of everything: the goals are fetched for it and the mothers'
 * groups are made from it. Each card then finds its goals by its place in that list.
 */
import { router } from "expo-router";
import type { QrSubject } from "@/components/network/qr-dialog";
import { Chip } from "@/components/ui/chip";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { useAppState } from "@/lib/app-state/app-provider";
import type { Child } from "@/lib/app-state/types";
import { oldestFirst } from "@/lib/children/order";
import { groupChildrenByMother } from "@/lib/children/parents";
import { useTexts } from "@/lib/i18n/use-texts";
import type { CoParent } from "@/lib/network/types";
import { useWeekGoals } from "@/lib/weekly/use-week-goals";
import { ChildCard } from "./child-card";

type Props = { coParents: CoParent[]; onShowQr: (subject: QrSubject) => void };

/** The oldest child first; a husband of several wives finds his children under their mothers. */
export function ChildrenList({ coParents, onShowQr }: Props) {
  const { t, tx } = useTexts();
  const { children, parentProfile } = useAppState().state;
  const ordered = oldestFirst(children);
  const goals = useWeekGoals(ordered);
  // A single group gets no heading: the list below then falls back to the plain order.
  const groups = parentProfile.gender === "man" ? groupChildrenByMother(ordered) : [];

  // A mother who isn't among the co-parents gets the general name, and so does one whose name is
  // empty.
  const motherName = (motherId: number | null) =>
    coParents.find(({ id }) => id === motherId)?.name || tx("Onbekende moeder", "Unknown mother", "أم غير معروفة");
  const card = (child: Child) => {
    // The place is that in the whole list, not in the group, because goals follows the whole list.
    // The first child under a second mother may thus have place 2. indexOf compares objects, so
    // groups must hold the same ones.
    const place = ordered.indexOf(child);
    return (
      <ChildCard
        key={child.id}
        child={child}
        place={place}
        goals={goals[place]}
        coParents={coParents}
        onShowQr={onShowQr}
      />
    );
  };

  return (
    <>
      <SectionTitle
        title={`${t("family.children")} (${children.length})`}
        action={<Chip title={`+ ${tx("Toevoegen", "Add", "إضافة")}`} onPress={() => router.navigate("/add-child")} />}
      />
      {groups.length > 1
        ? groups.flatMap((group) => [
            <Text key={group.motherId} strong tone="muted" role="heading" style={{ textTransform: "uppercase" }}>
              {motherName(group.motherId)}
            </Text>,
            ...group.children.map(card),
          ])
        : ordered.map(card)}
    </>
  );
}

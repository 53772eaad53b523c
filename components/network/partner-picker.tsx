/*
 * Turns a list of links into a strip of chips: the options are bare ids, and each title is looked
 * up by id. The choice itself lives with the caller.
 */
import { ChipStrip } from "@/components/ui/chip-strip";
import { useTexts } from "@/lib/i18n/use-texts";
import type { PartnerLink } from "@/lib/network/types";

type Props = { partners: PartnerLink[]; chosenId: number | null; onChoose: (id: number) => void };

/** With several spouses: about whom what stands on the screen is. */
export function PartnerPicker({ partners, chosenId, onChoose }: Props) {
  const { tx } = useTexts();
  const partner = tx("Partner", "Partner", "الشريك/ة");
  const nameOf = (id: number) => {
    // The empty object lets an id that isn't in the list end at the general word instead of
    // throwing. An empty name counts as none, so "" with "vrouw" gives "Wife" in English.
    const { name, gender } = partners.find((each) => each.id === id) ?? {};
    if (name) return name;
    if (gender === "man") return tx("Man", "Husband", "الزوج");
    return gender === "vrouw" ? tx("Vrouw", "Wife", "الزوجة") : partner;
  };
  return (
    <ChipStrip
      label={partner}
      options={partners.map(({ id }) => id)}
      value={chosenId}
      onChange={onChoose}
      title={nameOf}
    />
  );
}

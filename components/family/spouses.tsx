/*
 * Lists the co-parents as cards, each with a note on the shared children. The co-parents supply
 * the rows and the partner links decide which of them get a sync button; the two lists are matched
 * by id. The sync itself comes in as a prop, so all buttons share one busy state and show it
 * together.
 */
import { CoParentCard } from "@/components/network/co-parent-card";
import { Button } from "@/components/ui/button";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { spouseSectionTitle } from "@/data/parent-profile/labels";
import { useAppState } from "@/lib/app-state/app-provider";
import { childrenSharedWithCoParent } from "@/lib/children/parents";
import { useTexts } from "@/lib/i18n/use-texts";
import { partnerInUse } from "@/lib/network/partner-in-use";
import type { CoParent, PartnerLink } from "@/lib/network/types";
import type { FamilySync } from "./use-family-sync";

type Props = { coParents: CoParent[]; partners: PartnerLink[]; sync: FamilySync };

export function Spouses({ coParents, partners, sync }: Props) {
  const { tx, language } = useTexts();
  const { children, parentProfile } = useAppState().state;
  const { gender } = parentProfile;
  // Only confirmed links count towards the section title.
  const confirmed = partners.filter((partner) => partner.confirmed).length;

  // A man with two or more co-parents gets the count from his own children, matched to this
  // co-parent's id. In all other cases the length of sharedChildren is used, and a missing list
  // counts as 0.
  const sharedCount = ({ id, sharedChildren }: CoParent) =>
    gender === "man" && coParents.length > 1
      ? childrenSharedWithCoParent(children, id).length
      : (sharedChildren?.length ?? 0);
  return (
    <ExpandableSection glyph="people" title={spouseSectionTitle(language, gender, confirmed)}>
      {coParents.map((coParent) => (
        <CoParentCard
          key={coParent.id}
          coParent={coParent}
          partners={partners}
          viewerGender={gender}
          note={`${sharedCount(coParent)} ${tx("gedeelde kinderen", "shared children", "أطفال مشتركين")}`}
        >
          {/* Only a spouse has a record to sync with; a former one hasn't. */}
          {partners.some(({ id }) => id === coParent.id) && (
            <Button
              kind="secondary"
              glyph="sync"
              title={tx("Synchroniseer met partner", "Sync with partner", "مزامنة مع الشريك/ة")}
              busy={sync.isSyncing}
              busyTitle={tx("Synchroniseren...", "Syncing...", "جارٍ المزامنة...")}
              onPress={() => sync.run(partnerInUse(partners, coParent.id)?.partnerId)}
            />
          )}
        </CoParentCard>
      ))}
    </ExpandableSection>
  );
}

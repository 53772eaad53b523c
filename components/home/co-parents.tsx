import { CoParentCard } from "@/components/network/co-parent-card";
import { ExpandableSection } from "@/components/ui/expandable-section";
import { spouseSectionTitle } from "@/data/parent-profile/labels";
import { useAppState } from "@/lib/app-state/app-provider";
import { useTexts } from "@/lib/i18n/use-texts";
import { useMarriageNews } from "@/lib/network/marital-status";
import { useParentQuestions } from "@/lib/network/parent-questions";
import { useCoParents } from "@/lib/network/use-co-parents";
import { usePartners } from "@/lib/network/use-partners";

/** Those with whom the user raises the children, each with the way to a chat. */
export function CoParents() {
  const { language } = useTexts();
  const { gender } = useAppState().state.parentProfile;
  const partners = usePartners() ?? [];
  const { data: coParents } = useCoParents();
  // A spouse may leave again before the tab that asks was ever opened.
  useParentQuestions();
  useMarriageNews();
  if (!coParents?.length) return null;

  const confirmed = partners.filter((partner) => partner.confirmed).length;
  return (
    <ExpandableSection glyph="people" title={spouseSectionTitle(language, gender, confirmed)}>
      {coParents.map((coParent) => (
        <CoParentCard key={coParent.id} coParent={coParent} partners={partners} viewerGender={gender} />
      ))}
    </ExpandableSection>
  );
}

/*
 * Turns each concept into a card that can be opened, with its category as a badge and its texts in
 * the user's language. The page holds the id of the open concept, so opening one card closes the
 * one before. The cards are returned as a bare array and take their place directly in the parent's
 * layout.
 */
import { StatusBadge } from "@/components/ui/status-badge";
import type { UpbringingConcept } from "@/data/guides/types";
import { conceptCategory, conceptText, SECTION_TINTS } from "@/lib/guides/guide";
import type { GuidePage } from "@/lib/guides/use-guide-page";
import { useTexts } from "@/lib/i18n/use-texts";
import { GuideCard } from "./guide-card";
import { GuideWords, Passage } from "./passage";

const TINT = SECTION_TINTS.concepts;

/** The terms that upbringing turns around, the same at every age. */
export function ConceptsSection({ concepts, page }: { concepts: readonly UpbringingConcept[]; page: GuidePage }) {
  const { language, tx } = useTexts();
  return concepts.map((concept) => {
    const { icon, label } = conceptCategory(concept.category);
    // Source and scholar are looked up before the card is built, because an empty one leaves out
    // its whole passage; otherwise a title would stand above an empty box.
    const source = conceptText(concept, "source", language);
    const scholar = conceptText(concept, "scholar", language);
    return (
      <GuideCard
        key={concept.id}
        title={conceptText(concept, "name", language)}
        emoji={icon}
        badge={<StatusBadge title={tx(...label)} tone={TINT} />}
        open={page.open.concept === concept.id}
        onToggle={() => page.toggle("concept", concept.id)}
      >
        <GuideWords text={conceptText(concept, "description", language)} />
        {source && (
          <Passage title={tx("BEWIJS:", "EVIDENCE:", "الدليل:")} tint={TINT} boxed>
            <GuideWords text={source} quoted />
          </Passage>
        )}
        {scholar && (
          <Passage title={tx("GELEERDE:", "SCHOLAR:", "العالِم:")} tint="warning" boxed>
            <GuideWords text={scholar} />
          </Passage>
        )}
      </GuideCard>
    );
  });
}

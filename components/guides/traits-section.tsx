/*
 * Draws the inborn traits of one age as numbered cards that can be opened and marked as a
 * favourite. The flat list is first grouped into root traits with their branches; a root becomes a
 * card, and its branches stand as boxes inside it. The open card is kept in the page and the marks
 * in the favourites, so this code only looks them up and reports presses.
 */
import { StyleSheet, View } from "react-native";
import { StatusBadge } from "@/components/ui/status-badge";
import type { FitrahTrait } from "@/data/guides/types";
import { traitId } from "@/lib/guides/entries";
import type { Favorites } from "@/lib/guides/favorites";
import { SECTION_TINTS } from "@/lib/guides/guide";
import { getText } from "@/lib/guides/guide-text";
import { groupTraits, guidanceOf, type RootTrait, titledAspects } from "@/lib/guides/traits";
import type { GuidePage } from "@/lib/guides/use-guide-page";
import { useTexts } from "@/lib/i18n/use-texts";
import { GuideCard } from "./guide-card";
import { GuideWords, Passage, ReadingWay } from "./passage";

const TINT = SECTION_TINTS.traits;

type Props = { traits: readonly FitrahTrait[]; page: GuidePage; favorites: Favorites };

/** What is inborn in a child of this age, and how to guide it. */
export function TraitsSection({ traits, page, favorites }: Props) {
  const { language } = useTexts();
  return groupTraits(traits).map((root, index) => {
    // Built from the position of the root, not from its index here, and the open card goes by that
    // position too. Roots at positions 0 and 3 are numbered 1 and 2, yet are opened and marked by
    // 0 and 3. Built in another way, it would no longer match the marks already set.
    const id = traitId(page.phase, root.position);
    const title = getText(root.trait.trait, language);
    return (
      <ReadingWay key={id} text={title}>
        <GuideCard
          title={title}
          number={index + 1}
          tint={TINT}
          favorite={{ marked: favorites.has(id), onToggle: () => favorites.toggle(id) }}
          open={page.open.trait === root.position}
          onToggle={() => page.toggle("trait", root.position)}
        >
          <Guidance root={root} />
        </GuideCard>
      </ReadingWay>
    );
  });
}

/**
 * Runs from the general to the particular: the guidance of the root, then its titled aspects, then
 * a box for each branch with its method.
 */
function Guidance({ root: { trait, branches } }: { root: RootTrait }) {
  const { language, tx } = useTexts();
  // Without a sub-phase no badge is drawn.
  const subPhase = getText(trait.sub_phase, language);
  return (
    <>
      {subPhase && <StatusBadge title={subPhase} />}
      <Passage title={tx("TASYEER (BEGELEIDING):", "TASYEER (GUIDANCE):", "التسيير:")} tint={TINT}>
        <View style={styles.paragraphs}>
          {guidanceOf(trait, language).map((paragraph) => (
            <GuideWords key={paragraph} text={paragraph} />
          ))}
        </View>
      </Passage>
      {titledAspects(trait, language).map(({ aspect, title, text }) => (
        <Passage key={aspect} title={tx(...title)} tint={TINT}>
          <GuideWords text={text} />
        </Passage>
      ))}
      {branches.map((branch) => (
        <Passage key={branch.trait.ar} title={getText(branch.trait, language)} tint={TINT} boxed>
          <GuideWords text={getText(branch.method, language)} />
        </Passage>
      ))}
    </>
  );
}

/**
 * Wider than the gap of 4 within a passage, so that paragraphs stand apart from each other.
 */
const styles = StyleSheet.create({ paragraphs: { gap: 8 } });

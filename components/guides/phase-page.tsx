/*
 * Shows one age: a way back, its title, a row of section buttons with counts, and below them the
 * chosen section. The page state says which age and which section, and the buttons only report a
 * choice to it. The data comes in through props and is divided here, so that a section gets just
 * its own part. Only the chosen section is mounted; which card is open is therefore kept in the
 * page, where it doesn't depend on a section staying mounted.
 */
import type { RefObject } from "react";
import { type ScrollView, StyleSheet } from "react-native";
import { Card, useInk, useSurface } from "@/components/ui/card";
import { InSight } from "@/components/ui/in-sight";
import { Row } from "@/components/ui/row";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { TextLink } from "@/components/ui/text-link";
import type { Favorites } from "@/lib/guides/favorites";
import { type Guide, getNamesCount, SECTION_TINTS, SECTIONS, type Section, shownConcepts } from "@/lib/guides/guide";
import { getText } from "@/lib/guides/guide-text";
import type { Misconceptions } from "@/lib/guides/misconceptions";
import type { GuidePage } from "@/lib/guides/use-guide-page";
import type { NamesTranslations } from "@/lib/guides/use-names-translations";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import { ConceptsSection } from "./concepts-section";
import { HeartsSection } from "./hearts-section";
import { MisconceptionsSection } from "./misconceptions-section";
import { NamesSection } from "./names-section";
import { TraitsSection } from "./traits-section";

/**
 * Typed by Section, so the compiler asks for a title as soon as a section is added. The words
 * stand in the order Dutch, English, Arabic, as tx takes them.
 */
const TITLES: Record<Section, Texts> = {
  traits: ["Kenmerken", "Traits", "خصال الفطرة"],
  hearts: ["Manazil", "Manazil", "منازل القلوب"],
  names: ["Namen Allaah", "Names of Allaah", "أسماء الله"],
  concepts: ["Begrippen", "Concepts", "المفاهيم"],
  misconceptions: ["Shubuhaat", "Misconceptions", "الشبهات"],
};

type Props = {
  guide: Guide;
  page: GuidePage;
  favorites: Favorites;
  misconceptions: Misconceptions;
  translations: NamesTranslations;
  /**
   * The list that this page scrolls in belongs to the caller; it is only passed on to the back
   * row.
   */
  scroll: RefObject<ScrollView | null>;
};

/** All that belongs to one age, a section at a time. */
export function PhasePage({ guide, page, favorites, misconceptions, translations, scroll }: Props) {
  const { language, tx } = useTexts();
  // The phase is a position in the list, not an id, and has to be a valid one: its traits and
  // actions are read below without a check.
  const phase = guide.FITRAH_GUIDE.ageGroups[page.phase];
  // Found by the same position in the other guide, so both lists must run in step. NamesSection
  // can do without it and then says that there is no data.
  const names = guide.NAMES_GUIDE.ageGroups[page.phase];
  // Drawn from the whole guide, so the concepts are the same at every age.
  const concepts = shownConcepts(guide);
  // Counted for all sections, not just the chosen one, because each button shows its number. That
  // of the misconceptions follows their list as it comes in.
  const counts: Record<Section, number> = {
    traits: phase.fitrahTraits.length,
    hearts: phase.heartActions.length,
    names: getNamesCount(names),
    concepts: concepts.length,
    misconceptions: misconceptions.list.length,
  };

  return (
    <>
      <InSight scroll={scroll}>
        <Row>
          <TextLink
            // In a line that runs from the right the sign is drawn turned around, and points back there too.
            title={`❮ ${tx("Alle leeftijdsfasen", "All age phases", "جميع الفئات العمرية")}`}
            onPress={page.goBack}
          />
        </Row>
      </InSight>
      <Card tone="primary">
        <Text size="title">{getText(phase.title, language)}</Text>
        <Text strong>{getText(phase.subtitle, language)}</Text>
        <Text>{getText(phase.description, language)}</Text>
      </Card>
      <Row wrap gap={8} align="stretch" role="tablist">
        {SECTIONS.map((section) => (
          <SectionButton
            key={section}
            section={section}
            count={counts[section]}
            chosen={section === page.section}
            onPress={() => page.choose(section)}
          />
        ))}
      </Row>
      {page.section === "traits" && <TraitsSection traits={phase.fitrahTraits} page={page} favorites={favorites} />}
      {page.section === "hearts" && <HeartsSection actions={phase.heartActions} page={page} favorites={favorites} />}
      {page.section === "names" && <NamesSection names={names} page={page} translations={translations} />}
      {page.section === "concepts" && <ConceptsSection concepts={concepts} page={page} />}
      {page.section === "misconceptions" && <MisconceptionsSection misconceptions={misconceptions} page={page} />}
    </>
  );
}

type ButtonProps = { section: Section; count: number; chosen: boolean; onPress: () => void };

/**
 * Keeps no choice of its own: it is drawn as chosen only when the page says so.
 */
function SectionButton({ section, count, chosen, onPress }: ButtonProps) {
  const { tx } = useTexts();
  const tint = SECTION_TINTS[section];
  const ink = useInk(tint);
  // Only the chosen button gets the tint of its section; the others pass no tone.
  const surface = useSurface({ chosen, tone: chosen ? tint : undefined });
  // False when not chosen, which React Native skips as a style, so the hint keeps its usual
  // colour.
  const color = chosen && { color: ink };
  // The role and the selected state belong with the tablist around the buttons, and tell a screen
  // reader which section is on.
  return (
    <Tappable role="tab" aria-selected={chosen} onPress={onPress} style={[styles.button, surface]}>
      <Hint strong align="center" style={color}>
        {tx(...TITLES[section])}
      </Hint>
      <Hint align="center" style={color}>
        {count}
      </Hint>
    </Tappable>
  );
}

/**
 * At 22% no more than four fit in a row, since a fifth would bring them to 110% and wraps. Growing
 * then fills what is left of each row.
 */
const styles = StyleSheet.create({
  button: { flexGrow: 1, minWidth: "22%", paddingHorizontal: 10, paddingVertical: 8, borderRadius: 14, borderWidth: 1 },
});

/*
 * Lists the ages as cards, each with its title and three counts, and reports which one was
 * pressed. The ages come from one guide and the number of Names from another, and the two are
 * matched by position alone. Both lists must therefore keep the same order, or a card would show
 * the count of another age. What goes to onOpen is that position too, not the id of the phase;
 * PhasePage looks up its age by such a position.
 */
import { StyleSheet, View } from "react-native";
import { Card, useInk } from "@/components/ui/card";
import { Chevron } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { Hint, Text } from "@/components/ui/text";
import { Words } from "@/components/ui/words";
import type { FitrahAgeGroup } from "@/data/guides/types";
import { type Guide, getNamesCount, SECTION_TINTS, type Section } from "@/lib/guides/guide";
import { getText } from "@/lib/guides/guide-text";
import { leftToRight } from "@/lib/i18n/bidi";
import { useTexts } from "@/lib/i18n/use-texts";
import { useColors } from "@/lib/theme/theme-provider";

/** The ages of a child, each with how much there is to read. */
export const PhaseList = ({ guide, onOpen }: { guide: Guide; onOpen: (phase: number) => void }) =>
  guide.FITRAH_GUIDE.ageGroups.map((phase, index) => (
    <PhaseCard
      key={phase.id}
      phase={phase}
      names={getNamesCount(guide.NAMES_GUIDE.ageGroups[index])}
      onPress={() => onOpen(index)}
    />
  ));

/**
 * Traits and heart actions are counted from the phase itself; the Names live in the other guide,
 * so their number has to be passed in.
 */
function PhaseCard({ phase, names, onPress }: { phase: FitrahAgeGroup; names: number; onPress: () => void }) {
  const { language, tx } = useTexts();
  const colors = useColors();
  return (
    <Card onPress={onPress}>
      <Row>
        <View style={[styles.badge, { backgroundColor: colors.primary }]}>
          <Text strong tone="onPrimary" align="center" allowFontScaling={false}>
            {leftToRight(phase.id)}
          </Text>
        </View>
        <Words style={styles.words}>
          <Text strong>{getText(phase.title, language)}</Text>
          <Hint>{getText(phase.subtitle, language)}</Hint>
        </Words>
        <Chevron />
      </Row>
      <Row wrap gap={16}>
        <Count of="traits" title={`${phase.fitrahTraits.length} ${tx("kenmerken", "traits", "خصلة")}`} />
        <Count of="hearts" title={`${phase.heartActions.length} ${tx("manazil", "manazil", "منزلة")}`} />
        <Count of="names" title={`${names} ${tx("namen", "names", "اسم")}`} />
      </Row>
    </Card>
  );
}

/**
 * Takes the colour of the section it counts, the same one that the section's button has on the
 * page of an age.
 */
function Count({ of: section, title }: { of: Section; title: string }) {
  const color = useInk(SECTION_TINTS[section]);
  return (
    <Text size="small" strong style={{ color }}>
      {title}
    </Text>
  );
}

/**
 * A radius of 28 is half of 56, which makes the badge a circle. Its size is fixed, so the text in
 * it is kept from growing with the reader's font setting.
 */
const styles = StyleSheet.create({
  badge: { width: 56, height: 56, borderRadius: 28, justifyContent: "center" },
  words: { flex: 1, gap: 4 },
});

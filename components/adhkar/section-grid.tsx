/*
 * Lays out a start page for the adhkar: a card that leads to the Quran, groups of tiles built from
 * QUICK_SECTIONS, and a button for the full set of categories. A tap on a tile hands the section's
 * id up through onChoose, and the last button calls onShowAll, so the parent decides what those
 * two show. The Quran card asks no parent and goes through the router itself. No state is kept
 * here.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/ui/button";
import { Card } from "@/components/ui/card";
import { IconTile, ListRow } from "@/components/ui/list-row";
import { Row } from "@/components/ui/row";
import { ScreenScroll } from "@/components/ui/screen-scroll";
import { SectionTitle } from "@/components/ui/section-title";
import { Text } from "@/components/ui/text";
import { useTileStyle } from "@/components/ui/use-tile-style";
import { type AdhkarSection, QUICK_SECTIONS } from "@/data/adhkar/contexts";
import { useTexts } from "@/lib/i18n/use-texts";

/**
 * onChoose receives the id of a section, not its title, so the value doesn't depend on the
 * language on screen.
 */
type Props = { onChoose: (context: string) => void; onShowAll: () => void };

/** The way to the Quran and to the adhkar that people look for most. */
export function SectionGrid({ onChoose, onShowAll }: Props) {
  const { tx } = useTexts();
  // A title is a tuple of texts in the order Dutch, English, Arabic, spread into tx. Its first
  // text is also the key of the group, so two groups must not share it.
  return (
    <ScreenScroll>
      <Card tone="primary" style={styles.quran}>
        <ListRow
          glyph="auto-stories"
          title={tx("Qur'aan Kariem", "Noble Qur'aan", "القرآن الكريم")}
          hint={tx("Lees en luister naar de Qur'aan", "Read and listen to the Qur'aan", "اقرأ واستمع للقرآن الكريم")}
          onPress={() => router.navigate("/(tabs)/concepts")}
        />
      </Card>
      {QUICK_SECTIONS.map(({ title, sections }) => (
        <View key={title[0]} style={styles.group}>
          <SectionTitle title={tx(...title)} />
          <Row wrap align="stretch">
            {sections.map((section) => (
              <SectionTile key={section.id} section={section} onPress={() => onChoose(section.id)} />
            ))}
          </Row>
        </View>
      ))}
      <Button
        kind="secondary"
        glyph="apps"
        title={tx("Alle 80 categorieën bekijken", "View all 80 categories", "عرض جميع الـ 80 فئة")}
        onPress={onShowAll}
      />
    </ScreenScroll>
  );
}

function SectionTile({ section, onPress }: { section: AdhkarSection; onPress: () => void }) {
  const { tx } = useTexts();
  // TITLE_WIDTH is declared further down, which works because this line runs at render time, after
  // the whole module has been evaluated.
  const tile = useTileStyle(TITLE_WIDTH);
  return (
    <Card onPress={onPress} style={[styles.tile, tile]}>
      <Row>
        <IconTile glyph={section.icon} />
      </Row>
      <Text size="small" strong numberOfLines={2}>
        {tx(...section.title)}
      </Text>
    </Card>
  );
}

const TITLE_WIDTH = 140;

const styles = StyleSheet.create({
  quran: { paddingVertical: 8 },
  group: { gap: 12 },
  tile: { justifyContent: "flex-start", padding: 12 },
});

/*
 * Shows a full-screen index with two lists, one of surahs and one of juz, and turns a choice into
 * a page number. A tap in either list passes through one function that reports the page and then
 * closes the index. Holding a surah reports the surah itself and doesn't close anything here. Both
 * lists use the same row, which gets its number, its content and its handlers from the row built
 * around it.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { FullScreen } from "@/components/ui/full-screen";
import { IconButton } from "@/components/ui/icon-button";
import { Row } from "@/components/ui/row";
import { ScreenContainer } from "@/components/ui/screen-container";
import { Segments } from "@/components/ui/segments";
import { Tappable } from "@/components/ui/tappable";
import { Hint, Text } from "@/components/ui/text";
import { SURAH_LIST, type SurahInfo } from "@/data/quran/surahs";
import { useTexts } from "@/lib/i18n/use-texts";
import { getJuzStartPage } from "@/lib/quran/tables";
import { useColors } from "@/lib/theme/theme-provider";

/**
 * The caller owns visible: onClose only asks, and the index stays until the prop changes.
 */
type Props = {
  visible: boolean;
  onClose: () => void;
  onPage: (page: number) => void;
  /** A surah is held, to read about it. */
  onSurahHeld: (surah: SurahInfo) => void;
};

/**
 * Indexes 0 to 29 become the numbers 1 to 30.
 */
const JUZ_NUMBERS = Array.from({ length: 30 }, (_, index) => index + 1);

/** The surahs and the juz, each a tap away. */
export function QuranIndex({ visible, onClose, onPage, onSurahHeld }: Props) {
  const { tx } = useTexts();
  // Kept in this component and not in the list, so the chosen tab survives closing for as long as
  // the index stays mounted.
  const [tab, setTab] = useState<"surah" | "juz">("surah");
  const titles = { surah: tx("Soera's", "Surahs", "السور"), juz: tx("Juz'", "Juz", "الأجزاء") };
  // Both lists go through here, so a tap can't open a page and leave the index lying over it. A
  // hold bypasses it.
  const openPage = (page: number) => {
    onPage(page);
    onClose();
  };

  // The two lists carry different keys, so React builds a new one at a switch of tab; with one
  // shared list the scroll position of the surahs would carry over to the juz. Twelve rows of at
  // least 68 points make 816, about the height of a phone, so the first draw fills the screen
  // without building all the rows.
  return (
    // The back button leaves it open: it closes by its cross, or by a choice.
    <FullScreen visible={visible}>
      <ScreenContainer>
        <Row style={styles.header}>
          <Text size="title" style={styles.grow}>
            {tx("Inhoudsopgave", "Index", "فهرس السور")}
          </Text>
          <IconButton label={tx("Sluiten", "Close", "إغلاق")} glyph="close" onPress={onClose} />
        </Row>
        <View style={styles.tabs}>
          <Segments
            label={tx("Inhoudsopgave", "Index", "فهرس السور")}
            options={["surah", "juz"] as const}
            value={tab}
            onChange={setTab}
            title={(option) => titles[option]}
          />
        </View>
        {tab === "surah" ? (
          <FlatList
            key="surah"
            data={SURAH_LIST}
            keyExtractor={({ number }) => String(number)}
            renderItem={({ item }) => <SurahRow surah={item} onPage={openPage} onHeld={onSurahHeld} />}
            initialNumToRender={12}
          />
        ) : (
          <FlatList
            key="juz"
            data={JUZ_NUMBERS}
            keyExtractor={String}
            renderItem={({ item }) => <JuzRow juz={item} onPage={openPage} />}
            initialNumToRender={12}
          />
        )}
      </ScreenContainer>
    </FullScreen>
  );
}

/**
 * A tap needs the start page alone, but a hold hands over the whole record, for a text about the
 * surah.
 */
type SurahProps = { surah: SurahInfo; onPage: (page: number) => void; onHeld: (surah: SurahInfo) => void };

function SurahRow({ surah, onPage, onHeld }: SurahProps) {
  const { tx } = useTexts();
  const { number, name, englishName, startPage, numberOfAyahs, revelationType } = surah;
  // Only the exact value "Meccan" gives the first label; every other value gets the second.
  const origin = revelationType === "Meccan" ? tx("Mekk.", "Mec.", "مكية") : tx("Med.", "Med.", "مدنية");
  return (
    <IndexRow number={String(number)} onPress={() => onPage(startPage)} onLongPress={() => onHeld(surah)}>
      <View style={styles.grow}>
        <Text size="heading" lang="ar">
          {name}
        </Text>
        <Hint>{englishName}</Hint>
      </View>
      <View>
        <Text size="small" strong align="end">
          {`${tx("p.", "p.", "ص.")} ${startPage}`}
        </Text>
        <Hint align="end">{`${origin} • ${numberOfAyahs} ${tx("v.", "v.", "آ.")}`}</Hint>
      </View>
    </IndexRow>
  );
}

function JuzRow({ juz, onPage }: { juz: number; onPage: (page: number) => void }) {
  const { tx, dig } = useTexts();
  // A surah carries its start page in its record, but a juz is only a number here, so its page
  // comes from a table.
  const page = getJuzStartPage(juz);
  return (
    <IndexRow number={dig(juz)} onPress={() => onPage(page)}>
      <Text size="heading" style={styles.grow}>
        {`${tx("Juz", "Juz", "الجزء")} ${dig(juz)}`}
      </Text>
      <Text size="small" strong align="end">
        {`${tx("p.", "p.", "ص.")} ${dig(page)}`}
      </Text>
    </IndexRow>
  );
}

/**
 * The number is a string, so each kind of row decides how its digits are written. Rows of the juz
 * pass no onLongPress, as a juz has nothing to read about.
 */
type RowProps = { number: string; onPress: () => void; onLongPress?: () => void; children: React.ReactNode };

/**
 * The content sits beside the number in one row, so a child that should fill the middle has to
 * bring the grow style itself.
 */
function IndexRow({ number, onPress, onLongPress, children }: RowProps) {
  const colors = useColors();
  return (
    <Tappable onPress={onPress} onLongPress={onLongPress}>
      <Row style={[styles.row, { borderBottomColor: colors.border }]}>
        <View style={[styles.number, { backgroundColor: colors.surface, borderColor: colors.border }]}>
          <Text size="small" strong align="center">
            {number}
          </Text>
        </View>
        {children}
      </Row>
    </Tappable>
  );
}

/**
 * The zero minWidth in grow lets a long name shrink in a browser, where a flex item otherwise
 * keeps the width of its content and would push the page number out of the row. A radius of 20 on
 * a box of 40 makes the number's border a circle.
 */
const styles = StyleSheet.create({
  header: { minHeight: 56, paddingHorizontal: 16 },
  tabs: { paddingHorizontal: 16, paddingBottom: 8 },
  grow: { flex: 1, minWidth: 0 },
  row: { minHeight: 68, paddingVertical: 8, marginHorizontal: 16, borderBottomWidth: StyleSheet.hairlineWidth },
  number: { width: 40, height: 40, justifyContent: "center", borderWidth: 1, borderRadius: 20 },
});

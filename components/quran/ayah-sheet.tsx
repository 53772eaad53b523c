/*
 * Shows explanations of a verse in a sheet over the page, one tab at a time. All state lives in
 * the sheet object handed in: the tabs and the list of sources call its functions, and the new
 * tab, text and loading flag come back through the same object. The body is drawn from those
 * values alone, so a switch of tab needs no handling here beyond the call.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ReportAiContent } from "@/components/advisor/report-ai-content";
import { ArabicText } from "@/components/ui/arabic-text";
import { Card } from "@/components/ui/card";
import { ChoiceRow } from "@/components/ui/choice-row";
import { DirectionOf } from "@/components/ui/direction-of";
import { LoadingNotice } from "@/components/ui/notices";
import { Row } from "@/components/ui/row";
import { saidAloud } from "@/components/ui/said-aloud";
import { Tappable } from "@/components/ui/tappable";
import { Text, useTone } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import { linesToRead, TAFSIR_SOURCES } from "@/lib/quran/explanations";
import type { MushafAyah } from "@/lib/quran/mushaf-page";
import type { MushafTheme } from "@/lib/quran/settings";
import type { SheetTab, useAyahSheet } from "@/lib/quran/use-ayah-sheet";
import { ReaderSheet } from "./reader-sheet";

/**
 * Taken from what the hook returns, so a field changed there is checked here as well. The import
 * is of types only and adds nothing at run time.
 */
type Sheet = ReturnType<typeof useAyahSheet>;

/** Tafsir, meaning and guidance of a held verse, and what its surah is about. */
export function AyahSheet({ sheet, theme }: { sheet: Sheet; theme: MushafTheme }) {
  const { tx } = useTexts();
  const { ayah, tab, text, loading } = sheet;
  // Texts of these two tabs can be reported, under the surface "quran-surah" or "quran-hidayat".
  // The report stays away while a text is loading and when it is empty, since there would be
  // nothing to send.
  const isByAi = tab === "surah" || tab === "hidayat";
  // The verse is left out on the surah tab, which is about the whole surah, and also when the
  // sheet has no verse.
  return (
    <ReaderSheet
      title={tx("Over dit vers", "About this verse", "عن هذه الآية")}
      visible={sheet.visible}
      onClose={sheet.close}
      theme={theme}
    >
      <Tabs tab={tab} onChange={sheet.show} />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {tab === "tafsir" && <Sources sheet={sheet} />}
        {ayah && tab !== "surah" && <VerseBox ayah={ayah} />}
        {loading ? <LoadingNotice /> : <Explanation text={text} />}
        {isByAi && !loading && text !== "" && (
          <ReportAiContent content={text} surface={`quran-${tab}`} color={theme.text} />
        )}
      </ScrollView>
    </ReaderSheet>
  );
}

function Tabs({ tab, onChange }: { tab: SheetTab; onChange: (tab: SheetTab) => void }) {
  const { tx, language } = useTexts();
  const color = useTone("primary");
  // The order of these keys is the order of the tabs. In Arabic there is no translation tab:
  // spreading false adds no key, which is why the record is Partial.
  const titles: Partial<Record<SheetTab, string>> = {
    surah: tx("Soera-info", "Surah Info", "علوم السورة"),
    tafsir: tx("Tafsir", "Tafsir", "تفسير"),
    ...(language !== "ar" && { translation: tx("Vertaling", "Translation", "الترجمة") }),
    hidayat: tx("Hidaayaat", "Guidance", "هدايات"),
  };
  return (
    <Row gap={0} wrap role="tablist" style={styles.tabs}>
      {Object.entries(titles).map(([name, title]) => {
        // Inactive tabs keep a transparent border of the same width, so the titles don't shift
        // when another tab is chosen. Object.entries gives its keys as plain strings, hence the
        // cast when one is passed on.
        const isActive = name === tab;
        return (
          <Tappable
            key={name}
            role="tab"
            aria-selected={isActive}
            onPress={() => onChange(name as SheetTab)}
            style={[styles.tab, { borderColor: isActive ? color : "transparent" }]}
          >
            <Text size="small" strong={isActive} tone={isActive ? "primary" : "muted"} align="center">
              {title}
            </Text>
          </Tappable>
        );
      })}
    </Row>
  );
}

/**
 * Drawn on the tafsir tab alone. The id of a source is what the sheet stores and gets back; the
 * author's name is only its title, in Latin letters for both Dutch and English.
 */
function Sources({ sheet }: { sheet: Sheet }) {
  const { tx } = useTexts();
  return (
    <ChoiceRow
      label={tx("Tafsir", "Tafsir", "تفسير")}
      options={TAFSIR_SOURCES.map(({ id, author }) => ({
        value: id,
        title: tx(author.latin, author.latin, author.arabic),
      }))}
      value={sheet.source}
      onChange={sheet.showTafsirOf}
      solid
    />
  );
}

function VerseBox({ ayah: { text, surahName, numberInSurah } }: { ayah: MushafAyah }) {
  // An empty text falls back to the place of the verse, which is why this is || and not ??. With
  // surahName "Al-Fatiha", number 2 and no text it reads "❖ Al-Fatiha : 2 ❖".
  const verse = `❖ ${text || `${surahName} : ${numberInSurah}`} ❖`;
  return (
    <Card>
      <ArabicText style={{ textAlign: "center" }}>{verse}</ArabicText>
    </Card>
  );
}

/** Runs as its own letters do: the commentaries are in Arabic for every reader. */
const Explanation = ({ text }: { text: string }) => (
  <DirectionOf text={text}>
    <View {...saidAloud} style={styles.explanation}>
      {linesToRead(text).map((line, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a text have their place alone
        <Text key={place}>{line}</Text>
      ))}
    </View>
  </DirectionOf>
);

/**
 * The body both grows and shrinks, so it takes the room left between the tabs and the close
 * button, and a long commentary scrolls inside it instead of pushing that button out.
 */
const styles = StyleSheet.create({
  tabs: { justifyContent: "space-between" },
  tab: { flexGrow: 1, paddingHorizontal: 6, borderBottomWidth: 2 },
  body: { flexGrow: 1, flexShrink: 1 },
  content: { gap: 12, paddingBottom: 4 },
  explanation: { gap: 4 },
});

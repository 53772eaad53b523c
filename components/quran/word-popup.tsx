/*
 * Shows the sheet for a tapped word: the word itself with its meaning and pronunciation, and under
 * it the grammatical analysis. The state comes from useWordPopup and is only read here. The word
 * can be on screen while its analysis is still loading, and the two halves are drawn apart for
 * that reason. The analysis goes down from Grammar to one Segment for each part of the word.
 */
import { ActivityIndicator, ScrollView, StyleSheet, View } from "react-native";
import { ArabicText } from "@/components/ui/arabic-text";
import { saidAloud } from "@/components/ui/said-aloud";
import { Hint, Text, useTone } from "@/components/ui/text";
import { OwnDirection } from "@/components/ui/use-direction";
import { MORPH_LABELS } from "@/data/quran/grammar";
import { useTexts } from "@/lib/i18n/use-texts";
import type { SegmentAnalysis, WordAnalysis } from "@/lib/quran/morphology";
import type { MushafWord } from "@/lib/quran/mushaf-page";
import type { MushafTheme } from "@/lib/quran/settings";
import { findSurah } from "@/lib/quran/tables";
import type { useWordPopup } from "@/lib/quran/use-word-popup";
import { parseVerseKey } from "@/lib/quran/verses";
import { ReaderSheet } from "./reader-sheet";

const CORPUS_ADDRESS = "https://corpus.quran.com";

/**
 * Leaves out what is false, undefined or empty before joining, so a missing root gives the lemma
 * alone, without a loose bullet. With nothing left the result is an empty string.
 */
const joined = (parts: (string | false | undefined)[]) => parts.filter(Boolean).join("  •  ");

type Props = { popup: ReturnType<typeof useWordPopup>; theme: MushafTheme };

/** What a tapped word means, how it is said, and its grammar. */
export function WordPopup({ popup, theme }: Props) {
  const { tx, language } = useTexts();
  // The grammar is left out when there is no analysis, nothing is loading and the language is not
  // Arabic. An Arabic reader does get the block then, with the sentence that no analysis is
  // available.
  const { visible, word, analysis, loading, close } = popup;
  return (
    <ReaderSheet
      title={tx("Over dit woord", "About this word", "عن هذه الكلمة")}
      visible={visible}
      onClose={close}
      onBack={close}
      theme={theme}
    >
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {word && <Word word={word} />}
        {(language === "ar" || loading || analysis) && <Grammar analysis={analysis} loading={loading} />}
      </ScrollView>
    </ReaderSheet>
  );
}

/**
 * Translations are shown in English alone, and the transliteration in every language but Arabic,
 * which is why its Arabic label can stay empty.
 */
function Word({ word }: { word: MushafWord }) {
  const { tx, language, dig } = useTexts();
  const { surah, ayah } = parseVerseKey(word.verse_key);
  // Becomes false or undefined for a verse number below 1 or a surah that is not found, and the
  // line with the place is then skipped. The key "1:2" gives the name of surah 1 with verse 2.
  const name = ayah > 0 && findSurah(surah)?.name;
  return (
    <>
      <ArabicText style={styles.word}>{word.text_uthmani}</ArabicText>
      {language === "en" && word.translation && <Field label="Meaning" value={word.translation} />}
      {language !== "ar" && word.transliteration && (
        <Field label={tx("Uitspraak", "Pronunciation", "")} value={word.transliteration} />
      )}
      {name && <Text tone="muted" align="center">{`${name} : ${dig(ayah)}`}</Text>}
    </>
  );
}

const Field = ({ label, value }: { label: string; value: string }) => (
  <View>
    <Hint>{label}</Hint>
    <Text size="heading">{value}</Text>
  </View>
);

/** In Arabic for every reader, as the grammarians name it. */
function Grammar({ analysis, loading }: { analysis: WordAnalysis | null; loading: boolean }) {
  // An analysis goes before the loading state: the spinner shows only while there is nothing to
  // read yet, and the sentence of absence only once loading is over.
  const spinner = useTone("primary");
  return (
    <OwnDirection value>
      <View style={styles.grammar} {...saidAloud}>
        <Text size="heading">التحليل الصرفي</Text>
        {analysis ? (
          <Analysis analysis={analysis} />
        ) : loading ? (
          <ActivityIndicator color={spinner} />
        ) : (
          <Text tone="muted">لا يتوفر تحليل صرفي لهذه الكلمة حاليًا</Text>
        )}
      </View>
    </OwnDirection>
  );
}

/**
 * Root and lemma share one line, each with its own label. A word that has just one of them shows
 * that one, and a word with neither, such as a particle, gets no line.
 */
function Analysis({ analysis: { segments, root, lemma } }: { analysis: WordAnalysis }) {
  const origin = joined([root && `${MORPH_LABELS.root}: ${root}`, lemma && `${MORPH_LABELS.lemma}: ${lemma}`]);
  return (
    <>
      {segments.map((segment, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a word can hold the same part twice
        <Segment key={place} segment={segment} />
      ))}
      {origin && <ArabicText style={styles.letters}>{origin}</ArabicText>}
      <Hint>{`المصدر: ${CORPUS_ADDRESS}`}</Hint>
    </>
  );
}

/**
 * The details keep the order in which they come, and the form of the verb closes the line when
 * there is one.
 */
function Segment({ segment: { form, kind, details, verbForm } }: { segment: SegmentAnalysis }) {
  const name = `${form} — ${kind}`;
  const more = joined([...details, verbForm && `${MORPH_LABELS.verbForm}: ${verbForm}`]);
  return (
    <View>
      <ArabicText style={styles.letters}>{name}</ArabicText>
      {more && <Hint>{more}</Hint>}
    </View>
  );
}

/**
 * The body may shrink, so that a long analysis scrolls inside the sheet. The line heights are
 * nearly twice the letter sizes, 76 for 40, to leave room for the vowel marks above and below.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1 },
  content: { gap: 16, paddingBottom: 4 },
  word: { fontSize: 40, lineHeight: 76, textAlign: "center" },
  grammar: { gap: 10 },
  letters: { fontSize: 17, lineHeight: 32 },
});

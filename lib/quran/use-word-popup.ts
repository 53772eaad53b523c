/*
 * Shows a tapped word at once and adds its grammar when the surah's morphology file is there.
 * Files are kept per surah for as long as the hook lives, so further words of that surah need no
 * new loading.
 */
import { useRef, useState } from "react";
import { analyzeWord, type MorphologyFile, type WordAnalysis } from "./morphology";
import { loadMorphologyForSurah } from "./morphology-files";
import type { MushafWord } from "./mushaf-page";
import { parseVerseKey } from "./verses";

/** A tapped word and its grammar, which comes a little later. */
export function useWordPopup() {
  const [visible, setVisible] = useState(false);
  const [word, setWord] = useState<MushafWord | null>(null);
  const [analysis, setAnalysis] = useState<WordAnalysis | null>(null);
  const [loading, setLoading] = useState(false);
  // Only the word tapped last may change what is shown.
  const taps = useRef(0);
  const files = useRef(new Map<number, MorphologyFile>());

  async function loadFile(surah: number) {
    const present = files.current.get(surah);
    if (present) return present;
    const loaded = await loadMorphologyForSurah(surah);
    // A load without a result isn't kept, so the next tap tries again.
    if (loaded) files.current.set(surah, loaded);
    return loaded;
  }

  async function open(tapped: MushafWord) {
    const tap = ++taps.current;
    const { surah, ayah } = parseVerseKey(tapped.verse_key);
    // An unreadable key gives NaN, which fails these comparisons; the word is then shown without
    // grammar.
    const hasPlace = surah > 0 && ayah > 0 && tapped.position !== undefined;
    setWord(tapped);
    setVisible(true);
    setAnalysis(null);
    setLoading(hasPlace);
    if (!hasPlace) return;

    const file = await loadFile(surah);
    if (tap !== taps.current) return;
    // For verse "2:255" and position 3, the file of surah 2 is read at "255:3".
    const segments = file?.[`${ayah}:${tapped.position}`];
    setAnalysis(segments ? analyzeWord(segments) : null);
    setLoading(false);
  }

  return { visible, word, analysis, loading, open, close: () => setVisible(false) };
}

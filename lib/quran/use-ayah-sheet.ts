/*
 * Keeps the state of the sheet that explains a verse or a surah. Opening it, pressing a tab and
 * choosing a tafsir all end in `load`, which empties the text, asks the matching source and shows
 * either the answer or a message in its place. Requests are numbered, so answers may arrive in any
 * order.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { SurahInfo } from "@/data/quran/surahs";
import type { Texts } from "@/lib/i18n/tx";
import { useTexts } from "@/lib/i18n/use-texts";
import {
  fetchAyahTranslation,
  fetchHidayat,
  fetchSurahInfo,
  fetchTafsir,
  TAFSIR_SOURCES,
  type TafsirId,
} from "./explanations";
import type { MushafAyah } from "./mushaf-page";

export type SheetTab = "surah" | "tafsir" | "translation" | "hidayat";

const NOTHING: Record<SheetTab, Texts> = {
  surah: ["Geen informatie beschikbaar", "No info available", "لا توجد معلومات متاحة"],
  tafsir: ["Geen tafsir beschikbaar", "No tafsir available", "لا يوجد تفسير متاح"],
  translation: ["Geen vertaling beschikbaar", "No translation available", "لا توجد ترجمة متاحة"],
  hidayat: ["Geen hidaayaat beschikbaar", "No guidance available", "لا توجد هدايات متاحة"],
};
const FAILED: Texts = ["Fout bij laden", "Error loading", "خطأ في التحميل"];
const TOO_LATE: Texts = ["Timeout - probeer opnieuw", "Timeout - try again", "انتهت المهلة - حاول مرة أخرى"];

/** What is known of a verse and its surah. Nothing is kept: each tab asks anew when it is pressed. */
export function useAyahSheet() {
  const { language, tx } = useTexts();
  const [visible, setVisible] = useState(false);
  const [ayah, setAyah] = useState<MushafAyah | null>(null);
  const [tab, setTab] = useState<SheetTab>("tafsir");
  const [source, setSource] = useState<TafsirId>(TAFSIR_SOURCES[0].id);
  const [text, setText] = useState("");
  const [loading, setLoading] = useState(false);
  // Only the latest request may change what is shown.
  const requests = useRef(0);

  const ask = (about: MushafAyah, from: SheetTab, by: TafsirId) => {
    if (from === "surah") return fetchSurahInfo(about.surahNumber, language);
    if (from === "translation") return fetchAyahTranslation(about, language);
    return from === "hidayat" ? fetchHidayat(about, language) : fetchTafsir(about, by);
  };

  // Without `by`, the tafsir chosen last is kept, also while other tabs are shown.
  async function load(about: MushafAyah, from: SheetTab, by = source) {
    const request = ++requests.current;
    setTab(from);
    setSource(by);
    setText("");
    setLoading(true);
    // A rejection becomes text here as well, so the loading state still ends. An empty answer
    // counts as nothing found, and a translation that times out gets the general message.
    const answer = await ask(about, from, by).then(
      (found) => found || tx(...NOTHING[from]),
      (error) => tx(...(isTimeout(error) && from !== "translation" ? TOO_LATE : FAILED)),
    );
    // If tafsir is request 1 and translation request 2, the answer to 1 is dropped. Otherwise it
    // would appear under the wrong tab and end the loading too early.
    if (request !== requests.current) return;
    setText(answer);
    setLoading(false);
  }

  function open(about: MushafAyah, from: SheetTab, by?: TafsirId) {
    setAyah(about);
    setVisible(true);
    load(about, from, by);
  }

  // There is no translation into Arabic, so its tab goes when the language changes.
  const leaveTranslation = useEffectEvent(() => {
    // This also runs when the sheet first mounts in Arabic, where the initial tab makes it do
    // nothing.
    if (tab !== "translation") return;
    if (ayah) load(ayah, "tafsir");
    else setTab("tafsir");
  });
  useEffect(() => {
    if (language === "ar") leaveTranslation();
  }, [language]);

  return {
    visible,
    ayah,
    tab,
    source,
    text,
    loading,
    // Opening a verse goes back to the first tafsir source, whichever was chosen before.
    openAyah: (about: MushafAyah) => open(about, "tafsir", TAFSIR_SOURCES[0].id),
    openSurah: ({ number, name }: SurahInfo) =>
      open({ number: 0, numberInSurah: 1, text: "", surahNumber: number, surahName: name }, "surah"),
    show: (from: SheetTab) => ayah && load(ayah, from),
    showTafsirOf: (by: TafsirId) => ayah && load(ayah, "tafsir", by),
    // Only hides the sheet. A running request still finishes and fills the hidden state, which the
    // next `open` clears.
    close: () => setVisible(false),
  };
}

const isTimeout = (error: unknown) => error instanceof Error && error.message === "timeout";

/*
 * Shows the mushaf as a strip of pages, with a toolbar, an index, settings and popups around it.
 * The current page lives in usePageTurning, and the index, the recitation, the automatic turning
 * and the last-page hook all move it through the same goToPage. Pages are loaded around it by
 * usePages and drawn slot by slot, and what a page's web view reports comes back through respond.
 * An open dialog holds back whatever would turn the page by itself.
 */
import { useIsFocused } from "expo-router";
import { StatusBar } from "expo-status-bar";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { AyahSheet } from "@/components/quran/ayah-sheet";
import { FailedPage, LoadingPage, MushafPageView, TextPage } from "@/components/quran/page-slot";
import { QuranIndex } from "@/components/quran/quran-index";
import { ReaderSettings } from "@/components/quran/reader-settings";
import { ReaderToolbar } from "@/components/quran/reader-toolbar";
import { SectionBadge } from "@/components/quran/section-badge";
import { WordPopup } from "@/components/quran/word-popup";
import { ScreenContainer } from "@/components/ui/screen-container";
import { useInView } from "@/lib/async/use-in-view";
import { useDialog } from "@/lib/dialogs/use-dialog";
import { useTexts } from "@/lib/i18n/use-texts";
import type { MushafPageBundle } from "@/lib/quran/mushaf-page";
import { readGesture } from "@/lib/quran/page-messages";
import { indexToPage } from "@/lib/quran/paging";
import { chromeOf, MUSHAF_THEMES, type MushafSettings, mushafSettings } from "@/lib/quran/settings";
import { useAutoTurn } from "@/lib/quran/use-auto-turn";
import { useAyahSheet } from "@/lib/quran/use-ayah-sheet";
import { useLastPage } from "@/lib/quran/use-last-page";
import { usePageTurning } from "@/lib/quran/use-page-turning";
import { usePageViews } from "@/lib/quran/use-page-views";
import { usePages } from "@/lib/quran/use-pages";
import { useRecitation } from "@/lib/quran/use-recitation";
import { useWordPopup } from "@/lib/quran/use-word-popup";
import { usePreferences } from "@/lib/store/preferences";
import { holdAwake } from "@/platform/keep-awake";
import { allowTurning } from "@/platform/orientation";
import { PageStrip } from "@/platform/page-strip";
import { wasSecondTap } from "@/platform/second-tap";

/** The mushaf. Its look is known before its first page is drawn. */
export default function QuranScreen() {
  // Until the preferences are read there are no settings, and an empty view stands in, so Reader
  // can count on having them from its first render.
  const settings = usePreferences(mushafSettings);
  return settings ? <Reader settings={settings} /> : <View />;
}

function Reader({ settings }: { settings: MushafSettings }) {
  const { language } = useTexts();
  const theme = MUSHAF_THEMES[settings.theme];
  const chrome = chromeOf(theme);
  const [showsToolbar, setShowsToolbar] = useState(true);
  const index = useDialog();
  const options = useDialog();
  const sheet = useAyahSheet();
  const popup = useWordPopup();
  // Any one of the four being open counts: it stops the recitation from moving the page, the
  // automatic turning, and the strip from taking keys.
  const isDialogOpen = index.visible || options.visible || sheet.visible || popup.visible;

  const turning = usePageTurning(settings.twoPageLandscape);
  const { page, goToPage } = turning;
  const pages = usePages(page);
  useLastPage(page, goToPage);
  const recitation = useRecitation({
    page: () => page,
    ayahsOf: (number) => pages.bundleOf(number)?.ayahs,
    // The page follows the recitation only when the reader is not busy with something else. If a
    // sheet is open on page 50 when the recitation asks for 51, the reader stays on 50 and the
    // sound is left alone.
    follow(number) {
      if (!isDialogOpen && !turning.isDragging()) goToPage(number);
    },
  });
  const views = usePageViews(recitation.verse);

  const isInView = useInView();
  const isReading = isInView && !isDialogOpen;
  const autoTurn = useAutoTurn({
    seconds: settings.autoTurnSec,
    isActive: isReading,
    page,
    isTwoPage: turning.isTwoPage,
    // Handed over as a function, so that dragging can be asked about at the moment of turning and
    // not as it was at the last render.
    isReaderFree: () => !recitation.isPlaying && !turning.isDragging(),
    goToPage,
  });
  // One reason is enough to keep the screen on, but only in view: with keepAwake off and no
  // automatic turning, a playing recitation still does it. An open dialog does not end it, unlike
  // isReading.
  useScreenHolds(isInView && (settings.keepAwake || autoTurn.isOn || recitation.isPlaying));

  // Turns a message from a page's web view into an action. The order matters: an ayah opens its
  // sheet before the check for a second tap, so that check can't hold it back, while taps on the
  // page or a word are dropped by it. A message that yields no gesture does nothing.
  function respond(message: string, bundle: MushafPageBundle) {
    const gesture = readGesture(message, bundle, language);
    if (gesture?.on === "ayah") sheet.openAyah(gesture.ayah);
    // Such as that of a finger which has chosen a surah.
    if (wasSecondTap()) return;
    if (gesture?.on === "page") setShowsToolbar((shows) => !shows);
    if (gesture?.on === "word") popup.open(gesture.word);
  }

  function changeSettings(changes: Partial<MushafSettings>) {
    // Hiding the listening controls takes the recitation out of the toolbar, so it is stopped
    // first; otherwise it would play on with no button there to end it.
    if (changes.hideListen) recitation.stop();
    mushafSettings.change(changes);
  }

  // Draws one slot of the strip, whose index is first turned into a page number. Without a bundle
  // it shows loading, or a retry once the page is among the failed ones. A bundle without words is
  // drawn as plain text from its ayahs; one with words gets a web view, registered under its page
  // number.
  function renderPageSlot(slot: number) {
    const number = indexToPage(slot);
    const bundle = pages.pages.get(number);
    const look = { theme, fontSize: settings.fontSize };
    if (!bundle) {
      if (!pages.failed.has(number)) return <LoadingPage theme={theme} />;
      const isLoading = pages.loading.has(number);
      return <FailedPage theme={theme} isLoading={isLoading} onRetry={() => pages.request(number)} />;
    }
    if (bundle.words.length === 0) return <TextPage {...look} ayahs={bundle.ayahs} onAyahHeld={sheet.openAyah} />;
    return (
      <MushafPageView
        {...look}
        page={number}
        bundle={bundle}
        onMessage={(message) => respond(message, bundle)}
        onReady={() => views.onReady(number)}
        webViewRef={(view) => views.register(number, view)}
      />
    );
  }

  return (
    <ScreenContainer style={{ backgroundColor: theme.background }}>
      {isInView && <StatusBar style={theme.isDark ? "light" : "dark"} />}
      {showsToolbar && (
        <ReaderToolbar
          page={page}
          color={chrome.toolbar}
          recitation={settings.hideListen ? undefined : recitation}
          onIndex={index.open}
          onSettings={options.open}
        />
      )}
      <View style={{ flex: 1 }} onLayout={turning.onLayout}>
        <PageStrip {...turning.strip} takesKeys={isReading} renderSlot={renderPageSlot} />
      </View>
      {turning.badge.page !== null && (
        <SectionBadge page={turning.badge.page} opacity={turning.badge.opacity} isDark={theme.isDark} />
      )}
      <QuranIndex visible={index.visible} onClose={index.close} onPage={goToPage} onSurahHeld={sheet.openSurah} />
      <ReaderSettings
        visible={options.visible}
        onClose={options.close}
        settings={settings}
        onChange={changeSettings}
        autoTurn={autoTurn.isOn}
        onAutoTurn={autoTurn.set}
      />
      <AyahSheet sheet={sheet} theme={theme} />
      <WordPopup popup={popup} theme={theme} />
    </ScreenContainer>
  );
}

/** While the reader is in front the phone may be turned, and its screen stays on when that is wanted. */
function useScreenHolds(staysOn: boolean) {
  const isFocused = useIsFocused();
  // What allowTurning and holdAwake return goes to React as the effect's cleanup, to be run when
  // the condition changes or the screen unmounts.
  useEffect(() => (isFocused ? allowTurning() : undefined), [isFocused]);
  useEffect(() => (staysOn ? holdAwake("mushaf") : undefined), [staysOn]);
}

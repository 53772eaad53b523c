/*
 * Draws what can stand in the place of one mushaf page: the printed page as an embedded document,
 * its verses as plain text, a loading notice or a failure with a retry button. None of these loads
 * anything or picks between the others; the caller chooses one and passes in the data and
 * callbacks. The printed page reports touches as string messages, whereas the plain text calls
 * back with the verse itself. The last two share one centred layout.
 */
import type { ReactNode } from "react";
import { ActivityIndicator, type GestureResponderEvent, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ArabicText } from "@/components/ui/arabic-text";
import { Button } from "@/components/ui/button";
import { Text } from "@/components/ui/text";
import { useTexts } from "@/lib/i18n/use-texts";
import type { MushafAyah, MushafPageBundle } from "@/lib/quran/mushaf-page";
import { generateMushafHTML } from "@/lib/quran/page-document";
import { chromeOf, type MushafTheme } from "@/lib/quran/settings";
import { getSajdasForPage } from "@/lib/quran/tables";
import { verseSign } from "@/lib/quran/verses";
import { EmbeddedPage, type PageHandle } from "@/platform/embedded-page";

/**
 * The part of the reader's settings that both the printed page and the plain text need.
 */
type Look = { theme: MushafTheme; fontSize: number };

/**
 * The ref is a callback that also accepts null, which React passes when the view goes away, so the
 * holder can drop its handle.
 */
type PageProps = Look & {
  page: number;
  bundle: MushafPageBundle;
  onMessage: (message: string) => void;
  onReady: () => void;
  webViewRef: (view: PageHandle | null) => void;
};

/** A page as it is printed. Its document is built again only when the page or its look changes. */
export function MushafPageView({ page, bundle, theme, fontSize, onMessage, onReady, webViewRef }: PageProps) {
  const { tx, dig } = useTexts();
  // Words and font come from the bundle but the sajdas are looked up by page number, so both props
  // must belong to the same page.
  const html = generateMushafHTML({
    page,
    words: bundle.words,
    nightMode: theme.isDark,
    fontSize,
    bgColor: theme.background,
    textColor: theme.text,
    sajdas: getSajdasForPage(page),
    fontUri: bundle.fontUri,
  });
  // The frame gets the same background as the document inside it, so no other colour shows around
  // the page.
  return (
    <EmbeddedPage
      html={html}
      title={`${tx("Pagina", "Page", "صفحة")} ${dig(page)}`}
      background={theme.background}
      onMessage={onMessage}
      onReady={onReady}
      ref={webViewRef}
    />
  );
}

const withSign = ({ text, numberInSurah }: MushafAyah) => `${text} ${verseSign(numberInSurah)} `;

/** Keys and screen readers press without a place, and can't hold. */
const isTap = ({ nativeEvent }: GestureResponderEvent) =>
  "detail" in nativeEvent ? nativeEvent.detail !== 0 : nativeEvent.pageX !== undefined;

/**
 * The callback receives the whole verse, so the caller need not look it up by number.
 */
type TextPageProps = Look & { ayahs: MushafAyah[]; onAyahHeld: (ayah: MushafAyah) => void };

/** The verses alone, for when the page's own letters can't be had. */
export function TextPage({ ayahs, theme, fontSize, onAyahHeld }: TextPageProps) {
  // The bottom inset is added to the padding so that the last verse can be scrolled clear of the
  // system bar.
  const { bottom } = useSafeAreaInsets();
  // The line height follows the letter size: 30 gives lines of 66.
  const letters = { color: theme.text, fontSize, lineHeight: fontSize * 2.2 };
  // A plain tap does nothing here. A click by mouse or finger has a detail of 1 or more, so isTap
  // is true and the right side of || is skipped; a click from the keyboard has detail 0 and opens
  // the verse just as a hold does. The key joins surah and verse because one page can hold verse 1
  // of several surahs.
  return (
    <ScrollView style={styles.text} contentContainerStyle={{ padding: 12, paddingBottom: bottom + 20 }}>
      <View style={[styles.frame, { borderColor: chromeOf(theme).frame }]}>
        {ayahs.map((ayah) => (
          // In a browser a text alone can't be held.
          <Pressable
            key={`${ayah.surahNumber}:${ayah.numberInSurah}`}
            role="button"
            onLongPress={() => onAyahHeld(ayah)}
            onPress={(event) => isTap(event) || onAyahHeld(ayah)}
          >
            <ArabicText style={[styles.ayah, letters]}>{withSign(ayah)}</ArabicText>
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

export function LoadingPage({ theme }: { theme: MushafTheme }) {
  const { tx } = useTexts();
  return (
    <MissingPage theme={theme} text={tx("Pagina laden...", "Loading page...", "جاري تحميل الصفحة...")}>
      <ActivityIndicator size="large" color={chromeOf(theme).spinner} />
    </MissingPage>
  );
}

/**
 * isLoading means here that another attempt is under way after the failure.
 */
type FailedProps = { theme: MushafTheme; isLoading: boolean; onRetry: () => void };

/**
 * The spinner takes the place of the button during an attempt, so a second retry can't be pressed
 * until the first has ended.
 */
export function FailedPage({ theme, isLoading, onRetry }: FailedProps) {
  const { tx } = useTexts();
  const { spinner, toolbar } = chromeOf(theme);
  return (
    <MissingPage theme={theme} text={tx("Laden mislukt", "Failed to load", "تعذر تحميل الصفحة")}>
      {isLoading ? (
        <ActivityIndicator color={spinner} />
      ) : (
        <Button
          title={tx("Opnieuw proberen", "Retry", "إعادة المحاولة")}
          onPress={onRetry}
          style={{ backgroundColor: toolbar, borderColor: toolbar }}
        />
      )}
    </MissingPage>
  );
}

/**
 * Sets the text in the page's own colour, since the theme of the mushaf can differ from that of
 * the app.
 */
const MissingPage = ({ theme, text, children }: { theme: MushafTheme; text: string; children: ReactNode }) => (
  <View style={styles.missing}>
    <Text align="center" style={{ color: theme.text }}>
      {text}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  // In a browser a drag to the side belongs to the pages, not to the text.
  text: { flex: 1, touchAction: "pan-y" } as object,
  frame: { padding: 12, borderWidth: 1, borderRadius: 6 },
  // Its direction is where a phone begins the last line.
  ayah: { textAlign: "justify", direction: "rtl" },
  missing: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
});

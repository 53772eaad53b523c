/*
 * Tests the sheet of a verse and the popup of a word through their real hooks, against a local
 * server. Reader puts a button in place of each gesture, openReader mounts it for an account in a
 * chosen language, and the tests press and then read the screen. The server's controls and the
 * phone's offline switch let a test delay, fail or cut off answers.
 */
import { screen } from "@testing-library/react-native";
import { Button } from "@/components/ui/button";
import { useI18n } from "@/lib/i18n/i18n-provider";
import type { MushafAyah, MushafWord } from "@/lib/quran/mushaf-page";
import { MUSHAF_THEMES } from "@/lib/quran/settings";
import { findSurah } from "@/lib/quran/tables";
import { useAyahSheet } from "@/lib/quran/use-ayah-sheet";
import { useWordPopup } from "@/lib/quran/use-word-popup";
import { startLocalServer } from "@/server/testing";
import { openScreen, press, settle, stopTimers } from "@/tests/screen";
import { AyahSheet } from "./ayah-sheet";
import { WordPopup } from "./word-popup";

/**
 * The numbers agree with each other: the first surah has 7 verses, so verse 255 of the second is 7
 * + 255 = 262 in the whole Quran.
 */
const THRONE: MushafAyah = { number: 262, numberInSurah: 255, text: "ٱللَّهُ", surahNumber: 2, surahName: "البقرة" };

/**
 * The extra fields are spread last, so they win over the defaults. Without them a word has neither
 * translation nor transliteration.
 */
const wordOf = (verse_key: string, position: number, more: Partial<MushafWord> = {}): MushafWord => ({
  code_v1: "",
  text_uthmani: "كلمة",
  line_number: 1,
  char_type_name: "word",
  verse_key,
  position,
  ...more,
});

/** The reader's places to hold and tap, as buttons. */
function Reader() {
  const sheet = useAyahSheet();
  const popup = useWordPopup();
  const { setLanguage } = useI18n();
  // The keys become the titles of the buttons, such as "Tap praise", and the tests find them by
  // that text.
  const words = {
    praise: wordOf("1:2", 1, { translation: "All praise", transliteration: "al-ḥamdu" }),
    "a word of a long surah": wordOf("2:2", 1, { transliteration: "dhālika" }),
    "an Arabic word": wordOf("2:2", 2),
  };
  return (
    <>
      <Button title="Hold the verse" onPress={() => sheet.openAyah(THRONE)} />
      <Button title="Hold the surah" onPress={() => sheet.openSurah(findSurah(19)!)} />
      {Object.entries(words).map(([title, word]) => (
        <Button key={title} title={`Tap ${title}`} onPress={() => popup.open(word)} />
      ))}
      <Button title="Go on in Arabic" onPress={() => setLanguage("ar")} />
      <AyahSheet sheet={sheet} theme={MUSHAF_THEMES.white} />
      <WordPopup popup={popup} theme={MUSHAF_THEMES.dark} />
    </>
  );
}

/**
 * The default is evaluated at each call, so a test that passes no server gets one of its own, and
 * a held or failing route does not leak into the next test.
 */
const openReader = (language: "nl" | "en" | "ar", server = startLocalServer()) =>
  server.then((server) => openScreen(<Reader />, { account: "mother@veltari.test", language, server }));

test("a held verse shows its tafsir, then its meaning without marks of footnotes, and guidance without ornaments", async () => {
  await openReader("en");
  await press("Hold the verse");
  expect(screen.getByText(/تفسير السعدي للآية ٢٥٥/)).toBeOnTheScreen();
  await press("Ibn Kathir", "radio");
  expect(screen.getByText(/تفسير ابن كثير للآية ٢٥٥/)).toBeOnTheScreen();
  await press("Translation", "tab");
  expect(screen.getByText(/^Allah - there is no deity .* the Most High, the Most Great\.?$/)).toBeOnTheScreen();
  expect(screen.queryByText(/AI-generated/)).toBeNull();
  await press("Guidance", "tab");
  expect(screen.getByText("Choose one thing to do with it today.")).toBeOnTheScreen();
  expect(screen.getByText(/AI-generated/)).toBeOnTheScreen();

  // Whatever was open last, a held verse begins with the first tafsir.
  await press("Hold the verse");
  // The sheet was left on Guidance, and before that on Ibn Kathir. Holding a verse again must
  // reset both the tab and the chosen tafsir.
  expect(screen.getByText(/تفسير السعدي/)).toBeOnTheScreen();
});

test("a late answer never takes the place of a later one", async () => {
  const phone = await openReader("en");
  // Holding the route returns the function that lets its answer go. It must be held before the tab
  // is pressed, or the answer could arrive at once.
  const letGuidanceGo = phone.server.controls.hold("/api/quran/hidayat");
  await press("Hold the verse");
  await press("Guidance", "tab");
  expect(screen.getByText("Loading...")).toBeOnTheScreen();
  await press("Tafsir", "tab");
  letGuidanceGo();
  // Gives the released answer time to land. Without this the checks below could pass merely
  // because the guidance had not come in yet.
  await settle();
  expect(screen.getByText(/تفسير السعدي/)).toBeOnTheScreen();
  expect(screen.queryByText(/one thing/)).toBeNull();
});

test("says in the user's language what went wrong", async () => {
  const phone = await openReader("nl");
  // Only this route fails here, while the server still answers the others. Going offline, further
  // on, cuts the phone off altogether, which gives another message.
  phone.server.controls.fail("/api/quran/surah-info");
  await press("Hold the surah");
  expect(screen.getByText("Geen informatie beschikbaar")).toBeOnTheScreen();
  phone.offline = true;
  await press("Tafsir", "tab");
  // A surah opens its tafsir at verse 1, and this heading stands even when the text under it could
  // not be loaded.
  expect(screen.getByText("❖ مريم : 1 ❖")).toBeOnTheScreen();
  expect(screen.getByText("Fout bij laden")).toBeOnTheScreen();

  phone.offline = false;
  // The function that would release the answer is not kept, so this request stays open until the
  // app itself gives up.
  phone.server.controls.hold("/api/quran/hidayat");
  // The clock has to be stopped before the press: the request's time limit must start on the
  // timers that the test moves on by 61 seconds.
  stopTimers();
  await press("Hidaayaat", "tab");
  await jest.advanceTimersByTimeAsync(61_000);
  await settle();
  expect(screen.getByText("Timeout - probeer opnieuw")).toBeOnTheScreen();
  expect(screen.getByText(/Door AI gegenereerd/)).toBeOnTheScreen();
});

test("a tapped word shows what it means, how it is said and its grammar", async () => {
  const phone = await openReader("en");
  await press("Tap praise");
  for (const text of ["All praise", "al-ḥamdu", "حَمۡدُ — اسم", "الجذر: حمد  •  الصيغة: حَمۡد", "الفاتحة : 2"]) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // Nobody has analysed the second surah yet: only who reads Arabic is told.
  await press("Tap a word of a long surah");
  expect(screen.getByText("dhālika")).toBeOnTheScreen();
  expect(screen.queryByText("التحليل الصرفي")).toBeNull();

  // The file of the first surah is there for good.
  phone.offline = true;
  // The first tap has already fetched the analysis, so the second must find it without a
  // connection.
  await press("Tap praise");
  expect(screen.getByText("حَمۡدُ — اسم")).toBeOnTheScreen();
});

test("in Arabic there is no translation, and every word has something to say on its grammar", async () => {
  await openReader("nl");
  await press("Hold the verse");
  await press("Vertaling", "tab");
  // The language changes while the translation is open. That tab does not exist in Arabic, so the
  // sheet has to fall back to the tafsir, with three tabs left.
  await press("Go on in Arabic");
  expect(screen.getByText(/تفسير السعدي/)).toBeOnTheScreen();
  expect(screen.getAllByRole("tab")).toHaveLength(3);
  await press("Tap an Arabic word");
  expect(screen.getByText("لا يتوفر تحليل صرفي لهذه الكلمة حاليًا")).toBeOnTheScreen();
});

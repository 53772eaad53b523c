/*
 * Tests the reader through its whole screen, opened with chosen stored items, and with or without
 * a connection. What the user sees is checked by the page label of the toolbar and by the embedded
 * document of a page; touches on that document are imitated by sending the messages it would post.
 * The web versions of the platform modules expose who keeps the screen awake and whether turning
 * is allowed, so the tests read those directly.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { awakeFor } from "@/platform/keep-awake.web";
import { turning } from "@/platform/orientation.web";
import { noteTap } from "@/platform/second-tap";
import QuranScreen from "@/screens/(tabs)/concepts";
import { keptItems, openScreen, press, settle, stopTimers } from "@/tests/screen";

/**
 * Stored items are strings, as the device keeps them, so settings are given as JSON text.
 */
const openReader = (stored: Record<string, string> = {}, offline = false) =>
  openScreen(<QuranScreen />, { account: "mother@veltari.test", language: "en", route: "/concepts", stored, offline });

/**
 * The label stands in the toolbar, so this also proves that the toolbar is showing.
 */
const isOnPage = (page: number) => expect(screen.getByText(`Page ${page} / 604`)).toBeOnTheScreen();

/** The document of a page, which stands in a frame. */
const documentOf = (page: number) =>
  screen.UNSAFE_getAllByType("iframe" as never).find(({ props }) => props.srcDoc.includes(`number">${page}</div>`))!;

/**
 * The page number is matched up to its closing tag, so page 1 isn't mistaken for page 12. The
 * message goes out as JSON text, and settling afterwards lets its effects reach the screen.
 */
const say = async (page: number, message: object) => {
  act(() => void fireEvent(documentOf(page), "message", JSON.stringify(message)));
  await settle();
};

/**
 * Works only under jest's fake timers. The async form also lets promises run between the timers.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

describe("the mushaf", () => {
  it("opens where it was left, and finds a surah in the index", async () => {
    await openReader({ quran_last_page: "12", quran_mushaf_settings: '{"theme":"sepia","fontSize":"30"}' });
    isOnPage(12);
    expect(documentOf(12).props.srcDoc).toContain("background: #F5ECD8");
    expect(documentOf(12).props.srcDoc).toContain("min(28px");

    await press("Index");
    await press(/Aal-i-Imraan/);
    isOnPage(50);
    expect(await keptItems()).toMatchObject({ quran_last_page: "50" });
  });

  // One past the last page, one before the first, and no number at all. The settings are no valid
  // JSON either, and the reader must still open.
  it.each(["605", "0", "a page"])("stays on the first page when %s is stored", async (stored) => {
    await openReader({ quran_last_page: stored, quran_mushaf_settings: "no record" });
    isOnPage(1);
  });

  it("tells what is tapped and held, and hides its toolbar at a tap beside the words", async () => {
    await openReader();
    await say(1, { type: "wordtap", wi: 0 });
    expect(screen.getByText("In the name")).toBeOnTheScreen();
    await press("Close");
    await say(1, { type: "longpress", verseKey: "1:2" });
    expect(screen.getByRole("tab", { name: "Tafsir", selected: true })).toBeOnTheScreen();
    await press("Close");
    // The second tap of a finger that has chosen a surah.
    noteTap({ control: "page", at: performance.now() }, true);
    // The tap noted just before belongs to a choice already made, so this one must not reach the
    // page: the label, and with it the toolbar, is still there. The next tap is noted without that
    // flag and does hide it.
    await say(1, { type: "tap" });
    isOnPage(1);
    noteTap({ control: "page", at: performance.now() });
    await say(1, { type: "tap" });
    expect(screen.queryByText("Page 1 / 604")).toBeNull();
  });

  it("says that a page can't be had, and loads it at the button when the connection is back", async () => {
    const phone = await openReader({ quran_last_page: "300" }, true);
    expect(screen.getAllByText("Failed to load").length).toBeGreaterThan(0);
    phone.offline = false;
    // More than one page has failed, so there are several retry buttons; this takes the third and
    // expects the document of page 300 to appear.
    act(() => void fireEvent.press(screen.getAllByRole("button", { name: "Retry" })[2]));
    await settle();
    expect(documentOf(300)).toBeTruthy();
  });

  it("turns by itself in full intervals while nothing lies over it, and keeps the screen on so long", async () => {
    await openReader({ quran_last_page: "602", quran_mushaf_settings: '{"autoTurnSec":10}' });
    stopTimers();
    expect(awakeFor.size).toBe(0);
    await press("Set.");
    await press("Auto page-turn", "switch");
    expect([...awakeFor]).toEqual(["mushaf"]);
    // Three intervals of 10 seconds go by with the settings still open, and the page must not
    // turn.
    await pass(30);
    isOnPage(602);
    act(() => void fireEvent.press(screen.getAllByRole("button", { name: "Close" })[0]));
    // Time spent under the dialog doesn't count: after closing, 9 seconds leave page 602 and the
    // tenth brings 603. Ten more bring 604, the last page, where turning ends and the screen is no
    // longer kept awake.
    await pass(9);
    isOnPage(602);
    await pass(1);
    isOnPage(603);
    await pass(10);
    isOnPage(604);
    await pass(10);
    isOnPage(604);
    expect(awakeFor.size).toBe(0);
  });

  it("lets the phone turn, and its screen stay on, only while it is in front", async () => {
    await openReader({ quran_mushaf_settings: '{"keepAwake":true}' });
    expect([turning.isAllowed, awakeFor.size]).toEqual([true, 1]);
    // Opening another screen puts the reader in the background without closing it, and both
    // permissions must be given back.
    act(() => router.push("/weather"));
    await settle();
    expect([turning.isAllowed, awakeFor.size]).toEqual([false, 0]);
  });
});

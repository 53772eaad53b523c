/*
 * Runs the library's screens against a local test server and checks what a reader sees while books
 * and translations arrive, when the phone is offline, and where a tap leads. Tests that depend on
 * timing hold a server call by its name, look at the screen in between and then let the call go.
 * What one opening leaves on the phone is read with keptItems and handed to a later opening as
 * stored.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import BookDetailScreen from "@/screens/library/[bookId]";
import LibraryScreen from "@/screens/library/index";
import ReadScreen from "@/screens/library/read";
import LibrarySearchScreen from "@/screens/library/search";
import { startLocalServer } from "@/server/testing";
import { keptItems, openScreen, press, settle, type } from "@/tests/screen";

const SERVER_BOOK = "/library/read?bookId=50&chapterIdx=2";

test("a chapter of a server book is read in Dutch, with what lacks it translated, and the next one begins anew", async () => {
  const server = await startLocalServer();
  // Without this hold the translation could arrive before the first look, and the Arabic text with
  // its waiting notice would never be seen.
  const letGo = server.controls.hold("translate.translateTexts");
  const phone = await openScreen(<ReadScreen />, { route: SERVER_BOOK, account: "mother@veltari.test", server });
  expect(screen.getByText("Niet in het Arabisch")).toBeOnTheScreen();
  expect(screen.getByText("Vertalen...")).toBeOnTheScreen();
  expect(screen.getByText("بلا ترجمة")).toBeOnTheScreen();
  letGo();
  await settle();
  expect(screen.getByText("[nl] بلا ترجمة")).toBeOnTheScreen();
  expect(screen.queryByText("Vertalen...")).toBeNull();

  // From here the server can't help, so the other chapter has to come from what is already loaded.
  phone.offline = true;
  await press("← Vorige");
  // One step back from index 2 lands on index 0, so index 1 is passed over. As 0 is the first
  // chapter, the same button must then be disabled.
  expect(phone.route()).toBe("/library/read?bookId=50&chapterIdx=0");
  expect(screen.queryByText("Niet in het Arabisch")).toBeNull();
  expect(screen.getByRole("button", { name: "← Vorige" })).toBeDisabled();
});

test("a book that was read once opens without the server, and one that nobody has doesn't", async () => {
  await openScreen(<ReadScreen />, { route: SERVER_BOOK, language: "en" });
  // The offline opening below gets the book from these items, so they must be read after the first
  // opening and before the next.
  const stored = await keptItems();
  await openScreen(<ReadScreen />, { route: SERVER_BOOK, language: "en", stored, offline: true });
  expect(screen.getByText("Not in Arabic")).toBeOnTheScreen();
  const slow = await startLocalServer();
  // With the book's own call held, the text can only come from the stored copy. This shows that
  // the screen doesn't wait for the server when it has one.
  const letGo = slow.controls.hold("/api/library/book/:id");
  await openScreen(<ReadScreen />, { route: SERVER_BOOK, language: "en", stored, server: slow });
  expect(screen.getByText("Not in Arabic")).toBeOnTheScreen();
  letGo();
  await openScreen(<ReadScreen />, { route: "/library/read?bookId=999", language: "en", offline: true });
  expect(screen.getByText("Chapter not found")).toBeOnTheScreen();
});

test("a passage that is new since the phone kept the book is translated as well", async () => {
  const server = await startLocalServer();
  const reader = { route: SERVER_BOOK, account: "mother@veltari.test", server };
  await openScreen(<ReadScreen />, reader);
  // Rewrites the passage in every stored value and leaves the keys alone, so that the phone's copy
  // of the book differs from the server's in just these words.
  const former = Object.entries(await keptItems()).map(([key, kept]) => [key, kept.replaceAll("بلا ترجمة", "كما كان")]);
  const letBookCome = server.controls.hold("/api/library/book/:id");
  const letTranslate = server.controls.hold("translate.translateTexts");
  await openScreen(<ReadScreen />, { ...reader, stored: Object.fromEntries(former) });
  expect(screen.getByText("كما كان")).toBeOnTheScreen();
  // The calls are let go one by one with a settle in between. The server's book thus replaces the
  // stored one while the translator is still held, and the passage it brings must be translated
  // too.
  letBookCome();
  await settle();
  letTranslate();
  await settle();
  expect(screen.getByText("[nl] بلا ترجمة")).toBeOnTheScreen();
});

test("when the translator can't be reached, the Arabic stays", async () => {
  const server = await startLocalServer();
  server.controls.fail("translate.translateTexts");
  await openScreen(<ReadScreen />, { route: "/library/read?bookId=32", account: "mother@veltari.test", server });
  // Both texts that begin this way must still stand there in Arabic. The waiting notice has to be
  // gone as well, or a failed call would look like a slow one.
  expect(screen.getAllByText(/^الحمدُ لله/)).toHaveLength(2);
  expect(screen.queryByText("Vertalen...")).toBeNull();
});

test("the library shows the server's books beside the built-in ones, and a book lists its chapters", async () => {
  const phone = await openScreen(<LibraryScreen />, { route: "/library", language: "en", at: "2025-12-17T12:00" });
  expect(screen.getByText("Book of the week")).toBeOnTheScreen();
  const book = screen.getByRole("button", { name: /A Tidy Home/ });
  // Both presses go to the element found before the first one, as in a quick double tap. A single
  // step back must then reach the library, which fails if the book's page was opened twice.
  for (const _tap of ["one", "another, before the book shows"]) act(() => void fireEvent.press(book));
  expect(phone.route()).toBe("/library/51");
  act(() => router.back());
  expect(phone.route()).toBe("/library");

  await openScreen(<BookDetailScreen />, { route: "/library/50", language: "en" });
  expect(screen.getByText("3 chapters")).toBeOnTheScreen();
  await openScreen(<BookDetailScreen />, { route: "/library/32", language: "en" });
  expect(screen.getByText("2 chapters")).toBeOnTheScreen();
});

test("a word typed without vowel marks finds the chapter that has it in a verse", async () => {
  const phone = await openScreen(<LibrarySearchScreen />, { route: "/library/search", language: "en" });
  // All books are read first.
  await screen.findByText(/^\([\d,]+ words\)$/);
  await type("Search by keyword...", "لتسكنوا");
  expect(screen.getByText(/^\d+ results$/)).toBeOnTheScreen();
  await press(/The Wedding Night/);
  // A result opens the chapter itself, by book and index, and not the page of the book.
  expect(phone.route()).toBe("/library/read?bookId=14&chapterIdx=0");
});

/*
 * Walks through the guide as a parent would: marking hearts, searching, opening a Name and opening
 * the misconceptions. Every test begins at the overview in English and presses its way to an age
 * group first. The last two use a local server that can be cut off or made to fail, to see what
 * the screen shows meanwhile and how it recovers.
 */
import { act, screen } from "@testing-library/react-native";
import FitrahScreen from "@/screens/(tabs)/fitrah";
import { startLocalServer } from "@/server/testing";
import { keptItems, openScreen, press, stopTimers, type } from "@/tests/screen";

/**
 * What a test passes comes last in the spread, so it can add a server or stored items and also
 * replace the route or language.
 */
const open = (more = {}) => openScreen(<FitrahScreen />, { route: "/fitrah", language: "en", ...more });
/**
 * The heart has the same label on its card and in the list of favourites, so this one name presses
 * it in both places.
 */
const HEART = "Favorite: Attachment to the mother";

// Done after each test rather than at the end of one, so that stopped timers don't leak into the
// next test when an expectation fails halfway.
afterEach(() => jest.useRealTimers());

test("two hearts are there at the next start without one that another version left, and the last one taken away ends their view", async () => {
  await open();
  await press(/Babies from 0/);
  await press(HEART);
  await press("Favorite: Turning towards sounds");

  // What the first run stored becomes the storage of the second, which stands for a restart. An id
  // that the guide doesn't have is put in front; the chip must still count 2, not 3.
  const { fitrah_favorites: hearts, ...others } = await keptItems();
  await open({ stored: { ...others, fitrah_favorites: hearts.replace("[", '["trait_99_0",') } });
  await press(/Favorites \(2\)/);
  screen.getByText("Attachment to the mother");
  await press(HEART);
  await press("Favorite: Turning towards sounds");
  // With no favourites left the chip is gone too, so the screen has to return to the age groups by
  // itself.
  screen.getByText("Babies from 0 to 2 years");
  expect(screen.queryByText(/Favorites/)).toBeNull();
});

test("a search leads to the page and the section of what it found", async () => {
  await open();
  await press(/Babies from 0/);
  await press(HEART);
  await press(/Favorites/);
  await type("Search trait, name or method...", "GENTLE with your child nowhere");
  screen.getByText("No results found");
  // Written in small letters while the title has a capital, so the search must ignore case.
  await type("Search trait, name or method...", "remembering allaah");
  await press(/Rest in remembering Allaah/);
  await press(/^Rest in remembering Allaah/);
  screen.getByText(/in the remembrance of Allaah hearts find rest/);
});

test("a Name keeps its Arabic evidence while the server is away, and is translated at its next opening", async () => {
  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  const server = await startLocalServer();
  const phone = await open({ server });
  await press(/Babies from 0/);
  await press(/^Names of Allaah/, "tab");
  stopTimers();
  phone.offline = true;
  await press(/^الرَّحِيم/);
  screen.getByText("Translating...");
  // Moves the stopped clock far enough for the second attempt to fail as well, without waiting in
  // real time.
  await act(() => jest.advanceTimersByTimeAsync(1500));
  // This press closes the card, so that the one after the connection is back opens it anew and
  // asks for the translation again.
  await press(/^الرَّحِيم/);
  expect(warn.mock.calls.map(([message]) => message)).toEqual([
    "Translation attempt 1 failed for",
    "Translation attempt 2 failed for",
  ]);
  expect(screen.queryByText("Translating...")).toBeNull();

  phone.offline = false;
  await press(/^الرَّحِيم/);
  screen.getByText(/He is merciful to the believers/);
  warn.mockRestore();
});

test("misconceptions that didn't come are asked for again when their section is opened", async () => {
  const server = await startLocalServer();
  server.controls.fail("/api/misconceptions", 2);
  await open({ server });
  await press(/Babies from 0/);
  await press(/^Misconceptions/, "tab");
  screen.getByText(/^Common misconceptions about parenting/);
  expect(screen.queryByText(/smack/)).toBeNull();
  screen.getByRole("button", { name: "Try again" });

  // "Try again" stays unpressed: leaving the section and coming back must be enough to fetch the
  // texts.
  await press(/^Traits/, "tab");
  await press(/^Misconceptions/, "tab");
  await press(/Without a smack/);
  screen.getByText(/never struck anything with his hand/);
});

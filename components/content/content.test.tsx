/*
 * Tests the content screens as a user meets them: filtering a section, coming back from a lost
 * connection, reading an item and leaving it. Each test opens a screen by its route through
 * openScreen, and the returned phone lets it read the current route or switch the connection.
 */
import { screen } from "@testing-library/react-native";
import { pressBackButton } from "@/platform/back-button.web";
import { openedLinks } from "@/platform/links.web";
import ContentSectionScreen from "@/screens/content/[section]";
import ContentDetailScreen from "@/screens/content/detail/[id]";
import { openScreen, press } from "@/tests/screen";

/**
 * Spread into every openScreen call, so that the English texts looked for below are the ones on
 * screen.
 */
const MOTHER = { account: "mother.en@veltari.test", language: "en" } as const;

test("the items of a section can be chosen by type", async () => {
  const phone = await openScreen(<ContentSectionScreen />, { route: "/content/treatments", ...MOTHER });
  expect(screen.getByText("Calming down after a quarrel")).toBeOnTheScreen();
  // The item disappears under this type, which shows that the choice really filters; the next type
  // has no items at all and must say so.
  await press("Videos", "radio");
  expect(screen.queryByText("Calming down after a quarrel")).toBeNull();
  await press("Audio", "radio");
  expect(screen.getByText("No content available yet")).toBeOnTheScreen();
  // Back to all types first, as the list is empty under the last choice and there would be nothing
  // to press.
  await press("All", "radio");
  await press(/Calming down/);
  expect(phone.route()).toBe("/content/detail/201");
});

test("without the server nobody reads that there is nothing, and a new try brings it", async () => {
  const phone = await openScreen(<ContentSectionScreen />, { route: "/content/treatments", ...MOTHER, offline: true });
  // A failed request is not an empty section, so the empty notice must stay away.
  expect(screen.queryByText("No content available yet")).toBeNull();
  // The same phone goes online while the screen stays open; the press on the retry button has to
  // bring the items without opening it again.
  phone.offline = false;
  await press("Try again");
  expect(screen.getByText("Calming down after a quarrel")).toBeOnTheScreen();
  // The same rule for a single item: offline, it may not be called missing.
  await openScreen(<ContentDetailScreen />, { route: "/content/detail/101", ...MOTHER, offline: true });
  expect(screen.queryByText("Content not found")).toBeNull();
});

test("an item shows its text as plain lines, and opens its files outside the app", async () => {
  await openScreen(<ContentDetailScreen />, { route: "/content/detail/101", ...MOTHER });
  // The ^ makes sure that the text begins with its heading, with no markup before it.
  expect(screen.getByText(/^Beforehand Leave the phone at home & take your time\. Choose one thing/)).toBeOnTheScreen();
  expect(screen.getByText("Available in: Nederlands, English, العربية")).toBeOnTheScreen();
  await press(/Wandelkaart/);
  // Takes the last link opened, since the list may hold earlier ones.
  expect(openedLinks.at(-1)).toBe("https://example.org/wandelkaart.pdf");

  await openScreen(<ContentDetailScreen />, { route: "/content/detail/104", ...MOTHER });
  expect(screen.getByText("قصة قبل النوم")).toBeOnTheScreen();
  // This item has no line about languages, unlike the one above.
  expect(screen.queryByText(/Available in/)).toBeNull();
});

test("the way back from an item is left to the browser, which would go back twice", async () => {
  await openScreen(<ContentDetailScreen />, { route: "/content/detail/101", ...MOTHER });
  // Shows that the item is there with its own way back, so the check below is about a loaded
  // screen.
  expect(screen.getByText("Back")).toBeOnTheScreen();
  // False means that the app didn't take the press for itself.
  expect(pressBackButton()).toBe(false);
});

/*
 * Three journeys use the app by keyboard alone: making an account, going through the main screens,
 * and opening a verse on a sheet. Nothing is clicked or focused by script: reach presses Tab until
 * the target has the focus, and press and type build on it. A control that Tab can't get to
 * therefore fails the test, even if it works by touch.
 */
import type { Locator, Page } from "playwright-core";
import { findVerse } from "@/server/groups/quran/verses";
import { SAMPLE_PASSWORD } from "@/server/sample-family";
import { AMSTERDAM } from "@/tests/entries";
import { openPhone, startApp } from "./support";

/**
 * Kept as a constant so that the language stays the literal "en" and doesn't widen to any string.
 */
const SIGNED_OUT = { account: null, language: "en" } as const;
/** More than any screen on the way has. */
const MOST_STOPS = 150;

/** Goes on with the Tab key until the keyboard is there. */
async function reach(page: Page, target: Locator) {
  await target.waitFor();
  for (let stop = 0; stop < MOST_STOPS; stop++) {
    // The focus is checked before the first Tab, so a target that already has it isn't passed by.
    if (await target.evaluate((element) => element.matches(":focus"))) return;
    await page.keyboard.press("Tab");
  }
  throw new Error(`No key leads to ${target}`);
}

type Role = Parameters<Page["getByRole"]>[0];

async function press(page: Page, role: Role, name: string | RegExp, key = "Enter") {
  await reach(page, page.getByRole(role, { name, exact: true }).first());
  await page.keyboard.press(key);
}

async function type(page: Page, label: string, text: string) {
  // The text is typed at the cursor and nothing is cleared first, so the field should be empty.
  await reach(page, page.getByRole("textbox", { name: label, exact: true }));
  await page.keyboard.type(text);
}

test("who has no mouse makes an account", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/login", SIGNED_OUT);
  await press(page, "link", /Create account/);
  await type(page, "First name", "Amina");
  await type(page, "Last name", "Bakker");
  await type(page, "Email address", "amina@example.com");
  await type(page, "Password", "first secret");
  await type(page, "Repeat password", "first secret");
  await press(page, "button", "Create account");
  await page.getByText("We sent a code to amina@example.com").waitFor();
});

test("who has no mouse signs in, enters a child, reads the Quran, counts a dhikr, writes a message and signs out", async () => {
  const app = await startApp({ at: "2026-03-05T12:00" });
  const stored = { "@prayer_location": JSON.stringify(AMSTERDAM) };
  const page = await openPhone(app, "/login", { ...SIGNED_OUT, stored });
  await type(page, "Email address", "father.en@veltari.test");
  await type(page, "Password", SAMPLE_PASSWORD);
  await press(page, "button", "Sign in");
  await press(page, "button", "Continue (you can set up later)");

  await press(page, "tab", "Family", "Space");
  await press(page, "button", "+ Add");
  await type(page, "Child's name *", "Hafsa");
  await press(page, "radio", "Girl", "Space");
  await press(page, "button", "Date of birth: Select date");
  // Tab enters a group of radios at the checked one; the arrows move on from there.
  await reach(page, page.getByRole("radiogroup", { name: "Year" }).getByRole("radio", { checked: true }));
  await page.keyboard.press("ArrowDown");
  await press(page, "button", "OK");
  // The clock stands at 5 March 2026, and one step down gives 2025 with day and month unchanged.
  await page.getByRole("button", { name: "Date of birth: 05/03/2025" }).waitFor();
  await press(page, "button", "Add Child");
  await press(page, "button", "OK");

  await press(page, "tab", "My Dhikr");
  await press(page, "button", /Qur/);
  // The pages beside this one are in the document, too.
  const mushaf = page.locator(":not([inert]) > iframe").contentFrame();
  await reach(page, mushaf.locator(".verse").first());
  const heard = await mushaf.locator("body").ariaSnapshot();
  // Splitting at the verse gives two parts only if it occurs exactly once, so a screen reader
  // doesn't hear it twice.
  expect(heard.split(findVerse("1:2")!.text)).toHaveLength(2);
  await page.keyboard.press("Enter");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await page.getByText("of Allah", { exact: true }).waitFor();
  // An arrow on the sheet turns no page.
  await page.keyboard.press("ArrowLeft");
  await press(page, "button", "Close");
  // The same key now turns the page, from 1 to 2. Had the press on the sheet counted as well, this
  // would be page 3.
  await page.keyboard.press("ArrowLeft");
  await page.getByText("Page 2 / 604").waitFor();
  // The focus must be back within the page of the Quran before the other arrow is tried.
  await reach(page, mushaf.locator(".verse").first());
  await page.keyboard.press("ArrowRight");
  await page.getByText("Page 1 / 604").waitFor();

  await press(page, "tab", "Home");
  await press(page, "link", "Remember post-prayer adhkaar");
  await press(page, "button", /^0 of 1/);
  await page.getByRole("button", { name: /^Completed/ }).waitFor();

  await press(page, "button", "Back");
  await press(page, "tab", /^Network/);
  await press(page, "button", "Chat: Khadija Rahman");
  await type(page, "Message", "Salaam");
  await page.keyboard.press("Enter");
  await page.getByText("Salaam").waitFor();

  await press(page, "tab", "Home");
  await press(page, "button", "Settings");
  await press(page, "button", "Clear all data");
  await press(page, "button", "Cancel");
  // Cancelling must give the focus back to the button that opened the question, or the next Tab
  // would start elsewhere.
  await page.getByRole("button", { name: "Clear all data" }).and(page.locator(":focus")).waitFor();
  await press(page, "button", "Log out");
  await page.getByRole("textbox", { name: "Email address" }).waitFor();
});

test("a verse of a page without its own letters opens by keyboard, and a sheet holds the keys until it gives them back", async () => {
  const app = await startApp();
  // With no limit to the failures, trying again can't bring the page's letters after all.
  app.controls.fail("/api/v4/verses/by_page/:page", Number.POSITIVE_INFINITY);
  const page = await openPhone(app, "/concepts", { language: "en", account: "mother@veltari.test" });
  const verse = new RegExp(findVerse("1:2")!.text);
  await press(page, "button", verse);
  const sheet = page.getByRole("dialog");
  await sheet.waitFor();
  // This is looked up anew at each use, so it follows the focus from stop to stop.
  const focused = page.locator(":focus");
  const roles: (string | null)[] = [];
  for (let stop = 0; stop < 12; stop++) {
    // Twelve stops may go round the sheet more than once, but none may lead out of it. Each stop
    // must also carry a role of its own, since getAttribute gives null for one that is merely
    // implied.
    expect(await sheet.locator(focused).count()).toBe(1);
    roles.push(await focused.getAttribute("role"));
    await page.keyboard.press("Tab");
  }
  expect(roles).not.toContain(null);
  await press(page, "button", "Close");
  await sheet.waitFor({ state: "detached" });
  expect(await focused.textContent()).toMatch(verse);
});

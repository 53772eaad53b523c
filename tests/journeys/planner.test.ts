/*
 * Plans appointments in the day view and picks their places on a map that lives in an iframe. The
 * tests start from a fixed moment, open the form, and from there the map, whose choice goes back
 * into the form's location field. Around that path they check what survives a restart, what the
 * browser's back button closes, which of several map answers wins, and what is left when the map
 * can't load.
 */
import type { Page } from "playwright-core";
import { AMSTERDAM } from "@/tests/entries";
import { restartApp } from "@/tests/phone";
import { openPhone, startApp } from "./support";

const MOTHER = {
  account: "mother@veltari.test",
  language: "en",
  stored: { "@prayer_location": JSON.stringify(AMSTERDAM) },
} as const;

/**
 * The app is handed back along with the phone because a test may need its controls to hold, fail
 * or count requests.
 */
const startPlanner = async (at: string) => {
  const app = await startApp({ at });
  return { app, phone: await openPhone(app, "/roznama?view=day", MOTHER) };
};

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });

/**
 * The button's name starts with the field and goes on with its present value, so only the start is
 * matched. The hour is found as part of a text: "1" would also match "16", so give both digits.
 * Minutes are set to 00.
 */
async function setTime(phone: Page, field: string, hour: string) {
  await button(phone, new RegExp(`^${field}: `)).click();
  await phone.getByLabel("Hour").getByText(hour).click();
  await phone.getByLabel("Minute").getByText("00").click();
  await button(phone, "OK").click();
}

/** Its field is there before the code that hears of it, and the focus goes to its button once it has slid in. */
async function openMap(phone: Page) {
  await button(phone, "Pick").click();
  await phone.locator("[aria-label=Close]:focus").waitFor();
  const map = phone.frameLocator("iframe");
  // The zoom button is there once the map itself has been built, not just its frame.
  await map.getByRole("button", { name: "Zoom in" }).waitFor();
  return map;
}

test("a mother plans a meeting at a place from the map, and finds it after a restart in every view", async () => {
  const { phone } = await startPlanner("2026-06-10T12:00");
  // From 10 June this goes to 11 June, the day that is opened from the month view after the
  // restart.
  await button(phone, "Next").click();
  await button(phone, "Add appointment").click();
  await phone.getByLabel("Title").fill("School meeting");
  await setTime(phone, "Start", "16");
  await setTime(phone, "End", "17");
  await phone.getByRole("radio", { name: "30 min" }).click();

  const map = await openMap(phone);
  await map.getByPlaceholder("Search a place...").fill("Utrecht");
  await map.getByPlaceholder("Search a place...").press("Enter");
  await map.getByText("Utrecht, Nederland").waitFor();
  await map.getByText("Choose this location").click();
  // The sheet is as it was.
  await phone.getByLabel("Title").and(phone.locator('[value="School meeting"]')).waitFor();
  await button(phone, "Save").click();
  await phone.getByText("until 17:00").waitFor();

  await restartApp(phone);
  await phone.getByRole("radio", { name: "Month" }).click();
  await button(phone, /^11 June 2026.*appointments/).click();
  await phone.getByText("School meeting").waitFor();
  await phone.getByRole("link", { name: "Utrecht, Nederland" }).waitFor();
});

/** The browser's own button. A click on it would wait for another page. */
async function goBack(phone: Page) {
  const browser = await phone.context().newCDPSession(phone);
  // The entry before the current one is the way back: at index 2 that is entry 1. At index 0 there
  // is none and this throws, so a test must have opened something first.
  const { currentIndex, entries } = await browser.send("Page.getNavigationHistory");
  await browser.send("Page.navigateToHistoryEntry", { entryId: entries[currentIndex - 1].id });
}

test("a browser's way back closes what is open first: the map, then the form, and only then the planner", async () => {
  // It starts at the home page, not in the planner, so that the last step back has somewhere to
  // arrive.
  const phone = await openPhone(await startApp(), "/", MOTHER);
  await phone
    .getByRole("button", { name: "Appointments" })
    .or(phone.getByRole("link", { name: "Appointments" }))
    .click();
  await button(phone, "Add appointment").click();
  await phone.getByLabel("Title").fill("School meeting");
  await openMap(phone);
  await goBack(phone);
  await phone.locator("iframe").waitFor({ state: "detached" });
  // Closing the map must leave the half-filled form alone, title included.
  expect(await phone.getByLabel("Title").inputValue()).toBe("School meeting");
  await goBack(phone);
  await phone.getByLabel("Title").waitFor({ state: "detached" });
  await goBack(phone);
  await phone.waitForURL((address) => address.pathname === "/");
});

test("on the map only what was asked last counts", async () => {
  const { app, phone } = await startPlanner("2026-06-10T12:00");
  await button(phone, "Add appointment").click();
  const map = await openMap(phone);
  const surface = map.locator("#map");
  const address = map.locator("#address");

  // The answer to the search is held back until the returned function is called. That lets a later
  // tap be answered before an earlier search.
  const answerSearch = app.controls.hold("/map/geocoder/search");
  await map.getByPlaceholder("Search a place...").fill("Utrecht");
  await map.getByRole("button", { name: "🔍" }).click();
  // Both at once: a busy machine would leave so long between two clicks that each is looked up.
  await surface.evaluate((shown) => {
    // The clicks land 90 and 240 pixels from the map's upper left corner, two different points, so
    // a lookup for each would be possible.
    const { left, top } = shown.getBoundingClientRect();
    for (const step of [90, 240]) {
      shown.dispatchEvent(new MouseEvent("click", { clientX: left + step, clientY: top + step, bubbles: true }));
    }
  });
  await address.getByText(/^Map Street \d+, /).waitFor();
  const tapped = await address.textContent();
  answerSearch();
  // That nothing changes can't be waited for, so the late answer gets a moment to do its harm
  // before the address is compared.
  await phone.waitForTimeout(300);
  expect(await address.textContent()).toBe(tapped);
  const lookups = app.controls.received.filter(({ name }) => name === "/map/geocoder/reverse");
  // Two taps, one lookup: the first was overtaken before it was sent.
  expect(lookups).toHaveLength(1);

  await map.getByPlaceholder("Search a place...").fill("Nowhere at all");
  await map.getByRole("button", { name: "🔍" }).click();
  await address.getByText("No results").waitFor();
  // With no place found, this choice must not close the map; the tap that follows still needs it.
  await map.getByText("Choose this location").click();

  app.controls.fail("/map/geocoder/reverse");
  await surface.click({ position: { x: 90, y: 120 } });
  // When the address can't be looked up, the coordinates stand in for it with five decimals, such
  // as 52.37000, 4.90000. They can be chosen like any address.
  await address.getByText(/^5\d\.\d{5}, \d\.\d{5}$/).waitFor();
  await map.getByText("Choose this location").click();
  await phone.getByLabel("Location").and(phone.locator('[value^="5"]')).waitFor();
});

test("without a connection there is no map, and a place typed by hand still counts", async () => {
  const { phone } = await startPlanner("2026-06-10T12:00");
  await button(phone, "Add appointment").click();
  await phone.context().setOffline(true);
  await button(phone, "Pick").click();
  await phone.frameLocator("iframe").getByText("Map unavailable (offline?)").waitFor();
  // More than one Close button can match while the map lies over the form; the last is the map's.
  await button(phone, "Close").last().click();
  // While it slides away it still takes what is typed.
  await phone.locator("iframe").waitFor({ state: "detached" });
  await phone.getByLabel("Title").fill("Dentist");
  // The ampersand is there on purpose: it must reach the link's name unchanged.
  await phone.getByLabel("Location").fill("Main Street 5 & up");
  await button(phone, "Save").click();
  await phone.getByRole("link", { name: "Main Street 5 & up" }).waitFor();
});

test("a map whose library never comes says so", async () => {
  const { phone } = await startPlanner("2026-06-10T12:00");
  // The handler neither answers nor aborts, so the request stays open. Unlike being offline, no
  // error arrives, and the page has to give up by itself.
  await phone.route("**/map/library/**", () => {});
  await button(phone, "Add appointment").click();
  await button(phone, "Pick").click();
  await phone.getByText("Loading").waitFor({ state: "hidden" });
  await phone.frameLocator("iframe").getByText("Map unavailable (offline?)").waitFor();
});

/*
 * Gives the browser a position and checks what the app makes of it: a named place for prayer
 * times, a direction for the compass and a search for mosques. A stored place or a chosen city
 * takes the position's part where a test needs to tell the two apart.
 */
import type { Page } from "playwright-core";
import { AMSTERDAM } from "@/tests/entries";
import { openPhone, startApp } from "./support";

/**
 * Permission and position are set before the button is pressed, since the press makes the app ask
 * for them. The coordinates are the ones that the tests expect to see named as Cairo.
 */
async function allowLocation(page: Page) {
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation({ latitude: 30.04, longitude: 31.24 });
  await page.getByRole("button", { name: "Allow", exact: true }).click();
}

test("who has chosen no place yet lets the phone find it in the settings, and gets its prayer times", async () => {
  const page = await openPhone(await startApp(), "/prayer-times", { language: "en" });
  await page.getByRole("button", { name: "Go to settings" }).click();
  await page.getByRole("button", { name: "📍 Auto-detect location" }).click();
  await allowLocation(page);
  await page.getByText("Cairo, Egypte").first().waitFor();
  await page.getByRole("tab", { name: "Prayer Times" }).click();
  await page.getByText("Fajr", { exact: true }).first().waitFor();
});

test("the compass turns with the phone, and points from where the phone is", async () => {
  const stored = { "@prayer_location": JSON.stringify(AMSTERDAM) };
  const page = await openPhone(await startApp(), "/qibla", { language: "en", stored });
  await allowLocation(page);

  // The stored Amsterdam gives 125.6°, even though the phone's position is already allowed. Only
  // the update further on replaces it, and the direction becomes 136.1°.
  const dial = page.getByRole("img", { name: "125.6° Southeast" });
  await page.keyboard.press("ArrowLeft");
  // One press of the left arrow turns the dial by five degrees. Its name stays the same meanwhile,
  // so the style is what tells.
  await page.waitForFunction((element) => element?.style.transform === "rotate(5deg)", await dial.elementHandle());

  await page.getByRole("button", { name: "Update Location" }).click();
  await page.getByText("Cairo, Egypte").waitFor();
  await page.getByRole("img", { name: "136.1° Southeast" }).waitFor();
});

test("mosques are found around the phone and in a city, and stay known without a connection", async () => {
  const page = await openPhone(await startApp(), "/mosques", { language: "ar" });
  await allowLocation(page);
  await page.getByText("Cairo, Egypte").first().waitFor();

  // The first letters of Rotterdam are enough to be offered the whole name.
  await page.getByPlaceholder("أدخل اسم المدينة...").fill("روتر");
  await page.getByRole("button", { name: "روتردام" }).click();
  await page.getByText("Rotterdam, Nederland").first().waitFor();

  await page.context().setOffline(true);
  // Another radius is chosen while offline. The message must appear, and the city found earlier
  // must stay on the page.
  await page.getByRole("radio", { name: "٢كم" }).click();
  await page.getByText("لا يوجد اتصال").waitFor();
  await page.getByText("Rotterdam, Nederland").first().waitFor();
});

/*
 * One journey reads on through a book and returns to a search, the other opens a book again once
 * the server can't be reached. Both care about what remains after leaving a screen: the way back,
 * the words searched for, and the book itself.
 */
import { restartApp } from "@/tests/phone";
import { openPhone, startApp } from "./support";

test("a book is read from chapter to chapter, and a search is still there after reading what it found", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/library/14", {
    account: "mother@veltari.test",
    size: { width: 360, height: 640 },
  });
  await page.getByRole("button", { name: /De eerste nacht samen/ }).click();
  const next = page.getByRole("button", { name: "Volgende →" });
  await next.click();
  const title = page.getByRole("heading", { name: "De eerste ochtend" }).last();
  await title.waitFor();
  // On a screen 640 high, a title within the top 200 shows that the new chapter opens at its
  // start, not where the last one was left.
  expect((await title.boundingBox())!.y).toBeLessThan(200);
  // The chapters took each other's place, so the way back leads to the book.
  await page.getByRole("button", { name: "Terug" }).last().click();
  await page.getByText("5 hoofdstukken").waitFor();

  await page.goto(`${app.address}/library/search`);
  const field = page.getByLabel("Zoek op trefwoord...");
  await field.fill("الرحمة");
  await page.getByRole("button", { name: /De huwelijksnacht/ }).click();
  await page.getByRole("heading", { name: "De eerste nacht samen" }).last().waitFor();
  await page.goBack();
  await page.getByText(/^\d+ resultaten$/).waitFor();
  // The word must be in the field again, not only its results below.
  expect(await field.inputValue()).toBe("الرحمة");
});

test("a book of the server that was read once opens without it, also after a restart", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/library/51", { account: "mother@veltari.test" });
  await page.getByRole("button", { name: /Vijf minuten per avond/ }).waitFor();
  // Just the library's requests fail, and only after the first reading, which gave the phone its
  // copy.
  await page.route("**/api/library/**", (request) => request.abort());
  await restartApp(page);
  await page.getByRole("button", { name: /Vijf minuten per avond/ }).waitFor();
});

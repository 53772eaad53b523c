/*
 * A phone opened as new is led from the age question to the sign-in button.
 */
import { openPhone, startApp } from "./support";

test("a new phone asks for the age, then for the account, in the chosen language", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/", { isNew: true, language: "ar" });

  // An Arabic keyboard types its own figures.
  await page.getByLabel("اليوم").fill("١٢");
  // The day isn't typed again after this, so it must outlast the change of language.
  await page.getByRole("button", { name: "English" }).click();
  await page.getByLabel("Month").fill("5");
  await page.getByLabel("Year").fill("1988");
  await page.getByRole("button", { name: "Continue" }).click();
  await page.getByRole("button", { name: "Sign in", exact: true }).waitFor();
});

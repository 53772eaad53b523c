/*
 * Two journeys drive the app as a parent would: a father adds a child and answers questions about
 * her, and a mother reports a problem and ticks a task of the plan that follows. Most steps go
 * through press and see, which wait for their target, so the steps need no pauses between them.
 * Each journey restarts the app near its end, to show that the data is found again and not merely
 * still on the screen.
 */
import type { Page } from "playwright-core";
import { getEnvQuestions } from "@/lib/children/environment";
import { restartApp } from "@/tests/phone";
import { openPhone, startApp } from "./support";

/**
 * The slash, space, hash and bare percent sign all have a meaning in an address, so a name passed
 * on unescaped would break there.
 */
const NAME = "Noor/Nour #2 100%";

/**
 * A string must match the whole name, while a pattern may match part of it. The last match counts,
 * as earlier ones may belong to a screen beneath.
 */
const press = (page: Page, name: string | RegExp, role: "button" | "radio" | "link" = "button") =>
  page
    .getByRole(role, { name, exact: typeof name === "string" })
    .last()
    .click();

const see = (page: Page, text: string | RegExp) => page.getByText(text).last().waitFor();

test("a father of two wives adds a daughter, whatever letters her name holds, and tells of her surroundings in two goes", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/add-child", { account: "husband@veltari.test", language: "en" });
  await page.getByLabel(/^Child's name/).fill(NAME);
  await press(page, "Girl", "radio");
  await press(page, "Nadia Farouki", "radio");
  await press(page, "Add Child");
  await press(page, "OK");

  await page.getByRole("tab", { name: "Weekly" }).click();
  await press(page, NAME, "radio");
  await press(page, /birthdate/, "link");
  await press(page, "Cancel");
  await press(page, /^Fill in environment analysis/);
  await see(page, `Environment analysis — ${NAME}`);
  await press(page, "Homeschooling", "radio");
  await press(page, "Lives with both parents", "radio");
  await see(page, "2/29 answered");
  await press(page, "Save");
  await see(page, "27 questions not answered");
  await press(page, "Fill in later");

  await press(page, /^Fill in environment analysis/);
  await see(page, "2/29 answered");
  // The first three questions are left as they are; each later one gets its second option, so it
  // needs at least two.
  for (const { key, options } of getEnvQuestions("en").slice(3)) {
    await page.getByLabel(key, { exact: true }).getByRole("radio", { name: options[1].label, exact: true }).click();
  }
  await press(page, "Save");
  await press(page, "OK");

  await press(page, /^View environment/);
  await see(page, "Lives with both parents");
  await press(page, "Back");
  await press(page, /^Share data/);
  await see(page, "How would you like to share?");
  await restartApp(page);
  await see(page, NAME);
});

test("what a mother ticks of a plan is ticked wherever the plan stands", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/child/maryam_20180902", { account: "mother@veltari.test", language: "en" });
  await press(page, "+ Report new issue");
  await page.getByLabel("Describe the problem").fill("She is too shy to speak in class");
  await press(page, "Next");
  const talk = { "Since when": "This summer", "What usually": "The teacher asks", "What do you do": "I comfort her" };
  // The entries come in the order written above, which must be the order in which the questions
  // are asked.
  for (const [question, answer] of Object.entries(talk)) {
    await page.getByLabel(new RegExp(`^${question}`)).fill(answer);
    await press(page, "Next");
  }
  await press(page, "Treatment plan");
  await press(page, "Close");
  await press(page, /^Solution: She is too shy/);
  await press(page, /^Parent tasks/);
  await page.getByRole("checkbox").first().click();
  await see(page, "1/8 completed");

  // This changes the address without loading anything, so the restart has to find the plan and its
  // tick from another screen.
  await page.evaluate(() => history.replaceState(null, "", "/treatments"));
  await restartApp(page);
  await see(page, "She is too shy to speak in class");
  await see(page, "1/8 completed");
});

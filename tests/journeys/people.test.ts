/*
 * Plays out conversations and agreements between people, with a phone for each of them on one
 * shared server. A message goes from a mother to a supervisor and back, someone without an account
 * asks for help from the login screen, and a supervisor takes on a family and writes a plan with
 * notes. The small helpers act on the last match in the page, so the tests don't depend on a text
 * or button occurring only once.
 */
import type { Page } from "playwright-core";
import { openPhone, startApp } from "./support";

/**
 * Playwright refuses to click when a name matches several buttons; taking the last one avoids
 * that.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last().click();

async function write(page: Page, text: string) {
  await page.getByLabel("Message", { exact: true }).last().fill(text);
  await press(page, "Send");
}

/** On which half of the screen a message stands. */
async function sideOf(page: Page, text: string) {
  // A message that isn't visible has no box, and the next line then throws. So wait for the text
  // before asking for its side.
  const box = await page.getByText(text, { exact: true }).last().boundingBox();
  // The middle of the message is compared with the middle of the screen. On a screen 400 wide, a
  // box at 220 that is 100 wide has its middle at 270, past 200, so it stands right.
  return box!.x + box!.width / 2 > page.viewportSize()!.width / 2 ? "right" : "left";
}

test("a mother writes to a supervisor near her, who answers from the dashboard", async () => {
  const app = await startApp();
  const mother = await openPhone(app, "/find-specialist", { account: "mother.en@veltari.test", language: "en" });
  await mother.getByText("Found in your city").waitFor();
  await mother.getByRole("button", { name: "Message" }).first().click();
  await write(mother, "When may I call?");

  const supervisor = await openPhone(app, "/specialist/dashboard", {
    account: "supervisor.en@veltari.test",
    language: "en",
  });
  await supervisor.getByRole("radio", { name: "Messages" }).click();
  await press(supervisor, /When may I call\?/);
  await write(supervisor, "Tonight after isha");

  // The mother's page isn't reloaded: the answer has to reach the open conversation by itself.
  await mother.getByText("Tonight after isha").waitFor();
  // One's own words stand right and the other's left, so the same two messages must swap sides
  // between the phones.
  expect([await sideOf(mother, "When may I call?"), await sideOf(mother, "Tonight after isha")]).toEqual([
    "right",
    "left",
  ]);
  expect([await sideOf(supervisor, "When may I call?"), await sideOf(supervisor, "Tonight after isha")]).toEqual([
    "left",
    "right",
  ]);
});

test("who can't sign in gets help from the login screen, and returns there", async () => {
  const app = await startApp();
  const phone = await openPhone(app, "/login", { account: null, language: "en" });
  await phone.getByText("Technical support").click();
  await phone.getByLabel("Type your technical question…").fill("I forgot my password");
  await press(phone, "Send");
  await phone.getByText(/Choose “Forgot password”/).waitFor();
  await press(phone, "Back");
  await phone.waitForURL("**/login");
  await phone.getByRole("button", { name: "Sign in", exact: true }).waitFor();
});

test("a supervisor accepts a family and starts a plan for it at once", async () => {
  const app = await startApp();
  const phone = await openPhone(app, "/specialist", { account: "supervisor.en@veltari.test", language: "en" });
  await press(phone, "Accept");
  // The counted heading has to go before the plan is made, or the new family might not be among
  // the choices yet.
  await phone.getByText("Pending Assignments (1)").waitFor({ state: "detached" });
  await phone.getByRole("radio", { name: "Treatment Plans" }).click();
  await press(phone, "+ New Plan");
  const family = phone.getByRole("radiogroup", { name: "Family" }).getByRole("radio");
  await family.nth(1).click();
  await phone.getByRole("radiogroup", { name: "Child" }).getByRole("radio").first().click();
  await phone.getByLabel("Title *").fill("Rest at home");
  await press(phone, "Create Treatment Plan");
  await press(phone, "OK");
  await phone.waitForURL(/specialist\/plan\/\d+/);
  for (const [text, isPrivate] of [
    ["For the parents", false],
    ["For myself", true],
  ] as const) {
    await press(phone, "+ Add Note");
    await phone.getByLabel(/Write your note/).fill(text);
    // The click takes the mark away, so the second note is the private one and the first keeps the
    // default.
    if (isPrivate) await phone.getByRole("checkbox", { name: "Visible to parents" }).click();
    await press(phone, "Save Note");
    await phone.getByText(text, { exact: true }).waitFor();
  }
  // More than one would fail here as well.
  await phone.getByText("Private", { exact: true }).waitFor();
  await press(phone, "Back");
  await phone.getByText("Rest at home").last().waitFor();
});

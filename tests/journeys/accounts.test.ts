/*
 * Plays journeys through sign-up, sign-in, password reset and log-out in a browser, against an app
 * that each test starts for itself. A phone is a page opened for a given account or for none, so
 * two of them can act on one account at once. The tests steer the server through app.controls,
 * which gives them the mailed codes, makes a call fail or refuses a version. Waiting for a text, a
 * button or an address is at the same time the check that it comes.
 */
import type { Page } from "playwright-core";
import { type App, openPhone, startApp } from "./support";

const SIGNED_OUT = { account: null, language: "en" } as const;

/** The screen below stays in the page, so the last field of a name is the one to see. */
const fill = (page: Page, label: string, text: string) => page.getByLabel(label, { exact: true }).last().fill(text);
/**
 * The exact name keeps "Sign in" from also matching "Sign in again", since a click fails when it
 * has two targets.
 */
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

async function signIn(page: Page, email: string, password: string) {
  await fill(page, "Email address", email);
  await fill(page, "Password", password);
  await press(page, "Sign in");
}

async function replacePassword(page: Page, app: App, email: string, password: string) {
  // Until that screen has come, the last field is still that of the sign-in.
  await page.getByRole("button", { name: "Send code" }).waitFor();
  await fill(page, "Email address", email);
  await press(page, "Send code");
  await press(page, "OK");
  // The last mail is the one to take: in the first test an earlier one holds the code of the
  // registration.
  await fill(page, "Reset code", app.controls.mailedCodes.at(-1)!.code);
  await fill(page, "New password", password);
  await fill(page, "Confirm password", password);
  await press(page, "Reset password");
  await press(page, "OK");
}

test("a new user makes an account, confirms the address, and later replaces a forgotten password", async () => {
  const app = await startApp();
  const newestCode = () => app.controls.mailedCodes.at(-1)!.code;
  const phone = await openPhone(app, "/login", SIGNED_OUT);

  await phone.getByRole("link", { name: "Create account" }).click();
  await fill(phone, "First name", "Amina");
  await fill(phone, "Last name", "Bakker");
  // The capitals matter: the next screen names this address in small letters, and the later
  // sign-ins use it so.
  await fill(phone, "Email address", "Amina@Example.com");
  await fill(phone, "Password", "first secret");
  await fill(phone, "Repeat password", "first secret");
  // The press without a connection must give a message and leave the form filled, for the second
  // press comes without typing anything anew.
  await phone.context().setOffline(true);
  await press(phone, "Create account");
  await phone.getByText("Connection failed. Check your internet.").waitFor();
  await phone.context().setOffline(false);
  // Listens from before the press, or a quick response would be missed. The code is read only once
  // this response is in, as there might be no mail earlier.
  const mailed = phone.waitForResponse("**/auth/send-verification");
  await press(phone, "Create account");
  await phone.getByText("We sent a code to amina@example.com").waitFor();
  await mailed;
  await fill(phone, "Verification code", newestCode());
  await press(phone, "Verify");
  await phone.waitForURL("**/onboarding");
  // The sign-in doesn't wait beneath: the way back would lead there.
  expect(await phone.getByText("Forgot password?").count()).toBe(0);

  const other = await openPhone(app, "/login", SIGNED_OUT);
  await signIn(other, "amina@example.com", "forgotten");
  await other.getByText("Incorrect email or password").waitFor();
  await other.getByRole("link", { name: "Forgot password?" }).click();
  await replacePassword(other, app, "amina@example.com", "second secret");
  await signIn(other, "amina@example.com", "second secret");
  await other.waitForURL("**/onboarding");
});

test("a mailed code completes the sign-in, which outlives a restart", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/login", SIGNED_OUT);
  await signIn(page, "code@veltari.test", "veltari123");
  await page.getByText("We sent a code to").waitFor();
  await fill(page, "Verification code", app.controls.mailedCodes.at(-1)!.code);
  await press(page, "Verify");
  await page.waitForURL("**/permissions-setup");
  // A fresh load of the login page must lead on by itself, from what the sign-in has stored.
  await page.goto(`${app.address}/login`);
  await page.waitForURL("**/permissions-setup");
});

test("a father on a new phone waits for his family's record, and is never asked to enter it anew", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/login", SIGNED_OUT);
  const noRecord = "Your family's data could not be loaded. We keep trying.";
  app.controls.fail("profile.get", 1000);
  await signIn(page, "father@veltari.test", "veltari123");
  await page.getByText(noRecord).waitFor();
  // The server still fails, so trying again must end at the same notice, and so must signing out
  // and in.
  await press(page, "Try again");
  await page.getByText(noRecord).waitFor();
  await press(page, "Sign out");
  await signIn(page, "father@veltari.test", "veltari123");
  await page.getByText(noRecord).waitFor();

  // It goes on by itself once the server works again.
  app.controls.fail("profile.get", 0);
  await page.waitForURL("**/permissions-setup");
  // Nothing may have been saved while the phone was without the record, or it could have replaced
  // the family's data.
  expect(app.controls.received.filter(({ name }) => name === "profile.save")).toEqual([]);
});

test("a refused version leaves only the way to a newer one, whatever was open", async () => {
  const app = await startApp();
  const page = await openPhone(app, "/login", SIGNED_OUT);
  app.controls.refuseVersion("99.0.0");
  await signIn(page, "father@veltari.test", "veltari123");
  await page.getByText("A new version of the app is available").waitFor();
  // Detached, and not just hidden: the sign-in may not stay beneath the notice.
  await page.getByRole("button", { name: "Sign in" }).waitFor({ state: "detached" });
});

test("who logs out lands on the login screen, without a glimpse of the first run", async () => {
  const page = await openPhone(await startApp(), "/settings", { language: "en" });
  const routes: string[] = [];
  // Notes each address the page moves to, so that a short detour through another screen would show
  // as one more entry.
  page.on("framenavigated", (frame) => routes.push(new URL(frame.url()).pathname));
  await page.getByRole("button", { name: "Log out" }).click();
  await page.getByRole("button", { name: "Sign in", exact: true }).waitFor();
  expect(routes).toEqual(["/login"]);
});

test("who gets a new password on another phone is told here, signs in again, and has lost nothing", async () => {
  const app = await startApp();
  const email = "husband@veltari.test";
  const phone = await openPhone(app, "/qasm", { account: email, language: "en" });
  // Gives this phone something that must still be there after the new sign-in below.
  await press(phone, "Night completed");
  await phone.getByRole("heading", { name: "Ruqayyah Salem" }).waitFor();

  const other = await openPhone(app, "/forgot-password", SIGNED_OUT);
  await replacePassword(other, app, email, "second secret");
  await signIn(other, email, "second secret");
  await other.waitForURL("**/permissions-setup");

  await phone.goto(`${app.address}/add-child`);
  const notice = phone.getByRole("alertdialog", { name: /^Your session has ended/ });
  // The notice is put off, so the child is entered while the session has ended, and has to be kept
  // until the next sign-in.
  await notice.getByRole("button", { name: "Later" }).click();
  await fill(phone, "Child's name *", "Maryam");
  await phone.getByRole("radio", { name: "Girl" }).click();
  await press(phone, "Add Child");
  await press(phone, "OK");

  await phone.goto(`${app.address}/qasm`);
  await notice.getByRole("button", { name: "Sign in again" }).click();
  await fill(phone, "Password", "second secret");
  // Listens from before the sign-in, for what was entered meanwhile is to be saved once there is a
  // session again.
  const saved = phone.waitForResponse("**/profile.save");
  await press(phone, "Sign in");
  await phone.getByRole("heading", { name: "Ruqayyah Salem" }).waitFor();
  expect([new URL(phone.url()).pathname, await notice.count()]).toEqual(["/qasm", 0]);
  await saved;
  // Asked of the server through a separate client, because the phone's own copy would prove
  // nothing about the save.
  const record = await (await app.clientFor(email)).profile.get.query();
  expect(record!.children.map(({ name }) => name)).toContain("Maryam");
});

/*
 * Plays one family's story on two phones at once: the father's screens, and the child mode on a
 * phone that is signed in to the same account. What one side does must turn up on the other, from
 * the access code to the task, the chat and the call for help. The order matters, since later
 * steps look for what earlier ones left.
 */
import { openPhone, startApp } from "./support";

const MESSAGE = "Shall we read together tonight?";

test("a father gives his son an account, a task and a message, and the son answers and calls for help", async () => {
  const app = await startApp();
  const fathers = await openPhone(app, "/family", { account: "husband@veltari.test", language: "en" });
  // The eldest daughter, who comes first, has an account already.
  await fathers.getByRole("button", { name: "Monitor" }).nth(1).click();
  await fathers.getByRole("button", { name: "Create monitoring account" }).click();
  await fathers.getByText("Child access code").waitFor();
  const father = await app.clientFor("husband@veltari.test");
  // The last account in the list is taken as the one just made. Its code comes from the server and
  // must be the one that the father's screen shows.
  const { accessCode } = (await father.childAccount.list.query()).at(-1)!;
  await fathers.getByText(accessCode).waitFor();

  await fathers.getByRole("radio", { name: "Tasks", exact: true }).click();
  await fathers.getByLabel("Taaknaam...").fill("Tidy your room");
  await fathers.getByRole("button", { name: "Toevoegen" }).click();
  await fathers.getByText("Tidy your room").waitFor();
  await fathers.getByRole("radio", { name: "Chat", exact: true }).click();
  await fathers.getByLabel("Schrijf een bericht...").fill(MESSAGE);
  await fathers.getByRole("button", { name: "Send", exact: true }).click();
  await fathers.getByRole("log").getByText(MESSAGE).waitFor();

  const sons = await openPhone(app, "/child-account/login", { account: "husband@veltari.test", language: "en" });
  await sons.getByRole("textbox").fill(accessCode);
  await sons.getByRole("textbox").press("Enter");
  // After the access code the app shows four digits, which have to be typed in as well.
  const confirmation = await sons.getByText(/^\d{4}$/).innerText();
  await sons.getByRole("textbox").fill(confirmation);
  await sons.getByRole("textbox").press("Enter");

  await sons.getByRole("link", { name: "My tasks" }).click();
  await sons.getByRole("button", { name: "Tidy your room" }).click();
  await sons.getByRole("button", { name: "Ja ✓" }).click();
  await sons.getByText("Voltooid ✓ (1)").waitFor();
  await sons.goBack();

  await sons.getByRole("link", { name: "Parents chat" }).click();
  await sons.getByText(MESSAGE).waitFor();
  // Cuts off the server for this page alone, so that the first sending fails while the father's
  // phone stays connected.
  await sons.route("**/api/**", (request) => request.abort());
  const field = sons.getByLabel("Schrijf je bericht...");
  await field.fill("Yes please");
  // Listens from before the key is pressed, or a quick failure would be missed.
  const isLost = sons.waitForEvent("requestfailed", (request) => request.url().includes("familyChat.send"));
  await field.press("Enter");
  // Without a route, one that still waits for its end would arrive.
  await isLost;
  await sons.unroute("**/api/**");
  // Nothing is typed anew: the text must have outlived the failed sending.
  await sons.getByRole("button", { name: "Send", exact: true }).click();
  await sons.getByRole("log").getByText("Yes please").waitFor();
  await sons.goBack();

  await sons.getByRole("button", { name: /^🆘/ }).click();
  await sons.getByRole("button", { name: "Inform parents" }).click();
  await sons.getByText("Message sent to your parents").waitFor();
  await sons.getByRole("button", { name: "OK" }).click();

  await fathers.getByRole("radio", { name: "Tasks", exact: true }).click();
  await fathers.getByText("Voltooide taken (1)").waitFor();
  // Only the end of the name is matched this time, so that something in front of it does no harm.
  await fathers.getByRole("radio", { name: /Chat$/ }).click();
  await fathers.getByRole("log").getByText("Yes please").waitFor();
  await fathers.getByRole("log").getByText(/^🆘/).waitFor();

  await sons.getByRole("link", { name: "Logout" }).click();
  await sons.getByRole("tab", { name: "Home" }).first().waitFor();
  // One home tab, and not another for each child that was here.
  expect(await sons.getByRole("tab", { name: "Home", includeHidden: true }).count()).toBe(1);
});

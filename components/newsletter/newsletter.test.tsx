/*
 * Drives the newsletter screens and a local server under several accounts: one test covers who
 * gets which newsletter, the other how questions react to presses and typing. Both depend on the
 * server's test data, such as the number of newsletters and the options in newsletter 1.
 */
import { screen } from "@testing-library/react-native";
import NewsletterDetailScreen from "@/screens/newsletter/[id]";
import NewsletterListScreen from "@/screens/newsletter/index";
import { startLocalServer } from "@/server/testing";
import { openScreen, press, type } from "@/tests/screen";

test("a parent reads what was sent to everyone and to parents, never a draft", async () => {
  const phone = await openScreen(<NewsletterListScreen />, { route: "/newsletter", account: "mother@veltari.test" });
  expect(screen.getAllByRole("button", { name: /2026/ })).toHaveLength(2);
  await press(/Samen aan tafel/);
  expect(phone.route()).toBe("/newsletter/1");

  // The list only shows that two are left out. Asking by id checks that the server also withholds
  // them from a parent who knows the number.
  const server = await startLocalServer();
  const parent = await server.clientFor("mother@veltari.test");
  expect(await Promise.all([3, 4].map((id) => parent.newsletter.get.query({ id })))).toEqual([null, null]);
  // The admin's four against the parent's two show that the difference lies in the account.
  const admin = await server.clientFor("admin@veltari.test");
  expect(await admin.newsletter.list.query()).toHaveLength(4);
});

test("a poll and a quiz take one answer, and a thought gets its thanks once it is longer", async () => {
  await openScreen(<NewsletterDetailScreen />, {
    route: "/newsletter/1",
    account: "mother.ar@veltari.test",
    language: "ar",
  });
  expect(screen.getByText("vrijdag 6 februari 2026")).toBeOnTheScreen();
  await press("Elke dag");
  expect(screen.getByText("Bedankt voor uw stem!")).toBeOnTheScreen();
  // Another option than the pressed one, to show that the whole poll is locked.
  expect(screen.getByRole("button", { name: "Bijna nooit" })).toBeDisabled();
  await press("Alhamdoelillaah");
  expect(screen.getByText("✗ Alhamdoelillaah")).toBeOnTheScreen();
  expect(screen.getByText("✓ Bismillaah")).toBeOnTheScreen();
  expect(screen.getByText("Helaas, probeer het opnieuw.")).toBeOnTheScreen();
  // Ten characters, then eleven: both sides of the limit.
  await type(/rustigst/, "0123456789");
  expect(screen.queryByText(/voor uw reflectie/)).toBeNull();
  await type(/rustigst/, "01234567890");
  expect(screen.getByText(/voor uw reflectie/)).toBeOnTheScreen();
});

/*
 * Drives the broadcast and digest screens as an owner with the interface in English, mostly
 * against a local server. The cases guard what would hurt real recipients or colleagues: double
 * sends, lost words, overwritten changes and misleading failure messages. Several depend on order,
 * with the screen opened first and the server, the network or a colleague's data changed
 * afterwards, so that the screen works from what it read earlier.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { emailSettingsFromRow } from "@/lib/admin/email-settings";
import { shownAlerts } from "@/platform/alert.web";
import BroadcastScreen from "@/screens/admin/broadcast";
import EmailDigestScreen from "@/screens/admin/email";
import { startLocalServer } from "@/server/testing";
import { openScreen, press, settle, type } from "@/tests/screen";

const owner = { account: "owner@veltari.test", language: "en" } as const;
const route = "/admin/broadcast";

test("a broadcast that isn't sent keeps its words; two quick taps send it once", async () => {
  const server = await startLocalServer();
  await openScreen(<BroadcastScreen />, { ...owner, server, route });
  await type("Title", "Eid");
  await type("Message", "Eid mubaarak");
  // Fails the first send; the later presses in this test get through without resetting anything.
  server.controls.fail("admin.sendBroadcast");
  await press("Send");
  expect(shownAlerts.at(-1)?.title).toBe("Error");
  expect(screen.getByLabelText("Message").props.value).toBe("Eid mubaarak");

  // Remembers how many alerts there were, so that the slice below holds just those of the two
  // taps. These use `fireEvent` with no wait in between, so the second tap comes before the first
  // call is answered. A second send would add a second "Sent".
  const alerts = shownAlerts.length;
  fireEvent.press(screen.getByRole("button", { name: "Send" }));
  fireEvent.press(screen.getByRole("button", { name: "Send" }));
  await settle();
  expect(shownAlerts.slice(alerts).map(({ title }) => title)).toEqual(["Sent"]);
});

test("of thousands of parents with an incomplete child, only those near the window are drawn", async () => {
  await openScreen(<BroadcastScreen />, { ...owner, route });
  // The real `fetch` is kept for the other calls. The replacement answers in the form of a tRPC
  // batch, an array with one result, and is put in place after the screen has opened.
  const ask = globalThis.fetch;
  const recipients = Array.from({ length: 8000 }, (_, id) => ({
    id,
    name: `Parent ${id}`,
    incompleteChildren: ["Adam"],
  }));
  globalThis.fetch = async (address, request) =>
    String(address).includes("broadcastAudience")
      ? Response.json([{ result: { data: { json: { count: 8000, recipients } } } }])
      : ask(address, request);
  await press("Has a child with an incomplete profile");
  expect(screen.getByText(/^Parent 0 .* Adam$/)).toBeTruthy();
  // The first parent is there, yet far fewer than 8000 rows exist. Drawing the list in full would
  // still pass the line above, but not this one.
  expect(screen.queryAllByText(/^Parent /).length).toBeLessThan(100);
});

test("days of a schedule that are tapped quickly all count, beside a colleague's", async () => {
  const server = await startLocalServer();
  await openScreen(<BroadcastScreen />, { ...owner, server, route });
  const client = await server.clientFor(owner.account);
  const [before] = await client.admin.listSchedules.query();
  expect(before.daysOfWeek).toBe("0,4");
  // The colleague adds Saturday (6) after the screen has read "0,4". The taps then add 1 and 2,
  // and sending the screen's own list would lose the 6.
  await client.admin.updateSchedule.mutate({ id: before.id, daysOfWeek: "0,4,6" });
  // Index 0 picks the chip of the first schedule card, as the form for a new schedule further down
  // has chips with the same names.
  for (const day of ["الاثنين", "الثلاثاء"]) fireEvent.press(screen.getAllByRole("button", { name: day })[0]);
  await settle();
  const [after] = await client.admin.listSchedules.query();
  expect(after.daysOfWeek).toBe("0,1,2,4,6");
});

test("the digest's settings can't be saved before they were read", async () => {
  const server = await startLocalServer();
  server.controls.fail("admin.getEmailSettings", 2);
  await openScreen(<EmailDigestScreen />, { ...owner, server, route: "/admin/email" });
  expect(screen.getByText("Could not load email settings.")).toBeTruthy();
  expect(screen.queryByRole("button", { name: "Save settings" })).toBeNull();

  await press("Try again");
  const client = await server.clientFor(owner.account);
  const row = emailSettingsFromRow((await client.admin.getEmailSettings.query())!);
  // Changes the closing behind the back of the open form, which still holds the old one. The save
  // that follows may write the site link but must leave this text alone.
  await client.admin.updateEmailSettings.mutate({ ...row, closingEn: "A colleague's" });
  await type("Site link", "https://example.org/new");
  await press("Save settings");
  const saved = { site_url: "https://example.org/new", closing_en: "A colleague's" };
  expect(await client.admin.getEmailSettings.query()).toMatchObject(saved);

  // A second save from the same form has to work as well, starting from what the first one left.
  await type("Site link", "https://example.org/newer");
  await press("Save settings");
  expect(await client.admin.getEmailSettings.query()).toMatchObject({ site_url: "https://example.org/newer" });
});

test("nobody is told that a digest failed which may have gone out: a second one would reach all subscribers", async () => {
  const phone = await openScreen(<EmailDigestScreen />, { ...owner, route: "/admin/email" });
  // Goes offline after the screen has loaded, so that the send is the call that gets no answer.
  phone.offline = true;
  await press("Send me a test");
  expect(shownAlerts.at(-1)?.message).toMatch(/^No answer from the server/);
});

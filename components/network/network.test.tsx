/*
 * Drives whole screens against a local server and checks what two linked people see of each other.
 * Tests that follow more than one person share a server and open a screen again under the other
 * account. Dialogs are read from `shownAlerts` and answered by the text of their button. What
 * reached the server is checked through its list of received calls, or by a client that queries as
 * the other person.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { buildChild } from "@/lib/onboarding/children";
import { shownAlerts } from "@/platform/alert.web";
import { answerPermission } from "@/platform/permissions.web";
import MessagesScreen from "@/screens/(tabs)/messages";
import SettingsScreen from "@/screens/(tabs)/settings";
import IdManagementScreen from "@/screens/id-management";
import QRScannerScreen from "@/screens/qr-scanner";
import SpouseProfileScreen from "@/screens/spouse-profile";
import { type LocalServer, startLocalServer } from "@/server/testing";
import { openScreen, press, settle, type } from "@/tests/screen";
import { WifePermissions } from "./wife-permissions";

/**
 * Spread into the options of `openScreen`; a property written after it wins, as `at` does in the
 * birthday test.
 */
const phone = { language: "en", at: "2026-03-05T12:00" } as const;
const husband = "husband.en@veltari.test";
const wife = "second.wife.en@veltari.test";

/**
 * Makes a code only if the account has none, then reads it back, so repeated calls for one account
 * don't ask for a second code.
 */
const codeOf = async (server: LocalServer, account: string) => {
  const { links } = await server.clientFor(account);
  if (!(await links.getMyId.query())?.publicId) await links.generateMyId.mutate({ birthDate: "1990-05-01" });
  return (await links.getMyId.query())!.publicId!;
};

/**
 * Presses a button of the latest alert. If there is no alert or no such button nothing is pressed
 * and nothing throws, so the expectations after the call have to notice it.
 */
async function answerAlert(button: string) {
  shownAlerts
    .at(-1)
    ?.buttons.find(({ text }) => text === button)
    ?.onPress?.();
  await settle();
}

// Follows one request from both sides: sent by him, invisible in the partner lists, then accepted
// by her, after which each has the other as confirmed.
test("a man types a woman's code: neither sees anything of the other before she accepts", async () => {
  const server = await startLocalServer();
  const man = "former.husband.en@veltari.test";
  const woman = "lone.mother.en@veltari.test";
  await openScreen(<MessagesScreen />, { ...phone, server, account: man });
  // The code is typed with a space on either side, and the request must go out all the same.
  await type("Partner ID", ` ${await codeOf(server, woman)} `);
  await press("Link");
  await answerAlert("Yes, send the request");
  screen.getByText(/Link request sent to .* No data is shared until they confirm/);
  // Leaving for the settings and coming back has to clear the notice of the sent request.
  await press("Settings");
  act(() => router.back());
  await settle();
  expect(screen.queryByText(/Link request sent/)).toBeNull();
  const [his, hers] = [await server.clientFor(man), await server.clientFor(woman)];
  // His list is checked for confirmed entries only, hers for being empty altogether: an unanswered
  // request must not turn up among her partners.
  expect((await his.links.listPartners.query()).filter(({ confirmed }) => confirmed)).toEqual([]);
  expect(await hers.links.listPartners.query()).toEqual([]);

  await openScreen(<MessagesScreen />, { ...phone, server, account: woman });
  screen.getByText(/wants to link with you/);
  await press("✓ Accept");
  // The `s` flag lets `.*` run across the blank lines that part the sender from the warning in the
  // dialog.
  expect(shownAlerts.at(-1)?.message).toMatch(/From: Tariq Amiri.*cannot be undone/s);
  expect(shownAlerts.at(-1)?.message).toContain(
    "A spouse then sees your profile, your daily answers, your children and the days of your cycle",
  );
  await answerAlert("Accept");
  expect((await his.links.listPartners.query()).filter(({ confirmed }) => confirmed)).toHaveLength(1);
  expect(await hers.links.listPartners.query()).toMatchObject([{ gender: "man", confirmed: true }]);
});

// The request exists before the first step: she reads "Request sent" without having pressed
// anything. Each change he makes is then checked by opening the page again as her.
test("a wife has asked to see her husband's profile; he declines, then allows it, and withdraws it", async () => {
  const server = await startLocalServer();
  // Without an id the route ends in `partnerId=` with nothing after it, which is how the wife
  // opens her husband's page.
  const see = (account: string, id?: number) =>
    openScreen(<SpouseProfileScreen />, { ...phone, server, account, route: `/spouse-profile?partnerId=${id ?? ""}` });
  // Relies on the order of the list: the second partner has to be the account held in `wife`.
  const wifeId = (await (await server.clientFor(husband)).links.listPartners.query())[1].id;

  await see(wife);
  screen.getByText(/Request sent/);
  await see(husband, wifeId);
  await press("Decline");
  expect(screen.queryByText(/is asking permission/)).toBeNull();

  // Declining doesn't bar her from asking again: she is told of it and can still press "Request
  // permission".
  await see(wife);
  screen.getByText(/declined this request before/);
  await press("Request permission");
  await see(husband, wifeId);
  await press("Allow");
  screen.getByText(/has access to your profile/);

  await see(wife);
  screen.getByText("Filled by him");
  await see(husband, wifeId);
  await press("Revoke");
  await see(wife);
  expect(screen.queryByText("Filled by him")).toBeNull();
});

// Both views are mounted at once and the screen isn't opened again, so a change made in one has to
// reach the other by itself.
test("what a husband allows his only wife on one page shows on the other, too", async () => {
  const account = "father.en@veltari.test";
  const server = await startLocalServer();
  const [wife] = await (await server.clientFor(account)).links.listPartners.query();
  const pages = (
    <>
      <WifePermissions wife={wife} onChat={() => {}} />
      <SpouseProfileScreen />
    </>
  );
  await openScreen(pages, { ...phone, server, account, route: "/spouse-profile" });
  await press(wife.name);
  await press(/^Access to my profile/);
  screen.getByText(/has access to your profile/);
  await press("Revoke");
  screen.getByText("Restricted");
});

// The screen still shows a request the server no longer has. Answering it must take the card away
// rather than leave it standing.
test("a request that was withdrawn meanwhile goes from the screen when it is answered", async () => {
  const server = await startLocalServer();
  await openScreen(<MessagesScreen />, { ...phone, server, account: husband });
  screen.getByText(/wants to link with you/);
  // The sender withdraws through her own client, behind the back of the husband's open screen.
  const asking = await server.clientFor("asking.wife.en@veltari.test");
  const [{ partnershipId }] = await asking.links.listPartners.query();
  await asking.links.dissolvePartner.mutate({ partnershipId });
  await press("✗ Reject");
  await answerAlert("Reject");
  expect(screen.queryByText(/wants to link with you/)).toBeNull();
});

// Accepting is made to fail with a 403 and the message `email_not_verified`, which must lead to
// another screen instead of to an error.
test("whoever accepts before the address is confirmed is led to that, without a word of a failure", async () => {
  const shown = await openScreen(<MessagesScreen />, { ...phone, account: husband });
  shown.server.controls.fail("links.confirmLink", 1, 403, "email_not_verified");
  await press("✓ Accept");
  await answerAlert("Accept");
  // The one alert is the question that was just answered; a second would be a message about the
  // failure.
  expect([shown.route(), shownAlerts.length]).toEqual(["/verify-email", 1]);
});

// `at` is set after the spread, so this test runs on its own date instead of the shared one.
test("a child is a year older on its birthday", async () => {
  await openScreen(<MessagesScreen />, { ...phone, account: "father.en@veltari.test", at: "2027-09-02T12:00" });
  screen.getByText("9 years");
});

// Guards both stages against a double tap: one question on the screen and one call to the server.
test("a child is linked once, however often the button is tapped", async () => {
  const shown = await openScreen(<IdManagementScreen />, { ...phone, account: "lone.mother.en@veltari.test" });
  const code = shown.record().children[0].publicId!;
  await type("ID", code);
  const button = screen.getByRole("button", { name: "Koppelen / Link / ربط" });
  // Two bare presses with a single `settle` after them, so the second tap comes before the work
  // begun by the first has been waited for.
  fireEvent.press(button);
  fireEvent.press(button);
  await settle();
  expect(shownAlerts).toHaveLength(1);
  await answerAlert("Yes, send the request");
  const linked = shown.server.controls.received.filter(({ name }) => name === "links.linkChildByPublicId");
  expect(linked).toHaveLength(1);
});

// Three scans on one open scanner: a text refused outright, one that ends in an error, and a real
// code. "Scan again" has to be pressed between them.
test("a scanned code asks its owner to be linked; anything else is refused clearly, and each code is read once", async () => {
  answerPermission("camera", "granted");
  const server = await startLocalServer();
  await openScreen(<QRScannerScreen />, { ...phone, server, account: "former.husband.en@veltari.test" });
  const scan = async (text: string) => {
    await type("Text of the QR code", text);
    await press("Scan");
  };
  const asked = (name: string) => server.controls.received.filter((call) => call.name === name).length;

  // The message quotes the text without its spaces, and no lookup is counted: this text is refused
  // before the server is asked.
  await scan(" empty ");
  screen.getByText(/^Ongeldig ID: "empty"/);
  expect(asked("links.lookupUser")).toBe(0);

  await press("Opnieuw scannen / Scan again");
  // The dot at the end of the pattern demands some text after the colon, so an empty error message
  // would fail.
  await scan("https://example.com/menu");
  await answerAlert("Yes, send the request");
  screen.getByText(/^Fout \/ Error: ./);

  await press("Opnieuw scannen / Scan again");
  await scan(` ${await codeOf(server, "lone.mother.en@veltari.test")} `);
  expect(shownAlerts.at(-1)?.title).toMatch(/^Is .+ your wife\?$/);
  await answerAlert("Yes, send the request");
  screen.getByText(/Link request sent to .*; data is shared only after confirmation/);
  // Counts over the whole test, so neither of the two earlier texts may have reached this call.
  expect(asked("links.linkPartnerByPublicId")).toBe(1);
});

// A lookup answered late must not open a dialog. Two ways of being late are tried: the user has
// gone back to scanning, or the app has moved on to the child's home.
test("whose a code is isn't asked once its screen has another code, or was left to a child", async () => {
  answerPermission("camera", "granted");
  const server = await startLocalServer();
  const code = await codeOf(server, "lone.mother.en@veltari.test");
  await openScreen(<QRScannerScreen />, { ...phone, server, account: "former.husband.en@veltari.test" });
  const scan = async () => {
    // The hold is set before the press so that the lookup is caught under way; calling the
    // returned function lets its answer through.
    const letGo = server.controls.hold("links.lookupUser");
    await type("Text of the QR code", code);
    await press("Scan");
    return letGo;
  };
  // The order matters: scan, move on, and only then release the answer. Released earlier, it would
  // belong to a screen that still wants it.
  const letGoFirst = await scan();
  await press("Opnieuw scannen / Scan again");
  letGoFirst();
  await settle();
  expect(shownAlerts).toHaveLength(0);

  const letGo = await scan();
  act(() => router.navigate("/child-account/home"));
  letGo();
  await settle();
  expect(shownAlerts).toHaveLength(0);
});

// Each row gives the verb for the test's name, the screen, the label of its field and its button;
// the same steps then run for the scanner and for the typed code.
test.each([
  ["scans", <QRScannerScreen key="scanner" />, "Text of the QR code", "Scan"],
  ["types", <MessagesScreen key="network" />, "Partner ID", "Link"],
])(
  "a stranger whose code a woman %s sees nothing of her unless she calls him her husband; a slip she takes back",
  async (_how, page, field, button) => {
    answerPermission("camera", "granted");
    const server = await startLocalServer();
    const woman = { ...phone, server, account: "lone.mother.en@veltari.test" };
    const man = await server.clientFor("former.husband.en@veltari.test");
    // Asked as the man, so it shows what he would learn, whatever her screen says.
    const requests = () => man.links.incomingLinkRequests.query();
    const ask = async (answer: string) => {
      await openScreen(page, woman);
      await type(field, await codeOf(server, "former.husband.en@veltari.test"));
      // The dialog must come up and mention her cycle before anything is sent; her answer decides
      // what follows.
      await press(button);
      expect(shownAlerts.at(-1)).toMatchObject({
        title: expect.stringMatching(/^Is .+ your husband\?$/),
        message: expect.stringContaining("your cycle"),
      });
      await answerAlert(answer);
    };
    // After a "No" she reads no notice and he has no request.
    await ask("No");
    expect(screen.queryByText(/Link request sent/)).toBeNull();
    expect(await requests()).toEqual([]);

    await ask("Yes, send the request");
    expect(await requests()).toHaveLength(1);
    // The request is taken back on another screen; afterwards he has none and the button to
    // withdraw is gone.
    await openScreen(<SettingsScreen />, woman);
    await press(/^Withdraw the link request/);
    expect(await requests()).toEqual([]);
    expect(screen.queryByRole("button", { name: /^Withdraw/ })).toBeNull();
  },
);

// He has entered her daughter in his own profile, so the code of that entry leads to him. Scanning
// it must warn her what he could read, and a "No" must leave him without a request.
test("a stranger who has entered a woman's daughter as his own gets no request by that code unless she raises the child with him", async () => {
  answerPermission("camera", "granted");
  const server = await startLocalServer();
  // `Promise.all` keeps the order of the names, so "code" is the man and "admin" the woman.
  const [man, woman] = await Promise.all(["code", "admin"].map((name) => server.clientFor(`${name}@veltari.test`)));
  const profileData = (await man.profile.get.query())!;
  const children = [buildChild({ name: "Sara", birthDate: "2013-05-06" }, "Bilal")];
  await man.profile.save.mutate({ profileData: { ...profileData, children } });
  // Read back after saving because the code isn't part of what was built; the server's copy
  // carries it.
  const code = (await man.profile.get.query())!.children[0].publicId!;
  // Looked up as a person, a child's code finds nobody.
  expect(await woman.links.lookupUser.query({ publicId: code })).toBeNull();

  await openScreen(<QRScannerScreen />, { ...phone, server, account: "admin@veltari.test" });
  await type("Text of the QR code", code);
  await press("Scan");
  expect(shownAlerts.at(-1)?.message).toMatch(/read what the child writes to you/);
  await answerAlert("No");
  screen.getByText(/Nothing was sent/);
  expect(await man.links.incomingLinkRequests.query()).toEqual([]);
});

// Each parent adds a different child, hers while offline. The sync after that must keep both
// instead of letting one record replace the other.
test("a child entered without a connection is still there after the sync, with the spouse's children, and the log tells", async () => {
  const mother = { ...phone, account: "mother.en@veltari.test" };
  const shown = await openScreen(<MessagesScreen />, mother);
  const father = await shown.server.clientFor("father.en@veltari.test");
  const his = (await father.profile.get.query())!;
  // Copied from an existing child to have all its fields. The code is removed from the copy, or
  // two children would carry the same one.
  const hamza = { ...shown.record().children[0], id: "hamza_20240101", name: "Hamza", birthDate: "2024-01-01" };
  delete hamza.publicId;
  await father.profile.save.mutate({ profileData: { ...his, children: [...his.children, hamza] } } as never);

  shown.offline = true;
  shown.actions.addChild({ ...hamza, id: "salma_20251010", name: "Salma", birthDate: "2025-10-10" });
  await press("Sync");
  // Matches a notice that speaks of syncing or the connection but has no "Synced" in it, so a
  // report of success fails here.
  screen.getByText(/^(?!.*Synced).*(sync|connection)/i);
  shown.offline = false;
  await press("Sync");
  expect(shown.record().children.map(({ name }) => name)).toEqual(expect.arrayContaining(["Hamza", "Salma"]));
  expect(shown.route()).toMatch(/^\/(messages)?$/);
  await press("Reports");
  screen.getByText("Children added/updated");
  // The app syncs once more by itself; what the user was told stands above that.
  const titles = screen
    .getAllByText(/^(New data from partner|Sync without changes)$/)
    .map(({ children }) => children[0]);
  expect(titles.slice(0, 2)).toEqual(["New data from partner", "Sync without changes"]);
});

// Drafts belong to one chat each. One is left unsent with the first wife, the other fails to go
// out to the second, and neither may be lost or show up in the wrong chat.
test("words meant for one wife never reach the other, and stay in the field when they can't be sent", async () => {
  const shown = await openScreen(<MessagesScreen />, { ...phone, account: husband });
  const [first, second] = await (await shown.server.clientFor(husband)).links.listPartners.query();
  const [toFirst, toSecond] = [first, second].map(({ name }) => `Chat: ${name}`);
  // A function, so that each check reads the field as it is at that moment.
  const field = () => screen.getByLabelText("Message").props.value;

  await press(toFirst);
  await type("Message", "About the gift for her");
  await press("Back");
  await press(toSecond);
  expect(field()).toBe("");
  await type("Message", "Home at six");
  // A failed send keeps the text for another try; the field is emptied after the one that
  // succeeds.
  shown.offline = true;
  await press("Send");
  expect(field()).toBe("Home at six");
  shown.offline = false;
  await press("Send");
  expect(field()).toBe("");
  await press("Back");
  await press(toFirst);
  expect(field()).toBe("About the gift for her");

  // Reads the chat as the given wife sees it, with her first partner, which is taken to be the
  // husband.
  const readBy = async (account: string) => {
    const { links } = await shown.server.clientFor(account);
    const [{ id }] = await links.listPartners.query();
    return (await links.directMessages.query({ otherParentId: id })).map(({ content }) => content);
  };
  expect(await readBy("second.wife.en@veltari.test")).toContain("Home at six");
  expect(await readBy("first.wife.en@veltari.test")).not.toContain("Home at six");
});

// The two switches differ in reach: without talking the co-wives are still listed but have no chat
// button; without names the whole section is gone.
test("wives know of each other what their husband lets them, for as long as he does", async () => {
  const server = await startLocalServer();
  const his = () => openScreen(<MessagesScreen />, { ...phone, server, account: husband });
  const hers = () => openScreen(<MessagesScreen />, { ...phone, server, account: wife });
  const NAMES = "Let my wives see each other's names";
  const TALK = "Let my wives talk to each other";

  await hers();
  screen.getByText("Co-wives");
  // The name is exactly "Chat"; the buttons on the spouse cards read "Chat: " and a name, so they
  // don't match.
  screen.getByRole("button", { name: "Chat" });

  await his();
  await press(TALK, "switch");
  await hers();
  screen.getByText("Co-wives");
  expect(screen.queryByRole("button", { name: "Chat" })).toBeNull();

  await his();
  await press(NAMES, "switch");
  await hers();
  expect(screen.queryByText("Co-wives")).toBeNull();
});

// Not knowing whether she has a husband or a code isn't the same as her having none. While the
// server is out of reach, neither form may be offered.
test("without the server a linked wife is asked neither to link a spouse nor to make a code", async () => {
  const shown = await openScreen(<MessagesScreen />, { ...phone, account: wife, offline: true });
  expect(screen.queryByLabelText("Partner ID")).toBeNull();
  shown.offline = false;
  await press("Try again");
  screen.getByRole("button", { name: /^Chat: / });

  await openScreen(<MessagesScreen />, { ...phone, account: wife, offline: true });
  await press("My unique code", "radio");
  expect(screen.queryByText("Generate Code")).toBeNull();
});

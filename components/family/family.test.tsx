/*
 * Tests the family tab by opening the whole screen against a local server and looking for what a
 * user would see. openScreen sets the account, the clock, the stored items and the connection; the
 * server's controls make calls fail, hold them back or record them. Where data has to be ready
 * before the screen opens, the test starts the server itself and passes it on. Some results are
 * read from the other person's account or from the phone's storage, as the screen alone can't
 * prove them.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { buildChild } from "@/lib/onboarding/children";
import { getCurrentGoalText } from "@/lib/weekly/goal-of-today";
import { shownAlerts } from "@/platform/alert.web";
import FamilyScreen from "@/screens/(tabs)/family";
import { startLocalServer } from "@/server/testing";
import { choose, keptItems, leaveApp, openScreen, press, returnToApp, settle } from "@/tests/screen";

/**
 * A fixed clock, since ages, week numbers and what counts as today depend on it.
 */
const phone = { language: "en", at: "2026-03-05T12:00" } as const;
const father = { ...phone, account: "father.en@veltari.test" };
const husband = { ...phone, account: "husband.en@veltari.test" };

/** For one of several buttons with the same name. */
async function tap(button: ReturnType<typeof screen.getByRole>) {
  // The press alone isn't enough: settle lets the work that it started finish before the test
  // looks at the screen.
  fireEvent.press(button);
  await settle();
}

/**
 * Asks the server itself, so that names and ids in the tests follow its data and its order.
 */
const wivesOf = async ({ server }: { server: Awaited<ReturnType<typeof openScreen>>["server"] }) =>
  (await server.clientFor(husband.account)).links.listPartners.query();

test("profile, activity and advice are those of the wife whose name is marked", async () => {
  const shown = await openScreen(<FamilyScreen />, husband);
  // Nobody has been chosen yet, so the first of the list is expected to be in use.
  const [first, second] = await wivesOf(shown);
  screen.getByText("Completed today");
  await press("Actions for your spouse");
  await press("Refresh");
  screen.getByText(new RegExp(`Tell ${first.name.split(" ")[0]} today`));

  await choose(second.name);
  screen.getByText("Not completed today");
  // The first wife's advice has to go as soon as another is chosen, before any refresh.
  expect(screen.queryByText(/^Tell .* today/)).toBeNull();
  await press("Refresh");
  const aboutSecond = new RegExp(`Tell ${second.name.split(" ")[0]} today`);
  screen.getByText(aboutSecond);

  // An answer about the first wife that comes late.
  await choose(first.name);
  const release = shown.server.controls.hold("/api/advice/getSpouseAdvice");
  await press("Refresh");
  // The choice changes while the request about the first wife is still held. Its release then
  // brings an answer about someone who is no longer chosen, and the advice about the second,
  // fetched earlier, must still stand.
  await choose(second.name);
  release();
  await settle();
  screen.getByText(aboutSecond);
});

test("a wife's card syncs with her, the header with the one who is chosen", async () => {
  const shown = await openScreen(<FamilyScreen />, husband);
  const [first, second] = await wivesOf(shown);
  await press(/^Wives/);
  // Several buttons have this name, in the order of the screen: the header's, the first wife's and
  // the second's. The middle one is skipped.
  const [inHeader, , ofSecond] = screen.getAllByRole("button", { name: "Sync with partner" });
  const asked = () =>
    shown.server.controls.received
      .filter(({ name }) => name === "links.syncWithPartner")
      .map(({ input }) => JSON.stringify(input));
  // Emptying the record before each press makes the expectation after it speak of that press
  // alone.
  shown.server.controls.received.length = 0;
  await tap(ofSecond);
  expect(asked()).toEqual(expect.arrayContaining([expect.stringContaining(`${second.id}`)]));
  shown.server.controls.received.length = 0;
  await tap(inHeader);
  expect(asked()).toEqual(expect.arrayContaining([expect.stringContaining(`${first.id}`)]));
});

test("a week is shared with the child's other parent, and only success says so", async () => {
  // One stored goal is what makes the count below 1/4, and later the "1 of 4" in the message.
  const stored = { "@weekly_progress_v2": '["yusuf_20150312_y11_w2_g2"]' };
  const shown = await openScreen(<FamilyScreen />, { ...father, stored });
  const { server } = shown;
  screen.getByText("1/4");
  server.controls.fail("links.shareWeeklyProgress");
  // Looked up anew for each press, as the screen may have been drawn again since the last one.
  const shareButton = () => screen.getAllByRole("button", { name: "↻ Share: Yusuf" })[0];
  await tap(shareButton());
  // The last alert has to be the error: a success alert after it would show that the failure path
  // ran on.
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Error", message: "Sharing failed" });
  shown.loses = "changes";
  await tap(shareButton());
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Shared!" });
  const mother = await server.clientFor("mother.en@veltari.test");
  // Read from the mother's account, which proves that the message arrived and not just that the
  // alert appeared.
  const { id } = (await mother.links.coParents.query())[0];
  const [newest] = await mother.links.directMessages.query({ otherParentId: id });
  expect(newest.content).toBe("Yusuf, week 2: 1 of 4 goals reached.");
});

test("a husband of several wives tells of a child's week only its own mother, whatever the others' children are called", async () => {
  const server = await startLocalServer({ traits: ["refuse"] });
  const client = await server.clientFor(husband.account);
  const [first, second] = await client.links.coParents.query();
  const profileData = (await client.profile.get.query())!;
  const [child] = profileData.children;
  const { name } = first.sharedChildren[0];
  // Both children have the name of a child shared with the first wife, so a search by name would
  // reach the wrong mother. The motherId has to decide: "one" belongs to the second wife, and 999
  // is meant to match no co-parent.
  const children = [
    { ...child, id: "one", publicId: undefined, name, motherId: second.id, birthDate: "2016-03-05" },
    { ...child, id: "other", publicId: undefined, name, motherId: 999, birthDate: "2014-03-05" },
  ];
  // Saved before the screen opens, so that it starts with these two children.
  await client.profile.save.mutate({ profileData: { ...profileData, children } });
  await openScreen(<FamilyScreen />, { ...husband, server });
  await press(/^↻ Share/);
  const newestTo = async ({ id }: { id: number }) =>
    (await client.links.directMessages.query({ otherParentId: id }))[0]?.content;
  expect(await newestTo(second)).toContain(`${name}, week`);
  // Undefined means that there is no message at all to the first wife.
  expect(await newestTo(first)).toBeUndefined();
});

test("advice stays without a connection, and isn't there for another account", async () => {
  const shown = await openScreen(<FamilyScreen />, father);
  await press("Refresh");
  const text = /^Eat together every day/;
  screen.getByText(text);
  // An error of the server comes as JSON, too.
  shown.server.controls.fail("/api/advice/general");
  await press("Refresh");
  screen.getByText(text);
  shown.offline = true;
  await press("Refresh");
  screen.getByText(text);

  const stored = await keptItems();
  // A new screen without a connection can only get the text from the items kept by the one before.
  await openScreen(<FamilyScreen />, { ...father, stored, offline: true });
  screen.getByText(text);
  // The other account gets the same stored items, so the advice is there on the phone and still
  // must not show. The language is set because the expected line is in English.
  const other = { ...husband, stored: { ...stored, "@app_language": "en" }, offline: true };
  await openScreen(<FamilyScreen />, other);
  screen.getByText("Tap Refresh for advice.");
});

test("advice about a child that was removed goes with it, and other advice is asked for", async () => {
  const shown = await openScreen(<FamilyScreen />, father);
  await press("Refresh");
  const text = /^Eat together every day/;
  screen.getByText(text);
  // Offline first: no new advice can come in, so the text can only vanish because the child was
  // removed.
  shown.offline = true;
  await act(() => shown.actions.removeChild(shown.record().children[0].id));
  await settle();
  expect(screen.queryByText(text)).toBeNull();

  shown.offline = false;
  // Cleared so that the count below covers only what the return to the app asks for: once, not
  // more.
  shown.server.controls.received.length = 0;
  await leaveApp();
  await returnToApp();
  expect(shown.server.controls.received.filter(({ name }) => name === "/api/advice/general")).toHaveLength(1);
});

test("on the last day of the calculated Ramadan, which may be the feast, it says whose date counts", async () => {
  // This date comes after the spread and so replaces the one that father brings along.
  await openScreen(<FamilyScreen />, { ...father, at: "2027-03-09T09:00" });
  screen.getByText("Fasting obligatory");
  expect(screen.getAllByText(/the announcement where you live counts/)).toHaveLength(2);
});

test("a husband of several wives finds his children under their mothers", async () => {
  const shown = await openScreen(<FamilyScreen />, husband);
  const names = (await wivesOf(shown)).map(({ name }) => name);
  // One heading for each wife, however many children she has.
  for (const name of names) expect(screen.getAllByRole("heading", { name })).toHaveLength(1);
  expect(screen.queryByText("Unknown mother")).toBeNull();
});

// In the second case the app is left and opened again between the divorce and the new marriage, so
// it can notice a time without a wife. In the first it goes straight from one wife to the next.
test.each([
  ["at once", false],
  ["after a while", true],
])("a husband who marries again %s finds nothing of his former wife, nor in a reminder", async (_when, waits) => {
  const server = await startLocalServer({ at: phone.at });
  const account = "father.en@veltari.test";
  const [his, former, next] = await Promise.all(
    [account, "mother.en@veltari.test", "lone.mother.en@veltari.test"].map((name) => server.clientFor(name)),
  );
  const plan = { id: "plan", childId: "spouse", childName: "Khadija Rahman", content: "- Eat together every day" };
  // Both the advice and the plan are about the former wife, so each would betray her if it stayed.
  const stored = {
    spouse_advice_en: JSON.stringify({ partnerId: 2, tips: ["Tell Samira today"] }),
    "@advisor_action_plans": JSON.stringify([plan]),
  };
  await openScreen(<FamilyScreen />, { ...phone, account, server, stored });
  // First make sure that she is there, on the screen and in the reminder; otherwise her absence at
  // the end would prove nothing.
  screen.getAllByText("Warm and calm");
  expect(await getCurrentGoalText("en")).toBe("For Khadija Rahman: Eat together every day");

  const [{ partnershipId }] = await former.links.listPartners.query();
  await former.links.dissolvePartner.mutate({ partnershipId });
  if (waits) {
    await leaveApp();
    await returnToApp();
  }
  // The order matters: the next wife needs a code before he can ask for the link, and she can only
  // confirm what he has asked.
  await next.links.generateMyId.mutate({ birthDate: "1990-03-27" });
  const partnerPublicId = (await next.links.getMyId.query()).publicId!;
  await his.links.linkPartnerByPublicId.mutate({ partnerPublicId, relationship: "partner" });
  await next.links.confirmLink.mutate({ senderId: (await his.auth.me.query())!.id });
  // With these calls failing, the new wife's details can't cover up old ones: anything still shown
  // would be the former wife's.
  for (const name of ["links.getPartnerProfile", "links.getPartnerDailyDiagnostic"]) server.controls.fail(name, 9);
  await leaveApp();
  await returnToApp();
  expect(screen.queryByText("Partner's Daily Activity")).toBeNull();
  // An item that is missing and one that is null both count as gone.
  expect((await keptItems()).spouse_advice_en ?? null).toBeNull();
  expect(await getCurrentGoalText("en")).not.toMatch("Khadija");
});

test("a spouse who left while the phone had no connection is forgotten, but not a plan that names nobody", async () => {
  const plan = { id: "unnamed", childId: "spouse", childName: "Partner", content: "- Eat together every day" };
  // The advice and the plan named "Maryam Salem" are about a spouse who isn't linked. The other
  // plan says only "Partner", which points to nobody in particular, so it has to remain and be the
  // goal.
  const stored = {
    spouse_advice_en: JSON.stringify({ partnerId: 999, tips: ["Tell Maryam today"] }),
    "@advisor_action_plans": JSON.stringify([plan, { ...plan, id: "named", childName: "Maryam Salem" }]),
  };
  await openScreen(<FamilyScreen />, { ...father, stored });
  expect((await keptItems()).spouse_advice_en ?? null).toBeNull();
  expect(await getCurrentGoalText("en")).toBe("For Partner: Eat together every day");
});

test("a divorced mother shares with her former husband the week of his child alone", async () => {
  const account = "former.wife.en@veltari.test";
  const shown = await openScreen(<FamilyScreen />, { ...phone, account });
  const [{ name }] = shown.record().children;
  // This child is added by the mother herself, next to the one she has with her former husband.
  await act(() => shown.actions.addChildren([buildChild({ name: "Noor", birthDate: "2020-01-02" }, "")]));
  await settle();
  screen.getByText("Noor");
  // Two children but one chip: for Noor useShareWeek finds no other parent and returns null.
  expect(screen.getAllByRole("button", { name: /^↻ Share/ })).toHaveLength(1);
  screen.getByRole("button", { name: `↻ Share: ${name}` });
});

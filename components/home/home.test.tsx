/*
 * Tests the home screen as a user meets it: prayer card, sync, weather, night invitation,
 * children, and the marital status that follows the partnerships. `openScreen` renders the screen
 * with a given time, account and storage, and returns handles to the route, the record and the
 * server. `leaveApp` and `returnToApp` play an app that goes to the background and comes back,
 * often at a later time. Where a spouse or another phone must act, the test does so through
 * `clientFor` on the same server.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { leftToRight } from "@/lib/i18n/bidi";
import HomeScreen from "@/screens/(tabs)/index";
import { startLocalServer } from "@/server/testing";
import { AMSTERDAM } from "@/tests/entries";
import { leaveApp, openScreen, press, returnToApp, settle } from "@/tests/screen";

/**
 * The start that most tests share: English, with a place already stored, so that there are prayer
 * times and weather to show.
 */
const phone = { language: "en", stored: { "@prayer_location": JSON.stringify(AMSTERDAM) } } as const;

// The link must carry the prayer that has been, not the one to come. The last two cases lie on
// either side of midnight and expect the same pair: at 23:30 the next Fajr is tomorrow's, at 02:00
// the last isha is yesterday's.
test.each([
  ["in the morning", "2026-03-05T09:00", "Dhuhr", "fajr"],
  ["in the afternoon", "2026-03-05T16:45", "Maghrib", "asr"],
  ["late in the evening", "2026-03-05T23:30", "Fajr", "isha"],
  ["at night", "2026-03-05T02:00", "Fajr", "isha"],
])("%s the next prayer is named, and the adhkar of the last one open", async (_when, at, next, last) => {
  const { route } = await openScreen(<HomeScreen />, { ...phone, at });
  screen.getByText(next);
  await press("Remember post-prayer adhkaar", "link");
  expect(route()).toBe(`/details/adhkar?type=post-prayer&prayer=${last}`);
});

// In Amsterdam the clocks go back in the early morning of 25 October 2026. Seen from 23:30 the
// evening before, the next fajr already falls in winter time; with the offset of the evening it
// would read about an hour later.
test("before the night in which the clocks change, fajr is told by those of the morning", async () => {
  await openScreen(<HomeScreen />, { ...phone, at: "2026-10-24T23:30" });
  screen.getByText("06:07");
});

// Leaves out `stored`, so that no place is known.
test("without a place the card leads to the choice of one", async () => {
  const { route } = await openScreen(<HomeScreen />, { language: "en" });
  await press("Set your location for prayer times");
  expect(route()).toBe("/settings?section=prayer");
});

// The refusal is shown in the toast as well as in the header's line, hence `getAllByText`, which
// accepts more than one match.
test("a sync names no spouse, and says why it was refused", async () => {
  await openScreen(<HomeScreen />, { ...phone, account: "husband.en@veltari.test" });
  await press("Sync with partner");
  screen.getAllByText("Multiple partners linked — sync from the Family tab");
});

// In both cases the user reads the same fixed sentence, not the server's message. What differs is
// the route: only the 403 for an unconfirmed address leads away from the home screen.
test.each([
  ["a server that fails says so", 500, "out of order", "/"],
  ["an unconfirmed address leads to the page that confirms it", 403, "email_not_verified", "/verify-email"],
])("after a sync %s", async (_what, status, message, route) => {
  const shown = await openScreen(<HomeScreen />, { ...phone, account: "father.en@veltari.test" });
  shown.server.controls.fail("links.syncWithPartner", 1, status, message);
  await press("Sync with partner");
  screen.getAllByText("Sync failed");
  expect(shown.route()).toBe(route);
});

// With the birthday on 12 March 2015, the child is still 10 on 5 March 2026, one week short of 11.
// The one stored goal out of four gives 1/4.
test("a goal that is ticked moves the child's bar, whose figures are those of the child's age", async () => {
  const stored = { ...phone.stored, "@weekly_progress_v2": '["إبراهيم_20150312_y11_w2_g2"]' };
  const account = "father.ar@veltari.test";
  await openScreen(<HomeScreen />, { language: "ar", stored, account, at: "2026-03-05T12:00" });
  await press(/^أبناؤك/);
  screen.getByText(leftToRight("1/4"));
  screen.getByText("10 سنة");
});

test("the weather comes when the connection does, at the second or third try", async () => {
  const shown = await openScreen(<HomeScreen />, { ...phone, at: "2026-03-05T12:00", offline: true });
  // Matches a text that is nothing but whole degrees, such as 12° or -3°, and so not the range of
  // the day beside it.
  const weather = () => screen.queryByText(/^-?\d+°$/);
  expect(weather()).toBeNull();
  // Only the connection changes here: the app is neither left nor reopened, so the weather has to
  // come from a new try of its own, which `waitFor` waits for.
  shown.offline = false;
  await waitFor(() => expect(weather()).not.toBeNull());
});

// At 03:30 the invitation still stands, as nobody closed it. By 12:00 the night is over and it is
// gone, and at 03:00 the next day a new one must come.
test("an app that stays open invites to the night prayer each night, and until that ends", async () => {
  const invitation = () => screen.queryByText("Night Prayer - Rise and pray!") !== null;
  const openNext = async (at: string) => {
    await leaveApp();
    await returnToApp(at);
    return invitation();
  };
  await openScreen(<HomeScreen />, { ...phone, at: "2026-03-05T03:00" });
  expect(invitation()).toBe(true);
  expect(await openNext("2026-03-05T03:30")).toBe(true);
  expect(await openNext("2026-03-05T12:00")).toBe(false);
  expect(await openNext("2026-03-06T03:00")).toBe(true);
});

test("an app that stays open tells the weather of today, and asks for it at most once an hour", async () => {
  const { server } = await openScreen(<HomeScreen />, { ...phone, at: "2026-03-05T12:00" });
  const asked = () => server.controls.received.filter(({ name }) => name.includes("forecast")).length;
  expect(asked()).toBe(1);
  // The first request was at 12:00. Half an hour later the count stays at 1, after an hour and a
  // half it becomes 2, and the next morning 3.
  for (const [at, times] of [
    ["2026-03-05T12:30", 1],
    ["2026-03-05T13:30", 2],
    ["2026-03-06T08:00", 3],
  ] as const) {
    await leaveApp();
    await returnToApp(at);
    expect(asked()).toBe(times);
  }
});

test("when a woman's only marriage ends, and when another begins, her marital status is open again, and what she said of a husband is gone", async () => {
  const server = await startLocalServer({ at: "2026-03-05T12:00" });
  const account = "second.wife.en@veltari.test";
  const shown = await openScreen(<HomeScreen />, { ...phone, server, account, at: "2026-03-05T12:00" });
  const status = () => shown.record().parentProfile.maritalStatus;
  const bond = () => shown.record().parentProfile.partnerRelationQuality;
  // Gives her something said of the husband, so that the end of the marriage has an answer to
  // clear.
  await act(() => shown.actions.updateParentProfile({ partnerRelationQuality: "moeilijk" }));
  const comeBack = async () => {
    await leaveApp();
    await returnToApp();
  };
  expect(status()).toBe("getrouwd");

  // Both spouses act on the server directly, outside the open screen, which therefore learns of
  // the change only when the app comes back.
  const husband = await server.clientFor("husband.en@veltari.test");
  const wife = await server.clientFor(account);
  const [{ partnershipId, id: husbandId }] = await wife.links.listPartners.query();
  await husband.links.dissolvePartner.mutate({ partnershipId });
  await comeBack();
  expect([status(), bond()]).toEqual(["", ""]);

  // What she answers stays, until she marries again.
  await act(() => shown.actions.updateParentProfile({ maritalStatus: "gescheiden" }));
  // Nothing changed in her partnerships since the last return, so this one must leave her answer
  // alone.
  await comeBack();
  expect(status()).toBe("gescheiden");
  // A new marriage takes two steps: the husband asks by her public id, and she confirms with the
  // id of the sender.
  const { publicId } = await wife.links.getMyId.query();
  await husband.links.linkPartnerByPublicId.mutate({ partnerPublicId: publicId!, relationship: "partner" });
  await wife.links.confirmLink.mutate({ senderId: husbandId });
  await comeBack();
  expect(status()).toBe("");
});

// The divorce and the answer `gescheiden` both reach the server from elsewhere. The open phone
// then sees that the spouse is gone while its reading of the record is held up or fails. If it
// cleared the status on the strength of its old record, the newer answer would be lost.
test.each(["is late", "fails"])(
  "a marital status that was answered on another phone isn't opened again by one that hears of the divorce first, as the record %s",
  async (how) => {
    const server = await startLocalServer();
    const account = "second.wife.en@veltari.test";
    const shown = await openScreen(<HomeScreen />, { ...phone, server, account });
    const wife = await server.clientFor(account);
    const [{ partnershipId }] = await wife.links.listPartners.query();
    await wife.links.dissolvePartner.mutate({ partnershipId });
    const profileData = (await wife.profile.get.query())!;
    const parentProfile = { ...profileData.parentProfile, maritalStatus: "gescheiden" };
    await wife.profile.save.mutate({ profileData: { ...profileData, parentProfile } });

    // Only `hold` gives back something to call, which is why `release` is called with `?.` below.
    const release = how === "fails" ? server.controls.fail("profile.get", 5) : server.controls.hold("profile.get");
    await leaveApp();
    await returnToApp();
    release?.();
    // Ends the failures that are left, so that the second return can read the record normally.
    server.controls.fail("profile.get", 0);
    await settle();
    await leaveApp();
    await returnToApp();
    expect(shown.record().parentProfile.maritalStatus).toBe("gescheiden");
  },
);

// The screen gets the real server with one answer changed, so the marriage itself goes on and only
// the list is wrong for a moment.
test("one empty list of spouses, as from a service in trouble, takes nothing that was said of them", async () => {
  const server = await startLocalServer();
  let isInTrouble = false;
  const fetch: typeof server.fetch = async (address, request) => {
    const response = await server.fetch(address, request);
    // One request can carry several calls, with their names joined by commas in the path. The
    // first three pieces are cut off, so `/x/y/a,b` gives `a` and `b`, and the index of a name is
    // also the place of its answer in the reply.
    const place = new URL(address).pathname.split(/[/,]/).slice(3).indexOf("links.listPartners");
    if (!isInTrouble || place < 0) return response;
    // Lowered at once, so that only one list comes back empty and later ones are true again.
    isInTrouble = false;
    const answers = await response.json();
    answers[place].result.data.json = [];
    // Handing over `response` as the options keeps its status and headers.
    return new Response(JSON.stringify(answers), response);
  };
  const account = "second.wife.en@veltari.test";
  const shown = await openScreen(<HomeScreen />, { ...phone, server: { ...server, fetch }, account });
  const said = { maritalStatus: "getrouwd", partnerRelationQuality: "moeilijk" };
  await act(() => shown.actions.updateParentProfile(said));
  isInTrouble = true;
  await leaveApp();
  await returnToApp();
  // Proves that the empty list was really served; without this the test could pass without having
  // tried anything.
  expect(isInTrouble).toBe(false);
  expect(shown.record().parentProfile).toMatchObject(said);
});

// The record says `gescheiden` while the server has her married, and all that was so before the
// screen first opened. No change happens under the phone's eyes, yet the status must be emptied.
test("who married before this phone noted it is asked for her marital status, too", async () => {
  const server = await startLocalServer({ at: "2026-03-05T12:00" });
  const account = "second.wife.en@veltari.test";
  const wife = await server.clientFor(account);
  const profileData = (await wife.profile.get.query())!;
  const parentProfile = { ...profileData.parentProfile, maritalStatus: "gescheiden" };
  await wife.profile.save.mutate({ profileData: { ...profileData, parentProfile } });
  const shown = await openScreen(<HomeScreen />, { ...phone, server, account, at: "2026-03-05T12:00" });
  expect(shown.record().parentProfile.maritalStatus).toBe("");
});

test("a child is a year older on its birthday, and the day's review opens, on a tab that stayed open", async () => {
  const account = "father.en@veltari.test";
  await openScreen(<HomeScreen />, { ...phone, account, at: "2026-03-11T12:00" });
  await press(/^Your Children/);
  screen.getByText("10 years");
  // The review stands open at first, and this press folds it up. Finding it expanded after the
  // return shows that the new day opened it again.
  await press("Personal review");
  expect(screen.queryByRole("button", { name: "Personal review", expanded: true })).toBeNull();
  await leaveApp();
  await returnToApp("2026-03-12T12:00");
  screen.getByText("11 years");
  screen.getByRole("button", { name: "Personal review", expanded: true });
});

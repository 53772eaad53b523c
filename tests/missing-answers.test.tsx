/*
 * Opens screens against a local server whose answers fail, lack members or come too late, and
 * checks that the screens stay usable and recover. Two helpers do the damage: startWithout makes
 * named requests fail, and startIncomplete strips members from answers until its switch is turned.
 * Most tests then press the new try or come back to the app, and compare what is shown or recorded
 * with what was there before.
 */
import { QueryClient, QueryClientProvider, useQuery } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { RefreshControl, Text } from "react-native";
import { AppBoundary } from "@/components/shell/app-boundary";
import { gatedScreen } from "@/components/shell/gated-screen";
import type { Child } from "@/lib/app-state/types";
import { shownAlerts } from "@/platform/alert.web";
import FamilyScreen from "@/screens/(tabs)/family";
import HomeScreen from "@/screens/(tabs)/index";
import MessagesScreen from "@/screens/(tabs)/messages";
import WeeklyScreen from "@/screens/(tabs)/weekly";
import ArticleGeneratorScreen from "@/screens/admin/article-generator";
import AdminFeedbackScreen from "@/screens/admin/feedback";
import AdminUsersScreen from "@/screens/admin/users";
import ParentMonitorScreen from "@/screens/child-account/parent-monitor";
import FindSpecialistScreen from "@/screens/find-specialist";
import NewsletterListScreen from "@/screens/newsletter/index";
import TreatmentPlanDetailScreen from "@/screens/specialist/plan/[id]";
import SpouseProfileScreen from "@/screens/spouse-profile";
import { startLocalServer } from "@/server/testing";
import { leaveApp, openScreen, press, returnToApp, settle, type } from "./screen";

const english = { language: "en", at: "2026-03-05T12:00" } as const;
const parent = { ...english, account: "mother.en@veltari.test" };

/** The app asks twice before it says so. */
async function startWithout(...names: string[]) {
  const server = await startLocalServer();
  // Two failures for each name, because after a single one the app's second request would succeed
  // and no message would appear.
  for (const name of names) server.controls.fail(name, 2);
  return server;
}

/**
 * The plan and its notes are separate requests. Both fail, so a new try that repeats only one of
 * them would not complete the page.
 */
const PLAN = ["specialist.getPlan", "specialist.planNotes"];

test.each([
  ["whose profile it is", <SpouseProfileScreen key="" />, ["links.listPartners"], "husband.en@veltari.test", "Hafsa"],
  [
    "who has written",
    <FindSpecialistScreen key="" />,
    ["specialist.getMessages"],
    parent.account,
    "Your conversations",
  ],
  ["a plan and its notes", <TreatmentPlanDetailScreen key="" />, PLAN, "supervisor@veltari.test", "Notes & Feedback"],
])("a new try asks for all that a page waits for: %s", async (_what, page, missing, account, expected) => {
  const route = "/specialist/plan/1";
  await openScreen(page, { ...english, account, route, server: await startWithout(...missing) });
  // Makes sure that the failure really showed; otherwise the text found after the new try would
  // prove nothing.
  expect(screen.queryByText(new RegExp(expected))).toBeNull();
  await press("Try again");
  expect(screen.getAllByText(new RegExp(expected)).length).toBeGreaterThan(0);
});

test("one failed read takes no users from who runs the service", async () => {
  const server = await startLocalServer();
  await openScreen(<AdminUsersScreen />, { ...english, account: "owner@veltari.test", server });
  const users = screen.getAllByText(/veltari\.test/).length;
  server.controls.fail("admin.users", 2);
  // There is no finger to pull the list down here, so the handler is called directly. The request
  // behind it fails twice, and the users read earlier must remain, as many as before.
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await settle();
  expect(screen.getAllByText(/veltari\.test/)).toHaveLength(users);
});

test("after a start without the server the user's code and the children's goals come when the tab is opened again", async () => {
  const server = await startLocalServer();
  // The code is made on the server before the phone starts, so that there is something to find
  // once the connection is back.
  await (await server.clientFor(parent.account)).links.generateMyId.mutate({ birthDate: "1990-05-01" });
  const phone = await openScreen(<FamilyScreen />, { ...parent, server, offline: true });
  expect([screen.queryByText("My ID"), screen.queryByText("0/0")]).toEqual([null, null]);
  phone.offline = false;
  // Being online again is not enough by itself: the test goes to another screen and back, which
  // opens the tab anew.
  for (const leave of [() => router.push("/qibla"), router.back]) {
    act(leave);
    await settle();
  }
  screen.getByText("My ID");
  expect(screen.getAllByText(/^0\/\d/).length).toBeGreaterThan(0);
});

test("a page that speaks Dutch to everybody also says in Dutch that it couldn't be loaded", async () => {
  // The account's language is English, yet the button must be found by its Dutch name.
  await openScreen(<NewsletterListScreen />, { ...parent, offline: true });
  await press("Opnieuw proberen");
});

test("an account that went with its child isn't waited for", async () => {
  // No child account has the number 999. The screen must say so instead of waiting for it.
  await openScreen(<ParentMonitorScreen />, { ...parent, route: "/child-account/parent-monitor?childAccountId=999" });
  screen.getByText("No monitoring account for this child");
});

/** A service that leaves members out of all its answers, until it is whole. */
async function startIncomplete(isLeftOut: (member: unknown, name: string) => boolean) {
  const server = await startLocalServer();
  // An object and not a plain boolean, so that a test can turn the switch later and the fetch
  // below sees it at its next request.
  const service = { isWhole: false };
  const leaveOut = (name: string, value: unknown) => {
    // Names that only wrap an answer are spared: the nameless root, positions in a list, and
    // result, data and json. In {"result":{"data":{"json":{"name":"Yusuf"}}}} only name can be
    // left out, so the answer still arrives as an answer.
    const isMember = !/^(\d*|result|data|json)$/.test(name);
    // JSON.parse drops a member for which this returns undefined. As positions are spared, lists
    // get no holes.
    return isMember && isLeftOut(value, name) ? undefined : value;
  };
  const fetch: typeof server.fetch = async (address, request) => {
    const response = await server.fetch(address, request);
    if (service.isWhole || !address.includes("/api/trpc/")) return response;
    // The old response is passed along as the settings of the new one, so that status and headers
    // stay the same.
    return new Response(JSON.stringify(JSON.parse(await response.text(), leaveOut)), response);
  };
  // Only the copy has the damaging fetch. It calls the original server's fetch, so it doesn't call
  // itself.
  return { server: { ...server, fetch }, service };
}

/** His mother isn't named, so it is looked for among those who share him. */
const YUSUF: Child = {
  id: "yusuf_20180512",
  name: "Yusuf",
  birthDate: "2018-05-12",
  gender: "jongen",
  profileCompleted: true,
  laterInvullen: false,
  parentId: "",
};

/**
 * Gives an empty list when there is no such button, so it also serves to check that none is left.
 */
const newTries = () => screen.queryAllByRole("button", { name: "Try again" });

/**
 * With "object" this also matches lists and null, since typeof calls them all objects.
 */
const isOfType = (type: string) => (member: unknown) => typeof member === type;

// Each page is opened with each of the four kinds of member missing, which makes twenty tests.
describe.each([
  ["home", <HomeScreen key="" />],
  ["family", <FamilyScreen key="" />],
  ["the network", <MessagesScreen key="" />],
  ["the week", <WeeklyScreen key="" />],
  ["a spouse's profile", <SpouseProfileScreen key="" />],
])("%s stays, and is whole after a new try, when answers lack", (_tab, page) => {
  test.each([
    ["lists", Array.isArray],
    ["texts", isOfType("string")],
    ["numbers", isOfType("number")],
    ["records", isOfType("object")],
  ])("%s", async (_members, isLeftOut) => {
    const { server, service } = await startIncomplete(isLeftOut);
    const tab = gatedScreen({ route: { name: "" }, children: page });
    await openScreen(tab, { ...english, account: "husband.en@veltari.test", server, record: { children: [YUSUF] } });
    service.isWhole = true;
    // A page may have got by without the missing members; then there is no button and this does
    // nothing. Where buttons do appear, one press on each must be enough.
    for (const button of newTries()) fireEvent.press(button);
    await settle();
    expect(newTries()).toHaveLength(0);
  });
});

const PLAN_PAGE = <TreatmentPlanDetailScreen key="" />;

// A member is left out by its name, wherever it occurs in the answers. The page must show a
// fallback or simply go on, without a request to try again and without the word "undefined".
test.each([
  ["message", <AdminFeedbackScreen key="" />, "owner@veltari.test", "Mark handled"],
  ["status", PLAN_PAGE, "supervisor@veltari.test", "unknown"],
  ["title", PLAN_PAGE, "supervisor@veltari.test", "Treatment plan"],
  ["type", PLAN_PAGE, "supervisor@veltari.test", /Notes & Feedback/],
])("what comes without its %s can be read", async (missing, page, account, expected) => {
  const { server } = await startIncomplete((_member, name) => name === missing);
  await openScreen(page, { ...english, account, server, route: "/specialist/plan/1" });
  expect(screen.getAllByText(expected).length).toBeGreaterThan(0);
  expect([newTries().length, screen.queryAllByText(/undefined/).length]).toEqual([0, 0]);
});

test("an article that comes without its text wasn't written", async () => {
  const { server } = await startIncomplete((_member, name) => name === "contentNl");
  await openScreen(<ArticleGeneratorScreen />, { ...english, account: "owner@veltari.test", server });
  await type("Source material *", "Patience");
  await press("Generate article");
  // Exactly one alert, and it is an error: an answer without the text may not pass for a success.
  expect(shownAlerts.map(({ title }) => title)).toEqual(["Error"]);
});

test.each(["id", "name", "birthDate", "childId", "date", "description", "completed"])(
  "the family's record stays as it is when the service leaves out %s",
  async (missing) => {
    const { server, service } = await startIncomplete((_member, name) => name === missing);
    // The first load is complete, so that the record has something to lose.
    service.isWhole = true;
    const phone = await openScreen(<HomeScreen />, { ...english, account: "father.en@veltari.test", server });
    const { children, environments, issues, dailyCheckins } = phone.record();
    // Empty lists would make the comparison at the end pass without proving anything.
    for (const list of [children, environments, issues, dailyCheckins]) expect(list).not.toHaveLength(0);
    service.isWhole = false;
    await leaveApp();
    // The app opened at 12:00 and comes back an hour later, now with a service that leaves the
    // member out.
    await returnToApp("2026-03-05T13:00");
    expect(phone.record()).toMatchObject({ children, environments, issues, dailyCheckins });
  },
);

/**
 * The question mark guards only against data that is absent. An empty object gets past it and
 * makes join throw, which is the crash that the next test needs.
 */
function Day() {
  const { data } = useQuery({ queryKey: ["day"], queryFn: async () => ({ questions: ["How was it?"] }) });
  return <Text>{data?.questions.join()}</Text>;
}

test("an answer with which the app can't even start isn't kept for the next try", async () => {
  // Kept answers don't grow old here, so the query won't fetch again by itself. The test can only
  // pass if the boundary drops the bad answer.
  const queryClient = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
  queryClient.setQueryData(["day"], {});
  render(
    <AppBoundary queryClient={queryClient}>
      <QueryClientProvider client={queryClient}>
        <Day />
      </QueryClientProvider>
    </AppBoundary>,
  );
  fireEvent.press(screen.getByText(/Try again/));
  await screen.findByText("How was it?");
  // Empties the cache, so that nothing of it lingers after the test.
  queryClient.clear();
});

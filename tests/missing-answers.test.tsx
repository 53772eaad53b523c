import { act, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { RefreshControl } from "react-native";
import FamilyScreen from "@/screens/(tabs)/family";
import AdminUsersScreen from "@/screens/admin/users";
import ParentMonitorScreen from "@/screens/child-account/parent-monitor";
import FindSpecialistScreen from "@/screens/find-specialist";
import NewsletterListScreen from "@/screens/newsletter/index";
import SpouseProfileScreen from "@/screens/spouse-profile";
import { startLocalServer } from "@/server/testing";
import { openScreen, press, settle } from "./screen";

const english = { language: "en", at: "2026-03-05T12:00" } as const;
const parent = { ...english, account: "mother.en@veltari.test" };

/** The app asks twice before it says so. */
async function startWithout(...names: string[]) {
  const server = await startLocalServer();
  for (const name of names) server.controls.fail(name, 2);
  return server;
}

test.each([
  ["whose profile it is", <SpouseProfileScreen key="" />, "links.listPartners", "husband.en@veltari.test", "Hafsa"],
  ["who has written", <FindSpecialistScreen key="" />, "specialist.getMessages", parent.account, "Your conversations"],
])("a new try asks for all that a page waits for: %s", async (_what, page, missing, account, expected) => {
  await openScreen(page, { ...english, account, server: await startWithout(missing) });
  expect(screen.queryByText(new RegExp(expected))).toBeNull();
  await press("Try again");
  expect(screen.getAllByText(new RegExp(expected)).length).toBeGreaterThan(0);
});

test("one failed read takes no users from who runs the service", async () => {
  const server = await startLocalServer();
  await openScreen(<AdminUsersScreen />, { ...english, account: "owner@veltari.test", server });
  const users = screen.getAllByText(/veltari\.test/).length;
  server.controls.fail("admin.users", 2);
  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await settle();
  expect(screen.getAllByText(/veltari\.test/)).toHaveLength(users);
});

test("after a start without the server the user's code and the children's goals come when the tab is opened again", async () => {
  const server = await startLocalServer();
  await (await server.clientFor(parent.account)).links.generateMyId.mutate({ birthDate: "1990-05-01" });
  const phone = await openScreen(<FamilyScreen />, { ...parent, server, offline: true });
  expect([screen.queryByText("My ID"), screen.queryByText("0/0")]).toEqual([null, null]);
  phone.offline = false;
  for (const leave of [() => router.push("/qibla"), router.back]) {
    act(leave);
    await settle();
  }
  screen.getByText("My ID");
  expect(screen.getAllByText(/^0\/\d/).length).toBeGreaterThan(0);
});

test("a page that speaks Dutch to everybody also says in Dutch that it couldn't be loaded", async () => {
  await openScreen(<NewsletterListScreen />, { ...parent, offline: true });
  await press("Opnieuw proberen");
});

test("an account that went with its child isn't waited for", async () => {
  await openScreen(<ParentMonitorScreen />, { ...parent, route: "/child-account/parent-monitor?childAccountId=999" });
  screen.getByText("No monitoring account for this child");
});

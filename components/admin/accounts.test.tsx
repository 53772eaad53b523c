/*
 * Runs the admin screens for accounts against a local server and checks both what the screen shows
 * and what the server holds afterwards. Tests that need to change data behind the screen's back
 * start the server themselves and pass it to openScreen, so that the screen and the extra clients
 * talk to the same one. Further clients signed in as other accounts play the colleague or read the
 * outcome. Alerts are read from the end of shownAlerts, the latest one last.
 */
import { screen } from "@testing-library/react-native";
import { shownAlerts } from "@/platform/alert.web";
import SettingsScreen from "@/screens/(tabs)/settings";
import CreateSpecialistScreen from "@/screens/admin/create-specialist";
import AdminListScreen from "@/screens/admin/list";
import AdminPanelScreen from "@/screens/admin/panel";
import SpecialistDetailScreen from "@/screens/admin/specialist";
import AdminUserDetailScreen from "@/screens/admin/user";
import AdminUsersScreen from "@/screens/admin/users";
import { startLocalServer } from "@/server/testing";
import { answerAlert, choose, openScreen, press, settle, type } from "@/tests/screen";

/**
 * Spread into the options of openScreen. With as const the language stays the literal "en" instead
 * of widening to string.
 */
const moderator = { account: "moderator@veltari.test", language: "en" } as const;

/**
 * Prepares a server, a client of the owner and the user whom the test will change. The id is asked
 * from the server rather than written down, and the route is built from it.
 */
async function startWithMother() {
  const server = await startLocalServer();
  const mother = await server.clientFor("mother@veltari.test");
  const owner = await server.clientFor("owner@veltari.test");
  const { id } = (await mother.auth.me.query())!;
  // Asks the server anew at each call, so it tells what is stored and not what the screen
  // believes. It gives undefined once the user is no longer in the list.
  const rolesNow = async () => (await owner.admin.users.query()).find((user) => user.id === id)?.roles;
  return { server, owner, id, rolesNow, route: `/admin/user?id=${id}` };
}

test("the way in stands in the settings of who runs the service, and of nobody else", async () => {
  const phone = await openScreen(<SettingsScreen />, { ...moderator, route: "/settings" });
  await press(/^Admin Panel/);
  expect(phone.route()).toBe("/admin/panel");
  await openScreen(<SettingsScreen />, { account: "supervisor@veltari.test", language: "en", route: "/settings" });
  // queryByText returns null where getByText would throw, which is what lets a test assert that
  // something is absent.
  expect(screen.queryByText("Admin Panel")).toBeNull();
});

// Each row is a route, the screen behind it and the failure text that has to appear. The screens
// are opened directly, so the refusal can't come from a missing button in the settings.
test.each([
  ["/admin/panel", AdminPanelScreen, /Could not load the numbers/],
  ["/admin/users", AdminUsersScreen, /Could not load users/],
  ["/admin/list", AdminListScreen, /Could not load/],
  ["/admin/specialist?id=18", SpecialistDetailScreen, /Could not load/],
  ["/admin/user?id=2", AdminUserDetailScreen, /could not be loaded/],
])("a supervisor who types %s learns nothing of anybody", async (route, Screen, hint) => {
  await openScreen(<Screen />, { account: "supervisor@veltari.test", language: "en", route });
  expect(screen.getByText(hint)).toBeTruthy();
  // The hint alone wouldn't prove that no data was drawn next to it, so names and mail addresses
  // are looked for as well.
  expect(screen.queryByText(/Haddad|Mansour|veltari\.test/)).toBeNull();
});

test("a user is found by a piece of the address and opened", async () => {
  const phone = await openScreen(<AdminUsersScreen />, { ...moderator, route: "/admin/users" });
  // The blanks around the text and the capitals are deliberate input: the search has to find its
  // one match in spite of them.
  await type("Search by name or email", " FIRST.wife@ ");
  expect(screen.getByText("1")).toBeTruthy();
  // The search text stays in place while the role is narrowed, so both conditions count together:
  // one match becomes none. Choosing All lifts the role and brings the match back.
  await choose("Owner");
  expect(screen.getByText("No users")).toBeTruthy();
  await choose("All");
  await press(/Nadia Farouki/);
  expect(phone.route()).toBe("/admin/user?id=4");
});

test("a tap changes its own role only: what a colleague has taken meanwhile stays taken", async () => {
  const { server, owner, id, rolesNow, route } = await startWithMother();
  // The order matters. The screen loads parent and moderator, then the owner takes moderator away
  // without the screen knowing. If the tap sent the loaded list plus specialist, moderator would
  // come back; the expected result is parent and specialist.
  await owner.admin.updateUserRoles.mutate({ userId: id, roles: ["parent", "moderator"] });
  await openScreen(<AdminUserDetailScreen />, { ...moderator, server, route });
  await owner.admin.updateUserRoles.mutate({ userId: id, roles: ["parent"] });
  await press("Educational specialist");
  expect(await rolesNow()).toEqual(["parent", "specialist"]);
  expect(screen.getByLabelText("Permissions: Parent, Educational specialist")).toBeTruthy();

  // Not a moderator's to give: nothing is said, and nothing is shown that isn't so.
  const before = shownAlerts.length;
  await press("Owner");
  // The number of alerts is compared with the number just before the press, because earlier alerts
  // stay in the array.
  expect([await rolesNow(), shownAlerts.length]).toEqual([["parent", "specialist"], before]);
});

test("a deletion that is refused says why; one that works leads back", async () => {
  const { server, id, route } = await startWithMother();
  // User 17 is one whom this moderator may not delete, so the confirmed deletion comes back as an
  // alert with the server's reason.
  await openScreen(<AdminUserDetailScreen />, { ...moderator, server, route: "/admin/user?id=17" });
  await press("Delete user");
  await answerAlert("Delete");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Could not delete user", message: /allowed/ });
  screen.unmount();

  const phone = await openScreen(<AdminUserDetailScreen />, { ...moderator, server, route });
  await press("Delete user");
  await answerAlert("Delete");
  expect(phone.route()).toBe("/admin/users");
  // Arriving at the list of users doesn't prove that anything was deleted, so a fresh client of
  // the owner looks whether the id is gone.
  expect(
    (await server.clientFor("owner@veltari.test").then((owner) => owner.admin.users.query())).some(
      (user) => user.id === id,
    ),
  ).toBe(false);
});

test("a family is entrusted with one tap, and only one at a time", async () => {
  const server = await startLocalServer();
  await openScreen(<SpecialistDetailScreen />, { ...moderator, server, route: "/admin/specialist?id=19&name=Uthman" });
  await type("Search families…", "V0003");
  // Keeps the first assignment pending until letGo is called. The second family is tapped within
  // that time, and that tap must have no effect, not even after the first call is through.
  const letGo = server.controls.hold("admin.assignFamily");
  await press(/^Mansour/, "checkbox");
  await type("Search families…", "V0009");
  await press(/^Kamal/, "checkbox");
  letGo();
  await settle();
  const colleague = await server.clientFor("colleague@veltari.test");
  expect(screen.getByText("1 families assigned")).toBeTruthy();
  // toMatchObject compares the length of arrays too, so a second family in the answer would fail
  // here.
  expect(await colleague.specialist.families.query()).toMatchObject([{ family: { name: "Mansour" } }]);
});

test("a supervisor's account that is refused keeps what was typed", async () => {
  const phone = await openScreen(<CreateSpecialistScreen />, { ...moderator, route: "/admin/create-specialist" });
  await type("Name", " Nour ");
  await type("Email address", "mother@veltari.test");
  await press("Create account");
  // The password is still missing at this point, which gives a notice instead of an error from the
  // server.
  expect(shownAlerts.at(-1)?.title).toBe("Notice");
  // Blanks count as characters of a password, so this press gets past the notice and ends at the
  // message about the address.
  await type("Password", "      ");
  await press("Create account");
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Error", message: /already/ });
  // Nothing but the address is typed again. That the next press succeeds shows that the name and
  // the password outlived both refusals.
  await type("Email address", "nour@veltari.test");
  await press("Create account");
  await answerAlert("OK");
  expect(phone.route()).toBe("/admin/list?type=specialists");
});

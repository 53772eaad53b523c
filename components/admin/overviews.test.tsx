import { screen } from "@testing-library/react-native";
import { shownAlerts } from "@/platform/alert.web";
import AdminDashboardScreen from "@/screens/admin";
import AdminManagementScreen from "@/screens/admin/management";
import AdminSiteAnalyticsScreen from "@/screens/admin/site-analytics";
import { startLocalServer } from "@/server/testing";
import { answerAlert, choose, openScreen, press } from "@/tests/screen";

const moderator = { account: "moderator@veltari.test", language: "ar" } as const;

test("the dashboard lists what is asked for, and nothing to who has no right to it", async () => {
  const phone = await openScreen(<AdminDashboardScreen />, { ...moderator, route: "/admin" });
  await choose("Content");
  expect(screen.getByText(/^Content \([1-9]/)).toBeTruthy();
  await press("+ Nieuw");
  expect(phone.route()).toBe("/admin/content-editor");

  await openScreen(<AdminDashboardScreen />, { account: "supervisor@veltari.test", language: "nl", route: "/admin" });
  await choose("Gebruikers");
  expect(screen.queryByText(/^Gebruikers \(/)).toBeNull();
  expect(screen.getByText("Dit kon niet worden geladen.")).toBeTruthy();
});

test("a family that is deleted is gone from the list, and its children with it", async () => {
  const server = await startLocalServer();
  await openScreen(<AdminManagementScreen />, { ...moderator, server, route: "/admin/management" });
  const owner = await server.clientFor("owner@veltari.test");
  const [family] = await owner.admin.families.query();
  await press(`Verwijderen: ${family.name}`);
  expect(shownAlerts.at(-1)?.message).toContain(`"${family.name}"`);
  await answerAlert("Verwijderen");
  expect((await owner.admin.families.query()).some(({ id }) => id === family.id)).toBe(false);
  expect(screen.queryByText(`Code: ${family.inviteCode}`)).toBeNull();
});

test("visitors of the website are shown for a period, or why they can't be", async () => {
  const server = await startLocalServer();
  const route = "/admin/site-analytics";
  await openScreen(<AdminSiteAnalyticsScreen />, { account: "owner@veltari.test", language: "en", server, route });
  expect(screen.getByText("Visits per day")).toBeTruthy();
  await choose("7 days");
  expect(screen.getByText("Most-read articles")).toBeTruthy();
  await openScreen(<AdminSiteAnalyticsScreen />, { account: "supervisor@veltari.test", language: "en", server, route });
  expect(screen.getByText(/logged in as admin\. \(FORBIDDEN\)/)).toBeTruthy();
});

import { act, fireEvent, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { OwnChildren } from "@/components/network/own-children";
import { formatTime, weekColumns } from "@/lib/child-monitor/week";
import { monitorRoute } from "@/lib/children/routes";
import { buildChild } from "@/lib/onboarding/children";
import { shownAlerts } from "@/platform/alert.web";
import HomeScreen from "@/screens/(tabs)";
import ParentMonitorScreen from "@/screens/child-account/parent-monitor";
import { startLocalServer } from "@/server/testing";
import {
  answerAlert,
  choose,
  isSaidAloud,
  keptItems,
  openScreen,
  press,
  returnToApp,
  settle,
  type,
} from "@/tests/screen";

const father = { account: "husband@veltari.test", language: "nl" } as const;

async function routeToSon(server: Awaited<ReturnType<typeof startLocalServer>>) {
  const record = await (await server.clientFor(father.account)).profile.get.query();
  const { pathname, params } = monitorRoute(record!.children[1]);
  return `${pathname}?${new URLSearchParams(Object.entries(params).map(([name, value]) => [name, String(value)]))}`;
}

test("a father makes one account for his son, also when the list of accounts failed at first", async () => {
  const server = await startLocalServer();
  const route = await routeToSon(server);
  const mother = await server.clientFor("first.wife@veltari.test");
  server.controls.fail("childAccount.list", 2);
  await openScreen(<ParentMonitorScreen />, { ...father, server, route });
  expect(screen.getByText("Bilal volgen")).toBeTruthy();
  expect(screen.queryByText("Geen monitoraccount voor dit kind")).toBeNull();
  await press("Opnieuw proberen");

  server.controls.fail("childAccount.list", 2);
  await press("Monitoraccount aanmaken");
  expect(shownAlerts.at(-1)?.title).toBe("Aanmaken mislukt");

  // Meanwhile his mother made one.
  const childProfileId = Number(new URLSearchParams(route.split("?")[1]).get("childId"));
  const wanted = { childProfileId, ageGroup: "12-14", gender: "male", language: "nl" } as const;
  const { accessCode } = await mother.childAccount.create.mutate(wanted);
  await press("Monitoraccount aanmaken");
  expect(screen.getByText(accessCode)).toBeTruthy();
  expect(await mother.childAccount.list.query()).toHaveLength(2);
});

test("a child whose number was forgotten gets its own account back, when a parent says which that is", async () => {
  const server = await startLocalServer({ traits: ["strip", "effects"] });
  const parent = await server.clientFor(father.account);
  const before = { childProfileId: 7, ageGroup: "12-14", gender: "male", language: "nl" } as const;
  await parent.childAccount.create.mutate(before);
  const { accessCode } = (await parent.childAccount.list.query()).find(({ childProfileId }) => childProfileId === 7)!;
  const route = await routeToSon(server);
  const phone = await openScreen(<ParentMonitorScreen />, { ...father, server, route });
  expect(screen.queryByRole("button", { name: /Meisje/ })).toBeNull();
  await press(new RegExp(accessCode));
  await answerAlert("Annuleren");
  expect(screen.queryByText("Overzicht")).toBeNull();
  await press(new RegExp(accessCode));
  await answerAlert("Doorgaan");
  expect(screen.getByText("Overzicht")).toBeTruthy();
  expect(monitorRoute(phone.record().children[1]).params.childId).toBe(7);
});

test("a daughter whose gender nobody has told gets no account as a boy, and an older account of hers asks for it, too", async () => {
  const server = await startLocalServer({ traits: ["strip", "effects"] });
  const parent = await server.clientFor(father.account);
  const profileData = (await parent.profile.get.query())!;
  const children = profileData.children.map((child) => ({ ...child, gender: "" as const }));
  await parent.profile.save.mutate({ profileData: { ...profileData, children } });
  const open = async (place: number) => {
    const { pathname, params } = monitorRoute(children[place]);
    const route = `${pathname}?childId=${params.childId}&childName=${children[place].name}`;
    return openScreen(<ParentMonitorScreen />, { ...father, server, route });
  };
  await open(1);
  expect(screen.getByRole("button", { name: "Monitoraccount aanmaken" })).toBeDisabled();
  await choose("Meisje");
  await press("Monitoraccount aanmaken");
  expect((await parent.childAccount.list.query()).at(-1)).toMatchObject({ gender: "female" });

  const phone = await open(0);
  screen.getByText("Overzicht");
  await choose("Meisje");
  expect(phone.record().children[0].gender).toBe("meisje");
  expect(screen.queryByText(/jongen of een meisje/)).toBeNull();
});

test("a parent who is refused a child's account can ask for it by the child's code", async () => {
  const server = await startLocalServer();
  const [man, woman] = await Promise.all(["code", "admin"].map((name) => server.clientFor(`${name}@veltari.test`)));
  const profileData = (await woman.profile.get.query())!;
  const children = [buildChild({ name: "Sara", birthDate: "2013-05-06" }, "Hafsa")];
  await woman.profile.save.mutate({ profileData: { ...profileData, children } });
  const partnerPublicId = (await woman.links.getMyId.query()).publicId!;
  await man.links.linkPartnerByPublicId.mutate({ partnerPublicId, relationship: "partner" });
  await woman.links.confirmLink.mutate({ senderId: (await man.auth.me.query())!.id });
  await man.links.syncWithPartner.mutate();
  const [{ partnershipId }] = await woman.links.listPartners.query();
  await woman.links.dissolvePartner.mutate({ partnershipId });

  const [copy] = (await man.profile.get.query())!.children;
  const { pathname, params } = monitorRoute(copy);
  const route = `${pathname}?childId=${params.childId}&childName=Sara`;
  await openScreen(<ParentMonitorScreen />, { language: "nl", account: "code@veltari.test", server, route });
  await choose("Meisje");
  // What is refused for another reason says nothing about the child.
  server.controls.fail("childAccount.create", 1, 403, "email_not_verified");
  await press("Monitoraccount aanmaken");
  expect(shownAlerts).toEqual([]);
  act(() => router.back());
  await settle();
  await press("Monitoraccount aanmaken");
  expect(shownAlerts.at(-1)?.message).toContain("met de code van het kind");
  expect(await woman.links.incomingLinkRequests.query()).toEqual([]);
  await answerAlert("Verzoek versturen");
  expect(await woman.links.incomingLinkRequests.query()).toHaveLength(1);
});

test("a child's call for help stands in the chat when the parent looks again, and a failed answer stays typed", async () => {
  const server = await startLocalServer();
  const child = await server.clientFor("first.wife@veltari.test");
  await openScreen(<ParentMonitorScreen />, {
    ...father,
    server,
    route: "/child-account/parent-monitor?childAccountId=1&childName=100%25+Hafsah",
  });
  expect(screen.getByText("100% Hafsah volgen")).toBeTruthy();
  await choose("Chat");
  await child.familyChat.send.mutate({ childAccountId: 1, senderType: "child", content: "Help" });
  await choose("Overzicht");
  await choose("Chat");
  expect(screen.getByText("Help")).toBeTruthy();

  server.controls.fail("familyChat.send");
  await type("Schrijf een bericht...", "Ik kom eraan");
  await press("Versturen");
  expect(screen.getByLabelText("Schrijf een bericht...").props.value).toBe("Ik kom eraan");
  await child.familyChat.send.mutate({ childAccountId: 1, senderType: "child", content: "Snel!" });
  const letGo = server.controls.hold("familyChat.getMessages");
  await press("Versturen");
  expect(screen.getByLabelText("Schrijf een bericht...").props.value).toBe("");
  expect(screen.getByText("Ik kom eraan")).toBeTruthy();

  letGo();
  await settle();
  expect(["Ik kom eraan", "Snel!"].map(isSaidAloud)).toEqual([false, true]);
});

test("a child's call for help stands where its parents follow it, until each of them has looked", async () => {
  const server = await startLocalServer();
  const child = await server.clientFor(father.account);
  const call = () =>
    child.familyChat.send.mutate({ childAccountId: 1, senderType: "child", content: "🆘 I was exposed to a fitnah" });
  await openScreen(<OwnChildren />, { ...father, server });
  expect(screen.queryByText(/vraagt om hulp/)).toBeNull();
  await call();
  for (const page of [<HomeScreen key="home" />, <OwnChildren key="network" />]) {
    await openScreen(page, { ...father, server });
    screen.getByText("🆘 Hafsah vraagt om hulp");
  }
  const route = "/child-account/parent-monitor?childAccountId=1";

  await openScreen(<ParentMonitorScreen />, { ...father, server, route });
  await choose("🆘 Chat");
  screen.getByText(/exposed/);
  screen.getByText("Chat");
  const stored = await keptItems();
  await openScreen(<OwnChildren />, { ...father, server, stored });
  expect(screen.queryByText(/vraagt om hulp/)).toBeNull();
  await openScreen(<OwnChildren />, { ...father, account: "first.wife@veltari.test", server, stored });
  screen.getByText("🆘 Hafsah vraagt om hulp");
});

test("a call for help is heard at home also from an account whose child goes by another number since", async () => {
  const server = await startLocalServer({ traits: ["strip", "effects"] });
  const child = await server.clientFor(father.account);
  const wanted = { childProfileId: 12345, ageGroup: "12-14", gender: "female", language: "nl" } as const;
  await child.childAccount.create.mutate(wanted);
  const childAccountId = (await child.childAccount.list.query()).find((each) => each.childProfileId === 12345)!.id;
  await child.familyChat.send.mutate({ childAccountId, senderType: "child", content: "🆘 Help" });
  const phone = await openScreen(<HomeScreen />, { ...father, server });
  await press("🆘 Een kind vraagt om hulp");
  expect(phone.route()).toBe(`/child-account/parent-monitor?childAccountId=${childAccountId}&tab=chat`);
});

test("a task that was set with two quick taps shows at once, and counts once the child has done it", async () => {
  const server = await startLocalServer();
  const route = "/child-account/parent-monitor?childAccountId=1";
  await openScreen(<ParentMonitorScreen />, { ...father, server, route });
  await choose("Taken");
  await choose(/Sport/);
  await type("Taaknaam...", "  Voetballen ");
  const release = server.controls.hold("customTasks.list");
  const add = screen.getByRole("button", { name: "Toevoegen" });
  act(() => {
    fireEvent.press(add);
    fireEvent.press(add);
  });
  await settle();
  expect(screen.getByText("Openstaande taken (3)")).toBeTruthy();
  await type("Taaknaam...", "Lezen");
  expect(screen.getByRole("button", { name: "Toevoegen" })).toBeEnabled();
  release();

  const child = await server.clientFor(father.account);
  const [{ id }] = (await child.customTasks.list.query({ childAccountId: 1 })).slice(-1);
  await child.customTasks.complete.mutate({ taskId: id });
  await choose("Overzicht");
  await returnToApp();
  await choose("Taken");
  expect(screen.getByText("Voltooide taken (2)")).toBeTruthy();
});

test("a week has the days of UTC under the weekdays of the phone", () => {
  // Half past midnight in Amsterdam: still the day before in UTC.
  const columns = weekColumns(new Date("2026-03-05T00:30:00+01:00"), [{ date: "2026-03-04" }]);
  expect(columns.map(({ dayKey }) => dayKey).at(-1)).toBe("2026-03-04");
  expect(columns.at(-1)).toMatchObject({ isToday: true, weekday: 4, summary: { date: "2026-03-04" } });
  expect([59, 3599, 3600].map((seconds) => formatTime(seconds, "nl"))).toEqual(["0 min", "59 min", "1u 0m"]);
  expect(formatTime(3660, "ar")).toBe("1س 1د");
});

import { screen } from "@testing-library/react-native";
import { childProfileNumber } from "@/lib/children/child";
import { phone as notifications } from "@/platform/notifications.web";
import { answerPermission } from "@/platform/permissions.web";
import { usageStats } from "@/platform/usage-stats.web";
import ChildHomeScreen from "@/screens/child-account/home";
import { startLocalServer } from "@/server/testing";
import { keptItems, leaveApp, openScreen, returnToApp, settle } from "@/tests/screen";

jest.mock("@/constants/build", () => ({
  ...jest.requireActual("@/constants/build"),
  CHILD_MONITORING_ENABLED: true,
}));

const DATE = "2026-03-05";

const clock = (minute: number) => `${DATE}T12:${String(minute).padStart(2, "0")}`;

const gamePlayed = (minutes: number) => {
  const game = { packageName: "org.example.game", appName: "Game", category: "games", openCount: 1 };
  usageStats.days = [[{ ...game, usageSeconds: minutes * 60 }]];
};

test("siblings who share a phone each have their own day, and read in their language that it is followed", async () => {
  notifications.mayShow = async () => true;
  answerPermission("notifications", "granted");
  Object.assign(usageStats, { isPresent: true, isGranted: true });
  const server = await startLocalServer({ at: `${DATE}T12:00` });
  const parent = await server.clientFor("husband@veltari.test");
  const [{ id: sister }] = await parent.childAccount.list.query();
  const profile = await parent.profile.get.query();
  const childProfileId = childProfileNumber(profile!.children[1]);
  const account = { ageGroup: "12-14", gender: "male", language: "nl" } as const;
  const { id: brother } = await parent.childAccount.create.mutate({ childProfileId, ...account });

  let stored = {};
  /** A child is in the child mode from one minute past noon to another, and then gives the phone back. */
  async function visit(
    child: number,
    language: "nl" | "en" | "ar",
    from: number,
    to: number,
    meanwhile = async () => {},
  ) {
    const route = `/child-account/home?accountId=${child}&ageGroup=12-14&gender=male`;
    const options = {
      account: "husband@veltari.test",
      at: clock(from),
      server,
      route,
      stored: { ...stored, "@app_language": language },
    };
    await openScreen(<ChildHomeScreen />, options);
    const notices = notifications.shown.map(({ title }) => title);
    await meanwhile();
    jest.setSystemTime(new Date(clock(to)));
    screen.unmount();
    await settle();
    expect(notifications.shown).toEqual([]);
    stored = await keptItems();
    return notices;
  }
  const dayOf = async (childAccountId: number) => {
    const apps = await parent.childAppUsage.getDaily.query({ childAccountId, date: DATE });
    return apps
      .filter(({ packageName }) => /game|screens/.test(packageName))
      .map(({ appName, usageSeconds }) => `${appName} ${Math.round(usageSeconds / 60)}`);
  };

  gamePlayed(10);
  expect(await visit(sister, "ar", 0, 5)).toEqual(["فيلتاري — تتم مشاركة استخدامك للتطبيقات"]);
  gamePlayed(14);
  expect(await visit(brother, "nl", 20, 23)).toEqual(["Veltari — je app-gebruik wordt gedeeld"]);
  gamePlayed(34);
  await visit(sister, "en", 30, 31);
  expect(await dayOf(sister)).toEqual(["Game 14", "Veltari - child-home 5"]);
  expect(await dayOf(brother)).toEqual(["Veltari - child-home 3", "Game 20"]);

  // He plays another game and comes back to the app, which nobody left meanwhile.
  await visit(brother, "nl", 40, 58, async () => {
    await leaveApp();
    gamePlayed(49);
    await returnToApp(clock(55));
    expect(await dayOf(brother)).toContain("Game 35");
  });
});

import { childProfileNumber } from "@/lib/children/child";
import { SAMPLE_ACCESS_CODES } from "./groups/childMode/samples";
import { startServer, stopServers, type TestServer } from "./testing";

type Client = Awaited<ReturnType<TestServer["clientFor"]>>;

const DAY = "2026-03-05";

let server: TestServer;
let husband: Client;
let firstWife: Client;
let secondWife: Client;
beforeEach(async () => {
  server = await startServer();
  husband = await server.clientFor("husband@veltari.test");
  firstWife = await server.clientFor("first.wife@veltari.test");
  secondWife = await server.clientFor("second.wife@veltari.test");
});
afterEach(stopServers);

const numbersOf = async (client: Client) =>
  ((await client.profile.get.query())?.children ?? []).map(childProfileNumber);

test("both parents of a child use its one account; a co-wife and a stranger can't, by any call", async () => {
  const [account] = await husband.childAccount.list.query();
  expect(await firstWife.childAccount.list.query()).toEqual([account]);
  const code = SAMPLE_ACCESS_CODES.nl;
  expect(await firstWife.childAccount.login.mutate({ accessCode: ` ${code.toLowerCase()} ` })).toMatchObject({
    success: true,
    account: { id: account.id, ageGroup: "12-14", gender: "female" },
  });

  const childAccountId = account.id;
  const [task] = await husband.customTasks.list.query({ childAccountId });
  for (const other of [secondWife, await server.clientFor("father@veltari.test")]) {
    expect(await other.childAccount.list.query()).toEqual([]);
    expect(await other.childAccount.login.mutate({ accessCode: code })).toEqual({ success: false });
    for (const call of [
      () => other.familyChat.getMessages.query({ childAccountId, limit: 50 }),
      () => other.familyChat.send.mutate({ childAccountId, senderType: "parent", content: "Hello" }),
      () => other.childAppUsage.getDaily.query({ childAccountId, date: DAY }),
      () => other.customTasks.complete.mutate({ taskId: task.id }),
    ]) {
      await expect(call()).rejects.toMatchObject({ data: { code: "NOT_FOUND" } });
    }
  }
});

test("a co-wife who claims the child in her own record still can't open its account", async () => {
  const [daughter] = (await husband.profile.get.query())!.children;
  const record = (await secondWife.profile.get.query())!;
  const claimed = { ...daughter, motherId: undefined };
  await secondWife.profile.save.mutate({ profileData: { ...record, children: [...record.children, claimed] } });
  expect(await secondWife.childAccount.list.query()).toEqual([]);
});

test("asked for twice, also by the other parent, a child keeps one account; without a child there is none", async () => {
  const [, son] = await numbersOf(husband);
  const wanted = { childProfileId: son, ageGroup: "12-14", gender: "male", language: "nl" } as const;
  const made = await husband.childAccount.create.mutate(wanted);
  expect(await firstWife.childAccount.create.mutate(wanted)).toEqual(made);
  expect(await husband.childAccount.list.query()).toHaveLength(2);
  await expect(husband.childAccount.create.mutate({ ...wanted, childProfileId: 0 })).rejects.toThrow("childProfileId");
});

test("a day is made of the latest report, other apps' totals and what was added on the child's own screens", async () => {
  const [, son] = await numbersOf(husband);
  const account = { childProfileId: son, ageGroup: "12-14", gender: "male", language: "nl" } as const;
  const { id: childAccountId } = await husband.childAccount.create.mutate(account);
  const nothing = { dhikrCompleted: 0, tasksCompleted: 0, aiQuestionsAsked: 0, screensVisited: [] };
  for (const totalScreenTime of [60, 120]) {
    const appUsageMinutes = totalScreenTime / 60;
    const report = { childAccountId, date: DAY, appUsageMinutes, totalScreenTime, ...nothing };
    await husband.childActivity.syncDailySummary.mutate(report);
    const app = { usageSeconds: totalScreenTime, category: "other", openCount: 0 };
    const apps = [
      { ...app, packageName: "org.example.game", appName: "Game" },
      { ...app, packageName: "com.veltari.app.screens", appName: "Veltari - my-tasks" },
      { ...app, packageName: "com.veltari.app.screens", appName: "Veltari - ask-ai" },
    ];
    await husband.childAppUsage.bulkLog.mutate({ childAccountId, date: DAY, apps });
  }

  const usage = await firstWife.childAppUsage.getDaily.query({ childAccountId, date: DAY });
  expect(usage.map(({ usageSeconds }) => usageSeconds)).toEqual([120, 180, 180]);
  expect(await firstWife.childSummary.getDaily.query({ childAccountId, date: DAY })).toMatchObject({
    appUsageMinutes: 2,
    totalAppUsageSeconds: 240,
    screensVisited: ["my-tasks", "ask-ai"],
  });
});

test("parents who share a child read each other's news of it, and whoever doesn't share it nothing", async () => {
  const [daughter] = await numbersOf(husband);
  const [news] = await husband.sharedUpdates.list.query({ childId: daughter, limit: 30 });
  expect(news).toMatchObject({ updateType: "wird", isRead: false });
  await husband.sharedUpdates.markRead.mutate({ updateId: news.id });
  expect(await husband.sharedUpdates.list.query({ childId: daughter, limit: 30 })).toMatchObject([{ isRead: true }]);

  expect(await secondWife.sharedUpdates.list.query({ childId: daughter, limit: 30 })).toEqual([]);
  const update = { childId: 0, updateType: "health", content: "Well again" } as const;
  await expect(husband.sharedUpdates.create.mutate(update)).rejects.toMatchObject({ data: { code: "NOT_FOUND" } });
});

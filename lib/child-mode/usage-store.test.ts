import { removeItem } from "@/platform/store";
import { usageStats } from "@/platform/usage-stats.web";
import { categorizeScreen, getCategoryInfo } from "./usage-categories";
import {
  EXTERNAL_USAGE_KEY,
  endScreenTracking,
  fetchAndStoreExternalUsage,
  getStoredExternalUsage,
  getStoredSessions,
  pauseScreenTracking,
  removeUploadedSessions,
  resumeScreenTracking,
  SESSIONS_KEY,
  saveSessionsLocally,
  startScreenTracking,
  syncUsageToServer,
  type TimedScreen,
} from "./usage-store";

const SISTER = 7;
const BROTHER = 8;
const GAME = { packageName: "org.example.game", appName: "Game", usageSeconds: 60, category: "games", openCount: 2 };

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date("2026-03-05T12:00:00Z") });
  await Promise.all([removeItem(SESSIONS_KEY), removeItem(EXTERNAL_USAGE_KEY)]);
  Object.assign(usageStats, { isPresent: true, isGranted: true, days: [] });
});
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

function stay(screen: TimedScreen, seconds: number) {
  startScreenTracking(screen);
  pass(seconds);
}

test("adds up a child's stays on each screen, leaves out the shortest and a sibling's", async () => {
  stay("child-home", 60);
  endScreenTracking();
  await saveSessionsLocally(BROTHER);

  stay("my-tasks", 10.9);
  stay("child-chat", 2.9);
  stay("ask-ai", 5);
  stay("my-tasks", 4);
  endScreenTracking();
  await saveSessionsLocally(SISTER);

  const own = { packageName: "com.veltari.app.screens", openCount: 0 };
  expect(await syncUsageToServer(SISTER)).toEqual({
    childAccountId: SISTER,
    date: "2026-03-05",
    apps: [
      { ...own, appName: "Veltari - my-tasks", usageSeconds: 14, category: "tasks" },
      { ...own, appName: "Veltari - ask-ai", usageSeconds: 5, category: "learning" },
    ],
  });
  expect(await syncUsageToServer(99)).toBeUndefined();
});

test("time in the background doesn't count, and the same screen is timed on at the return", async () => {
  stay("ask-ai", 10);
  pauseScreenTracking();
  pass(8 * 3600);
  resumeScreenTracking();
  pass(5);
  endScreenTracking();
  resumeScreenTracking();
  pass(100);
  endScreenTracking();
  await saveSessionsLocally(SISTER);
  expect((await getStoredSessions()).map(({ durationSeconds }) => durationSeconds)).toEqual([10, 5]);
});

test("only what an accepted upload held is forgotten", async () => {
  stay("child-home", 10);
  endScreenTracking();
  await saveSessionsLocally(SISTER);
  const upload = await syncUsageToServer(SISTER);
  stay("child-home", 20);
  endScreenTracking();
  await Promise.all([saveSessionsLocally(SISTER), removeUploadedSessions(upload!)]);
  expect(await getStoredSessions()).toMatchObject([{ durationSeconds: 20 }]);
});

test("a newer reading takes the place of today's other apps; an empty one leaves them", async () => {
  usageStats.days = [[GAME]];
  await fetchAndStoreExternalUsage();
  usageStats.days = [[{ ...GAME, usageSeconds: 90 }]];
  await fetchAndStoreExternalUsage();
  usageStats.days = [];
  await fetchAndStoreExternalUsage();
  expect(await getStoredExternalUsage("2026-03-05")).toMatchObject([{ usageSeconds: 90 }]);

  pass(8 * 24 * 3600);
  usageStats.days = [[GAME]];
  await fetchAndStoreExternalUsage();
  expect(await getStoredExternalUsage()).toMatchObject([{ date: "2026-03-13" }]);
});

test("other apps count for the child who had the phone, and never for a sibling as well", async () => {
  const readingOf = async (usageSeconds: number, child: number) => {
    usageStats.days = [[{ ...GAME, usageSeconds }]];
    await fetchAndStoreExternalUsage(child);
  };
  const counted = async (child: number) => (await syncUsageToServer(child))?.apps.map((app) => app.usageSeconds);
  await readingOf(60, SISTER);
  expect([await counted(SISTER), await counted(BROTHER)]).toEqual([[60], undefined]);
  // She played on until he came; then he did.
  await readingOf(90, SISTER);
  await readingOf(190, BROTHER);
  await readingOf(200, SISTER);
  expect([await counted(SISTER), await counted(BROTHER)]).toEqual([[100], [100]]);
});

test("the first fitting word decides what a screen is for, and an unknown kind keeps its name", () => {
  expect(["child-home", "ask-ai", "child-chat", "my-tasks"].map(categorizeScreen)).toEqual([
    "other",
    "learning",
    "communication",
    "tasks",
  ]);
  expect(getCategoryInfo("games", "fr").label).toBe("ألعاب");
  expect(getCategoryInfo("toString", "nl")).toMatchObject({ icon: "📱", label: "toString" });
});

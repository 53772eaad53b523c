import { callProcedure } from "@/lib/server/call-procedure";
import { readList } from "@/lib/store/records";
import { removeItem, setItem } from "@/platform/store";
import { ACTIVITY_LOG_KEY, type ActivityEvent, ActivityTracker } from "./activity-tracker";

jest.mock("@/lib/server/call-procedure");
const report = jest.mocked(callProcedure);
const answers = (ok: boolean) => report.mockResolvedValue({ ok, status: ok ? 200 : 500 });

const SISTER = 7;
const BROTHER = 8;

let tracker: ActivityTracker;

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date("2026-03-05T12:00:00Z") });
  await removeItem(ACTIVITY_LOG_KEY);
  report.mockReset();
  answers(true);
  tracker = new ActivityTracker();
});
afterEach(async () => {
  await tracker.endSession();
  jest.useRealTimers();
});

async function play(childAccountId: number, seconds: number) {
  await tracker.init(childAccountId);
  jest.setSystemTime(Date.now() + seconds * 1000);
  await tracker.endSession();
}

const reported = () => report.mock.calls.map(([, summary]) => summary);
const log = () => readList<ActivityEvent>(ACTIVITY_LOG_KEY);

test("the day so far goes out at the end of each session, and each child's day holds only its own time", async () => {
  await play(SISTER, 90);
  await play(BROTHER, 600);
  await play(SISTER, 30);
  expect(reported()).toMatchObject([
    { childAccountId: SISTER, totalScreenTime: 90, appUsageMinutes: 2 },
    { childAccountId: BROTHER, totalScreenTime: 600 },
    { childAccountId: SISTER, date: "2026-03-05", totalScreenTime: 120, appUsageMinutes: 2, screensVisited: [] },
  ]);
});

test("a day that couldn't be reported goes out later for its own child, and a refused one holds up no other", async () => {
  answers(false);
  await play(BROTHER, 60);
  await play(SISTER, 60);
  jest.setSystemTime(new Date("2026-03-06T12:00:00Z"));
  report.mockReset();
  report.mockImplementation(async (_path, input) => {
    const ok = (input as { childAccountId: number }).childAccountId === SISTER;
    return { ok, status: ok ? 200 : 404 };
  });
  await play(SISTER, 30);
  expect(reported()).toMatchObject([
    { childAccountId: BROTHER, date: "2026-03-05", totalScreenTime: 60 },
    { childAccountId: SISTER, date: "2026-03-05", totalScreenTime: 60 },
    { childAccountId: SISTER, date: "2026-03-06", totalScreenTime: 30 },
  ]);
  expect((await log()).map(({ childAccountId }) => childAccountId)).toEqual([BROTHER, BROTHER, SISTER, SISTER]);
});

test("a finished day of which the server has everything isn't sent again", async () => {
  await play(SISTER, 60);
  await play(BROTHER, 60);
  answers(false);
  await play(BROTHER, 30);
  jest.setSystemTime(new Date("2026-03-06T12:00:00Z"));
  answers(true);
  report.mockClear();
  await play(SISTER, 30);
  expect(reported()).toMatchObject([
    { childAccountId: BROTHER, date: "2026-03-05", totalScreenTime: 90 },
    { childAccountId: SISTER, date: "2026-03-06" },
  ]);
  expect((await log()).map(({ childAccountId }) => childAccountId)).toEqual([SISTER, SISTER]);
});

test("days of which an earlier version didn't note the child are nobody's, and go", async () => {
  const events = ["2026-03-04T12:00:00.000Z", "2026-03-05T11:00:00.000Z"].map((timestamp) => ({
    type: "app_close",
    duration_seconds: 600,
    timestamp,
  }));
  await setItem(ACTIVITY_LOG_KEY, JSON.stringify(events));
  await play(SISTER, 30);
  expect(reported()).toMatchObject([{ childAccountId: SISTER, date: "2026-03-05", totalScreenTime: 630 }]);
  expect((await log()).map(({ timestamp }) => timestamp.slice(0, 10))).not.toContain("2026-03-04");
});

test("the next session begins on time while the report of the last one still waits for its answer", async () => {
  await tracker.init(SISTER);
  let answer = () => {};
  report.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve({ ok: true, status: 200 });
    }),
  );
  const ended = tracker.endSession();
  const begun = tracker.init(BROTHER);
  jest.setSystemTime(Date.now() + 40_000);
  answer();
  await Promise.all([ended, begun]);
  await tracker.endSession();
  expect(reported()).toMatchObject([
    { childAccountId: SISTER, totalScreenTime: 0 },
    { childAccountId: BROTHER, totalScreenTime: 40 },
  ]);
  expect((await log()).map(({ type }) => type)).toEqual(["app_open", "app_close", "app_open", "app_close"]);
});

test("a log that can't be read as JSON starts anew instead of stopping all reports", async () => {
  await setItem(ACTIVITY_LOG_KEY, "{broken");
  await play(SISTER, 30);
  expect(reported()).toMatchObject([{ totalScreenTime: 30, appUsageMinutes: 1 }]);
});

/*
 * Checks the rules of the weekly path against the programme's own data, so the fixtures fit only
 * weeks with three parent tasks and two child tasks. Ticks become a percentage, a percentage of
 * 100 moves the current week on, and the current week decides which weeks are locked.
 */
import { EMOTION_PATH } from "@/data/emotion-path";
import { getCurrentWeek, getWeekCompletion, isLocked, type Progress, parseProgress, toggleTask } from "./progress";

const week = (parentDone: boolean[], childDone: boolean[]) => ({
  parentDone,
  childDone,
  startedAt: "2026-03-05T12:00:00.000Z",
});
const DONE = week([true, true, true], [true, true]);
const HALF = week([true, true, false], [false, false]);

test.each<[string, Progress, number, number[]]>([
  ["nothing ticked yet", {}, 1, [3, 4, 5, 6, 7]],
  ["the highest week that is done counts, also with a gap below it", { 1: DONE, 2: HALF, 3: DONE }, 4, [6, 7]],
  ["after the last week it stays there", { 7: DONE }, 7, []],
  ["a week that lost a tick counts no more", { 1: DONE, 2: HALF }, 2, [4, 5, 6, 7]],
])("%s", (_why, progress, current, locked) => {
  expect(getCurrentWeek(progress)).toBe(current);
  // With week 4 as the current one, week 5 may be looked at, since 5 > 4 + 1 is false; 6 and 7 are
  // locked.
  expect([1, 2, 3, 4, 5, 6, 7].filter((each) => isLocked(each, current))).toEqual(locked);
});

test("a week keeps its first moment, also when every tick is taken away again", () => {
  const first = toggleTask({}, 2, "child", 1, new Date("2026-03-05T12:00:00Z"));
  expect(first).toEqual({ 2: week([false, false, false], [false, true]) });
  const emptied = toggleTask(first, 2, "child", 1, new Date("2026-03-09T12:00:00Z"));
  expect(emptied[2].startedAt).toBe("2026-03-05T12:00:00.000Z");
  // One tick out of five tasks is 20, two are 40. The emptied week keeps its record, yet counts as
  // 0.
  expect([getWeekCompletion(first, 2), getWeekCompletion(emptied, 2), getWeekCompletion({ 2: HALF }, 2)]).toEqual([
    20, 0, 40,
  ]);
});

test("what can't be read is as good as nothing", () => {
  expect([parseProgress("{oops"), parseProgress("[1]"), parseProgress('{"1":{"parentDone":true}}')]).toEqual([
    {},
    {},
    {},
  ]);
});

test("the weeks stand at the place that their number says, with all their texts", () => {
  expect(EMOTION_PATH.weeks.map((each) => each.week)).toEqual([1, 2, 3, 4, 5, 6, 7]);
  expect(JSON.stringify(EMOTION_PATH)).not.toMatch(/":""|⟦|\\n/);
});

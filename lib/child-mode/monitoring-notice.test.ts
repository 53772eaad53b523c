import { phone } from "@/platform/notifications.web";
import { answerPermission } from "@/platform/permissions.web";
import { hideMonitoringNotice, MONITORING_CHANNEL, runNoticeGatedCollection } from "./monitoring-notice";

const shown = () => phone.shown.map(({ title }) => title);

beforeEach(() => {
  answerPermission("notifications", "granted");
  phone.mayShow = async () => true;
  phone.shown = [];
  phone.channelsOff.clear();
});

test.each([
  ["notifications aren't allowed", () => answerPermission("notifications", "denied")],
  ["the child switched off this kind alone", () => phone.channelsOff.add(MONITORING_CHANNEL)],
])("nothing is read when %s", async (_why, forbid) => {
  forbid();
  const collect = jest.fn();
  expect(await runNoticeGatedCollection({ language: "nl", collect })).toBe(false);
  expect(collect).not.toHaveBeenCalled();
});

test("the notice stands while something is read, and stays only when it is meant to", async () => {
  const seen: string[][] = [];
  const collect = async () => void seen.push(shown());
  expect(await runNoticeGatedCollection({ language: "en", collect })).toBe(true);
  expect(seen).toEqual([["Veltari — your app usage is being shared"]]);
  expect(shown()).toEqual([]);

  await runNoticeGatedCollection({ language: "en", collect, keepNoticeVisible: true });
  await runNoticeGatedCollection({ language: "nl", collect, keepNoticeVisible: true });
  expect(shown()).toEqual(["Veltari — je app-gebruik wordt gedeeld"]);
});

test("who leaves meanwhile, or a reading that fails, leaves no notice", async () => {
  let isGone = false;
  const leave = async () => {
    isGone = true;
  };
  const run = runNoticeGatedCollection({
    language: "nl",
    collect: leave,
    isCancelled: () => isGone,
    keepNoticeVisible: true,
  });
  expect(await run).toBe(false);
  expect(shown()).toEqual([]);

  const fail = () => Promise.reject(new Error("no usage"));
  await expect(runNoticeGatedCollection({ language: "nl", collect: fail, keepNoticeVisible: true })).rejects.toThrow();
  expect(shown()).toEqual([]);
});

test("a removal asked for before the next notice doesn't take that one away", async () => {
  const collect = async () => {};
  const removed = hideMonitoringNotice();
  await Promise.all([removed, runNoticeGatedCollection({ language: "nl", collect, keepNoticeVisible: true })]);
  expect(shown()).toHaveLength(1);
});

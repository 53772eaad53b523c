import { noteCalls } from "./use-call-for-help";

const NOW = Date.parse("2026-03-05T12:00Z");
const DAY = 86_400_000;
const at = (days: number) => new Date(NOW + days * DAY).toISOString();
const call = (days: number) => ({ senderType: "child", content: "🆘 Help", createdAt: at(days) });
const from = (senderType: "child" | "parent", days: number) => ({ senderType, content: "Salaam", createdAt: at(days) });
const NOTHING_YET = { settled: 0, newest: 0 };

test.each([
  ["a call of today alarms a new phone", [call(0)], undefined, true],
  ["one of a month ago doesn't", [call(-30)], undefined, false],
  ["but a phone that lay switched off for a week tells of it", [call(-6)], NOTHING_YET, true],
  ["nobody is alarmed once a parent has answered", [call(-1), from("parent", 0)], NOTHING_YET, false],
  ["what a parent wrote before is no answer", [from("parent", -2), call(-1)], NOTHING_YET, true],
  ["it goes on when what came after has pushed it out", [from("child", 0)], { settled: 0, newest: NOW - DAY }, true],
  ["one that was looked at stays so", [call(-1)], { settled: NOW - DAY, newest: NOW - DAY }, false],
])("%s", (_why, messages, former, isCalling) => {
  const { settled, newest } = noteCalls(messages, former, NOW);
  expect(newest > settled).toBe(isCalling);
});

import { LEFT_TO_RIGHT_MARK, leftToRight, RIGHT_TO_LEFT_MARK, runningFrom } from "./bidi";

test.each([
  ["left", "إن شاء الله wordt het beter", LEFT_TO_RIGHT_MARK],
  ["right", "Allaah هو الرحمن", RIGHT_TO_LEFT_MARK],
  ["left", "1. Bid samen", ""],
  ["right", "«الدين النصيحة»", ""],
  ["right", "3/6", ""],
] as const)("from the %s, %j gets a mark only where its first letter would turn it", (side, line, mark) => {
  expect(runningFrom(side, line)).toBe(mark + line);
});

test("a phrase in the other letters keeps its order", () => {
  expect(runningFrom("right", "1/4 completed")).toBe(leftToRight("1/4 completed"));
});

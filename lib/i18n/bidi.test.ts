import {
  afterName,
  LEFT_TO_RIGHT_MARK,
  leftToRight,
  RIGHT_TO_LEFT_MARK,
  rightToLeft,
  runningAsRead,
  runningFrom,
  withVerses,
} from "./bidi";

test.each([
  ["left", "إن شاء الله wordt het beter", LEFT_TO_RIGHT_MARK],
  ["right", "Allaah هو الرحمن", RIGHT_TO_LEFT_MARK],
  ["left", "1. Bid samen", ""],
  ["right", "«الدين النصيحة»", ""],
  ["right", "🆘 طوارئ", RIGHT_TO_LEFT_MARK],
  ["right", "3/6", ""],
] as const)("from the %s, %j gets a mark only where its first letter would turn it", (side, line, mark) => {
  expect(runningFrom(side, line)).toBe(mark + line);
});

test("an Arabic title runs from the right whatever sign it begins with", () => {
  expect(runningAsRead("QR غير صالح\n🆘 طوارئ")).toBe(
    `${RIGHT_TO_LEFT_MARK}QR غير صالح\n${RIGHT_TO_LEFT_MARK}🆘 طوارئ`,
  );
  expect(runningAsRead("✗", "✗ أدخل اسم المجموعة")).toBe(`${RIGHT_TO_LEFT_MARK}✗`);
  expect(runningAsRead("Scan the QR code")).toBe("Scan the QR code");
});

test("a phrase in the other letters keeps its order", () => {
  expect(runningFrom("right", "1/4 completed")).toBe(leftToRight("1/4 completed"));
});

test.each([
  ["left", "عبد الله (16 jaar)", `${LEFT_TO_RIGHT_MARK}${rightToLeft("عبد الله")} (16 jaar)`],
  ["right", "Omar (١٦ سنة)", `${RIGHT_TO_LEFT_MARK}${leftToRight("Omar")} (١٦ سنة)`],
  ["right", "🆘 حفصة", `${RIGHT_TO_LEFT_MARK}${leftToRight("🆘")} حفصة`],
  ["left", "عبد الله", "عبد الله"],
  ["left", "Omar (16 jaar)", "Omar (16 jaar)"],
  ["left", "عبد الله\nOmar", "عبد الله\nOmar"],
] as const)("from the %s, what follows the name in %j keeps its place", (side, line, expected) => {
  expect(afterName(side, line)).toBe(expected);
});

test.each([
  [
    "a verse and its place",
    "He says: ﴿قُلۡ﴾ (Say) [الفلق: ١].",
    `He says: ${rightToLeft("﴿قُلۡ﴾")} (Say) ${rightToLeft("[الفلق:\u00a0١]")}.`,
  ],
  [
    "a verse that begins a line, and its translation,",
    "He says:\n﴿قُلۡ﴾ (Say)",
    `He says:\n${LEFT_TO_RIGHT_MARK}${rightToLeft("﴿قُلۡ﴾")} (Say)`,
  ],
  [
    "words in Arabic quotation marks, though not their translation,",
    "He said: «الدين النصيحة», that is: «Say it»",
    `He said: ${rightToLeft("«الدين النصيحة»")}, that is: «Say it»`,
  ],
  ["its translation between the same brackets", "﴿Say﴾ [al-Falaq 113:1]", "﴾Say﴿ [al-Falaq 113:1]"],
])("%s keep their order among Latin letters", (_what, text, expected) => {
  expect(withVerses(text)).toBe(expected);
});

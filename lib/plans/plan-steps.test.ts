import { extractSteps, parseActionPlanSteps } from "./plan-steps";

const textsOf = (...lines: string[]) => extractSteps(lines.join("\n")).map(({ text }) => text);

describe("the steps of a text", () => {
  test.each<[string, string[], string[]]>([
    [
      "marks and numbers go",
      ["**1. Lees** elke avond", "٢. اقرؤوا معًا كل مساء"],
      ["Lees elke avond", "اقرؤوا معًا كل مساء"],
    ],
    ["a number and a space are enough", ["10 minuten samen lezen"], ["minuten samen lezen"]],
    [
      "bullets count only after the first number",
      ["- Eerste punt", "1) Tweede punt", "• Derde punt"],
      ["Tweede punt", "Derde punt"],
    ],
    ["bullets alone", ["* Eerste punt", "- Tweede punt"], ["Eerste punt", "Tweede punt"]],
    [
      "a line without a mark goes on with the step",
      ["1. Lees elke avond", "  een kort verhaal"],
      ["Lees elke avond een kort verhaal"],
    ],
    ["a title ends the step", ["1. Lees elke avond", "Daarna:", "rust in huis"], ["Lees elke avond"]],
    ["an Arabic title ends it too", ["1. Lees elke avond", "مهام الوالد", "rust"], ["Lees elke avond"]],
    ["five letters are no step", ["1. Lezen", "2. Bidden"], ["Bidden"]],
    ["other line ends give none", ["1. Lees elke avond\r"], []],
    ["no marks at all", ["Rust in huis"], []],
  ])("%s", (_why, lines, expected) => {
    expect(textsOf(...lines)).toEqual(expected);
  });
});

describe("the weeks of a plan", () => {
  const list = (count: number) =>
    Array.from({ length: count }, (_, place) => `${place + 1}. Bid samen in huis`).join("\n");
  const shapeOf = (text: string, language = "nl") =>
    parseActionPlanSteps(text, language).map(({ phase, steps }) => [phase, steps.map(({ day }) => day)]);

  test.each<[string, string, unknown[]]>([
    ["none named: one week, without days", list(2), [["Week 1", [undefined, undefined]]]],
    ["nothing to do", "Rust in huis", []],
    [
      "what stands before the first belongs to it",
      `${list(1)}\nFase 01\n\nweek 2\n${list(2)}`,
      [
        ["Week 01", [1]],
        ["Week 2", [1, 2]],
      ],
    ],
    ["a week's name inside a sentence counts", `Lees 3 keer per week 2 uur\n${list(1)}`, [["Week 2", [1]]]],
    ["ten steps over five days", `Week 1\n${list(10)}`, [["Week 1", [1, 1, 2, 2, 3, 3, 4, 4, 5, 5]]]],
    ["fifteen steps", `Week 1\n${list(15)}`, [["Week 1", [1, 1, 1, 2, 2, 2, 3, 3, 3, 4, 4, 4, 5, 5, 5]]]],
  ])("%s", (_why, text, expected) => {
    expect(shapeOf(text)).toEqual(expected);
  });

  test("Arabic labels, and an id for each step", () => {
    expect(shapeOf(`المرحلة 3\n${list(1)}`, "ar")).toEqual([["الأسبوع 3", [1]]]);
    const ids = parseActionPlanSteps(list(5), "nl")[0].steps.map(({ id }) => id);
    expect(new Set(ids).size).toBe(5);
  });
});

import { cleanWeekplanText, parsePlanIntoGroups } from "./plan-groups";
import { getCardIcon } from "./plan-headings";

const long = (length: number) => "a".repeat(length);

/** "parent: Title (line | line)" for every card. */
const cardsOf = (lines: string[], name = "Sara (2)", language = "nl") =>
  parsePlanIntoGroups(lines.join("\n"), language, name).flatMap(({ type, cards }) =>
    cards.map(({ title, content }) => `${type}: ${title} (${content.join(" | ")})`),
  );

describe("a week's plan becomes cards", () => {
  test.each<[string, string[], string[]]>([
    [
      "a part's heading names its first card, further headings the next ones",
      ["## ADVICE FOR THE PARENT", "- Rust", "---", "1. Gebed", "a) Bid **samen**", "GOALS FOR SARA", "• *Lees* voor"],
      ["parent: ADVICE FOR THE PARENT (Rust)", "parent: Gebed (Bid samen)", "child: GOALS FOR SARA (Lees voor)"],
    ],
    [
      "without headings the first short line names the card",
      ["Een rustige week", "- a", "- b"],
      ["parent: Een rustige week (a | b)"],
    ],
    [
      "what both might mean is the parent's",
      ["مهام الأب للطفل", "- Lees voor"],
      ["parent: مهام الأب للطفل (Lees voor)"],
    ],
    ["a name with brackets is only a name", ["تربية Sara (2)", "- Lees voor"], ["child: تربية Sara (2) (Lees voor)"]],
    [
      "a child's part comes last, wherever it stands",
      ["GOALS FOR SARA", "- x", "PARENT TASKS", "- y"],
      ["parent: PARENT TASKS (y)", "child: GOALS FOR SARA (x)"],
    ],
    [
      "a numbered line may be a letter's title, but not a long text",
      ["PARENT TASKS", "- x", "1. A", `2. ${long(100)}`],
      ["parent: PARENT TASKS (x)", `parent: A (2. ${long(100)})`],
    ],
    [
      "a heading of a few letters leaves the name to what follows",
      ["# للأب", "- Bid samen", "- x"],
      ["parent: للأب (Bid samen | x)"],
    ],
    ["a single long line is still shown", [long(80)], [`parent: Ouder taken (${long(80)})`]],
    [
      "lines without any title are shared out, three of five to the parent",
      ["a", "b", "c", "d", "e"],
      ["parent: Ouder taken (a | b | c)", "child: Doelen Sara (2) (d | e)"],
    ],
    ["lines alone are nothing", ["---", "--", " "], []],
  ])("%s", (_why, lines, cards) => expect(cardsOf(lines)).toEqual(cards));

  test("a name that would break a pattern breaks nothing", () => {
    expect(cardsOf(["خطة Sara [", "- x"], "Sara [")).toEqual(["child: خطة Sara [ (x)"]);
  });
});

test.each([
  ["MINDSETS", "💡"],
  ["A calm mind", "🧠"],
  ["Gebed en gedrag", "🕌"],
  ["Overig", "📌"],
])("the card %s has the icon %s", (title, icon) => expect(getCardIcon(title)).toBe(icon));

test("Latin phrases become Arabic in Arabic only", () => {
  const text = " * **In shaa' Allaah** والله3Abdullaah";
  expect(cleanWeekplanText(text, "ar")).toBe("إن شاء الله واللهعبد الله");
  expect(cleanWeekplanText(text, "en")).toBe("In shaa' Allaah والله3Abdullaah");
});

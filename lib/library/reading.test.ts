/*
 * Pins down how long texts fold, how groups are named, which chapters are listed and when a
 * section shows its title. Made-up lines try the rules of folding one by one; book 14 shows them
 * together on a real text in three languages.
 */
import book14 from "@/data/books/14";
import { foldText, groupLabel, listedChapters, neighboursOf, showsTitle } from "./reading";

const plain = (count: number) => Array.from({ length: count }, (_, place) => `line ${place + 1}`);
/**
 * Joined by newlines, since that is where `foldText` splits. Lines from `plain` end in a digit, so
 * none of them passes for a heading.
 */
const sizes = (lines: string[]) => foldText(lines.join("\n")).map((group) => group.length);

describe("a long text folds into groups", () => {
  test.each([
    ["five at a time", plain(7), [5, 2]],
    ["a heading isn't counted", [...plain(3), "هل من جديد؟", ...plain(6)], [3, 6, 1]],
    ["a heading that begins the text is", ["A heading:", ...plain(5)], [5, 1]],
    [
      "a heading right behind a full group begins the next one, and is counted",
      [...plain(5), "A:", ...plain(5)],
      [5, 5, 1],
    ],
    ["two headings in a row", [...plain(1), "A:", "B:", ...plain(1)], [1, 1, 2]],
    ["only the Arabic question mark makes a heading", [...plain(2), "Is it?", ...plain(2)], [5]],
    ["a line of eighty characters doesn't", [...plain(2), `${"x".repeat(79)}:`, ...plain(2)], [5]],
    ["a bullet may be longer", [...plain(2), `▪${"x".repeat(98)}`, ...plain(2)], [2, 3]],
    ["empty lines don't count", ["a", "", "  ", "b"], [2]],
  ])("%s", (_why, lines, expected) => {
    // With a heading behind three lines, the group of 3 closes, the heading and five lines make 6,
    // and the last line is left over. Behind a full group nothing is open, so there the heading
    // counts as an ordinary line.
    expect(sizes(lines)).toEqual(expected);
  });

  test.each([
    ["whole up to sixty characters", "x".repeat(60), "x".repeat(60)],
    ["and cut behind them", "x".repeat(61), `${"x".repeat(60)}...`],
    ["after a whole word", `${"word ".repeat(11)}longer words`, `${"word ".repeat(11).trim()}...`],
    ["before a verse that it would tear", "Proof: ﴿فَإِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرًا ۝٥ إِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرࣰا ۝٦﴾", "Proof..."],
    [
      "within a verse only where nothing else comes first",
      "﴿فَإِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرًا ۝٥ إِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرࣰا ۝٦﴾",
      "﴿فَإِنَّ مَعَ ٱلۡعُسۡرِ يُسۡرًا ۝٥ إِنَّ مَعَ ٱلۡعُسۡرِ...",
    ],
  ])("a group is named after its first line, %s", (_how, line, expected) => {
    // Eleven times "word " is 55 characters, so the cut at 60 falls within "longer" and goes back
    // to the space before it. Sixty-one letters without a space have no such place and are cut at
    // 60.
    expect(groupLabel([line])).toBe(expected);
  });

  test("the first chapter of book 14 folds in each language", () => {
    const [{ content, content_nl = "", content_en = "" }] = book14.chapters[0].sections;
    const folded = [content, content_nl, content_en].map((text) => foldText(text).map((group) => group.length));
    expect(folded).toEqual([
      [5, 3, 6, 4],
      [5, 5, 5, 2, 4],
      [5, 5, 5, 2, 4],
    ]);
  });
});

test("previous and next pass over short chapters, and lead from one of those to the first long one", () => {
  const chapter = (length: number) => ({ title: "", sections: [{ content: "x".repeat(length) }] });
  // A chapter needs more than 100 characters, so those of 100 and 40 drop out. The others keep
  // their places in the book, 1 and 3.
  const chapters = listedChapters({ chapters: [100, 101, 40, 500].map(chapter) });
  expect(chapters.map(({ index }) => index)).toEqual([1, 3]);
  // Chapter 2 isn't listed and is found at place -1: "next" then reads place 0, the first listed
  // chapter, and "previous" reads place -2, which is empty.
  expect([1, 3, 2].map((index) => neighboursOf(chapters, index))).toEqual([
    { previous: undefined, next: 3 },
    { previous: 1, next: undefined },
    { previous: undefined, next: 1 },
  ]);
});

test.each([
  ["no Arabic title beside an Arabic text", { content: "نص", title_nl: "Titel" }, "kort", false],
  ["nothing in Arabic at all", { content: "", title_nl: "Titel" }, "kort", true],
  ["a folded text", { content: "نص", title_nl: "Titel" }, "x".repeat(1501), true],
])("the title of a section with %s", (_why, section, shownText, expected) => {
  // The text of 1501 characters is one over the limit, which is enough without an Arabic title.
  expect(showsTitle(section, shownText)).toBe(expected);
});

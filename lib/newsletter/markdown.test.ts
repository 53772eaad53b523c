/*
 * Checks the markdown parser by drawing its blocks as short strings, one for each block, and
 * comparing them with the expected list.
 */
import { parseMarkdown } from "./markdown";

/**
 * A block without a mark has it filtered out, so "paragraph" is followed by one space, not two.
 */
const drawn = (markdown: string) =>
  parseMarkdown(markdown).map(({ type, mark, parts }) =>
    [type, mark, parts.map(({ text, strong }) => (strong ? `<b>${text}</b>` : text)).join("")]
      .filter(Boolean)
      .join(" "),
  );

test.each<[string, string, string[]]>([
  [
    "headings, lists and bold words",
    "# Kop\nEerst **dit** en\ndan dat.\n\n- melk\n2. brood",
    ["heading Kop", "paragraph Eerst <b>dit</b> en\ndan dat.", "item • melk", "item 2. brood"],
  ],
  ["a text without marks stays as it is", "Salaam,\n\n\n  tot morgen", ["paragraph Salaam,", "paragraph   tot morgen"]],
  ["what only looks like a mark stays", "#tag 2 * 3 ** 4 **\n-5 graden", ["paragraph #tag 2 * 3 ** 4 **\n-5 graden"]],
])("%s", (_why, markdown, expected) => {
  expect(drawn(markdown)).toEqual(expected);
});

export type MarkdownBlock = {
  type: "heading" | "item" | "paragraph";
  /** Of a list: its bullet or number. */
  mark?: string;
  parts: { text: string; strong: boolean }[];
};

/** Every second part stood between asterisks. */
const partsOf = (text: string) =>
  text
    .split(/\*\*([^\s*](?:[^*]*[^\s*])?)\*\*/)
    .map((part, place) => ({ text: part, strong: place % 2 === 1 }))
    .filter((part) => part.text !== "");

/** Headings, lists and bold words of a text; any other mark stays as it was typed. */
export function parseMarkdown(markdown: string): MarkdownBlock[] {
  const blocks: { type: MarkdownBlock["type"]; mark?: string; text: string }[] = [];
  let isOpen = false;
  for (const line of markdown.split(/\r?\n/)) {
    const [, heading] = /^#{1,6}\s+(.+?)(?:\s+#+)?\s*$/.exec(line) ?? [];
    const [, mark, item] = /^\s*([-*+•]|\d+[.)])\s+(.+)$/.exec(line) ?? [];
    const last = blocks.at(-1);
    if (heading) blocks.push({ type: "heading", text: heading });
    else if (item) blocks.push({ type: "item", mark: /\d/.test(mark) ? mark : "•", text: item });
    else if (line.trim() && isOpen && last) last.text += `\n${line}`;
    else if (line.trim()) blocks.push({ type: "paragraph", text: line });
    isOpen = !heading && !item && line.trim() !== "";
  }
  return blocks.map(({ text, ...block }) => ({ ...block, parts: partsOf(text) }));
}

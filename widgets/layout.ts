import { boldWidth } from "@/lib/i18n/text-width";
import type { WidgetBox, WidgetElement, WidgetSize, WidgetText } from "@/platform/home-widgets";

/** A box or a text with its place, counted from the widget's upper left corner. */
export type Placed<Element extends WidgetElement = WidgetElement> = {
  element: Element;
  left: number;
  top: number;
  width: number;
  height: number;
  /** Of a box. */
  children: Placed[];
  /** How much of the line of its children they take. */
  filled: number;
  /** Of a text, as it is shown: with smaller letters where it didn't fit. */
  lines: string[];
  size: number;
};

type Side = "width" | "height";

/** What there is for an element: all of it has to be filled, or it takes what it needs. */
type Room = { size: number; isFilled: boolean };

/** Lays a widget out as the phone does: by the rules of Android's LinearLayout and TextView, as far as widgets use them. */
export function layOut(tree: WidgetBox, { width, height }: WidgetSize): Placed<WidgetBox> {
  const widget = unplaced(tree);
  measure(widget, { width: { size: width, isFilled: true }, height: { size: height, isFilled: true } });
  place(widget, 0, 0);
  return widget;
}

const unplaced = <Element extends WidgetElement>(element: Element): Placed<Element> => ({
  element,
  left: 0,
  top: 0,
  width: 0,
  height: 0,
  children: "text" in element ? [] : spaced(element).map(unplaced),
  filled: 0,
  lines: [],
  size: "text" in element ? element.size : 0,
});

const GAP: WidgetBox = { children: [], grows: 1 };

/** Children are spread by empty boxes between them, which grow. */
function spaced({ children, spread }: WidgetBox): WidgetElement[] {
  if (spread !== "between" && spread !== "evenly") return children;
  const apart = children.flatMap((child, at) => (at === 0 ? [child] : [GAP, child]));
  return spread === "evenly" ? [GAP, ...apart, GAP] : apart;
}

function measure(part: Placed, room: Record<Side, Room>) {
  if ("text" in part.element) measureText(part, part.element, room);
  else measureBox(part, part.element, room);
}

const taken = (wanted: number, { size, isFilled }: Room) => (isFilled ? size : Math.min(wanted, size));

function measureText(part: Placed, { text, size, lines = Infinity }: WidgetText, room: Record<Side, Room>) {
  part.width = taken(Math.max(...text.split("\n").map((line) => widthOf(line, size))), room.width);
  const { length } = brokenInto(text, size, part.width);
  part.height = taken(heightOf(text, size, Math.min(length, lines)), room.height);
}

function measureBox(part: Placed, box: WidgetBox, room: Record<Side, Room>) {
  const { children } = part;
  const along = box.row ? "width" : "height";
  const across = box.row ? "height" : "width";
  const edge = edgesOf(box);
  const edges = { width: edge.left + edge.right, height: edge.top + edge.bottom };
  const give = (child: Placed, lengthwise: Room) =>
    measure(child, { [along]: lengthwise, [across]: roomOf(child, across, room, edges[across]) } as Record<Side, Room>);

  // Each takes what those before it have left. From the first one that grows on, all may ask for everything.
  const growing = children.filter(sharesOf);
  const firstGrowing = children.findIndex(sharesOf);
  let needed = edges[along];
  children.forEach((child, at) => {
    if (at > 0) needed += box.gap ?? 0;
    give(child, roomOf(child, along, room, firstGrowing < 0 || at < firstGrowing ? needed : edges[along]));
    needed += child[along];
  });
  part[along] = taken(needed, room[along]);
  part.filled = needed;

  // What is left goes to those that grow, in shares, and so does what is too much. None gets smaller than nothing.
  const left = part[along] - needed;
  if (left !== 0 && growing.length > 0) {
    const share = left / growing.reduce((sum, child) => sum + sharesOf(child), 0);
    for (const child of growing) {
      give(child, { size: Math.max(0, child[along] + share * sharesOf(child)), isFilled: true });
    }
    part.filled = edges[along] + children.reduce((sum, child) => sum + child[along], 0);
  }

  const [filling, others] = [
    children.filter((child) => fills(child, across)),
    children.filter((child) => !fills(child, across)),
  ];
  const widest = Math.max(0, ...(others.length > 0 ? others : filling).map((child) => child[across]));
  part[across] = taken(widest + edges[across], room[across]);
  if (room[across].isFilled) return;
  for (const child of filling) {
    const breadth = { size: part[across] - edges[across], isFilled: true };
    measure(child, { [along]: { size: child[along], isFilled: true }, [across]: breadth } as Record<Side, Room>);
  }
}

const sharesOf = ({ element }: Placed) => ("children" in element && element.grows) || 0;

const fills = ({ element }: Placed, side: Side) =>
  "children" in element && (element.fills === "both" || element.fills === side);

function roomOf(child: Placed, side: Side, room: Record<Side, Room>, used: number): Room {
  const { element } = child;
  if (side === "width" && "children" in element && element.width) return { size: element.width, isFilled: true };
  return { size: Math.max(0, room[side].size - used), isFilled: room[side].isFilled && fills(child, side) };
}

function edgesOf({ padding = 0, border, divider }: WidgetBox) {
  const { x, y } = typeof padding === "object" ? padding : { x: padding, y: padding };
  const line = (side: string) => (divider?.side === side ? 1 : (border?.width ?? 0));
  return { left: x + line("left"), right: x + line("right"), top: y + line("top"), bottom: y + line("bottom") };
}

function place(part: Placed, left: number, top: number) {
  const { element, width, height } = part;
  Object.assign(part, { left, top });
  if ("text" in element) {
    // With a number of lines it gets its size from here. Without one the phone finds it, and doesn't mind broken words.
    const fits = () => hasRoomFor(part, element) && (!element.lines || hasWholeWords(part, element));
    if (element.shrinksTo) while (part.size > 1 && !fits()) part.size--;
    part.lines = brokenInto(element.text, part.size, width);
    return;
  }
  const { row, spread, align, gap = 0 } = element;
  const edge = edgesOf(element);
  const free = spread === "center" ? ((row ? width : height) - part.filled) / 2 : 0;
  const across = (room: number) => (align === "center" ? room / 2 : align === "end" ? room : 0);
  let [x, y] = [left + edge.left + (row ? free : 0), top + edge.top + (row ? 0 : free)];
  for (const child of part.children) {
    if (row) place(child, x, y + across(height - edge.top - edge.bottom - child.height));
    else place(child, x + across(width - edge.left - edge.right - child.width), y);
    if (row) x += child.width + gap;
    else y += child.height + gap;
  }
}

function hasRoomFor(
  { size, width, height }: Pick<Placed, "size" | "width" | "height">,
  { text, lines: most = Infinity }: WidgetText,
) {
  const { length } = brokenInto(text, size, width);
  return length <= most && heightOf(text, size, length) <= height + 0.5;
}

const hasWholeWords = ({ size, width }: Pick<Placed, "size" | "width">, { text }: WidgetText) =>
  text.split(/\s/).every((word) => widthOf(word, size) <= width + 0.5);

/** A text with the size of its letters. */
type Words = { text: string; size: number };

/** The texts that are cut, stand outside what holds them or have letters that are too small: nobody can read them. */
export function unreadableIn({ element, size, width, children, ...part }: Placed): Words[] {
  if (!("text" in element)) {
    const isInside = (child: Placed) =>
      child.left >= part.left - 0.5 &&
      child.top >= part.top - 0.5 &&
      child.left + child.width <= part.left + width + 0.5 &&
      child.top + child.height <= part.top + part.height + 0.5;
    return children.flatMap((child) => (isInside(child) ? unreadableIn(child) : wordsOf(child)));
  }
  const { shrinksTo = 0 } = element;
  const isReadable =
    size >= Math.min(shrinksTo, element.size) &&
    hasWholeWords({ size, width }, element) &&
    hasRoomFor({ size, width, height: part.height }, element);
  return isReadable ? [] : wordsOf({ element, size, children });
}

const wordsOf = ({ element, size, children }: Pick<Placed, "element" | "size" | "children">): Words[] =>
  "text" in element ? [{ text: element.text, size }].filter(({ text }) => text !== "") : children.flatMap(wordsOf);

/**
 * A text that shrinks keeps the place of its larger letters. With the smaller ones from the start others get that room;
 * most of all one without a number of lines, which is there to take it.
 */
export const withSizesOf = <Element extends WidgetElement>({ element, size, children }: Placed<Element>): Element =>
  "text" in element
    ? { ...element, size: element.lines ? size : element.size }
    : { ...element, children: children.filter((child) => child.element !== GAP).map(withSizesOf) };

const widthOf = (text: string, size: number) => boldWidth(text) * size;

/** The largest letters in which each of the texts fits on a line of this width. */
export const sizeForAll = (texts: string[], width: number) => Math.floor(width / Math.max(...texts.map(boldWidth)));

/** Where the phone breaks a text: between words, and within one that is wider than a line. */
function brokenInto(text: string, size: number, width: number): string[] {
  return text.split("\n").flatMap((paragraph) => {
    const lines = [""];
    let used = 0;
    const add = (piece: string) => {
      const wide = widthOf(piece, size);
      if (used > 0 && used + widthOf(piece.trimEnd(), size) > width + 0.01) {
        lines.push("");
        used = 0;
      }
      lines[lines.length - 1] += piece;
      used += wide;
    };
    for (const word of paragraph.match(WORDS) ?? []) {
      if (widthOf(word.trimEnd(), size) > width + 0.01) for (const letter of word) add(letter);
      else add(word);
    }
    return lines;
  });
}

const WORDS = /\S* |\S+/g;

const ARABIC = /[\u0600-\u06ff]/;

/** Arabic lines are higher since Android 15. There is a little room above the first and below the last line. */
const heightOf = (text: string, size: number, lines: number) =>
  size * (ARABIC.test(text) ? 1.703 * lines : 1.171 * lines + 0.156);

import type { WidgetBox, WidgetElement, WidgetSize, WidgetText } from "@/platform/home-widgets";
import { layOut, type Placed, unreadableIn, withSizesOf } from "./layout";
import type { WidgetAppearance } from "./settings";

/** What all widgets are drawn with: how they look, and their size, 0 when nobody knows it. */
export type WidgetLook = Partial<WidgetSize> & { appearance: WidgetAppearance };

/** Empty texts where nothing is known. */
export type NextPrayer = { nextPrayerAr: string; nextPrayerTime: string; countdown: string };

/** Where the tip stands in its list, 0 being the first, and how long that is. */
export type TipPosition = { tipIndex?: number; tipTotal?: number };

export const ACCENT = "#C4A35A";

/** The colour with two more digits, which say how much it covers. */
export const withAlpha = (color: string, alpha: string) => color + alpha;

const USUAL_SIDE = 200;

const smallerSide = ({ width, height }: Partial<WidgetSize>) => Math.min(width || USUAL_SIDE, height || USUAL_SIDE);

/** The size of letters that fits the widget's size and the user's choice. */
export function getDynamicFontSize(
  base: number,
  sizeClass: string | undefined,
  width?: number,
  height?: number,
  fontScale?: number,
): number {
  const bySize = Math.min(1.4, Math.max(0.85, smallerSide({ width, height }) / USUAL_SIDE));
  const byClass = sizeClass === "small" ? 0.9 : sizeClass === "large" ? 1.15 : 1;
  return Math.round(base * bySize * byClass * ((fontScale || 100) / 100));
}

/** Wide enough to put things beside each other. Without a size it isn't. */
export const isWide = ({ width, height }: Partial<WidgetSize>) => !!width && !!height && width * 10 > height * 13;

/** Of what stands beside the main text of a wide widget, so that some room is left for that. */
export const sideWidth = ({ width = 0 }: Partial<WidgetSize>, share = 0.3) => Math.round(width * share);

/** The padding of a widget that leaves little room around its list. */
export const narrowPadding = (size: Partial<WidgetSize>) => Math.round(Math.max(6, smallerSide(size) * 0.04));

/** Smaller letters can't be read on a home screen. */
const SMALLEST = 9;

/** For a text that takes smaller letters before it takes another line from what stands below. */
export const within = (lines: number, shrinksTo = SMALLEST) => ({ lines, shrinksTo });

/** For one that stays on its line, whatever is beside it. */
export const ONE_LINE = within(1);

/** Whether there is room for a part that can be left out. */
export type Has<Part extends string> = (part: Part) => boolean;

/** Draws a widget with as many of these parts as it has room for; those that are needed most come first. */
export function withRoomFor<Part extends string>(
  { width = 0, height = 0 }: Partial<WidgetSize>,
  parts: readonly Part[],
  draw: (has: Has<Part>) => WidgetBox,
): WidgetBox {
  if (!width || !height) return draw(() => true);
  const drawWith = (has: Has<Part>) => layOut(draw(has), { width, height });
  const whole = drawWith(() => true);
  if (unreadableIn(whole).length === 0) return withSizesOf(whole);

  const kept: Part[] = [];
  let widget = drawWith(() => false);
  // A main text may be too long by itself. What makes its letters no smaller can stand beside it all the same.
  const tooSmall = unreadableIn(widget);
  const isNoWorse = (fuller: Placed) =>
    unreadableIn(fuller).every(({ text, size }) => tooSmall.some((bare) => bare.text === text && bare.size <= size));
  for (const part of parts) {
    const fuller = drawWith((each) => each === part || kept.includes(each));
    if (!isNoWorse(fuller)) continue;
    kept.push(part);
    widget = fuller;
  }
  return withSizesOf(widget);
}

type Options = Partial<Omit<WidgetText, "text" | "size" | "color">>;

/** The pieces of a widget, in its colours and sizes. Whatever is false is left out of what holds it. */
export function piecesOf(look: WidgetLook) {
  const { backgroundColor, textColor, borderColor, cornerStyle, showBorder, fontSize, fontScale } = look.appearance;
  const tint = (alpha: string) => withAlpha(textColor, alpha);

  /** Letters that follow the widget's size. */
  const text = (words: string, base: number, color = textColor, options: Options = {}): WidgetText => ({
    text: words,
    size: getDynamicFontSize(base, fontSize, look.width, look.height, fontScale),
    color,
    ...options,
  });
  /** Letters that don't. */
  const fixed = (words: string, size: number, color = textColor, options: Options = {}): WidgetText => ({
    text: words,
    size,
    color,
    ...options,
  });

  /** For arrows and counts, of which several stand in a row: they grow only as far as that has room. */
  const control = ({ size, ...words }: WidgetText): WidgetText => ({
    ...words,
    size: Math.min(size, look.width ? Math.round(look.width * 0.056) : size),
  });

  return {
    tint,
    text,
    control,
    fixed,
    /** The whole widget. */
    frame: (children: Children, { borderWidth = 1, ...box }: Box & { borderWidth?: number }): WidgetBox => ({
      ...box,
      fills: "both",
      background: backgroundColor,
      radius: cornerStyle === "rounded" ? 16 : 4,
      border: { width: showBorder ? borderWidth : 0, color: borderColor },
      children: present(children),
    }),
    /** A small surface to tap. */
    chip: (action: string, background: string, ...children: Child[]): WidgetBox => ({
      row: true,
      align: "center",
      spread: "center",
      gap: 4,
      padding: { x: 8, y: 3 },
      radius: 8,
      background,
      action,
      children: present(children),
    }),
    /** A coloured surface that stands out. */
    badge: (content: WidgetText): WidgetBox =>
      column([content], { padding: { x: 6, y: 3 }, radius: 8, background: withAlpha(ACCENT, "15") }),
    /** The line between parts that have a border's colour. */
    borderLine: borderColor || "#E5E7EB",
  };
}

type Child = WidgetElement | false;
type Children = readonly Child[];
type Box = Omit<WidgetBox, "children" | "background" | "radius" | "border" | "fills">;

const present = (children: Children) => children.filter((child) => child !== false);

export const column = (children: Children, box: Omit<WidgetBox, "children" | "row"> = {}): WidgetBox => ({
  align: "center",
  ...box,
  children: present(children),
});

export const row = (children: Children, box: Omit<WidgetBox, "children" | "row"> = {}): WidgetBox => ({
  ...column(children, box),
  row: true,
});

type Align = WidgetBox["align"];

/** Beside each other, each with room by its length: where there are too many, the letters of all get smaller. */
const sharing = (
  children: Children,
  alignOf: (at: number, last: number) => Align,
  box: Omit<WidgetBox, "children" | "row">,
) =>
  row(
    present(children).map((item, at, { length }) =>
      column([item], { grows: lengthOf(item), align: alignOf(at, length - 1) }),
    ),
    { fills: "width", gap: 6, ...box },
  );

/** The outer ones stand at the edges. */
export const across = (children: Children, box: Omit<WidgetBox, "children" | "row"> = {}) =>
  sharing(children, (at, last) => (at === 0 ? undefined : at === last ? "end" : "center"), box);

/** One or two things, in the middle. */
export const inMiddle = (children: Children, box: Omit<WidgetBox, "children" | "row"> = {}) =>
  sharing(children, (at, last) => (last === 0 ? "center" : at === 0 ? "end" : undefined), box);

/** About as long as it gets on one line. */
const lengthOf = (element: WidgetElement): number =>
  "text" in element ? 1 + element.text.length * element.size : Math.max(...element.children.map(lengthOf));

/** A row whose first and last items stand at the widget's edges. */
export const edges = (children: Children, box: Omit<WidgetBox, "children" | "row"> = {}) =>
  row(children, { fills: "width", spread: "between", ...box });

/** Keeps the place of something absent, where the others are spread. */
export const spacer = (size = 8): WidgetText => ({ text: "", size, color: "#00000000" });

/** In Dutch and English the pronunciation and the meaning follow the Arabic, where there is room for them. */
export const dhikrWords = (text: string, isWhole: boolean) => (isWhole ? text : text.split("\n\n")[0]);

/** What a widget is there for: it takes all the room that is left, and smaller letters only as long as they read well. */
export const mainText = (text: WidgetText, box: Omit<WidgetBox, "children" | "row"> = {}) =>
  column([{ ...text, bold: true, align: "center", shrinksTo: 13 }], {
    fills: "width",
    grows: 1,
    spread: "center",
    ...box,
  });

/** "3/12", or a word where nobody counts. */
export const positionText = (word: "dhikr" | "tip", index = 0, total = 0) => (total ? `${index + 1}/${total}` : word);

/** "15:47 Asr (In 1h 42m)" */
export const nextPrayerLine = ({ nextPrayerAr, nextPrayerTime }: NextPrayer, countdown = "") =>
  `${nextPrayerTime} ${nextPrayerAr}${countdown && ` (${countdown})`}`;

export const isKnown = ({ nextPrayerAr, nextPrayerTime }: NextPrayer) => nextPrayerAr !== "" && nextPrayerTime !== "";

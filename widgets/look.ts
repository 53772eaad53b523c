import type { WidgetBox, WidgetElement, WidgetSize, WidgetText } from "@/platform/home-widgets";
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

/** For a text that takes smaller letters before it takes another line from what stands below. */
export const within = (lines: number) => ({ lines, shrinks: true });

/** For one that stays on its line, whatever is beside it. */
export const ONE_LINE = within(1);

type Options = Partial<Omit<WidgetText, "text" | "size" | "color">>;

/** Android's lines with a little room between them, by the size of their letters. */
const LINE = 1.5;

/**
 * The pieces of a widget, in its colours and sizes. Whatever is false is left out of what holds it. A user's larger
 * letters grow only as long as the widget has room for so many lines: they would push out what it is there for.
 */
export function piecesOf(look: WidgetLook, lines?: number) {
  const { backgroundColor, textColor, borderColor, cornerStyle, showBorder, fontSize, fontScale } = look.appearance;
  const tint = (alpha: string) => withAlpha(textColor, alpha);
  const sized = (base: number) => {
    const chosen = getDynamicFontSize(base, fontSize, look.width, look.height, fontScale);
    if (!lines || !look.height) return chosen;
    const usual = getDynamicFontSize(base, "auto", look.width, look.height);
    return Math.min(chosen, Math.max(usual, Math.floor(look.height / (lines * LINE))));
  };

  /** Letters that follow the widget's size. */
  const text = (words: string, base: number, color = textColor, options: Options = {}): WidgetText => ({
    text: words,
    size: sized(base),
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

  /** Arrows and counts, of which several stand in a row: they grow only as far as that has room. */
  const control = (words: string, base: number, color = textColor, options: Options = {}) =>
    fixed(words, Math.min(sized(base), look.width ? Math.round(look.width * 0.068) : sized(base)), color, options);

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
    chip: (action: string, background: string, ...children: WidgetElement[]): WidgetBox => ({
      row: true,
      align: "center",
      spread: "center",
      gap: 4,
      padding: { x: 8, y: 3 },
      radius: 8,
      background,
      action,
      children,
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

/** Two things at the widget's edges: where they don't fit beside each other, the letters of both get smaller. */
export const ends = (left: WidgetElement, right: WidgetElement, box: Omit<WidgetBox, "children" | "row"> = {}) =>
  row([column([left], { grows: true, align: undefined }), column([right], { grows: true, align: "end" })], {
    fills: "width",
    gap: 6,
    ...box,
  });

/** A row whose first and last items stand at the widget's edges. */
export const edges = (children: Children, box: Omit<WidgetBox, "children" | "row"> = {}) =>
  row(children, { fills: "width", spread: "between", ...box });

/** Keeps the place of something absent, where the others are spread. */
export const spacer = (size = 8): WidgetText => ({ text: "", size, color: "#00000000" });

/** "3/12", or a word where nobody counts. */
export const positionText = (word: "dhikr" | "tip", index = 0, total = 0) => (total ? `${index + 1}/${total}` : word);

export const isKnown = ({ nextPrayerAr, nextPrayerTime }: NextPrayer) => nextPrayerAr !== "" && nextPrayerTime !== "";

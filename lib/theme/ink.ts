import { type ColorScheme, Colors } from "./colors";

/** Letters of a normal size need 4.5 to be read; a tint behind them takes something of it away. */
const ENOUGH = 5;

type Color = readonly [red: number, green: number, blue: number];

const partsOf = (color: string) =>
  [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16)) as unknown as Color;
const written = (color: Color) => `#${color.map((part) => Math.round(part).toString(16).padStart(2, "0")).join("")}`;

function brightness(color: Color): number {
  const [red, green, blue] = color.map((part) => {
    const share = part / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: Color, other: Color): number {
  const [dark, light] = [brightness(one), brightness(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

/** What is seen of a colour that lies thinly over another. */
export function laidOver(ground: string, color: string, share: number): string {
  const over = partsOf(color);
  return written(partsOf(ground).map((part, at) => part + (over[at] - part) * share) as unknown as Color);
}

/** A colour of its own as letters: deeper on light ground and paler on dark, as far as it takes to read them. */
export function inkOf(color: string, scheme: ColorScheme): string {
  const ground = partsOf(Colors[scheme].surface);
  const extreme = scheme === "dark" ? 255 : 0;
  let ink = partsOf(color);
  while (contrast(ink, ground) < ENOUGH) ink = ink.map((part) => part + (extreme - part) * 0.1) as unknown as Color;
  return written(ink);
}

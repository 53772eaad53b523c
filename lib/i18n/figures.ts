import { leftToRight, rightToLeft } from "./bidi";
import { useTexts } from "./use-texts";

type Dig = (value: number | string) => string;

/** Numbers that belong together, in the user's figures, and in an order that the text around them can't change. */
export function orderedFigures(dig: Dig, isRTL: boolean) {
  // Western figures in text that runs from left to right need no marks.
  const isPlain = !isRTL && dig(0) === "0";
  const number = (value: number | string) => (isPlain ? String(value) : leftToRight(dig(value)));
  const inOrder = (text: string) => (isPlain ? text : isRTL ? rightToLeft(text) : leftToRight(text));

  return {
    /** 62 gives "62%". */
    percent: (value: number) => inOrder(`${dig(value)}%`),
    /** "3/5": the part stands left of the whole in Arabic too. */
    fraction: (part: number, whole: number) => number(`${part}/${whole}`),
    /** "5–10", from numbers or clock times; Arabic reads it from the right. */
    range: (from: number | string, to: number | string, dash = "–") => inOrder(number(from) + dash + number(to)),
  };
}

export function useFigures() {
  const { dig, isRTL } = useTexts();
  return orderedFigures(dig, isRTL);
}

/** Keeps a number, its sign and its unit in order inside text that runs from right to left. */
export const leftToRight = (text: string) => `\u2066${text}\u2069`;

/** Keeps Arabic text in order where an empty field would run it from left to right. */
export const rightToLeft = (text: string) => `\u2067${text}\u2069`;

/** Makes the line that it begins run from right to left, where no letter does. */
export const RIGHT_TO_LEFT_MARK = "\u200f";

/** Makes the line that it begins run from left to right, whatever letter follows. */
export const LEFT_TO_RIGHT_MARK = "\u200e";

/**
 * Makes a line run the given way: Android goes by its first letter alone, which may be of a quoted phrase. One with
 * letters of the other kind only keeps its own order, as "1/4 completed" beside Arabic.
 */
export function runningFrom(side: "left" | "right", line: string): string {
  const isRight = side === "right";
  const letters: string[] = line.match(/\p{L}/gu) ?? [];
  const [first] = letters;
  if (!first || isArabicText(first) === isRight) return line;
  if (!letters.some((letter) => isArabicText(letter) === isRight))
    return isRight ? leftToRight(line) : rightToLeft(line);
  return (isRight ? RIGHT_TO_LEFT_MARK : LEFT_TO_RIGHT_MARK) + line;
}

/** Whether a text holds Arabic letters, so that it is read from the right. */
export const isArabicText = (text: string) => /[\u0600-\u06FF]/.test(text);

/** Whether most of a text's letters are Arabic: a Dutch one may quote a verse. */
export function isMostlyArabic(text: string): boolean {
  const letters = text.match(/\p{L}/gu) ?? [];
  return letters.filter(isArabicText).length * 2 > letters.length;
}

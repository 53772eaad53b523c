import type { Texts } from "./tx";

/** Keeps a number, its sign and its unit in order inside text that runs from right to left. */
export const leftToRight = (text: string) => `\u2066${text}\u2069`;

/** Keeps Arabic text in order where an empty field would run it from left to right. */
export const rightToLeft = (text: string) => `\u2067${text}\u2069`;

/** Facts of one line, each of which keeps its own order: in Arabic, codes and addresses would mix with their neighbours. */
export const sideBySide = (parts: string[], between: string) =>
  parts.some(isArabicText) ? parts.map((part) => `\u2068${part}\u2069`).join(between) : parts.join(between);

/** What orders letters or joins words without being seen. People copy it along, from here and from other apps. */
export const UNSEEN = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

/** A text in all languages at once, a line each: the first one would have the others run its way. */
export const inAllLanguages = (...[nl, en, ar]: Texts) => [nl, en, rightToLeft(ar)].join("\n");

/** Makes the line that it begins run from right to left, where no letter does. */
export const RIGHT_TO_LEFT_MARK = "\u200f";

/** Makes the line that it begins run from left to right, whatever letter follows. */
export const LEFT_TO_RIGHT_MARK = "\u200e";

/** For the order of a line, some emoji count as Latin letters, such as 🆘 and flags. */
const LETTER = /[\p{L}\u{1F100}-\u{1F1FF}]/gu;

/**
 * Makes a line run the given way: Android goes by its first letter alone, which may be of a quoted phrase. One with
 * letters of the other kind only keeps its own order, as "1/4 completed" beside Arabic.
 */
export function runningFrom(side: "left" | "right", line: string): string {
  const isRight = side === "right";
  const letters: string[] = line.match(LETTER) ?? [];
  const [first] = letters;
  if (!first || isArabicText(first) === isRight) return line;
  if (!letters.some((letter) => isArabicText(letter) === isRight))
    return isRight ? leftToRight(line) : rightToLeft(line);
  return (isRight ? RIGHT_TO_LEFT_MARK : LEFT_TO_RIGHT_MARK) + line;
}

const ARABIC_NAME = /^[\u0600-\u06FF][\u0600-\u06FF ]*/;
const LATIN_NAME = /^(?:[\u{1F100}-\u{1F1FF}]+|[A-Za-z][\p{Script=Latin}' -]*)/u;

/** Keeps the order of a line that begins with a name or sign in other letters than the screen's, as "عبد الله (16 years)". */
export function afterName(side: "left" | "right", line: string): string {
  const isRight = side === "right";
  const name = line.match(isRight ? LATIN_NAME : ARABIC_NAME)?.[0].trimEnd();
  if (!name) return line;
  const rest = line.slice(name.length);
  // Asked once: a pattern that held both would look ahead again from each letter of a long name.
  if (!(isRight ? /^.*[\u0600-\u06FF]/ : /^.*[A-Za-z]/).test(rest)) return line;
  return isRight ? RIGHT_TO_LEFT_MARK + leftToRight(name) + rest : LEFT_TO_RIGHT_MARK + rightToLeft(name) + rest;
}

/** Whether a text holds Arabic letters, so that it is read from the right. */
export const isArabicText = (text: string) => /[\u0600-\u06FF]/.test(text);

/** Whether most of a text's letters are Arabic: a Dutch one may quote a verse. */
export function isMostlyArabic(text: string): boolean {
  const letters = text.match(/\p{L}/gu) ?? [];
  return letters.filter(isArabicText).length * 2 > letters.length;
}

/**
 * For where a line runs as its first sign does: in an Arabic text that may be "QR" or an emoji such as 🆘. `all` is what
 * it stands in.
 */
export const runningAsRead = (text: string, all = text) =>
  isMostlyArabic(all) ? text.replace(/^/gm, RIGHT_TO_LEFT_MARK) : text;

const QUOTATION = /﴿([^﴾]*)(﴾|$)|\[[\u0600-\u06FF][^\]]*\]|«[^»\p{L}]*[\u0600-\u06FF][^»\p{Script=Latin}]*(?:»|$)/gu;

const NO_BREAK_SPACE = "\u00a0";

/**
 * Keeps the verses and hadith in a text of Latin letters in order, also where one begins a line, and their places in
 * one piece. The brackets of a verse are drawn for Arabic, and never turn.
 */
export function withVerses(text: string): string {
  const ordered = text.replace(QUOTATION, (quotation, words, end) => {
    if (!isArabicText(quotation)) return `﴾${words}${end && "﴿"}`;
    return rightToLeft(quotation.startsWith("[") ? quotation.replaceAll(" ", NO_BREAK_SPACE) : quotation);
  });
  if (isMostlyArabic(text)) return ordered;
  const lines = ordered.split("\n").map((line) => runningFrom("left", line));
  return lines.join("\n");
}

import { withArabicPhrases } from "@/lib/i18n/transliterations";

/** A line of an AI text, without its marks. */
export type TextLine = {
  type: "heading" | "bullet" | "numbered" | "plain" | "gap";
  text: string;
  /** Of a numbered line, with its mark: "1." */
  number?: string;
  /** Begins a paragraph after another one. */
  opens?: boolean;
};

const withoutBold = (text: string) => text.replaceAll("**", "");

/** The list of phrases knows other spellings, and would write only half of these in Arabic letters. */
const MASHAA_ALLAAH = /\bMaa?shaa'Allaah\b/gi;
const IN_SHAA_ALLAAH = /\bIn shaa Allaah\b/gi;

/** For tips and for titles and contents of sections. */
export const cleanAIText = (text: string) =>
  withArabicPhrases(withoutBold(text).replace(MASHAA_ALLAAH, "ما شاء الله").replace(IN_SHAA_ALLAAH, "إن شاء الله"));

/** A piece of advice, line by line. */
export function adviceLines(text: string): TextLine[] {
  return text.split("\n").map((raw) => {
    const line = raw.trim();
    if (!line) return { type: "gap", text: "" };
    if (/^(##|# |\*\*)/.test(line)) {
      return { type: "heading", text: withoutBold(line.replace(/^#+\s*/, "")) };
    }
    if (/^[-*] /.test(line)) return { type: "bullet", text: withoutBold(line.replace(/^[-*]\s+/, "")) };
    const [mark, number] = /^(\d+)[.)]\s+/.exec(line) ?? [];
    if (mark) return { type: "numbered", number: `${number}.`, text: withoutBold(line.slice(mark.length)) };
    return { type: "plain", text: withoutBold(line) };
  });
}

const TITLE_LENGTH = 60;

/** An answer in the chat that is no plan, line by line. */
export function formatAIResponse(text: string): TextLine[] {
  const plain = text
    // A star that begins a bullet isn't the first of a pair.
    .replace(/^([ \t]*)\*[ \t]+/gm, "$1- ")
    .replace(/\*\*([^*]+)\*\*/g, "$1")
    .replace(/\*([^*]+)\*/g, "$1")
    .replace(/^#+\s*/gm, "");
  return withArabicPhrases(plain)
    .split(/\n{2,}/)
    .flatMap((paragraph, place) =>
      paragraph
        .split("\n")
        .map((line) => line.trim())
        .filter(Boolean)
        .map((line, at) => formatAILine(line, place > 0, at === 0)),
    );
}

function formatAILine(line: string, isLater: boolean, isFirst: boolean): TextLine {
  if (line.length < TITLE_LENGTH && line.endsWith(":")) return { type: "heading", text: line, opens: isLater };
  const [mark, number] = /^([0-9٠-٩]+[.)-])\s+/.exec(line) ?? [];
  if (mark) return { type: "numbered", number, text: line.slice(mark.length) };
  const [dot] = /^[-•●]\s+/.exec(line) ?? [];
  if (dot) return { type: "bullet", text: line.slice(dot.length) };
  return { type: "plain", text: line, opens: isLater && isFirst };
}

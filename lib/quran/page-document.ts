/*
 * Builds the HTML document that shows one page of the mushaf in the font made for that page. The
 * words are first placed on lines, a line is cut into parts that belong to one verse, and the
 * parts become nested spans: an outer one for screen readers, an inner one for the eye. The spans
 * carry the verse key and the index by which a tap can be traced back to its word. The plain texts
 * of the same words go along in the script, in the same order.
 */
import { escapeHtml, scriptValue } from "@/lib/sharing/share-page";
import { ARABIC_FONTS } from "@/lib/theme/fonts";
import { fontAddress, type MushafWord } from "./mushaf-page";
import { linesOfPage, type PageLine, type PlacedWord } from "./page-lines";
import { FIT_SCRIPT, GESTURE_SCRIPT } from "./page-scripts";
import type { SajdaMark } from "./tables";

/**
 * The frame's colour must keep six hex digits, because the shadow of the heading adds "40" to it
 * as its opacity: "#C4A35A40".
 */
const NIGHT = {
  frame: "#C4A35A",
  heading: "#C4A35A",
  headingBox: "#2A2A4A",
  bismillah: "#E8E8D0",
  accent: "#C4A35A",
  pageNumber: "#888",
  playing: "rgba(196, 163, 90, 0.35)",
};

/**
 * Its type is taken from NIGHT, so a colour that is added to one must be added to the other.
 */
const DAY: typeof NIGHT = {
  frame: "#1B4332",
  heading: "#1B4332",
  headingBox: "#E8F5EC",
  bismillah: "#2D6A4F",
  accent: "#2D6A4F",
  pageNumber: "#999",
  playing: "rgba(45, 106, 79, 0.18)",
};

const BISMILLAH = "بِسْمِ اللَّهِ الرَّحْمَـٰنِ الرَّحِيمِ";
const NASKH = `Amiri, "Traditional Arabic", serif`;

/** As high as one of the fifteen lines of a page can be. */
const TALLEST = "(100vh - 52px) / 24";

type Options = {
  /**
   * It also chooses the name and the address of the font, so the words must be those of this page.
   */
  page: number;
  words: MushafWord[];
  nightMode: boolean;
  /**
   * In pixels, and only an upper limit: on a low screen the height of a line decides.
   */
  fontSize: number;
  bgColor: string;
  textColor: string;
  /**
   * Matched by verse key alone. A mark whose verse isn't among the words changes nothing.
   */
  sajdas?: SajdaMark[];
  /** The page's font, when the phone has it. */
  fontUri?: string;
};

/**
 * For a value between double quotes, which a quote inside it would end too early.
 */
const attribute = (text: string) => escapeHtml(text).replace(/"/g, "&quot;");

/** An address between quotes in a style sheet, which it can't leave. */
const styleAddress = (address: string) => `url("${address.replace(/["\\<>\s]/g, encodeURIComponent)}")`;

function drawWord({ word, index }: PlacedWord, isSajda: boolean) {
  const kind = isEnd(word) ? "end-marker" : "word";
  // Only a real word can be looked up, so signs and other kinds get no index. The index is the
  // place in the list of the whole page, not in the line.
  const place = word.char_type_name === "word" ? ` data-wi="${index}"` : "";
  const code = escapeHtml(word.code_v1);
  return `<span class="${kind}${isSajda ? " sajda-line" : ""}" data-vk="${attribute(word.verse_key)}"${place}>${code}</span>`;
}

const isEnd = ({ char_type_name }: MushafWord) => char_type_name === "end";

/** The words of a line by their verses, and the signs between them. */
function partsOf(line: PlacedWord[]): PlacedWord[][] {
  // The first word of a line has none before it, so the keys differ and the second test, which
  // needs the word before, isn't reached.
  const begins = ({ word }: PlacedWord, before?: PlacedWord) =>
    word.verse_key !== before?.word.verse_key || isEnd(word) !== isEnd(before.word);
  // Two words of 2:5, its sign and a word of 2:6 give the starts 0, 2 and 3. A part runs up to the
  // next start, and the last one, which has no next start, to the end of the line.
  const starts = line.flatMap((placed, place) => (begins(placed, line[place - 1]) ? [place] : []));
  return starts.map((start, part) => line.slice(start, starts[part + 1]));
}

/** Screen readers would spell the codes of the letters. They hear each verse as a text, where it begins on the page. */
function drawPart(part: PlacedWord[], page: MushafWord[], sajdaVerses: string[]) {
  // A part has at least one word, and its words share a verse and are either signs or not, so the
  // first speaks for them all.
  const [{ word }] = part;
  const drawn = part.map((placed) => drawWord(placed, sajdaVerses.includes(word.verse_key))).join(" ");
  const hidden = `<span aria-hidden="true">${drawn}</span>`;
  // This must come before the search below, which leaves out the signs: a sign would never be
  // found there and would stay hidden from screen readers.
  if (isEnd(word)) {
    const number = attribute(word.text_uthmani);
    return `<span class="verse-number" role="button" tabindex="0" aria-label="${number}">${hidden}</span>`;
  }
  const verse = page.filter((other) => other.verse_key === word.verse_key && !isEnd(other));
  // Compares the objects themselves, so linesOfPage must pass on the words of the page and not
  // copies, or no verse would be read out. A verse that began on the page before is said from its
  // first word here.
  if (verse[0] !== word) return hidden;
  const text = escapeHtml(verse.map(({ text_uthmani }) => text_uthmani).join(" "));
  return `<span class="verse" tabindex="0"><span class="said">${text}</span>${hidden}</span>`;
}

function drawLine(line: PageLine, page: MushafWord[], sajdaVerses: string[]) {
  if (line.kind === "heading") return `<div class="surah-header">سورة ${line.surah.name}</div>`;
  if (line.kind === "bismillah") return `<div class="bismillah">${BISMILLAH}</div>`;
  // The space gives the line its height. Without it the line would collapse, and the gap on the
  // page would be lost.
  if (line.kind === "empty") return `<div class="line">&nbsp;</div>`;
  const parts = partsOf(line.words).map((part) => drawPart(part, page, sajdaVerses));
  return `<div class="line">${parts.join(" ")}</div>`;
}

/**
 * What a word looks like in any font: the codes of a page's font would be other letters there, and the sign that ends a
 * verse would cover the word before it.
 */
const plainText = ({ word }: PlacedWord) => (isEnd(word) ? `﴿${word.text_uthmani}﴾` : word.text_uthmani);

/** A page of the mushaf as a document of its own, which tells the app what is tapped and held. */
export function generateMushafHTML({ page, words, nightMode, fontSize, bgColor, textColor, ...rest }: Options) {
  const { sajdas = [], fontUri } = rest;
  const colours = nightMode ? NIGHT : DAY;
  // The style sheet declares the font under this name and uses it for the lines, and showLetters
  // is given the same one.
  const font = `QCF_P${page}`;
  const sajdaVerses = sajdas.map(({ verseKey }) => verseKey);
  const lines = linesOfPage(words);
  const drawn = lines.map((line) => drawLine(line, words, sajdaVerses));
  // Follows the order in which the words are drawn, signs included, so a text has the same place
  // here as its span has among the words and signs of the document. Other kinds of lines have no
  // such spans and add nothing.
  const plainTexts = lines.flatMap((line) => (line.kind === "words" ? line.words.map(plainText) : []));
  // The share counts for both limits, so that headings stay in proportion to the words. With a
  // font size of 28 and a share of 0.7 the first is 20px. On a screen 800px high the second is 748
  // / 24 * 0.7, about 21.8px, so 20px it is. The factor --fit is 1 unless it is set, and shrinks
  // or widens the result.
  const size = (share: number) => `calc(min(${Math.round(fontSize * share)}px, ${TALLEST} * ${share}) * var(--fit, 1))`;

  // A font from the phone goes before the address on the network. Without lines the joined text is
  // empty, and the notice that the page is loading takes its place. The script stands behind the
  // frame, so that the words exist when it runs, and it declares plainTexts first, because a
  // constant can't be read before its declaration.
  return `<!DOCTYPE html>
<html dir="rtl" lang="ar">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
@font-face { font-family: "${font}"; src: ${styleAddress(fontUri || fontAddress(page))} format("woff2"); font-display: swap; }
* { margin: 0; padding: 0; box-sizing: border-box; }
body {
  height: 100vh; overflow: hidden; background: ${bgColor}; touch-action: pan-y;
  -webkit-user-select: none; user-select: none; -webkit-touch-callout: none; -webkit-tap-highlight-color: transparent;
}
.frame {
  width: 100%; height: calc(100vh - 24px); padding: 12px 6px; overflow: hidden;
  display: flex; flex-direction: column; align-items: center; justify-content: space-between;
  border: 2px solid ${colours.frame}; border-radius: 6px;
}
.frame > div { flex: none; width: max-content; text-align: center; white-space: nowrap; }
.line {
  color: ${textColor}; font-family: "${font}", ${ARABIC_FONTS}; font-size: ${size(1)};
  line-height: 1.6; letter-spacing: 0; word-spacing: -2px;
}
.surah-header {
  padding: 0 1.5em; border: 0.3em solid transparent; border-radius: 0.8em;
  color: ${colours.heading}; background: ${colours.headingBox} padding-box; box-shadow: inset 0 0 0 1px ${colours.frame}40;
  font-family: ${NASKH}; font-weight: bold; font-size: ${size(0.7)}; line-height: 1.5;
}
.bismillah {
  color: ${colours.bismillah}; font-family: ${NASKH}; font-size: ${size(0.65)};
  letter-spacing: 1px; word-spacing: 4px;
}
/* A mark behind a word is then as high as its line, not as its font. */
.word, .end-marker { display: inline-block; }
.word:active, .end-marker { color: ${colours.accent}; }
/* A font's own overline can be as high as the line above. */
.sajda-line { background: linear-gradient(${colours.frame}, ${colours.frame}) 0 0.3em / 100% 1.5px no-repeat; }
.said { position: absolute; width: 1px; height: 1px; overflow: hidden; opacity: 0; }
.playing { background-color: ${colours.playing}; }
.loading { margin: auto; color: ${textColor}; font: 16px ${NASKH}; }
.page-number { height: 24px; text-align: center; color: ${colours.pageNumber}; font: 12px/24px sans-serif; }
</style>
</head>
<body>
<div class="frame">${drawn.join("\n") || `<div class="loading">جاري التحميل...</div>`}</div>
<div class="page-number">${page}</div>
<script>
const plainTexts = ${scriptValue(plainTexts)};
${FIT_SCRIPT}
showLetters(${scriptValue(font)});
${GESTURE_SCRIPT}
</script>
</body>
</html>`;
}

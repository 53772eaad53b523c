/*
 * Tests a page on its way out as HTML and what comes back from it as messages. The layout cases
 * look only at the lines that linesOfPage makes. The others search the HTML as a string, without a
 * browser, so they hold for the markup but not for what the scripts do.
 */
import type { MushafWord } from "./mushaf-page";
import { generateMushafHTML } from "./page-document";
import { linesOfPage } from "./page-lines";
import { readGesture } from "./page-messages";

const word = (verse_key: string, line_number: number, changes: Partial<MushafWord> = {}): MushafWord => ({
  verse_key,
  line_number,
  code_v1: "x",
  text_uthmani: "y",
  char_type_name: "word",
  ...changes,
});

/** A page as a line of signs: w(ords), H(eading), B(ismillah), "-" for an empty line. */
const signs = { words: "w", heading: "H", bismillah: "B", empty: "-" };
const layout = (...lines: [verseKey: string, line: number][]) =>
  linesOfPage(lines.map(([key, line]) => word(key, line)))
    .map(({ kind }) => signs[kind])
    .join("");

const document = (words: MushafWord[], changes = {}) =>
  generateMushafHTML({
    page: 5,
    words,
    nightMode: false,
    fontSize: 28,
    bgColor: "#FFFFFF",
    textColor: "#000000",
    ...changes,
  });

describe("a page of the mushaf as a document", () => {
  it.each([
    ["the first surah begins without a heading", "ww", ["1:1", 2], ["1:2", 3]],
    ["a surah has its heading and bismillah", "HBw", ["2:1", 3]],
    ["also where the page leaves one line for them", "HBw", ["4:1", 2]],
    ["also in the middle of a page", "wHBww", ["2:286", 7], ["3:1", 10], ["3:1", 11]],
    ["the ninth has its heading alone", "Hw", ["9:1", 2]],
    ["and an empty line where there is room", "H-w", ["9:1", 3]],
    ["a line left free within a surah stays free", "w-w", ["2:5", 7], ["2:6", 9]],
    ["but not at the top of a page", "w", ["2:6", 2]],
  ] as [string, string, ...[string, number][]][])("%s", (_what, expected, ...lines) => {
    expect(layout(...lines)).toBe(expected);
  });

  it("counts the signs of verses among its words, which it marks for a prostration as a whole", () => {
    const end = word("22:18", 1, { char_type_name: "end" });
    // The index counts through the whole list of the page: the words are 0 and 2, because the sign
    // between them takes up 1 without showing it. The mark goes by the key of the verse, so the
    // sign has it too.
    const html = document([word("22:18", 1), end, word("22:19", 1)], { sajdas: [{ page: 5, verseKey: "22:18" }] });
    expect(html).toContain('<span class="word sajda-line" data-vk="22:18" data-wi="0">x</span>');
    expect(html).toContain('<span class="end-marker sajda-line" data-vk="22:18">x</span>');
    expect(html).toContain('<span class="word" data-vk="22:19" data-wi="2">x</span>');
  });

  it("says each verse once, and whole where it goes on in the next line", () => {
    // Verse 2:6 has "y" on the first line and "z" on the second. Its text "y z" stands where it
    // begins, and its second part is drawn without one, so four words give three texts.
    const words = [word("2:5", 1), word("2:6", 1), word("2:6", 2, { text_uthmani: "z" }), word("2:7", 2)];
    expect(document(words).match(/(?<=class="said">)[^<]+/g)).toEqual(["y", "y z", "y"]);
  });

  it("lets no text from outside become a part of it", () => {
    // It tries to leave each of the places it is put in: an attribute, the content of an element,
    // the style sheet and the script.
    const evil = `"'></span></script></style><img src=x onerror=alert(1)>`;
    const html = document([word(evil, 1, { code_v1: evil, text_uthmani: evil })], { fontUri: evil });
    expect(html).not.toContain("<img");
    // A text that closed the style or the script early would add another end tag to this list.
    expect(html.match(/<\/(script|style)>/g)).toEqual(["</style>", "</script>"]);
    expect(html).toContain("data-vk=\"&quot;'&gt;");
  });
});

describe("what the user does on a page", () => {
  // The words differ in what there is to tell about them: nothing, a transliteration, or only a
  // translation. The translation makes a tap about the word in English but not in Dutch, and in
  // Arabic the bare word is enough. Index 7 has no word.
  const words = [word("2:5", 1), word("2:5", 1, { transliteration: "a" }), word("2:5", 1, { translation: "b" })];
  const ayah = { number: 12, numberInSurah: 5, surahNumber: 2, surahName: "", text: "" };

  it.each([
    ["nl", 0, "page"],
    ["nl", 1, "word"],
    ["nl", 2, "page"],
    ["en", 2, "word"],
    ["ar", 0, "word"],
    ["ar", 7, "page"],
  ] as const)("in %s, a tap on word %i is about the %s", (language, wi, on) => {
    expect(readGesture(JSON.stringify({ type: "wordtap", wi }), { ayahs: [ayah], words }, language)).toMatchObject({
      on,
    });
  });

  it("knows a held verse of this page, and nothing else that a page might say", () => {
    const read = (message: string) => readGesture(message, { ayahs: [ayah], words }, "nl");
    expect(read('{"type":"longpress","verseKey":"2:5"}')).toEqual({ on: "ayah", ayah });
    // In turn: a verse that isn't on this page, a tap without its index, an unknown type, JSON
    // that is no object, and text that is no JSON. They must give null, not an error.
    const others = ['{"type":"longpress","verseKey":"2:6"}', '{"type":"wordtap"}', '{"type":"else"}', "null", "tap"];
    expect(others.map(read)).toEqual([null, null, null, null, null]);
  });
});

/*
 * Checks the archive writer and the document builder by reading their bytes back. `unzip` follows
 * the directory and compares it with the header in front of each file, so the tests that use
 * `wordsOf` check the archive's structure too. They then look at the document's XML as plain text,
 * varying one base consultation.
 */
import { buildConsultationDocx, xmlEscape } from "./consultation-document";
import { crc32, toBase64, utf8, zipStored } from "./zip";

/** Reads an archive as other programs do: from its end, by the places that its directory names. */
function unzip(bytes: Uint8Array) {
  // Reads from the start of the underlying buffer, which fits because `zipStored` returns an array
  // that fills its own.
  const view = new DataView(bytes.buffer);
  // The closing record takes 22 bytes when no archive comment follows, as here.
  const end = bytes.length - 22;
  expect(view.getUint32(end, true)).toBe(0x06054b50);
  const files: Record<string, string> = {};
  let at = view.getUint32(end + 16, true);
  // The directory has to end exactly where the closing record begins.
  expect(at + view.getUint32(end + 12, true)).toBe(end);
  for (let left = view.getUint16(end + 10, true); left > 0; left--) {
    const nameLength = view.getUint16(at + 28, true);
    const size = view.getUint32(at + 24, true);
    const start = view.getUint32(at + 42, true);
    expect(view.getUint32(start, true)).toBe(0x04034b50);
    // A file's own header has 30 fixed bytes before the name, a directory entry 46.
    const name = bytes.slice(start + 30, start + 30 + nameLength);
    expect(name).toEqual(bytes.slice(at + 46, at + 46 + nameLength));
    const data = bytes.slice(start + 30 + nameLength, start + 30 + nameLength + size);
    expect(view.getUint32(at + 16, true)).toBe(crc32(data));
    files[new TextDecoder().decode(name)] = new TextDecoder().decode(data);
    // Entries have no extra field or comment, so the next one follows right after the name.
    at += 46 + nameLength;
  }
  return files;
}

test("an archive gives back what was put in, counted in bytes", () => {
  // "☐ نص" has 4 characters but 8 bytes, so a length counted in characters would fail. The empty
  // file checks an entry without data.
  const entries = [
    { name: "a.xml", data: "☐ نص" },
    { name: "map/é.xml", data: "" },
    { name: "b", data: "last" },
  ];
  expect(unzip(zipStored(entries))).toEqual(Object.fromEntries(entries.map(({ name, data }) => [name, data])));
  // The well-known check value of CRC-32 for these nine digits.
  expect(crc32(utf8("123456789"))).toBe(0xcbf43926);
  // One, two and three bytes cover both paddings and none; "é" takes two bytes.
  expect(["", "f", "fo", "foo", "é"].map((text) => toBase64(utf8(text)))).toEqual(["", "Zg==", "Zm8=", "Zm9v", "w6k="]);
});

const consultation = {
  title: "Bedtijd & rust",
  childName: "Yusuf",
  date: "",
  messages: [
    { role: "user", content: "Hoe?\nEn wanneer?" },
    { role: "assistant", content: "# Plan\n- Lees elke avond voor\n---\nRustig" },
  ],
  isArabic: false,
};
const wordsOf = (more: Partial<typeof consultation> = {}) =>
  unzip(buildConsultationDocx({ ...consultation, ...more }))["word/document.xml"];

test("a question is one paragraph, an answer one for each line, with its tasks as boxes", () => {
  // Texts are compared still escaped, hence `&amp;`. The empty date gives no paragraph, the
  // dividing line an empty one.
  const paragraphs = [...wordsOf().matchAll(/<w:t [^>]*>([^<]*)<\/w:t>/g)].map(([, text]) => text);
  expect(paragraphs).toEqual([
    "Bedtijd &amp; rust",
    "Child: Yusuf",
    "You:",
    "Hoe?\nEn wanneer?",
    "Advisor:",
    "Plan",
    "☐ Lees elke avond voor",
    "",
    "Rustig",
    "Veltari App",
  ]);
});

test("in Arabic every paragraph, its words and the page run from the right", () => {
  const words = wordsOf({ isArabic: true });
  const count = (part: string) => words.split(part).length - 1;
  // The extra direction mark is the page's. Counting `<w:p>` with its bracket leaves out
  // `<w:pPr>`.
  expect([count("<w:bidi/>"), count("<w:rtl/>")]).toEqual([count("<w:p>") + 1, count("<w:p>")]);
  expect(words).toContain('<w:b/><w:bCs/><w:sz w:val="40"/><w:szCs w:val="40"/>');
});

test("what XML doesn't allow is left out, so that the document opens", () => {
  expect(xmlEscape('\u0000a\u000b\ud800<b>\t"😀"\uffff')).toBe("a&lt;b&gt;\t&quot;😀&quot;");
  expect(xmlEscape(undefined)).toBe("");
});

/*
 * Builds a .docx file out of a shared conversation: three XML parts that `zipStored` packs
 * together. Title, child, date and messages become paragraphs through `para`, the one place where
 * their text is escaped and styled. A user's message stays a single paragraph, while that of
 * another role is first parsed into blocks, whose type decides the look. Arabic changes the labels
 * and adds marks for direction.
 */
import { type PlanBlock, parsePlanText } from "@/lib/plans/plan-text";
import { zipStored } from "./zip";

export type SharedTalk = {
  title: string;
  childName: string;
  date: string;
  messages: { role: string; content: string }[];
  isArabic: boolean;
};

/**
 * Sizes count half points, so 32 is 16 points; colors are hexadecimal RGB without a "#".
 */
type Look = { size?: number; bold?: boolean; color?: string };

const GREEN = "14532D";
/**
 * A block type that isn't listed gets a plain paragraph.
 */
const LOOKS: Partial<Record<PlanBlock["type"], Look>> = {
  heading1: { size: 32, bold: true, color: GREEN },
  heading2: { size: 28, bold: true, color: GREEN },
  heading3: { size: 26, bold: true },
  warning: { bold: true, color: "7C2D12" },
};

const DECLARATION = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>';
/**
 * These addresses are names that readers compare literally; nothing is fetched from them.
 */
const OPEN_PACKAGE = "http://schemas.openxmlformats.org/package/2006";
const OPEN_DOCUMENT = "http://schemas.openxmlformats.org/officeDocument/2006/relationships/officeDocument";
const WORDS = "http://schemas.openxmlformats.org/wordprocessingml/2006/main";
const MEDIA_TYPE = "application/vnd.openxmlformats-officedocument.wordprocessingml.document";

/**
 * Tells readers the media type of each part. The override is needed because the default for "xml"
 * wouldn't mark the document as the main part.
 */
const CONTENT_TYPES = [
  `${DECLARATION}<Types xmlns="${OPEN_PACKAGE}/content-types">`,
  '<Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/>',
  '<Default Extension="xml" ContentType="application/xml"/>',
  `<Override PartName="/word/document.xml" ContentType="${MEDIA_TYPE}.main+xml"/></Types>`,
].join("");

/**
 * Leads a reader from the package to its main document, so `Target` has to match the entry's name
 * in the archive.
 */
const RELATIONSHIPS = [
  `${DECLARATION}<Relationships xmlns="${OPEN_PACKAGE}/relationships">`,
  `<Relationship Id="rId1" Type="${OPEN_DOCUMENT}" Target="word/document.xml"/></Relationships>`,
].join("");

/** What XML has no place for, such as a control character that was pasted along: no program opens a file with it. */
const NOT_ALLOWED = /[^\t\n\r\u{20}-\u{D7FF}\u{E000}-\u{FFFD}\u{10000}-\u{10FFFF}]/gu;

/**
 * The ampersand goes first: after the others it would turn `&lt;` into `&amp;lt;`. Null and
 * undefined become an empty text. The `u` flag lets an emoji pass as one character, while half a
 * surrogate pair is removed.
 */
export const xmlEscape = (value: unknown) =>
  String(value ?? "")
    .replace(NOT_ALLOWED, "")
    .replace(/&/g, "&amp;")
    .replace(/</g, "&lt;")
    .replace(/>/g, "&gt;")
    .replace(/"/g, "&quot;");

/** A consultation as a document for word processors, as the bytes of its file. */
export function buildConsultationDocx({ title, childName, date, messages, isArabic }: SharedTalk): Uint8Array {
  const say = (english: string, arabic: string) => (isArabic ? arabic : english);
  const direction = isArabic ? "<w:bidi/>" : "";

  function para(text: string, { size, bold, color }: Look = {}) {
    // Word processors take the size and weight of Arabic letters from elements of their own.
    const look = [
      isArabic && "<w:rtl/>",
      bold && "<w:b/>",
      bold && isArabic && "<w:bCs/>",
      size && `<w:sz w:val="${size}"/>`,
      size && isArabic && `<w:szCs w:val="${size}"/>`,
      color && `<w:color w:val="${color}"/>`,
    ];
    // Without `preserve`, spaces at either end of the text could be lost.
    const run = `<w:rPr>${look.filter(Boolean).join("")}</w:rPr><w:t xml:space="preserve">${xmlEscape(text)}</w:t>`;
    return `<w:p><w:pPr>${direction}</w:pPr><w:r>${run}</w:r></w:p>`;
  }

  // A block without text, such as a dividing line, becomes an empty paragraph.
  const block = ({ type, text = "" }: PlanBlock) => para(type === "task" ? `☐ ${text}` : text, LOOKS[type]);

  const message = ({ role, content }: SharedTalk["messages"][number]) =>
    role === "user"
      ? [para(`${say("You", "أنت")}:`, { bold: true }), para(content)]
      : [para(`${say("Advisor", "المستشار")}:`, { bold: true, color: GREEN }), ...parsePlanText(content).map(block)];

  // An empty name or date leaves an empty string, which adds nothing once joined. The section
  // properties have to stay last in the body; their mark sets the direction of the page itself.
  const body = [
    para(title, { size: 40, bold: true, color: GREEN }),
    childName && para(`${say("Child", "الابن")}: ${childName}`, { size: 22 }),
    date && para(`${say("Date", "التاريخ")}: ${date}`, { size: 22 }),
    ...messages.flatMap(message),
    para(say("Veltari App", "تطبيق فيلتاري"), { size: 20 }),
    `<w:sectPr>${direction}</w:sectPr>`,
  ];
  const words = `${DECLARATION}<w:document xmlns:w="${WORDS}"><w:body>${body.join("")}</w:body></w:document>`;

  // Names carry no leading slash here, though `PartName` above needs one for the same part.
  return zipStored([
    { name: "[Content_Types].xml", data: CONTENT_TYPES },
    { name: "_rels/.rels", data: RELATIONSHIPS },
    { name: "word/document.xml", data: words },
  ]);
}

import { withArabicPhrases } from "@/lib/i18n/transliterations";
import { type Language, tx } from "@/lib/i18n/tx";

export type PlanBlock = {
  type: "separator" | "warning" | "heading1" | "heading2" | "heading3" | "task" | "paragraph";
  /** Every block but a separator has it. */
  text?: string;
  /** Names a task in the stored ticks. */
  key?: string;
};

export type PlanSection = {
  title: string;
  blocks: PlanBlock[];
  taskKeys: string[];
  /** Holds what stands before the first heading. */
  synthetic?: true;
};

const ARABIC_LETTER = /\p{Script=Arabic}/u;
const WARNINGS = ["التربية القصيرة المدى مبنية على التربية الطويلة المدى", "بدونها لن تفلح"];
const NUMBERED_TITLES = ["تشخيص", "مهام الوالد", "مهام الابن", "مهام البنت", "الجدول الزمني", "التحليل", "علاج في"];
const SECTION_WORDS = ["تشخيص", "مهام", "الجدول", "التقييم", "العلاج"];
const SUB_HEADING = /^(\*\*)?(تمهيد|تصفية|تزكية|تربية|التعليم|التذكير|الموعظة|الزجر|العقاب|الأسبوع)/;

const isOneOf = (words: readonly string[], text: string) => words.some((word) => text.includes(word));

/** A line without its marks: asterisks anywhere, and one heading mark, bullet and number in front, in this order. */
const cleanMarkdown = (line: string) =>
  line
    .replaceAll("*", "")
    .replace(/^#{1,6}\s+/, "")
    .replace(/^[-•]\s+/, "")
    .replace(/^\d+\.\s+/, "")
    .trim();

const isTopLevelNumbered = (raw: string) => /^\d+\.\s/.test(raw.trim()) && !/^( {2}|\t)/.test(raw);

/** Something to do, as against a question, a quotation or an example. */
function isCompleteTask(line: string): boolean {
  const text = cleanMarkdown(line);
  if (text.length < 10 || text.length > 300 || !/^([-•*]|\d+\.\s)/.test(line)) return false;
  return !(text.startsWith("أي ") && text.includes("؟")) && !/^("|«|مثل:|مثال:)/.test(text);
}

/** Whether numbered lines are the titles of sections: each has a body, and most of the bodies hold bullets. */
function hasNumberedLayout(lines: readonly string[]): boolean {
  const filled = lines.filter((line) => line.trim());
  const titles = filled.flatMap((line, at) => (isTopLevelNumbered(line) ? [at] : []));
  if (titles[0] !== 0 || titles.length < 2) return false;
  const bodies = titles.map((at, index) => filled.slice(at + 1, titles[index + 1]));
  const withBullets = bodies.filter((body) => body.some((line) => /^[-•*]\s/.test(line.trim())));
  return bodies.every((body) => body.length > 0) && withBullets.length * 2 > bodies.length;
}

/** A title in capitals. */
export function isLatinSectionHeading(text: string): boolean {
  const title = text.split("(")[0].trim();
  return /[A-Za-z]/.test(title) && !ARABIC_LETTER.test(title) && title === title.toUpperCase();
}

const withoutMarks = (text: string) => text.replace(/[*#_]/g, "").trim();

export function isArabicSectionHeading(text: string): boolean {
  const title = withoutMarks(text);
  return /^(التشخيص|تشخيص|علاج\s*في|مهام|الجدول)/.test(title) && (/[:،]$/.test(title) || title.length < 40);
}

export function isColonTerminatedHeading(text: string): boolean {
  if (/^([-•*]|\d+[.)])\s/.test(text)) return false;
  const title = withoutMarks(text);
  return title.endsWith(":") && title.length < 80 && !ARABIC_LETTER.test(title);
}

function isHeading1(line: string, next: string | undefined, numberedLayout: boolean): boolean {
  return (
    /^#{1,2}\s+./.test(line) ||
    /^\*\*\d+\../.test(line) ||
    (/^\d+\.\s*./.test(line) && isOneOf(NUMBERED_TITLES, line)) ||
    isArabicSectionHeading(line) ||
    (!numberedLayout && isColonTerminatedHeading(line) && next !== undefined && isTopLevelNumbered(next))
  );
}

function typeOf(raw: string, next: string | undefined, numberedLayout: boolean): PlanBlock["type"] {
  const line = raw.trim();
  const text = cleanMarkdown(line);
  const taskOrParagraph = isCompleteTask(line) ? "task" : "paragraph";

  if (/^(---|\*\*\*|___)$/.test(line)) return "separator";
  if (isOneOf(WARNINGS, line)) return "warning";
  if (isHeading1(line, next, numberedLayout)) return "heading1";
  if (/^###\s/.test(line) || SUB_HEADING.test(line)) return "heading2";
  if (/^#{4,6}\s/.test(line) || (line.startsWith("**") && line.endsWith("**") && line.length < 80)) return "heading3";
  if (isTopLevelNumbered(raw)) {
    const isTitle = (text.length < 100 && isOneOf(SECTION_WORDS, text)) || isLatinSectionHeading(text);
    return numberedLayout || isTitle ? "heading1" : taskOrParagraph;
  }
  return /^[-•*]\s/.test(line) || /^\s+([-•*]|\d+\.)\s/.test(raw) ? taskOrParagraph : "paragraph";
}

/** The loosely marked text of a plan as blocks. Stored ticks hang on the keys that its tasks get here. */
export function parsePlanText(plan: string | null | undefined): PlanBlock[] {
  const lines = (plan ?? "").split("\n");
  const numberedLayout = hasNumberedLayout(lines);
  const filled = lines.filter((line) => line.trim());
  const seen = new Map<string, number>();

  return filled.map((raw, at) => {
    const type = typeOf(raw, filled[at + 1], numberedLayout);
    if (type === "separator") return { type };
    const text = cleanMarkdown(raw.trim());
    if (type !== "task") return { type, text };
    const count = seen.get(text) ?? 0;
    seen.set(text, count + 1);
    return { type, text, key: `task2-${count}-${text}` };
  });
}

export const taskKeysOf = (plan: string | null | undefined): string[] =>
  parsePlanText(plan).flatMap(({ key }) => key ?? []);

/** What its lines begin with, which a good translation leaves as it was. */
const marksOf = (text: string) =>
  text
    .split("\n")
    .map((line) => line.trim())
    .filter(Boolean)
    .map((line) => /^(#|---)/.exec(line)?.[0] ?? (/^([-•*]|\p{Nd}+[.)])\s/u.test(line) ? "-" : "."))
    .join();

/**
 * The blocks of a text that is shown, whose tasks carry the keys of the canonical one: ticks hold in every language.
 * Whether a line is a task may hang on its length or its words, so where both texts have the same lines the canonical
 * one decides.
 */
export function displayBlocks(displayText: string, canonicalText: string): PlanBlock[] {
  const shown = parsePlanText(displayText);
  const canonical = parsePlanText(canonicalText);
  if (marksOf(displayText) === marksOf(canonicalText)) {
    return shown.map((block, line) =>
      canonical[line].type === "paragraph" && block.type !== "task" ? block : { ...canonical[line], text: block.text },
    );
  }
  const keys = canonical.flatMap(({ key }) => key ?? []);
  let task = 0;
  return shown.map((block) => (block.type === "task" ? { ...block, key: keys[task++] ?? block.key } : block));
}

/** Earlier versions named a task by its place alone. */
export function migrateLegacyTaskKeys(storedKeys: string[], canonicalText: string): string[] {
  const placeOf = (key: string) => /^task-(\d+)$/.exec(key)?.[1];
  if (!storedKeys.some(placeOf)) return storedKeys;
  const keys = taskKeysOf(canonicalText);
  return storedKeys.map((key) => keys[Number(placeOf(key) ?? -1)] ?? key);
}

export function groupIntoSections(blocks: readonly PlanBlock[], language: Language): PlanSection[] {
  const title = tx(language, "Inleiding", "Introduction", "مقدمة");
  const sections: PlanSection[] = [{ title, blocks: [], taskKeys: [], synthetic: true }];
  for (const block of blocks) {
    if (block.type === "heading1") {
      sections.push({ title: block.text ?? "", blocks: [], taskKeys: [] });
      continue;
    }
    const section = sections[sections.length - 1];
    section.blocks.push(block);
    if (block.key) section.taskKeys.push(block.key);
  }
  return sections.filter((section) => section.blocks.length > 0 || !section.synthetic);
}

/** The form in which a plan is shown. */
export function cleanTreatmentText(text: string, language?: Language | null): string {
  const plain = text.replaceAll("**", "");
  return (language && language !== "ar" ? plain : withArabicPhrases(plain, true)).trim();
}

/** The form from which the keys of tasks are made, whatever the language on screen. */
export const canonicalPlanText = (text: string): string => cleanTreatmentText(text, "ar");

/*
 * Writes what a parent chose to tell about a child as plain text, and wraps that same text in a
 * page for printing. Three helpers each return a list of lines for the profile, the surroundings
 * and the issues, and buildSummary puts them between a heading and a dated footer. The helpers
 * test the chosen fields themselves, so a caller can hand over the whole record. Nothing is kept
 * between calls.
 */
import { DAY_MS } from "@/constants/time";
import type { Child, ChildEnvironment, ChildIssue } from "@/lib/app-state/types";
import { documentDate } from "@/lib/calendar/document-date";
import { type Language, type Texts, tx } from "@/lib/i18n/tx";
import { escapeHtml } from "@/lib/sharing/share-page";
import { describeSurroundings } from "./environment";
import type { ShareFieldKey } from "./share-fields";

/** An issue that came from elsewhere may have a short name and a weight. */
type SharedIssue = Pick<ChildIssue, "description" | "treatmentPlan"> & { title?: string; severity?: string };

export type ChildSummary = {
  child: Child;
  environment?: ChildEnvironment;
  issues: SharedIssue[];
  fields: readonly ShareFieldKey[];
  language: Language;
};

const RULE = "─".repeat(30);
/**
 * The quarter day spreads the leap days evenly over the years.
 */
const YEAR_MS = 365.25 * DAY_MS;

/**
 * The order here is the order in the text, whatever the order of the chosen fields or of the
 * described sections.
 */
const TOPICS: { key: ShareFieldKey; sign: string; title: Texts }[] = [
  { key: "education", sign: "📚", title: ["Onderwijs", "Education", "التعليم"] },
  { key: "social", sign: "👥", title: ["Sociaal", "Social", "اجتماعي"] },
  { key: "health", sign: "🏥", title: ["Gezondheid", "Health", "الصحة"] },
  { key: "personality", sign: "🧠", title: ["Persoonlijkheid", "Personality", "الشخصية"] },
  { key: "bond_allah", sign: "🤲", title: ["Band met Allaah", "Bond with Allaah", "الصلة بالله"] },
  { key: "media", sign: "📱", title: ["Media", "Media", "الإعلام"] },
];

export const summaryTitle = (language: Language) =>
  tx(language, "Samenvatting Kindgegevens", "Child Data Summary", "ملخص بيانات الطفل");

/** The chosen facts about a child as a text for somebody who helps to raise it. */
export function buildSummary(summary: ChildSummary, now = new Date()): string {
  const { language } = summary;
  const lines = [
    `📋 ${summaryTitle(language)}`,
    RULE,
    "",
    ...profileLines(summary, now),
    ...environmentLines(summary),
    ...issueLines(summary),
    "",
    RULE,
    `📅 ${tx(language, "Datum", "Date", "التاريخ")}: ${documentDate(now, language)}`,
    `🏷️ ${tx(language, "Via Veltari App", "From Veltari App", "من تطبيق فيلتاري")}`,
  ];
  // Each line brings its own line break, the last one too, so an empty string in the list becomes
  // a blank line.
  return lines.map((line) => `${line}\n`).join("");
}

function profileLines({ child: { name, birthDate, gender }, fields, language }: ChildSummary, now: Date): string[] {
  const say = (nl: string, en: string, ar: string) => tx(language, nl, en, ar);
  const lines: string[] = [];
  if (fields.includes("name")) lines.push(`👤 ${say("Naam", "Name", "الاسم")}: ${name}`);
  if (fields.includes("age") && birthDate) {
    // 3000 days divided by 365.25 is 8.2, which gives 8 years. A birth date still to come gives a
    // negative number, such as -0.1 rounded down to -1, and is shown as 0.
    const years = Math.max(0, Math.floor((now.getTime() - new Date(birthDate).getTime()) / YEAR_MS));
    lines.push(`${say("Leeftijd", "Age", "العمر")}: ${years} ${say("jaar", "years", "سنة")}`);
  }
  if (fields.includes("gender") && gender) lines.push(`⚥ ${say("Geslacht", "Gender", "الجنس")}: ${gender}`);
  return lines;
}

function environmentLines({ environment, fields, language }: ChildSummary): string[] {
  if (!environment) return [];
  const surroundings = describeSurroundings(environment, language);
  const topics = TOPICS.flatMap(({ key, sign, title }) => {
    const section = surroundings.find(({ id }) => id === key);
    // An empty array makes flatMap drop the topic with its heading, both when it wasn't chosen and
    // when there is no section for it.
    if (!section || !fields.includes(key)) return [];
    const items = section.lines.map(({ label, answer }) => `  • ${label}: ${answer}`);
    return [`${sign} ${tx(language, ...title)}:`, ...items, ""];
  });
  return ["", RULE, `🏠 ${tx(language, "Omgeving", "Environment", "البيئة")}`, "", ...topics];
}

function issueLines({ issues, fields, language }: ChildSummary): string[] {
  const say = (nl: string, en: string, ar: string) => tx(language, nl, en, ar);
  // With || an empty title gives way to the description as well, which ?? would not do; the dash
  // keeps the bullet from standing alone.
  const nameOf = ({ title, description }: SharedIssue) => title || description || "—";
  const lines: string[] = [];
  if (fields.includes("issues") && issues.length > 0) {
    lines.push("", RULE, `⚠️ ${say("Aandachtspunten", "Issues", "نقاط الاهتمام")}:`, "");
    for (const issue of issues) {
      lines.push(`  • ${nameOf(issue)}`);
      if (issue.severity) lines.push(`    ${say("Ernst", "Severity", "الخطورة")}: ${issue.severity}`);
    }
    lines.push("");
  }
  // Filtered before the heading is written, so that it doesn't appear above an empty list when no
  // issue has a plan.
  const treated = issues.filter(({ treatmentPlan }) => treatmentPlan);
  if (fields.includes("treatment") && treated.length > 0) {
    lines.push("", RULE, `💊 ${say("Behandelplan", "Treatment plan", "خطة العلاج")}:`, "");
    for (const issue of treated) {
      // A parent who keeps the worries to themselves may still share what is done about them.
      const name = fields.includes("issues") ? `${nameOf(issue)}: ` : "";
      lines.push(`  • ${name}${issue.treatmentPlan}`);
    }
    lines.push("");
  }
  return lines;
}

/** The same as an HTML page to print. */
export function summaryPage(summary: ChildSummary): string {
  const direction = summary.language === "ar" ? "rtl" : "ltr";
  // The text is escaped as a whole because names, answers and plans may contain < or &. In the pre
  // element, pre-wrap keeps the line breaks and indents of buildSummary while long lines still
  // wrap, and plaintext lets each line take its direction from its own letters, as Arabic and
  // Latin text may be mixed.
  return `<!DOCTYPE html>
<html lang="${summary.language}" dir="${direction}">
<head>
<meta charset="utf-8">
<style>
body { margin: 0; padding: 20px; direction: ${direction}; font: 14px/1.8 Arial, sans-serif; }
h1 { padding-bottom: 8px; border-bottom: 2px solid #1B4332; color: #1B4332; font-size: 20px; }
pre { white-space: pre-wrap; overflow-wrap: anywhere; font-family: inherit; unicode-bidi: plaintext; }
</style>
</head>
<body>
<h1>📋 ${summaryTitle(summary.language)}</h1>
<pre>${escapeHtml(buildSummary(summary))}</pre>
</body>
</html>`;
}

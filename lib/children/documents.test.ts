/*
 * Builds the texts and pages that a parent can share about a child, and checks what they hold and
 * what they leave out. One child, one set of surroundings and one issue serve nearly all cases.
 * The summary is tested field by field, the dossier for its headings and indents, and the pages
 * for escaping what a parent typed.
 */
import type { Child, ChildEnvironment, ChildIssue } from "@/lib/app-state/types";
import { generateChildDossier } from "./dossier";
import { answersOf } from "./environment";
import { issuesPage } from "./issues-page";
import { SHARE_FIELDS } from "./share-fields";
import { buildSummary, summaryPage } from "./share-summary";

/**
 * The name carries characters that mean something in HTML: the pages must escape them, the
 * plain-text summary must not.
 */
const NOOR = { id: "noor_20180722", name: "Noor <3 & co", birthDate: "2018-07-22", gender: "meisje" } as Child;
const ENVIRONMENT: ChildEnvironment = {
  ...answersOf(undefined),
  childId: NOOR.id,
  completed: true,
  prayerStatus: "weigert",
  hobbies: "lezen",
};
const ISSUE = { description: "Slaapt slecht", treatmentPlan: "- Lees voor\n- Bid samen" } as ChildIssue;
/**
 * One day before the eighth birthday, so the age is still 7.
 */
const NOON = new Date("2026-07-21T12:00:00Z");

describe("the summary tells what was chosen", () => {
  const summary = { child: NOOR, environment: ENVIRONMENT, issues: [ISSUE], language: "nl" as const };
  // Each pattern fits only the line that its own field brings, so it can also prove that line
  // absent elsewhere.
  const contents = { name: /Noor/, age: /Leeftijd: 7 jaar/, gender: /meisje/, bond_allah: /Weigert/ };

  // Description and plan come from the same issue, yet each must appear without the other.
  test.each([...Object.entries(contents), ["issues", /Slaapt slecht/], ["treatment", /Bid samen/]] as const)(
    "%s alone, and nothing of the rest",
    (key, own) => {
      const text = buildSummary({ ...summary, fields: [key as keyof typeof contents] }, NOON);
      expect(text).toMatch(own);
      // Patterns are compared as text, because two regex literals that look alike are still
      // different objects.
      const others = [...Object.values(contents), /Slaapt slecht/, /Bid samen/].filter(
        (other) => `${other}` !== `${own}`,
      );
      for (const other of others) expect(text).not.toMatch(other);
    },
  );

  test("hobbies can't be chosen at all", () => {
    // Even with every field on offer chosen, the hobbies that are in the surroundings stay out.
    const fields = SHARE_FIELDS.map(({ key }) => key);
    expect(buildSummary({ ...summary, fields }, NOON)).not.toMatch(/Lezen|Hobby/);
  });

  test("line by line", () => {
    const text = buildSummary({ child: NOOR, issues: [], fields: ["name", "age", "gender"], language: "en" }, NOON);
    const rule = "─".repeat(30);
    // The whole text is compared, so blank lines and the last line break count. The gender is
    // shown as it is stored, also in English.
    expect(text).toBe(
      [
        "📋 Child Data Summary",
        rule,
        "",
        "👤 Name: Noor <3 & co",
        "Age: 7 years",
        "⚥ Gender: meisje",
        "",
        rule,
        "📅 Date: 7/21/2026",
        "🏷️ From Veltari App",
        "",
      ].join("\n"),
    );
    const page = summaryPage({ child: NOOR, issues: [], fields: ["name"], language: "ar" });
    expect(page).toContain("Noor &lt;3 &amp; co");
    expect(page).toContain('dir="rtl"');
  });
});

test("a dossier holds what there is, and no empty headings", () => {
  const child = { name: "Noor", birthDate: "", gender: "" } as const;
  const short = generateChildDossier({ child, issues: [], language: "nl" });
  // The closing rule follows straight after the name: an empty birth date and gender leave no line
  // behind.
  expect(short).toContain(
    `▶ PROFIEL\n${"─".repeat(40)}\n  Naam: Noor\n\n${"═".repeat(50)}\n  Gegenereerd door Veltari\n`,
  );
  expect(short).not.toMatch(/OMGEVING|ISSUES/);

  const full = generateChildDossier({ child: NOOR, environment: ENVIRONMENT, issues: [ISSUE], language: "nl" });
  expect(full).toContain("  Gebed: Weigert te bidden\n");
  // Every line of the plan gets the indent, not just the first.
  expect(full).toContain("  1. Slaapt slecht\n     Behandelplan:\n     - Lees voor\n     - Bid samen\n\n");
});

test("the page of all issues shows what a parent typed as text, and whose an issue is", () => {
  // The second issue has an empty plan, which makes the count 1 of 2, and a `createdAt` that is no
  // date, which mustn't keep the page from being built.
  const issues = [
    { ...ISSUE, description: "a < b\nc", createdAt: "2026-03-05T12:00:00Z" },
    { ...ISSUE, treatmentPlan: "", createdAt: "?", syncedFromPartner: true },
  ];
  const page = issuesPage("Noor", issues, "en");
  expect(page).toContain("a &lt; b<br>c");
  expect(page).toContain("<strong>2</strong> issues recorded | <strong>1</strong> with treatment plan");
  expect(page).toContain("(from partner)");
  expect(page).toContain("No treatment plan available");
});

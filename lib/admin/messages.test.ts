/*
 * Checks the rules for messages to users: what a broadcast carries and whom it reaches, how a day
 * is switched in a schedule, and which rows count as settings of the digest. The broadcast tests
 * start from `EMPTY_FORM`, change it with `applyCategory`, derive the audience with `audienceOf`
 * and hand that to `buildSendPayload`. That last one answers with a payload or with the reason why
 * there is none.
 */
import { plainAnswer } from "@/lib/server/plain-answer";
import { BROADCAST_CATEGORIES } from "./broadcast-categories";
import { applyCategory, audienceOf, EMPTY_FORM } from "./broadcast-form";
import { buildSendPayload } from "./broadcast-send";
import { emailSettingsFromRow, isEmailSettingsRow } from "./email-settings";
import { toggleDayInCsv } from "./schedule-days";

/**
 * Taken by position, with the third one skipped: another order of `BROADCAST_CATEGORIES` changes
 * what these tests check.
 */
const [analytical, children, , spouse] = BROADCAST_CATEGORIES;

describe("a broadcast", () => {
  const audience = audienceOf(EMPTY_FORM);

  test("of a ready-made message carries no words, whatever the fields hold", () => {
    expect(buildSendPayload(analytical, " Eid ", "", ["user"], audience)).toEqual({
      ok: true,
      payload: { category: "incompleteAnalytical", roles: ["user"], audience },
    });
  });

  // Both texts lose the whitespace at their ends, and one of mere whitespace counts as missing.
  // The line break inside "Tot\nzo" stays, and an empty list of roles is accepted.
  test.each([
    ["  ", "Salaam", { ok: false, reason: "missing-fields" }],
    ["Salaam", "\n", { ok: false, reason: "missing-fields" }],
    [" Eid\n", " Tot\nzo ", { ok: true, payload: { subject: "Eid", message: "Tot\nzo", roles: [], audience } }],
  ])("typed as %j and %j", (title, text, result) => {
    expect(buildSendPayload(null, title, text, [], audience)).toEqual(result);
  });

  test("isn't sent while its category isn't ready", () => {
    // Both texts are filled in, so the refusal can't come from a missing field.
    const result = buildSendPayload({ ...spouse, sendReady: false }, "Eid", "Salaam", [], audience);
    expect(result).toEqual({ ok: false, reason: "not-ready" });
  });

  test("leaves out a city whose country isn't chosen now", () => {
    const form = { ...EMPTY_FORM, countries: ["België", "Nederland"], cities: ["Rotterdam", "Gent"] };
    expect(audienceOf(form).cities).toEqual(["Rotterdam", "Gent"]);
    expect(audienceOf({ ...form, countries: ["België"] }).cities).toEqual(["Gent"]);
    expect(audienceOf({ ...form, countries: [] }).cities).toEqual([]);
  });

  test("takes flags and words from its category, and keeps them when that is let go", () => {
    const chosen = applyCategory(EMPTY_FORM, analytical);
    expect(chosen.text).toContain("\n\nلاحظنا");
    // Choosing the same category again lets it go: only `category` changes, to null.
    const free = applyCategory(chosen, analytical);
    expect(free).toEqual({ ...chosen, category: null });

    // Another category does replace what the earlier one brought: the words are emptied and its
    // flag goes back to false.
    const other = applyCategory(free, spouse);
    expect(other).toMatchObject({ title: "", text: "", incompleteAnalytical: false });
    expect(audienceOf(other)).toMatchObject({ notLinkedSpouse: true });
    // A flag that no longer applies has to be absent from the audience, not merely false.
    expect(audienceOf(applyCategory(other, children))).not.toHaveProperty("notLinkedSpouse");
  });
});

// A missing day is added and a present one taken away, unless it is the last. The text is tidied
// on the way: " 3 ,, 1" reads as 3 and 1, and with 2 added it becomes "1,2,3".
test.each([
  ["5", "1", "1,5"],
  ["1,5", "1", "5"],
  ["5", "5", "5"],
  ["", "0", "0"],
  [" 3 ,, 1", "2", "1,2,3"],
])("a tap on the days %j of a schedule at %s gives %s", (days, day, result) => {
  expect(toggleDayInCsv(days, day)).toBe(result);
});

test("settings of the digest are read only from a whole row", () => {
  const row = {
    auto_send_on_publish: null,
    auto_send_weekly: 1,
    audience: null,
    subject_ar: null,
    subject_nl: "Nieuw",
    subject_en: 7,
    intro_ar: "",
    intro_nl: "",
    intro_en: "",
    closing_ar: "",
    closing_nl: "",
    closing_en: "",
    app_url: "",
    site_url: "",
    subscribe_url: null,
  };
  expect(isEmailSettingsRow(plainAnswer(row))).toBe(true);
  const { subscribe_url: _, ...lacking } = row;
  // A null in a column is fine, but a missing column is not: `lacking` differs from `row` only in
  // `subscribe_url`.
  for (const other of [lacking, null, [row], "row"]) expect(isEmailSettingsRow(other)).toBe(false);
  // Null becomes false or an empty text, 1 becomes true, and the number 7 becomes the text "7".
  expect(emailSettingsFromRow(row)).toMatchObject({
    autoSendOnPublish: false,
    autoSendWeekly: true,
    subjectAr: "",
    subjectNl: "Nieuw",
    subjectEn: "7",
    subscribeUrl: "",
  });
});

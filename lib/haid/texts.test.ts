/*
 * Checks the wording of counts, the reading of a typed length, what a changed miscarriage date
 * does to the saved length of a pregnancy, and the month arithmetic of the calendar.
 */
import { DEFAULT_SETTINGS } from "./cycle-data";
import { changedForm, formOf, readLength } from "./settings-form";
import { haidText } from "./texts";
import { monthAfter, monthBefore, monthGrid } from "./tracker";

const en = haidText("en").overview;
const ar = haidText("ar").overview;

// The Arabic rows sit on the borders where the word for day changes: 1, 2, 10 and 11. The last row
// needs another form of "two days" than the late one.
test.each([
  [en.nextHaid(-1), "Menstruation 1 day late"],
  [en.nextHaid(-2), "Menstruation 2 days late"],
  [en.nextHaid(0), "Menstruation expected today"],
  [en.fertileIn(-3), "You are in your fertile days now"],
  [en.pctDays(4, 1), "4% · 1 day"],
  [ar.nextHaid(-1), "الحيض متأخِّرٌ يومًا"],
  [ar.nextHaid(-2), "الحيض متأخِّرٌ يومين"],
  [ar.nextHaid(2), "الحيض القادم بعد يومين"],
  [ar.nextHaid(10), "الحيض القادم بعد 10 أيّام"],
  [ar.fertileIn(11), "أيّام الخصوبة بعد 11 يومًا"],
  [ar.pctDays(7, 2), "7٪ · يومان"],
])("%s", (text, expected) => {
  expect(text).toBe(expected);
});

// Number would read "1e1" as 10, but only digits are accepted. The last row is all digits and
// fails on its size.
test.each([
  ["", null],
  [" 28 ", 28],
  ["0", undefined],
  ["-3", undefined],
  ["27.5", undefined],
  ["1e1", undefined],
  ["100000000000", undefined],
])("a length typed as '%s'", (typed, expected) => {
  expect(readLength(typed)).toBe(expected);
});

// From 1 January to 10 May 2026 is 129 days. The saved 142 survives only in the last row, where
// the date moves by two days and so counts as a correction.
test.each([
  ["of this pregnancy", { pregnantSince: "2026-01-01" }, 129],
  ["after which a child was born", { pregnantSince: "2026-01-01", birthDate: "2027-03-01" }, 129],
  ["of a pregnancy that isn't known", { pregnantSince: "2025-06-01", birthDate: "2026-02-20" }, null],
  ["before this pregnancy", { pregnantSince: "2026-08-01" }, null],
  ["after another one", { pregnantSince: "2025-10-01", miscarriageDate: "2026-02-20", gestationDays: 142 }, null],
  ["after another one that she removed", { gestationDays: 142 }, null],
  ["whose date she corrects", { miscarriageDate: "2026-05-12", gestationDays: 142 }, 142],
])("the length of a pregnancy before a miscarriage %s", (_which, saved, expected) => {
  const changed = changedForm(formOf({ ...DEFAULT_SETTINGS, ...saved }), { miscarriageDate: "2026-05-10" });
  expect(changed.gestationDays).toBe(expected);
  // Nor does it come back when the form is opened again.
  expect(changedForm(changed, {})).toEqual(changed);
});

// Stepping 32 days on from 1 January lands on 2 February, which is then cut back to the first.
test("months of every length, from both sides", () => {
  expect([monthAfter("2025-01-01"), monthBefore("2025-03-01")]).toEqual(["2025-02-01", "2025-02-01"]);
  expect([monthGrid("2025-02-01").length, monthGrid("2024-02-01").length]).toEqual([28, 29]);
  expect(monthGrid("2025-12-01").at(-1)).toBe("2025-12-31");
});

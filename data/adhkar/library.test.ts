/*
 * Checks the assembled category list as a whole: that its items are complete and uniquely
 * numbered, that titles fall back to Arabic, and that a random pick stays within its category. The
 * tests read the real data, so adding or moving items can call for new expected values here.
 */
import { categoryTitle } from "@/lib/adhkar/in-language";
import { ADHKAR_CATEGORIES, getNotificationForCategory } from "./library";
import { IKHLAS_ADHKAR } from "./short-lists";

/**
 * The "!" only quiets the type checker. An unknown id still gives undefined, and the test then
 * stops with a TypeError at the first property read.
 */
const categoryOf = (id: string) => ADHKAR_CATEGORIES.find((category) => category.id === id)!;

test("every category has items, each with an id of its own and no text that is empty or unfinished", () => {
  // The id stands on both sides so that a failure names the empty category instead of showing just
  // a 0.
  for (const { id, adhkar } of ADHKAR_CATEGORIES) expect([id, adhkar.length]).not.toEqual([id, 0]);
  const items = ADHKAR_CATEGORIES.flatMap((category) => category.adhkar);
  // A Set drops duplicates, so a smaller size means two items share an id, even when they sit in
  // different categories.
  expect(new Set(items.map((item) => item.id)).size).toBe(items.length);
  for (const item of items) {
    // Putting the id in front names the culprit and lets one pattern catch emptiness: an empty
    // text on waking_1 gives "waking_1: ", which ends in a colon and a space. A field set to
    // undefined prints as that word and fails too, while a field that is left out isn't visited.
    // Line breaks are refused anywhere in a text.
    for (const text of Object.values(item)) expect(`${item.id}: ${text}`).not.toMatch(/: $|undefined|⟦|\n/);
  }
});

test("a category is numbered in its order, and the reminders' lists stand in theirs as they are", () => {
  // Spreading Array(22) turns its holes into real undefined values, which map would otherwise
  // skip; i runs from 0 to 21, giving morning_1 to morning_22. A new morning item means raising
  // the 22.
  expect(categoryOf("morning").adhkar.map((item) => item.id)).toEqual([...Array(22)].map((_, i) => `morning_${i + 1}`));
  // toBe compares identity, so a copy with equal contents, such as one renumbered through itemsOf,
  // would fail.
  expect(categoryOf("ikhlas").adhkar).toBe(IKHLAS_ADHKAR);
});

test("a title falls back to Arabic", () => {
  const morning = categoryOf("morning");
  expect(categoryTitle(morning, "nl")).toMatch(/^De verdienste van de dhikr/);
  // "fr" stands for a language without a title of its own.
  expect(categoryTitle(morning, "fr")).toBe("أذكار الصباح");
  // An empty title must count as missing, so a fallback that reacts only to null or undefined
  // would fail here. The spread makes a copy, which keeps the shared category unchanged for the
  // other tests.
  expect(categoryTitle({ ...morning, titleEN: "" }, "en")).toBe("أذكار الصباح");
});

test("a random item comes from its own category, and none from a category that isn't there", () => {
  // The anchors and [1-5] allow just waking_1 to waking_5. Each run checks a single draw, so after
  // adding a sixth item without widening the range, the test would fail only when that item is
  // drawn.
  expect(getNotificationForCategory("waking")?.id).toMatch(/^waking_[1-5]$/);
  // An unknown category must give null itself, since toBeNull doesn't accept undefined.
  expect(getNotificationForCategory("nowhere")).toBeNull();
});

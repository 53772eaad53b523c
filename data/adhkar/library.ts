/*
 * Builds the one list of adhkar categories that callers read, and draws a random item from it for
 * a notification. Titles come from CATEGORY_TITLES and set which categories exist and in what
 * order; the texts are joined to them by category id. A category's texts come either from a list
 * that already consists of finished items or from raw group entries that itemsOf turns into items
 * here. All of this happens once, when the module loads, and later lookups only read the result.
 */
import { POST_PRAYER_ADHKAR } from "./after-every-prayer";
import { CATEGORY_TITLES } from "./categories";
import { DAILY_LIFE } from "./daily-life";
import { DAY_AND_YEAR } from "./day-and-year";
import { EVENING_ADHKAR } from "./evening";
import { HARDSHIP } from "./hardship";
import { ISTIGHFAR_TEXTS } from "./istighfar";
import { type AdhkarGroup, itemsOf } from "./items";
import { LIFE_EVENTS } from "./life-events";
import { MORNING_ADHKAR } from "./morning";
import { OCCASIONS } from "./occasions";
import { PLACES } from "./places";
import { PRAYER } from "./prayer";
import { QURAN_SUPPLICATIONS } from "./quran-supplications";
import { DUA_FOR_CHILDREN, IKHLAS_ADHKAR, KHUSHOO_ADHKAR, MURAQABA_ADHKAR } from "./short-lists";
import { SLEEP_ADHKAR } from "./sleep";
import { STATES } from "./states";
import type { AdhkarCategory, AdhkarItem } from "./types";
import { WAKING_ADHKAR } from "./waking";
import { WORSHIP } from "./worship";

/** What reminders and widgets also read stands in files of its own; the rest in a file for each group of categories. */
const lists: Record<string, readonly AdhkarItem[]> = {
  waking: WAKING_ADHKAR,
  morning: MORNING_ADHKAR,
  evening: EVENING_ADHKAR,
  after_every_prayer: POST_PRAYER_ADHKAR,
  sleep: SLEEP_ADHKAR,
  muraqaba: MURAQABA_ADHKAR,
  ikhlas: IKHLAS_ADHKAR,
  khushoo: KHUSHOO_ADHKAR,
  "dua-children": DUA_FOR_CHILDREN,
};

/**
 * These entries are still raw and pass through itemsOf below, unlike the ready lists above. The
 * spreads merge into one flat object, so a category id must be unique across all the groups: if
 * two of them used the same key, the later spread would silently replace the earlier one's
 * entries, and istighfar, written last, would win over them all.
 */
const groups: AdhkarGroup = {
  ...PRAYER,
  ...WORSHIP,
  ...PLACES,
  ...DAILY_LIFE,
  ...STATES,
  ...LIFE_EVENTS,
  ...HARDSHIP,
  ...OCCASIONS,
  ...DAY_AND_YEAR,
  ...QURAN_SUPPLICATIONS,
  istighfar: ISTIGHFAR_TEXTS,
};

/**
 * The ready list is tried first, so an id present in both maps uses lists and its group entry is
 * ignored. For example, "morning" takes MORNING_ADHKAR as it is, while "travel" is missing from
 * lists and goes through itemsOf with its id and its raw entries. A key added to either map
 * without a matching id in CATEGORY_TITLES never shows up here. Since adhkar follows the spread,
 * it replaces a field of that name in the title entry.
 */
export const ADHKAR_CATEGORIES: readonly AdhkarCategory[] = CATEGORY_TITLES.map((category) => ({
  ...category,
  adhkar: lists[category.id] ?? itemsOf(category.id, groups[category.id]),
}));

export { AFTER_ONE_PRAYER, POST_PRAYER_ADHKAR } from "./after-every-prayer";

/** One item of a category, another one each time. */
export function getNotificationForCategory(categoryId: string): AdhkarItem | null {
  // An id that matches no category gives an empty list instead of an error, and the next line
  // turns that into null.
  const items = ADHKAR_CATEGORIES.find((category) => category.id === categoryId)?.adhkar ?? [];
  // Math.random stays below 1, so the index stays below the length: with 5 items, a draw of 0.73
  // gives 3.65, rounded down to 3, the fourth item. With an empty list the index is 0, items[0] is
  // undefined and the result is null. Nothing is remembered between calls.
  return items[Math.floor(Math.random() * items.length)] ?? null;
}

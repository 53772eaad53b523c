/*
 * Turns raw usage counts into what a chart can draw: bars with a share of the longest one, and
 * readable labels for the keys. Labels are looked up in fixed tables or built from city and
 * country, and a key that no table holds is shown as it is. Nothing here keeps state; the caller
 * passes in the text picker where a label depends on the language.
 */
import type { Texts } from "@/lib/i18n/tx";

export type Bucket = { key: string; count: number };
export type Bar = Bucket & { /** Of the longest bar, from 0 to 1. */ share: number };

const MOST_BARS = 10;

/** Days and weeks stand whole, in their order; of all else the ten largest, those that are equal as they came. */
export function barsOf(given: readonly Partial<Bucket>[], isInTimeOrder = false): Bar[] {
  // The mapped copy is what gets sorted below, so the caller's array keeps its order.
  const buckets = given.map(({ key = "", count = 0 }) => ({ key, count }));
  const shown = isInTimeOrder ? buckets : buckets.sort((one, other) => other.count - one.count).slice(0, MOST_BARS);
  // Starting from 1 avoids dividing by zero when the list is empty or all counts are 0. Counts 9
  // and 3 give shares 1 and 1/3.
  const longest = Math.max(1, ...shown.map(({ count }) => count));
  return shown.map((bucket) => ({ ...bucket, share: bucket.count / longest }));
}

type Say = (...texts: Texts) => string;

/** How the server writes that it doesn't know. */
const UNKNOWN = ["ZZ", "", "unknown", "uncategorized"];
export const knownKey = (key: string, tx: Say) =>
  UNKNOWN.includes(key) ? tx("Onbekend", "Unknown", "غير معروف") : key;

type CityBucket = { city?: string; country?: string; count: number };

/**
 * An empty city counts as missing. Gent without a country becomes "Gent (—)", while no city with
 * country BE becomes "Other — BE" in English.
 */
export const cityBuckets = (cities: readonly CityBucket[], tx: Say): Bucket[] =>
  cities.map(({ city, country = "", count }) => ({
    key: city ? `${city} (${country || "—"})` : `${tx("Overig", "Other", "غير مصنّف")} — ${knownKey(country, tx)}`,
    count,
  }));

const REFERRERS: Record<string, Texts> = {
  search: ["Zoekmachine", "Search", "بحث"],
  external: ["Externe site", "External site", "موقع خارجي"],
  direct: ["Direct", "Direct", "مباشر"],
};

const PAGES: Record<string, Texts> = {
  home: ["Home", "Home", "الرئيسية"],
  articles: ["Artikelen", "Articles", "المقالات"],
  article: ["Artikel", "Article", "مقالة"],
  app: ["App", "App", "التطبيق"],
  fitrah: ["Fitrah & begrippen", "Fitrah & concepts", "الفطرة والمفاهيم"],
  ages: ["Leeftijden", "Ages", "الأعمار"],
  shubuhat: ["Twijfels (shubuhat)", "Doubts (shubuhat)", "الشبهات"],
  svc: ["Diensten", "Services", "الخدمات"],
  about: ["Over ons", "About us", "من نحن"],
};

const LANGUAGES: Record<string, string> = {
  ar: "العربية",
  nl: "Nederlands",
  en: "English",
  es: "Español",
  zh: "中文",
  hi: "हिन्दी",
  ps: "پښتو",
  fr: "Français",
};

/**
 * The own-property check lets a key such as "constructor" fall through to itself instead of
 * finding an inherited member.
 */
const named = (names: Record<string, Texts>) => (key: string, tx: Say) =>
  Object.hasOwn(names, key) ? tx(...names[key]) : key;
export const referrerName = named(REFERRERS);
export const pageName = named(PAGES);
export const languageName = (key: string) => (Object.hasOwn(LANGUAGES, key) ? LANGUAGES[key] : key);

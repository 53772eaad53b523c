import { COUNTRIES } from "@/data/places";
import { KNOWN_CITIES } from "@/data/places/known-cities";
import { isArabicText } from "@/lib/i18n/bidi";
import { findCity } from "@/lib/location/places";
import { type PrayerLocation, placeOfCity } from "@/lib/prayer/place";

const MOST_SUGGESTIONS = 5;

const CITIES = Object.entries(KNOWN_CITIES).flatMap(([country, cities]) =>
  cities.map(([key, lat, lng]) => ({ key, country, lat, lng })),
);

/** Other names by which people write a city, beside the Dutch one. */
const OTHER_NAMES: Record<string, string> = {
  "the hague": "den haag",
  brussels: "brussel",
  paris: "parijs",
  riyadh: "riyad",
  makkah: "mekka",
  mecca: "mekka",
  mekkah: "mekka",
  madina: "medina",
  madinah: "medina",
};

const capitalised = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

const isLetter = (sign: string | undefined) => sign !== undefined && /[\p{L}\p{N}]/u.test(sign);

/** Whether a text has another one in it that begins where a word begins, and with `whole` ends where one ends. */
function hasWords(text: string, words: string, { whole }: { whole: boolean }): boolean {
  for (let at = text.indexOf(words); at >= 0; at = text.indexOf(words, at + 1)) {
    if (!isLetter(text[at - 1]) && !(whole && isLetter(text[at + words.length]))) return true;
  }
  return false;
}

/** The city that was meant by what was typed, as a place to pray by; null when no city fits. */
export function placeOfTyped(typed: string): PrayerLocation | null {
  const text = typed.trim().toLowerCase();
  if (!text) return null;
  const namesOf = (key: string) => [key, ...Object.keys(OTHER_NAMES).filter((name) => OTHER_NAMES[name] === key)];
  const known =
    CITIES.find(({ key }) => key === (OTHER_NAMES[text] ?? text)) ??
    CITIES.find(({ key }) => key.startsWith(text)) ??
    CITIES.find(({ key }) => hasWords(key, text, { whole: false })) ??
    CITIES.find(({ key }) => namesOf(key).some((name) => hasWords(text, name, { whole: true })));
  if (known) {
    const { key, country, lat, lng } = known;
    return { country, city: capitalised(key), lat, lng, tz: COUNTRIES[country].tz };
  }
  const listed = isArabicText(text) && findCity(text);
  return listed ? placeOfCity(listed) : null;
}

/** What may have been meant when no city fits. */
export const suggestTypedCities = (typed: string): string[] =>
  CITIES.filter(({ key }) => key.includes(typed.trim().charAt(0).toLowerCase()))
    .slice(0, MOST_SUGGESTIONS)
    .map(({ key }) => capitalised(key));

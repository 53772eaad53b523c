/*
 * Turns the server's answers about mosques into what a screen shows: an ordered and filtered list,
 * a substitute list from earlier answers, and the texts for names, distances and links. The types
 * are inferred from the server's router, so a change there shows up here when compiling. The list
 * functions leave the arrays they are given untouched.
 */
import type { inferRouterInputs, inferRouterOutputs } from "@trpc/server";
import { asTyped } from "@/lib/i18n/as-typed";
import type { Language } from "@/lib/i18n/tx";
import { distanceBetween } from "@/lib/location/distance";
import type { AppRouter } from "@/server/router";

export type MosqueSearch = inferRouterInputs<AppRouter>["mosques"]["nearby"];
export type Mosque = inferRouterOutputs<AppRouter>["mosques"]["nearby"][number];

export const RADII_METRES = [500, 1000, 2000, 5000, 10_000, 20_000, 50_000];
export const LIMITS: MosqueSearch["limit"][] = [20, 40, 60, 100];

/**
 * Every text contains the empty one, so a blank filter would match all mosques; shownMosques
 * checks for that first.
 */
const holds = (text: string, words: (string | undefined)[]) =>
  words.some((word) => asTyped(word ?? "").includes(asTyped(text.trim())));

/**
 * A mosque without a distance counts as 0 and comes to the front.
 */
const nearestFirst = (one: Mosque, other: Mosque) => (one.distance_m ?? 0) - (other.distance_m ?? 0);

/** Nearest first; with a filter only the mosques whose name or city holds it. */
export function shownMosques(mosques: Mosque[], filter: string): Mosque[] {
  // Sorting works in place: filter already gives a new array, the other branch has to copy.
  const shown = filter.trim()
    ? mosques.filter(({ name, name_ar, name_en, city }) => holds(filter, [name, name_ar, name_en, city]))
    : [...mosques];
  return shown.sort(nearestFirst);
}

/** What earlier answers of the server tell about a search, for when it can't be reached. */
export function rememberedMosques(answers: Mosque[][], search: MosqueSearch): Mosque[] {
  const { lat, lon, limit, radius_m, city } = search;
  // Mosques with the same coordinates are taken as one, and the copy from the later answer wins.
  const known = new Map(answers.flat().map((mosque) => [`${mosque.lat},${mosque.lon}`, mosque]));
  // A city search ignores point and radius, and keeps the distances and order of the earlier
  // answers.
  if (city) return [...known.values()].filter((mosque) => holds(city, [mosque.city])).slice(0, limit);
  // Earlier distances may count from another point, so they are measured anew before the radius
  // and the order use them. The limit comes last, to keep the nearest.
  return [...known.values()]
    .map((mosque) => ({
      ...mosque,
      distance_m: distanceBetween({ lat, lng: lon }, { lat: mosque.lat, lng: mosque.lon }),
    }))
    .filter(({ distance_m }) => distance_m <= radius_m)
    .sort(nearestFirst)
    .slice(0, limit);
}

/**
 * An empty name is passed over just like a missing one.
 */
export const mosqueName = ({ name_ar, name, name_en }: Mosque) => name_ar || name || name_en || "Moskee";

export const streetLine = ({ street, housenumber, city }: Mosque) =>
  [street, housenumber, city].filter(Boolean).join(" ");

export const regionLine = ({ city, country }: Mosque) => [city, country].filter(Boolean).join(", ");

const units = (language: Language) => (language === "ar" ? ["م", "كم"] : ["m", "km"]);

/** "850 m", and from a kilometre on "1.3 km". */
export function formatDistance(metres: number, language: Language): string {
  const [m, km] = units(language);
  // 1250 becomes 12.5 hundreds, rounded to 13, and so "1.3 km".
  return metres < 1000 ? `${Math.round(metres)} ${m}` : `${(Math.round(metres / 100) / 10).toFixed(1)} ${km}`;
}

/** Short, for a choice: "500m" or "20km". */
export function formatRadius(metres: number, language: Language): string {
  const [m, km] = units(language);
  return metres < 1000 ? `${metres}${m}` : `${metres / 1000}${km}`;
}

/** A website without a scheme gets the safe one. */
export const websiteLink = (website: string) => (website.startsWith("http") ? website : `https://${website}`);

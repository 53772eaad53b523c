import { COUNTRIES } from "@/data/places";

export type KnownCity = { name: string; nameAr: string; country: string; countryAr: string };

const MOST_SUGGESTIONS = 10;

const CITIES: readonly KnownCity[] = Object.entries(COUNTRIES).flatMap(([country, { nameAr: countryAr, cities }]) =>
  cities.map(({ name, nameAr }) => ({ name, nameAr, country, countryAr })),
);

/** The cities that a typed text may mean, by the name of the city or of its country in Dutch or Arabic. */
export function suggestCities(typed: string): KnownCity[] {
  const text = typed.trim().toLowerCase();
  if (!text) return [];
  return CITIES.filter((city) => Object.values(city).some((name) => name.toLowerCase().includes(text))).slice(
    0,
    MOST_SUGGESTIONS,
  );
}

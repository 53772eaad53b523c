import { type City, COUNTRIES, getCityAR, getCountryAR } from "@/data/places";
import { asTyped } from "@/lib/i18n/as-typed";
import type { Language } from "@/lib/i18n/tx";
import type { Coordinates } from "@/platform/position";
import { distanceBetween } from "./distance";

/** A city of the built-in table together with what its country tells of it. */
export type ListedCity = Required<City> & { country: string; countryAr: string };

const MOST_SUGGESTIONS = 10;

const CITIES: readonly ListedCity[] = Object.entries(COUNTRIES).flatMap(([country, { nameAr, tz, cities }]) =>
  cities.map((city) => ({ tz, ...city, country, countryAr: nameAr })),
);

export const isListedCountry = (country: string) => Object.hasOwn(COUNTRIES, country);

/** None for a country that the table lacks. */
export const citiesOf = (country: string) => CITIES.filter((city) => city.country === country);

export const flagOf = (country: string) => (isListedCountry(country) ? COUNTRIES[country].flag : null);

/** By its name, or by the first words of its Arabic one: people say "مكة" for "مكة المكرمة". */
export const findCity = (name: string) =>
  CITIES.find(
    (city) =>
      city.name.toLowerCase() === name.toLowerCase() || `${asTyped(city.nameAr)} `.startsWith(`${asTyped(name)} `),
  );

export const nearestCity = (point: Coordinates): ListedCity =>
  CITIES.reduce((best, city) => (distanceBetween(point, city) < distanceBetween(point, best) ? city : best));

/** The cities that a typed text may mean, by the name of the city or of its country in Dutch or Arabic. */
export function suggestCities(typed: string): ListedCity[] {
  const text = asTyped(typed.trim());
  if (!text) return [];
  const isMeant = ({ name, nameAr, country, countryAr }: ListedCity) =>
    [name, nameAr, country, countryAr].some((known) => asTyped(known).includes(text));
  return CITIES.filter(isMeant).slice(0, MOST_SUGGESTIONS);
}

type Place = { city?: string; country?: string };

/** City and country in the user's language, as far as the table knows them; what is empty is left out. */
export const placeNames = ({ city = "", country = "" }: Place, language: Language) =>
  (language === "ar" ? [getCityAR(city), getCountryAR(country)] : [city, country]).filter(Boolean);

export const formatPlace = (place: Place, language: Language) =>
  placeNames(place, language).join(language === "ar" ? "، " : ", ");

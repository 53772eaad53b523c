import { COUNTRIES } from "./countries";

export type { City, Country } from "./types";
export { COUNTRIES };

export const COUNTRY_NAMES = Object.keys(COUNTRIES);

export const COUNTRY_NAMES_AR: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(COUNTRIES).map(([name, country]) => [name, country.nameAr]),
);

export const CITY_NAMES_AR: Readonly<Record<string, string>> = Object.fromEntries(
  Object.values(COUNTRIES).flatMap((country) => country.cities.map((city) => [city.name, city.nameAr])),
);

const translated = (names: Readonly<Record<string, string>>, name: string) =>
  Object.hasOwn(names, name) ? names[name] : name;

/** A country that the table lacks, such as one named by the phone, stays as it is. */
export const getCountryAR = (name: string) => translated(COUNTRY_NAMES_AR, name);

/** A city that the table lacks, typed or named by the phone, stays as it is. */
export const getCityAR = (name: string) => translated(CITY_NAMES_AR, name);

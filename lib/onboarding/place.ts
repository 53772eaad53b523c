import { citiesOf, isListedCountry } from "@/lib/location/places";

/** A country or city is chosen from the list, or typed when the list lacks it. */
export type Place = { country: string; city: string; countryTyped: boolean; cityTyped: boolean };

const isListedCity = (country: string, city: string) => citiesOf(country).some(({ name }) => name === city);

export const placeOf = ({ country, city }: Pick<Place, "country" | "city">): Place => ({
  country,
  city,
  countryTyped: country !== "" && !isListedCountry(country),
  cityTyped: city !== "" && !isListedCity(country, city),
});

/** The same country again keeps the city. */
export const chooseCountry = (place: Place, country: string): Place =>
  country === place.country
    ? { ...place, countryTyped: false }
    : { country, city: "", countryTyped: false, cityTyped: false };

export const typeCountry = (): Place => ({ ...placeOf({ country: "", city: "" }), countryTyped: true });

/** How the city is asked: "none" until there is a country to choose or type it in. */
export function cityEntry({ country, cityTyped }: Place): "none" | "list" | "text" {
  if (cityTyped) return "text";
  if (!country) return "none";
  return isListedCountry(country) ? "list" : "text";
}

/** Only where there is a list to go back to. */
export const canListCities = ({ country, cityTyped }: Place) => cityTyped && isListedCountry(country);

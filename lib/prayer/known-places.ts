import { type City, COUNTRIES, getCityAR, getCountryAR } from "@/data/places";
import type { Language } from "@/lib/i18n/tx";
import type { PrayerLocation } from "./place";

// Apart from the stored place, which is read while the app starts: the table waits until a screen shows a name.

/** A city chosen from the table, as it is stored. */
export const placeOfCity = (country: string, city: City): PrayerLocation => ({
  country,
  city: city.name,
  lat: city.lat,
  lng: city.lng,
  tz: city.tz ?? COUNTRIES[country].tz,
});

/** City and country in the user's language, as far as the table knows them; what is empty is left out. */
export const placeNames = ({ city, country }: Pick<PrayerLocation, "city" | "country">, language: Language) =>
  (language === "ar" ? [getCityAR(city), getCountryAR(country)] : [city, country]).filter(Boolean);

export const formatPlace = (place: PrayerLocation, language: Language) =>
  placeNames(place, language).join(language === "ar" ? "، " : ", ");

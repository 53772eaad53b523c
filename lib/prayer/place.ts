import { type City, COUNTRIES, getCityAR, getCountryAR } from "@/data/places";
import type { Language } from "@/lib/i18n/tx";
import type { Coordinates, PlaceName } from "@/platform/position";
import { getItem } from "@/platform/store";

export const PRAYER_LOCATION_KEY = "@prayer_location";

export type PrayerLocation = {
  /** A key of the country table, or whatever the phone called the country. */
  country: string;
  city: string;
  lat: number;
  lng: number;
  tz?: string;
};

/** A city chosen from the table, as it is stored. */
export const placeOfCity = (country: string, city: City): PrayerLocation => ({
  country,
  city: city.name,
  lat: city.lat,
  lng: city.lng,
  tz: city.tz ?? COUNTRIES[country].tz,
});

/** The place where the phone is, as it is stored. What the phone can't name keeps the name that was known. */
export const placeOfPosition = (
  { lat, lng }: Coordinates,
  name: PlaceName | null,
  known: PrayerLocation | null,
): PrayerLocation => ({
  country: name?.country || known?.country || "",
  city: name?.city || known?.city || `${lat.toFixed(2)}, ${lng.toFixed(2)}`,
  lat,
  lng,
  tz: Intl.DateTimeFormat().resolvedOptions().timeZone,
});

/** City and country in the user's language, as far as the tables know them. */
export function formatPlace({ city, country }: PrayerLocation, language: Language): string {
  const names = language === "ar" ? [getCityAR(city), getCountryAR(country)] : [city, country];
  return names.filter(Boolean).join(language === "ar" ? "، " : ", ");
}

const isText = (value: unknown): value is string => typeof value === "string";

/** Null for a text that holds no place: no prayer times can be given then. */
export function parsePrayerLocation(text: string | null): PrayerLocation | null {
  if (!text) return null;
  try {
    const stored = JSON.parse(text);
    if (!Number.isFinite(stored?.lat) || !Number.isFinite(stored?.lng)) return null;
    return {
      country: isText(stored.country) ? stored.country : "",
      city: isText(stored.city) ? stored.city : "",
      lat: stored.lat,
      lng: stored.lng,
      tz: isText(stored.tz) ? stored.tz : undefined,
    };
  } catch {
    return null;
  }
}

export const loadPrayerLocation = async () => parsePrayerLocation(await getItem(PRAYER_LOCATION_KEY));

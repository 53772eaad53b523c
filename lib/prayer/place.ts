import { type City, COUNTRIES } from "@/data/places";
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

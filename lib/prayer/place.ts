import { distanceBetween } from "@/lib/location/distance";
import type { ListedCity } from "@/lib/location/places";
import { parseStored } from "@/lib/store/records";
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

/** As far as a city may reach. */
const SAME_CITY_METRES = 25_000;

/** The place where the phone is, as it is stored. What the phone can't name keeps a known name, unless that is far away. */
export function placeOfPosition(
  position: Coordinates,
  name: PlaceName | null,
  known: PrayerLocation | null,
): PrayerLocation {
  const { lat, lng } = position;
  const nearby = known && distanceBetween(position, known) <= SAME_CITY_METRES ? known : null;
  return {
    country: name?.country || nearby?.country || "",
    city: name?.city || nearby?.city || `${lat.toFixed(2)}, ${lng.toFixed(2)}`,
    lat,
    lng,
    tz: Intl.DateTimeFormat().resolvedOptions().timeZone,
  };
}

/** A city chosen from the table, as it is stored. */
export const placeOfCity = ({ country, name, lat, lng, tz }: ListedCity): PrayerLocation => ({
  country,
  city: name,
  lat,
  lng,
  tz,
});

const isText = (value: unknown): value is string => typeof value === "string";

/** Null for a text that holds no place: no prayer times can be given then. */
export function parsePrayerLocation(text: string | null): PrayerLocation | null {
  const stored = parseStored<PrayerLocation>(text);
  if (!stored || !Number.isFinite(stored.lat) || !Number.isFinite(stored.lng)) return null;
  return {
    country: isText(stored.country) ? stored.country : "",
    city: isText(stored.city) ? stored.city : "",
    lat: stored.lat,
    lng: stored.lng,
    tz: isText(stored.tz) ? stored.tz : undefined,
  };
}

export const loadPrayerLocation = async () => parsePrayerLocation(await getItem(PRAYER_LOCATION_KEY));

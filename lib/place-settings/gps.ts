import type { LocationSettings } from "@/lib/app-state/types";
import { withTimeout } from "@/lib/async/with-timeout";
import type { DictionaryKey } from "@/lib/i18n/translate";
import { findPosition, type PositionWish } from "@/lib/location/find-position";
import { nameOfPlace } from "@/lib/location/name-place";
import type { PrayerLocation } from "@/lib/prayer/place";
import { requestPermission } from "@/platform/permissions";
import { type Coordinates, hasLocationService, isLocationOn } from "@/platform/position";

const WISH: PositionWish = {
  maxAgeMs: 30 * 60_000,
  withinMetres: 10_000,
  attempts: [
    { accuracy: "balanced", limitMs: 30_000 },
    { accuracy: "lowest", limitMs: 15_000 },
  ],
};
const NAME_LIMIT_MS = 8000;

/** Where a search for the phone's place reads and writes. */
export type PlaceRecords = {
  /** The place that the user prays by at that moment. */
  heldPlace: () => Promise<PrayerLocation | null>;
  updateLocationSettings: (changes: Partial<LocationSettings>) => Promise<unknown>;
  savePlace: (place: PrayerLocation) => Promise<unknown>;
  /** What is being done now. */
  tell: (progress: DictionaryKey) => void;
};

/** What to tell the user; `page` is that of the phone's settings on which they can change it. */
export type GpsProblem = { text: DictionaryKey; detail?: string; page?: "app" | "location" };

const NOWHERE = { city: "", country: "", latitude: null, longitude: null };

/** Makes the place where the phone is the one that the user prays by; null when that worked. */
export async function enableGpsLocation(records: PlaceRecords): Promise<GpsProblem | null> {
  const { tell, updateLocationSettings, savePlace } = records;
  try {
    tell("settings.gps_requesting");
    if (!hasLocationService()) {
      await updateLocationSettings({ gpsEnabled: true, ...NOWHERE });
      return { text: "settings.gps_not_available" };
    }
    if (!(await isLocationOn().catch(() => true))) return { text: "settings.gps_services_disabled", page: "location" };
    const refusal = await askPermission();
    if (refusal) return refusal;

    tell("settings.gps_fetching");
    const position = await findPosition(WISH);
    if (!position) {
      await updateLocationSettings({ gpsEnabled: true, ...((await heldSettings(records)) ?? NOWHERE) });
      return { text: "settings.gps_fetch_error" };
    }
    tell("settings.gps_determining_city");
    const name = await nameOf(position);
    tell("settings.gps_saving");
    await updateLocationSettings({ gpsEnabled: true, ...settingsAt(position, name), lastUpdated: now() });
    await savePlace(placeAt(position, { ...name, country: name.country || "Unknown" }));
    return null;
  } catch (error) {
    return { text: "settings.gps_unexpected_error", detail: messageOf(error) };
  }
}

/** The same for who has it switched on already: nothing is asked, and without a position all stays as it is. */
export async function refreshGpsLocation(records: PlaceRecords): Promise<GpsProblem | null> {
  records.tell("settings.gps_refreshing");
  if (!hasLocationService()) return { text: "settings.gps_module_unavailable" };
  try {
    const position = await findPosition(WISH);
    if (position) {
      const name = await nameOf(position);
      await records.updateLocationSettings({ ...settingsAt(position, name), lastUpdated: now() });
      await records.savePlace(placeAt(position, name));
      return null;
    }
    const held = await heldSettings(records);
    if (held) await records.updateLocationSettings(held);
  } catch (error) {
    console.warn("[Location] The place could not be refreshed:", error);
  }
  return { text: "settings.gps_refresh_error" };
}

async function askPermission(): Promise<GpsProblem | null> {
  try {
    const answer = await requestPermission("location");
    return answer === "granted" ? null : { text: "settings.gps_permission_denied", page: "app" };
  } catch (error) {
    return { text: "settings.gps_permission_error", detail: messageOf(error) };
  }
}

type Name = { city: string; country: string };

/** A place without a name goes by its coordinates. */
async function nameOf(position: Coordinates): Promise<Name> {
  try {
    const name = await withTimeout(nameOfPlace(position), NAME_LIMIT_MS);
    return { city: name?.city || name?.region || inFigures(position, 4), country: name?.country ?? "" };
  } catch {
    return { city: inFigures(position, 2), country: "" };
  }
}

/** What the account's settings say of the place that the user prays by; when it was found stays as it was. */
async function heldSettings({ heldPlace }: PlaceRecords) {
  const place = await heldPlace();
  return place?.lat && place.lng ? settingsAt(place, place) : null;
}

export const inFigures = ({ lat, lng }: Coordinates, digits: number) =>
  `${lat.toFixed(digits)}, ${lng.toFixed(digits)}`;

export const settingsAt = ({ lat, lng }: Coordinates, { city, country }: Name) => ({
  city,
  country,
  latitude: lat,
  longitude: lng,
});

const placeAt = ({ lat, lng }: Coordinates, { city, country }: Name): PrayerLocation => ({
  country,
  city,
  lat,
  lng,
  tz: Intl.DateTimeFormat().resolvedOptions().timeZone || "Europe/Amsterdam",
});

const now = () => new Date().toISOString();

const messageOf = (error: unknown) => (error instanceof Error && error.message) || "?";

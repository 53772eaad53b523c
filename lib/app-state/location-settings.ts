import { defaultLocationSettings, type LocationSettings } from "./types";

const COORDINATES = /^\s*-?\d{1,3}(\.\d+)?\s*,\s*-?\d{1,3}(\.\d+)?\s*$/;

const placeName = (text: string | undefined) => (text && !COORDINATES.test(text) ? text : "");

/** What the server may know of the place: its name, never where exactly it lies. */
export function locationSettingsForSync(location: LocationSettings): Omit<LocationSettings, "latitude" | "longitude"> {
  const { latitude: _latitude, longitude: _longitude, ...rest } = location;
  return { ...rest, city: placeName(location.city), manualCity: placeName(location.manualCity) };
}

/** The server's settings, with what only this phone knows. */
export function locationSettingsFromServer(
  server: Partial<LocationSettings> | undefined,
  device: LocationSettings | undefined,
): LocationSettings {
  const settings = { ...defaultLocationSettings, ...server };
  if (!device) return settings;
  const { latitude, longitude } = device;
  return {
    ...settings,
    ...(latitude !== null && longitude !== null && { latitude, longitude }),
    city: settings.city || device.city,
    manualCity: settings.manualCity || device.manualCity,
  };
}

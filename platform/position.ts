import * as Location from "expo-location";

export type Coordinates = { lat: number; lng: number };

export type PlaceName = { country?: string; city?: string; region?: string };

const ACCURACIES = {
  balanced: Location.Accuracy.Balanced,
  low: Location.Accuracy.Low,
  lowest: Location.Accuracy.Lowest,
};

export type PositionAccuracy = keyof typeof ACCURACIES;

const coordinatesOf = ({ coords }: Location.LocationObject): Coordinates => ({
  lat: coords.latitude,
  lng: coords.longitude,
});

/** Whether there is anything that could tell the position. */
export const hasLocationService = () => true;

/** Whether the user has the phone's location switched on. */
export const isLocationOn = () => Location.hasServicesEnabledAsync();

/** The position that the phone still knows, when it is recent and precise enough. */
export async function getLastPosition(maxAgeMs: number, withinMetres: number): Promise<Coordinates | null> {
  const position = await Location.getLastKnownPositionAsync({ maxAge: maxAgeMs, requiredAccuracy: withinMetres });
  return position && coordinatesOf(position);
}

/** Measures the position; except for the coarsest one, the phone may offer to switch on what it needs. */
export async function getCurrentPosition(accuracy: PositionAccuracy): Promise<Coordinates> {
  const position = await Location.getCurrentPositionAsync({
    accuracy: ACCURACIES[accuracy],
    mayShowUserSettingsDialog: accuracy !== "lowest",
  });
  return coordinatesOf(position);
}

export const canNamePlaces = true;

/** What the phone calls a place, in its own language; it may know no name. */
export async function namePlace({ lat, lng }: Coordinates): Promise<PlaceName | null> {
  const [address] = await Location.reverseGeocodeAsync({ latitude: lat, longitude: lng });
  if (!address) return null;
  const { country, city, subregion, region } = address;
  return { country: country ?? undefined, city: city || subregion || undefined, region: region ?? undefined };
}

import { type Coordinates, canNamePlaces, namePlace, type PlaceName } from "@/platform/position";
import { distanceBetween } from "./distance";
import { nearestCity } from "./places";

const NEARBY_METRES = 25_000;

/** What the phone calls a place. A browser has no names for places: the nearest city of the app's own table stands in. */
export async function nameOfPlace(position: Coordinates): Promise<PlaceName | null> {
  const name = await namePlace(position);
  if (name || canNamePlaces) return name;
  const city = nearestCity(position);
  return distanceBetween(position, city) < NEARBY_METRES ? { country: city.country, city: city.name } : null;
}

/*
 * Measures the distance between two coordinates with the haversine formula, taking the earth as a
 * sphere.
 */
import type { Coordinates } from "@/platform/position";

const EARTH_RADIUS_METRES = 6_371_000;
const DEGREE = Math.PI / 180;

/** Metres between two points as the crow flies. */
export function distanceBetween(from: Coordinates, to: Coordinates): number {
  const halfway = (degrees: number) => Math.sin((degrees * DEGREE) / 2) ** 2;
  const chord =
    halfway(to.lat - from.lat) + Math.cos(from.lat * DEGREE) * Math.cos(to.lat * DEGREE) * halfway(to.lng - from.lng);
  // Rounding can lift the root just above 1 for opposite points, where asin would give NaN.
  return 2 * EARTH_RADIUS_METRES * Math.asin(Math.min(1, Math.sqrt(chord)));
}

import { getPermission } from "@/platform/permissions";
import { pageStorage } from "./page-storage";
import type { Coordinates, PlaceName, PositionAccuracy } from "./position";

export type { Coordinates, PlaceName, PositionAccuracy };

/** Under Node.js, where tests run, there is no location to switch on. */
const geolocation = typeof navigator === "undefined" ? undefined : navigator.geolocation;

// How the phone's location behaves can be set by hand, to see what the user is told then:
// localStorage["veltari-location"] = "off", "silent" (no position ever comes), "slow" or "missing"
const SLOW_MS = 12_000;
const behaviour = () => pageStorage.getItem("veltari-location");

async function measure(options: PositionOptions): Promise<GeolocationPosition> {
  if (behaviour() === "silent") return new Promise(() => {});
  if (behaviour() === "slow") await new Promise((resume) => setTimeout(resume, SLOW_MS));
  if (!geolocation || (await getPermission("location")) !== "granted") throw new Error("The location may not be read");
  return new Promise((resolve, reject) => geolocation.getCurrentPosition(resolve, reject, options));
}

const coordinatesOf = ({ coords }: GeolocationPosition): Coordinates => ({
  lat: coords.latitude,
  lng: coords.longitude,
});

export const hasLocationService = () => behaviour() !== "missing";

export const isLocationOn = async () => geolocation !== undefined && behaviour() !== "off";

export async function getLastPosition(maxAgeMs: number, withinMetres: number): Promise<Coordinates | null> {
  if (behaviour()) return null;
  // Without time to measure, a browser gives the position that it still knows, or fails.
  const position = await measure({ maximumAge: maxAgeMs, timeout: 0 }).catch(() => null);
  return position && position.coords.accuracy <= withinMetres ? coordinatesOf(position) : null;
}

export const getCurrentPosition = async (accuracy: PositionAccuracy) =>
  coordinatesOf(await measure({ enableHighAccuracy: accuracy === "balanced" }));

export const canNamePlaces = false;
export const namePlace = async (_position: Coordinates): Promise<PlaceName | null> => null;

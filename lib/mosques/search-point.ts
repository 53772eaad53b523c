import { findPosition, type PositionWish } from "@/lib/location/find-position";
import { loadPrayerLocation } from "@/lib/prayer/place";
import { requestPermission } from "@/platform/permissions";
import type { Coordinates } from "@/platform/position";

const WISH: PositionWish = {
  maxAgeMs: 10 * 60_000,
  withinMetres: 5000,
  attempts: [
    { accuracy: "low", limitMs: 15_000 },
    { accuracy: "lowest", limitMs: 15_000 },
  ],
};

/** A stored point of two zeros was never set. */
export const knownPoint = (lat?: number | null, lng?: number | null): Coordinates | null =>
  lat && lng ? { lat, lng } : null;

/** The point to search around, or why there is none. */
export type PointFound = Coordinates | "refused" | "unknown";

/** Where the phone is; when it may not or can't tell, the place that the user prays by. */
export async function findSearchPoint(): Promise<PointFound> {
  let allowed = true;
  try {
    allowed = (await requestPermission("location")) === "granted";
    const position = allowed && (await findPosition(WISH));
    if (position) return position;
  } catch (error) {
    console.warn("Location error:", error);
  }
  const place = await loadPrayerLocation().catch(() => null);
  return knownPoint(place?.lat, place?.lng) ?? (allowed ? "unknown" : "refused");
}

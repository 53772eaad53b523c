import { withTimeout } from "@/lib/async/with-timeout";
import { findPosition, type PositionWish } from "@/lib/location/find-position";
import { nameOfPlace } from "@/lib/location/name-place";
import { writeRecord } from "@/lib/store/records";
import { requestPermission } from "@/platform/permissions";
import { isLocationOn } from "@/platform/position";
import { loadPrayerLocation, PRAYER_LOCATION_KEY, placeOfPosition } from "./place";

const WISH: PositionWish = {
  maxAgeMs: 30 * 60_000,
  withinMetres: 10_000,
  attempts: [
    { accuracy: "balanced", limitMs: 20_000 },
    { accuracy: "lowest", limitMs: 15_000 },
  ],
};
const NAME_LIMIT_MS = 8000;

/** Why the phone's place is unknown: its location is off, the user refused, or nothing was found. */
export type LocateFailure = "off" | "refused" | "unknown";

/** Makes the place where the phone is the one that the user prays by; null when that worked. */
export async function locatePrayerPlace(): Promise<LocateFailure | null> {
  if (!(await isLocationOn().catch(() => true))) return "off";
  try {
    if ((await requestPermission("location")) !== "granted") return "refused";
    const position = await findPosition(WISH);
    if (!position) return "unknown";
    const name = await withTimeout(nameOfPlace(position), NAME_LIMIT_MS).catch(() => null);
    const known = await loadPrayerLocation().catch(() => null);
    await writeRecord(PRAYER_LOCATION_KEY, placeOfPosition(position, name, known));
    return null;
  } catch (error) {
    console.warn("[Location] The place to pray by could not be updated:", error);
    return "unknown";
  }
}

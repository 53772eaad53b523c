import { withTimeout } from "@/lib/async/with-timeout";
import { findPosition, type PositionWish } from "@/lib/location/find-position";
import { writeRecord } from "@/lib/store/records";
import { requestPermission } from "@/platform/permissions";
import { isLocationOn, namePlace } from "@/platform/position";
import { PRAYER_LOCATION_KEY, type PrayerLocation, placeOfPosition } from "./place";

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

/** Makes the place where the phone is the one that the user prays by. */
export async function locatePrayerPlace(known: PrayerLocation | null): Promise<PrayerLocation | LocateFailure> {
  if (!(await isLocationOn().catch(() => true))) return "off";
  try {
    if ((await requestPermission("location")) !== "granted") return "refused";
    const position = await findPosition(WISH);
    if (!position) return "unknown";
    const name = await withTimeout(namePlace(position), NAME_LIMIT_MS).catch(() => null);
    const place = placeOfPosition(position, name, known);
    await writeRecord(PRAYER_LOCATION_KEY, place);
    return place;
  } catch (error) {
    console.warn("[Location] The place to pray by could not be updated:", error);
    return "unknown";
  }
}

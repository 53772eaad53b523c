import { DAY_MS } from "@/constants/time";
import { timezoneOffsetMs } from "@/lib/calendar/zones";
import { updateItem } from "@/platform/store";
import { loadPrayerLocation, PRAYER_LOCATION_KEY, parsePrayerLocation } from "./place";

const HALF_A_YEAR = 182 * DAY_MS;

/** Whether clocks show the same in both zones, now and half a year later. Throws for a zone that the phone doesn't know. */
const agree = (one: string, other: string) =>
  [Date.now(), Date.now() + HALF_A_YEAR].every(
    (time) => timezoneOffsetMs(new Date(time), one) === timezoneOffsetMs(new Date(time), other),
  );

/**
 * A place that the phone found has the phone's time zone, and after a journey that may have been the one at home. So once
 * the phone goes by another one, the place takes that over if it fits the coordinates and the stored one doesn't. Near
 * borders the table of zones errs: it only decides between the two. Never fails.
 */
export async function correctPlaceZone() {
  try {
    const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
    const place = await loadPrayerLocation();
    if (!place || !timeZone || place.tz === timeZone) return;
    const { default: zoneAt } = await import("@photostructure/tz-lookup");
    const { lat, lng, tz } = place;
    const zone = zoneAt(lat, lng);
    if (!agree(timeZone, zone) || (tz && agree(tz, zone))) return;
    await updateItem(PRAYER_LOCATION_KEY, (text) => {
      const held = parsePrayerLocation(text);
      const isSame = held?.lat === lat && held.lng === lng && held.tz === tz;
      return isSame ? JSON.stringify({ ...held, tz: timeZone }) : text;
    });
  } catch (error) {
    console.warn("[Prayer] The time zone of the place could not be checked:", error);
  }
}

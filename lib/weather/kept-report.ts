/*
 * Stores the latest weather report under a single key, so a report for another place replaces it,
 * and moves it on to today when read.
 */
import { isoDateInTimezone } from "@/lib/calendar/zones";
import type { PrayerLocation } from "@/lib/prayer/place";
import { readRecord, writeRecord } from "@/lib/store/records";
import { reportOn, type WeatherReport } from "./forecast";

const KEPT_REPORT_KEY = "@weather_report";

type Place = Pick<PrayerLocation, "lat" | "lng" | "tz">;
type Kept = { lat: number; lng: number; at: number; report: WeatherReport };

export const keepReport = ({ lat, lng }: Place, report: WeatherReport, now: Date) =>
  writeRecord(KEPT_REPORT_KEY, { lat, lng, at: now.getTime(), report } satisfies Kept);

/** What was last forecast for the place, as far as it still tells something about today, and when. */
export async function readKeptReport({ lat, lng, tz }: Place, now: Date) {
  const kept = await readRecord<Kept>(KEPT_REPORT_KEY);
  // Also covers an empty store, where `kept?.lat` is undefined.
  if (kept?.lat !== lat || kept.lng !== lng) return null;
  // Today by the place's own calendar, as the report's days are.
  const report = reportOn(kept.report, isoDateInTimezone(now, tz));
  return report && { report, at: new Date(kept.at) };
}

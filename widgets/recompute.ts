import { noonOf } from "@/lib/calendar/dates";
import { formatHijriDate, getIslamicDate } from "@/lib/calendar/hijri";
import { isoDateInTimezone } from "@/lib/calendar/zones";
import { NUMERALS_KEY } from "@/lib/i18n/choices";
import { loadCalcMethod } from "@/lib/prayer/methods";
import { loadPrayerLocation } from "@/lib/prayer/place";
import { calculatePrayerTimes } from "@/lib/prayer/times";
import { writeRecord } from "@/lib/store/records";
import { getItem, setItem } from "@/platform/store";
import { HIJRI_DATE_KEY, PRAYER_TIMES_KEY } from "./keys";

/** Reckons today's prayers and Hijri date at the stored place; without one all stays as it was. */
export async function recomputeToday(language: string | null) {
  const place = await loadPrayerLocation();
  if (!place) return;
  const { lat, lng, tz } = place;
  const now = new Date();
  const times = calculatePrayerTimes(noonOf(isoDateInTimezone(now, tz)), lat, lng, await loadCalcMethod(), tz);
  await writeRecord(PRAYER_TIMES_KEY, times);
  const hijri = getIslamicDate(now, times.maghrib, tz);
  await setItem(HIJRI_DATE_KEY, formatHijriDate(hijri, language ?? "", await getItem(NUMERALS_KEY)));
}

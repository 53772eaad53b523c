import { useMemo, useState } from "react";
import { getIslamicDate } from "@/lib/calendar/hijri";
import { useNow } from "@/lib/calendar/use-now";
import { getCurrentMinutesInTimezone } from "@/lib/calendar/zones";
import { useStored } from "@/lib/store/use-stored";
import { nightOf } from "./day-parts";
import { CALC_METHODS, findCalcMethod, PRAYER_METHOD_KEY } from "./methods";
import { countdownTo, minutesLeftUntil, nextPrayerAt, prayersAt, timesToCome } from "./next-prayer";
import { PRAYER_LOCATION_KEY, parsePrayerLocation } from "./place";
import type { PrayerTimes } from "./times";

/** Where the user prays and how the times are reckoned. What can't be read leaves the last known one in place. */
export function usePrayerSettings() {
  const storedPlace = useStored(PRAYER_LOCATION_KEY, parsePrayerLocation);
  const storedMethod = useStored(PRAYER_METHOD_KEY, parseMethod);
  return {
    place: useLastKnown(storedPlace),
    method: useLastKnown(storedMethod) ?? CALC_METHODS[0],
    loaded: storedPlace !== undefined && storedMethod !== undefined,
  };
}

const parseMethod = (id: string | null) => findCalcMethod(id) ?? null;

function useLastKnown<T>(value: T | null | undefined): T | null {
  const [known, setKnown] = useState<T | null>(null);
  if (value && value !== known) setKnown(value);
  return value ?? known;
}

/** Today's prayers at the chosen place, and where in the day it is now. Without a place there are no times. */
export function usePrayerDay() {
  const settings = usePrayerSettings();
  const { place, method } = settings;
  const now = useNow();
  // The same record until a time changes, so whoever passes it on does so once.
  const text = JSON.stringify(place && prayersAt(now, place, method));
  const times = useMemo<PrayerTimes | null>(() => JSON.parse(text), [text]);
  const nowMinutes = getCurrentMinutesInTimezone(now, place?.tz);
  const next = times && nextPrayerAt(times, nowMinutes);
  const shownTimes = times && timesToCome(times, now, place?.tz);

  return {
    ...settings,
    times,
    /** What a screen shows of them; all else goes by `times`. */
    shownTimes,
    night: times && nightOf(times, now, place?.tz),
    nowMinutes,
    next,
    minutesLeft: next && countdownTo(next, times, now, place?.tz),
    /** The same also after isha, when it is the fajr of tomorrow that comes next. */
    wait: next && shownTimes && minutesLeftUntil(shownTimes[next], now, place?.tz),
    hijri: getIslamicDate(now, times?.maghrib, place?.tz),
  };
}

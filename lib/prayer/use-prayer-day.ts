import { useIsFocused } from "expo-router";
import { useEffect, useMemo, useState } from "react";
import { noonOf } from "@/lib/calendar/dates";
import { getIslamicDate } from "@/lib/calendar/hijri";
import { useNow } from "@/lib/calendar/use-now";
import { getItem } from "@/platform/store";
import { CALC_METHODS, findCalcMethod, PRAYER_METHOD_KEY } from "./methods";
import { countdownTo, nextPrayerAt } from "./next-prayer";
import { loadPrayerLocation, type PrayerLocation } from "./place";
import { calculatePrayerTimes } from "./times";
import { getCurrentMinutesInTimezone, isoDateInTimezone } from "./zones";

/** Where the user prays and how the times are reckoned, read anew whenever the screen comes into view. */
export function usePrayerSettings() {
  const inView = useIsFocused();
  const [place, setPlace] = useState<PrayerLocation | null>(null);
  const [method, setMethod] = useState(CALC_METHODS[0]);
  const [loaded, setLoaded] = useState(false);

  useEffect(() => {
    if (!inView) return;
    const unreadable = () => null;
    Promise.all([loadPrayerLocation().catch(unreadable), getItem(PRAYER_METHOD_KEY).catch(unreadable)]).then(
      ([storedPlace, methodId]) => {
        setPlace((known) => storedPlace ?? known);
        setMethod((known) => findCalcMethod(methodId) ?? known);
        setLoaded(true);
      },
    );
  }, [inView]);

  return { place, method, loaded, setPlace };
}

/** Today's prayers at the chosen place, and where in the day it is now. Without a place there are no times. */
export function usePrayerDay() {
  const settings = usePrayerSettings();
  const { place, method } = settings;
  const now = useNow();
  const today = isoDateInTimezone(now, place?.tz);
  // The same record all day, so whoever passes it on does so once.
  const times = useMemo(
    () => place && calculatePrayerTimes(noonOf(today), place.lat, place.lng, method, place.tz),
    [today, place, method],
  );
  const nowMinutes = getCurrentMinutesInTimezone(now, place?.tz);
  const next = times && nextPrayerAt(times, nowMinutes);

  return {
    ...settings,
    times,
    nowMinutes,
    next,
    minutesLeft: next && countdownTo(next, times, now, place?.tz),
    hijri: getIslamicDate(now, times?.maghrib, place?.tz),
  };
}

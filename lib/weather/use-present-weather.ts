import { useEffect, useRef, useState } from "react";
import { HOUR_MS } from "@/constants/time";
import { useInView } from "@/lib/async/use-in-view";
import { withTimeout } from "@/lib/async/with-timeout";
import { useClock } from "@/lib/calendar/use-now";
import { isoDateInTimezone } from "@/lib/calendar/zones";
import type { PrayerLocation } from "@/lib/prayer/place";
import { fetchWeather, reportOn, type WeatherReport } from "./forecast";
import { keepReport, readKeptReport } from "./kept-report";

const TRIES = 3;
const PAUSE_MS = 1500;
/** A phone's own requests may wait for ever. */
const PATIENCE_MS = 20_000;

const pause = (ms: number) => new Promise((resume) => setTimeout(resume, ms));

async function ask({ lat, lng }: PrayerLocation, tries: number, isWanted: () => boolean) {
  for (let attempt = 1; attempt <= tries && isWanted(); attempt++) {
    const report = await withTimeout(fetchWeather(lat, lng), PATIENCE_MS).catch(() => null);
    if (report) return report;
    await pause(PAUSE_MS * attempt);
  }
  return null;
}

/**
 * The weather at a place, for a line on a screen that is about other things: silent while it can't be had. It is read
 * anew on a return to the screen, at most once an hour. Until the service answers, it is what was last forecast for today.
 */
export function usePresentWeather(place: PrayerLocation | null): WeatherReport | null {
  const [found, setFound] = useState<{ at: string; report: WeatherReport; readAt: number }>();
  const triedAt = useRef("");
  const inView = useInView();
  const at = place ? `${place.lat},${place.lng}` : "";
  const shown = found?.at === at ? found : null;
  const today = useClock((now) => place !== null && isoDateInTimezone(now, place.tz));

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks for each place, and once more when the user comes back
  useEffect(() => {
    if (!place || !inView || (shown && Date.now() - shown.readAt < HOUR_MS)) return;
    let wanted = true;
    if (!shown) {
      readKeptReport(place, new Date()).then(
        (kept) => kept && setFound((now) => (now?.at === at || !wanted ? now : { at, report: kept.report, readAt: 0 })),
        () => {},
      );
    }
    ask(place, triedAt.current === at ? 1 : TRIES, () => wanted).then((report) => {
      if (!report) return;
      if (wanted) setFound({ at, report, readAt: Date.now() });
      keepReport(place, report, new Date()).catch(() => {});
    });
    triedAt.current = at;
    return () => {
      wanted = false;
    };
  }, [at, inView]);

  return shown && today ? reportOn(shown.report, today) : null;
}

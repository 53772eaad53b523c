import { useEffect, useRef, useState } from "react";
import { useInView } from "@/lib/async/use-in-view";
import { withTimeout } from "@/lib/async/with-timeout";
import type { PrayerLocation } from "@/lib/prayer/place";
import { fetchWeather, type WeatherReport } from "./forecast";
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
 * The weather at a place, for a line on a screen that is about other things: silent while it can't be had. Until the
 * service answers, it is what was last forecast for today.
 */
export function usePresentWeather(place: PrayerLocation | null): WeatherReport | null {
  const [found, setFound] = useState<{ at: string; report: WeatherReport; isKept: boolean }>();
  const triedAt = useRef("");
  const inView = useInView();
  const at = place ? `${place.lat},${place.lng}` : "";
  const shown = found?.at === at ? found : null;

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks for each place, and once more when the user comes back
  useEffect(() => {
    if (!place || !inView || (shown && !shown.isKept)) return;
    let wanted = true;
    const show = (report: WeatherReport | null | undefined, isKept: boolean) => {
      if (report && wanted) setFound((now) => (isKept && now?.at === at ? now : { at, report, isKept }));
    };
    readKeptReport(place, new Date()).then(
      (kept) => show(kept?.report, true),
      () => {},
    );
    ask(place, triedAt.current === at ? 1 : TRIES, () => wanted).then((report) => {
      show(report, false);
      if (report) keepReport(place, report, new Date()).catch(() => {});
    });
    triedAt.current = at;
    return () => {
      wanted = false;
    };
  }, [at, inView]);

  return shown?.report ?? null;
}

import { useEffect, useState } from "react";
import { withTimeout } from "@/lib/async/with-timeout";
import { useToday } from "@/lib/calendar/use-today";
import { PRAYER_LOCATION_KEY, type PrayerLocation, parsePrayerLocation } from "@/lib/prayer/place";
import { parseStored } from "@/lib/store/records";
import { useStored } from "@/lib/store/use-stored";
import { fetchWeather, type WeatherReport } from "./forecast";
import { keepReport, readKeptReport } from "./kept-report";

/** A phone's own requests may wait for ever. */
const PATIENCE_MS = 20_000;

type Forecast = {
  state: "loading" | "failed" | "ready";
  report?: WeatherReport;
  /** When the report was made, if there is no newer one to be had. */
  keptSince?: Date;
};

/** The weather at the place that the user prays by: at once what was last known, then the present forecast. */
export function useWeather() {
  const stored = useStored(PRAYER_LOCATION_KEY, readPlace);
  const [forecast, setForecast] = useState<Forecast>({ state: "loading" });
  const [attempt, setAttempt] = useState(1);
  const place = stored?.place;
  const today = useToday();

  // biome-ignore lint/correctness/useExhaustiveDependencies: every attempt loads anew, and so does a new day
  useEffect(() => {
    if (!place) return;
    let wanted = true;
    setForecast({ state: "loading" });
    loadForecast(place, (found) => wanted && setForecast(found));
    return () => {
      wanted = false;
    };
  }, [place, attempt, today]);

  return {
    ...forecast,
    state: stored && !place ? "no-place" : forecast.state,
    placeName: stored?.name ?? "",
    retry: () => setAttempt(attempt + 1),
  };
}

/** The name is told also of a place without coordinates, in the words in which it is stored. */
function readPlace(text: string | null) {
  const { city, country } = parseStored<Partial<PrayerLocation>>(text) ?? {};
  return { place: parsePrayerLocation(text), name: [city, country].filter(Boolean).join("، ") };
}

async function loadForecast(place: PrayerLocation, show: (forecast: Forecast) => void) {
  const kept = await readKeptReport(place, new Date()).catch(() => null);
  if (kept) show({ state: "ready", report: kept.report });

  const report = await withTimeout(fetchWeather(place.lat, place.lng), PATIENCE_MS).catch(() => null);
  if (report) {
    show({ state: "ready", report });
    await keepReport(place, report, new Date()).catch(() => {});
  } else {
    show(kept ? { state: "ready", report: kept.report, keptSince: kept.at } : { state: "failed" });
  }
}

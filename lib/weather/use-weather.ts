import { useEffect, useState } from "react";
import { withTimeout } from "@/lib/async/with-timeout";
import { PRAYER_LOCATION_KEY, type PrayerLocation, parsePrayerLocation } from "@/lib/prayer/place";
import { parseStored } from "@/lib/store/records";
import { getItem } from "@/platform/store";
import { fetchWeather, type WeatherReport } from "./forecast";
import { keepReport, readKeptReport } from "./kept-report";

/** A phone's own requests may wait for ever. */
const PATIENCE_MS = 20_000;

type Weather = {
  state: "loading" | "no-place" | "failed" | "ready";
  /** City and country as they are stored. */
  placeName: string;
  report?: WeatherReport;
  /** When the report was made, if there is no newer one to be had. */
  keptSince?: Date;
};

/** The weather at the place that the user prays by: at once what was last known, then the present forecast. */
export function useWeather() {
  const [weather, setWeather] = useState<Weather>({ state: "loading", placeName: "" });

  useEffect(() => {
    loadWeather(setWeather);
  }, []);

  function retry() {
    setWeather({ ...weather, state: "loading" });
    loadWeather(setWeather);
  }

  return { ...weather, retry };
}

async function loadWeather(show: (weather: Weather) => void) {
  const stored = await getItem(PRAYER_LOCATION_KEY).catch(() => null);
  const { city, country } = parseStored<Partial<PrayerLocation>>(stored) ?? {};
  const placeName = [city, country].filter(Boolean).join("، ");
  const place = parsePrayerLocation(stored);
  if (!place) return show({ state: "no-place", placeName });

  const kept = await readKeptReport(place, new Date()).catch(() => null);
  if (kept) show({ state: "ready", placeName, report: kept.report });

  const report = await withTimeout(fetchWeather(place.lat, place.lng), PATIENCE_MS).catch(() => null);
  if (report) {
    show({ state: "ready", placeName, report });
    await keepReport(place, report, new Date()).catch(() => {});
  } else if (kept) {
    show({ state: "ready", placeName, report: kept.report, keptSince: kept.at });
  } else {
    show({ state: "failed", placeName });
  }
}

import { z } from "zod";
import { DAY_MS } from "@/constants/time";
import { nearestCity } from "@/lib/location/places";

/** A fortnight has some of each: sun, cloud, fog, drizzle, rain, showers and a thunderstorm. */
const SKIES = [0, 1, 3, 61, 2, 80, 0, 45, 3, 63, 1, 95, 2, 51];
const SNOW = 73;

const day = (text: string) => Math.floor(Date.parse(text) / DAY_MS);
const roundToTenth = (value: number) => Math.round(value * 10) / 10;

/** The warmest hour of a day: warm near the equator, with summer half a year later in the south. */
function warmestOn(date: string, latitude: number): number {
  const yearAverage = 33 - 0.38 * Math.abs(latitude);
  const swing = 0.2 * latitude;
  const season = -Math.cos(((day(date) - 15) / 365.25) * 2 * Math.PI);
  const fromDayToDay = 3 * Math.sin(day(date) * 1.7);
  return roundToTenth(yearAverage + swing * season + fromDayToDay);
}

function skyOn(date: string, warmest: number): number {
  const code = SKIES[day(date) % SKIES.length];
  return warmest < 2 && code > 50 ? SNOW : code;
}

export const forecastQuery = z.object({
  latitude: z.coerce.number().min(-90).max(90),
  longitude: z.coerce.number().min(-180).max(180),
  current: z.literal("temperature_2m,weather_code"),
  daily: z.literal("temperature_2m_max,temperature_2m_min,weather_code"),
  past_days: z.coerce.number().int().min(0).max(92),
  forecast_days: z.coerce.number().int().min(1).max(16),
  timezone: z.literal("auto"),
});

/** Made-up weather in the form of the public forecast service, always the same for a place and day. */
export function forecast(query: z.infer<typeof forecastQuery>, now: Date) {
  const { latitude, longitude, past_days, forecast_days } = query;
  const timezone = nearestCity({ lat: latitude, lng: longitude }).tz;
  const today = new Intl.DateTimeFormat("en-CA", { timeZone: timezone }).format(now);
  const time = Array.from({ length: past_days + forecast_days }, (_, place) =>
    new Date(Date.parse(today) + (place - past_days) * DAY_MS).toISOString().slice(0, 10),
  );
  const warmest = time.map((date) => warmestOn(date, latitude));
  const skies = time.map((date, place) => skyOn(date, warmest[place]));
  return {
    latitude,
    longitude,
    timezone,
    current: { temperature_2m: roundToTenth(warmest[past_days] - 2), weather_code: skies[past_days] },
    daily: {
      time,
      temperature_2m_max: warmest,
      temperature_2m_min: warmest.map((value) => roundToTenth(value - 7)),
      weather_code: skies,
    },
  };
}

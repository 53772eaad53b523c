import { diffDays } from "@/lib/calendar/dates";
import { serviceAddress } from "@/lib/server/service-address";

export type WeatherDay = {
  /** "YYYY-MM-DD" on the place's own calendar. */
  date: string;
  max: number;
  min: number;
  /** Weather code of the World Meteorological Organization. */
  code: number;
};

/** Temperatures in whole degrees Celsius. */
export type WeatherReport = { temp: number; code: number; todayMax: number; todayMin: number; daily: WeatherDay[] };

/** Place of today in the days of a report; the past week goes before it. */
export const TODAY = 7;

type Reading = number | null;

type Reply = {
  current?: { temperature_2m?: Reading; weather_code?: Reading };
  daily?: {
    time?: string[];
    temperature_2m_max: Reading[];
    temperature_2m_min: Reading[];
    weather_code: Reading[];
  };
};

const wholeDegrees = (value: Reading) => Math.floor((value ?? 0) + 0.5);

function readReport({ current, daily }: Reply): WeatherReport {
  const days = (daily?.time ?? []).map((date, day) => ({
    date,
    max: wholeDegrees(daily!.temperature_2m_max[day]),
    min: wholeDegrees(daily!.temperature_2m_min[day]),
    code: daily!.weather_code[day] ?? 0,
  }));
  const today = days[TODAY] ?? days[0];
  return {
    temp: wholeDegrees(current?.temperature_2m ?? today?.max ?? null),
    code: current?.weather_code ?? today?.code ?? 0,
    todayMax: today?.max ?? 0,
    todayMin: today?.min ?? 0,
    daily: days,
  };
}

/** The past week, today and six days ahead at a place; null when the service gives no answer that can be read. */
export async function fetchWeather(latitude: number, longitude: number): Promise<WeatherReport | null> {
  const query = [
    `latitude=${latitude}`,
    `longitude=${longitude}`,
    "current=temperature_2m,weather_code",
    "daily=temperature_2m_max,temperature_2m_min,weather_code",
    "past_days=7",
    "forecast_days=7",
    "timezone=auto",
  ];
  try {
    const service = serviceAddress("weatherUrl", "", "https://api.open-meteo.com");
    const response = await fetch(`${service}/v1/forecast?${query.join("&")}`);
    return response.ok ? readReport(await response.json()) : null;
  } catch {
    return null;
  }
}

/** An earlier report as it stands on a later day; null once its last day has passed. */
export function reportOn(report: WeatherReport, today: string): WeatherReport | null {
  const made = report.daily[TODAY];
  if (!made) return null;
  const daysOld = diffDays(made.date, today);
  if (daysOld <= 0) return report;
  const daily = report.daily.slice(daysOld);
  const day = daily[TODAY];
  return day ? { temp: day.max, code: day.code, todayMax: day.max, todayMin: day.min, daily } : null;
}

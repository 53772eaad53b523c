import { useEffect, useState } from "react";
import { useInView } from "@/lib/async/use-in-view";
import { useTexts } from "@/lib/i18n/use-texts";
import {
  EMPTY_YEAR,
  fetchWeekData,
  fetchYearData,
  getWeekDataSync,
  getYearDataSync,
  getYearKeys,
  yearOfKey,
} from "./programme";
import type { WeeklyWeekData, WeeklyYearData } from "./types";

type LoadedYear = { year: number; language: string; data: WeeklyYearData };

/** The programme of one year of life. While another year is on its way, the last one stays. */
export function useWeeklyData(yearKey: string) {
  const { language } = useTexts();
  const inView = useInView();
  const year = yearOfKey(yearKey);
  const [loaded, setLoaded] = useState<LoadedYear>();
  const [attempt, setAttempt] = useState(0);

  const held = year === null ? null : getYearDataSync(year, language);
  const isLoaded = loaded?.year === year && loaded.language === language;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew.
  useEffect(() => {
    // Whoever comes back to the screen may have a connection now.
    if (year === null || !inView) return;
    let superseded = false;
    fetchYearData(year, language).then((data) => superseded || setLoaded({ year, language, data }));
    return () => {
      superseded = true;
    };
  }, [year, language, inView, attempt]);

  const hasFailed = !held && isLoaded && loaded.data === EMPTY_YEAR;
  return {
    yearData: held ?? loaded?.data ?? null,
    loading: year !== null && !held && !isLoaded,
    error: year === null ? "Invalid year key" : hasFailed ? "Failed to load data" : null,
    retry() {
      setLoaded(undefined);
      setAttempt(attempt + 1);
    },
    allYearKeys: getYearKeys(),
  };
}

export type WeekEntry = { yearKey: string; week: number };

export const weekEntryKey = ({ yearKey, week }: WeekEntry) => `${yearKey}:${week}`;

type Weeks = Record<string, WeeklyWeekData>;

/** Single weeks of several years, by `weekEntryKey`. A week that isn't there yet, or can't be had, is absent. */
export function useMultipleWeekData(entries: WeekEntry[]): Weeks {
  const { language } = useTexts();
  const inView = useInView();
  const keys = entries.map(weekEntryKey).join();
  const [weeks, setWeeks] = useState<Weeks>(() => heldWeeks(keys, language));

  useEffect(() => {
    if (!inView) return;
    let superseded = false;
    loadWeeks(keys, language).then((loaded) => superseded || setWeeks(loaded));
    return () => {
      superseded = true;
    };
  }, [keys, language, inView]);

  return weeks;
}

const heldWeeks = (keys: string, language: string): Weeks =>
  present(readKeys(keys).map(({ key, year, week }) => [key, getWeekDataSync(year, week, language)]));

const loadWeeks = async (keys: string, language: string): Promise<Weeks> =>
  present(
    await Promise.all(
      readKeys(keys).map(async ({ key, year, week }) => [key, await fetchWeekData(year, week, language)] as const),
    ),
  );

const present = (weeks: (readonly [key: string, week: WeeklyWeekData | null])[]): Weeks =>
  Object.fromEntries(weeks.flatMap(([key, week]) => (week ? [[key, week]] : [])));

/** Each week once, and only those that the programme can have. */
const readKeys = (keys: string) =>
  [...new Set(keys.split(","))].flatMap((key) => {
    const [yearKey, week] = key.split(":");
    const year = yearOfKey(yearKey);
    return year === null ? [] : [{ key, year, week: Number(week) }];
  });

import type { Query, QueryClient, QueryKey } from "@tanstack/react-query";
import { AppState } from "react-native";
import { getItem, removeItem, setItem } from "@/platform/store";
import { plainAnswer } from "./plain-answer";

const CACHE_KEY = "rq_offline_cache";
const MAX_CACHE_BYTES = 1_500_000;
const MAX_ENTRIES = 50;
const MAX_AGE_MS = 7 * 24 * 60 * 60 * 1000;
const QUIET_MS = 2000;

export type PersistedQueryEntry = {
  queryKey: QueryKey;
  data: unknown;
  /** When the entry was last written: it ages only while the app no longer holds it. */
  timestamp: number;
  /** When the server gave the data. */
  updatedAt?: number;
};

let clearings = 0;

/** Each sign-in and each sign-out clears the server's answers. Tells whether one came in between. */
export const countClearings = () => clearings;

/**
 * Shows the last known server data until the server answers. Never fails. Whatever is restored is asked for again: a
 * change just before the app was closed may be missing from it.
 */
export async function restoreQueryCache(queryClient: QueryClient): Promise<void> {
  const before = clearings;
  const text = await readCache();
  // A sign-out that came in between has cleared this data: it must not return.
  if (!text || clearings !== before) return;

  try {
    for (const { queryKey, data, timestamp, updatedAt } of JSON.parse(text) as PersistedQueryEntry[]) {
      const known = queryClient.getQueryData(queryKey) !== undefined;
      if (known || Date.now() - timestamp > MAX_AGE_MS) continue;
      // Earlier versions kept answers as they came.
      queryClient.setQueryData(queryKey, plainAnswer(data), { updatedAt: updatedAt ?? timestamp });
      queryClient.getQueryCache().find({ queryKey })?.invalidate();
    }
  } catch (error) {
    console.warn("[query-persistence] Failed to restore:", error);
  }
}

async function readCache(): Promise<string | null> {
  try {
    return await getItem(CACHE_KEY);
  } catch (error) {
    console.warn("[query-persistence] Failed to read cache; dropping it:", error);
    await removeItem(CACHE_KEY).catch(() => {});
    return null;
  }
}

/**
 * Keeps a copy of the cache on the device, written when it has been quiet for a while or the user leaves the app, and an
 * answer differs from the written one: a question asked every ten seconds mostly has the same answer. Gives the way to
 * stop.
 */
export function setupQueryPersistence(queryClient: QueryClient): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let written: Map<Query, unknown> | null = null;

  async function persistChanges() {
    // The cache keeps an answer's identity as long as its content is the same.
    const answers = new Map(keptQueries(queryClient).map((query) => [query, query.state.data]));
    const isSame =
      written?.size === answers.size && [...answers].every(([query, data]) => written?.get(query) === data);
    if (!isSame) written = (await persistQueryCache(queryClient)) ? answers : null;
  }

  const unsubscribe = queryClient.getQueryCache().subscribe(() => {
    clearTimeout(timer);
    timer = setTimeout(persistChanges, QUIET_MS);
  });
  const leaving = AppState.addEventListener("change", (state) => {
    if (state === "background") persistChanges();
  });
  return () => {
    clearTimeout(timer);
    unsubscribe();
    leaving.remove();
  };
}

/** Everybody's addresses and places: what the console shows stays on no phone. */
const isOfConsole = ([path]: QueryKey) => Array.isArray(path) && path[0] === "admin";

/** The newest answers first, so that these find room. */
const keptQueries = (queryClient: QueryClient) =>
  queryClient
    .getQueryCache()
    .getAll()
    .filter(({ state }) => state.status === "success" && state.data !== null && state.data !== undefined)
    .filter(({ queryKey }) => !isOfConsole(queryKey))
    .sort((one, other) => other.state.dataUpdatedAt - one.state.dataUpdatedAt)
    .slice(0, MAX_ENTRIES);

/** Never fails, but tells whether it succeeded. */
export async function persistQueryCache(queryClient: QueryClient): Promise<boolean> {
  try {
    const timestamp = Date.now();
    const entries = keptQueries(queryClient).map(({ queryKey, state }) => ({
      queryKey,
      data: state.data,
      timestamp,
      updatedAt: state.dataUpdatedAt,
    }));
    await setItem(CACHE_KEY, JSON.stringify(capPersistedQueries(entries)));
    return true;
  } catch (error) {
    console.warn("[query-persistence] Failed to persist:", error);
    return false;
  }
}

/** The entries whose JSON text stays within the limit: a large one is left out, smaller ones behind it may still fit. */
export function capPersistedQueries(entries: PersistedQueryEntry[], maxBytes = MAX_CACHE_BYTES): PersistedQueryEntry[] {
  let total = "[]".length;
  return entries.filter((entry) => {
    const cost = utf8ByteLength(JSON.stringify(entry)) + ",".length;
    const fits = total + cost <= maxBytes;
    if (fits) total += cost;
    return fits;
  });
}

const utf8ByteLength = (text: string) => new TextEncoder().encode(text).length;

export async function clearPersistedQueryCache(): Promise<void> {
  clearings++;
  try {
    await removeItem(CACHE_KEY);
  } catch (error) {
    console.warn("[query-persistence] Failed to clear:", error);
  }
}

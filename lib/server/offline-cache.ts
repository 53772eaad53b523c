import { DAY_MS } from "@/constants/time";
import { withAbort } from "@/lib/async/abort";
import { readRecord, writeRecord } from "@/lib/store/records";
import { getApiBaseUrl } from "./address";

const PROBE_LIMIT_MS = 3000;

type OfflineCacheEntry = { data: unknown; timestamp: number; ttl: number };

export type CachedFetchResult<T> = {
  data: T | null;
  fromCache: boolean;
  /** Why there is no data: "offline", or what the fetch failed with. */
  error?: string;
};

const keyOf = (key: string) => `offline_cache_${key}` as const;
const readEntry = (key: string) => readRecord<OfflineCacheEntry>(keyOf(key)).catch(() => null);
const isFresh = (entry: OfflineCacheEntry | null) => entry !== null && Date.now() - entry.timestamp <= entry.ttl;
const dataOf = <T>(entry: OfflineCacheEntry | null) => (entry?.data as T | undefined) ?? null;

/** The stored data, fresh or not. */
export const getCached = async <T>(key: string): Promise<T | null> => dataOf<T>(await readEntry(key));
export const isCacheFresh = async (key: string): Promise<boolean> => isFresh(await readEntry(key));

export async function setCache(key: string, data: unknown, ttl = DAY_MS): Promise<void> {
  const entry: OfflineCacheEntry = { data, timestamp: Date.now(), ttl };
  await writeRecord(keyOf(key), entry).catch((error) =>
    console.warn("[offline-cache] Failed to cache:", keyOf(key), error),
  );
}

/**
 * Fresh data from the device, else from the network, else whatever the device still has. What isn't whole counts as none.
 * Never fails.
 */
export async function fetchWithCache<T>(
  key: string,
  fetchData: () => Promise<T>,
  { ttl = DAY_MS, forceRefresh = false, isWhole = (_data: T): boolean => true } = {},
): Promise<CachedFetchResult<T>> {
  const entry = await readEntry(key);
  const kept = dataOf<T>(entry);
  const stored = kept !== null && isWhole(kept) ? kept : null;
  if (!forceRefresh && stored !== null && isFresh(entry)) return { data: stored, fromCache: true };

  let error = "offline";
  if (await isOnline()) {
    try {
      const data = await fetchData();
      if (!isWhole(data)) throw new Error("incomplete");
      await setCache(key, data, ttl);
      return { data, fromCache: false };
    } catch (failure) {
      error = (failure instanceof Error && failure.message) || "fetch_failed";
    }
  }
  return stored === null ? { data: null, fromCache: false, error } : { data: stored, fromCache: true };
}

/** Whether our server can be reached at all: any answer says yes. */
export async function isOnline(): Promise<boolean> {
  try {
    const probe = `${getApiBaseUrl()}/generate_204`;
    await withAbort(PROBE_LIMIT_MS, (signal) => fetch(probe, { method: "HEAD", credentials: "omit", signal }));
    return true;
  } catch {
    return false;
  }
}

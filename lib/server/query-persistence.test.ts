import { type QueryClient, QueryObserver } from "@tanstack/react-query";
import * as store from "@/platform/store";
import { createQueryClient } from "./query-client";
import {
  capPersistedQueries,
  clearPersistedQueryCache,
  type PersistedQueryEntry,
  persistQueryCache,
  restoreQueryCache,
  setupQueryPersistence,
} from "./query-persistence";

const KEY = "rq_offline_cache";
const NOW = Date.UTC(2026, 5, 1, 12);
const WEEK = 604_800_000;

let cache: QueryClient;
const stored = async (): Promise<PersistedQueryEntry[]> => JSON.parse((await store.getItem(KEY)) ?? "[]");
const keep = (...entries: unknown[]) => store.setItem(KEY, JSON.stringify(entries));

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  cache = createQueryClient();
  await store.removeItem(KEY);
});

describe("keeping answers", () => {
  test("takes the newest fifty that hold something", async () => {
    await cache.prefetchQuery({ queryKey: ["failed"], queryFn: () => Promise.reject(new Error()), retry: false });
    cache.setQueryData(["nothing"], null);
    cache.setQueryData([["admin", "users"], { type: "query" }], ["everybody's address"]);
    for (let number = 0; number < 60; number++)
      cache.setQueryData(["answer", number], number, { updatedAt: number + 1 });
    await persistQueryCache(cache);
    expect((await stored()).map(({ data }) => data)).toEqual(Array.from({ length: 50 }, (_, place) => 59 - place));
  });

  test.each([
    ["to the byte", 0, ["é€😀", "big".repeat(20), "last"]],
    ["one byte over: the last one stays out", -1, ["é€😀", "big".repeat(20)]],
    ["no room for the large one: a later one still fits", -80, ["é€😀", "last"]],
  ])("stays within the limit, %s", (_why, room, expected) => {
    const entries = ["é€😀", "big".repeat(20), "last"].map((data) => ({ queryKey: ["q"], data, timestamp: NOW }));
    const whole = "[]".length + entries.reduce((sum, entry) => sum + Buffer.byteLength(JSON.stringify(entry)) + 1, 0);
    expect(capPersistedQueries(entries, whole + room).map(({ data }) => data)).toEqual(expected);
  });

  test("writes once after a burst of changes, and not after it was stopped", async () => {
    const writing = jest.spyOn(store, "setItem");
    const stop = setupQueryPersistence(cache);
    for (const number of [1, 2, 3]) {
      cache.setQueryData(["answer"], number);
      await jest.advanceTimersByTimeAsync(1900);
    }
    expect(writing).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(100);
    expect((await stored()).map(({ data }) => data)).toEqual([3]);

    cache.setQueryData(["answer"], 4);
    stop();
    await jest.advanceTimersByTimeAsync(5000);
    expect(writing).toHaveBeenCalledTimes(1);
    writing.mockRestore();
  });
});

test("the same answer once more isn't written again, but one that couldn't be written is", async () => {
  const writing = jest.spyOn(store, "setItem").mockRejectedValueOnce(new Error("full"));
  const stop = setupQueryPersistence(cache);
  const writes: number[] = [];
  for (const unread of [1, 1, 1, 2]) {
    cache.setQueryData(["chat"], { unread });
    await jest.advanceTimersByTimeAsync(2000);
    writes.push(writing.mock.calls.length);
  }
  expect(writes).toEqual([1, 2, 2, 3]);
  stop();
  writing.mockRestore();
});

describe("restoring answers", () => {
  test("leaves out what is older than a week, and never replaces a fresh answer", async () => {
    await keep(
      { queryKey: ["week"], data: "a week old", timestamp: NOW - WEEK },
      { queryKey: ["older"], data: "older", timestamp: NOW - WEEK - 1 },
      { queryKey: ["known"], data: "old", timestamp: NOW },
    );
    cache.setQueryData(["known"], "fresh");
    await restoreQueryCache(cache);
    expect(["week", "older", "known"].map((key) => cache.getQueryData([key]))).toEqual([
      "a week old",
      undefined,
      "fresh",
    ]);
  });

  test("what an earlier version kept as null is absent, as in a new answer", async () => {
    await keep({ queryKey: ["item"], data: { id: 1, files: null }, timestamp: NOW });
    await restoreQueryCache(cache);
    expect(cache.getQueryData(["item"])).toEqual({ id: 1 });
  });

  test("an answer stays as old as it is, however often it is kept and restored", async () => {
    cache.setQueryData(["answer"], "yesterday's", { updatedAt: NOW - 86_400_000 });
    await persistQueryCache(cache);
    const next = createQueryClient();
    await restoreQueryCache(next);
    expect(next.getQueryState(["answer"])?.dataUpdatedAt).toBe(NOW - 86_400_000);
  });

  test("an answer of a moment ago is shown and asked for again: it may lack the last change", async () => {
    await keep({ queryKey: ["days"], data: "before the change", timestamp: NOW });
    await restoreQueryCache(cache);
    const seen: unknown[] = [];
    const days = new QueryObserver(cache, { queryKey: ["days"], queryFn: async () => "after it" });
    const stop = days.subscribe(({ data }) => seen.push(data));
    await jest.advanceTimersByTimeAsync(10);
    stop();
    expect([seen[0], seen.at(-1)]).toEqual(["before the change", "after it"]);
  });

  test("what was cleared while it was being read doesn't come back", async () => {
    await keep({ queryKey: ["family"], data: "an earlier user's", timestamp: NOW });
    const restoring = restoreQueryCache(cache);
    await clearPersistedQueryCache();
    await restoring;
    expect(cache.getQueryData(["family"])).toBeUndefined();
  });

  test.each([
    ["isn't JSON", "{broken"],
    ["isn't a list", '{"a":1}'],
  ])("a text that %s restores nothing and stays until it is written over", async (_why, text) => {
    await store.setItem(KEY, text);
    await restoreQueryCache(cache);
    expect([cache.getQueryCache().getAll(), await store.getItem(KEY)]).toEqual([[], text]);
  });

  test("a text that can't be read is dropped", async () => {
    await keep({ queryKey: ["answer"], data: 1, timestamp: NOW });
    const reading = jest.spyOn(store, "getItem").mockRejectedValue(new Error("too large"));
    await restoreQueryCache(cache);
    reading.mockRestore();
    expect(await store.getItem(KEY)).toBeNull();
  });
});

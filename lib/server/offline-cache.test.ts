import * as store from "@/platform/store";
import { fetchWithCache, getCached, isCacheFresh, setCache } from "./offline-cache";

const HOUR = 3_600_000;
const probe = jest.fn();
const online = () => probe.mockResolvedValue(new Response("", { status: 500 }));
const offline = () => probe.mockRejectedValue(new TypeError("Network request failed"));
const fetchData = jest.fn();

beforeEach(async () => {
  jest.useFakeTimers();
  global.fetch = probe.mockReset();
  fetchData.mockReset().mockResolvedValue("new");
  online();
  await store.removeItem("offline_cache_weeks");
});

const later = (ms: number) => jest.setSystemTime(Date.now() + ms);
const ask = (options?: Parameters<typeof fetchWithCache>[2]) => fetchWithCache("weeks", fetchData, options);

test("fresh data needs no network, until its time is over", async () => {
  await setCache("weeks", "stored", HOUR);
  later(HOUR);
  expect(await ask()).toEqual({ data: "stored", fromCache: true });
  expect(probe).not.toHaveBeenCalled();
  later(1);
  expect(await ask()).toEqual({ data: "new", fromCache: false });
  expect([await getCached("weeks"), await isCacheFresh("weeks")]).toEqual(["new", true]);
});

test("a user who asks for new data gets it", async () => {
  await setCache("weeks", "stored");
  expect(await ask({ forceRefresh: true })).toEqual({ data: "new", fromCache: false });
});

test("a fresh entry that holds nothing is no answer", async () => {
  await setCache("weeks", null);
  expect((await ask()).data).toBe("new");
});

test.each([
  ["offline", offline, undefined, "offline"],
  ["the fetch fails", online, new Error("Server is down"), "Server is down"],
  ["the fetch fails without a word", online, new Error(), "fetch_failed"],
])("when %s, old data is better than none", async (_why, network, failure, error) => {
  network();
  if (failure) fetchData.mockRejectedValue(failure);
  expect(await ask()).toEqual({ data: null, fromCache: false, error });
  await setCache("weeks", "stored", HOUR);
  later(100 * HOUR);
  expect(await ask()).toEqual({ data: "stored", fromCache: true });
});

test("a network that says nothing for three seconds counts as none", async () => {
  probe.mockImplementation(
    (_address, { signal }) => new Promise((_, reject) => signal.addEventListener("abort", reject)),
  );
  const asked = ask();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await asked).toMatchObject({ error: "offline" });
});

test("a store that fails costs the copy, not the data", async () => {
  const broken = [
    jest.spyOn(store, "getItem").mockRejectedValue(new Error("locked")),
    jest.spyOn(store, "setItem").mockRejectedValue(new Error("full")),
  ];
  expect(await ask()).toEqual({ data: "new", fromCache: false });
  for (const spy of broken) spy.mockRestore();
});

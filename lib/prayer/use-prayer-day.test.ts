import { act, renderHook } from "@testing-library/react-native";
import { setItem } from "@/platform/store";
import { AMSTERDAM } from "@/tests/entries";
import { PRAYER_METHOD_KEY } from "./methods";
import { PRAYER_LOCATION_KEY } from "./place";
import { usePrayerDay } from "./use-prayer-day";

beforeEach(async () => {
  // Half a minute before maghrib, at 18:43 on the clocks of Amsterdam.
  jest.useFakeTimers({ now: new Date("2025-03-14T17:42:30Z") });
  await setItem(PRAYER_LOCATION_KEY, JSON.stringify(AMSTERDAM));
});
afterEach(() => jest.useRealTimers());

test("at the minute of a prayer the next one is awaited, from the same times", async () => {
  const { result } = renderHook(usePrayerDay);
  await act(async () => {});
  const { times, next, hijri } = result.current;
  expect([next, hijri.day]).toEqual(["maghrib", 14]);

  act(() => jest.advanceTimersByTime(30_000));
  expect([result.current.next, result.current.hijri.day]).toEqual(["isha", 15]);
  expect(result.current.times).toBe(times);
});

test("what is changed on another screen counts at once, and what can't be read doesn't", async () => {
  const { result } = renderHook(usePrayerDay);
  await act(async () => {});
  await act(async () => {
    await setItem(PRAYER_METHOD_KEY, "mwl");
    await setItem(PRAYER_LOCATION_KEY, "{broken");
  });

  expect(result.current.method.id).toBe("mwl");
  expect(result.current.place?.city).toBe("Amsterdam");
});

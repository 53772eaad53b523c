import { act, renderHook, waitFor } from "@testing-library/react-native";
import { addDays } from "@/lib/calendar/dates";
import { isoDateInTimezone } from "@/lib/calendar/zones";
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { removeItem, setItem } from "@/platform/store";
import { useWeather } from "./use-weather";

const UTRECHT = { country: "Nederland", city: "Utrecht", lat: 52.0907, lng: 5.1214, tz: "Europe/Amsterdam" };

const service = jest.spyOn(globalThis, "fetch");

function online() {
  const today = isoDateInTimezone(new Date(), UTRECHT.tz);
  const days = Array.from({ length: 14 }, (_, day) => addDays(today, day - 7));
  const warmth = days.map((_, day) => day);
  service.mockImplementation(async () =>
    Response.json({
      current: { temperature_2m: 21, weather_code: 1 },
      daily: { time: days, temperature_2m_max: warmth, temperature_2m_min: warmth, weather_code: warmth },
    }),
  );
}

const offline = () => service.mockRejectedValue(new TypeError("Network request failed"));

async function openScreen() {
  const { result, unmount } = renderHook(useWeather);
  await waitFor(() => expect(result.current.state).not.toBe("loading"));
  await act(async () => {});
  return { result, unmount };
}

beforeEach(() => setItem(PRAYER_LOCATION_KEY, JSON.stringify(UTRECHT)));

test("a failed forecast isn't a missing place, and can be tried again", async () => {
  offline();
  const { result } = await openScreen();
  expect(result.current).toMatchObject({ state: "failed", placeName: "Utrecht، Nederland" });

  online();
  await act(async () => result.current.retry());
  await waitFor(() => expect(result.current.report?.temp).toBe(21));
});

test("without a network the last forecast for this place is shown, and says so", async () => {
  online();
  (await openScreen()).unmount();

  offline();
  const { result, unmount } = await openScreen();
  expect(result.current).toMatchObject({ state: "ready", report: { temp: 21 }, keptSince: expect.any(Date) });
  unmount();

  await setItem(PRAYER_LOCATION_KEY, JSON.stringify({ ...UTRECHT, city: "Mekka", lat: 21.3891 }));
  expect((await openScreen()).result.current.state).toBe("failed");
});

test("a place without coordinates keeps its name", async () => {
  await setItem(PRAYER_LOCATION_KEY, JSON.stringify({ city: "Utrecht" }));
  expect((await openScreen()).result.current).toMatchObject({ state: "no-place", placeName: "Utrecht" });
  await removeItem(PRAYER_LOCATION_KEY);
  expect((await openScreen()).result.current).toMatchObject({ state: "no-place", placeName: "" });
});

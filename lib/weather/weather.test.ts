import { addDays } from "@/lib/calendar/dates";
import { fetchWeather, reportOn, type WeatherReport } from "./forecast";
import { weatherLabel } from "./kinds";
import { weatherReflection } from "./reflections";

const days = Array.from({ length: 14 }, (_, day) => addDays("2025-03-01", day));

const reply = {
  current: { temperature_2m: -2.5, weather_code: 3 },
  daily: {
    time: days,
    temperature_2m_max: days.map((_, day) => day + 0.5),
    temperature_2m_min: days.map(() => null),
    weather_code: days.map((_, day) => day),
  },
};

const answer = (body: unknown, status = 200) =>
  jest.spyOn(globalThis, "fetch").mockResolvedValue(new Response(JSON.stringify(body), { status }));

describe("the forecast", () => {
  test("rounds halves up and takes the eighth day for today", async () => {
    const service = answer(reply);
    const report = await fetchWeather(52.3676, 4.9041);
    expect(report).toMatchObject({ temp: -2, code: 3, todayMax: 8, todayMin: 0 });
    expect(report!.daily).toHaveLength(14);
    expect(String(service.mock.calls[0][0])).toMatch(
      /\/v1\/forecast\?latitude=52\.3676&longitude=4\.9041&current=temperature_2m,weather_code&.*timezone=auto$/,
    );
  });

  test("takes the present weather from today when the service leaves it out", async () => {
    answer({ daily: reply.daily });
    expect(await fetchWeather(0, 0)).toMatchObject({ temp: 8, code: 7 });
  });

  test("has no days when the service names none", async () => {
    answer({ current: { temperature_2m: 12 } });
    expect(await fetchWeather(0, 0)).toEqual({ temp: 12, code: 0, todayMax: 0, todayMin: 0, daily: [] });
  });

  test.each([
    ["a refusal", { reason: "too many requests" }, 429],
    ["days without temperatures", { daily: { time: days } }, 200],
  ])("is none after %s", async (_why, body, status) => {
    answer(body, status);
    expect(await fetchWeather(0, 0)).toBeNull();
  });

  test("is none without a network", async () => {
    jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Network request failed"));
    expect(await fetchWeather(0, 0)).toBeNull();
  });

  test("moves on with the days when it was kept, until its last day has passed", async () => {
    answer(reply);
    const report = (await fetchWeather(0, 0)) as WeatherReport;
    expect(reportOn(report, "2025-03-08")).toBe(report);
    const later = reportOn(report, "2025-03-10")!;
    expect(later).toMatchObject({ temp: 10, code: 9, todayMax: 10 });
    expect(later.daily[7].date).toBe("2025-03-10");
    expect(reportOn(report, "2025-03-14")!.daily).toHaveLength(8);
    expect(reportOn(report, "2025-03-15")).toBeNull();
  });
});

test.each([
  [0, "Clear"],
  [3, "Cloudy"],
  [48, "Fog"],
  [49, "Rain"],
  [68, "Snow"],
  [78, "Clear"],
  [82, "Rain"],
  [86, "Snow"],
  [87, "Clear"],
  [95, "Thunderstorm"],
])("code %i is called %s", (code, label) => {
  expect(weatherLabel(code, "en").label).toBe(label);
});

test.each([
  ["heat on a clear day", 0, 33, "In the heat"],
  ["cold under clouds", 3, 3, "In the cold"],
  ["rain before cold", 61, 1, "Rain is a mercy"],
  ["thunder before heat", 95, 40, "At thunder"],
  ["fog on a mild day as the sky", 45, 20, "In the sky"],
])("the reflection takes %s", (_why, code, max, note) => {
  expect(weatherReflection(code, max, "en").note).toContain(note);
});

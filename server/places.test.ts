import { startServer, stopServers, type TestServer } from "./testing";

let server: TestServer;
beforeEach(async () => {
  server = await startServer({ now: () => new Date("2026-07-01T22:30:00Z") });
});
afterEach(stopServers);

test("the forecast has a week back and a week ahead of the place's own today", async () => {
  const query =
    "current=temperature_2m,weather_code&daily=temperature_2m_max,temperature_2m_min,weather_code&past_days=7&forecast_days=7&timezone=auto";
  const ask = async (latitude: number, longitude: number) => {
    const answer = await fetch(`${server.address}/v1/forecast?latitude=${latitude}&longitude=${longitude}&${query}`);
    return answer.json();
  };
  const amsterdam = await ask(52.37, 4.9);
  expect(amsterdam.daily.time).toHaveLength(14);
  expect([amsterdam.daily.time[0], amsterdam.daily.time[7]]).toEqual(["2026-06-25", "2026-07-02"]);
  expect(amsterdam.daily.temperature_2m_max[7]).toBeGreaterThan(amsterdam.daily.temperature_2m_min[7]);
  expect((await ask(51.5, -0.13)).daily.time[7]).toBe("2026-07-01");
  expect(await ask(100, 0)).toMatchObject({ error: expect.stringMatching(/^latitude: /) });
});

test("mosques lie within the radius, nearest first; a searched city wins over the point", async () => {
  const client = await server.clientFor(null);
  const near = await client.mosques.nearby.query({ lat: 52.09, lon: 5.12, limit: 20, radius_m: 5000 });
  const distances = near.map(({ distance_m }) => distance_m!);
  expect(distances.length).toBeGreaterThan(3);
  expect(distances).toEqual([...distances].sort((one, other) => one - other));
  expect(Math.max(...distances)).toBeLessThanOrEqual(5000);

  const search = { lat: 52.09, lon: 5.12, limit: 100, radius_m: 50_000 } as const;
  const found = await client.mosques.nearby.query({ ...search, city: "Rabat" });
  expect(new Set(found.map(({ city }) => city))).toEqual(new Set(["Rabat"]));
  expect(await client.mosques.nearby.query({ ...search, city: "Nowhere" })).toEqual([]);
  expect(await client.mosques.nearby.query({ ...search, lat: 0, lon: 0 })).toEqual([]);
});

import { minutesOfClock } from "@/lib/calendar/dates";
import { findCalcMethod } from "./methods";
import { minutesFromMidnight } from "./next-prayer";
import { calculatePrayerTimes, formatTime, PRAYER_KEYS } from "./times";

type Place = [latitude: number, longitude: number, timeZone: string];

const PLACES = {
  reykjavik: [64.1466, -21.9426, "Atlantic/Reykjavik"],
  tromso: [69.6492, 18.9553, "Europe/Oslo"],
  kirkenes: [69.7269, 30.0456, "Europe/Oslo"],
  london: [51.5074, -0.1278, "Europe/London"],
  amsterdam: [52.3676, 4.9041, "Europe/Amsterdam"],
  istanbul: [41.0082, 28.9784, "Europe/Istanbul"],
  casablanca: [33.5731, -7.5898, "Africa/Casablanca"],
  cairo: [30.0444, 31.2357, "Africa/Cairo"],
  mekka: [21.3891, 39.8579, "Asia/Riyadh"],
  mogadishu: [2.0469, 45.3182, "Africa/Mogadishu"],
  jakarta: [-6.2088, 106.8456, "Asia/Jakarta"],
  makassar: [-5.1477, 119.4327, "Asia/Makassar"],
  sydney: [-33.8688, 151.2093, "Australia/Sydney"],
} satisfies Record<string, Place>;

type PlaceName = keyof typeof PLACES;

/** The hour is the phone's. */
const timesOf = (place: PlaceName, day: string, method: string, hour = 12) => {
  const [year, month, date] = day.split("-").map(Number);
  const [latitude, longitude, timeZone] = PLACES[place];
  return calculatePrayerTimes(
    new Date(year, month - 1, date, hour, 30),
    latitude,
    longitude,
    findCalcMethod(method)!,
    timeZone,
  );
};

// Worked out with a precise ephemeris, apart from this engine.
test.each<[PlaceName, string, string, string]>([
  ["reykjavik", "2025-03-20", "mwl", "04:36 07:28 13:35 16:35 19:44 22:26"],
  ["reykjavik", "2025-12-21", "mwl", "07:54 11:22 13:26 13:47 15:30 18:48"],
  ["london", "2025-06-21", "uoif", "02:41 04:43 13:02 17:25 21:22 23:24"],
  ["london", "2025-12-21", "mwl", "06:00 08:04 11:59 13:38 15:54 17:51"],
  ["amsterdam", "2025-06-21", "uoif", "03:06 05:18 13:42 18:07 22:06 00:18"],
  ["amsterdam", "2025-12-01", "hanafi", "06:24 08:28 12:29 14:43 16:31 18:28"],
  ["amsterdam", "2025-10-26", "mwl", "05:31 07:26 12:24 14:52 17:22 19:10"],
  ["istanbul", "2025-09-22", "diyanet", "05:19 06:52 12:57 16:22 19:01 20:28"],
  ["casablanca", "2025-03-15", "morocco", "05:13 06:41 12:39 16:04 18:38 19:56"],
  ["casablanca", "2025-06-21", "morocco", "04:30 06:21 13:32 17:16 20:44 22:21"],
  ["cairo", "2025-06-21", "egypt", "04:08 05:54 12:57 16:32 19:59 21:33"],
  ["cairo", "2025-12-21", "egypt", "05:14 06:47 11:53 14:41 17:00 18:23"],
  ["mekka", "2025-06-21", "makkah", "04:11 05:39 12:22 15:42 19:05 20:35"],
  ["mogadishu", "2025-06-21", "mwl", "04:38 05:53 12:01 15:27 18:08 19:19"],
  ["jakarta", "2025-06-21", "singapore", "04:38 06:02 11:54 15:16 17:47 19:02"],
  ["makassar", "2025-12-21", "singapore", "04:22 05:48 12:00 15:28 18:13 19:29"],
  // The clocks there go forward in the night that follows, when it is still day in New York.
  ["sydney", "2025-10-04", "mwl", "04:04 05:28 11:44 15:17 18:00 19:20"],
])("%s on %s by %s is right to two minutes", (place, day, method, expected) => {
  const times = timesOf(place, day, method);
  const wrong = expected.split(" ").filter((time, index) => {
    return Math.abs(minutesOfClock(time) - minutesOfClock(times[PRAYER_KEYS[index]])) > 2;
  });
  expect(wrong).toEqual([]);
});

test("in a white night dawn and dusk meet in its middle, without a leap on the way there", () => {
  expect(timesOf("amsterdam", "2025-06-21", "mwl")).toMatchObject({ fajr: "01:42", isha: "01:42" });
  expect(timesOf("amsterdam", "2025-05-17", "mwl").fajr).toBe("02:00");
  expect(timesOf("amsterdam", "2025-05-18", "mwl").fajr).toBe("01:37");
});

test.each(["2025-03-30", "2025-10-26"])("on %s the clocks change, whatever the hour of asking", (day) => {
  expect(timesOf("amsterdam", day, "uoif", 0)).toEqual(timesOf("amsterdam", day, "uoif", 23));
});

test.each<PlaceName>(["amsterdam", "reykjavik", "tromso", "kirkenes"])("the day keeps its order in %s", (place) => {
  for (let day = 1; day <= 365; day++) {
    const minutes = minutesFromMidnight(timesOf(place, `2025-1-${day}`, "mwl"));
    const inOrder = PRAYER_KEYS.map((key) => minutes[key]);
    expect(inOrder).toEqual([...inOrder].sort((a, b) => a - b));
    expect(minutes.isha - minutes.fajr).toBeLessThanOrEqual(1440);
  }
});

test.each([
  [12.9999, "13:00"],
  [23.9999, "00:00"],
  [25.3, "01:18"],
  [-0.25, "23:45"],
])("%d hours read %s", (hours, expected) => {
  expect(formatTime(hours)).toBe(expected);
});

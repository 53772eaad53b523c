/*
 * Matches start times against a fixed set of prayer times, and reads stored preferences back
 * through their limits. The first table lays a few changes over the standard preferences and
 * compares the outcome of detectPrayerConflict as one short text. The last one writes raw values
 * to the store and loads them again through prayerConflictPrefs.
 */
import { setItem } from "@/platform/store";
import { DEFAULT_PRAYER_CONFLICT_PREFS, detectPrayerConflict, prayerConflictPrefs } from "./prayer-conflicts";

/**
 * Asr and maghrib lie 20 minutes apart, less than the standard daily window of 30. So 17:45 falls
 * within both, 25 minutes after the one and 5 after the other.
 */
const TIMES = { fajr: "05:10", sunrise: "07:00", dhuhr: "13:30", asr: "17:20", maghrib: "17:40", isha: "23:50" };
const THURSDAY = "2026-03-05";
const FRIDAY = "2026-03-06";
const SATURDAY = "2026-03-07";

// A window holds its first minute but not its end: 90 minutes from 13:30 run up to 14:59, and
// 15:00 is free.
test.each([
  [FRIDAY, "13:30", {}, "jumuah dhuhr"],
  [FRIDAY, "14:59", {}, "jumuah dhuhr"],
  [FRIDAY, "15:00", {}, "none"],
  [FRIDAY, "13:45", { enabled: false }, "jumuah dhuhr"],
  [FRIDAY, "13:45", { blockJumuah: false }, "daily dhuhr"],
  [FRIDAY, "14:15", { blockJumuah: false }, "none"],
  [SATURDAY, "13:45", { enabled: false }, "none"],
  [THURSDAY, "13:29", {}, "none"],
  [THURSDAY, "13:30", {}, "daily dhuhr"],
  [THURSDAY, "13:59", {}, "daily dhuhr"],
  [THURSDAY, "14:00", {}, "none"],
  // Where two prayers hold it, the earlier one counts; nothing reaches past midnight.
  [THURSDAY, "17:45", {}, "daily asr"],
  [THURSDAY, "23:55", {}, "daily isha"],
  [THURSDAY, "00:10", {}, "none"],
  [THURSDAY, "07:05", {}, "none"],
])("on %s at %s with %j: %s", (day, clock, changes, expected) => {
  const [hour, minute] = clock.split(":").map(Number);
  const conflict = detectPrayerConflict(day, hour, minute, TIMES, { ...DEFAULT_PRAYER_CONFLICT_PREFS, ...changes });
  // Joins kind and prayer, so a conflict reads "daily asr" and one without a prayer just "none".
  expect(Object.values(conflict).join(" ")).toBe(expected);
});

test("a time that doesn't read holds nothing", () => {
  const times = { ...TIMES, dhuhr: "" };
  expect(detectPrayerConflict(FRIDAY, 13, 30, times, DEFAULT_PRAYER_CONFLICT_PREFS)).toEqual({ kind: "none" });
});

// Numbers are rounded before they are limited, so 12.5 becomes 13. Null counts as 0 and is lifted
// to 1, while "soon" and an object fall back to the standard length. The switches take nothing but
// a real true.
test.each([
  [
    { dailyWindowMinutes: 500, jumuahWindowMinutes: 500 },
    { dailyWindowMinutes: 120, jumuahWindowMinutes: 240 },
  ],
  [
    { dailyWindowMinutes: 0, jumuahWindowMinutes: null },
    { dailyWindowMinutes: 1, jumuahWindowMinutes: 1 },
  ],
  [
    { dailyWindowMinutes: 12.5, jumuahWindowMinutes: "45" },
    { dailyWindowMinutes: 13, jumuahWindowMinutes: 45 },
  ],
  [{ dailyWindowMinutes: "soon", jumuahWindowMinutes: {} }, {}],
  [
    { enabled: "true", blockJumuah: 1 },
    { enabled: false, blockJumuah: false },
  ],
  ["damaged", {}],
])("stored preferences %j are completed and held within their limits", async (stored, expected) => {
  await setItem(prayerConflictPrefs.key, JSON.stringify(stored));
  expect(await prayerConflictPrefs.load()).toEqual({ ...DEFAULT_PRAYER_CONFLICT_PREFS, ...expected });
});

/*
 * Runs locatePrayerPlace on a mocked phone and reads back what it stored. The setup before each
 * test lets every step succeed, and a test then makes one step fail, so the outcome can be laid to
 * that step.
 */
import { writeRecord } from "@/lib/store/records";
import * as permissions from "@/platform/permissions";
import * as position from "@/platform/position";
import { locatePrayerPlace } from "./locate-place";
import { loadPrayerLocation, PRAYER_LOCATION_KEY, type PrayerLocation } from "./place";

const PARIS = { lat: 48.85, lng: 2.35 };
const VERSAILLES: PrayerLocation = { country: "Frankrijk", city: "Versailles", lat: 48.8, lng: 2.13 };
const AMSTERDAM: PrayerLocation = { country: "Nederland", city: "Amsterdam", lat: 52.37, lng: 4.9 };

beforeEach(() => {
  // Undoes what the former test overrode before the working answers are set again.
  jest.restoreAllMocks();
  jest.spyOn(position, "isLocationOn").mockResolvedValue(true);
  jest.spyOn(permissions, "requestPermission").mockResolvedValue("granted");
  jest.spyOn(position, "getLastPosition").mockResolvedValue(null);
  jest.spyOn(position, "getCurrentPosition").mockResolvedValue(PARIS);
  jest.spyOn(position, "namePlace").mockResolvedValue({ country: "France", city: "Paris" });
});

test("keeps the place where the phone is, measured again coarsely when precisely fails", async () => {
  // Fails once only: the second attempt gets PARIS from the setup.
  jest.spyOn(position, "getCurrentPosition").mockRejectedValueOnce(new Error("no satellites"));
  expect(await locatePrayerPlace()).toBeNull();
  const place = { country: "France", city: "Paris", ...PARIS, tz: expect.any(String) };
  expect(await loadPrayerLocation()).toEqual(place);
});

// Versailles lies under 20 km from the measured position and lends it its names; Amsterdam,
// hundreds of kilometres away, doesn't. Either way the new coordinates are stored.
test.each([
  ["the names that were known there", VERSAILLES, { country: "Frankrijk", city: "Versailles" }],
  ["its coordinates, not the name of a city far away", AMSTERDAM, { country: "", city: "48.85, 2.35" }],
])("a place that the phone can't name has %s", async (_what, known, names) => {
  jest.spyOn(position, "namePlace").mockRejectedValue(new Error("offline"));
  await writeRecord(PRAYER_LOCATION_KEY, known);
  // A missing name is no failure: null still means that the place was stored.
  expect(await locatePrayerPlace()).toBeNull();
  expect(await loadPrayerLocation()).toMatchObject({ ...PARIS, ...names });
});

// The overrides are functions because the table is built before any test runs; set there directly,
// they would be undone by beforeEach. The last one rejects every call, so the coarser attempt
// fails as well.
test.each([
  ["off", () => jest.spyOn(position, "isLocationOn").mockResolvedValue(false)],
  ["refused", () => jest.spyOn(permissions, "requestPermission").mockResolvedValue("denied")],
  ["unknown", () => jest.spyOn(position, "getCurrentPosition").mockRejectedValue(new Error("no position"))],
])("says that the location is %s and leaves the chosen place alone", async (failure, happen) => {
  const before = await loadPrayerLocation();
  happen();
  expect(await locatePrayerPlace()).toBe(failure);
  expect(await loadPrayerLocation()).toEqual(before);
});

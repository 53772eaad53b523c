import { setItem } from "@/platform/store";
import { AMSTERDAM } from "@/tests/entries";
import { loadPrayerLocation, PRAYER_LOCATION_KEY } from "./place";
import { correctPlaceZone } from "./place-zone";

const MAKKAH = { country: "السعودية", city: "مكة", lat: 21.42, lng: 39.83, tz: "Europe/Amsterdam" };

afterEach(() => jest.restoreAllMocks());

test.each([
  ["takes the phone's once that has changed its clock", MAKKAH, "Asia/Riyadh", "Asia/Riyadh"],
  ["is known by its clock, whatever the phone calls it", MAKKAH, "Asia/Kuwait", "Asia/Kuwait"],
  ["stays while the phone still goes by the clock at home", MAKKAH, "Europe/Amsterdam", "Europe/Amsterdam"],
  ["stays while the phone is elsewhere", MAKKAH, "Europe/London", "Europe/Amsterdam"],
  ["of a place at home stays during a journey", AMSTERDAM, "Asia/Riyadh", "Europe/Amsterdam"],
])("the time zone of a place %s", async (_what, place, timeZone, expected) => {
  await setItem(PRAYER_LOCATION_KEY, JSON.stringify(place));
  jest
    .spyOn(Intl.DateTimeFormat.prototype, "resolvedOptions")
    .mockReturnValue({ timeZone } as Intl.ResolvedDateTimeFormatOptions);
  await correctPlaceZone();
  expect(await loadPrayerLocation()).toEqual({ ...place, tz: expected });
});

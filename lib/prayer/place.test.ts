import { getCityAR, getCountryAR } from "@/data/places";
import { findCity } from "@/lib/location/places";
import { removeItem, setItem } from "@/platform/store";
import { CALC_METHODS, loadCalcMethod, PRAYER_METHOD_KEY } from "./methods";
import { loadPrayerLocation, PRAYER_LOCATION_KEY, parsePrayerLocation, placeOfCity } from "./place";

test("a chosen city is found again, with a zone of its own where its clocks differ", async () => {
  const makassar = placeOfCity(findCity("Makassar")!);
  expect(makassar.tz).toBe("Asia/Makassar");
  expect(placeOfCity(findCity("Jakarta")!).tz).toBe("Asia/Jakarta");

  expect(await loadPrayerLocation()).toBeNull();
  await setItem(PRAYER_LOCATION_KEY, JSON.stringify(makassar));
  expect(await loadPrayerLocation()).toEqual(makassar);
});

test.each([
  ["a broken text", "{"],
  ["no record", "null"],
  ["no coordinates", '{"city":"Amsterdam","country":"Nederland"}'],
  ["coordinates that are no numbers", '{"lat":"52","lng":"5"}'],
])("%s is no place to compute times for", (_what, text) => {
  expect(parsePrayerLocation(text)).toBeNull();
});

test("a place without names or zone still has its times", () => {
  expect(parsePrayerLocation('{"lat":0,"lng":5}')).toEqual({ country: "", city: "", lat: 0, lng: 5, tz: undefined });
});

test.each([
  ["mwl", "mwl"],
  ["MWL", "uoif"],
  ["gone", "uoif"],
  [null, "uoif"],
])("the stored method %s means %s", async (stored, expected) => {
  await (stored ? setItem(PRAYER_METHOD_KEY, stored) : removeItem(PRAYER_METHOD_KEY));
  expect((await loadCalcMethod()).id).toBe(expected);
  expect(CALC_METHODS).toHaveLength(16);
});

test("names are given in Arabic where the table has them, and else left alone", () => {
  expect([getCityAR("Eindhoven"), getCountryAR("Nederland")]).toEqual(["آيندهوفن", "هولندا"]);
  expect([getCityAR("constructor"), getCountryAR("The Netherlands")]).toEqual(["constructor", "The Netherlands"]);
});

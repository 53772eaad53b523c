/*
 * Checks what the mosque screens show: the filtered list, the answers remembered without a server,
 * the texts and links, and the suggested cities. Those suggestions come from the location folder's
 * function, not from its namesake beside this test.
 */
import { suggestCities } from "@/lib/location/places";
import { openedLinks } from "@/platform/links.web";
import { openNavigation } from "./links";
import { formatDistance, type Mosque, mosqueName, rememberedMosques, shownMosques, websiteLink } from "./mosques";

const mosque = (name: string, distance_m: number, more: Partial<Mosque> = {}): Mosque => ({
  name,
  distance_m,
  lat: 52.37,
  lon: 4.9,
  ...more,
});

describe("the shown list", () => {
  const list = [mosque("Al-Fath", 900), mosque("An-Nour", 300, { city: "Utrecht" }), mosque("Ar-Rahman", 500)];

  // The blank filter counts as none, and the unchanged first entry proves that a copy was sorted.
  test("begins with the nearest and leaves the server's answer as it was", () => {
    expect(shownMosques(list, " ").map(({ name }) => name)).toEqual(["An-Nour", "Ar-Rahman", "Al-Fath"]);
    expect(list[0].name).toBe("Al-Fath");
  });

  test.each([
    ["a name in any case", "AL-fath ", ["Al-Fath"]],
    ["a city", "utr", ["An-Nour"]],
    ["nothing", "xyz", []],
  ])("filters by %s", (_what, filter, names) => {
    expect(shownMosques(list, filter).map(({ name }) => name)).toEqual(names);
  });
});

test("without the server, known mosques are measured anew from where the user is now", () => {
  const near = mosque("Near", 9000, { lat: 52.38 });
  const far = mosque("Far", 10, { lat: 53, city: "Groningen" });
  const search = { lat: 52.37, lon: 4.9, limit: 20, radius_m: 5000 } as const;
  // Near lies 0.01 degree to the north, about 1112 metres, so its old 9000 gives way to 11
  // hundreds. Far is some 70 kilometres off and drops out, although its old distance of 10 would
  // have passed.
  const found = rememberedMosques([[near, far], [near]], search);
  expect(found.map(({ name, distance_m }) => [name, Math.round(distance_m! / 100)])).toEqual([["Near", 11]]);
  // A search by city measures nothing: Far comes back with the distance it had.
  expect(rememberedMosques([[near, far]], { ...search, city: "groningen" })).toEqual([far]);
});

test("a distance is rounded, never cut off", () => {
  // The unit is chosen before rounding, so 999.6 stays in metres and becomes "1000 m".
  const distances = [849.5, 999.6, 1000, 1250].map((metres) => formatDistance(metres, "en"));
  expect(distances).toEqual(["850 m", "1000 m", "1.0 km", "1.3 km"]);
});

test("a mosque goes by its Arabic name, and is never nameless", () => {
  const names = [{ name_ar: "مسجد النور" }, { name: "", name_en: "Nour Mosque" }, { name: undefined }];
  expect(names.map((name) => mosqueName(mosque("An-Nour", 0, name)))).toEqual(["مسجد النور", "Nour Mosque", "Moskee"]);
});

// Whatever doesn't begin with "http" gets the prefix, so the last one becomes an https address
// instead of a script.
test("a website opens safely whatever was recorded", () => {
  expect(["http://nour.nl", "nour.nl", "javascript:alert(1)"].map(websiteLink)).toEqual([
    "http://nour.nl",
    "https://nour.nl",
    "https://javascript:alert(1)",
  ]);
});

test("a phone without a navigation app shows the route on a map", async () => {
  await openNavigation(52.37, -4.9);
  expect(openedLinks.at(-1)).toMatch(/\/maps\/dir\/\?api=1&destination=52.37,-4.9&travelmode=driving$/);
});

// Blank text has to be caught before the matching, since every name contains the empty string.
test.each([
  ["a country names its cities, ten at most", "ned", 10, "Amsterdam"],
  ["an Arabic name", "أمستردام", 1, "Amsterdam"],
  ["nothing typed yet", "  ", 0, undefined],
])("suggested cities: %s", (_why, typed, count, first) => {
  const cities = suggestCities(typed);
  expect([cities.length, cities[0]?.name]).toEqual([count, first]);
});

import { canListCities, chooseCountry, cityEntry, placeOf, typeCountry } from "@/lib/onboarding/place";

describe("how the city is asked", () => {
  test.each([
    ["there is no country yet", placeOf({ country: "", city: "" }), "none", false],
    ["the country is on the list", placeOf({ country: "Nederland", city: "Utrecht" }), "list", false],
    ["the city is missing from its country's list", placeOf({ country: "Nederland", city: "Urk" }), "text", true],
    ["the country is missing from the list", placeOf({ country: "Suriname", city: "Paramaribo" }), "text", false],
    ["another country is about to be typed", typeCountry(), "none", false],
    ["a listed country was typed by hand", { ...typeCountry(), country: "Nederland" }, "list", false],
    ["the typed country is a name inside every object", { ...typeCountry(), country: "constructor" }, "text", false],
  ])("%s", (_when, place, entry, hasWayBack) => {
    expect([cityEntry(place), canListCities(place)]).toEqual([entry, hasWayBack]);
  });
});

test("another country empties the city, the same one keeps it", () => {
  const home = placeOf({ country: "Nederland", city: "Urk" });
  expect(chooseCountry(home, "Nederland")).toEqual(home);
  expect(chooseCountry(home, "Marokko")).toEqual(placeOf({ country: "Marokko", city: "" }));
});

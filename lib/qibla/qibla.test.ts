/*
 * Checks the arithmetic of the qibla screen with plain numbers: bearings from known places, their
 * names and notation, headings from sensor values, and the angle of the dial.
 */
import { calculateQiblaAngle, formatBearing, getCardinalDirection } from "./bearing";
import { headingOfField, headingOfReading, turnTowards } from "./heading";

test.each([
  ["Amsterdam", 52.3676, 4.9041, 125.6, "Southeast"],
  ["Jakarta, where it points back to the west", -6.2088, 106.8456, 295.2, "Northwest"],
  ["Cape Town, south of the equator", -33.9249, 18.4241, 23.4, "Northeast"],
  ["New York, over the north rather than along the map", 40.7128, -74.006, 58.5, "Northeast"],
])("the qibla of %s", (_place, lat, lng, degrees, point) => {
  const bearing = calculateQiblaAngle(lat, lng);
  expect(bearing).toBeCloseTo(degrees, 1);
  expect(getCardinalDirection(bearing, "en")).toBe(point);
});

// 22.5 / 45 is 0.5, which rounds up to point 1; 337.5 gives 8, which wraps to point 0.
test("a bearing halfway between two points belongs to the next one, and the last to north", () => {
  expect([22.4, 22.5, 337.5].map((bearing) => getCardinalDirection(bearing, "nl"))).toEqual([
    "Noord",
    "Noordoost",
    "Noord",
  ]);
  // 3599.6 tenths round to 3600, a full turn, and wrap to 0.
  expect(formatBearing(359.96)).toBe("0.0°");
});

// For east, the angle of (-30, 0) is 180°, and 90 less gives 90.
test.each([
  ["north", 0, 30, 0],
  ["east: north lies to the left", -30, 0, 90],
  ["south", 0, -30, 180],
  ["west: north lies to the right", 30, 0, 270],
  ["nowhere without a field", Number.NaN, 1, null],
])("the bare magnetometer of a phone that points %s", (_direction, x, y, heading) => {
  expect(headingOfField({ x, y })).toBe(heading);
});

test.each([
  ["true north goes before magnetic north", 10, 12, 10],
  ["a phone that doesn't know where it is has magnetic north only", -1, 12, 12],
  ["no reading yet", -1, -1, null],
])("%s", (_why, trueHeading, magHeading, heading) => {
  expect(headingOfReading({ trueHeading, magHeading })).toBe(heading);
});

// The result may leave 0 to 360: from 350 to 10 is 20 onwards, hence 370 and not 10, which would
// spin the dial back.
test.each([
  ["over north, clockwise", 350, 10, 370],
  ["over north, back", 10, 350, -10],
  ["after two full turns", 715, 0, 720],
  ["after two full turns back", -715, 355, -725],
])("the dial turns the short way %s", (_why, angle, heading, expected) => {
  expect(turnTowards(angle, heading)).toBe(expected);
});

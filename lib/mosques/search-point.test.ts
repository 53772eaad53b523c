/*
 * Takes findSearchPoint through its outcomes: the phone's position, the stored place to pray by,
 * or the reason why there is neither. Each case sets the permission, the last known position and
 * the stored place.
 */
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { writeRecord } from "@/lib/store/records";
import { answerPermission } from "@/platform/permissions.web";
import * as position from "@/platform/position";
import { removeItem } from "@/platform/store";
import { findSearchPoint } from "./search-point";

const HERE = { lat: 52.1, lng: 5.1 };
const STORED = { lat: 50.8, lng: 4.3 };

test.each([
  ["the phone's position", "granted", HERE, STORED, HERE],
  ["the place to pray by, when the phone can't tell", "granted", null, STORED, STORED],
  ["the place to pray by, when the user refuses", "never", HERE, STORED, STORED],
  ["none, as the user refuses", "never", HERE, null, "refused"],
  ["none, as nothing is known", "granted", null, null, "unknown"],
] as const)("searches around %s", async (_what, answer, here, stored, expected) => {
  answerPermission("location", answer);
  // With null, findPosition goes on to measure, and that has to yield nothing too.
  jest.spyOn(position, "getLastPosition").mockResolvedValue(here);
  // The store outlives a case, so an earlier place must be removed.
  if (stored) await writeRecord(PRAYER_LOCATION_KEY, stored);
  else await removeItem(PRAYER_LOCATION_KEY);
  expect(await findSearchPoint()).toEqual(expected);
});

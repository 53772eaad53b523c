import * as compass from "@/platform/compass";
import { turnPhone } from "@/platform/compass.web";
import { answerPermission } from "@/platform/permissions.web";
import { followHeading } from "./follow-heading";

/**
 * A timer runs after the promise callbacks already queued, so the chain of awaits in `start` can
 * finish first.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

function follow() {
  const told = { headings: [] as number[], accuracy: [] as number[], missing: 0 };
  const stop = followHeading({
    onHeading: (degrees) => told.headings.push(Math.round(degrees)),
    onAccuracy: (level) => told.accuracy.push(level),
    onMissing: () => told.missing++,
  });
  return { told, stop };
}

beforeEach(() => {
  jest.restoreAllMocks();
  answerPermission("location", "granted");
  turnPhone(0);
});

test("turns with the heading service until it is stopped", async () => {
  const { told, stop } = follow();
  await settled();
  turnPhone(90);
  stop();
  turnPhone(180);
  expect(told).toEqual({ headings: [0, 90], accuracy: [3, 3], missing: 0 });
});

// Both failures reject inside `startService` and end in the same fallback. The magnetometer
// reports no accuracy, so that list stays empty.
test.each([
  ["the location is refused", () => answerPermission("location", "never")],
  ["the heading service fails", () => jest.spyOn(compass, "watchHeading").mockRejectedValue(new Error("no service"))],
])("turns by the bare magnetometer when %s", async (_why, happen) => {
  happen();
  const { told, stop } = follow();
  await settled();
  turnPhone(90);
  stop();
  expect(told).toEqual({ headings: [0, 90], accuracy: [], missing: 0 });
});

test("says so when the phone has no magnetometer, though the heading service would work", async () => {
  jest.spyOn(compass, "hasCompass").mockResolvedValue(false);
  const { told } = follow();
  await settled();
  expect(told).toEqual({ headings: [], accuracy: [], missing: 1 });
});

// `stop` runs while `stopSource` still does nothing, so `start` itself has to end the source once
// it arrives; otherwise it would keep running unheard.
test("a source that starts after the screen closed is stopped at once", async () => {
  const stopSource = jest.fn();
  jest.spyOn(compass, "watchHeading").mockResolvedValue(stopSource);
  follow().stop();
  await settled();
  expect(stopSource).toHaveBeenCalledTimes(1);
});

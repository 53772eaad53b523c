import { Alert } from "react-native";

// The phone's own modules, not the browser's twins.
const { ownTaps } = jest.requireActual<typeof import("./own-taps")>("./own-taps");
const { showAlert } = jest.requireActual<typeof import("./alert")>("./alert");

let start = 0;
const first = { control: "More", countsEach: false, x: 200, y: 700, after: 0 };

test.each([
  ["the same button", { ...first, after: 150 }, false],
  ["the same stepper", { ...first, countsEach: true, after: 150 }, true],
  ["a stepper that has just come there", { ...first, control: "Less", countsEach: true, x: 210, after: 150 }, false],
  ["the next row in a hurry", { ...first, control: "Sara", y: 760, after: 150 }, true],
  ["what came there a while ago", { ...first, control: "Yes", after: 600 }, true],
])("a second tap meets %s", (_what, second, counts) => {
  const heard: number[] = [];
  start += 10_000;
  for (const { control, countsEach, x, y, after } of [first, second]) {
    const nativeEvent = { pageX: x, pageY: y, timestamp: start + after };
    ownTaps(() => heard.push(after), countsEach)({ currentTarget: control, nativeEvent } as never);
  }
  expect(heard).toEqual(counts ? [0, second.after] : [0]);
});

test("a question that was answered before anybody could read it is asked again", () => {
  jest.useFakeTimers();
  const shown = jest.spyOn(Alert, "alert").mockImplementation();
  const remove = jest.fn();
  const answer = () => shown.mock.lastCall?.[2]?.[0].onPress?.();
  showAlert("Delete?", "All of it", [{ text: "Delete", onPress: remove }]);
  jest.advanceTimersByTime(200);
  answer();
  expect([shown.mock.calls.length, remove.mock.calls.length]).toEqual([2, 0]);
  jest.advanceTimersByTime(1000);
  answer();
  expect(remove).toHaveBeenCalledTimes(1);
});

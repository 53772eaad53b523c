import { Alert, type GestureResponderEvent } from "react-native";

// The phone's own modules, not the browser's twins.
const { ownTaps } = jest.requireActual<typeof import("./own-taps")>("./own-taps");
const { showAlert } = jest.requireActual<typeof import("./alert")>("./alert");

beforeAll(() => void jest.useFakeTimers());

const first = { control: "More", countsEach: false, x: 200, y: 700, after: 0 };

test.each([
  ["the same button", { ...first, after: 150 }, false],
  ["the same stepper", { ...first, countsEach: true, after: 150 }, true],
  ["a stepper that has just come there", { ...first, control: "Less", countsEach: true, x: 210, after: 150 }, false],
  ["the next row in a hurry", { ...first, control: "Sara", y: 760, after: 150 }, true],
  ["what came there a while ago", { ...first, control: "Yes", after: 500 }, true],
])("a second tap meets %s", (_what, second, counts) => {
  const heard: number[] = [];
  jest.advanceTimersByTime(1000);
  for (const { control, countsEach, x, y, after } of [first, second]) {
    jest.advanceTimersByTime(after);
    const event = { currentTarget: control, nativeEvent: { pageX: x, pageY: y } } as unknown as GestureResponderEvent;
    ownTaps(() => heard.push(after), countsEach)(event);
  }
  expect(heard).toEqual(counts ? [0, second.after] : [0]);
});

test("a question that was answered before anybody could read it is asked again", () => {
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

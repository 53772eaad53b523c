import { renderHook } from "@testing-library/react-native";
import { Alert } from "react-native";

// The phone's own modules, not the browser's twins.
const { useOwnTaps } = jest.requireActual<typeof import("./own-taps")>("./own-taps");
const { showAlert } = jest.requireActual<typeof import("./alert")>("./alert");

beforeAll(() => jest.useFakeTimers());
// The finger rests.
afterEach(() => jest.advanceTimersByTime(10_000));

/** A control that comes now; `tap` says whether it heard of it. */
function show(control: string, { countsEach = false, x = 200, y = 700 } = {}) {
  const heard = jest.fn();
  const press = renderHook(() => useOwnTaps(heard, countsEach)).result.current!;
  return (ms: number) => {
    jest.advanceTimersByTime(ms);
    const nativeEvent = { pageX: x, pageY: y, timestamp: performance.now() };
    press({ currentTarget: control, nativeEvent } as never);
    const isHeard = heard.mock.calls.length > 0;
    heard.mockClear();
    return isHeard;
  };
}

test.each([
  ["the same button", {}, "More", false],
  ["the same stepper", { countsEach: true }, "More", true],
  ["another stepper", { countsEach: true, x: 210 }, "Less", false],
  ["the next row in a hurry", { y: 760 }, "Sara", true],
])("a second tap meets %s", (_what, look, control, counts) => {
  const [more, other] = [show("More"), show(control, look)];
  jest.advanceTimersByTime(1000);
  expect([more(0), other(150)]).toEqual([true, counts]);
});

test("who goes on tapping answers no question, and may do so after a rest", () => {
  const clear = show("Clear all data");
  expect(clear(1000)).toBe(true);
  const yes = show("Delete");
  expect([yes(260), yes(260), yes(260), yes(501)]).toEqual([false, false, false, true]);
});

test("what came late, as on a slow phone, isn't tapped before anybody has seen it", () => {
  const open = show("Settings");
  expect(open(1000)).toBe(true);
  jest.advanceTimersByTime(2000);
  const [share, far] = [show("Share"), show("Back", { y: 60 })];
  expect([share(200), far(0)]).toEqual([false, true]);
});

test("a question that was answered before anybody could read it is asked again, and its answer presses nothing beneath", () => {
  const shown = jest.spyOn(Alert, "alert").mockImplementation();
  const remove = jest.fn();
  const answer = () => shown.mock.lastCall?.[2]?.[0].onPress?.();
  const beneath = show("Share");
  jest.advanceTimersByTime(1000);
  showAlert("Delete?", "All of it", [{ text: "Delete", onPress: remove }]);
  jest.advanceTimersByTime(200);
  answer();
  expect([shown.mock.calls.length, remove.mock.calls.length]).toEqual([2, 0]);
  jest.advanceTimersByTime(1000);
  answer();
  expect(remove).toHaveBeenCalledTimes(1);
  expect([beneath(150), beneath(600)]).toEqual([false, true]);
});

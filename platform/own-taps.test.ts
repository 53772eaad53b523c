/*
 * Checks which taps reach a control when one finger taps quickly, and how long it must rest before
 * it counts again. Each test puts up controls with `show` and taps them at chosen moments of a
 * fake clock. That clock and the memory of earlier taps run on from test to test, hence the long
 * rest after each.
 */
import { renderHook } from "@testing-library/react-native";
import { Alert } from "react-native";

// The phone's own modules, not the browser's twins.
const { useOwnTaps, followTouches } = jest.requireActual<typeof import("./own-taps")>("./own-taps");
const { showAlert } = jest.requireActual<typeof import("./alert")>("./alert");

beforeAll(() => jest.useFakeTimers());
// The finger rests.
afterEach(() => jest.advanceTimersByTime(10_000));

/** A control that comes now; `tap` says whether it heard of it. */
function show({ countsEach = false, x = 200, y = 700 } = {}) {
  // The mock is emptied after every tap, so each answer is about that tap alone. The wait is
  // counted from the previous step of the clock, not from when the control came.
  const heard = jest.fn();
  const { result, unmount: hide } = renderHook(() => useOwnTaps(heard, countsEach));
  const tap = (ms: number) => {
    jest.advanceTimersByTime(ms);
    result.current!({ nativeEvent: { pageX: x, pageY: y, timestamp: performance.now() } } as never);
    const isHeard = heard.mock.calls.length > 0;
    heard.mockClear();
    return isHeard;
  };
  return { tap, hide };
}

// The taps come 150 and 260 ms after the one before.
test.each([
  ["button", {}, [true, false, false]],
  ["stepper", { countsEach: true }, [true, true, true]],
])("a quick finger on one %s", (_what, look, heard) => {
  const { tap } = show(look);
  expect([tap(1000), tap(150), tap(260)]).toEqual(heard);
});

// Ten pixels to the side is still the same finger, even on a stepper; sixty pixels down is a new
// aim.
test.each([
  ["another stepper beside it", { countsEach: true, x: 210 }, false],
  ["the next row in a hurry", { y: 760 }, true],
])("a second tap meets %s", (_what, look, counts) => {
  const [more, other] = [show({ countsEach: true }), show(look)];
  expect([more.tap(1000), other.tap(150)]).toEqual([true, counts]);
});

test("who goes on tapping answers no question, and may do so after a rest", () => {
  expect(show().tap(1000)).toBe(true);
  // Every unheard tap starts the wait anew: the third comes 780 ms after the first question was
  // answered and still fails, while a pause of 501 ms is enough.
  const yes = show();
  expect([yes.tap(260), yes.tap(260), yes.tap(260), yes.tap(501)]).toEqual([false, false, false, true]);
});

test("nor does a finger rest where nothing takes its taps, as while a screen loads", () => {
  expect(show().tap(1000)).toBe(true);
  const first = show();
  jest.advanceTimersByTime(300);
  followTouches.onTouchEnd({ nativeEvent: { pageX: 200, pageY: 700, timestamp: performance.now() } } as never);
  // This tap is 600 ms after the one that was heard, but only 300 ms after the touch on nothing.
  expect([first.tap(300), first.tap(501)]).toEqual([false, true]);
});

test("what came late, as on a slow phone, isn't tapped before anybody has seen it", () => {
  expect(show().tap(1000)).toBe(true);
  jest.advanceTimersByTime(2000);
  const [share, far] = [show(), show({ y: 60 })];
  // Both controls are 200 ms old here; only the one where the finger last tapped is held back.
  expect([share.tap(200), far.tap(0)]).toEqual([false, true]);
});

test("nor is what lay beneath, when a sheet goes that took long to save", () => {
  const [remove, far, save] = [show(), show({ y: 60 }), show()];
  expect(save.tap(1000)).toBe(true);
  jest.advanceTimersByTime(2000);
  save.hide();
  // `remove` has been there for seconds, but it counts as new from the moment `save` goes from
  // above it.
  expect([remove.tap(200), remove.tap(501), far.tap(0)]).toEqual([false, true, true]);
});

test("a question that was answered before anybody could read it is asked again, and its answer presses nothing beneath", () => {
  const shown = jest.spyOn(Alert, "alert").mockImplementation();
  const remove = jest.fn();
  // Reads the latest alert each time, so the second call answers the question that was asked
  // again.
  const answer = () => shown.mock.lastCall?.[2]?.[0].onPress?.();
  const beneath = show();
  jest.advanceTimersByTime(1000);
  showAlert("Delete?", "All of it", [{ text: "Delete", onPress: remove }]);
  jest.advanceTimersByTime(200);
  answer();
  expect([shown.mock.calls.length, remove.mock.calls.length]).toEqual([2, 0]);
  jest.advanceTimersByTime(1000);
  answer();
  expect(remove).toHaveBeenCalledTimes(1);
  expect([beneath.tap(150), beneath.tap(600)]).toEqual([false, true]);
});

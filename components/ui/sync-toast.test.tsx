/*
 * Checks when the toast reports that it is gone, on fake timers. With the default times that is
 * 3500 + 250 = 3750 ms after a message appears.
 */
import { act, render, screen } from "@testing-library/react-native";
import { speakEnglish } from "@/tests/english";
import { SyncToast } from "./sync-toast";

const onHide = jest.fn();
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const toast = (message: string, visible = true) => <SyncToast visible={visible} message={message} onHide={onHide} />;

beforeEach(() => {
  jest.useFakeTimers();
  speakEnglish();
  onHide.mockReset();
});
afterEach(() => jest.useRealTimers());

test("hides itself after its time and the way out", () => {
  render(toast("Saved"));
  wait(3600);
  expect(onHide).not.toHaveBeenCalled();
  wait(300);
  expect(onHide).toHaveBeenCalledTimes(1);
});

// The first message's report would have come at 3750. The second starts at 3000, so it is still
// silent at 6400 and reports at 6750.
test("another message has the full time for itself", () => {
  render(toast("Saved"));
  wait(3000);
  screen.rerender(toast("Sent"));
  wait(3400);
  expect(onHide).not.toHaveBeenCalled();
  wait(500);
  expect(onHide).toHaveBeenCalledTimes(1);
});

// The two moments lie before the slide out begins at 3500, and between that and the report at
// 3750.
test.each([
  ["while it stands", 1000],
  ["while it leaves", 3600],
])("taken away %s, it doesn't report back", (_when, ms) => {
  render(toast("Saved"));
  wait(ms);
  screen.rerender(toast("Saved", false));
  expect(screen.queryByText("Saved")).toBeNull();
  wait(5000);
  expect(onHide).not.toHaveBeenCalled();
});

import { AppState } from "react-native";
import { rescheduleOnForeground } from "./foreground";

test("a return on a new day plans anew, and tries no more than three times a day", async () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 14, 12) });
  let listener: (state: string) => unknown = () => {};
  jest.mocked(AppState.addEventListener).mockImplementation((_event, heard) => {
    listener = heard as typeof listener;
    return { remove: () => {} };
  });
  const run = jest.fn(async () => {});
  rescheduleOnForeground(run);
  const runsAfterReturns = async (day: number, returns: number) => {
    jest.setSystemTime(new Date(2026, 0, day, 9));
    for (let count = 0; count < returns; count++) await listener("active");
    return run.mock.calls.length;
  };

  expect(await runsAfterReturns(14, 1)).toBe(0);
  expect(await runsAfterReturns(15, 2)).toBe(1);
  run.mockRejectedValue(new Error("the store is full"));
  expect(await runsAfterReturns(16, 5)).toBe(4);
  run.mockResolvedValue();
  expect(await runsAfterReturns(17, 2)).toBe(5);
});

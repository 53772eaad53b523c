import { QueryClient, QueryClientProvider, useQuery } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react-native";
import { useIsFocused } from "expo-router";
import { AppState } from "react-native";
import { useLive } from "./use-live";

jest.mock("expo-router", () => ({ useIsFocused: jest.fn(() => true) }));

test("a chat asks at once and again while it is in view, and at once when the reader comes back", async () => {
  jest.useFakeTimers();
  let tellOfChange = () => {};
  jest.spyOn(AppState, "addEventListener").mockImplementation((_event, listener) => {
    tellOfChange = () => listener(AppState.currentState);
    return { remove: () => {} };
  });
  const client = new QueryClient();
  const ask = jest.fn(async () => "answer");
  const { rerender } = renderHook(() => useQuery({ queryKey: ["chat"], queryFn: ask, ...useLive(5000) }), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const asksWithin = async (ms: number) => {
    ask.mockClear();
    await act(() => jest.advanceTimersByTimeAsync(ms));
    return ask.mock.calls.length;
  };
  const turnAway = async (change: () => void) => {
    await act(async () => change());
  };

  await act(async () => {});
  expect(ask).toHaveBeenCalledTimes(1);
  expect(await asksWithin(11_000)).toBe(2);

  // Another screen lies over the chat.
  jest.mocked(useIsFocused).mockReturnValue(false);
  await turnAway(() => rerender({}));
  expect(await asksWithin(60_000)).toBe(0);
  jest.mocked(useIsFocused).mockReturnValue(true);
  await turnAway(() => rerender({}));
  expect(ask).toHaveBeenCalledTimes(1);

  // The app goes to the back.
  AppState.currentState = "background";
  await turnAway(tellOfChange);
  expect(await asksWithin(60_000)).toBe(0);
  client.clear();
});

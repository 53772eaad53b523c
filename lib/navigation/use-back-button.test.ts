/*
 * Presses a simulated back button and checks both whether the press was handled and which moves
 * the router was given. The mocked router only records its moves; path and stack are set before
 * rendering.
 */
import { renderHook } from "@testing-library/react-native";
import { onBackButton } from "@/platform/back-button";
import { pressBackButton } from "@/platform/back-button.web";
import { useBackButton } from "./use-back-button";

/**
 * Jest lifts the mock above these declarations and lets its factory use outside variables only
 * when their names begin with "mock".
 */
let mockPath: string;
let mockHasScreenBelow: boolean;
const mockMoves: string[] = [];
jest.mock("expo-router", () => ({
  usePathname: () => mockPath,
  router: {
    navigate: (route: string) => mockMoves.push(route),
    canGoBack: () => mockHasScreenBelow,
    back: () => mockMoves.push("back"),
  },
}));

beforeEach(() => {
  // Emptied in place, since the mock keeps pushing to this same array.
  mockMoves.length = 0;
});

test.each([
  ["the home tab leaves the app", "/", true, []],
  ["any other tab goes home", "/settings", true, ["/(tabs)"]],
  ["a screen above the tabs goes back", "/qibla", true, ["back"]],
  ["a screen with nothing beneath leaves the app", "/login", false, []],
])("%s", (_what, path, hasScreenBelow, moves) => {
  mockPath = path;
  mockHasScreenBelow = hasScreenBelow;
  renderHook(useBackButton);
  expect([pressBackButton(), mockMoves]).toEqual([moves.length > 0, moves]);
});

test("a screen's own way back goes first, also when the screen opened at the same moment as its route", () => {
  mockPath = "/";
  mockHasScreenBelow = true;
  const { rerender } = renderHook(useBackButton);
  const stop = onBackButton(() => true);
  // If the hook registered anew for each path, it would now come before the screen's own listener.
  mockPath = "/onboarding";
  rerender({});
  expect([pressBackButton(), mockMoves]).toEqual([true, []]);
  stop();
});

/*
 * Checks that two screens end their waiting even if one request is never answered. A first run
 * with nothing held back lists the requests; then the screen is opened again for each of them,
 * with that one left hanging, and no spinner may remain.
 */
import { act, cleanup, screen } from "@testing-library/react-native";
import { ActivityIndicator } from "react-native";
import MessagesScreen from "@/screens/(tabs)/messages";
import HaidScreen from "@/screens/haid";
import { startLocalServer } from "@/server/testing";
import { openScreen, settle } from "./screen";

const PATIENCE_MS = 100;
jest.mock("@/lib/server/patience", () => ({ thinkingTime: () => PATIENCE_MS, travelTime: () => 0 }));

const waiting = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length;

/** Opens a screen while one of the server's answers never comes. Gives the names of all that was asked. */
async function openWithout(element: React.ReactElement, heldRequest: number) {
  cleanup();
  const local = await startLocalServer();
  const asked: string[] = [];
  const fetch: typeof local.fetch = (address, request) => {
    asked.push(new URL(address).pathname);
    // The count is 1 at the first request, so a heldRequest of 3 leaves the third hanging, while 0
    // matches none.
    return asked.length === heldRequest ? new Promise(() => {}) : local.fetch(address, request);
  };
  await openScreen(element, { server: { ...local, fetch }, account: "mother@veltari.test", at: "2026-03-05T12:00" });
  // Twice the patience, 200 ms, lets the mocked limit run out before spinners are counted.
  await act(() => new Promise<void>((resume) => setTimeout(resume, 2 * PATIENCE_MS)));
  await settle();
  return asked;
}

test.each([
  ["messages", <MessagesScreen key="messages" />],
  ["her days", <HaidScreen key="haid" />],
])("%s: the screen gets over any single answer that never comes", async (_name, element) => {
  const asked = await openWithout(element, 0);
  expect(asked.length).toBeGreaterThan(1);
  for (const [place, name] of asked.entries()) {
    await openWithout(element, place + 1);
    // With the name in the comparison, a failure shows which request held the screen up.
    expect([name, waiting()]).toEqual([name, 0]);
  }
});

/*
 * Checks that a start with failing readings of the secret store plans the same calls to prayer as
 * an undisturbed one and replaces no route. The app starts again and again on one server while a
 * window of four failing readings moves along by one.
 */
import { cleanup } from "@testing-library/react-native";
import { router } from "expo-router";
import { useEffect } from "react";
import { useGate } from "@/lib/gate/use-gate";
import { plannedTimes } from "@/lib/notifications/testing";
import { NotificationLifecycle } from "@/lib/notifier/notification-lifecycle";
import { PRAYER_LOCATION_KEY } from "@/lib/prayer/place";
import { answerPermission } from "@/platform/permissions.web";
import * as secureStore from "@/platform/secure-store";
import { AMSTERDAM } from "@/tests/entries";
import { openScreen } from "@/tests/screen";

function App() {
  const { finishSplash } = useGate();
  useEffect(finishSplash);
  return <NotificationLifecycle />;
}

test("a phone that once can't tell who is signed in loses no call to prayer, and starts no first run", async () => {
  answerPermission("notifications", "granted");
  const phone = { at: "2026-01-14T12:00", stored: { [PRAYER_LOCATION_KEY]: JSON.stringify(AMSTERDAM) } };
  const { server } = await openScreen(<App />, phone);
  const calls = plannedTimes("prayer");
  expect(calls.length).toBeGreaterThan(30);

  const moves = jest.spyOn(router, "replace");
  // Taken before the spy: the mock calls it, and through the module it would call itself.
  const { getSecret } = secureStore;
  // Infinity lets the first round begin; afterwards this is the count of the last start. If each
  // start reads 6 times, failing runs from 1 to 6.
  let readings = Number.POSITIVE_INFINITY;
  for (let failing = 1; failing <= readings; failing++) {
    cleanup();
    readings = 0;
    const reading = jest.spyOn(secureStore, "getSecret").mockImplementation(async (key) => {
      readings++;
      // The second try fails too, and whoever asks at the same moment.
      if (readings >= failing && readings < failing + 4) throw new Error("The keystore is busy");
      return getSecret(key);
    });
    await openScreen(<App />, { ...phone, server });
    expect([failing, plannedTimes("prayer"), moves.mock.calls]).toEqual([failing, calls, []]);
    reading.mockRestore();
  }
});

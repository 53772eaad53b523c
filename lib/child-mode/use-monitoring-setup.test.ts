import { act, renderHook } from "@testing-library/react-native";
import { AppState } from "react-native";
import { phone } from "@/platform/notifications.web";
import { answerPermission } from "@/platform/permissions.web";
import { usageStats } from "@/platform/usage-stats.web";
import { useMonitoringSetup } from "./use-monitoring-setup";

const returnToApp = () =>
  act(async () => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener("active");
  });

test("follows what is granted in the phone's settings, and reads nothing without the notice", async () => {
  phone.mayShow = async () => true;
  answerPermission("notifications", "denied");
  Object.assign(usageStats, { isPresent: true, isGranted: false });
  const { result } = renderHook(() => useMonitoringSetup("nl"));
  await act(async () => {});
  expect(result.current).toBe("not-allowed");

  usageStats.isGranted = true;
  await returnToApp();
  expect(result.current).toBe("no-notice");

  answerPermission("notifications", "granted");
  await returnToApp();
  expect(result.current).toBe("works");
  expect(phone.shown).toEqual([]);
});

/*
 * Checks that a session ended by a password reset elsewhere is announced once, and not while a
 * child has the phone. `App` draws nothing: it only runs the hooks, and the test reads the alerts
 * they raise.
 */
import { act } from "@testing-library/react-native";
import { useEffect } from "react";
import { childHasPhone } from "@/lib/child-mode/childs-screen";
import { useGate } from "@/lib/gate/use-gate";
import { useSessionNotice } from "@/lib/gate/use-session-notice";
import { shownAlerts } from "@/platform/alert.web";
import { answerAlert, openScreen, returnToApp, settle } from "@/tests/screen";

function App() {
  const { finishSplash } = useGate();
  // Has no dependency list, so it runs after each render and the test needn't wait for the splash.
  useEffect(finishSplash);
  useSessionNotice(true);
  return null;
}

const told = () => shownAlerts.map(({ title }) => title);

test("a new password on another phone is told once on this one, and not to a child", async () => {
  const phone = await openScreen(<App />, { language: "en" });
  const email = "father@veltari.test";
  await phone.server.post("/auth/forgot-password", { email });
  const code = phone.server.controls.mailedCodes.at(-1)!.code;
  await phone.server.post("/auth/reset-password", { email, code, newPassword: "another one" });

  act(() => childHasPhone.set(true));
  await returnToApp();
  expect(told()).toEqual([]);
  act(() => childHasPhone.set(false));
  // The notice was held back, not lost: it comes now, and three returns must still give a single
  // alert.
  for (let returns = 0; returns < 3; returns++) await returnToApp();
  expect(told()).toEqual(["Your session has ended. Please sign in again to continue."]);

  await answerAlert("Sign in again");
  await settle();
  expect(phone.route()).toBe("/login");
});

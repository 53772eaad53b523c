import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import { LANGUAGE_KEY } from "@/lib/i18n/choices";
import { I18nProvider } from "@/lib/i18n/i18n-provider";
import { ThemeProvider } from "@/lib/theme/theme-provider";
import { answerPermission } from "@/platform/permissions.web";
import { setItem } from "@/platform/store";
import PermissionsSetupScreen from "@/screens/permissions-setup";
import { forgetRecord, recordNow } from "@/tests/app-state";

const mockOpen = jest.fn();
jest.mock("expo-router", () => {
  const open = (route: string) => mockOpen(route);
  return { router: { dismissTo: open } };
});
jest.mock("@/lib/app-state/app-provider", () => jest.requireActual("@/tests/app-state"));

const returnToApp = () =>
  act(async () => {
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls)
      if (event === "change") listener("active");
  });

test("a right granted in the phone's settings counts as soon as the user returns; nothing is required to go on", async () => {
  await setItem(LANGUAGE_KEY, "en");
  forgetRecord();
  render(
    <ThemeProvider>
      <PermissionsSetupScreen />
    </ThemeProvider>,
    { wrapper: I18nProvider },
  );
  await screen.findByText("0/7");

  answerPermission("do-not-disturb", "granted");
  await returnToApp();
  screen.getByText("1/7");
  screen.getByRole("button", { name: "Do Not Disturb (Phone Silence), Granted" });

  await act(async () => {
    fireEvent.press(screen.getByRole("button", { name: "Continue (you can set up later)" }));
  });
  expect(recordNow().permissionsSetupCompleted).toBe(true);
  expect(mockOpen).toHaveBeenCalledWith("/(tabs)");
});

import { screen } from "@testing-library/react-native";
import { answerPermission } from "@/platform/permissions.web";
import PermissionsSetupScreen from "@/screens/permissions-setup";
import { openScreen, press, returnToApp } from "@/tests/screen";

test("a right granted in the phone's settings counts as soon as the user returns; nothing is required to go on", async () => {
  const phone = await openScreen(<PermissionsSetupScreen />, {
    route: "/permissions-setup",
    language: "en",
    record: { permissionsSetupCompleted: false },
  });
  screen.getByText("0/7");

  answerPermission("do-not-disturb", "granted");
  await returnToApp();
  screen.getByText("1/7");
  screen.getByRole("button", { name: "Do Not Disturb (Phone Silence), Granted" });

  await press("Continue (you can set up later)");
  expect(phone.record().permissionsSetupCompleted).toBe(true);
  expect(phone.route()).toBe("/");
});

/*
 * Opens the screen a minute before six, chooses a topic and a text, then returns two minutes later
 * and expects that text still to be readable.
 */
import { screen } from "@testing-library/react-native";
import SunnahScreen from "@/screens/sunnah";
import { choose, openScreen, press, returnToApp } from "@/tests/screen";

test("who reads on while the hour changes keeps the text", async () => {
  await openScreen(<SunnahScreen />, { route: "/sunnah", language: "en", at: "2026-03-05T05:59" });
  // Its own topic would show it a second time.
  await choose("Food & drink");
  await press("Upon waking");
  await returnToApp("2026-03-05T06:01");
  screen.getByText(/^Allaah returned your soul/);
});

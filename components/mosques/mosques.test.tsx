/*
 * Checks the mosques screen along both ways to a list: allowing the location and naming a city.
 * The platform's web modules record the alerts shown and the activities started, so the tests can
 * count them.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { startedActivities } from "@/platform/activity-launcher.web";
import { shownAlerts } from "@/platform/alert.web";
import { answerPermission } from "@/platform/permissions.web";
import MosquesScreen from "@/screens/(tabs)/mosques";
import { startLocalServer } from "@/server/testing";
import { answerAlert, openScreen, press } from "@/tests/screen";

test("who refused the location is asked again; the settings open only when the phone no longer asks", async () => {
  // With null the question is still open, so opening the screen brings an alert that can be
  // answered.
  answerPermission("location", null);
  await openScreen(<MosquesScreen />, { language: "en" });
  await answerAlert("Don't allow");
  await press("Allow location");
  expect(shownAlerts).toHaveLength(2);
  await answerAlert("Never");
  expect(startedActivities).toEqual([]);

  // After "Never" the same button adds no third alert and starts an activity instead.
  await press("Allow location");
  expect(startedActivities).toHaveLength(1);
  expect(shownAlerts).toHaveLength(2);
});

test("a search for another city asks the server for that one alone", async () => {
  answerPermission("location", "never");
  const server = await startLocalServer();
  await openScreen(<MosquesScreen />, { language: "en", server });
  for (const city of ["Rotterdam", "Utrecht"]) {
    fireEvent.changeText(screen.getByPlaceholderText("Enter city name..."), city);
    await press("Search");
  }
  const searches = server.controls.received.filter(({ name }) => name === "mosques.nearby");
  // For arrays, toMatchObject compares the length too, so a third search, such as the old city
  // asked again, would fail here.
  expect(searches).toMatchObject([{ input: { city: "Rotterdam" } }, { input: { city: "Utrecht" } }]);
});

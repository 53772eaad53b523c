import { fireEvent, screen } from "@testing-library/react-native";
import PersonalAdviceScreen from "@/screens/(tabs)/personal-advice";
import DetailScreen from "@/screens/details/personal-advice";
import { startLocalServer } from "@/server/testing";
import { keptItems, openScreen, press, settle } from "@/tests/screen";

const ERROR = /^An error occurred/;

test("advice is asked for once a week, and anew when the family changes or somebody else signs in", async () => {
  const server = await startLocalServer();
  const requests = () => server.controls.received.splice(0).filter(({ name }) => name.startsWith("/api/advice")).length;
  const phone = { server, language: "en", account: "father.en@veltari.test" } as const;
  await openScreen(<PersonalAdviceScreen />, phone);
  screen.getByText("Begin with prayer");
  expect(requests()).toBe(2);

  const stored = await keptItems();
  await openScreen(<DetailScreen />, { ...phone, stored });
  screen.getByText("Begin with prayer");
  expect(requests()).toBe(0);

  const client = await server.clientFor(phone.account);
  const profileData = (await client.profile.get.query())!;
  profileData.parentProfile.fajr = "nooit";
  await client.profile.save.mutate({ profileData });
  await openScreen(<PersonalAdviceScreen />, { ...phone, stored });
  expect(requests()).toBe(2);

  await openScreen(<PersonalAdviceScreen />, { ...phone, stored, account: "mother.en@veltari.test", offline: true });
  expect(screen.queryByText("Begin with prayer")).toBeNull();
  screen.getByText(ERROR);
});

test("advice that can't be renewed stays on screen, also when the server refuses", async () => {
  const phone = await openScreen(<PersonalAdviceScreen />, { language: "en", account: "father.en@veltari.test" });
  phone.offline = true;
  await press("Refresh");
  screen.getByText(ERROR);
  screen.getByText("Begin with prayer");

  phone.offline = false;
  phone.server.controls.fail("/api/advice/general", 1, 500);
  await press("Refresh");
  screen.getByText(ERROR);
  await press("Refresh");
  expect(screen.queryByText(ERROR)).toBeNull();
  screen.getByText("Detailed advice");
});

test("a section is kept until its heart is pressed again or it is removed from the list", async () => {
  await openScreen(<PersonalAdviceScreen />, { language: "en", account: "father.en@veltari.test" });
  const [heart] = screen.getAllByRole("button", { name: "Save this advice" });
  fireEvent.press(heart);
  await settle();
  await press("Saved Advice, 1");
  await press("Delete: Begin with prayer");
  screen.getByText("No favorites saved yet.");
  await press("Back");
  expect(screen.getAllByRole("button", { name: "Save this advice" })).toHaveLength(3);
});

test("what was saved is read without the AI's marks", async () => {
  const advice = { id: "1", title: "Rest", content: "## At home\n- Eat together", icon: "star", date: "2026-03-05" };
  const stored = { "@advice_favorites": JSON.stringify([advice]) };
  await openScreen(<PersonalAdviceScreen />, { language: "en", account: "father.en@veltari.test", stored });
  await press("Saved Advice, 1");
  screen.getByText("At home");
  screen.getByText("Eat together");
});

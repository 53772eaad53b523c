import { screen } from "@testing-library/react-native";
import { openScreen, press, settle } from "@/tests/screen";
import { DailyDuoRow } from "./daily-duo-row";

const phone = { language: "en", at: "2026-03-05T12:00" } as const;
const mother = { ...phone, account: "mother.en@veltari.test" };

/** Each day asks about prayer and two of the other subjects. */
async function answer(prayer: string) {
  await press(prayer, "radio");
  for (const label of ["Warm and calm", "With patience and joy", "Yes"]) {
    if (screen.queryByRole("radio", { name: label })) await press(label, "radio");
  }
  await press("Submit");
}

const deedNames = () => screen.getAllByRole("checkbox").map(({ props }) => props.accessibilityLabel);
const isTicked = (name: string) => screen.queryByRole("checkbox", { name, checked: true }) !== null;

test("the review opens by itself until it is answered, and can't be changed afterwards", async () => {
  const { server } = await openScreen(<DailyDuoRow />, mother);
  screen.getByText("How was your day today?");
  screen.getByText(/your husband is linked with you, he reads these answers/);
  expect(screen.getByRole("button", { name: "Submit" })).toBeDisabled();
  await answer("All five on time");
  screen.getByText("Check off what you did today");

  await openScreen(<DailyDuoRow />, { ...mother, server });
  expect(screen.queryByText("Your answers today")).toBeNull();
  await press("Personal review");
  screen.getByText(/can no longer be changed/);
  expect(screen.getByRole("radio", { name: "All five on time" })).toBeChecked();
});

test("an answer that she is excused enters the day in her tracker, as the phone's calendar has it", async () => {
  const { server } = await openScreen(<DailyDuoRow />, { ...mother, at: "2026-03-06T00:30" });
  await answer("I am excused from prayer now");
  const { days } = await (await server.clientFor("mother.en@veltari.test")).cycle.getMine.query();
  expect(days?.map(({ date }) => date)).toContain("2026-03-06");
});

test("two quick ticks both show, and the one that is refused late goes back alone", async () => {
  const { server } = await openScreen(<DailyDuoRow />, phone);
  await press("Daily deeds");
  const [first, second] = deedNames();
  const release = server.controls.hold("dailyDeeds.toggle");
  await press(first, "checkbox");
  await press(second, "checkbox");
  expect([isTicked(first), isTicked(second)]).toEqual([true, true]);
  server.controls.fail("dailyDeeds.toggle");
  release();
  await settle();
  expect([isTicked(first), isTicked(second)]).toEqual([false, true]);
});

test("without a connection the deeds of today stay", async () => {
  const shown = await openScreen(<DailyDuoRow />, phone);
  await press("Daily deeds");
  const [first] = deedNames();
  shown.offline = true;
  await press(first, "checkbox");
  expect(isTicked(first)).toBe(false);
  screen.getByText("Failed to send, please try again");
});

test("an account without daily cards finds nothing in their place", async () => {
  await openScreen(<DailyDuoRow />, { ...phone, account: "admin.en@veltari.test" });
  expect(screen.queryByText(/Failed to load/)).toBeNull();
  expect(screen.queryByText("How was your day today?")).toBeNull();
});

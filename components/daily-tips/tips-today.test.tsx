import { screen } from "@testing-library/react-native";
import TipsTodayScreen from "@/screens/details/tips-today";
import { openScreen, press } from "@/tests/screen";

test("a ticked tip counts, lies in the family's record, and can be unticked", async () => {
  const phone = await openScreen(<TipsTodayScreen />, {
    route: "/details/tips-today",
    language: "en",
    at: "2026-04-07T12:00",
    record: {
      dailyTipCompletions: [
        { date: "2026-04-06", tipId: "daily_quran", completedAt: "2026-04-06T10:00:00.000Z" },
        { date: "2026-04-07", tipId: "evening_adhkaar", completedAt: "2026-04-07T09:00:00.000Z" },
      ],
    },
  });
  screen.getByText(/^1\/\d completed/);
  await press("Morning adhkaar", "checkbox");
  screen.getByText(/^2\/\d completed/);
  expect(phone.record().dailyTipCompletions.map(({ tipId }) => tipId)).toContain("morning_adhkaar");
  await press("Morning adhkaar", "checkbox");
  await press("Evening adhkaar", "checkbox");
  screen.getByText(/^0\/\d completed/);
});

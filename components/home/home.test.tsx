import { screen, waitFor } from "@testing-library/react-native";
import { leftToRight } from "@/lib/i18n/bidi";
import HomeScreen from "@/screens/(tabs)/index";
import { AMSTERDAM } from "@/tests/entries";
import { openScreen, press } from "@/tests/screen";

const phone = { language: "en", stored: { "@prayer_location": JSON.stringify(AMSTERDAM) } } as const;

test.each([
  ["in the morning", "2026-03-05T09:00", "Dhuhr", "fajr"],
  ["in the afternoon", "2026-03-05T16:45", "Maghrib", "asr"],
  ["late in the evening", "2026-03-05T23:30", "Fajr", "isha"],
  ["at night", "2026-03-05T02:00", "Fajr", "isha"],
])("%s the next prayer is named, and the adhkar of the last one open", async (_when, at, next, last) => {
  const { route } = await openScreen(<HomeScreen />, { ...phone, at });
  screen.getByText(next);
  await press("Remember post-prayer adhkaar", "link");
  expect(route()).toBe(`/details/adhkar?type=post-prayer&prayer=${last}`);
});

test("without a place the card leads to the choice of one", async () => {
  const { route } = await openScreen(<HomeScreen />, { language: "en" });
  await press("Set your location for prayer times");
  expect(route()).toBe("/settings?section=prayer");
});

test("a sync names no spouse, and says why it was refused", async () => {
  await openScreen(<HomeScreen />, { ...phone, account: "husband.en@veltari.test" });
  await press("Sync with partner");
  screen.getAllByText("Multiple partners linked — sync from the Family tab");
});

test("a goal that is ticked moves the child's bar, whose figures are those of the child's age", async () => {
  const stored = { ...phone.stored, "@weekly_progress_v2": '["إبراهيم_20150312_y11_w2_g2"]' };
  const account = "father.ar@veltari.test";
  await openScreen(<HomeScreen />, { language: "ar", stored, account, at: "2026-03-05T12:00" });
  await press(/^أبناؤك/);
  screen.getByText(leftToRight("1/4"));
  screen.getByText("10 سنة");
});

test("the weather comes when the connection does, at the second or third try", async () => {
  const shown = await openScreen(<HomeScreen />, { ...phone, at: "2026-03-05T12:00", offline: true });
  const weather = () => screen.queryByText(/^-?\d+°$/);
  expect(weather()).toBeNull();
  shown.offline = false;
  await waitFor(() => expect(weather()).not.toBeNull());
});

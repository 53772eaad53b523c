/*
 * Tests how the adhkar screen counts, keeps and forgets taps, through the real screen and the
 * stored record. Most tests put a record in the store, open a category, tap, and then compare both
 * the progress shown and what was stored. The clock is set by hand, because the day decides which
 * counts still hold. Labels are in Dutch unless a test asks for English.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { readRecord, writeRecord } from "@/lib/store/records";
import AdhkarScreen from "@/screens/details/adhkar";
import { choose, keptItems, openScreen, press, settle } from "@/tests/screen";

/**
 * Opens at noon on 5 March 2026, the day that today() writes; a test can replace the time, since
 * its own options are spread last.
 */
const open = (query: string, more = {}) =>
  openScreen(<AdhkarScreen />, { route: `/details/adhkar${query}`, at: "2026-03-05T12:00", ...more });
const stored = () => readRecord<{ day: string; counts: Record<string, number> }>("@adhkar_progress");
const today = (counts: Record<string, number>) => ({
  stored: { "@adhkar_progress": JSON.stringify({ day: "2026-03-05", counts }) },
});

const WAKING = /ons leven gaf/;

test("each category goes on where the user was today, and a complete item takes no further taps", async () => {
  await open("?type=waking", today({ evening_6: 1 }));
  // The item is said once, so the second press must change nothing: waking_1 stays 1 in the record
  // below.
  await press(WAKING);
  await press(WAKING);
  screen.getByText("1 / 5");
  await choose("Wat uit de Qur'aan wordt gereciteerd in de avond");
  screen.getByText("1 / 17");
  // The evening count was there before and the waking count was added: one record holds the
  // categories together.
  expect(await stored()).toEqual({ day: "2026-03-05", counts: { evening_6: 1, waking_1: 1 } });
});

test("the first tap after midnight begins a new day", async () => {
  await open("?type=waking", today({ waking_1: 1, waking_2: 1 }));
  screen.getByText("2 / 5");
  // The screen stays open while the date changes. The next tap must drop both old counts and leave
  // only its own, so 2 / 5 becomes 1 / 5.
  jest.setSystemTime(new Date("2026-03-06T00:01"));
  await press(/mijn lichaam gezond hield/);
  screen.getByText("1 / 5");
  expect(await stored()).toEqual({ day: "2026-03-06", counts: { waking_3: 1 } });
});

test("what is said before sleep counts for the night, also after midnight, and anew the next evening", async () => {
  // The whole fraction as one string. The checks below look only at its first number, so the
  // length of the list may change.
  const progress = () => screen.getByText(/^\d+ \/ \d+$/).props.children;
  const opened = { at: "2026-03-05T23:50", language: "en" };
  await open("?type=sleep", { ...opened, ...today({ waking_1: 1 }) });
  const [first, second] = screen.getAllByRole("button", { name: /Once before sleep/ });
  fireEvent.press(first);
  // One tap falls at 23:50 and one at 00:20, and both must count for the same night.
  jest.setSystemTime(new Date("2026-03-06T00:20"));
  fireEvent.press(second);
  await settle();
  expect(progress()).toMatch(/^2 /);

  // The store as the taps left it, used for two fresh starts on the same date: at 00:30 the night
  // still goes on and shows 2, at 22:30 a new one has begun and shows 0. The date alone could not
  // tell these apart.
  const kept = { stored: await keptItems() };
  await open("?type=sleep", { ...opened, ...kept, at: "2026-03-06T00:30" });
  expect(progress()).toMatch(/^2 /);
  await open("?type=sleep", { ...opened, ...kept, at: "2026-03-06T22:30" });
  expect(progress()).toMatch(/^0 /);
  // An earlier version kept the day alone.
  await open("?type=sleep", { language: "en", ...today({ sleep_1: 1 }) });
  expect(progress()).toMatch(/^1 /);
});

test("what was counted on a screen that a reminder opened on top is still there after the way back", async () => {
  await open("?type=waking", today({ waking_1: 1 }));
  jest.setSystemTime(new Date("2026-03-06T07:00"));
  act(() => router.push("/details/adhkar?type=evening"));
  await settle();
  // Stands for a count made on the screen on top. The waking screen below still has what it read
  // at its start, so its next tap must build on the record and not write over evening_6; waking_1
  // belongs to the day before and goes.
  await writeRecord("@adhkar_progress", { day: "2026-03-06", counts: { evening_6: 1 } });
  act(() => router.back());
  await settle();
  await press(/mijn lichaam gezond hield/);
  expect(await stored()).toEqual({ day: "2026-03-06", counts: { evening_6: 1, waking_3: 1 } });
});

test("yesterday's counts and a damaged record count as nothing", async () => {
  await open("?type=waking", { stored: { "@adhkar_progress": '{"day":"2026-03-04","counts":{"waking_1":1}}' } });
  screen.getByText("0 / 5");
  // "null" is valid JSON, so parsing succeeds and yields something that has no day or counts.
  await open("?type=waking", { stored: { "@adhkar_progress": "null" } });
  screen.getByText("0 / 5");
});

test("after maghrib one more is said ten times, each quick tap counts, and nothing is kept", async () => {
  await open("?type=post-prayer&prayer=maghrib");
  screen.getByText("Adhkaar na Maghrib");
  const card = screen.getByRole("button", { name: /Tik nog 10 keer/ });
  // Nine presses with no wait between them. The card must then ask for 1 more, as 10 - 9 = 1;
  // presses that each began from the same old count would leave a higher number.
  for (let tap = 0; tap < 9; tap++) fireEvent.press(card);
  await press(/Tik nog 1 keer/);
  screen.getByText("1 / 9");
  // After-prayer counts stay out of the store, even for a completed item.
  expect(await stored()).toBeNull();
});

test("an unknown category opens the first one, an unknown prayer has a name of its own", async () => {
  await open("?type=nowhere");
  screen.getByRole("button", { name: WAKING });
  // Without a known prayer the title is the general one, and the list has 8 items instead of the 9
  // after maghrib.
  await open("?type=post-prayer&prayer=sunrise");
  screen.getByText("Adhkaar na het gebed");
  screen.getByText("0 / 8");
});

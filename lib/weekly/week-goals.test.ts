import { saveAppState } from "@/lib/app-state/device-store";
import { defaultAppState } from "@/lib/app-state/types";
import { setCache } from "@/lib/server/offline-cache";
import { writeRecord } from "@/lib/store/records";
import { GOAL_TICKS_KEY } from "./goal-ticks";
import { countAllWeekGoals, countWeekGoals, currentWeekOf } from "./week-goals";

const NOW = new Date("2026-03-05T12:00:00Z");
const bornDaysAgo = (days: number) => new Date(NOW.getTime() - days * 86_400_000).toISOString().slice(0, 10);
const child = (id: string, birthDate: string) => ({ ...defaultAppState.children[0], id, birthDate });

test.each([
  ["364 days old", bornDaysAgo(364), 1, 1],
  ["a day younger", bornDaysAgo(363), 0, 52],
  ["born in 66 days", bornDaysAgo(-66), -1, 43],
  ["grown up, still in the last year", bornDaysAgo(1043 * 7), 18, 4],
  ["without a birth date", "", 0, 1],
  ["with an unreadable one", "soon", 0, 1],
])("a child %s stands in the right week", (_who, birthDate, year, week) => {
  expect(currentWeekOf(child("noor", birthDate), NOW)).toMatchObject({ year, week });
});

test("a grown child finds the last year's goals open again each year", async () => {
  await setCache("weekly_week_v2_18_4_en", { week: 4, tazkiyah: [{ num: 1 }, { num: 2 }] });
  await writeRecord(GOAL_TICKS_KEY, ["noor_y18_w4_g1", "noor_y18_w4_g2"]);
  const countAfter = (weeks: number) => countWeekGoals(child("noor", bornDaysAgo(weeks * 7)), NOW);
  expect(await countAfter(18 * 52 + 3)).toEqual({ done: 2, all: 2 });
  expect(await countAfter(19 * 52 + 3)).toEqual({ done: 0, all: 2 });
});

test("the goals of this week count, by what the phone keeps in any language", async () => {
  const noor = child("noor", bornDaysAgo(364 + 14));
  const adam = child("adam", bornDaysAgo(364 * 5));
  const youngest = child("youngest", bornDaysAgo(3));
  expect(await countWeekGoals(noor, NOW)).toBeNull();

  await setCache("weekly_tarbiya_v2_1_en", {
    weeks: [
      { week: 1, tazkiyah: [{}] },
      { week: 3, tarbiyah: [{ num: 2 }], tazkiyah: [{ num: 7 }, {}] },
    ],
  });
  await setCache("weekly_week_v2_5_1_ar", { week: 1, tasfiyah: [{ num: 1 }] });
  const others = ["noor_y1_w2_g7", "noor_y0_w3_g7", "adam_y1_w3_g7", "noor_y1_w3_g9"];
  await writeRecord(GOAL_TICKS_KEY, ["noor_y1_w3_g7", "noor_y1_w3_g1", ...others, "adam_y5_w1_g1"]);
  expect(await countWeekGoals(noor, NOW)).toEqual({ done: 2, all: 3 });

  await saveAppState({ ...defaultAppState, children: [noor, adam, youngest] }, null);
  expect(await countAllWeekGoals(NOW)).toEqual({ done: 3, all: 4 });
  // What the phone doesn't hold may well be open.
  await saveAppState({ ...defaultAppState, children: [adam, youngest] }, null);
  expect(await countAllWeekGoals(NOW)).toBeNull();
});

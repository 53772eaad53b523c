import type { Child } from "@/lib/app-state/types";
import { moveChildren } from "@/lib/store/own-data";
import { readList } from "@/lib/store/records";
import { GOAL_TICKS_KEY } from "@/lib/weekly/goal-ticks";
import { getAllKeys, getItem, setItem } from "@/platform/store";
import { newIdsBetween } from "./follow-corrections";

const HASAN = "hasan_20180722";
const HUSAYN = "husayn_20180722";

test("twins whose names were mixed up keep what is theirs", async () => {
  const before = [{ id: HASAN }, { id: HUSAYN }] as Child[];
  const after = [
    { id: HUSAYN, formerIds: [HASAN] },
    { id: HASAN, formerIds: [HUSAYN] },
  ] as Child[];
  const newIds = newIdsBetween(before, after);
  expect(newIds).toEqual({ [HASAN]: HUSAYN, [HUSAYN]: HASAN });

  await setItem(GOAL_TICKS_KEY, JSON.stringify([`${HASAN}_y8_w1_g3`, `${HUSAYN}_y8_w1_g4`, "hasan_2018_y8_w1_g1"]));
  await setItem(`weekplan_${HASAN}_nl_Jaar 8_w1_none_p0`, "van de eerste");
  await setItem(`weekplan_${HUSAYN}_nl_Jaar 8_w1_none_p0`, "van de tweede");
  await setItem(`@child_plans_${HASAN}`, JSON.stringify([{ id: "plan_1", childId: HASAN }]));
  await moveChildren(newIds, 7);

  expect(await readList(GOAL_TICKS_KEY)).toEqual([`${HUSAYN}_y8_w1_g3`, `${HASAN}_y8_w1_g4`, "hasan_2018_y8_w1_g1"]);
  expect(await getItem(`weekplan_${HUSAYN}_nl_Jaar 8_w1_none_p0`)).toBe("van de eerste");
  expect(await getItem(`weekplan_${HASAN}_nl_Jaar 8_w1_none_p0`)).toBe("van de tweede");
  expect(await readList(`@child_plans_${HUSAYN}`)).toEqual([{ id: "plan_1", childId: HUSAYN }]);
  expect(await getAllKeys()).not.toContain(`@child_plans_${HASAN}`);
});

test("after a sign-in, what the phone kept under a former id follows, unless a brother goes by that id", () => {
  const corrected = { id: HUSAYN, formerIds: [HASAN] } as Child;
  expect(newIdsBetween([], [corrected])).toEqual({ [HASAN]: HUSAYN });
  expect(newIdsBetween([], [corrected, { id: HASAN } as Child])).toEqual({});
  expect(newIdsBetween([corrected], [corrected, { id: HASAN } as Child])).toEqual({});
  expect(newIdsBetween([corrected], [corrected])).toEqual({});
});

test("what is left of a removed child doesn't pass to a brother who once went by its id", () => {
  const corrected = { id: HUSAYN, formerIds: [HASAN] } as Child;
  const removed = { id: HASAN } as Child;
  expect(newIdsBetween([corrected, removed], [corrected])).toEqual({ [HASAN]: `${HASAN}_` });
});

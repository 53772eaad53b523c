/*
 * Tests which ids are replaced when children are corrected, and how stored data follows. The first
 * two tests write under the old ids, run `moveChildren` and read the store back; the last two look
 * only at the mapping.
 */
import type { Child } from "@/lib/app-state/types";
import { moveChildren } from "@/lib/store/own-data";
import { readList } from "@/lib/store/records";
import { GOAL_TICKS_KEY, tickGoal } from "@/lib/weekly/goal-ticks";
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
  // Both ids exist before and after, so comparing ids alone would show no change.
  const newIds = newIdsBetween(before, after);
  expect(newIds).toEqual({ [HASAN]: HUSAYN, [HUSAYN]: HASAN });

  // The last tick begins much like Hasan's id but belongs to another one, so it must stay
  // untouched.
  await setItem(GOAL_TICKS_KEY, JSON.stringify([`${HASAN}_y8_w1_g3`, `${HUSAYN}_y8_w1_g4`, "hasan_2018_y8_w1_g1"]));
  await setItem(`weekplan_${HASAN}_nl_Jaar 8_w1_none_p0`, "van de eerste");
  await setItem(`weekplan_${HUSAYN}_nl_Jaar 8_w1_none_p0`, "van de tweede");
  await setItem(`@child_plans_${HASAN}`, JSON.stringify([{ id: "plan_1", childId: HASAN }]));
  // The ids swap places: moving one key after the other would overwrite the second child's plan
  // before it was read.
  await moveChildren(newIds, 7);

  expect(await readList(GOAL_TICKS_KEY)).toEqual([`${HUSAYN}_y8_w1_g3`, `${HASAN}_y8_w1_g4`, "hasan_2018_y8_w1_g1"]);
  expect(await getItem(`weekplan_${HUSAYN}_nl_Jaar 8_w1_none_p0`)).toBe("van de eerste");
  expect(await getItem(`weekplan_${HASAN}_nl_Jaar 8_w1_none_p0`)).toBe("van de tweede");
  // The id inside the stored plan has to change along with the key.
  expect(await readList(`@child_plans_${HUSAYN}`)).toEqual([{ id: "plan_1", childId: HUSAYN }]);
  // Husayn had no plans of his own, so nothing may remain under the key that was moved away.
  expect(await getAllKeys()).not.toContain(`@child_plans_${HASAN}`);
});

test("the other parent on this phone finds the ticked goals by the old name, until that record knows the new one", async () => {
  const [FATHER, MOTHER] = [7, 8];
  const [OLD, NEW] = ["sara_20180722", "sarah_20180722"];
  const mothersRecord = (id: string) =>
    setItem(`tovrendel_app_state_${MOTHER}`, JSON.stringify({ children: [{ id }] }));
  const ticks = async () => (await readList<string>(GOAL_TICKS_KEY)).sort();
  await setItem(GOAL_TICKS_KEY, JSON.stringify([`${OLD}_y8_w1_g1`, `${OLD}_y8_w1_g2`]));
  await mothersRecord(OLD);

  // The mother's record still has the old id, so the ticks are copied and not moved: two become
  // four.
  await moveChildren({ [OLD]: NEW }, FATHER);
  expect(await ticks()).toEqual([`${OLD}_y8_w1_g1`, `${OLD}_y8_w1_g2`, `${NEW}_y8_w1_g1`, `${NEW}_y8_w1_g2`]);
  // Unticks the goal under both ids. If the old tick stayed, the next move would copy it back.
  await tickGoal(`${NEW}_y8_w1_g1`, false, [`${OLD}_y8_w1_g1`]);
  // As each start does.
  await moveChildren({ [OLD]: NEW }, FATHER);
  expect(await ticks()).toEqual([`${OLD}_y8_w1_g2`, `${NEW}_y8_w1_g2`]);

  // Her record now has the new id, so the move that follows drops the old ticks.
  await mothersRecord(NEW);
  await moveChildren({ [OLD]: NEW }, MOTHER);
  expect(new Set(await ticks())).toEqual(new Set([`${NEW}_y8_w1_g2`]));
});

test("after a sign-in, what the phone kept under a former id follows, unless a brother goes by that id", () => {
  const corrected = { id: HUSAYN, formerIds: [HASAN] } as Child;
  expect(newIdsBetween([], [corrected])).toEqual({ [HASAN]: HUSAYN });
  expect(newIdsBetween([], [corrected, { id: HASAN } as Child])).toEqual({});
  // Here the corrected child was known already and only the brother is new. He has no former ids,
  // so nothing moves.
  expect(newIdsBetween([corrected], [corrected, { id: HASAN } as Child])).toEqual({});
  expect(newIdsBetween([corrected], [corrected])).toEqual({});
});

test("what is left of a removed child doesn't pass to a brother who once went by its id", () => {
  const corrected = { id: HUSAYN, formerIds: [HASAN] } as Child;
  const removed = { id: HASAN } as Child;
  // The added underscore sets the leftovers aside under an id that neither child has.
  expect(newIdsBetween([corrected, removed], [corrected])).toEqual({ [HASAN]: `${HASAN}_` });
});

import type { ActionPlan } from "@/lib/app-state/types";
import { liveAs, startPhone } from "@/lib/notifications/testing";
import { ACTION_PLANS_KEY, planProgressKey } from "@/lib/plans/plan-store";
import { canonicalPlanText, cleanTreatmentText, taskKeysOf } from "@/lib/plans/plan-text";
import { setCache } from "@/lib/server/offline-cache";
import { writeRecord } from "@/lib/store/records";
import { translationKey } from "@/lib/translation/translation";
import { setItem } from "@/platform/store";
import { followChild, getCurrentGoalText, weeklyGoalOfToday } from "./goal-of-today";

// A Sunday, on which the first open task counts.
const SUNDAY = new Date("2026-03-08T12:00");
const NOOR = { id: "noor_20180722", name: "Noor", birthDate: "2018-07-22" };
const ARABIC = "# الخطة\n- اقرأ معه\n- صلوا معًا في البيت كل يوم";
const DUTCH = "# Het plan\n- Lees elke avond samen\n- Bid elke dag samen thuis";

const savePlans = (...plans: Partial<ActionPlan>[]) =>
  writeRecord(ACTION_PLANS_KEY, [
    { id: "oldest", childId: "general", childName: "General", content: "- Eet elke dag samen" },
    ...plans.map((plan, place) => ({ id: `plan_${place}`, content: "- Lees elke avond samen", ...plan })),
  ]);

beforeEach(() => startPhone(SUNDAY));

test.each<[string, Partial<ActionPlan>, string]>([
  ["a child", { childId: NOOR.id, childName: "Nour" }, "Voor Noor: Lees elke avond samen"],
  ["a child that isn't registered", { childId: "other_1", childName: "Ali" }, "Voor Ali: Lees elke avond samen"],
  ["a former wife", { childId: "spouse", childName: "Samira" }, "Eet elke dag samen"],
  ["a removed child", { childId: "yusuf_20150312", childName: "Yusuf" }, "Eet elke dag samen"],
])("of the plan about %s", async (_whom, plan, expected) => {
  await liveAs("gescheiden", [NOOR]);
  await savePlans(plan);
  expect(await getCurrentGoalText("nl")).toBe(expected);
});

test("a plan in another language is quoted in the user's, or not at all", async () => {
  await savePlans({ content: ARABIC });
  expect(await getCurrentGoalText("nl")).toBe("Eet elke dag samen");
  await setItem(translationKey("@plan_tr_", cleanTreatmentText(ARABIC, "nl"), "nl"), DUTCH);
  expect(await getCurrentGoalText("nl")).toBe("Bid elke dag samen thuis");
  await writeRecord(planProgressKey("plan_0"), taskKeysOf(canonicalPlanText(ARABIC)));
  expect(await getCurrentGoalText("nl")).toBe("Eet elke dag samen");
});

test("whoever looked at a grown child last gets the goals of one who isn't", async () => {
  const grown = { id: "adam_20050101", name: "Adam", birthDate: "2005-01-01" };
  await setCache("weekly_tarbiya_v2_18_nl", { weeks: [{ week: 1, tazkiyah: [{ goal_nl: "Voor Adam" }] }] });
  await setCache("weekly_tarbiya_v2_7_nl", { weeks: [{ week: 1, tazkiyah: [{ goal_nl: "Voor Noor" }] }] });
  await followChild(grown.id);
  await liveAs("getrouwd", [grown, NOOR]);
  expect(await weeklyGoalOfToday("nl")).toMatchObject({ text: "Voor Noor" });
  await liveAs("getrouwd", [grown]);
  expect(await weeklyGoalOfToday("nl")).toBeNull();
});

import type { ActionPlan } from "@/lib/app-state/types";
import { readList } from "@/lib/store/records";
import { getItem, setItem } from "@/platform/store";
import {
  ACTION_PLANS_KEY,
  cachePlanProgress,
  completedTaskCount,
  progressSignature,
  withPlanStore,
} from "./plan-store";
import {
  canonicalPlanText,
  cleanTreatmentText,
  displayBlocks,
  groupIntoSections,
  migrateLegacyTaskKeys,
  parsePlanText,
  taskKeysOf,
} from "./plan-text";
import { addSavedPlan, childPlansKey, readSavedPlans, removeSavedPlan } from "./saved-plans";

const long = (length: number) => "a".repeat(length);

describe("what a line of a plan becomes", () => {
  test.each<[string, string, string]>([
    ["---", "separator", ""],
    ["- بدونها لن تفلح أبدًا", "warning", "بدونها لن تفلح أبدًا"],
    ["## Rust in huis", "heading1", "Rust in huis"],
    ["### Rust in huis", "heading2", "Rust in huis"],
    ["##### Rust", "heading3", "Rust"],
    ["**1. Rust**", "heading1", "Rust"],
    ["3. مهام الوالد اليومية في البيت مع الأولاد كلهم", "heading1", "مهام الوالد اليومية في البيت مع الأولاد كلهم"],
    ["**التشخيص:**", "heading1", "التشخيص:"],
    ["**تزكية** النفس", "heading2", "تزكية النفس"],
    ["**Rust**", "heading3", "Rust"],
    ["**", "heading3", ""],
    ["1. EERSTE WEEK (maandag)", "heading1", "EERSTE WEEK (maandag)"],
    ["1. Lees elke avond voor", "task", "Lees elke avond voor"],
    ["  1. Lees elke avond voor", "task", "Lees elke avond voor"],
    ["1) Lees elke avond voor", "paragraph", "1) Lees elke avond voor"],
    ["-Lees elke avond voor", "paragraph", "-Lees elke avond voor"],
    ["- 1. Lees elke avond voor", "task", "Lees elke avond voor"],
    ["1. - Lees elke avond voor", "task", "- Lees elke avond voor"],
    [`- ${long(9)}`, "paragraph", long(9)],
    [`- ${long(10)}`, "task", long(10)],
    [`* ${long(300)}`, "task", long(300)],
    [`• ${long(301)}`, "paragraph", long(301)],
    ["- أي وقت يناسبكم أكثر؟", "paragraph", "أي وقت يناسبكم أكثر؟"],
    ["- «الدين النصيحة»", "paragraph", "«الدين النصيحة»"],
    ["- مثال: القراءة قبل النوم", "paragraph", "مثال: القراءة قبل النوم"],
    ["1.5 liter water per dag", "paragraph", "1.5 liter water per dag"],
  ])("%s", (line, type, text) => {
    const [block, ...more] = parsePlanText(`\n${line}\r\n`);
    expect([block.type, block.text ?? "", more.length]).toEqual([type, text, 0]);
  });
});

test("numbered lines are titles only where each has a body, mostly of bullets", () => {
  const typesOf = (...lines: string[]) => parsePlanText(lines.join("\n")).map(({ type }) => type);
  const task = "- Lees elke avond voor";
  expect(typesOf("1. De eerste week", task, "", "2. De tweede week", task)).toEqual([
    "heading1",
    "task",
    "heading1",
    "task",
  ]);
  expect(typesOf("1. De eerste week", "", "2. De tweede week", task)).toEqual(["task", "task", "task"]);
  expect(typesOf("Vooraf", "1. De eerste week", task, "2. De tweede week", task)[1]).toBe("task");
});

test("a Latin title before a numbered list opens a section, unless numbers already do", () => {
  const list = "**Deze week:**\n1. Lees elke avond voor";
  expect(parsePlanText(list)[0].type).toBe("heading1");
  const numbered = `1. De eerste week\n- Lees elke avond voor\n${list}\n- Bid samen in huis`;
  expect(parsePlanText(numbered)[2].type).toBe("heading3");
});

const plan = "# Begin\n- Zeg Allaah is groot\n- Zeg Allaah is groot\n- Bid samen in huis";

test("ticks hold in every language: tasks are known by the canonical text", () => {
  const canonical = canonicalPlanText(plan);
  expect(taskKeysOf(canonical)).toEqual([
    "task2-0-Zeg الله is groot",
    "task2-1-Zeg الله is groot",
    "task2-0-Bid samen in huis",
  ]);
  expect(canonicalPlanText(cleanTreatmentText(plan, "nl"))).toBe(canonical);

  const shown = displayBlocks("- Say Allaah is great\n- Say it once more\n- Pray together\n- One task more", canonical);
  expect(shown.map(({ key }) => key)).toEqual([...taskKeysOf(canonical), "task2-0-One task more"]);
  expect(migrateLegacyTaskKeys(["task-0", "task2-0-x", "task-9"], canonical)).toEqual([
    "task2-0-Zeg الله is groot",
    "task2-0-x",
    "task-9",
  ]);
});

test("a translation of the same lines has the same tasks, however long their words are", () => {
  const canonical = canonicalPlanText("مهام الوالد:\n- اقرأ معه\n- صلوا معًا في البيت\n١. اقرؤوا كل مساء");
  const shown = displayBlocks("Taken van de ouder:\n- Lees elke avond\n- Bid thuis\n1. Lees elke avond", canonical);
  expect(shown.map(({ type, text, key }) => [type, text, key])).toEqual([
    ["heading1", "Taken van de ouder:", undefined],
    ["paragraph", "Lees elke avond", undefined],
    ["task", "Bid thuis", "task2-0-صلوا معًا في البيت"],
    ["paragraph", "Lees elke avond", undefined],
  ]);
  const [title] = displayBlocks("Liefde voor Allaah:\n1. Lees elke avond", "Liefde voor الله:\n1. Lees elke avond");
  expect(title.type).toBe("heading1");
});

test("sections: what stands before the first heading gets a title of its own", () => {
  const titles = (text: string) => groupIntoSections(parsePlanText(text), "nl").map(({ title }) => title);
  expect(titles("")).toEqual([]);
  expect(titles(plan)).toEqual(["Begin"]);
  expect(titles(`Vooraf\n${plan}\n# Slot`)).toEqual(["Inleiding", "Begin", "Slot"]);
});

test("transliterated words become Arabic for Arabic readers alone", () => {
  const text = "**In shaa' Allaah**, subhaanallaah, 3abdullaah en 3abd";
  expect(cleanTreatmentText(text, "ar")).toBe("إن شاء الله, سبحان الله, عبد الله en 3abd");
  expect(cleanTreatmentText(text, "nl")).toBe("In shaa' Allaah, subhaanallaah, 3abdullaah en 3abd");
});

test("changes of the saved plans that start together all count, and one that fails holds up none", async () => {
  expect(await cachePlanProgress("plan_1", 1, 2)).toBe(false);
  expect(await getItem(ACTION_PLANS_KEY)).toBeNull();

  await setItem(ACTION_PLANS_KEY, '[{"id":"plan_1"},{"id":"plan_2"}]');
  const failing = withPlanStore(() => Promise.reject(new Error("full")));
  const both = [
    cachePlanProgress("plan_1", 1, 2),
    cachePlanProgress("plan_2", 0, 3),
    cachePlanProgress("plan_1", 1, 2),
  ];
  await expect(failing).rejects.toThrow("full");
  expect(await Promise.all(both)).toEqual([true, true, false]);
  expect(JSON.parse((await getItem(ACTION_PLANS_KEY))!)).toEqual([
    { id: "plan_1", progressDone: 1, progressTotal: 2 },
    { id: "plan_2", progressDone: 0, progressTotal: 3 },
  ]);

  await setItem(ACTION_PLANS_KEY, "[{");
  await expect(cachePlanProgress("plan_1", 2, 2)).rejects.toThrow();
  expect(await getItem(ACTION_PLANS_KEY)).toBe("[{");
});

test("counts and signatures", () => {
  expect([null, "[]", "{}", "no", '["a","b","c"]'].map(completedTaskCount)).toEqual([0, 0, 0, 0, 3]);
  expect(progressSignature([])).toBe("p0");
  expect(progressSignature([{ issueId: "a", completed: 1 }])).toBe("p21co");
  const entries = [
    { issueId: "b", completed: 2 },
    { issueId: "a", completed: 1 },
  ];
  expect(progressSignature(entries)).toBe(progressSignature([...entries].reverse()));
});

test("a plan is kept over what can't be read, and a child's list is never made by removing", async () => {
  const plan = { id: "plan_a", content: "Rust" } as ActionPlan;
  await setItem(ACTION_PLANS_KEY, "[{");
  await Promise.all([addSavedPlan(1, plan, "yusuf"), addSavedPlan(1, { ...plan, id: "plan_b" }, "yusuf")]);
  await removeSavedPlan("plan_a", "yusuf");
  await removeSavedPlan("plan_a", "maryam");
  expect(await readSavedPlans()).toEqual([{ ...plan, id: "plan_b" }]);
  expect(await readList(childPlansKey("yusuf"))).toHaveLength(1);
  expect(await getItem(childPlansKey("maryam"))).toBeNull();
});

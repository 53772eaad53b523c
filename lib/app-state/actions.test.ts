import * as actions from "./actions";
import { aChild, aFamily, anIssue } from "./testing";
import type { ActionPlan, AppState, ChildEnvironment } from "./types";

const now = new Date("2026-03-01T23:30:00Z");

const belongings: AppState = {
  ...aFamily("Adam"),
  environments: [{ childId: "adam" } as ChildEnvironment],
  issues: [anIssue("Sleeps badly", "adam")],
  actionPlans: [{ id: "plan", childId: "adam" } as ActionPlan],
};

const ownersIn = ({ environments, issues, actionPlans }: AppState) =>
  [environments, issues, actionPlans].map((list) => list.map(({ childId }) => childId));

test("a child's belongings go along with a new id, and go with the child; its plans stay", () => {
  expect(ownersIn(actions.updateChild("adam", { id: "adem" })(belongings, now))).toEqual([
    ["adem"],
    ["adem"],
    ["adem"],
  ]);
  expect(ownersIn(actions.removeChild("adam")(belongings, now))).toEqual([[], [], ["adam"]]);
});

test("what is entered under a child's former id is kept under its present one", () => {
  const corrected = actions.updateChild("adam", { id: "adem" })(belongings, now);
  const analysed = actions.updateEnvironment({ childId: "adam", completed: true } as ChildEnvironment)(corrected, now);
  const after = actions.addIssue(anIssue("Tells lies", "adam"))(analysed, now);
  expect(after.environments).toEqual([{ childId: "adem", completed: true }]);
  expect(after.issues.map(({ childId }) => childId)).toEqual(["adem", "adem"]);
  const finished = actions.updateChild("adam", { laterInvullen: true })(after, now);
  expect(finished.children).toMatchObject([{ id: "adem", laterInvullen: true }]);
});

test("the first child that is added ends having none", () => {
  const none = actions.updateParentProfile({ hasNoChildren: true })(aFamily(), now);
  expect(none.reminderSettings.lastProfileUpdate).toBe("2026-03-01T23:30:00.000Z");
  expect(actions.addChildren([])(none, now)).toBe(none);
  expect(actions.addChild(aChild("Adam"))(none, now).parentProfile.hasNoChildren).toBe(false);
});

test("a tip is ticked once a day, and ticks older than 90 days go", () => {
  const tick = (date: string) => ({ date, tipId: "smile", completedAt: "" });
  const before = { ...aFamily(), dailyTipCompletions: [tick("2025-11-30"), tick("2025-12-02")] };
  const ticked = actions.markTipCompleted("smile")(before, now);
  expect(ticked.dailyTipCompletions.map(({ date }) => date)).toEqual(["2025-12-02", "2026-03-01"]);
  expect(actions.markTipCompleted("smile")(ticked, now)).toBe(ticked);
  expect(actions.unmarkTipCompleted("smile")(ticked, now).dailyTipCompletions).toEqual([tick("2025-12-02")]);
});

test("a plan is saved once", () => {
  expect(actions.saveActionPlan({ id: "plan" } as ActionPlan)(belongings, now)).toBe(belongings);
});

import * as actions from "./actions";
import { type Changes, changesBetween, NO_CHANGES } from "./changes";
import { applyPartnerReplace, mergeServerState } from "./merge";
import { aChild, aFamily, anIssue } from "./testing";
import {
  type AppState,
  type ChildEnvironment,
  defaultLocationSettings,
  defaultParentProfile,
  type ParentProfile,
} from "./types";

const family = (more: Partial<AppState> = {}): AppState => ({ ...aFamily(), ...more });
const profile = (more: Partial<ParentProfile>) => family({ parentProfile: { ...defaultParentProfile, ...more } });
const analysis = (friends: string, completed: boolean) =>
  family({ environments: [{ childId: "adam", friends, completed } as ChildEnvironment] });
const now = new Date("2026-03-01T08:00:00Z");

/** What was changed here and not sent yet. */
const unsentAfter = (state: AppState, action: actions.Action): [AppState, Changes] => {
  const changed = action(state, now);
  return [changed, changesBetween(state, changed)];
};

describe("a record of which nothing is known", () => {
  test.each<[string, AppState, AppState, Partial<AppState>]>([
    [
      "the server is right about the parents and the public id; the child keeps its own id",
      family({ children: [aChild("Adam", { motherId: 3, motherName: "Sara" })] }),
      family({ children: [aChild("Adam", { id: "other", motherId: 4, fatherId: 5, publicId: "V1" })] }),
      { children: [aChild("Adam", { motherId: 4, motherName: undefined, fatherId: 5, publicId: "V1" })] },
    ],
    [
      "a twin without parents corrects nothing",
      family({ children: [aChild("Adam", { motherId: 3 })] }),
      family({ children: [{ ...aChild("Adam"), motherId: null } as never] }),
      { children: [aChild("Adam", { motherId: 3 })] },
    ],
    [
      "what belongs to a child of another id moves to it",
      aFamily("Adam"),
      family({ children: [aChild("Adam", { id: "other" })], issues: [anIssue("Sleeps badly", "other")] }),
      { ...aFamily("Adam"), issues: [anIssue("Sleeps badly", "adam")] },
    ],
    ["a finished analysis replaces a begun one", analysis("", false), analysis("Many", true), analysis("Many", true)],
    ["a begun analysis replaces no finished one", analysis("Few", true), analysis("", false), analysis("Few", true)],
    ["an analysis begun elsewhere is kept", family(), analysis("Many", false), analysis("Many", false)],
    [
      "both parents' wording of one issue is one issue",
      family({ issues: [anIssue("Sleeps badly", "adam")] }),
      family({ issues: [anIssue("Sleeps badly", "adam", { id: "other" }), anIssue("Sleeps badly", "sara")] }),
      { issues: [anIssue("Sleeps badly", "adam")] },
    ],
    [
      "an answer stays, a gap is filled, and the server names the partner",
      profile({ firstName: "Amina", partnerName: "Y." }),
      profile({ firstName: "A.", city: "Gouda", partnerName: "Yusuf" }),
      profile({ firstName: "Amina", city: "Gouda", partnerName: "Yusuf" }),
    ],
    [
      "ticked tips and check-ins of another phone are taken over",
      family(),
      family({
        dailyTipCompletions: [{ date: "2026-03-01", tipId: "smile", completedAt: "" }],
        dailyCheckins: [{ date: "2026-03-01", prayer: "werk_eraan", mood: "moe" }],
      }),
      {
        dailyTipCompletions: [{ date: "2026-03-01", tipId: "smile", completedAt: "" }],
        dailyCheckins: [{ date: "2026-03-01", prayer: "werk_eraan", mood: "moe" }],
      },
    ],
  ])("%s", (_why, local, server, expected) => {
    expect(mergeServerState(local, server).state).toMatchObject(expected);
  });
});

describe("a record of which the changes are known", () => {
  const known = family({
    children: [aChild("Adam", { motherId: 3 })],
    issues: [anIssue("Sleeps badly", "adam")],
    parentProfile: { ...defaultParentProfile, firstName: "Amina", city: "Gouda", phoneNumber: "06" },
  });
  const [renamed, renaming] = unsentAfter(known, actions.updateChild("adam", { id: "adem", name: "Adem" }));

  test.each<[string, actions.Action, Partial<AppState>, Partial<AppState>]>([
    [
      "an answer changed on another phone arrives, one changed here stays, even when it was emptied",
      actions.updateParentProfile({ phoneNumber: "" }),
      { parentProfile: { ...known.parentProfile, city: "Delft" } },
      { parentProfile: { ...known.parentProfile, city: "Delft", phoneNumber: "" } },
    ],
    [
      "two phones may work on one issue",
      actions.updateIssue("sleeps badly", { resolved: true }),
      { issues: [anIssue("Sleeps badly", "adam", { treatmentPlan: "Read to him" })] },
      { issues: [anIssue("Sleeps badly", "adam", { treatmentPlan: "Read to him", resolved: true })] },
    ],
    [
      "a mother chosen here is not taken back",
      actions.updateChild("adam", { motherId: 9 }),
      {},
      { children: [aChild("Adam", { motherId: 9 })] },
    ],
    ["a removed issue stays away", actions.removeIssue("sleeps badly"), {}, { issues: [] }],
    [
      "a removed child stays away with all that was added to it, whatever its id",
      actions.removeChild("adam"),
      { children: [aChild("Adam", { id: "other" })], issues: [anIssue("Shouts", "other")] },
      { children: [], issues: [] },
    ],
  ])("%s", (_why, action, onServer, expected) => {
    const [local, unsent] = unsentAfter(known, action);
    expect(mergeServerState(local, { ...known, ...onServer }, unsent).state).toMatchObject(expected);
  });

  test("a child renamed here doesn't come back under its old name", () => {
    const server = { ...known, issues: [...known.issues, anIssue("Shouts", "adam")] };
    const { state } = mergeServerState(renamed, server, renaming);
    expect(state.children.map(({ name }) => name)).toEqual(["Adem"]);
    expect(state.issues.map(({ childId }) => childId)).toEqual(["adem", "adem"]);
  });

  test("the same copy again changes nothing", () => {
    expect(mergeServerState(known, structuredClone(known), NO_CHANGES)).toEqual({ state: known, changed: false });
  });
});

test("the server's record replaces the phone's, except for gaps and the phone's own place and permissions", () => {
  const place = (city: string, latitude: number | null) => ({ ...defaultLocationSettings, city, latitude });
  const local = {
    ...profile({ firstName: "Amina", city: "Gouda", hasNoChildren: true }),
    locationSettings: place("Utrecht", 52.09),
    permissionsSetupCompleted: true,
  };
  const server = {
    ...profile({ firstName: "A." }),
    issues: [anIssue("Shouts", "adam")],
    locationSettings: place("Rabat", null),
  };
  expect(applyPartnerReplace({ ...local, children: [aChild("Adam")] }, server)).toEqual({
    ...server,
    parentProfile: { ...defaultParentProfile, firstName: "A.", city: "Gouda", hasNoChildren: true },
    locationSettings: local.locationSettings,
    permissionsSetupCompleted: true,
  });
});

import * as actions from "./actions";
import { mergeServerState } from "./merge";
import { newNotes, notesOfClearing, type SyncNotes, withChanges } from "./sync-notes";
import { aChild, aFamily, anIssue } from "./testing";
import {
  type AppState,
  type ChildEnvironment,
  defaultAppState,
  defaultLocationSettings,
  defaultParentProfile,
  type ParentProfile,
} from "./types";

const family = (more: Partial<AppState> = {}): AppState => ({ ...aFamily(), ...more });
const profile = (more: Partial<ParentProfile>) => family({ parentProfile: { ...defaultParentProfile, ...more } });
const analysis = (friends: string, completed: boolean) =>
  family({ environments: [{ childId: "adam", friends, completed } as ChildEnvironment] });
const now = new Date("2026-03-01T08:00:00Z");

/** What is noted of a record that was changed at some time. */
const notesOf = (before: AppState, after: AppState, at: number) => withChanges(newNotes(), before, after, at);
const merge = (local: AppState, server: AppState, { changedAt, removedChildren }: SyncNotes, isSettled = true) =>
  mergeServerState(local, server, { changedAt, removedChildren, isSettled });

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
      family({
        issues: [anIssue("Sleeps badly", "adam", { id: "other" }), anIssue("Sleeps badly", "sara", { id: "hers" })],
      }),
      { issues: [anIssue("Sleeps badly", "adam"), anIssue("Sleeps badly", "sara", { id: "hers" })] },
    ],
    [
      "a tablet that was seldom used fills gaps, and puts no old answer over a newer one",
      profile({ firstName: "Amina", phoneNumber: "06" }),
      profile({ firstName: "Aminah", city: "Gouda", partnerName: "Yusuf" }),
      profile({ firstName: "Aminah", phoneNumber: "06", city: "Gouda", partnerName: "Yusuf" }),
    ],
    [
      "a spouse who is only a name stays",
      profile({ partnerName: "Yusuf" }),
      profile({ partnerName: "" }),
      profile({ partnerName: "Yusuf" }),
    ],
    [
      "one with whom the link has ended goes",
      profile({ partnerName: "Yusuf", partnerId: 7 }),
      profile({ partnerName: "" }),
      profile({ partnerName: "" }),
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

describe("a record of which the changes are known: the later one counts", () => {
  const known = family({
    children: [aChild("Adam", { motherId: 3 })],
    issues: [anIssue("Sleeps badly", "adam")],
    parentProfile: { ...defaultParentProfile, firstName: "Amina", city: "Gouda", phoneNumber: "06" },
  });
  const renamed = actions.updateChild("adam", { id: "adem", name: "Adem" })(known, now);

  test.each<[string, actions.Action, Partial<AppState>, Partial<AppState>]>([
    [
      "an answer changed on another phone arrives, one changed here stays, even when it was emptied",
      actions.updateParentProfile({ phoneNumber: "" }),
      { parentProfile: { ...known.parentProfile, city: "Delft" } },
      { parentProfile: { ...known.parentProfile, city: "Delft", phoneNumber: "" } },
    ],
    [
      "an answer that was emptied on another phone is empty here",
      actions.updateParentProfile({ phoneNumber: "070" }),
      { parentProfile: { ...known.parentProfile, city: "" } },
      { parentProfile: { ...known.parentProfile, city: "", phoneNumber: "070" } },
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
    const [local, server] = [action(known, now), { ...known, ...onServer }];
    const copy = { ...server, changedAt: notesOf(known, server, 5).changedAt };
    expect(merge(local, copy, notesOf(known, local, 6)).state).toMatchObject(expected);
  });

  test("a child renamed here doesn't come back under its old name", () => {
    const server = { ...known, issues: [...known.issues, anIssue("Shouts", "adam")] };
    const { state } = merge(renamed, server, notesOf(known, renamed, 6));
    expect(state.children.map(({ name }) => name)).toEqual(["Adem"]);
    expect(state.issues.map(({ childId }) => childId)).toEqual(["adem", "adem"]);
  });

  test("the same copy again changes nothing, and needn't be sent", () => {
    const merged = mergeServerState(known, structuredClone(known));
    expect(merged).toMatchObject({ changed: false, isServerBehind: false });
    expect(merged.state).toBe(known);
  });

  test("a child corrected on another phone is corrected here, with all that belongs to it", () => {
    const { state } = mergeServerState(known, { ...renamed, changedAt: notesOf(known, renamed, 5).changedAt });
    expect(state.children).toEqual(renamed.children);
    expect(state.issues.map(({ childId }) => childId)).toEqual(["adem"]);
  });

  const removed = actions.removeChild("adam")(known, now);
  const removal = { ...removed, changedAt: notesOf(known, removed, 5).changedAt };
  const worried = actions.addIssue(anIssue("Shouts", "adam"))(known, now);

  test.each<[string, AppState, number, AppState, string[]]>([
    ["a child that was removed on another phone goes", known, 0, removal, []],
    ["so does one that was worked on before that", worried, 4, removal, []],
    ["but not one that was worked on since", worried, 6, removal, ["Adam"]],
    ["nor any when the server has lost the record", known, 0, aFamily(), ["Adam"]],
  ])("%s", (_why, local, at, copy, expected) => {
    const merged = merge(local, copy, notesOf(known, local, at));
    expect(merged.state.children.map(({ name }) => name)).toEqual(expected);
    // Who only hears of a removal has nothing to send.
    expect(merged.isServerBehind).toBe(local !== known || expected.length > 0);
  });

  test("what the service takes out goes once no phone can be telling of a removal that it hasn't saved yet", () => {
    const notes = notesOf(known, worried, 6);
    const copy = { ...aFamily(), changedAt: notes.changedAt };
    expect(merge(worried, copy, notes, false).state.children).toHaveLength(1);
    expect(merge(worried, copy, notes).state.children).toEqual([]);
  });
});

test("a clearing takes what is older, but not what was worked on since, nor the phone's own place", () => {
  const place = (city: string, latitude: number | null) => ({ ...defaultLocationSettings, city, latitude });
  const known = {
    ...aFamily("Adam", "Bilal", "Safiya"),
    issues: [anIssue("Shouts", "bilal"), anIssue("Sleeps badly", "safiya")],
    locationSettings: place("Utrecht", 52.09),
    permissionsSetupCompleted: true,
  };
  const local = actions.updateIssue("shouts", { resolved: true })(known, now);
  const copy = { ...defaultAppState, locationSettings: place("Rabat", null), ...notesOfClearing(5) };
  expect(merge(local, copy, notesOf(known, local, 6)).state).toEqual({
    ...known,
    onboardingCompleted: false,
    children: [aChild("Bilal")],
    issues: [anIssue("Shouts", "bilal", { resolved: true })],
  });
});

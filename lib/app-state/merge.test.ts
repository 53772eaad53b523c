import * as actions from "./actions";
import { mergeServerState } from "./merge";
import { asSaved, asSent, newNotes, notesOfClearing, type SyncNotes, withChanges } from "./sync-notes";
import { aChild, aFamily, anIssue } from "./testing";
import {
  type AppState,
  type Child,
  type ChildEnvironment,
  defaultAppState,
  defaultLocationSettings,
  defaultParentProfile,
  defaultReminderSettings,
  type ParentProfile,
} from "./types";

const family = (more: Partial<AppState> = {}): AppState => ({ ...aFamily(), ...more });
const answers = (more: Partial<ParentProfile>) => ({ parentProfile: { ...defaultParentProfile, ...more } });
const profile = (more: Partial<ParentProfile>) => family(answers(more));
const analysis = (friends: string, completed: boolean) =>
  family({ environments: [{ childId: "adam", friends, completed } as ChildEnvironment] });
const now = new Date("2026-03-01T08:00:00Z");

/** What is noted on a phone that knew the server's copy, and has changed something since. */
const notesOf = (before: AppState, after: AppState) =>
  withChanges({ ...newNotes(), wasRead: true }, before, after, now);
const arrived = (notes: SyncNotes) => asSaved(asSent(notes), now);
const updated = (lastProfileUpdate: string) => ({
  reminderSettings: { ...defaultReminderSettings, lastProfileUpdate },
});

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
      { ...profile({ firstName: "Amina", phoneNumber: "06" }), ...updated("2026-01-01") },
      { ...profile({ firstName: "Aminah", city: "Gouda", partnerName: "Yusuf" }), ...updated("2026-02-01") },
      answers({ firstName: "Aminah", phoneNumber: "06", city: "Gouda", partnerName: "Yusuf" }),
    ],
    [
      "what was answered on this phone before an update of the app is kept",
      { ...profile({ firstName: "Aminah" }), ...updated("2026-02-01") },
      { ...profile({ firstName: "Amina" }), ...updated("2026-01-01") },
      answers({ firstName: "Aminah" }),
    ],
    [
      "so is one of which nobody knows when it was given",
      profile({ firstName: "Aminah" }),
      { ...profile({ firstName: "Amina" }), ...updated("2026-01-01") },
      answers({ firstName: "Aminah" }),
    ],
    [
      "reminders that were switched off stay off",
      { ...profile({ firstName: "Amina" }), reminderSettings: { ...defaultReminderSettings, enabled: false } },
      profile({ firstName: "Amina" }),
      { reminderSettings: { ...defaultReminderSettings, enabled: false } },
    ],
    [
      "the later diagnosis of an issue counts",
      family({ issues: [anIssue("Shouts", "adam", { treatmentPlan: "Wait", updatedAt: "2026-01-01" })] }),
      family({ issues: [anIssue("Shouts", "adam", { treatmentPlan: "Talk", updatedAt: "2026-02-01" })] }),
      { issues: [anIssue("Shouts", "adam", { treatmentPlan: "Talk", updatedAt: "2026-02-01" })] },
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

describe("what differs was changed there, unless it was changed here", () => {
  const known = family({
    children: [aChild("Adam", { motherId: 3, fatherId: 5 })],
    issues: [anIssue("Sleeps badly", "adam")],
    parentProfile: { ...defaultParentProfile, firstName: "Amina", city: "Gouda", phoneNumber: "06" },
  });
  const correctName = actions.updateChild("adam", { id: "adem", name: "Adem" });
  const renamed = correctName(known, now);
  const { fatherId: _, ...fatherless } = known.children[0];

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
      "a mother chosen here is not taken back, and a father who was taken away elsewhere is gone",
      actions.updateChild("adam", { motherId: 9 }),
      { children: [fatherless] },
      { children: [{ ...fatherless, motherId: 9, fatherId: undefined }] },
    ],
    ["a removed issue stays away", actions.removeIssue("sleeps badly"), {}, { issues: [] }],
    [
      "a removed child stays away with all that was added to it",
      actions.removeChild("adam"),
      { issues: [anIssue("Shouts", "adam")] },
      { children: [], issues: [] },
    ],
    [
      "a child corrected here keeps what was added to it under its old name, and doesn't come back by that",
      correctName,
      { issues: [...known.issues, anIssue("Shouts", "adam")] },
      { children: renamed.children, issues: [{ childId: "adem" }, { childId: "adem" }] as never },
    ],
    [
      "a list that the service leaves out says nothing",
      actions.updateParentProfile({ phoneNumber: "" }),
      { issues: undefined, children: undefined },
      { issues: known.issues, children: known.children },
    ],
  ])("%s", (_why, action, onServer, expected) => {
    const local = action(known, now);
    const merged = mergeServerState(local, { ...known, ...onServer }, notesOf(known, local), { now });
    expect(merged.state).toMatchObject(expected);
    expect(merged.isServerBehind).toBe(true);
  });

  test("the same copy again changes nothing, and needn't be sent", () => {
    const merged = mergeServerState(known, structuredClone(known), { ...newNotes(), wasRead: true });
    expect(merged).toMatchObject({ changed: false, isServerBehind: false, notes: { changes: {} } });
    expect(merged.state).toBe(known);
  });

  test.each<[string, Partial<ParentProfile>, string, boolean]>([
    ["another phone has saved what it read before: the change goes out again", {}, "070", true],
    ["another phone has changed the same answer since", { phoneNumber: "0182" }, "0182", false],
  ])("after a save, %s", (_why, there, expected, isOpen) => {
    const local = actions.updateParentProfile({ phoneNumber: "070" })(known, now);
    const copy = { ...known, parentProfile: { ...known.parentProfile, ...there } };
    const merged = mergeServerState(local, copy, arrived(notesOf(known, local)), { now });
    expect(merged.state.parentProfile.phoneNumber).toBe(expected);
    expect("parentProfile\tphoneNumber" in merged.notes.changes).toBe(isOpen);
  });

  test("two phones that want different things don't go on for ever", () => {
    const local = actions.updateParentProfile({ phoneNumber: "070" })(known, now);
    let merged = { state: local, notes: notesOf(known, local) };
    let saves = 0;
    for (; merged.state.parentProfile.phoneNumber === "070"; saves++) {
      merged = mergeServerState(merged.state, known, arrived(merged.notes), { now });
    }
    expect(saves).toBe(4);
  });

  describe("a child that was corrected on another phone, by a service that forgets its former ids", () => {
    const plain = ({ formerIds, formerNames, ...child }: AppState["children"][0]) => child;
    const son = family({ ...known, children: [{ ...known.children[0], gender: "jongen" }] });
    const corrected = correctName(son, now);
    const copy = { ...corrected, children: corrected.children.map(plain) };
    const worried = actions.addIssue(anIssue("Shouts", "adam"))(son, now);

    test("is the same one, also when this phone has added something to it", () => {
      const { state } = mergeServerState(worried, copy, notesOf(son, worried), { now });
      expect(state.children).toMatchObject([{ id: "adem", formerIds: ["adam"] }]);
      expect(state.issues.map(({ childId }) => childId)).toEqual(["adem", "adem"]);
    });

    test("may be another one when two have come", () => {
      const twins = { ...copy, children: [...copy.children, aChild("Bilal", { gender: "jongen" })] };
      const { state } = mergeServerState(worried, twins, notesOf(son, worried), { now });
      expect(state.children.map(({ name }) => name)).toEqual(["Adam", "Adem", "Bilal"]);
    });
  });

  const without = actions.removeChild("adam")(known, now);
  const worried = actions.addIssue(anIssue("Shouts", "adam"))(known, now);

  test.each<[string, AppState, SyncNotes, AppState | null, string[]]>([
    ["a child that was removed on another phone goes", known, notesOf(known, known), without, []],
    ["so does one that was worked on before that", worried, arrived(notesOf(known, worried)), without, []],
    ["but not one on which something is yet to be sent", worried, notesOf(known, worried), without, ["Adam"]],
    ["nor any when the server has lost the record", known, notesOf(known, known), null, ["Adam"]],
    ["or another one was begun since", known, notesOf(known, known), aFamily("Bilal"), ["Adam", "Bilal"]],
  ])("%s", (_why, local, notes, copy, expected) => {
    const merged = mergeServerState(local, copy, notes, { now });
    expect(merged.state.children.map(({ name }) => name)).toEqual(expected);
    // Who only hears of a removal has nothing to send.
    expect(merged.isServerBehind).toBe(expected.length > 0);
  });

  test("an answer about a child that another phone keeps removing counts also when the partner's record brings it back", () => {
    const known = aFamily("Adam", "Bilal");
    const local = actions.updateChild("adam", { parentId: "Yusuf" })(known, now);
    const copies = [aFamily("Bilal"), aFamily("Bilal"), known];
    const told = copies.reduce(
      ({ state, notes }, copy) => mergeServerState(state, copy, arrived(notes), { now }),
      mergeServerState(local, aFamily("Bilal"), notesOf(known, local), { now }),
    );
    expect(told.state.children[0]).toMatchObject({ name: "Adam", parentId: "Yusuf" });
  });

  test("what was removed goes again after a partner sync, and is back when somebody has entered it anew", () => {
    const notes = mergeServerState(without, without, notesOf(known, without), {
      now: new Date(now.getTime() + 1),
    }).notes;
    const settled = { ...notes, changes: {} };
    const names = (isAfterPartnerSync: boolean) =>
      mergeServerState(without, known, { ...settled, isAfterPartnerSync }, { now }).state.children.map(
        ({ name }) => name,
      );
    expect([names(true), names(false)]).toEqual([[], ["Adam"]]);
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
  const { clearedAt } = notesOfClearing(new Date(now.getTime() - 1));
  const copy = { ...defaultAppState, locationSettings: place("Rabat", null), clearedAt };
  expect(mergeServerState(local, copy, notesOf(known, local), { now }).state).toEqual({
    ...known,
    onboardingCompleted: false,
    children: [aChild("Bilal")],
    issues: [anIssue("Shouts", "bilal", { resolved: true })],
  });
});

test("an answer given since a clearing outlives it, but not a later one from another phone", () => {
  const known = profile({ city: "Gouda" });
  const local = actions.updateParentProfile({ city: "Leiden" })(known, now);
  const clearedAt = now.getTime() - 1;
  const cities = ["", "Delft"].map(
    (city) =>
      mergeServerState(local, { ...profile({ city }), clearedAt }, arrived(notesOf(known, local)), { now }).state
        .parentProfile.city,
  );
  expect(cities).toEqual(["Leiden", "Delft"]);
});

test("a look at a large save that has arrived writes the record out once, or the app would stand still", () => {
  const names = Array.from({ length: 30 }, (_, place) => `Child ${place}`);
  const issues = names.flatMap((name) =>
    Array.from({ length: 20 }, (_, place) => anIssue(`${name} ${place}`, name.toLowerCase())),
  );
  const record = { ...aFamily(...names), issues };
  const notes = arrived(notesOf(family(), record));
  const copy = structuredClone(record);
  const written = jest.spyOn(JSON, "stringify");
  expect(mergeServerState(record, copy, notes, { now }).changed).toBe(false);
  const length = written.mock.results.reduce((sum, { value }) => sum + value.length, 0);
  written.mockRestore();
  expect(length).toBeLessThan(2 * JSON.stringify(record).length);
});

test("a child that was entered anew after a clearing is whole, whatever the service leaves out of it", () => {
  const { parentId: _, laterInvullen: __, ...told } = aChild("Adam");
  const copy = { ...family(), children: [told as Child], clearedAt: now.getTime() - 1 };
  const { children } = mergeServerState(aFamily("Adam"), copy, { ...newNotes(), wasRead: true }, { now }).state;
  expect(children).toEqual([{ ...told, parentId: "", laterInvullen: false }]);
});

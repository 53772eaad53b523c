import type { Trait } from "@/server/plain-service";
import * as actions from "./actions";
import { createRecordServer, createTestClock, createTestPhone, type TestPhone } from "./test-phones";
import { aChild, aFamily, anIssue } from "./testing";
import type { ActionPlan, AppState } from "./types";

const MINUTE = 60_000;

/** A father with two phones, and his wife with one. All know the family, and nothing waits to be sent. */
async function createFamily(traits: Trait[] = []) {
  const clock = createTestClock();
  const server = createRecordServer(clock, traits);
  const [father, mother] = [await server.addAccount("Yusuf"), await server.addAccount("Amina")];
  server.marry(father, mother);
  for (const account of [father, mother]) server.keep(account, aFamily("Adam"));
  const [first, second, hers] = [father, father, mother].map(() => createTestPhone(clock, server));
  for (const phone of [first, second, hers]) {
    await phone.start();
    await phone.signIn(phone === hers ? mother : father);
  }
  await clock.pass(2 * MINUTE);
  server.requests.length = 0;
  return { clock, server, father, mother, first, second, hers };
}

type Family = Awaited<ReturnType<typeof createFamily>>;

const answer = (firstName: string) => actions.updateParentProfile({ firstName });
const correctName = actions.updateChild("adam", { id: "adem", name: "Adem" });
const bothRead = async ({ first, second, clock, server }: Family) => {
  server.travel = () => 1000;
  await Promise.all([first.change(answer("Yusuf")), clock.pass(500)]);
  await second.change(actions.updateReminderSettings({ enabled: false }));
  await clock.pass(5000);
  server.travel = () => 0;
};

const stories: Record<string, { happens: (family: Family) => Promise<unknown>; server: object }> = {
  "a plan that belongs to no child may arrive with null in its place": {
    async happens({ server, father, first }) {
      server.keep(father, { ...aFamily("Adam"), actionPlans: [aPlan({ childId: null as never })] });
      await first.keeper.rehydrateFromServer();
      await first.change(answer("Yusuf"));
    },
    server: { parentProfile: { firstName: "Yusuf" }, actionPlans: [{ id: "plan" }] },
  },
  "a child is corrected on one phone, and worked on from the other": {
    async happens({ first, second, clock }) {
      await first.change(correctName);
      await clock.pass(5000);
      await second.change(actions.addIssue(anIssue("Sleeps badly", "adam")));
    },
    server: { children: [{ id: "adem", name: "Adem" }], issues: [{ childId: "adem" }] },
  },
  "two entries of a child are joined on one phone, and the other writes about the one that has gone": {
    async happens({ first, second, clock }) {
      await first.change(actions.addChild(aChild("Adam", { id: "undated", birthDate: "" })));
      await clock.pass(2 * MINUTE);
      await second.keeper.rehydrateFromServer();
      await first.change(actions.joinChildren("adam", "undated"));
      await clock.pass(5000);
      await second.change(actions.addIssue(anIssue("Sleeps badly", "undated")));
    },
    server: { children: [{ id: "adam", joinedIds: ["undated"] }], issues: [{ childId: "adam" }] },
  },
  "the mother joins two entries of a child, while the father writes about the one that goes": {
    async happens({ first, hers, clock, server }) {
      await hers.change(actions.addChild(aChild("Adam", { id: "undated", birthDate: "" })));
      await clock.pass(2 * MINUTE);
      await first.keeper.rehydrateFromServer();
      expect(first.keeper.getShown().state.children).toHaveLength(2);
      Object.assign(server, { saves: false });
      await first.change(actions.addIssue(anIssue("Sleeps badly", "undated")));
      await clock.pass(5000);
      Object.assign(server, { saves: true });
      await hers.change(actions.joinChildren("adam", "undated"));
      await clock.pass(5000);
    },
    server: { children: [{ id: "adam", joinedIds: ["undated"] }], issues: [{ childId: "adam" }] },
  },
  "an answer is corrected on the other phone, and then the first one saves something else": {
    async happens({ first, second, clock }) {
      await first.change(answer("Yusuf"));
      await clock.pass(5000);
      await second.keeper.rehydrateFromServer();
      await second.change(answer("Yousef"));
      await clock.pass(5000);
      await first.change(actions.updateReminderSettings({ enabled: false }));
    },
    server: { parentProfile: { firstName: "Yousef" }, reminderSettings: { enabled: false } },
  },
  "an answer is set back on the other phone, days after the first one was closed right after its save": {
    async happens({ first, second, clock }) {
      await first.change(answer("Yusuf"));
      await clock.pass(5000);
      first.close();
      await clock.pass(3 * 24 * 60 * MINUTE);
      await second.keeper.resume();
      await second.change(answer(""));
      await clock.pass(2 * MINUTE);
      await first.start();
    },
    server: { parentProfile: { firstName: "" } },
  },
  "a child and an issue are removed on the other phone, a day after the first one was closed right after its save": {
    async happens({ first, second, clock }) {
      await first.change(answer("Yusuf"));
      await first.change(actions.addChild(aChild("Bilal")));
      await first.change(actions.addIssue(anIssue("Sleeps badly", "adam")));
      await clock.pass(5000);
      first.close();
      await clock.pass(24 * 60 * MINUTE);
      await second.keeper.resume();
      second.keeper.removeChild("bilal");
      await second.change(actions.removeIssue("sleeps badly"));
      await clock.pass(2 * MINUTE);
      await first.start();
    },
    server: { children: [{ name: "Adam" }], issues: [] },
  },
  "a removed child is entered again on the other phone, a day before the first one's session is renewed": {
    async happens({ first, second, father, clock }) {
      first.keeper.removeChild("adam");
      await clock.pass(2 * MINUTE);
      await second.keeper.resume();
      await second.change(actions.addChild(aChild("Adam")));
      await clock.pass(24 * 60 * MINUTE);
      await first.signIn(father);
    },
    server: { children: [{ name: "Adam" }] },
  },
  "a child is worked on, corrected and removed while the server takes no save": {
    async happens({ first, server, clock }) {
      await first.change(actions.addChild(aChild("Bilal")));
      await clock.pass(2 * MINUTE);
      server.saves = false;
      await first.change(actions.updateChild("bilal", { gender: "jongen" }));
      await first.change(actions.updateChild("bilal", { id: "belal", name: "Belal" }));
      await clock.pass(5 * MINUTE);
      first.keeper.removeChild("belal");
      await clock.pass(MINUTE);
      server.saves = true;
      await clock.pass(5 * MINUTE);
    },
    server: { children: [{ name: "Adam" }] },
  },
  "both phones read the server's copy before either has saved": {
    happens: bothRead,
    server: { parentProfile: { firstName: "Yusuf" }, reminderSettings: { enabled: false } },
  },
  "and a moment later the first one is put away": {
    async happens(family) {
      await bothRead(family);
      await family.clock.pass(10_000);
      family.first.close();
    },
    server: { parentProfile: { firstName: "Yusuf" }, reminderSettings: { enabled: false } },
  },
  "something more is entered right before a save, another phone saves over it, and soon the first one is put away": {
    async happens({ first, server, father, clock }) {
      server.travel = () => 1000;
      await first.change(answer("Yusuf"));
      await clock.pass(3000);
      await first.change(actions.updateParentProfile({ city: "Gouda" }));
      await clock.pass(5500);
      server.travel = () => 0;
      expect(server.requests).toEqual(["read", "save", "read"]);
      server.keep(father, aFamily("Adam"));
      await clock.pass(10_000);
      first.close();
    },
    server: { parentProfile: { firstName: "Yusuf", city: "Gouda" } },
  },
  "the first phone sleeps while the server's copy is on its way to it, and the other one saves meanwhile": {
    async happens({ first, second, clock, server }) {
      const slow = [0, 3 * MINUTE];
      server.travel = () => slow.shift() ?? 0;
      first.change(answer("Yusuf"));
      await clock.pass(5000);
      await second.change(actions.updateReminderSettings({ enabled: false }));
      await clock.pass(2 * MINUTE);
      second.close();
      await clock.pass(2 * MINUTE);
    },
    server: { parentProfile: { firstName: "Yusuf" }, reminderSettings: { enabled: false } },
  },
  "and then the first one signs out": {
    async happens(family) {
      await bothRead(family);
      const isSafe = family.first.keeper.sendUnsentChanges();
      await family.clock.pass(5000);
      expect(await isSafe).toBe(true);
      await family.first.signOut();
    },
    server: { parentProfile: { firstName: "Yusuf" }, reminderSettings: { enabled: false } },
  },
  "a tablet that was seldom used still has an earlier version's record, without notes": {
    async happens({ first, second, father, clock }) {
      await first.change(answer("Yusuf"));
      await clock.pass(5000);
      const old = {
        ...aFamily("Adam", "Bilal"),
        parentProfile: { firstName: "Y.", city: "Gouda" },
        reminderSettings: { lastProfileUpdate: "2026-01-01T08:00:00.000Z" },
      };
      second.items.clear();
      second.items.set(`tovrendel_app_state_${father}`, JSON.stringify(old));
      await second.start();
    },
    server: { parentProfile: { firstName: "Yusuf", city: "Gouda" }, children: [{ name: "Adam" }, { name: "Bilal" }] },
  },
  "a child that was renamed is removed, and the server never answers to its names": {
    async happens({ first, server, father, clock }) {
      await first.change(actions.addChild(aChild("Bilal")));
      await first.change(actions.updateChild("bilal", { id: "belal", name: "Belal" }));
      await clock.pass(2 * MINUTE);
      const isAboutName = () => server.requests.at(-1)?.startsWith("delete") === true;
      Object.assign(server, { travel: () => (isAboutName() ? 20_000 : 0), loses: isAboutName });
      first.keeper.removeChild("belal");
      await clock.pass(MINUTE);
      expect(server.holds(father).children).toHaveLength(1);
      Object.assign(server, { travel: () => 0, loses: () => false });
    },
    server: { children: [{ name: "Adam" }] },
  },
  "a child is changed offline, then corrected just when the app dies": {
    async happens({ first, server, clock }) {
      Object.assign(server, { reads: false, saves: false });
      await first.change(actions.updateChild("adam", { gender: "jongen" }));
      first.writesLeft = 0;
      first.change(correctName);
      await clock.pass(5000);
      first.writesLeft = Number.POSITIVE_INFINITY;
      Object.assign(server, { reads: true, saves: true });
      await first.start();
    },
    server: { children: [{ name: "Adam", gender: "jongen" }] },
  },
  "the phone's store fails for a while, and the app dies before the server has the change": {
    async happens({ first, server, clock }) {
      Object.assign(server, { reads: false, saves: false });
      first.storeWorks = false;
      await first.change(actions.addChild(aChild("Bilal")));
      first.storeWorks = true;
      await clock.pass(5000);
      Object.assign(server, { reads: true, saves: true });
      await first.start();
    },
    server: { children: [{ name: "Adam" }, { name: "Bilal" }] },
  },
  "a child is removed on one phone, and then the other saves something else": {
    async happens({ first, second, clock }) {
      await first.change(actions.addChild(aChild("Bilal")));
      await first.change(actions.saveActionPlan(aPlan({})));
      await clock.pass(5000);
      await second.start();
      await clock.pass(2 * MINUTE);
      first.keeper.removeChild("bilal");
      await first.change(actions.removeActionPlan("plan"));
      await clock.pass(5000);
      await second.change(answer("Yusuf"));
    },
    server: { children: [{ name: "Adam" }], actionPlans: [], parentProfile: { firstName: "Yusuf" } },
  },
  "a child is removed on the other phone, while the one on which it was entered saves something every minute": {
    async happens({ first, second, clock }) {
      await first.change(actions.addChild(aChild("Bilal")));
      for (const name of ["Y.", "Yusuf"]) {
        await clock.pass(0.7 * MINUTE);
        await first.change(answer(name));
      }
      await clock.pass(5000);
      await second.keeper.resume();
      second.keeper.removeChild("bilal");
      await clock.pass(5000);
      second.close();
      await first.change(actions.updateReminderSettings({ enabled: false }));
    },
    server: { children: [{ name: "Adam" }] },
  },
  "a child whose save got no answer is removed on the other phone, a day after the first one found it there": {
    async happens({ first, second, server, clock }) {
      const isAnswerLost = [false, false, false, true];
      server.loses = () => isAnswerLost.shift() ?? false;
      await first.change(actions.addChild(aChild("Bilal")));
      await clock.pass(2000);
      server.saves = false;
      await first.change(answer("Yusuf"));
      await clock.pass(5000);
      first.close();
      await clock.pass(24 * 60 * MINUTE);
      server.saves = true;
      await second.keeper.resume();
      second.keeper.removeChild("bilal");
      await clock.pass(2 * MINUTE);
      await first.start();
    },
    server: { children: [{ name: "Adam" }], parentProfile: { firstName: "Yusuf" } },
  },
  "both phones write about a child at once, one gets no answer, and a day later the child is removed on the other": {
    async happens({ first, second, server, clock }) {
      await first.change(answer("Yusuf"));
      await clock.pass(2 * MINUTE);
      const isAnswerLost = [false, false, false, true];
      server.loses = () => isAnswerLost.shift() ?? false;
      await first.change(actions.addIssue(anIssue("Sleeps badly", "adam")));
      await clock.pass(1000);
      await second.change(actions.addIssue(anIssue("Shouts", "adam")));
      await clock.pass(24 * 60 * MINUTE);
      second.keeper.removeChild("adam");
      await clock.pass(2 * MINUTE);
      await first.start();
    },
    server: { children: [] },
  },
  "a child was removed on the other phone, and an issue of another child comes without its id": {
    async happens({ first, server, father, clock }) {
      const issue = anIssue("Sleeps badly", "adam");
      await first.change(actions.addChild(aChild("Bilal")));
      await first.change(actions.addIssue(issue));
      await first.change(answer("Yusuf"));
      await clock.pass(2 * MINUTE);
      const { parentProfile } = first.state();
      server.keep(father, { ...aFamily("Adam"), parentProfile, issues: [{ ...issue, id: null as never }] });
      await first.change(actions.updateReminderSettings({ enabled: false }));
    },
    server: { children: [{ name: "Adam" }], issues: [{ id: "sleeps badly" }] },
  },
  "a child is corrected and then removed, whom his wife's record has under its old name": {
    async happens({ first, clock }) {
      await first.change(actions.addChild(aChild("Bilal")));
      await first.change(correctName);
      await clock.pass(5 * MINUTE);
      first.keeper.removeChild("adem");
      await clock.pass(5 * MINUTE);
    },
    server: { children: [{ name: "Bilal" }] },
  },
  "all data is cleared on one phone, and then the other saves something else": {
    async happens({ first, second, clock }) {
      await first.change(answer("Yusuf"));
      await clock.pass(5000);
      await second.start();
      await clock.pass(2 * MINUTE);
      await first.keeper.resetState({ everywhere: true });
      first.keeper.sendUnsentChanges();
      await clock.pass(5000);
      await second.change(actions.updateReminderSettings({ enabled: false }));
    },
    server: { onboardingCompleted: false, children: [], parentProfile: { firstName: "" } },
  },
  "all data is cleared while the other phone saves, on which something is entered after that": {
    async happens({ first, second, server, clock }) {
      server.travel = () => 1000;
      await second.change(actions.updateReminderSettings({ enabled: false }));
      await clock.pass(500);
      await first.keeper.resetState({ everywhere: true });
      first.keeper.sendUnsentChanges();
      await clock.pass(10_000);
      server.travel = () => 0;
      await second.change(actions.saveActionPlan(aPlan({})));
    },
    server: { onboardingCompleted: false, children: [], actionPlans: [{ id: "plan" }] },
  },
  "all data is cleared, and soon after that one phone changes all that the other one knows": {
    async happens({ first, second, clock }) {
      await first.keeper.resetState({ everywhere: true });
      await first.change(actions.updateParentProfile({ firstName: "Y.", city: "Gouda" }));
      await first.change(actions.saveActionPlan(aPlan({})));
      await clock.pass(5000);
      await second.start();
      await clock.pass(2 * MINUTE);
      await first.change(actions.updateParentProfile({ firstName: "Yusuf", city: "Delft" }));
      await first.change(actions.removeActionPlan("plan"));
      await clock.pass(5000);
      await second.start();
    },
    server: { parentProfile: { firstName: "Yusuf", city: "Delft" }, actionPlans: [] },
  },
  "the phone's store is full right after all data is cleared, and what is entered then reaches the server alone": {
    async happens({ first, clock }) {
      await first.keeper.resetState({ everywhere: true });
      first.storeWorks = false;
      await first.change(answer("Yusuf"));
      await clock.pass(5000);
      first.close();
      first.storeWorks = true;
      await first.start();
    },
    server: { parentProfile: { firstName: "Yusuf" } },
  },
  "a heavy record is long on its way, while the other phone saves something small": {
    async happens({ first, second, server, clock }) {
      await first.change(actions.addIssue(anIssue("x".repeat(1_000_000), "adam")));
      await clock.pass(2 * MINUTE);
      await second.start();
      await clock.pass(5 * MINUTE);
      const requests = server.requests.length;
      // The first phone's line is slow: it reads for 40 seconds, and saves for 90.
      const slow = [0, 40_000, 90_000, 0];
      server.travel = () => slow.shift() ?? 0;
      first.change(answer("Yusuf"));
      await clock.pass(43_000);
      expect(server.requests.slice(requests)).toEqual(["read", "save"]);
      await second.change(actions.updateReminderSettings({ enabled: false }));
      await clock.pass(10 * MINUTE);
    },
    server: { parentProfile: { firstName: "Yusuf" }, reminderSettings: { enabled: false } },
  },
  "the server has lost the record, and whoever still has it signs out": {
    async happens({ first, server, father, clock }) {
      await first.change(answer("Yusuf"));
      await clock.pass(5 * MINUTE);
      server.forget(father);
      await first.start();
      const isSafe = first.keeper.sendUnsentChanges();
      await clock.pass(5000);
      expect(await isSafe).toBe(true);
      await first.signOut();
    },
    server: { children: [{ name: "Adam" }], parentProfile: { firstName: "Yusuf" } },
  },
  "the server has lost the record, and a new phone has begun another one": {
    async happens({ first, second, server, father, clock }) {
      await first.change(answer("Yusuf"));
      await clock.pass(5000);
      await second.start();
      await clock.pass(2 * MINUTE);
      server.keep(father, aFamily("Bilal"));
      await second.change(actions.updateReminderSettings({ enabled: false }));
    },
    server: { children: [{ name: "Adam" }, { name: "Bilal" }] },
  },
  "the first run begins on a phone and ends on a tablet": {
    async happens({ first, second, server, father, clock }) {
      for (const phone of [first, second]) await phone.signOut();
      server.forget(father);
      await first.signIn(father);
      await first.change(answer("Yusuf"));
      await first.change(actions.addChild(aChild("Bilal")));
      await clock.pass(2 * MINUTE);
      await second.signIn(father);
      await second.change(actions.updateParentProfile({ city: "Gouda" }));
      await second.change(actions.completeOnboarding());
      await clock.pass(2 * MINUTE);
    },
    server: {
      onboardingCompleted: true,
      children: [{ name: "Adam" }, { name: "Bilal" }],
      parentProfile: { firstName: "Yusuf", city: "Gouda" },
    },
  },
};

const aPlan = (more: Partial<ActionPlan>) =>
  ({ id: "plan", content: "Read to him", savedAt: "", ...more }) as ActionPlan;

test.each(Object.entries(stories))("%s", async (_story, { happens, server }) => {
  const family = await createFamily();
  await happens(family);
  await family.clock.pass(2 * MINUTE);
  expect(family.server.holds(family.father)).toMatchObject(server);
  // And so it is on every phone that is opened now.
  const isIn = ({ session }: TestPhone) => session === family.father;
  for (const phone of [family.first, family.second].filter(isIn)) {
    await phone.start();
    await family.clock.pass(2 * MINUTE);
    expect(phone.state()).toMatchObject(server);
  }
});

describe("by a service that forgets what was removed", () => {
  /** The father removes a child that his wife still has. */
  async function removeBilal() {
    const family = await createFamily(["effects"]);
    const { first, second, hers, clock } = family;
    await first.change(actions.addChild(aChild("Bilal")));
    await clock.pass(2 * MINUTE);
    for (const phone of [hers, second]) await phone.start();
    first.keeper.removeChild("bilal");
    await clock.pass(2 * MINUTE);
    await second.keeper.resume();
    return family;
  }
  const namesOf = (phone: TestPhone) => phone.state().children.map(({ name }) => name);

  test("a child stays away when the app is closed before the answer to a partner sync", async () => {
    const { first, clock, server } = await removeBilal();
    server.travel = () => (server.requests.at(-1) === "partner sync" ? 1000 : 0);
    first.start();
    await clock.pass(1500);
    expect(server.requests.at(-1)).toBe("partner sync");
    first.close();
    await clock.pass(24 * 60 * MINUTE);
    server.travel = () => 0;
    await first.start();
    await clock.pass(2 * MINUTE);
    expect(namesOf(first)).toEqual(["Adam"]);
  });

  test("nor does it come back under the name to which its mother has corrected it", async () => {
    const { first, hers, clock } = await removeBilal();
    await hers.change(actions.updateChild("bilal", { id: "belal", name: "Belal" }));
    await clock.pass(2 * MINUTE);
    await first.start();
    await clock.pass(2 * MINUTE);
    expect(namesOf(first)).toEqual(["Adam"]);
  });

  test("nor under the name that it had before, on a phone that only heard of its removal", async () => {
    const { first, second, clock } = await createFamily(["effects"]);
    await first.change(actions.addChild(aChild("Bilal")));
    await first.change(correctName);
    await clock.pass(2 * MINUTE);
    await second.keeper.resume();
    first.keeper.removeChild("adem");
    await clock.pass(2 * MINUTE);
    await second.start();
    await clock.pass(2 * MINUTE);
    expect(namesOf(second)).toEqual(["Bilal"]);
  });

  test.each([
    ["minutes", 2 * MINUTE],
    ["seconds", 5000],
  ])(
    "one that was entered again on the other phone stays, also when the first one last looked %s ago",
    async (_time, ms) => {
      const { first, second, clock } = await removeBilal();
      await first.keeper.resume();
      await second.change(actions.addChild(aChild("Bilal")));
      await clock.pass(ms);
      await first.keeper.syncWithPartner();
      await clock.pass(2 * MINUTE);
      expect([first, second].map(namesOf)).toEqual(Array(2).fill(["Adam", "Bilal"]));
    },
  );
});

test("the last child that is removed goes on the other phone, too, by a service that answers null for an empty list", async () => {
  const { first, second, clock } = await createFamily(["bare"]);
  first.keeper.removeChild("adam");
  await clock.pass(2 * MINUTE);
  await second.keeper.resume();
  expect(second.state().children).toEqual([]);
});

test("a save costs a read, a write and two looks, and a read that brings nothing new writes nothing on the phone", async () => {
  const { first, server, clock } = await createFamily();
  await first.change(answer("Yusuf"));
  await clock.pass(5000);
  expect(server.requests).toEqual(["read", "save"]);
  await clock.pass(1.1 * MINUTE);
  expect(server.requests).toEqual(["read", "save", "read", "read"]);
  first.writesLeft = 0;
  await first.keeper.rehydrateFromServer();
  await clock.pass(MINUTE);
  expect(first.writesLeft).toBe(0);
});

test("an idle phone sends nothing, also when the service forgets what only this app knows", async () => {
  const { first, server, clock } = await createFamily(["strip"]);
  await first.change(correctName);
  await first.change(actions.updateChild("adem", { profileNumber: 7 }));
  await first.keeper.resetState({ everywhere: true });
  await first.change(actions.addChild(aChild("Bilal")));
  await clock.pass(5 * MINUTE);
  server.requests.length = 0;
  await first.start();
  await clock.pass(60 * MINUTE);
  expect(server.requests).toEqual(["read"]);
});

test("a correction counts also when it comes from a phone whose clock is a day slow", async () => {
  const { first, server, father, clock } = await createFamily();
  await first.change(answer("Yusuf"));
  await clock.pass(2 * MINUTE);
  const isSlow = { ...clock, now: () => new Date(clock.now().getTime() - 24 * 60 * MINUTE) };
  const tablet = createTestPhone(isSlow, server);
  await tablet.start();
  await tablet.signIn(father);
  await tablet.change(answer("Yousef"));
  await clock.pass(2 * MINUTE);
  await first.start();
  await clock.pass(2 * MINUTE);
  expect([first.state(), server.holds(father)]).toMatchObject(
    Array(2).fill({ parentProfile: { firstName: "Yousef" } }),
  );
});

test("a wife's phone can save what she enters after her husband's plan for nobody in particular", async () => {
  const { first, hers, server, mother, clock } = await createFamily();
  await first.change(actions.saveActionPlan(aPlan({})));
  await clock.pass(5000);
  await hers.start();
  await hers.change(answer("Amina"));
  await clock.pass(5000);
  const record: AppState = server.holds(mother);
  expect(record.parentProfile.firstName).toBe("Amina");
});

test("a child that the service deletes is gone from both parents' phones at their next start, and stays gone", async () => {
  const { first, second, hers, server, father, mother, clock } = await createFamily();
  await first.change(actions.addChild(aChild("Maryam")));
  await clock.pass(2 * MINUTE);
  await hers.start();
  await clock.pass(2 * MINUTE);
  const names = () =>
    [first, second, hers].map((phone) =>
      phone
        .state()
        .children.map(({ name }) => name)
        .join(),
    );
  expect(names()).toEqual(["Adam,Maryam", "Adam", "Adam,Maryam"]);

  for (const parent of [father, mother]) server.deleteChild(parent, "Maryam");
  // This one hasn't heard of it, and saves all that it has.
  await first.change(answer("Yusuf"));
  await clock.pass(2 * MINUTE);
  for (const phone of [first, second, hers]) {
    await phone.start();
    await phone.change(actions.updateReminderSettings({ enabled: false }));
    await clock.pass(2 * MINUTE);
  }
  expect(names()).toEqual(["Adam", "Adam", "Adam"]);
});

/*
 * Drives the record keeper through a simulated phone, server and clock, and checks that nobody's
 * data is lost, mixed up or brought back. Most cases are entries of a table: each begins with a
 * signed-in family whose record is settled, plays out its events, and then has the phone's state,
 * the server's copy and the phone's store compared with the expected words. The tests after the
 * table look at timing, at accounts taking turns on one phone, at the answer given before a
 * sign-out, and at the loading flags. Time is moved on by hand with `clock.pass`, so a promise
 * that waits for a timer or a slow answer must not be awaited before the clock has moved.
 */
import { HOUR_MS } from "@/constants/time";
import * as actions from "./actions";
import {
  createRecordServer,
  createTestClock,
  createTestPhone,
  type RecordServer,
  type TestClock,
  type TestPhone,
} from "./test-phones";
import { aChild, aFamily, anIssue } from "./testing";
import type { AppState } from "./types";

/**
 * These ids have to match the order in which `createWorld` adds the accounts: Amina first, Yusuf
 * second.
 */
const AMINA = 1;
const YUSUF = 2;

type World = { clock: TestClock; server: RecordServer; phone: TestPhone };

/**
 * Phone and server get the same clock, so one `clock.pass` moves the timers of both.
 */
async function createWorld(): Promise<World> {
  const clock = createTestClock();
  const server = createRecordServer(clock);
  // One at a time, because the order of adding decides which account goes with `AMINA` and which
  // with `YUSUF`.
  for (const name of ["Amina", "Yusuf"]) await server.addAccount(name);
  return { clock, server, phone: createTestPhone(clock, server) };
}

/** A phone on which Amina is signed in and has her family's record, sent and all. */
async function createFamilyWorld(...children: string[]): Promise<World> {
  const world = await createWorld();
  // The server has the record before the sign-in, so the phone gets it by reading, as it would
  // with an existing account.
  world.server.keep(AMINA, aFamily(...children));
  await world.phone.start();
  await world.phone.signIn(AMINA);
  await world.clock.pass(5000);
  // Emptied after the five seconds in which the sign-in's own traffic settles. Tests can then
  // compare `requests` as a whole with what they caused themselves.
  world.server.requests.length = 0;
  return world;
}

/**
 * Changes the server object itself. Stories that need half a failure set `reads` or `saves` alone:
 * with `reads` off and `saves` on, a save that skipped its read would still get through and be
 * noticed.
 */
const offline = (server: RecordServer) => Object.assign(server, { reads: false, saves: false });
const online = (server: RecordServer) => Object.assign(server, { reads: true, saves: true });

/** Names of the children and words of the issues. */
const wordsOf = ({ children, issues }: AppState) => [
  ...children.map(({ name }) => name),
  ...issues.map(({ description }) => description),
];

/**
 * `family` names the children in the record at the start, just Adam when left out. `phone` and
 * `server` are the words expected at the end, in order: children first, then issues.
 */
type Story = {
  happens: (world: World) => Promise<unknown>;
  family?: string[];
  phone: string[];
  server: string[];
};

const stories: Record<string, Story> = {
  "a sign-in while reading fails, then a step of the onboarding": {
    family: [],
    // The phone's own copy of the record has no children, while the server has got three since.
    // The change made before the server could be read must be merged into those three, not replace
    // them.
    async happens({ phone, server, clock }) {
      await phone.signOut();
      server.keep(AMINA, aFamily("Adam", "Bilal", "Safiya"));
      server.reads = false;
      await phone.signIn(AMINA);
      await phone.change(actions.updateParentProfile({ firstName: "Amina" }));
      await clock.pass(5000);
      // Saving works at this point. A save sent without a successful read before it would have
      // left fewer than three children here.
      expect(wordsOf(server.holds(AMINA))).toHaveLength(3);
      server.reads = true;
      // Nothing calls the keeper during this minute, so the read has to be tried again by itself.
      await clock.pass(60_000);
      expect(phone.state().parentProfile.firstName).toBe("Amina");
      expect(phone.state().onboardingCompleted).toBe(true);
    },
    phone: ["Adam", "Bilal", "Safiya"],
    server: ["Adam", "Bilal", "Safiya"],
  },
  "a child added offline, the app closed, then opened online": {
    async happens({ phone, server, clock }) {
      offline(server);
      await phone.change(actions.addChild(aChild("Bilal")));
      await clock.pass(5000);
      online(server);
      // Starting the phone again stands for closing and opening the app. Bilal must come back from
      // the phone's store, still marked as unsent, and go out with the exchange that belongs to
      // the start.
      await phone.start();
    },
    phone: ["Adam", "Bilal"],
    server: ["Adam", "Bilal"],
  },
  "a child removed offline, the app closed, then opened online": {
    family: ["Adam", "Bilal"],
    async happens({ phone, server, clock }) {
      offline(server);
      // `removeChild` waits for its exchange, or for the clock to reach the limit of 5000 ms. The
      // clock therefore has to move while the removal is under way.
      await Promise.all([phone.keeper.removeChild("bilal"), clock.pass(5000)]);
      online(server);
      await phone.start();
      await clock.pass(0);
      // The removal has to be remembered across the restart and go out as a request of its own,
      // besides Bilal being gone from both records.
      expect(server.requests).toContain("delete Bilal");
    },
    phone: ["Adam"],
    server: ["Adam"],
  },
  "a failed push is tried again when the user returns to the app": {
    async happens({ phone, server, clock }) {
      offline(server);
      await phone.change(actions.addIssue(anIssue("Sleeps badly", "adam")));
      // Long enough for the push to be due and to fail: changes are held back for more than one
      // second and at most two.
      await clock.pass(2000);
      online(server);
      // The clock stands still from here on, so it is the return to the app that sends the issue,
      // not a timed retry.
      await phone.keeper.resume();
    },
    phone: ["Adam", "Sleeps badly"],
    server: ["Adam", "Sleeps badly"],
  },
  "another phone of the account stored a child while this one was open": {
    async happens({ phone, server, clock }) {
      // The server's copy changes behind the phone's back. The push for Safiya reads it first and
      // merges, which puts the phone's own children before the one that came from elsewhere: Adam,
      // Safiya, Bilal.
      server.keep(AMINA, aFamily("Adam", "Bilal"));
      await phone.change(actions.addChild(aChild("Safiya")));
      await clock.pass(2000);
    },
    phone: ["Adam", "Safiya", "Bilal"],
    server: ["Adam", "Safiya", "Bilal"],
  },
  "a child corrected offline keeps what another phone adds to it": {
    async happens({ phone, server, clock }) {
      offline(server);
      // The correction changes the id along with the name. The server's copy still speaks of
      // "adam", so the merge must know that he is now "adem", or else Adam would return as a
      // second child and the new issue would point to nobody here.
      await phone.change(actions.updateChild("adam", { id: "adem", name: "Adem" }));
      server.keep(AMINA, { ...aFamily("Adam"), issues: [anIssue("Sleeps badly", "adam")] });
      online(server);
      await clock.pass(2000);
      expect(phone.state().issues[0].childId).toBe("adem");
    },
    phone: ["Adem", "Sleeps badly"],
    server: ["Adem", "Sleeps badly"],
  },
  "an issue removed offline, whose child is then corrected": {
    async happens({ phone, server, clock }) {
      await phone.change(actions.addIssue(anIssue("Sleeps badly", "adam")));
      await clock.pass(5 * 60_000);
      // Reading goes on working, so the phone keeps meeting the issue it has removed in the
      // server's copy. There it belongs to "adam", and the removal must still count after the
      // child has become "adem".
      server.saves = false;
      await phone.change(actions.removeIssue("sleeps badly"));
      await clock.pass(5000);
      await phone.change(actions.updateChild("adam", { id: "adem", name: "Adem" }));
      server.saves = true;
      await clock.pass(60_000);
    },
    phone: ["Adem"],
    server: ["Adem"],
  },
  "a child corrected here doesn't come back from the partner as it was": {
    async happens({ phone, server, clock }) {
      server.marry(AMINA, YUSUF);
      server.keep(YUSUF, { ...aFamily("Adam"), issues: [anIssue("Sleeps badly", "adam")] });
      await phone.change(actions.updateChild("adam", { id: "adem", name: "Adem" }));
      await clock.pass(2000);
      // The correction has reached the server before the partner's data comes in. What follows
      // thus shows that the old id is still remembered after a successful save, not just while the
      // change is waiting.
      expect(server.requests).toEqual(["read", "save"]);
      await phone.keeper.rehydrateFromServer();
      expect(phone.state().issues[0].childId).toBe("adem");
    },
    phone: ["Adem", "Sleeps badly"],
    server: ["Adem", "Sleeps badly"],
  },
  "a phone slept between reading and saving, while another one stored a child": {
    family: ["Adam", "Bilal"],
    async happens({ phone, server, clock }) {
      // Trips are slow just while the deletion is the latest request. That opens a gap of 30
      // seconds in which another phone can store Safiya, and a save built on what was read before
      // the gap would wipe her out.
      server.travel = () => (server.requests.at(-1) === "delete Bilal" ? 30_000 : 0);
      // Not awaited, since the removal can't finish before the clock moves below.
      phone.keeper.removeChild("bilal");
      await clock.pass(30_000);
      server.keep(AMINA, aFamily("Adam", "Safiya"));
      server.travel = () => 0;
      await clock.pass(60_000);
    },
    phone: ["Adam", "Safiya"],
    server: ["Adam", "Safiya"],
  },
  "a partner sync waits for what is unsent": {
    async happens({ phone, server, clock }) {
      await phone.change(actions.addChild(aChild("Bilal")));
      server.marry(AMINA, YUSUF);
      server.keep(YUSUF, { ...aFamily("Adam"), issues: [anIssue("Sleeps badly", "adam")] });
      // Bilal is still unsent here. The start runs its exchange before the partner sync, so he is
      // on the server before Yusuf's record, which doesn't have him, is merged in.
      await phone.start();
      await clock.pass(0);
    },
    phone: ["Adam", "Bilal", "Sleeps badly"],
    server: ["Adam", "Bilal", "Sleeps badly"],
  },
  "an earlier version left what the server refuses": {
    // Several lists pair an entry that can be identified with one that lacks its id, child or
    // date. The incomplete ones must not block the save: "Of nobody" is gone at the end, while
    // "Sleeps badly" and the new child arrive.
    async happens({ phone, clock }) {
      const left = {
        ...aFamily("Adam"),
        parentProfile: { hasNoChildren: null },
        environments: [{ completed: true }],
        issues: [{ id: "1", childId: "adam", description: "Sleeps badly" }, { description: "Of nobody" }],
        actionPlans: [{ id: "1" }, {}],
        dailyCheckins: [{ date: "2026-02-01", prayer: "fajr" }, { prayer: "fajr" }],
        dailyTipCompletions: [{ date: "2026-02-01", tipId: "1" }, { tipId: "1" }],
      };
      // Written straight into the store, under the account's own key and without sync notes, so
      // the keeper takes the record as never synced.
      phone.items.set(`tovrendel_app_state_${AMINA}`, JSON.stringify(left));
      await phone.start();
      await phone.change(actions.addChild(aChild("Bilal")));
      await clock.pass(2000);
    },
    phone: ["Adam", "Bilal", "Sleeps badly"],
    server: ["Adam", "Bilal", "Sleeps badly"],
  },
  "a new phone gets children and issues without their ids, then adds a child": {
    family: [],
    async happens({ server, clock }) {
      const [child, issue] = [{ ...aChild("Adam"), id: "" }, anIssue("Sleeps badly", "adam_20190403", { id: "" })];
      server.keep(AMINA, { ...aFamily(), children: [child], issues: [issue, { ...issue, childId: "" }] });
      // The second phone does all the work here. The first one isn't told of anything, which is
      // why the story expects no words on it.
      const other = createTestPhone(clock, server);
      await other.start();
      await other.signIn(AMINA);
      await other.change(actions.addChild(aChild("Bilal")));
      await clock.pass(2000);
      // The new phone has to give the child an id and make the issue point to that same id. Both
      // issues have the same words, and one of them is expected to remain.
      expect(other.state().issues[0].childId).toBe(other.state().children[0].id);
    },
    phone: [],
    server: ["Adam", "Bilal", "Sleeps badly"],
  },
  "a reset that leaves the server's copy, then a change": {
    async happens({ phone, clock }) {
      // Without `everywhere` the notes hold no clearing. The push after the next change therefore
      // reads Adam from the server and brings him back instead of overwriting him.
      await phone.keeper.resetState();
      await phone.change(actions.updateParentProfile({ firstName: "Amina" }));
      await clock.pass(2000);
    },
    phone: ["Adam"],
    server: ["Adam"],
  },
  "all data cleared everywhere, then the onboarding anew": {
    async happens({ phone, clock }) {
      // With `everywhere` the notes remember the moment of clearing, so the next change replaces
      // the server's copy and Adam stays away.
      await phone.keeper.resetState({ everywhere: true });
      await phone.change(actions.addChild(aChild("Bilal")));
      await phone.change(actions.completeOnboarding());
      await clock.pass(2000);
    },
    phone: ["Bilal"],
    server: ["Bilal"],
  },
  "the names of twins were mixed up, and one of them is known for an issue": {
    family: ["Adam", "Bilal"],
    async happens({ phone, server, clock }) {
      await phone.change(actions.addIssue(anIssue("Sleeps badly", "adam")));
      await clock.pass(2000);
      // The detour by "third" is needed because a change to an id already in use is refused. The
      // issue follows its child: "adam" becomes "third" and then "bilal", while the other twin
      // goes from "bilal" to "adam".
      for (const [id, name] of [
        ["adam", "Third"],
        ["bilal", "Adam"],
        ["third", "Bilal"],
      ]) {
        await phone.change(actions.updateChild(id, { id: name.toLowerCase(), name }));
      }
      await clock.pass(2000);
      // Another exchange, now with a server copy that has the new ids. Applying the corrections to
      // it a second time would swap the twins back and hand the issue to "adam".
      await phone.start();
      for (const { issues } of [phone.state(), server.holds(AMINA)]) expect(issues[0].childId).toBe("bilal");
    },
    phone: ["Bilal", "Adam", "Sleeps badly"],
    server: ["Bilal", "Adam", "Sleeps badly"],
  },
  "a child added while the phone's store can't be read": {
    async happens({ phone, clock }) {
      phone.storeWorks = false;
      await phone.start();
      // The record is locked while the store can't be read, so the change waits on it. Once
      // `resume` gets the record read, the waiting change is applied on top, which gives Adam and
      // Bilal rather than Bilal alone.
      await phone.change(actions.addChild(aChild("Bilal")));
      phone.storeWorks = true;
      await phone.keeper.resume();
      await clock.pass(2000);
    },
    phone: ["Adam", "Bilal"],
    server: ["Adam", "Bilal"],
  },
  "the phone's store can't be read at the start": {
    async happens({ phone, server, clock }) {
      phone.storeWorks = false;
      await phone.start();
      // The phone shows an empty record at this moment, so this removal is aimed at a child it
      // doesn't know. Adam must survive it on both sides once the store can be read.
      await phone.change(actions.removeChild("adam"));
      await clock.pass(5000);
      expect(wordsOf(server.holds(AMINA))).toEqual(["Adam"]);
      expect(phone.keeper.getShown().restoreFailed).toBe(true);
      phone.storeWorks = true;
      // A failed read is tried again after 5000 ms, so ten seconds leave room for a try that
      // succeeds.
      await clock.pass(10_000);
    },
    phone: ["Adam"],
    server: ["Adam"],
  },
  "the phone can't tell at the start who is signed in": {
    async happens({ phone, clock }) {
      phone.sessionWorks = false;
      await phone.start();
      // An unknown user isn't the same as nobody signed in. The record is still locked, so it
      // doesn't count as known: `restoring` stays true although the first try is over, and that
      // combination is what sets `restoreFailed`.
      expect(phone.keeper.getShown()).toMatchObject({ userId: null, restoring: true, restoreFailed: true });
      phone.sessionWorks = true;
      await clock.pass(5000);
      expect(phone.keeper.getShown()).toMatchObject({ userId: AMINA, restoring: false });
    },
    phone: ["Adam"],
    server: ["Adam"],
  },
  "nor when a change is due": {
    async happens({ phone, clock }) {
      await phone.change(actions.addChild(aChild("Bilal")));
      // The session fails just when the push falls due. The change has to stay waiting and go out
      // in the minute after the session can be read again.
      phone.sessionWorks = false;
      await clock.pass(5000);
      phone.sessionWorks = true;
      await clock.pass(60_000);
    },
    phone: ["Adam", "Bilal"],
    server: ["Adam", "Bilal"],
  },
};

test.each(Object.entries(stories))("%s", async (_story, { happens, family = ["Adam"], phone, server }) => {
  const world = await createFamilyWorld(...family);
  await happens(world);
  // Lets finish what is already due, without moving time on to a later retry that could hide a
  // failure.
  await world.clock.pass(0);
  expect(wordsOf(world.phone.state())).toEqual(phone);
  expect(wordsOf(world.server.holds(AMINA))).toEqual(server);
  // What the phone shows is also what it has stored.
  const stored = JSON.parse(world.phone.items.get(`tovrendel_app_state_${AMINA}`)!);
  expect(wordsOf(stored)).toEqual(phone);
});

test("a run of changes is sent once, when it is over", async () => {
  const { phone, server, clock } = await createFamilyWorld("Adam");
  for (const name of ["Bilal", "Safiya", "Zaynab"]) {
    phone.change(actions.addChild(aChild(name)));
    await clock.pass(1000);
  }
  // The changes come at 0, 1000 and 2000 ms. At 3000 nothing has been sent, since each change
  // starts the wait anew; by 4000 one read and one save carry all three children.
  expect(server.requests).toEqual([]);
  await clock.pass(1000);
  expect(server.requests).toEqual(["read", "save"]);
  expect(wordsOf(server.holds(AMINA))).toHaveLength(4);
});

test("two changes made without waiting both count, and no two children get one id", async () => {
  const { phone } = await createFamilyWorld("Adam");
  const answers = [
    phone.change(actions.addChild(aChild("Bilal"))),
    phone.change(actions.addChild(aChild("Bilal"))),
    phone.change(actions.updateChild("bilal", { id: "adam", name: "Adam" })),
    phone.change(actions.updateParentProfile({ firstName: "Amina" })),
  ];
  // Each change sees the result of the one before, though none was awaited. The second Bilal and
  // the renaming to "adam" would both take an id in use, so they answer false and leave the record
  // as it was; the profile change after them still counts.
  expect(await Promise.all(answers)).toEqual([true, false, false, true]);
  expect(wordsOf(phone.state())).toEqual(["Adam", "Bilal"]);
  expect(phone.state().parentProfile.firstName).toBe("Amina");
});

test("another account gets its own record, never the one in memory", async () => {
  const { phone, server, clock } = await createFamilyWorld("Adam");
  await phone.change(actions.addChild(aChild("Bilal")));
  server.reads = false;
  // The session ends without a sign-out, so the keeper isn't asked to put the record away. It has
  // to store Amina's unsent child itself when it finds that someone else is signed in.
  phone.session = null;
  await phone.signIn(YUSUF);
  expect(wordsOf(phone.state())).toEqual([]);
  server.reads = true;
  await clock.pass(60_000);
  expect(wordsOf(server.holds(YUSUF))).toEqual([]);
  await phone.signIn(AMINA);
  await clock.pass(0);
  expect(wordsOf(server.holds(AMINA))).toEqual(["Adam", "Bilal"]);
});

test("who signs out offline goes on from there; whoever comes meanwhile sees and sends nothing of it", async () => {
  const { phone, server, clock } = await createFamilyWorld("Adam", "Bilal");
  server.marry(AMINA, YUSUF);
  server.keep(YUSUF, { ...aFamily("Adam", "Bilal"), issues: [anIssue("Sleeps badly", "adam")] });
  await phone.keeper.rehydrateFromServer();
  await phone.change(actions.removeIssue("sleeps badly"));
  // An hour settles the removal of the issue, so that later it is a remembered removal and not one
  // still waiting to be sent.
  await clock.pass(HOUR_MS);
  offline(server);
  await phone.change(actions.addChild(aChild("Safiya")));
  await Promise.all([phone.keeper.removeChild("bilal"), clock.pass(5000)]);
  await phone.signOut();
  expect(wordsOf(phone.state())).toEqual([]);

  online(server);
  const sara = await server.addAccount("Sara");
  await phone.signIn(sara);
  await phone.change(actions.addChild(aChild("Zaynab")));
  await clock.pass(HOUR_MS);
  for (const record of [phone.state(), server.holds(sara)]) expect(wordsOf(record)).toEqual(["Zaynab"]);
  await phone.signOut();

  await phone.signIn(AMINA);
  await clock.pass(HOUR_MS);
  // Yusuf's record was set up with Bilal and the issue. For neither to come back, the notes of
  // what Amina removed must outlast her sign-out and Sara's use of the phone.
  for (const record of [phone.state(), server.holds(AMINA)]) expect(wordsOf(record)).toEqual(["Adam", "Safiya"]);
});

test("two people use one phone in turn, each answer taking a minute: neither sees, loses or gets anything of the other's", async () => {
  const { phone, server, clock } = await createFamilyWorld("Adam");
  server.keep(YUSUF, aFamily("Bilal"));
  const people: Record<number, string[]> = { [AMINA]: ["Adam"], [YUSUF]: ["Bilal"] };
  // Thirty seconds each way, so a read followed by a save takes two minutes. The session lengths
  // below end at different points of that, such as before the first request arrives or while an
  // answer is on its way back.
  server.travel = () => 30_000;
  // Each session ends at another moment of what is under way, without a word to the server.
  for (const [turn, seconds] of [5, 35, 65, 95, 125, 155, 10, 40, 70, 100].entries()) {
    const userId = turn % 2 === 0 ? YUSUF : AMINA;
    phone.session = null;
    phone.signIn(userId);
    await clock.pass(1000);
    const name = `${userId} ${turn}`;
    phone.change(actions.addChild(aChild(name)));
    people[userId].push(name);
    for (let second = 0; second < seconds; second += 5) {
      await clock.pass(5000);
      // The shown words must be among the person's own, not the other way round: older ones may
      // still be on their way. In the first turn Yusuf may see just "2 0" while "Bilal" is yet to
      // be read, but a word of Amina's would fail.
      expect(people[userId]).toEqual(expect.arrayContaining(wordsOf(phone.state())));
      expect(wordsOf(phone.state())).toContain(name);
    }
  }
  for (const userId of [YUSUF, AMINA]) {
    phone.session = null;
    phone.signIn(userId);
    await clock.pass(10 * 60_000);
    for (const record of [phone.state(), server.holds(userId)]) {
      // Sorted, because the order depends on when each child was merged in.
      expect(wordsOf(record).sort()).toEqual(people[userId].sort());
    }
  }
});

test("a partner sync keeps the phone's permissions set-up", async () => {
  const { phone, server } = await createFamilyWorld("Adam");
  await phone.change(actions.completePermissionsSetup());
  server.marry(AMINA, YUSUF);
  server.keep(YUSUF, aFamily("Adam", "Bilal"));
  await phone.keeper.rehydrateFromServer();
  expect(wordsOf(phone.state())).toEqual(["Adam", "Bilal"]);
  // Taking over the merged record brings in Bilal, but must leave this flag as it was set on the
  // phone.
  expect(phone.state().permissionsSetupCompleted).toBe(true);
});

test("on the return to the app, what the other parent or another phone changed is there", async () => {
  const { phone, server, clock } = await createFamilyWorld("Adam");
  await clock.pass(10 * 60_000);
  // Ten quiet minutes cause no traffic: a phone with nothing to send doesn't ask the server by
  // itself.
  expect(server.requests).toEqual([]);
  server.keep(AMINA, aFamily("Adam", "Bilal"));
  await phone.keeper.resume();
  expect(wordsOf(phone.state())).toEqual(["Adam", "Bilal"]);
  expect(server.requests).toEqual(["read"]);
});

test("who comes and goes while the server holds its answer asks it once more, not once each time", async () => {
  const { phone, server, clock } = await createFamilyWorld();
  server.travel = () => 60_000;
  for (let count = 0; count < 5; count++) {
    phone.keeper.resume();
    await clock.pass(10_000);
  }
  server.travel = () => 0;
  await clock.pass(3 * 60_000);
  // The calls come at 0, 10, 20, 30 and 40 seconds, while the first answer needs longer than that.
  // The first call has its own read, and the four that follow share one more, which starts late
  // enough to see what changed meanwhile.
  expect(server.requests).toEqual(["read", "read"]);
});

describe("whether a sign-out would lose something", () => {
  test("what has arrived isn't lost, though the answer got lost on the way", async () => {
    const { phone, server, clock } = await createFamilyWorld("Adam");
    // One entry for each trip: the read there and back, then the save there and back. The last is
    // lost, so the server has stored Bilal but the phone doesn't hear of it.
    const isSaveDone = [false, false, false, true];
    server.loses = () => isSaveDone.shift() ?? false;
    await phone.change(actions.addChild(aChild("Bilal")));
    await clock.pass(2000);
    expect(isSaveDone).toEqual([]);
    const answer = phone.keeper.sendUnsentChanges();
    await clock.pass(0);
    expect(await answer).toBe(true);
    // The second read finds Bilal on the server, which settles the question without saving again.
    expect(server.requests).toEqual(["read", "save", "read"]);
  });

  test("what the server has got isn't lost, however long it takes to look at it again", async () => {
    const { phone, server, clock } = await createFamilyWorld("Adam");
    await phone.change(actions.addChild(aChild("Bilal")));
    await clock.pass(5000);
    // The look can't be over within the limit of 5000 ms, so the answer falls back on what is
    // known by then: the save was confirmed earlier.
    server.travel = () => 60_000;
    const answer = phone.keeper.sendUnsentChanges();
    await clock.pass(5000);
    expect(await answer).toBe(true);
  });

  test.each([
    ["all is sent", 100, true],
    ["the server takes too long", 4000, false],
  ])("%s", async (_why, travel, expected) => {
    const { phone, server, clock } = await createFamilyWorld("Adam");
    // With nothing unsent the answer comes at once, without the clock having to move.
    expect(await phone.keeper.sendUnsentChanges()).toBe(true);
    await phone.change(actions.addChild(aChild("Bilal")));
    server.travel = () => travel;
    const answer = phone.keeper.sendUnsentChanges();
    await clock.pass(5000);
    expect(await answer).toBe(expected);
  });
});

describe("what the gate is told", () => {
  const flags = ({ keeper }: TestPhone) => {
    const { loading, restoring } = keeper.getShown();
    return { loading, restoring };
  };
  const open = { loading: false, restoring: false };

  test("a sign-in on a fresh phone may yet bring a finished record", async () => {
    const { phone, server, clock } = await createWorld();
    server.keep(AMINA, aFamily("Adam"));
    await phone.start();
    expect(flags(phone)).toEqual(open);
    server.travel = () => 1000;
    phone.signIn(AMINA);
    // Checked before any time has passed: the flag must be up from the very start of the sign-in,
    // or the gate could take the empty record for a new user's.
    expect(flags(phone)).toEqual({ loading: false, restoring: true });
    // The read takes 1000 ms each way, so at 1500 the answer is still on its way, and at 2000 the
    // record is there.
    await clock.pass(1500);
    expect(flags(phone)).toEqual({ loading: false, restoring: true });
    await clock.pass(500);
    expect(flags(phone)).toEqual(open);
    expect(phone.state().onboardingCompleted).toBe(true);
  });

  test("while the server can't be read, nobody knows whether there is a record", async () => {
    const { phone, server, clock } = await createWorld();
    server.keep(AMINA, aFamily("Adam"));
    server.reads = false;
    await phone.start();
    await phone.signIn(AMINA);
    await clock.pass(60_000);
    expect(phone.keeper.getShown()).toMatchObject({ restoring: true, restoreFailed: true });
    server.reads = true;
    await clock.pass(60_000);
    expect(phone.keeper.getShown()).toMatchObject({ restoring: false, restoreFailed: false });
    expect(wordsOf(phone.state())).toEqual(["Adam"]);
  });

  test("a new account has nothing to be read, also after a restart without a connection", async () => {
    const { phone, server, clock } = await createWorld();
    await phone.start();
    offline(server);
    await phone.signIn(AMINA);
    // The reset notes that the server has nothing to be read. That note is stored with the record,
    // so after the restart the phone doesn't wait for a server it can't reach.
    await phone.keeper.resetState();
    await phone.change(actions.updateParentProfile({ firstName: "Amina" }));
    await phone.start();
    await clock.pass(60_000);
    expect(phone.keeper.getShown()).toMatchObject({ restoring: false, restoreFailed: false });
    online(server);
    await clock.pass(300_000);
    expect(server.holds(AMINA).parentProfile.firstName).toBe("Amina");
  });

  test("a finished record on the phone waits for no server", async () => {
    const { phone, server, clock } = await createFamilyWorld("Adam");
    server.travel = () => 1000;
    // Not awaited, since the start goes on to an exchange of two seconds. The flags must open
    // before that, as soon as the finished record has come from the phone's store.
    phone.start();
    await clock.pass(0);
    expect(flags(phone)).toEqual(open);
    expect(wordsOf(phone.state())).toEqual(["Adam"]);
  });

  test("nor does who was halfway the onboarding", async () => {
    const { phone, server, clock } = await createWorld();
    await phone.start();
    // The server answers without delay here, so the phone learns that it has no record yet. Since
    // that is kept in the store, the unfinished record is enough to open the gate after the
    // restart.
    await phone.signIn(AMINA);
    await phone.change(actions.updateParentProfile({ firstName: "Amina" }));
    server.travel = () => 1000;
    phone.start();
    await clock.pass(0);
    expect(flags(phone)).toEqual(open);
    expect(phone.state().parentProfile.firstName).toBe("Amina");
  });
});

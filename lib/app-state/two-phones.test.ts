import * as actions from "./actions";
import { aChild, aFamily, anIssue, createTestClock, createTestPhone, createTestServer } from "./testing";
import type { ActionPlan, AppState, ChildEnvironment } from "./types";

const ACCOUNT = 1;
const MINUTE = 60_000;

/** Numbers that look random and are the same for the same seed. */
function createDice(seed: number) {
  let state = seed;
  return (sides: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * sides);
  };
}

const keysOf = ({ children, environments, issues, actionPlans }: AppState) =>
  new Set([
    ...children.map(({ id }) => `child ${id}`),
    ...environments.map(({ childId }) => `environment of ${childId}`),
    ...issues.map(({ id }) => `issue ${id}`),
    ...actionPlans.map(({ id }) => `plan ${id}`),
  ]);

/** Two phones of one account, on a connection that comes and goes, in apps that are closed at any moment. */
async function liveWith(seed: number) {
  const dice = createDice(seed);
  const clock = createTestClock();
  const server = createTestServer(clock);
  server.keep(ACCOUNT, aFamily("Adam"));
  const phones = [createTestPhone(clock, server), createTestPhone(clock, server)];
  /** What was entered, and the child that it belongs to. */
  const entered = new Map([["child adam", "adam"]]);
  const removed = new Set<string>();
  let count = 0;

  for (const phone of phones) {
    await phone.start();
    await phone.signIn(ACCOUNT);
  }
  server.travel = () => dice(3000);

  for (let step = 0; step < 40; step++) {
    const phone = phones[dice(2)];
    const { children } = phone.state();
    const child = children[dice(children.length)];
    const name = `n${++count}`;
    /** Only what the phone has stored counts as entered: the app may close before that. */
    const enter = (action: actions.Action, key: string, childId = "") =>
      phone.change(action).then(() => entered.set(key, childId));
    const events = [
      () => enter(actions.addChild(aChild(name)), `child ${name}`, name),
      () => child && enter(actions.addIssue(anIssue(name, child.id)), `issue ${name}`, child.id),
      () =>
        child &&
        enter(
          actions.updateEnvironment({ childId: child.id, friends: name, completed: true } as ChildEnvironment),
          `environment of ${child.id}`,
          child.id,
        ),
      () => enter(actions.saveActionPlan({ id: name, content: name } as ActionPlan), `plan ${name}`),
      () => phone.change(actions.updateParentProfile({ firstName: name })),
      () => {
        if (!child || children.length < 3) return;
        removed.add(child.id);
        phone.keeper.removeChild(child.id);
      },
      () => phone.start(),
      () => phone.keeper.resume(),
      () => phone.keeper.rehydrateFromServer(),
      () => Object.assign(server, { reads: dice(3) > 0, saves: dice(3) > 0 }),
      () => {
        phone.writesLeft = dice(4);
      },
    ];
    events[dice(events.length)]();
    await clock.pass(dice(2) ? dice(5000) : 0);
    if (phone.writesLeft <= 0) {
      phone.writesLeft = Number.POSITIVE_INFINITY;
      phone.start();
      await clock.pass(0);
    }
  }

  Object.assign(server, { reads: true, saves: true, travel: () => 0 });
  for (const phone of [...phones, ...phones]) {
    phone.writesLeft = Number.POSITIVE_INFINITY;
    phone.start();
    await clock.pass(10 * MINUTE);
  }
  const expected = [...entered.keys()].filter((key) => !removed.has(entered.get(key)!));
  const missingOn = (record: AppState) => expected.filter((key) => !keysOf(record).has(key));
  return { server: missingOn(server.holds(ACCOUNT)), phones: phones.map((phone) => missingOn(phone.state())) };
}

test("two phones of one account lose nothing that was entered and not removed", async () => {
  for (let seed = 1; seed <= 100; seed++) {
    expect({ seed, ...(await liveWith(seed)) }).toEqual({ seed, server: [], phones: [[], []] });
  }
});

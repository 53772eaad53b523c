import { childIdFrom } from "@/lib/children/child-id";
import * as actions from "./actions";
import { createRecordServer, createTestClock, createTestPhone, type TestPhone } from "./test-phones";
import { aChild, aFamily, anIssue } from "./testing";
import type { ActionPlan, AppState, ChildEnvironment } from "./types";

// To play one again: `SEEDS=12 jest made-up`. To play many: `SEEDS=1000-9000 jest made-up`.
const SEEDS = (process.env.SEEDS ?? "1-20").split(",").flatMap((range) => {
  const [first, last = first] = range.split("-").map(Number);
  return Array.from({ length: last - first + 1 }, (_, at) => first + at);
});
const STEPS = 40;
const MINUTE = 60_000;

/** Numbers that look random and are the same for the same seed. */
function createDice(seed: number) {
  let state = seed;
  return (sides: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * sides);
  };
}

/** Every value in a story is entered once, so it tells whose it is and what it took the place of. */
type Edit = {
  account: number;
  phone: string;
  place: string;
  value: string;
  over: string;
  isOf?: string;
  at: number;
};

/** What was removed from a record, by which phone, and after how many edits. */
type Removal = { account: number; phone: string; place: string; after: number };

/** What stands at each place of a record. A child keeps its place whatever its name. */
function valuesOf(record: AppState, firstNames: Map<string, string>) {
  const childOf = new Map(record.children.map(({ id, name }) => [id, firstNames.get(name) ?? name]));
  const { firstName, city } = record.parentProfile;
  return [
    ["first name", firstName],
    ["city", city],
    ["reminded", record.reminderSettings.lastReminded],
    ...record.children.map(({ name }) => [`child ${firstNames.get(name)}`, name]),
    ...record.children.map(({ name, parentId }) => [`parent of ${firstNames.get(name)}`, parentId]),
    ...record.environments.map(({ childId, friends }) => [`friends of ${childOf.get(childId)}`, friends]),
    ...record.environments.map(({ childId, hobbies }) => [`hobbies of ${childOf.get(childId)}`, hobbies]),
    ...record.issues.map(({ id, childId }) => [`issue ${id}`, `of ${childOf.get(childId)}`]),
    ...record.issues.map(({ id, treatmentPlan }) => [`treatment of ${id}`, treatmentPlan]),
    ...record.actionPlans.map(({ id, childId }) => [`plan ${id}`, `of ${childId && childOf.get(childId)}`]),
  ];
}

async function play(seed: number) {
  const dice = createDice(seed);
  const clock = createTestClock();
  const server = createRecordServer(clock);
  const [father, mother, stranger] = [
    await server.addAccount("Yusuf"),
    await server.addAccount("Amina"),
    await server.addAccount("Sara"),
  ];
  // Of a couple, what one of them removes the other one's record may bring back.
  const isCouple = dice(2) > 0;
  if (isCouple) server.marry(father, mother);
  const children = [aChild("Adam", { id: idOf("Adam") })];
  const first = { ...aFamily(), children, parentProfile: { ...aFamily().parentProfile, firstName: "0", city: "0" } };
  for (const account of [father, mother]) server.keep(account, first);
  server.keep(stranger, aFamily());

  const phones = [father, father, mother].map(() => createTestPhone(clock, server));
  for (const [place, phone] of phones.entries()) {
    await phone.start();
    await phone.signIn([father, father, mother][place]);
  }
  server.travel = () => dice(3000);

  const edits: Edit[] = [];
  /** The name under which a child was entered. */
  const firstNames = new Map([["Adam", "Adam"]]);
  const removed = new Set<string>();
  const removals: Removal[] = [];
  const clearings: { account: number; phone: string; places: string[] }[] = [];
  /** Whichever phone was later is right about these. */
  const enteredAgain = new Set<string>();
  let count = 0;
  /**
   * Who has signed out can't look again: what another phone saves over in those very seconds is lost. Only a server that
   * refuses such a save could prevent that.
   */
  const gone = new Set<string>();
  const isSavedOver = ({ account, phone }: Pick<Edit, "account" | "phone">) =>
    gone.has(phone) && server.savedUpTo[phone] > (server.holds(account).savedUpTo?.[phone] ?? 0);
  /** All that was entered before a clearing arrived may be gone with it, and later what is about a child that it took. */
  const isCleared = ({ account, at, isOf }: Edit) =>
    clearings.some(
      ({ phone, places, ...each }) =>
        each.account === account &&
        (at <= (server.firstSaves[phone] ?? Number.POSITIVE_INFINITY) || places.includes(`child ${isOf}`)),
    );
  const isAbout = ({ isOf, place }: Edit, word: string) => [isOf, ...place.split(" ")].includes(word);
  const wordOf = (place: string) => place.split(" ").at(-1)!;
  const nameOf = (phone: TestPhone): string =>
    JSON.parse(phone.items.get(`tovrendel_app_state_${phone.session}`) ?? "{}").syncNotes?.phone ?? "";

  function step(phone: TestPhone) {
    const account = phone.session;
    if (account === null) return phone.signIn([father, mother, stranger][dice(3)]);
    const state = phone.state();
    const child = state.children[dice(state.children.length)];
    const issue = state.issues[dice(state.issues.length)];
    const plan = state.actionPlans[dice(state.actionPlans.length)];
    const name = `${account === stranger ? "s" : "f"}${++count}`;
    const childName = child && firstNames.get(child.name);

    /** An edit counts once the phone has stored it: the app may close before that. */
    function enter(action: actions.Action, place: string, value = name, isOf = childName) {
      const before = new Map(valuesOf(phone.state(), firstNames).map(([key, was]) => [key, was]));
      const isStored = phone.storeWorks;
      phone.change(action).then((changed) => {
        if (changed && isStored)
          edits.push({
            account: account!,
            phone: nameOf(phone),
            place,
            value,
            over: before.get(place) ?? "",
            isOf,
            at: clock.now().getTime(),
          });
      });
    }

    /** What others have done to it and not sent yet may bring it back, and rightly so. */
    function noteRemoval(places: string[]) {
      if (phones.some(({ storeWorks }) => !storeWorks)) return;
      const copy = JSON.stringify(server.holds(account!));
      const unsent = edits.filter((edit) => edit.account === account && !copy.includes(JSON.stringify(edit.value)));
      const settled = places.filter((place) => !unsent.some((edit) => isAbout(edit, wordOf(place))));
      const name = nameOf(phone);
      removals.push(...settled.map((place) => ({ account: account!, phone: name, place, after: edits.length })));
    }

    async function clearAll() {
      if (!phone.storeWorks) return;
      const places = valuesOf(state, firstNames).map(([place]) => place);
      await phone.keeper.resetState({ everywhere: true });
      clearings.push({ account: account!, phone: nameOf(phone), places });
      noteRemoval(places.filter((place) => /^(child|issue|plan) /.test(place)));
      phone.keeper.sendUnsentChanges();
    }

    function addChild() {
      firstNames.set(name, name);
      enter(actions.addChild(aChild(name, { id: idOf(name) })), `child ${name}`);
    }

    /** The other phone has the child already, or its partner has; this one doesn't know that yet. */
    function addChildAgain() {
      const known = new Set(phone.state().children.map((each) => firstNames.get(each.name)));
      const others = [...new Set(firstNames.values())].filter((each) => each[0] === name[0] && !known.has(each));
      const again = others[dice(others.length)];
      if (!again || removed.has(again)) return;
      enteredAgain.add(again);
      enter(actions.addChild(aChild(again, { id: idOf(again) })), `child ${again}`, again);
    }

    function correctChild() {
      firstNames.set(name, childName!);
      enter(actions.updateChild(child.id, { id: idOf(name), name }), `child ${childName}`);
    }

    function fillEnvironment(field: "friends" | "hobbies") {
      const known = state.environments.find(({ childId }) => childId === child.id);
      const environment =
        known ?? ({ childId: child.id, friends: "", hobbies: "", completed: true } as ChildEnvironment);
      enter(actions.updateEnvironment({ ...environment, [field]: name }), `${field} of ${childName}`);
    }

    function removeChild() {
      if (state.children.length < 3) return;
      removed.add(childName!);
      const isStored = phone.storeWorks;
      phone.keeper.removeChild(child.id).then(() => isStored && noteRemoval([`child ${childName}`]));
    }

    function removePlan() {
      removed.add(plan.id);
      phone.change(actions.removeActionPlan(plan.id)).then(() => noteRemoval([`plan ${plan.id}`]));
    }

    function removeIssue() {
      removed.add(issue.id);
      phone.change(actions.removeIssue(issue.id)).then(() => noteRemoval([`issue ${issue.id}`]));
    }

    function treatIssue() {
      const owner = state.children.find(({ id }) => id === issue.childId);
      const ownerName = owner && firstNames.get(owner.name);
      enter(actions.updateIssue(issue.id, { treatmentPlan: name }), `treatment of ${issue.id}`, name, ownerName);
    }

    async function signOut() {
      const isSafe = await phone.keeper.sendUnsentChanges();
      if (!isSafe || phone.session !== account) return;
      gone.add(nameOf(phone));
      await phone.signOut();
    }

    const events = [
      () => enter(actions.updateParentProfile({ firstName: name }), "first name"),
      () => enter(actions.updateParentProfile({ city: name }), "city"),
      () => enter(actions.updateReminderSettings({ lastReminded: name }), "reminded"),
      addChild,
      addChildAgain,
      () => enter(actions.saveActionPlan(aPlan(name)), `plan ${name}`, "of undefined"),
      ...(child
        ? [
            correctChild,
            removeChild,
            () => enter(actions.updateChild(child.id, { parentId: name }), `parent of ${childName}`),
            () => fillEnvironment("friends"),
            () => fillEnvironment("hobbies"),
            () => enter(actions.addIssue(anIssue(name, child.id)), `issue ${name}`, `of ${childName}`),
            () => enter(actions.saveActionPlan(aPlan(name, child.id)), `plan ${name}`, `of ${childName}`),
          ]
        : []),
      ...(issue ? [removeIssue, treatIssue] : []),
      ...(plan ? [removePlan] : []),
      () => phone.change(actions.completeOnboarding()),
      () => (dice(3) ? phone.keeper.resume() : clearAll()),
      () => phone.start(),
      () => phone.keeper.resume(),
      () => phone.keeper.rehydrateFromServer(),
      signOut,
      () => Object.assign(server, { reads: dice(3) > 0, saves: dice(3) > 0 }),
      () => {
        const isLossy = dice(3) === 0;
        server.loses = () => isLossy && dice(3) === 0;
      },
      () => {
        phone.writesLeft = dice(4);
      },
      () => {
        phone.storeWorks = dice(2) > 0;
      },
    ];
    events[dice(events.length)]();
  }

  for (let turn = 0; turn < STEPS; turn++) {
    const phone = phones[dice(phones.length)];
    step(phone);
    await clock.pass(dice(2) ? dice(10) * dice(10) * 1000 : 0);
    if (phone.writesLeft <= 0) {
      phone.writesLeft = Number.POSITIVE_INFINITY;
      phone.start();
      await clock.pass(0);
    }
  }

  Object.assign(server, { reads: true, saves: true, travel: () => 0, loses: () => false });
  for (const phone of phones) Object.assign(phone, { storeWorks: true, writesLeft: Number.POSITIVE_INFINITY });
  await clock.pass(10 * MINUTE);
  for (const phone of [...phones, ...phones]) {
    phone.start();
    await clock.pass(10 * MINUTE);
  }

  const isRemoved = ({ place, isOf }: Edit) => [isOf!, ...place.split(" ")].some((word) => removed.has(word));
  const faultsOf = (account: number, record: AppState) => {
    const values = valuesOf(record, firstNames);
    const standing = new Map(values.map(([place, value]) => [place, value]));
    const mine = edits.filter(
      (edit) => edit.account === account && !isRemoved(edit) && !isSavedOver(edit) && !isCleared(edit),
    );
    const text = JSON.stringify(record);
    const isBack = (removal: Removal) =>
      removal.account === account &&
      standing.has(removal.place) &&
      removal.phone in server.firstSaves &&
      !isSavedOver(removal) &&
      !enteredAgain.has(wordOf(removal.place)) &&
      !edits.slice(removal.after).some((edit) => isAbout(edit, wordOf(removal.place)));
    return [
      ...(isCouple ? [] : removals.filter(isBack)).map(({ place }) => `${place} is back`),
      ...mine.filter(({ place }) => !standing.has(place)).map(({ place }) => `${place} is lost`),
      ...mine
        .filter(({ place, over }) => standing.get(place) === over && !enteredAgain.has(place.split(" ").at(-1)!))
        .map(({ place, value, over }) => `${place} is ${over} again, not ${value}`),
      ...values
        .filter(([place], at) => values.findIndex((other) => other[0] === place) !== at)
        .map(([place]) => `${place} stands twice`),
      ...(text.match(account === stranger ? /"f\d+"/g : /"s\d+"/g) ?? []).map(
        (value) => `${value} is another family's`,
      ),
    ];
  };
  return [
    ...[father, mother, stranger].map(
      (account) => [`server, ${account}`, faultsOf(account, server.holds(account))] as const,
    ),
    ...phones.map((phone, at) => [`phone ${at}`, phone.session ? faultsOf(phone.session, phone.state()) : []] as const),
  ].flatMap(([where, faults]) => faults.map((fault) => `${where}: ${fault}`));
}

const idOf = (name: string) => childIdFrom(name, aChild(name).birthDate);
const aPlan = (id: string, childId?: string) => ({ id, content: id, savedAt: "", childId }) as ActionPlan;

test("whatever happens, nothing that parents enter is lost, doubled, undone or with another family", async () => {
  const faults: Record<string, string[]> = {};
  for (const seed of SEEDS) {
    const found = await play(seed);
    if (found.length > 0) faults[`seed ${seed}`] = found;
  }
  expect(faults).toEqual({});
}, 10_000_000);

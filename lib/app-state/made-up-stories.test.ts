import type { Trait } from "@/server/plain-service";
import * as actions from "./actions";
import { childIdFrom } from "./child-id";
import { createRecordServer, createTestClock, createTestPhone, type TestPhone } from "./test-phones";
import { aChild, aFamily, anIssue } from "./testing";
import type { ActionPlan, AppState, ChildEnvironment } from "./types";

// To play one again: `SEEDS=12 jest made-up`. To play many: `SEEDS=1000-2000 jest made-up`.
const SEEDS = (process.env.SEEDS ?? "1-10").split(",").flatMap((range) => {
  const [first, last = first] = range.split("-").map(Number);
  return Array.from({ length: last - first + 1 }, (_, at) => first + at);
});
const STEPS = 40;
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** Numbers that look random and are the same for the same seed. */
function createDice(seed: number) {
  let state = seed;
  const roll = (sides: number) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return Math.floor((state / 2 ** 32) * sides);
  };
  // The first number is much the same for a thousand seeds in a row.
  roll(1);
  return roll;
}

type Entry = { account: number; phone: TestPhone; place: string; isOf?: string; at: number };

/** Every value in a story is entered once, so it tells whose it is and what it took the place of. */
type Edit = Entry & { value: string; over: string; isStored: boolean };

/** What was removed from a record; and all that the phone knew then. */
type Removal = Entry & { known: string };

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

async function play(seed: number, traits: Trait[]) {
  const dice = createDice(seed);
  const clock = createTestClock();
  const server = createRecordServer(clock, traits);
  const [father, mother, stranger] = [
    await server.addAccount("Yusuf"),
    await server.addAccount("Amina"),
    await server.addAccount("Sara"),
  ];
  const isCouple = dice(2) > 0;
  /** It doesn't keep what only this app knows. */
  const isForgetful = traits.includes("strip") || traits.includes("refuse");
  if (isCouple) server.marry(father, mother);
  const children = [aSon("Adam")];
  // Most of what a family has told never changes.
  const parentProfile = { ...aFamily().parentProfile, firstName: "0", city: "0", country: "Nederland" };
  const first = { ...aFamily(), children, parentProfile };
  for (const account of [father, mother]) server.keep(account, first);
  server.keep(stranger, { ...first, children: [] });

  const phones = [father, father, mother].map(() => createTestPhone(clock, server));
  for (const [place, phone] of phones.entries()) {
    await phone.start();
    await phone.signIn([father, father, mother][place]);
  }
  server.travel = () => dice(3000);

  const edits: Edit[] = [];
  /** The name under which a child was entered. */
  const firstNames = new Map([["Adam", "Adam"]]);
  /** When a child, an issue or a plan was last removed from an account, or how long the server didn't know that. */
  const removed = new Map<string, number>();
  let unheard: Pick<Removal, "account" | "phone" | "place" | "at">[] = [];
  const removals: Removal[] = [];
  const clearings: Pick<Entry, "account" | "phone" | "at">[] = [];
  /** When each phone first had which children in an account's record. */
  const firstSeen = new Map(phones.map((phone) => [phone, new Map<string, number>()]));
  function lookAtChildren() {
    for (const [phone, since] of firstSeen) {
      const places = phone.state().children.map(({ name }) => `${phone.session} ${firstNames.get(name)}`);
      for (const place of places) if (!since.has(place)) since.set(place, clock.now().getTime());
    }
  }
  /** Whichever phone was later is right about these. */
  const enteredAgain = new Set<string>();
  let count = 0;
  /** Who is signing out enters nothing any more. */
  const leaving = new Set<TestPhone>();
  /** Those that were put away. */
  const closed = new Set<TestPhone>();
  /** How long all of them rest. */
  let pause = 0;
  /** Without the ids that a child had, nobody can tell for sure that another phone or parent knows it by another name. */
  const mayDouble = (place: string) =>
    isForgetful && [...firstNames].some(([name, first]) => name !== first && first === wordOf(place));
  /** Whether the phone has seen the account's copy soon enough to know that it was saved over, not changed. */
  const hasLooked = (phone: TestPhone, account: number, since: number) =>
    phone.looks.some(({ userId, at }) => userId === account && at > since && at < since + HOUR - 5 * MINUTE);
  /**
   * A phone that is put away, or signed out, can't look again: what another one saves over in those very seconds is lost.
   * Only a server that refuses such a save could prevent that.
   */
  const isSavedOver = ({ account, phone, place, isOf = place }: Entry, ...values: (string | undefined)[]) =>
    server.unreadCopies.some(({ userId, was, is, at: since }) => {
      if (userId !== account) return false;
      const [before, after] = [was, is].map((copy): (string | undefined)[] => {
        const standing = valuesOf(copy, firstNames).filter(([at]) => at === place);
        return standing.length > 0 ? standing.map(([, value]) => value) : [undefined];
      });
      const isNoticed = hasLooked(phone, account, since) && !mayDouble(place) && !mayDouble(isOf);
      return !isNoticed && values.some((value) => before.includes(value) && !after.includes(value));
    });
  /**
   * Whether a phone was put away before it could see that something had arrived, and returns within the hour in which it
   * takes a removal for a save of what another phone had read before.
   */
  const isInsistedOn = ({ account, phone, at }: Edit, removedAt: number) => {
    const [looks, saves] = [phone.looks, phone.saves].map((all) => all.filter(({ userId }) => userId === account));
    const savedAt = saves.findLast((save) => save.at >= at && save.at < removedAt)?.at ?? Infinity;
    const isConfirmed = looks.some((look) => look.at >= savedAt + MINUTE && look.at < removedAt);
    return !isConfirmed && looks.some((look) => look.at > removedAt && look.at < savedAt + HOUR);
  };
  /** Whether its phone may send it again, because it couldn't note that it has arrived. */
  const isDoubtful = ({ account, phone, at }: Pick<Entry, "account" | "phone" | "at">, until = Infinity) => {
    const noted = phone.saves.find((save) => save.userId === account && save.since >= at && save.isNoted)?.at ?? until;
    return phone.doubts.some((doubt) => doubt >= at && doubt <= Math.min(noted, until));
  };
  /** A phone that does so puts it over what another one has entered since. */
  const isSentAgain = ({ place, over }: Edit) =>
    edits.some(
      (edit) => isAbout(edit, wordOf(place)) && [over, wordOf(place)].includes(edit.value) && isDoubtful(edit),
    );
  /** Who removes something doesn't mean what another phone is yet to send about it. */
  const isWorkedOn = ({ account, phone, place, at, known }: Removal) =>
    edits.some(
      (edit) =>
        isAbout(edit, wordOf(place)) &&
        edit.account === account &&
        // What a phone couldn't store is like another one's: it doesn't know of it any more.
        (edit.phone !== phone || !edit.isStored) &&
        (edit.at > at || !known.includes(`"${edit.value}"`) || isDoubtful(edit, at) || isInsistedOn(edit, at)),
    ) ||
    // Whoever removes an issue has worked on the child, too.
    removals.some(
      (other) =>
        other.account === account &&
        other.phone !== phone &&
        other.isOf === wordOf(place) &&
        known.includes(`"${wordOf(other.place)}"`),
    );
  /**
   * Whether a phone that never had the child has got it since. Where the service remembers no removals, it takes what the
   * spouse's record brings back for a new child.
   */
  const isNewsTo = ({ account, place, at }: Removal) =>
    traits.includes("effects") &&
    isCouple &&
    [...firstSeen.values()].some((since) => since.get(`${account} ${wordOf(place)}`)! > at);
  /** Whether the server never heard of a removal in time: another phone may have brought what the spouse wrote about it. */
  const isWrittenAbout = ({ account, place }: Removal) =>
    isCouple &&
    unheard.some((other) => other.account === account && other.place === place) &&
    edits.some((edit) => ![account, stranger].includes(edit.account) && edit.isOf === wordOf(place));
  const enteredThere = ({ account, phone, place }: Edit) =>
    edits
      .filter((edit) => edit.account === account && edit.phone === phone && edit.place === place)
      .map(({ value }) => value);
  /**
   * What was entered before the server heard that all data was cleared goes with it. So does what is written about
   * something that the spouse's record brings back right then: to the phone that cleared, it looks saved over.
   */
  const isCleared = (edit: Edit) =>
    clearings.some(
      (each) =>
        each.account === edit.account &&
        (edit.at <= (server.clearings.get(each.at) ?? Infinity) ||
          (isForgetful && isDoubtful(each)) ||
          (isCouple &&
            edit.at < each.at + HOUR &&
            removals.some((it) => it.at === each.at && isAbout(edit, wordOf(it.place))))),
    );
  const isAbout = ({ isOf, place }: Edit, word: string) => [isOf, ...place.split(" ")].includes(word);
  const wordOf = (place: string) => place.split(" ").at(-1)!;

  function step(phone: TestPhone) {
    const account = phone.session;
    if (leaving.has(phone)) return;
    // One may lie there for days while another is in use.
    if (closed.has(phone) && dice(4)) return;
    if (closed.delete(phone)) return phone.start();
    // Nobody can sign in while the store is full.
    if (account === null) return phone.storeWorks && phone.signIn([father, mother, stranger][dice(3)]);
    const state = phone.state();
    const child = state.children[dice(state.children.length)];
    const issue = state.issues[dice(state.issues.length)];
    const plan = state.actionPlans[dice(state.actionPlans.length)];
    const name = `${account === stranger ? "s" : "f"}${++count}`;
    const childName = child && firstNames.get(child.name);
    /** Nobody sees a form before the phone knows its record. */
    const isRestoring = phone.keeper.getShown().restoring;
    const about = { account, phone, at: clock.now().getTime() };

    /** What the phone hasn't stored may be lost: the app may close before that. */
    function enter(action: actions.Action, place: string, value = name, isOf = childName) {
      const before = new Map(valuesOf(phone.state(), firstNames).map(([key, was]) => [key, was]));
      const isStored = phone.storeWorks;
      phone.change(action).then((changed) => {
        if (changed) edits.push({ ...about, place, value, over: before.get(place) ?? "", isOf, isStored });
      });
    }

    async function clearAll() {
      if (!phone.storeWorks) return;
      await phone.keeper.resetState({ everywhere: true });
      clearings.push(about);
      const places = valuesOf(state, firstNames).map(([place]) => place);
      const gone = places.filter((place) => /^(child|issue|plan) /.test(place));
      removals.push(...gone.map((place) => ({ ...about, place, known: JSON.stringify(state) })));
      phone.keeper.sendUnsentChanges();
    }

    function addChild() {
      firstNames.set(name, name);
      enter(actions.addChild(aSon(name)), `child ${name}`);
    }

    /** The other phone has the child already, or its partner has; this one doesn't know that yet. */
    function addChildAgain() {
      const known = new Set(phone.state().children.map((each) => firstNames.get(each.name)));
      const others = [...new Set(firstNames.values())].filter((each) => each[0] === name[0] && !known.has(each));
      const again = others[dice(others.length)];
      // Right after a clearing, the phone that cleared can't tell such a child from one that was saved back.
      const isAfterClearing = clearings.some((each) => each.account === account);
      if (!again || removed.has(`${account} ${again}`) || isAfterClearing || isRestoring) return;
      enteredAgain.add(again);
      enter(actions.addChild(aSon(again)), `child ${again}`, again);
    }

    function correctChild() {
      firstNames.set(name, childName!);
      enter(actions.updateChild(child.id, { id: childIdFrom(name, child.birthDate), name }), `child ${childName}`);
    }

    function fillEnvironment(field: "friends" | "hobbies") {
      const known = state.environments.find(({ childId }) => childId === child.id);
      const environment =
        known ?? ({ childId: child.id, friends: "", hobbies: "", completed: true } as ChildEnvironment);
      enter(actions.updateEnvironment({ ...environment, [field]: name }), `${field} of ${childName}`);
    }

    function remove(place: string, removing: Promise<unknown>, isOf?: string) {
      const isStored = phone.storeWorks;
      removed.set(`${account} ${wordOf(place)}`, about.at);
      unheard.push({ ...about, place });
      removing.then(() => isStored && removals.push({ ...about, place, isOf, known: JSON.stringify(state) }));
    }

    function issueOwner() {
      const owner = state.children.find(({ id }) => id === issue.childId);
      return owner && firstNames.get(owner.name);
    }

    const removeChild = () =>
      state.children.length < 2 || remove(`child ${childName}`, phone.keeper.removeChild(child.id));
    const removePlan = () => remove(`plan ${plan.id}`, phone.change(actions.removeActionPlan(plan.id)));
    const removeIssue = () => remove(`issue ${issue.id}`, phone.change(actions.removeIssue(issue.id)), issueOwner());

    const treatIssue = () =>
      enter(actions.updateIssue(issue.id, { treatmentPlan: name }), `treatment of ${issue.id}`, name, issueOwner());

    /** What couldn't be sent waits on the phone. */
    async function signOut() {
      leaving.add(phone);
      const { keeper } = phone;
      await keeper.sendUnsentChanges();
      if (keeper === phone.keeper && phone.session === account) await phone.signOut();
      leaving.delete(phone);
    }

    function putAway(...some: TestPhone[]) {
      for (const each of some) {
        each.close();
        leaving.delete(each);
        closed.add(each);
      }
    }

    function rest() {
      putAway(...phones);
      pause = (1 + dice(50)) * HOUR;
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
      () => isRestoring || phone.change(actions.completeOnboarding()),
      () => (dice(3) ? phone.keeper.resume() : clearAll()),
      () => phone.storeWorks && phone.start(),
      () => phone.keeper.resume(),
      () => phone.keeper.syncWithPartner().catch(() => {}),
      signOut,
      () => {
        phone.session = null;
      },
      () => putAway(phone),
      rest,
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

  /** Whether the phone has told the server of its removal, or seen that it needn't. */
  const isSettled = ({ account, phone, at }: (typeof unheard)[number]) =>
    phone.saves.some((save) => save.userId === account && save.at > at) ||
    phone.looks.some((look) => look.userId === account && look.at > at + MINUTE);

  for (let turn = 0; turn < STEPS; turn++) {
    const phone = phones[dice(phones.length)];
    step(phone);
    await clock.pass(1 + pause + (dice(2) ? dice(10) * dice(10) * 1000 : 0));
    pause = 0;
    lookAtChildren();
    // What is written about something that was removed elsewhere goes with it, until the server has heard of that.
    unheard = unheard.filter(
      (removal) =>
        !isSettled(removal) ||
        valuesOf(server.holds(removal.account), firstNames).some(([held]) => held === removal.place),
    );
    for (const { account, place } of unheard) removed.set(`${account} ${wordOf(place)}`, clock.now().getTime());
    if (phone.writesLeft <= 0) {
      phone.writesLeft = Number.POSITIVE_INFINITY;
      leaving.delete(phone);
      closed.delete(phone);
      phone.start();
      await clock.pass(0);
    }
  }

  Object.assign(server, { reads: true, saves: true, travel: () => 0, loses: () => false });
  for (const phone of phones) Object.assign(phone, { storeWorks: true, writesLeft: Number.POSITIVE_INFINITY });
  await clock.pass(10 * MINUTE);
  // What couldn't be sent waits for the return of its account.
  for (const phone of [...phones, ...phones]) {
    for (const account of [father, mother, stranger]) {
      if (!phone.items.has(`tovrendel_app_state_${account}`)) continue;
      phone.session = account;
      phone.start();
      await clock.pass(10 * MINUTE);
      lookAtChildren();
    }
  }

  /** What was entered before a removal goes with it. */
  const isRemoved = ({ account, place, isOf, at }: Edit) =>
    [isOf!, ...place.split(" ")].some((word) => at <= (removed.get(`${account} ${word}`) ?? 0));
  const faultsOf = (account: number, record: AppState) => {
    const values = valuesOf(record, firstNames);
    const standing = new Map(values.map(([place]) => [place, [] as string[]]));
    for (const [place, value] of values) standing.get(place)!.push(value);
    const mine = edits.filter(
      (edit) =>
        edit.account === account &&
        edit.isStored &&
        !isRemoved(edit) &&
        !isCleared(edit) &&
        !isSavedOver(edit, ...enteredThere(edit)),
    );
    const text = JSON.stringify(record);
    // After a clearing the spouse's record brings all back, and without a word of it the other phone does.
    const isRestored = (isCouple || isForgetful) && clearings.some((each) => each.account === account);
    const isBack = (removal: Removal) =>
      removal.account === account &&
      !isRestored &&
      standing.has(removal.place) &&
      !isSavedOver(removal, undefined) &&
      !enteredAgain.has(wordOf(removal.place)) &&
      !isWorkedOn(removal) &&
      !isNewsTo(removal) &&
      !isWrittenAbout(removal);
    return [
      ...removals
        // Of a couple, what one of them removes the other one's record may bring back, but for children.
        .filter(({ place }) => !isCouple || (place.startsWith("child ") && !mayDouble(place)))
        .filter(isBack)
        .map(({ place }) => `${place} is back`),
      ...mine.filter((edit) => !standing.has(edit.place)).map(({ place }) => `${place} is lost`),
      ...mine
        .filter((edit) => standing.get(edit.place)?.every((value) => value === edit.over))
        .filter((edit) => !enteredAgain.has(wordOf(edit.place)))
        // The spouse's record may bring back what another phone has corrected, beside the child as it is now.
        .filter(({ place }) => !(isCouple && mayDouble(place)))
        .filter((edit) => !isSentAgain(edit))
        .map(({ place, value, over }) => `${place} is ${over} again, not ${value}`),
      ...values
        .filter(([place], at) => values.findIndex((other) => other[0] === place) !== at)
        .filter(([place]) => !mayDouble(place))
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

/** A few are twins: who enters one in place of another that was removed may mean the same child. */
function aSon(name: string) {
  const birthDate = `20${10 + ((Number(name.slice(1)) || 0) % 15)}-04-03`;
  return aChild(name, { id: childIdFrom(name, birthDate), birthDate, gender: "jongen" });
}
const aPlan = (id: string, childId?: string) => ({ id, content: id, savedAt: "", childId }) as ActionPlan;

// The last one last: once a service has refused what it doesn't know, this run of the app sends it to nobody.
test.each<[string, Trait[]]>([
  ["knows all that the app sends", []],
  ["forgets what it doesn't know", ["strip"]],
  ["remembers no removals", ["effects"]],
  ["refuses what it doesn't know", ["refuse"]],
])(
  "nothing that parents enter is lost, doubled, undone or with another family, by a service that %s",
  async (_what, traits) => {
    const faults: Record<string, string[]> = {};
    for (const seed of SEEDS) {
      const found = await play(seed, traits);
      if (found.length > 0) faults[`seed ${seed}`] = found;
    }
    expect(faults).toEqual({});
  },
  10_000_000,
);

/*
 * Follows stored data as accounts take turns on one phone. Before each test the store is emptied,
 * filled with what an earlier version left, and handed to Amina, which notes her as its owner. The
 * tests then sign accounts out and in, break that off halfway, write late, clear an account or
 * rename a child, and compare what lies under the plain names with KEPT or SHARED. The order of
 * calls matters, since the noted owner decides whose data the next call moves.
 */
import * as store from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import { bringBack, forgetAccount, moveChildren, putAway } from "./own-data";
import { readOwnRecord, updateOwnList, writeOwnRecord } from "./own-records";

/**
 * Taken before any spy is set, so these stay the real functions: a spy can pass its call on to
 * them without calling itself.
 */
const { getItem, getAllKeys, removeItem, setItem, updateItem } = store;

const AMINA = 7;
const ZAYNAB = 8;

/** What an earlier version left, with one setting of the phone. */
const LEFT = {
  "@calendar_events": '[{"id":"notary"}]',
  "@chat_notes": '[{"id":"note_1"}]',
  "@treatment_tasks_plan_1": '["task1"]',
  "@issue_consultation_12": "34",
  "@qasm_state_7": "nights",
  "@weekly_goals_cache": "[]",
  "@weekly_progress_v2": "[]",
  "@app_language": "nl",
} satisfies { [key in StoreKey]?: string };
/** Of that, what she finds again after a sign-out. */
const { "@qasm_state_7": _nights, "@weekly_goals_cache": _goals, ...KEPT } = LEFT;
/**
 * A sign-out leaves these two under their plain names, so whoever comes next finds them as well.
 */
const SHARED = { "@weekly_progress_v2": "[]", "@app_language": "nl" };

/** What stands where its readers look, beside the notes on whose it is. */
async function found() {
  // Leaves out the noted owner, the entries of what was put away, and the time until which there
  // was a sole owner.
  const keys = (await getAllKeys()).filter((key) => !/^@account_data|^@sole/.test(key));
  return Object.fromEntries(await Promise.all(keys.map(async (key) => [key, await getItem(key)])));
}
/**
 * The underscore keeps account 7 from matching a key that ends in 17.
 */
const anythingOf = async (id: number) => (await getAllKeys()).filter((key) => key.endsWith(`_${id}`));

beforeEach(async () => {
  jest.restoreAllMocks();
  for (const key of await getAllKeys()) await removeItem(key);
  for (const [key, text] of Object.entries(LEFT)) await setItem(key as StoreKey, text);
  // No owner is noted and no family's record exists yet, so all of LEFT becomes hers and stays
  // where it lies.
  await bringBack(AMINA);
});

test("what an earlier version left belongs to the first who comes, and the next one finds none of it", async () => {
  expect(await found()).toEqual(LEFT);
  await putAway(AMINA);
  expect(await found()).toEqual(SHARED);

  // Amina is still noted as owner after her sign-out, so her data is put away a second time.
  // Nothing of hers is left to collect by then, and the entry made before must survive that.
  await bringBack(ZAYNAB);
  expect(await found()).toEqual(SHARED);
  await setItem("@calendar_events", "hers");
  // Without a sign-out in between, as when it was broken off.
  await bringBack(AMINA);
  // The two keys missing from KEPT were removed at the sign-out instead of being put away, so they
  // don't return.
  expect(await found()).toEqual(KEPT);
  await bringBack(ZAYNAB);
  expect(await found()).toEqual({ ...SHARED, "@calendar_events": "hers" });
});

test.each([
  ["waits for the one account of which the phone has a record", [AMINA], SHARED],
  ["belongs to the first of several who comes", [AMINA, ZAYNAB], KEPT],
  ["is none of a stranger's, whoever of several it belongs to", [AMINA, 9], SHARED],
])("what an earlier version left on a phone on which nobody is signed in %s", async (_whose, known, zaynabs) => {
  // Setup has already noted Amina as owner. Only an emptied store brings back the state in which
  // the owner must be worked out from the family's records.
  for (const key of await getAllKeys()) await removeItem(key);
  for (const [key, text] of Object.entries(KEPT)) await setItem(key as StoreKey, text);
  for (const id of known) await setItem(`tovrendel_app_state_${id}`, "{}");
  // The family's records stay in place whoever is here, so they are left out of the comparison.
  const ownData = async () =>
    Object.fromEntries(Object.entries(await found()).filter(([key]) => !key.startsWith("tovrendel")));
  await bringBack(ZAYNAB);
  expect(await ownData()).toEqual(zaynabs);
  await bringBack(AMINA);
  // Just one of the two may find the data. In the last row Zaynab has no record, so it goes to the
  // first account that has one, and waits for Amina.
  expect(await ownData()).toEqual(zaynabs === KEPT ? SHARED : KEPT);
});

test("nothing is lost or mixed whenever the phone dies while it changes hands", async () => {
  // Each round lets one more write through than the last, which moves the breaking point step by
  // step. The rounds build on each other, as setup runs only once for the whole test.
  for (let writes = 0; writes < 24; writes++) {
    let left = writes;
    // With writes at 3, three writes succeed and the fourth and all later ones fail, since the
    // count keeps falling below zero. Reading still works.
    const unlessDead = <T>(write: () => Promise<T>) =>
      left-- > 0 ? write() : Promise.reject(new Error("the phone died"));
    jest.spyOn(store, "setItem").mockImplementation((...input) => unlessDead(() => setItem(...input)));
    jest.spyOn(store, "removeItem").mockImplementation((...input) => unlessDead(() => removeItem(...input)));
    jest.spyOn(store, "updateItem").mockImplementation((...input) => unlessDead(() => updateItem(...input)));
    const changes = async () => {
      await putAway(AMINA);
      for (const next of [ZAYNAB, AMINA, ZAYNAB]) await bringBack(next);
    };
    // The first failed write ends the whole series, as a dead phone would; the rejection itself is
    // expected.
    await changes().catch(() => {});
    jest.restoreAllMocks();

    // With the real writes back, the next sign-in has to finish whatever was broken off, without
    // showing Zaynab anything of Amina's.
    await bringBack(ZAYNAB);
    expect(await found()).toEqual(SHARED);
    await bringBack(AMINA);
    expect(await found()).toMatchObject(KEPT);
  }
});

test("an answer that comes after a sign-out reaches the one who asked, and nobody else", async () => {
  await bringBack(ZAYNAB);
  // Amina's data is put away by now, so both late changes go into her entry and not under the
  // plain names, where Zaynab would find them.
  await writeOwnRecord("family_advice_nl", AMINA, { advice: "rest" });
  await updateOwnList<{ id: string }>("@calendar_events", AMINA, (list) => [...list, { id: "late" }]);
  expect([await found(), await readOwnRecord("family_advice_nl", AMINA)]).toEqual([SHARED, null]);

  await bringBack(AMINA);
  expect(await readOwnRecord("family_advice_nl", AMINA)).toEqual({ advice: "rest" });
  expect(await getItem("@calendar_events")).toBe('[{"id":"notary"},{"id":"late"}]');
});

describe("nothing of an account is left", () => {
  test("once its data is cleared, and what it writes from then on stays", async () => {
    // She is still here and nothing of hers was put away, so she stays noted as owner. That is why
    // the record written next lands under its plain name.
    await forgetAccount(AMINA);
    expect([await found(), await anythingOf(AMINA)]).toEqual([{ "@app_language": "nl" }, []]);
    await writeOwnRecord("family_advice_nl", AMINA, {});
    expect(await getItem("family_advice_nl")).toBe("{}");
  });

  test.each([
    ["their other parent", "sara", ["sara_y8_w1_g1"], '[{"childAccountId":5}]'],
    ["a stranger, whose own children's goals stay", "bilal", ["bilal_y2_w9_g1"], null],
  ])("but what the children did, where the phone also knows %s", async (_who, zaynabsChild, ticks, log) => {
    // A ticked goal begins with its child's id, so ticks can be sorted out one by one. The log
    // names no such id and is kept or removed whole: kept if any of Amina's children is also in
    // Zaynab's record.
    await setItem("@weekly_progress_v2", '["sara_y8_w1_g1","omar_y3_w1_g1","bilal_y2_w9_g1"]');
    await setItem("child_activity_log", '[{"childAccountId":5}]');
    await bringBack(ZAYNAB);
    await setItem("tovrendel_app_state_8", JSON.stringify({ children: [{ id: zaynabsChild }] }));
    await bringBack(AMINA);
    await setItem("tovrendel_app_state_7", '{"children":[{"id":"sara"},{"id":"omar"}]}');
    await forgetAccount(AMINA);
    expect(await getItem("@weekly_progress_v2")).toBe(JSON.stringify(ticks));
    expect(await getItem("child_activity_log")).toBe(log);
  });

  test.each([
    ["nobody is signed in", async () => {}],
    ["somebody else is", () => bringBack(ZAYNAB)],
  ])("once it is deleted while %s, whatever still comes for it", async (_who, next) => {
    await putAway(AMINA);
    await next();
    // Here an entry was put away, which tells a deleted account from a cleared one. If Amina is
    // still noted as owner, nobody takes her place, so the late write finds neither an entry nor
    // an owner and is dropped.
    await forgetAccount(AMINA);
    await writeOwnRecord("family_advice_nl", AMINA, {});
    await bringBack(ZAYNAB);
    expect(await anythingOf(AMINA)).toEqual([]);
    expect(await getItem("family_advice_nl")).toBeNull();
  });
});

test("all that names a child follows its new id, and joins what is kept by that already", async () => {
  await setItem("@child_plans_sara", '[{"id":"a","childId":"sara"}]');
  await setItem("@child_plans_sara_20180512", '[{"id":"b","childId":"sara_20180512"}]');
  // Two things must stay as they are: a title that merely reads like the id, and a longer id that
  // begins with it.
  await setItem("@chat_notes", '[{"childId":"sara","title":"sara"},{"childId":"sara_20200101"}]');
  await setItem("ai_chat_conv_12", '{"childId":"sara","messages":[]}');
  // Zaynab isn't the one who is here, so her change of ids must not touch Amina's data.
  await moveChildren({ sara: "sara_20180512" }, ZAYNAB);
  expect(await getItem("@child_plans_sara")).toContain("sara");
  await moveChildren({ sara: "sara_20180512" }, AMINA);
  // The list already under the new id comes first and the moved one is added behind it, hence b
  // before a.
  expect(await found()).toMatchObject({
    "@child_plans_sara_20180512": '[{"id":"b","childId":"sara_20180512"},{"id":"a","childId":"sara_20180512"}]',
    "@chat_notes": '[{"childId":"sara_20180512","title":"sara"},{"childId":"sara_20200101"}]',
    ai_chat_conv_12: '{"childId":"sara_20180512","messages":[]}',
  });
  expect(await getItem("@child_plans_sara")).toBeNull();
});

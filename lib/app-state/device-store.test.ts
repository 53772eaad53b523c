import * as store from "@/platform/store";
import { loadAppState, readAppState } from "./device-store";
import { aChild } from "./testing";
import { defaultAppState, defaultParentProfile } from "./types";

const MINE = "tovrendel_app_state_7";
const UNSCOPED = "tovrendel_app_state";
const OLD_FLAG = "@permissions_setup_completed";

beforeEach(async () => {
  for (const key of await store.getAllKeys()) await store.removeItem(key);
});

const whatIsStored = async () => {
  const keys = await store.getAllKeys();
  return Object.fromEntries(await Promise.all(keys.map(async (key) => [key, await store.getItem(key)])));
};

test("the record of an earlier version moves into the first account, once", async () => {
  const daughter = { id: "noor_unknown", name: "Noor", gender: "female" };
  const old = { parentProfile: { firstName: "Amina" }, children: [daughter], later: 1 };
  await store.setItem(UNSCOPED, JSON.stringify({ ...old, onboardingCompleted: true }));
  await store.setItem(OLD_FLAG, "true");
  const migrated = {
    ...defaultAppState,
    onboardingCompleted: true,
    permissionsSetupCompleted: true,
    parentProfile: { ...defaultParentProfile, firstName: "Amina" },
    children: [{ ...aChild("Noor"), id: "noor_unknown", gender: "meisje", birthDate: "", parentId: "" }],
    later: 1,
  };
  expect(await loadAppState(7, { migrateLegacy: true })).toEqual(migrated);
  expect(await loadAppState(8, { migrateLegacy: true })).toEqual(defaultAppState);
  expect(await loadAppState(7)).toEqual(migrated);
  expect(Object.keys(await whatIsStored())).toEqual([MINE]);
});

test("a stored no to the permissions stays a no", async () => {
  await store.setItem(MINE, '{"permissionsSetupCompleted":false}');
  await store.setItem(OLD_FLAG, "true");
  expect((await loadAppState(7, { migrateLegacy: true })).permissionsSetupCompleted).toBe(false);
});

test.each([
  ["{half a rec", {}],
  ["null", { [MINE]: "null" }],
  ["[1]", { [MINE]: "[1]" }],
])("only a text that is no JSON is removed: %s", async (text, expected) => {
  await store.setItem(MINE, text);
  expect(await loadAppState(7)).toEqual(defaultAppState);
  expect(await whatIsStored()).toEqual(expected);
});

test("a record that can't be read isn't taken for none, nor touched", async () => {
  await store.setItem(MINE, '{"onboardingCompleted":true}');
  const broken = jest.spyOn(store, "getItem").mockRejectedValue(new Error("locked"));
  await expect(readAppState(7)).rejects.toThrow("locked");
  expect(await loadAppState(7)).toEqual(defaultAppState);
  broken.mockRestore();
  expect(await whatIsStored()).toEqual({ [MINE]: '{"onboardingCompleted":true}' });
});

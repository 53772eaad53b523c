/*
 * Drives the whole screen as a user would and checks what is kept. The tests cover reopening the
 * app, a store changed by another tab, a store that fails to read, and accounts that are sent
 * elsewhere. They lean on a fixed clock, which later moves on when a press must count as a new
 * one.
 */
import { screen } from "@testing-library/react-native";
import { addExpense } from "@/lib/qasm/rotation";
import { shownAlerts } from "@/platform/alert.web";
import * as store from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import QasmScreen from "@/screens/qasm";
import { keptItems, leaveApp, openScreen, press, returnToApp, type } from "@/tests/screen";

/**
 * The starting point for each test; some override single fields.
 */
const HUSBAND = {
  account: "fair.husband@veltari.test",
  language: "en",
  at: "2026-03-05T20:00",
  route: "/qasm",
} as const;
const FIRST = "Safiyyah Nasser";
const SECOND = "Zaynab Aziz";
const NEW = "Khawlah Amin";

/**
 * Without this step, a press on the same button at the same moment counts as a quick repeat.
 */
const later = () => jest.setSystemTime(Date.now() + 1000);
/** The turn stands in the largest letters. */
const tonight = () => screen.getByRole("heading", { name: /^(Safiyyah|Zaynab|Sawdah|Khawlah)/ }).props.children;

test("a husband's nights, draws and expenses are there again after he has closed the app", async () => {
  const phone = await openScreen(<QasmScreen />, HUSBAND);
  expect(tonight()).toBe(FIRST);
  await press("Night completed");
  // Passed over as a repeat: the turn moves on by one wife, not two.
  await press("Night completed");
  expect(tonight()).toBe(SECOND);
  await press("Undo", "link");
  expect(tonight()).toBe(FIRST);
  later();
  await press("Night completed");
  await press("She gifts her night (هبة)");
  expect(screen.getByLabelText("Gifted")).toBeTruthy();

  await press("Draw lots");
  // The lot is random, so the name is left open.
  expect(shownAlerts.at(-1)).toMatchObject({ title: "Draw result", message: expect.stringMatching(/will travel/) });
  await press(FIRST, "radio");
  await type("Amount", "much");
  await press("Add");
  expect(shownAlerts.at(-1)?.title).toBe("Invalid amount");
  await type("Amount", "8,75");
  await press("Add");

  // Confirming the request on the server is what brings in the new wife when the screen opens
  // again.
  const husband = await phone.server.clientFor(HUSBAND.account);
  const [{ senderId }] = await husband.links.incomingLinkRequests.query();
  await husband.links.confirmLink.mutate({ senderId });
  await openScreen(<QasmScreen />, { ...HUSBAND, server: phone.server, stored: await keptItems() });
  // Safiyyah's night was completed and Zaynab's was gifted, so the third wife is next.
  expect(tonight()).toBe("Sawdah Harun");
  expect(screen.getByText("8.75")).toBeTruthy();
  expect(screen.getByText(`New wife: ${NEW} — is she previously unmarried (bikr) or previously married (thayyib)?`));
  await press("Thayyib — 3 nights");
  expect(tonight()).toBe(NEW);
  expect(screen.getByText("Welcome nights — 3 left")).toBeTruthy();
});

test("a tab that lay behind wipes nothing of what another one has noted", async () => {
  await openScreen(<QasmScreen />, HUSBAND);
  const before = await keptItems();
  await press("Night completed");
  const [key] = Object.keys(before).filter((name) => name.startsWith("@qasm")) as StoreKey[];
  // Built from the items saved before the first press, so it holds an expense but no night.
  const noted = addExpense(JSON.parse(before[key]), { wifeId: 1, amount: 8 });
  await store.setItem(key, JSON.stringify(noted));
  later();
  await press("Night completed");
  // One night, not two, shows that the second press built on what the store held and not on the
  // screen's own older copy.
  expect(JSON.parse((await keptItems())[key])).toMatchObject({ history: { length: 1 }, expenses: noted.expenses });
  // Changed behind the screen's back once more: coming back to the app has to read the store
  // again.
  await store.setItem(key, before[key]);
  await leaveApp();
  await returnToApp();
  expect(tonight()).toBe(FIRST);
});

test("a store that can't be read is no empty rotation: nothing is written over it", async () => {
  const { server } = await openScreen(<QasmScreen />, HUSBAND);
  await press("Night completed");
  const stored = await keptItems();

  // Taken before the spy is set, so that other keys still reach the real function and the mock
  // doesn't call itself.
  const { getItem } = store;
  const read = jest.spyOn(store, "getItem");
  read.mockImplementation((key) => (key.startsWith("@qasm") ? Promise.reject(new Error("locked")) : getItem(key)));
  await openScreen(<QasmScreen />, { ...HUSBAND, server, stored });
  // The store can be read again from here, so the retry can succeed; the turn then shows that the
  // stored night is still there.
  read.mockRestore();
  await press("Try again");
  expect(tonight()).toBe(SECOND);
});

test.each(["father@veltari.test", "new.mother@veltari.test"])("%s has no nights to divide", async (account) => {
  const phone = await openScreen(<QasmScreen />, { ...HUSBAND, account });
  expect(phone.route()).toBe("/family");
});

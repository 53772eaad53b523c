/*
 * Tests the woman's card on the family tab and the cycle information that her husband opens from
 * his side. The tests render a component for an account at a fixed time, press what a user would
 * press, and then check the screen, the server's data or the stored excused state. Where two
 * people or two visits are involved, the server of the first screen is handed to the next one, so
 * that what one client saved is there for the other. Some tests open an empty screen first, just
 * to get that server.
 */
import { screen } from "@testing-library/react-native";
import type { HaidDay } from "@/lib/haid/cycle-data";
import { readExcusedState } from "@/lib/prayer/excused-state";
import { answerAlert, openScreen, press, returnToApp } from "@/tests/screen";
import { HaidFamilyCard } from "./haid-family-card";
import { WifeCardActions } from "./wife-card-actions";

/**
 * The expected dates below are all reckoned from this moment. If it moves, the noted days and the
 * expectations have to move along.
 */
const AT = "2026-03-05T09:00";
const TODAY = "2026-03-05";
const MOTHER = { account: "mother@veltari.test", language: "en", at: AT } as const;

/**
 * Gives a second way in to an account beside the screen, to read or change its data directly. The
 * id is needed for the excused state and for the husband's card.
 */
async function clientOf(phone: Awaited<ReturnType<typeof openScreen>>, account: string) {
  const client = await phone.server.clientFor(account);
  return { client, id: (await client.auth.me.query())!.id };
}

// Day 3 on 5 March puts day 1 on 3 March. She is excused up to and including 8 March, which makes
// six days, and the husband's test below finds purity expected on the 9th.
test("the next morning she is asked whether it goes on, and stays excused until her habit has passed", async () => {
  const phone = await openScreen(<HaidFamilyCard />, MOTHER);
  expect(screen.getByText("Menses (hayd) · Day 3 of your cycle")).toBeTruthy();
  expect(screen.getByText("Fertile days in 7 days")).toBeTruthy();
  await press("Yes, still");
  expect(screen.queryByText("Still bleeding?")).toBeNull();
  const { client, id } = await clientOf(phone, MOTHER.account);
  expect((await client.cycle.getMine.query()).days?.at(-1)).toMatchObject({ date: TODAY, flow: "blood" });
  expect(await readExcusedState(id)).toEqual({ excused: true, until: "2026-03-08" });
});

test("bleeding that starts is noted after a question", async () => {
  const { server } = await openScreen(<HaidFamilyCard />, { ...MOTHER, account: "young.wife@veltari.test" });
  expect(screen.getByText("Private — only you and your husband")).toBeTruthy();
  const woman = await server.clientFor("young.wife@veltari.test");
  await woman.cycle.saveSettings.mutate({ enabled: true });
  await openScreen(<HaidFamilyCard />, { ...MOTHER, server, account: "young.wife@veltari.test" });
  // The first round cancels and must leave the server without days. Only the second round,
  // answered with yes, may log one.
  await press("Bleeding started today");
  await answerAlert("Cancel");
  expect((await woman.cycle.getMine.query()).days).toEqual([]);
  await press("Bleeding started today");
  await answerAlert("Yes");
  expect(screen.getByText(/^Menses \(hayd\)/)).toBeTruthy();
});

test("without a known habit she is excused for seven days, also while the app stays closed", async () => {
  const { server } = await openScreen(null, MOTHER);
  const woman = await server.clientFor("young.wife@veltari.test");
  const { id } = (await woman.auth.me.query())!;
  await woman.cycle.saveSettings.mutate({ enabled: true });
  await woman.cycle.upsertDay.mutate({ date: TODAY, flow: "blood" });
  await openScreen(<HaidFamilyCard />, { ...MOTHER, server, account: "young.wife@veltari.test" });
  // Seven days counted with the first one included: 5 March up to and including 11 March.
  const lastDay = "2026-03-11";
  expect(await readExcusedState(id)).toEqual({ excused: true, until: lastDay });
  // Noon on the last day still counts as excused, and four in the morning of the next day no
  // longer does. Together they pin the end to the change of date.
  await returnToApp(`${lastDay}T12:00`);
  expect(await readExcusedState(id)).toEqual({ excused: true, until: lastDay });
  await returnToApp("2026-03-12T04:00");
  expect(await readExcusedState(id)).toEqual({ excused: false });
});

test("a husband reads his wife's state, and that nothing is shared once she has turned the tracker off", async () => {
  const husband = { ...MOTHER, account: "father@veltari.test" };
  const first = await openScreen(null, husband);
  const { client: wife, id } = await clientOf(first, MOTHER.account);
  const actions = (confirmed: boolean) => (
    <WifeCardActions cp={{ id, name: "Samira" }} partners={[{ id, confirmed }]} viewerGender="man" />
  );
  // As long as the partner isn't confirmed, the husband gets no button at all.
  await openScreen(actions(false), { ...husband, server: first.server });
  expect(screen.queryByRole("button")).toBeNull();

  await wife.cycle.upsertDay.mutate({ date: TODAY, flow: "blood", color: "red" });
  await openScreen(actions(true), { ...husband, server: first.server });
  await press("Menses");
  const lines = ["Her state today: Menses (hayd)", "Blood type: red/thin", "Intercourse: not permitted"];
  // The period began on 3 March. Purity on the 9th comes six days later, and the next period on
  // the 31st comes 28 days later. The patterns leave the middle open, so they don't fix how the
  // month is written.
  for (const line of [...lines, /^Expected purity: 2026.*09$/, /^Next period: 2026.*31$/]) {
    expect(screen.getByText(line)).toBeTruthy();
  }

  await wife.cycle.disable.mutate();
  await openScreen(actions(true), { ...husband, server: first.server });
  await press("Menses");
  expect(screen.getByText("No cycle info shared yet.")).toBeTruthy();
});

/** Opens her husband's card, once she has noted these days. */
async function openHisCard(noted: Pick<HaidDay, "date" | "flow">[]) {
  const husband = { ...MOTHER, account: "fair.husband@veltari.test" };
  const { server } = await openScreen(null, husband);
  const wife = await server.clientFor("young.wife@veltari.test");
  await wife.cycle.saveSettings.mutate({ enabled: true });
  // Days are saved one after another in the order given. A dry day counts as the end of a period
  // here, so it is stored with ghusl done.
  for (const day of noted) await wife.cycle.upsertDay.mutate({ ...day, ghusl: day.flow === "dry" });
  const { id } = (await wife.auth.me.query())!;
  await openScreen(<WifeCardActions cp={{ id }} partners={[{ id, confirmed: true }]} viewerGender="man" />, {
    ...husband,
    server,
  });
  await press("Menses");
}

// The first period ran from 3 February to the dry day on the 9th, six days. Added to the start on
// 3 March, that gives 9 March.
test("of her second month he reads what the first one told", async () => {
  await openHisCard([
    { date: "2026-02-03", flow: "blood" },
    { date: "2026-02-09", flow: "dry" },
    { date: "2026-03-03", flow: "blood" },
  ]);
  expect(screen.getByText("Her state today: Menses (hayd)")).toBeTruthy();
  expect(screen.getByText(/^Expected purity: 2026.*03.*09$/)).toBeTruthy();
});

// Her last period began on 30 January, 34 days before today. A prediction from it would lie in the
// past, so both lines must be absent.
test("of a period that is late he reads no date that has passed", async () => {
  await openHisCard([
    { date: "2026-01-30", flow: "blood" },
    { date: "2026-01-31", flow: "dry" },
  ]);
  expect(screen.getByText("Her state today: Pure")).toBeTruthy();
  expect(screen.queryByText(/Next period|Fertile days/)).toBeNull();
});

// The earlier period lasted four days, from 28 January to the dry day on 1 February. Bleeding from
// 27 February would then end on 3 March, two days ago, so no purity may be announced. The days
// between the noted ones are left out on purpose of nothing but the list itself.
test("of bleeding that outlasts her habit he reads no purity that was expected days ago", async () => {
  const blood = ["2026-02-27", "2026-03-01", "2026-03-03", "2026-03-05"].map((date) => ({
    date,
    flow: "blood" as const,
  }));
  await openHisCard([{ date: "2026-01-28", flow: "blood" }, { date: "2026-02-01", flow: "dry" }, ...blood]);
  expect(screen.getByText(/^Her state today: Istihaadah/i)).toBeTruthy();
  expect(screen.queryByText(/^Expected purity/)).toBeNull();
});

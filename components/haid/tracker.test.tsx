import { screen } from "@testing-library/react-native";
import { HAID_RULINGS } from "@/data/haid-rulings";
import { shownAlerts } from "@/platform/alert.web";
import HaidScreen from "@/screens/haid";
import { answerAlert, keptItems, openScreen, press, returnToApp, settle, type } from "@/tests/screen";
import { RulingsReference } from "./rulings-reference";

const AT = "2026-03-05T12:00";
const MOTHER = { account: "mother@veltari.test", language: "en", at: AT, route: "/haid" } as const;

const sent = (phone: Awaited<ReturnType<typeof openScreen>>, name: string) =>
  phone.server.controls.received.filter((call) => call.name === name).map(({ input }) => input);

test("a woman turns her tracker on, notes three days, and reads what holds and what is expected", async () => {
  await openScreen(<HaidScreen />, { ...MOTHER, account: "first.wife@veltari.test", route: "/haid?settings=1" });
  await press("Enable");
  await type(/^Habit/, "6");
  await press("Save");
  await press("Close settings");

  for (const date of ["2026-03-03", "2026-03-04"]) {
    await press(new RegExp(`^${date}`));
    await press("Blood");
  }
  await press(/^2026-03-05/);
  await press("Blood — black/thick");
  expect(screen.getByText("Today — Menses (hayd) (day 3)")).toBeTruthy();
  expect(screen.getByText("Prayer: excused, no make-up")).toBeTruthy();
  expect(screen.getByText(/^Expected purity: 2026.*09$/)).toBeTruthy();
  expect(screen.queryByText(/you had not yet prayed/)).toBeNull();

  await press(/^2026-03-08/);
  expect(screen.getByText(/— Menses \(hayd\) \(expected\)$/)).toBeTruthy();
  expect(screen.getByText("Prayer: excused, no make-up")).toBeTruthy();
  await press(/^2026-03-09/);
  expect(screen.getByText(/— Pure/)).toBeTruthy();

  await press(/^2026-03-03/);
  expect(screen.getByText(/you had not yet prayed/)).toBeTruthy();
  expect(screen.queryByText(/Abi Dawud/)).toBeNull();
  await press("More", "link");
  expect(screen.getByText(/Abi Dawud/)).toBeTruthy();
});

test("what is noted of a day keeps what belongs to it, and nothing else", async () => {
  const phone = await openScreen(<HaidScreen />, MOTHER);
  await press("Ghusl done");
  await press("Blood — red/thin");
  await press("Ghusl done");
  await press("Blood");
  await press("Yellow/brown (safra/kudra)");
  await press("Clear", "link");
  const date = "2026-03-05";
  expect(sent(phone, "cycle.upsertDay")).toEqual([
    { date, flow: "dry", color: null, ghusl: true },
    { date, flow: "blood", color: "red", ghusl: false },
    { date, flow: "blood", color: "red", ghusl: true },
    { date, flow: "blood", color: "red", ghusl: false },
    { date, flow: "spotting", color: null, ghusl: false },
  ]);
  expect(screen.queryByRole("link", { name: "Clear" })).toBeNull();
});

test("a day that can't be saved goes back, and she is told why", async () => {
  const phone = await openScreen(<HaidScreen />, MOTHER);
  const shown = "Today — Menses (hayd) (day 3)";
  phone.offline = true;
  await press("Stopped");
  expect(shownAlerts.at(-1)).toMatchObject({
    title: "Something went wrong",
    message: expect.stringMatching(/connection/),
  });
  expect(screen.getByText(shown)).toBeTruthy();
  phone.offline = false;
  await press("Stopped");
  expect(screen.getByText("Today — Pure — ghusl still due")).toBeTruthy();
});

test("of two quick taps the later one stands, also when the first is slow to arrive", async () => {
  const phone = await openScreen(<HaidScreen />, MOTHER);
  const letGo = phone.server.controls.hold("cycle.upsertDay");
  await press("Blood");
  await press("Stopped / dry");
  expect(screen.getByText("Today — Pure — ghusl still due")).toBeTruthy();
  letGo();
  await settle();
  const client = await phone.server.clientFor(MOTHER.account);
  expect((await client.cycle.getMine.query()).days?.at(-1)).toMatchObject({ date: "2026-03-05", flow: "dry" });
});

test("without an answer nobody is told that the tracker is off", async () => {
  const phone = await openScreen(<HaidScreen />, { ...MOTHER, offline: true });
  expect(screen.getByText("Something went wrong")).toBeTruthy();
  expect(screen.queryByText(/The husband linked/)).toBeNull();
  phone.offline = false;
  await press("Try again");
  expect(screen.getByText("Your cycle")).toBeTruthy();
});

test("a length that is none is refused at its field", async () => {
  const phone = await openScreen(<HaidScreen />, { ...MOTHER, route: "/haid?settings=1" });
  await type(/^Cycle length/, "soon");
  await press("Save");
  expect(screen.getByText(/^Enter a whole number/)).toBeTruthy();
  expect(sent(phone, "cycle.saveSettings")).toEqual([]);
  await type(/^Cycle length/, " ٢٩ ");
  await press("Save");
  expect(sent(phone, "cycle.saveSettings")).toEqual([expect.objectContaining({ cycleLength: 29, habitLength: null })]);
});

test("the form knows how long a pregnancy lasted that ended in a miscarriage", async () => {
  const { server } = await openScreen(null, MOTHER);
  const woman = await server.clientFor(MOTHER.account);
  await woman.cycle.saveSettings.mutate({ pregnantSince: "2025-10-01", miscarriageDate: "2026-03-01" });
  const phone = await openScreen(<HaidScreen />, { ...MOTHER, server, route: "/haid?settings=1" });
  await press("Save");
  expect(sent(phone, "cycle.saveSettings").at(-1)).toMatchObject({ gestationDays: 151 });
  expect(screen.getByText("Prayer: excused, no make-up")).toBeTruthy();
});

test("a save of the settings keeps what came in since they were opened", async () => {
  const phone = await openScreen(<HaidScreen />, { ...MOTHER, route: "/haid?settings=1" });
  await type(/^Habit/, "6");
  const otherPhone = await phone.server.clientFor(MOTHER.account);
  await otherPhone.cycle.saveSettings.mutate({ birthDate: "2026-02-20" });
  const letGo = phone.server.controls.hold("cycle.getMine");
  await press("Save");
  // A day noted meanwhile ends what is loading for the screen.
  await press("Blood");
  letGo();
  await settle();
  expect(sent(phone, "cycle.saveSettings").at(-1)).toMatchObject({ habitLength: 6, birthDate: "2026-02-20" });
  expect(screen.getByText(/^Today — Postpartum bleeding/)).toBeTruthy();
});

test("a child that its father has entered tells the tracker of the birth, once she says that it is hers", async () => {
  const account = "new.mother@veltari.test";
  const { server } = await openScreen(null, MOTHER);
  const woman = await server.clientFor(account);
  await woman.cycle.saveSettings.mutate({ birthDate: null, pregnantSince: null, habitLength: 7, contraception: true });
  // The twelfth day after the birth: without its date the bleeding has lasted too long to be menses.
  await openScreen(<HaidScreen />, { ...MOTHER, server, account });
  expect(screen.getByText("Prayer: obligatory after ghusl")).toBeTruthy();
  await press("Yes");
  expect(screen.queryByText(/^Did you give birth/)).toBeNull();
  expect(screen.getByText("Prayer: excused, no make-up")).toBeTruthy();
  expect((await woman.cycle.getMine.query()).settings).toMatchObject({ habitLength: 7, contraception: true });
});

test("a birth that isn't hers is asked about once, and a co-wife's child never", async () => {
  const account = "young.wife@veltari.test";
  const { server } = await openScreen(null, MOTHER);
  await (await server.clientFor(account)).cycle.saveSettings.mutate({ enabled: true });
  const hers = { ...MOTHER, server, account };
  await openScreen(<HaidScreen />, hers);
  expect(screen.queryByText(/^Did you give birth/)).toBeNull();

  const event = { id: "1", type: "birth", dateISO: "2026-02-20" };
  await openScreen(<HaidScreen />, { ...hers, stored: { "@family_events": JSON.stringify([event]) } });
  expect(screen.getByText("Did you give birth on February 20?")).toBeTruthy();
  await press("No");
  await openScreen(<HaidScreen />, { ...hers, stored: await keptItems() });
  expect(screen.queryByText(/^Did you give birth/)).toBeNull();
});

test.each([
  ["still bleeds", "2026-02-20", "Today — Postpartum bleeding (nifaas) (day 14)"],
  ["is no longer pregnant, after forty days too", "2026-01-20", "Today — Pure — ghusl still due"],
])("who has given birth and noted nothing since %s", async (_what, dateISO, expected) => {
  const account = "young.wife@veltari.test";
  const { server } = await openScreen(null, MOTHER);
  const woman = await server.clientFor(account);
  await woman.cycle.saveSettings.mutate({ enabled: true });
  await woman.cycle.saveSettings.mutate({ pregnantSince: "2025-05-05" });
  const stored = { "@family_events": JSON.stringify([{ id: "1", type: "birth", dateISO }]) };
  await openScreen(<HaidScreen />, { ...MOTHER, server, account, stored });
  await press("Yes");
  expect(screen.getByText(expected)).toBeTruthy();
});

test("who leaves the tracker at once after telling it of a birth is excused all the same", async () => {
  const account = "young.wife@veltari.test";
  const { server } = await openScreen(null, MOTHER);
  const woman = await server.clientFor(account);
  await woman.cycle.saveSettings.mutate({ enabled: true });
  const stored = { "@family_events": JSON.stringify([{ id: "1", type: "birth", dateISO: "2026-02-20" }]) };
  await openScreen(<HaidScreen />, { ...MOTHER, server, account, stored });
  const letGo = server.controls.hold("cycle.saveSettings");
  await press("Yes");
  screen.unmount();
  letGo();
  await settle();
  expect((await woman.cycle.getMine.query()).days).toEqual([expect.objectContaining({ date: "2026-02-20" })]);
});

test("who has to say twice that she has given birth, since an answer got lost, is excused all the same", async () => {
  const account = "young.wife@veltari.test";
  const { server } = await openScreen(null, MOTHER);
  await (await server.clientFor(account)).cycle.saveSettings.mutate({ enabled: true });
  const stored = { "@family_events": JSON.stringify([{ id: "1", type: "birth", dateISO: "2026-02-20" }]) };
  const phone = await openScreen(<HaidScreen />, { ...MOTHER, server, account, stored });
  phone.loses = "changes";
  await press("Yes");
  phone.loses = "none";
  await press("Yes");
  expect(screen.getByText("Today — Postpartum bleeding (nifaas) (day 14)")).toBeTruthy();
});

test("a ghusl on a day of blood ends it, and a tracker that is left open follows today", async () => {
  const phone = await openScreen(<HaidScreen />, MOTHER);
  await press("Blood");
  await press("Ghusl done");
  expect(screen.getByText("Today — Menses (hayd) (day 3)")).toBeTruthy();
  await returnToApp("2026-03-06T12:00");
  expect(screen.getByText("Today — Pure")).toBeTruthy();
  await press("Yellow/brown (safra/kudra)");
  expect(sent(phone, "cycle.upsertDay").at(-1)).toMatchObject({ date: "2026-03-06" });
  await press(/^2026-03-03/);
  await returnToApp("2026-03-11T12:00");
  await press("Stopped / dry");
  expect(sent(phone, "cycle.upsertDay").at(-1)).toMatchObject({ date: "2026-03-11" });
});

test("the reminder's question ends her excuse", async () => {
  await openScreen(<HaidScreen />, { ...MOTHER, route: "/haid?purityCheck=1" });
  await press("Yes, I am pure");
  expect(screen.queryByText("Have you become pure?")).toBeNull();
  expect(screen.getByText("Prayer: obligatory after ghusl")).toBeTruthy();
});

test("turning the tracker off deletes her days, here and on the server", async () => {
  const phone = await openScreen(<HaidScreen />, MOTHER);
  await press("Settings");
  await press("Disable and delete data", "link");
  await answerAlert("Cancel");
  expect(screen.getByText("Your cycle")).toBeTruthy();
  await press("Disable and delete data", "link");
  await answerAlert("Disable and delete");
  expect(screen.getByRole("button", { name: "Enable" })).toBeTruthy();
  const client = await phone.server.clientFor(MOTHER.account);
  expect(await client.cycle.getMine.query()).toEqual({ enabled: false });
});

test("a man is led to the family tab, and asks nothing", async () => {
  const phone = await openScreen(<HaidScreen />, { ...MOTHER, account: "father@veltari.test" });
  expect(phone.route()).toBe("/family");
  expect(sent(phone, "cycle.getMine")).toEqual([]);
});

test("every ruling can be read, with its proofs and without its marks", async () => {
  await openScreen(<RulingsReference />, { ...MOTHER, language: "ar" });
  for (const { title } of HAID_RULINGS) await press(title.ar);
  const shown = screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(""));
  expect(shown.filter((text) => /[«﴿].+[»﴾] \[.+: [٠-٩]+\]$/.test(text)).length).toBeGreaterThan(10);
  expect(shown.join("\n")).not.toMatch(/undefined|\*\*|#|---/);
});

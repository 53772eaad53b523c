/*
 * Runs the weekly tab and the week plan as whole screens, against a set clock and what the phone
 * has stored. A test opens a screen, presses what a parent would press, and then checks the text
 * shown or the records kept. Reopening with `keptItems()` plays a restart of the app with its
 * storage intact. Changing the system time or the `offline` flag plays the passing of days and the
 * loss or return of the connection.
 */
import { act, screen } from "@testing-library/react-native";
import { planProgressKey } from "@/lib/plans/plan-store";
import { getCurrentGoalText } from "@/lib/weekly/goal-of-today";
import { getItem } from "@/platform/store";
import type { StoreKey } from "@/platform/store-keys";
import WeeklyScreen from "@/screens/(tabs)/weekly";
import WeekplanScreen from "@/screens/child/weekplan";
import { choose, keptItems, openScreen, press, returnToApp } from "@/tests/screen";
import { recomputeToday } from "@/widgets/recompute";
import { renewProgramme } from "@/widgets/refresh";

/**
 * The common start, which tests spread and then override in part. The time is fixed because the
 * week shown, and so each expected week number, depends on it.
 */
const phone = { language: "en", account: "father.en@veltari.test", at: "2026-03-05T12:00" } as const;

/**
 * A key that was never written reads as null instead of making JSON.parse fail.
 */
const record = async (key: StoreKey) => JSON.parse((await getItem(key)) ?? "null");

test("ticked goals stay with their child and week, also without a connection", async () => {
  await openScreen(<WeeklyScreen />, phone);
  screen.getByText("👶 Yusuf");
  await press(/^Tazkiyah/);
  // The stage had to be opened first for its goals to be found. The label is read from the goal
  // itself, so the test doesn't depend on the programme's wording.
  const [goal] = screen.getAllByRole("checkbox");
  await press(goal.props.accessibilityLabel, "checkbox");
  screen.getByText("1/4 goals achieved");
  // The entry starts with the child's id and also holds the week, which is why the tick must not
  // show in the next week or with the other child.
  expect(await record("@weekly_progress_v2")).toEqual(["yusuf_20150312_y11_w2_g2"]);
  expect(await record("@widget_goal_progress")).toEqual({ completed: 1, total: 4 });

  await press("Next week");
  screen.getByText("0/4 goals achieved");
  await choose("Idris");
  // The dot stands for whatever one-digit total this child's week has; only the 0 matters here.
  screen.getByText(/^0\/. goals achieved/);

  // With no connection, both the programme and the tick must come from what the first run kept.
  await openScreen(<WeeklyScreen />, { ...phone, stored: await keptItems(), offline: true });
  screen.getByText("1/4 goals achieved");
});

test("reminders and the widget go on to the child's next week, whatever week the tab showed", async () => {
  await openScreen(<WeeklyScreen />, phone);
  await choose("Idris");
  // Reads the same goal from two sides: the text a reminder would use and the record the widget
  // draws from. They have to agree.
  const goalNow = async () => [await getCurrentGoalText("en"), await record("@widget_daily_goal")];
  const [goal] = await goalNow();
  // Looking ahead in the tab must leave both as they were, as they follow the present week and not
  // the one shown.
  await press("Next week");
  expect(await goalNow()).toEqual([goal, expect.objectContaining({ text: goal })]);

  // One week on, the goal has to differ and its progress starts from 0. The clock alone writes
  // nothing, so the recompute is called by hand.
  jest.setSystemTime(new Date("2026-03-12T12:00"));
  await recomputeToday("en");
  const [later, shown] = await goalNow();
  expect(later).not.toBe(goal);
  expect(shown.text).toBe(later);
  expect((await record("@widget_goal_progress")).completed).toBe(0);

  // No year of the programme that this child has reached by now is on the phone.
  jest.setSystemTime(new Date("2028-03-12T12:00"));
  await recomputeToday("en");
  expect(await goalNow()).toEqual([null, null]);
  // Recomputing works with what is on the phone and gave null for both; after renewing the
  // programme there is a goal again.
  await renewProgramme();
  expect(await goalNow()).toEqual([expect.any(String), expect.objectContaining({ category: expect.any(String) })]);
});

test("whoever looked back last week and left the tab open finds the present week", async () => {
  await openScreen(<WeeklyScreen />, phone);
  await press("Previous week");
  screen.getByText("Week 1/52");
  // The tab was left on week 1 while week 2 was current. A week later it must open on 3, neither
  // where it was left nor at the week that was current then.
  await returnToApp("2026-03-12T12:00");
  screen.getByText("Week 3/52");
});

test("a programme that couldn't be had is asked for again when the parent wants it", async () => {
  const shown = await openScreen(<WeeklyScreen />, { ...phone, language: "nl", offline: true });
  // A failed load must not pass for a programme without advice, and the count shows a dash, not 0.
  expect(screen.queryByText("Geen weekadvies beschikbaar")).toBeNull();
  screen.getByText("– doelen behaald");
  // The flag is read live, so the same open screen has its connection back for the retry.
  shown.offline = false;
  await press("Opnieuw proberen");
  screen.getByRole("button", { name: /^Tazkiyah/ });
});

test("a child without a birth date begins at the beginning, and its name and id may hold anything", async () => {
  // The slash, hash, space and underscores could each break a route or a composed key. The route
  // at the end must hold the id unchanged.
  const child = { id: "noor/nour_#2_unknown", name: "Noor/Nour #2", birthDate: "", gender: "meisje" as const };
  const { route, actions } = await openScreen(<WeeklyScreen />, phone);
  await act(() => actions.addChild({ ...child, profileCompleted: true, laterInvullen: false, parentId: "" }));
  await choose(child.name);
  screen.getByText("Birth year");
  screen.getByText("Week 1/52");
  await press("Fill in birthdate for accurate advice", "link");
  expect(route()).toBe(`/child/${child.id}`);
});

test("two daughters of one name have their years of birth on their chips", async () => {
  // This `record` comes from the opened screen and gives the family's data; it hides the helper of
  // that name above.
  const { record, actions } = await openScreen(<WeeklyScreen />, phone);
  const idris = record().children.find(({ name }) => name === "Idris")!;
  // Only now do the names clash, so both chips must add a year, the second one taken from the
  // first four characters of the birth date.
  await act(() => actions.updateChild(idris.id, { name: "Yusuf" }));
  screen.getByRole("radio", { name: "Yusuf (2015)" });
  screen.getByRole("radio", { name: `Yusuf (${idris.birthDate.slice(0, 4)})` });
});

test("the tab stays with its child when that moves in the list, and a plan goes by the child's present name", async () => {
  // The plan was saved under an older spelling of the name. It is found by `childId`, and its
  // button must show the name the child has now.
  const plan = {
    id: "plan_1",
    childId: "yusuf_20150312",
    childName: "Yoesoef",
    content: "- Read together",
    savedAt: "",
  };
  const stored = { "@advisor_action_plans": JSON.stringify([plan]) };
  const { actions, record } = await openScreen(<WeeklyScreen />, { ...phone, stored });
  const idris = record().children.find(({ name }) => name === "Idris")!;
  screen.getByText("👶 Yusuf");
  // The earlier birth date is there to move Idris in the list. A tab that remembered a position
  // rather than a child would now show the wrong one.
  await act(() => actions.updateChild(idris.id, { birthDate: "2009-01-01" }));
  screen.getByText("👶 Yusuf");
  screen.getByRole("button", { name: /^Yusuf/ });
});

test("a plan that belongs to no child of the family stands in every child's tab, also without a connection", async () => {
  const about = (childId: string, childName: string) => ({
    id: childId,
    childId,
    childName,
    content: "- Read together",
    savedAt: "",
  });
  // Many of them leave room for the child's own.
  const others = ["Adam", "Bilal", "Hamza"].map((name) => about(`other_${name}`, name));
  // One plan for Yusuf, three for other names, one for a child no longer in the family and one for
  // the spouse. The last three looked for below must all have a place, however many others there
  // are.
  const plans = [about("yusuf_20150312", "Yusuf"), ...others, about("gone_20150101", "Ali"), about("spouse", "Samira")];
  const stored = { "@advisor_action_plans": JSON.stringify(plans) };
  await openScreen(<WeeklyScreen />, { ...phone, stored, offline: true });
  for (const name of [/^Samira/, /^Ali/, /^Yusuf/]) screen.getByRole("button", { name });
  await choose("Idris");
  // Yusuf's plan belongs to a child of the family, so it stays out of his sibling's tab.
  expect(screen.queryByRole("button", { name: /^Yusuf/ })).toBeNull();
  await press(/^Samira/);
  await press("Remove");
  expect(screen.queryByRole("button", { name: /^Samira/ })).toBeNull();
});

describe("a week's plan", () => {
  const opened = { ...phone, route: "/child/weekplan?id=yusuf_20150312" };
  const path = "/api/advice/weekplan";
  const FAILED = /^An error occurred while loading the week plan/;

  test("stays on the screen and on the phone until a new one has come", async () => {
    const { server } = await openScreen(<WeekplanScreen />, opened);
    // Taking the entries out of the log makes each call count only the requests since the one
    // before.
    const requests = () => server.controls.received.splice(0).filter(({ name }) => name === path).length;
    screen.getByText("The parent with Yusuf");
    expect(requests()).toBe(1);

    // The failure holds for one request: the first refresh shows the error beside the old plan,
    // the second succeeds and clears it. That makes the two requests counted below.
    server.controls.fail(path);
    await press("Refresh week plan");
    screen.getByText(FAILED);
    screen.getByText("The parent with Yusuf");
    await press("Refresh week plan");
    expect(screen.queryByText(FAILED)).toBeNull();
    expect(requests()).toBe(2);

    const stored = await keptItems();
    await openScreen(<WeekplanScreen />, { ...opened, server, stored });
    // A plan kept on the phone is shown without asking the server again.
    expect(requests()).toBe(0);

    // A tick asks for another plan; until that can come, this one can be read.
    const { issues } = (await openScreen(<WeekplanScreen />, { ...opened, server, stored })).record();
    const issue = issues.find(({ childId, resolved }) => childId === "yusuf_20150312" && !resolved)!;
    // Stores a ticked task for an issue that is still open, so that the kept plan no longer
    // matches the child's progress.
    const ticked = { ...stored, [planProgressKey(issue.id)]: '["task2-0-a"]' };
    await openScreen(<WeekplanScreen />, { ...opened, server, stored: ticked, offline: true });
    screen.getByText("The parent with Yusuf");
  });

  test("that never came can be asked for again", async () => {
    // Nothing is stored here, so there is no older plan to fall back on and only the error can
    // show.
    const shown = await openScreen(<WeekplanScreen />, { ...opened, offline: true });
    screen.getByText(FAILED);
    shown.offline = false;
    await press("Refresh week plan");
    screen.getByText("The parent with Yusuf");
  });
});

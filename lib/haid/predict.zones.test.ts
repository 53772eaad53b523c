/*
 * Checks the reckoning of a cycle against a fixed today, from noted days and settings through to
 * phases, countdowns, rulings and the stored excuse. Small builders make the input: days are
 * counted back from today, and settings differ from the defaults only where a test says so. Where
 * the reckoning needs today it is handed in; reading the stored excuse goes by the clock, so that
 * one test replaces the clock and restores it.
 */
import { addDays } from "@/lib/calendar/dates";
import { haidExcusedKey, readExcusedState } from "@/lib/prayer/excused-state";
import { writeRecord } from "@/lib/store/records";
import { classify } from "./classify";
import { DEFAULT_SETTINGS, type HaidDay, type HaidSettings } from "./cycle-data";
import { ageBand, ageYears, cycleCountdowns, cyclePhases, predict, upcomingFertile } from "./predict";
import { excusedState, ramadanQadaaDays, rulingsFor } from "./rulings";

const TODAY = "2025-04-01";
/**
 * A negative count lies ahead: ago(-18) is 2025-04-19.
 */
const ago = (days: number) => addDays(TODAY, -days);
/**
 * The run goes forward from its first day: period(10) is ago(10), ago(9) and ago(8).
 */
const period = (daysAgo: number, length = 3): HaidDay[] =>
  Array.from({ length }, (_, at) => ({ date: ago(daysAgo - at), flow: "blood", ghusl: false }));
const settings = (own: Partial<HaidSettings> = {}): HaidSettings => ({ ...DEFAULT_SETTINGS, ...own });

test("without records an example cycle starts today", () => {
  expect(predict([], settings(), TODAY)).toEqual({ cycleLength: 28 });
  const phases = cyclePhases([], settings(), TODAY)!;
  expect(phases).toMatchObject({ cycleStart: TODAY, cycleDay: 1, personalized: false });
  // The phases last 7, 2, 7 and 12 of 28 days, so the rounded shares 25, 7, 25 and 43 still add up
  // to 100.
  expect(phases.phases.map(({ key, startDay, endDay, pct }) => [key, startDay, endDay, pct])).toEqual([
    ["menses", 1, 7, 25],
    ["follicular", 8, 9, 7],
    ["fertile", 10, 16, 25],
    ["luteal", 17, 28, 43],
  ]);
  expect(cycleCountdowns(phases, predict([], settings(), TODAY), TODAY)).toEqual({
    nextHaidDays: null,
    isLate: false,
    fertileDays: null,
  });
});

test("a habit as long as the cycle leaves no other days", () => {
  // The habit of 30 days is cut to the cycle's 28, and phases without days are left out.
  const { phases } = cyclePhases([], settings({ habitLength: 30 }), TODAY)!;
  expect(phases).toMatchObject([{ key: "menses", days: 28, pct: 100 }]);
});

test("the fertile days come from the last period", () => {
  const prediction = predict(period(10), settings(), TODAY);
  // Counting 28 days from ago(10) puts the next start 18 days ahead; days 10 to 16 of the cycle
  // run from ago(1) to ago(-5).
  expect(prediction).toMatchObject({ lastStart: ago(10), nextStart: ago(-18), fertile: [ago(1), ago(-5)] });
  expect(upcomingFertile(prediction, TODAY)).toEqual({ start: ago(1), end: ago(-5), active: true });
  // One day past the window, the whole of it moves on by 28 days.
  expect(upcomingFertile(prediction, ago(-6))).toEqual({ start: ago(-27), end: ago(-33), active: false });
});

// A period 56 days ago was due again 28 days ago and still counts as late; one day more and
// nothing is counted down.
test.each([
  ["due today", 28, { nextHaidDays: 0, isLate: false, fertileDays: 9 }],
  ["late", 56, { nextHaidDays: -28, isLate: true, fertileDays: null }],
  ["too long ago to tell", 57, { nextHaidDays: null, isLate: false, fertileDays: null }],
])("countdowns: %s", (_why, daysAgo, expected) => {
  const days = period(daysAgo);
  const phases = cyclePhases(days, settings(), TODAY);
  expect(cycleCountdowns(phases, predict(days, settings(), TODAY), TODAY)).toEqual(expected);
});

test("pregnant women have no cycle, and contraception hides runs that aren't due", () => {
  const pregnant = settings({ pregnantSince: ago(60) });
  expect(predict(period(80), pregnant, TODAY)).toEqual({ cycleLength: 28 });
  expect(cyclePhases(period(80), pregnant, TODAY)).toBeNull();
  const days = [...period(40), ...period(7)];
  // The second run starts 33 days after the first, yet with contraception the first remains the
  // last start.
  expect(predict(days, settings({ contraception: true }), TODAY).lastStart).toBe(ago(40));
  expect(predict(days, settings(), TODAY).lastStart).toBe(ago(7));
});

test("she is excused through the last expected day, and nobody stays excused after it", async () => {
  const days = period(2, 1);
  const own = settings({ habitLength: 5 });
  // Classified 45 days ahead, because the end of the excuse is found from the first pure day after
  // today.
  const stateOf = (settings: HaidSettings) => excusedState(classify(days, settings, TODAY, ago(-45)), TODAY);
  const state = stateOf(own);
  expect(state).toEqual({ excused: true, until: ago(-2) });
  // Without a habit seven days count.
  expect(stateOf(settings())).toEqual({ excused: true, until: ago(-4) });

  // Months count from 0, so this is 23:30 on 3 April, the last excused day. What is scheduled
  // through setImmediate and nextTick still runs while the clock stands still.
  jest.useFakeTimers({ now: new Date(2025, 3, 3, 23, 30), doNotFake: ["setImmediate", "nextTick"] });
  await writeRecord(haidExcusedKey(1), state);
  expect(await readExcusedState(1)).toEqual(state);
  expect(await readExcusedState(2)).toEqual({ excused: false });
  jest.setSystemTime(new Date(2025, 3, 4, 0, 1));
  expect(await readExcusedState(1)).toEqual({ excused: false });
  jest.useRealTimers();

  // The text "true" is not the boolean, so such a record excuses nobody.
  await writeRecord(haidExcusedKey(1), { excused: "true" });
  expect(await readExcusedState(1)).toEqual({ excused: false });
});

test("after a birth purity is expected on the forty-first day", () => {
  // The day of birth is day 1, so day 41 comes 40 days later: from ago(5) to ago(-35).
  const own = settings({ birthDate: ago(5) });
  expect(predict(period(5, 1), own, TODAY).expectedPurity).toBe(ago(-35));
});

test("rulings follow the ghusl only where it matters", () => {
  expect(rulingsFor({ status: "istihada", ghuslDue: true })).toMatchObject({ prayer: "due_after_ghusl", ghusl: "due" });
  expect(rulingsFor({ status: "istihada", ghuslDue: false }).intercourse).toBe("permitted_with_note");
  expect(rulingsFor({ status: "tuhr_pending_ghusl", ghuslDue: false }).ghusl).toBe("due");
  expect(rulingsFor({ status: "nifas", ghuslDue: false })).toMatchObject({
    prayer: "excused",
    fasting: "forbidden_qadaa",
  });
});

test("the days to make up are those of the latest Ramadan", () => {
  // The later period has two noted days, yet four of its days count; the older one falls in 1445
  // and adds none.
  const classified = classify([...period(400, 4), ...period(30, 2)], settings(), ago(420), TODAY);
  const toHijri = (date: string) => ({ month: 9, year: date < ago(200) ? 1445 : 1446 });
  expect(ramadanQadaaDays(classified, toHijri)).toEqual({ year: 1446, days: 4 });
  expect(ramadanQadaaDays(classified, () => ({ month: 8, year: 1446 }))).toBeNull();
});

test("age turns on the birthday", () => {
  expect([ageYears("1990-06-15", "2025-06-14"), ageYears("1990-06-15", "2025-06-15")]).toEqual([34, 35]);
  expect([ageYears("2030-01-01", TODAY), ageYears("", TODAY), ageYears("soon", TODAY)]).toEqual([null, null, null]);
  expect([19, 20, 34, 35, 44, 45].map(ageBand)).toEqual([
    "teen",
    "prime",
    "prime",
    "declining",
    "declining",
    "perimenopause",
  ]);
});
